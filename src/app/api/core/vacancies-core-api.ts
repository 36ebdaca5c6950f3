/*
 * Turns the vacancies endpoints into an injectable service by way of coreServices.
 */
import { Injectable } from '@angular/core';
import { vacancies } from '../endpoints/vacancies';
import { coreServices } from './generated-core-api-module';

@Injectable({ providedIn: 'root' })
export class VacanciesCoreApi extends coreServices(vacancies) {}
