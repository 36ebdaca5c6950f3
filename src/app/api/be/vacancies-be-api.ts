import { Injectable } from '@angular/core';
import { vacancies, vacancyTemplates } from '../endpoints/vacancies';
import { vacanciesBE } from '../endpoints/vacancies-be';
import { beServices } from './generated-be-api-module';

@Injectable({ providedIn: 'root' })
export class VacanciesBEApi extends beServices({ ...vacancies, ...vacancyTemplates, ...vacanciesBE }) {}
