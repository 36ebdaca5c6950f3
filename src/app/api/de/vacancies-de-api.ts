/*
 * Merges vacancies, invites with applications, and vacancy templates into one /v1/de service,
 * though they are separate endpoint groups.
 */
import { Injectable } from '@angular/core';
import { invitesAndApplications, vacancies, vacancyTemplates } from '../endpoints/vacancies';
import { deServices } from './generated-de-api-module';

@Injectable({ providedIn: 'root' })
export class VacanciesDEApi extends deServices({ ...vacancies, ...invitesAndApplications, ...vacancyTemplates }) {}
