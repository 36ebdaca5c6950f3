import { Injectable } from '@angular/core';
import { availabilityInvites } from '../endpoints/interim-invites';
import { coreServices } from './generated-core-api-module';

@Injectable({ providedIn: 'root' })
export class CandidateAvailabilityInterimInvitesCoreApi extends coreServices(availabilityInvites) {}
