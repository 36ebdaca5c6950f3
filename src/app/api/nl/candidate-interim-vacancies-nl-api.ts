/*
 * Joins interim vacancies and their details, two separate sets, in one Dutch service.
 */
import { Injectable } from '@angular/core';
import { interimVacancies, interimVacancyDetails } from '../endpoints/interim-invites';
import { nlServices } from './generated-nl-api-module';

@Injectable({ providedIn: 'root' })
export class CandidateInterimVacanciesNLApi extends nlServices({ ...interimVacancies, ...interimVacancyDetails }) {}
