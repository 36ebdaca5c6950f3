/*
 * Merges vacancies, invites and applications, and French additions into one service; on a shared
 * key the later set wins.
 */
import { Injectable } from '@angular/core';
import { invitesAndApplications, vacancies } from '../endpoints/vacancies';
import { vacanciesFR } from '../endpoints/vacancies-fr';
import { frServices } from './generated-fr-api-module';

@Injectable({ providedIn: 'root' })
export class VacanciesFRApi extends frServices({ ...vacancies, ...invitesAndApplications, ...vacanciesFR }) {}
