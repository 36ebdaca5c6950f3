/*
 * Joins the availability invites and their details, which are two endpoint groups, in one
 * injectable service for /v1/de.
 */
import { Injectable } from '@angular/core';
import { availabilityInviteDetails, availabilityInvites } from '../endpoints/interim-invites';
import { deServices } from './generated-de-api-module';

@Injectable({ providedIn: 'root' })
export class CandidateAvailabilityInterimInvitesDEApi extends deServices({
  ...availabilityInvites,
  ...availabilityInviteDetails,
}) {}
