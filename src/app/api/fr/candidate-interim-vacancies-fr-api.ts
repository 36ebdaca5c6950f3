/*
 * Joins the interim vacancy table and its detail table into one injectable service for France.
 */
import { Injectable } from '@angular/core';
import { interimVacancies, interimVacancyDetails } from '../endpoints/interim-invites';
import { frServices } from './generated-fr-api-module';

@Injectable({ providedIn: 'root' })
export class CandidateInterimVacanciesFRApi extends frServices({ ...interimVacancies, ...interimVacancyDetails }) {}
