/*
 * Joins availability invites and their details, exported as two separate sets, in one service on
 * the Dutch configuration.
 */
import { Injectable } from '@angular/core';
import { availabilityInviteDetails, availabilityInvites } from '../endpoints/interim-invites';
import { nlServices } from './generated-nl-api-module';

@Injectable({ providedIn: 'root' })
export class CandidateAvailabilityInterimInvitesNLApi extends nlServices({
  ...availabilityInvites,
  ...availabilityInviteDetails,
}) {}
