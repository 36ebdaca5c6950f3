import { Injectable } from '@angular/core';
import { availabilityInvites } from '../endpoints/interim-invites';
import { availabilityInviteDetailsBE } from '../endpoints/vacancies-be';
import { beServices } from './generated-be-api-module';

@Injectable({ providedIn: 'root' })
export class CandidateAvailabilityInterimInvitesBEApi extends beServices({
  ...availabilityInvites,
  ...availabilityInviteDetailsBE,
}) {}
