/*
 * Joins the interim vacancies and their details, two endpoint groups, in one /v1/de service.
 */
import { Injectable } from '@angular/core';
import { interimVacancies, interimVacancyDetails } from '../endpoints/interim-invites';
import { deServices } from './generated-de-api-module';

@Injectable({ providedIn: 'root' })
export class CandidateInterimVacanciesDEApi extends deServices({ ...interimVacancies, ...interimVacancyDetails }) {}
