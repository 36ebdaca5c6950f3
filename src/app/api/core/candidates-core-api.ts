import { Injectable } from '@angular/core';
import { candidates } from '../endpoints/candidates';
import { coreServices } from './generated-core-api-module';

@Injectable({ providedIn: 'root' })
export class CandidatesCoreApi extends coreServices(candidates) {}
