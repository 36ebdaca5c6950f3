import { Injectable } from '@angular/core';
import { invitesAndApplications, vacancies, vacancyTemplates } from '../endpoints/vacancies';
import { nlServices } from './generated-nl-api-module';

@Injectable({ providedIn: 'root' })
export class VacanciesNLApi extends nlServices({ ...vacancies, ...invitesAndApplications, ...vacancyTemplates }) {}
