import { inject, Injectable } from '@angular/core';
import { defer, type Observable } from 'rxjs';
import { CandidatesNLApi } from '#api/nl/candidates-nl-api';
import type { ApiWorkHistory } from '#api/nl/models/candidates';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { Country } from '#core/common/places/country';
import { answerOf } from '#core/transport/answer-of';
import { Once } from '#core/transport/once';
import { optionalReadResult } from '#core/transport/rest-results';
import { onlyIn } from '../country/only-in';

/** For how many weeks a candidate has done a kind of work, which decides on the phase of a Dutch contract. */
@Injectable({ providedIn: 'root' })
export class SharedCandidateWorkHistoryService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(CandidatesNLApi);
  private readonly once = inject(Once);

  getCandidateWorkHistories(candidateid: number): Observable<ApiWorkHistory[]> {
    return this.inTheNetherlands(this.api.candidatesWorkHistoriesNLGetCandidateWorkHistories({ candidateid }));
  }

  /** Whether the candidate has told the weeks of this work at this customer. */
  async knowsWeeks(candidateId: number, customerId: number, subfunctionId: number): Promise<boolean> {
    return (await this.findWeeks(candidateId, customerId, subfunctionId)).length > 0;
  }

  private async findWeeks(candidateId: number, customerId: number | null, subfunctionId: number) {
    const histories = (await answerOf(this.getCandidateWorkHistories(candidateId))) ?? [];
    return histories.filter((one) => one.subfunctionId === subfunctionId && one.customerId === customerId);
  }

  /** Null for work that the candidate has never done. */
  getCandidateWorkHistoryBySubfunctionId(
    candidateid: number,
    subfunctionid: number,
  ): Observable<ApiWorkHistory | null> {
    const request = this.api.candidatesWorkHistoriesNLGetCandidateWorkHistorySubfunction({
      candidateid,
      subfunctionid,
    });
    return this.inTheNetherlands(request.pipe(optionalReadResult()));
  }

  addCandidateWorkHistory(
    candidateid: number,
    customerId: number | null,
    subfunctionId: number,
    weeks: number,
    confirmedByCustomer: boolean,
  ): Observable<unknown> {
    const candidateWorkHistoryPostRequest = { customerId, subfunctionId, weeks, confirmedByCustomer };
    return defer(() =>
      this.once.create({
        content: ['weeks worked', candidateid, customerId, subfunctionId],
        details: [weeks, confirmedByCustomer],
        isUnique: true,
        send: () =>
          this.inTheNetherlands(
            this.api.candidatesWorkHistoriesNLInsertCandidateWorkHistory({
              candidateid,
              candidateWorkHistoryPostRequest,
            }),
          ),
        find: async () => {
          const told = await this.findWeeks(candidateid, customerId, subfunctionId);
          return told.map((one) => ({ ...one, isOther: one.weeks !== weeks }));
        },
      }),
    );
  }

  updateCandidateWorkHistory(
    workhistoryid: number,
    candidateid: number,
    weeks: number,
    confirmedByCustomer: boolean,
  ): Observable<unknown> {
    const request = this.api.candidatesWorkHistoriesNLUpdateCandidateWorkHistory({
      candidateid,
      workhistoryid,
      candidateWorkHistoryPutRequest: { weeks, confirmedByCustomer },
    });
    return this.inTheNetherlands(request);
  }

  private inTheNetherlands<T>(request: Observable<T>): Observable<T> {
    return onlyIn(Country.Netherlands, this.activeUser, request);
  }
}
