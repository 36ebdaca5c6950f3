/*
 * Combines the shared blanket vacancy endpoints with the `blanketVacanciesBE` set, used here too;
 * the latter wins on equal keys.
 */
import { Injectable } from '@angular/core';
import { blanketVacancies } from '../endpoints/blanket-vacancies';
import { blanketVacanciesBE } from '../endpoints/blanket-vacancies-be';
import { nlServices } from './generated-nl-api-module';

@Injectable({ providedIn: 'root' })
export class BlanketVacanciesNLApi extends nlServices({ ...blanketVacancies, ...blanketVacanciesBE }) {}
