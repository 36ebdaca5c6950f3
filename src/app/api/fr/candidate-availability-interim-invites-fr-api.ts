/*
 * Joins the availability invite table and its detail table, so callers inject one service for
 * both.
 */
import { Injectable } from '@angular/core';
import { availabilityInviteDetails, availabilityInvites } from '../endpoints/interim-invites';
import { frServices } from './generated-fr-api-module';

@Injectable({ providedIn: 'root' })
export class CandidateAvailabilityInterimInvitesFRApi extends frServices({
  ...availabilityInvites,
  ...availabilityInviteDetails,
}) {}
