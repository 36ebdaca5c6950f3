/*
 * Merges general and French blanket vacancy endpoints into one service; on equal names the French
 * entry wins.
 */
import { Injectable } from '@angular/core';
import { blanketVacancies } from '../endpoints/blanket-vacancies';
import { blanketVacanciesFR } from '../endpoints/blanket-vacancies-fr';
import { frServices } from './generated-fr-api-module';

@Injectable({ providedIn: 'root' })
export class BlanketVacanciesFRApi extends frServices({ ...blanketVacancies, ...blanketVacanciesFR }) {}
