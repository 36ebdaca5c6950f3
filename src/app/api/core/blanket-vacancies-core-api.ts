import { Injectable } from '@angular/core';
import { blanketVacancies } from '../endpoints/blanket-vacancies';
import { coreServices } from './generated-core-api-module';

@Injectable({ providedIn: 'root' })
export class BlanketVacanciesCoreApi extends coreServices(blanketVacancies) {}
