import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { ApiCriteriaAnswer, ApiCriteriaQuestion, ApiOfferedRecommendation } from '#api/core/models/vacancies';
import { VacanciesCoreApi } from '#api/core/vacancies-core-api';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';

/** What the customer wants to know of the candidates for a vacancy, and why the app recommends somebody. */
@Injectable({ providedIn: 'root' })
export class VacancyCriteriaService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly vacancieCoreApi = inject(VacanciesCoreApi);

  getCandidateCriteriaQuestions(vacancyid: number): Observable<ApiCriteriaQuestion[]> {
    return this.vacancieCoreApi.customersVacancyCandidateCriteriaGetVacancyCandidateCriteriaQuestions({
      customerid: this.activeUser.id,
      vacancyid,
    });
  }

  getCandidateCriteriaAnswers(vacancyid: number, candidateid: number): Observable<ApiCriteriaAnswer[]> {
    return this.vacancieCoreApi.customersVacancyCandidateCriteriaGetVacancyCandidateCriteriaAnswersForCandidate({
      customerid: this.activeUser.id,
      candidateid,
      vacancyid,
    });
  }

  findRecommendationForCandidate(vacancyid: number, candidateid: number): Observable<ApiOfferedRecommendation> {
    return this.vacancieCoreApi.customerVacancyRecommendationsFindOfferedRecommendationByVacancyIdAndCandidateId({
      customerid: this.activeUser.id,
      vacancyid,
      candidateid,
    });
  }
}
