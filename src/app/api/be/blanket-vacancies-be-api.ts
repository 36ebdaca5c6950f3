import { Injectable } from '@angular/core';
import { blanketVacancies } from '../endpoints/blanket-vacancies';
import { blanketVacanciesBE } from '../endpoints/blanket-vacancies-be';
import { beServices } from './generated-be-api-module';

@Injectable({ providedIn: 'root' })
export class BlanketVacanciesBEApi extends beServices({ ...blanketVacancies, ...blanketVacanciesBE }) {}
