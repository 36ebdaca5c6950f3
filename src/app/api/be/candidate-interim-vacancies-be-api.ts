import { Injectable } from '@angular/core';
import { interimVacancies } from '../endpoints/interim-invites';
import { interimVacancyDetailsBE } from '../endpoints/vacancies-be';
import { beServices } from './generated-be-api-module';

@Injectable({ providedIn: 'root' })
export class CandidateInterimVacanciesBEApi extends beServices({ ...interimVacancies, ...interimVacancyDetailsBE }) {}
