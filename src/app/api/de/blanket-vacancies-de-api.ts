/*
 * Merges the blanketVacancies and blanketVacanciesBE endpoints into one service for /v1/de; on
 * equal names the latter wins.
 */
import { Injectable } from '@angular/core';
import { blanketVacancies } from '../endpoints/blanket-vacancies';
import { blanketVacanciesBE } from '../endpoints/blanket-vacancies-be';
import { deServices } from './generated-de-api-module';

@Injectable({ providedIn: 'root' })
export class BlanketVacanciesDEApi extends deServices({ ...blanketVacancies, ...blanketVacanciesBE }) {}
