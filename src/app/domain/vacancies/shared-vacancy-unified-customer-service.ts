import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { VacanciesBEApi } from '../../api/be/vacancies-be-api';
import type { ApiCriteriaAnswer, ApiCriteriaQuestion, ApiOpenVacancy } from '../../api/core/models/vacancies';
import { BX_ACTIVE_USER } from '../../core/app-context/active-user';

/** The customer's vacancies of every kind. */
@Injectable({ providedIn: 'root' })
export class SharedVacancyUnifiedCustomerService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(VacanciesBEApi);

  getCustomerOpenVacancies(): Observable<ApiOpenVacancy[]> {
    return this.api.customerVacanciesGetVacancies({ customerid: this.activeUser.id });
  }

  getVacancyTemplates() {
    return this.api.customersVacancyTemplateGetCustomerVacancyTemplates({ id: this.activeUser.id });
  }

  /** What the customer wants to know of a candidate. */
  getCandidateCriteria(vacancyid: number, candidateid: number): Observable<ApiCriteriaQuestion[]> {
    return this.api.candidatesVacancyCandidateCriteriaGetVacancyCandidateCriteriaQuestions({ candidateid, vacancyid });
  }

  saveCandidateCriteriaAnswers(
    vacancyid: number,
    candidateid: number,
    answers: readonly ApiCriteriaAnswer[],
  ): Observable<unknown> {
    return this.api.candidatesVacancyCandidateCriteriaSaveVacancyCandidateCriteriaAnswers({
      candidateid,
      vacancyid,
      vacancyCandidateCriteriaAnswerRequestInner: answers,
    });
  }
}

export { SharedVacancyUnifiedCustomerService as SharedUnifiedVacancyService };
