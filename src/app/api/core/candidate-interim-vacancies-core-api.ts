import { Injectable } from '@angular/core';
import { interimVacancies } from '../endpoints/interim-invites';
import { coreServices } from './generated-core-api-module';

@Injectable({ providedIn: 'root' })
export class CandidateInterimVacanciesCoreApi extends coreServices(interimVacancies) {}
