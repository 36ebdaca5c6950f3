/*
 * Fetches the details of fixed freelance work for a candidate, from the vacancies API while it is
 * a vacancy and from the contracts API when it is part of a contract. Answers are passed on
 * unchanged.
 */
import { inject, Injectable } from '@angular/core';
import { FixedFreelanceContractsFRApi } from '#api/fr/fixed-freelance-contracts-fr-api';
import { FixedFreelanceVacanciesFRApi } from '#api/fr/fixed-freelance-vacancies-fr-api';

/** Freelance work in full, for the candidate who opens it. */
@Injectable({ providedIn: 'root' })
export class CandidateFreelanceVacanciesService {
  private readonly vacancies = inject(FixedFreelanceVacanciesFRApi);
  private readonly contracts = inject(FixedFreelanceContractsFRApi);

  getFreelanceFixedVacancyDetails(candidateid: number, vacancyid: number) {
    return this.vacancies.candidateFixedFreelanceVacancyFRGetFixedFreelanceVacancy({ candidateid, vacancyid });
  }

  /**
   * Needs the id of a contract component, which is not interchangeable with the vacancy id above.
   */
  getFreelanceFixedJobDetails(candidateid: number, componentid: number) {
    return this.contracts.candidateFixedFreelanceContractComponentsFRGetFixedFreelanceOfferForContractComponent({
      candidateid,
      componentid,
    });
  }
}
