/*
 * Reads and answers a candidate's days through two French APIs. Days still awaiting hours are
 * contract days, found by contract id and day id; once a customer has objected, the day is a
 * timesheet, and an answer also needs the dispute's id. Reads are mapped to the records that the
 * screens use, while answers are turned into API requests by the helpers in timesheet-requests or
 * built in place. Nothing is kept between calls, so a list has to be fetched again to show the
 * effect of an answer.
 */
import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { ContractsFRApi } from '#api/fr/contracts-fr-api';
import { TimesheetsFRApi } from '#api/fr/timesheets-fr-api';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { ApiNotWorkedReason } from '#core/common/wire/rest-models/contract-models';
import { toCandidateTimesheet, toTimesheetContractDay } from './timesheet-answers';
import type { CandidateTimesheet, TimesheetContractDay, TimesheetExpense } from './timesheet-records';
import {
  type Disagreement,
  toContractDayConfirmAndChangeRequest,
  toContractDayConfirmRequest,
  toTimesheetDisputeDisagreeRequest,
  type CandidateHours,
} from './timesheet-requests';

/** The days that a candidate has worked: at first they wait for the hours, later a customer may object to these. */
@Injectable({ providedIn: 'root' })
export class SharedCandidateTimesheetService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly contractsApi = inject(ContractsFRApi);
  private readonly timesheetsApi = inject(TimesheetsFRApi);

  /**
   * Asks just for the days whose confirmation is requested, and maps each to the same record as
   * the detail call does.
   */
  fetchOpenCandidateTimeSheetList(): Observable<TimesheetContractDay[]> {
    return this.contractsApi
      .candidateContractDaysGetContractDays({ candidateid: this.activeUser.id, confirmRequested: true })
      .pipe(map((days) => days.map(toTimesheetContractDay)));
  }

  fetchOpenCandidateTimeSheetDetail(contractId: number, contractDayId: number): Observable<TimesheetContractDay> {
    return this.contractsApi
      .candidateContractDaysGetContractDay(this.dayOf(contractId, contractDayId))
      .pipe(map(toTimesheetContractDay));
  }

  /**
   * Confirms the planned hours as they stand. Other hours go through changeCandidateTimeSheet.
   */
  approveOpenCandidateTimeSheet(
    contractId: number,
    contractDayId: number,
    expenses?: readonly TimesheetExpense[],
  ): Observable<unknown> {
    // Without expenses the request body is left out altogether, as spreading undefined adds no
    // key. An empty list is truthy and does send a body.
    return this.contractsApi.candidateContractDaysConfirm({
      ...this.dayOf(contractId, contractDayId),
      ...(expenses && { contractDayConfirmRequest: toContractDayConfirmRequest(expenses) }),
    });
  }

  changeCandidateTimeSheet(contractId: number, contractDayId: number, worked: CandidateHours): Observable<unknown> {
    return this.contractsApi.candidateContractDaysConfirmAndChange({
      ...this.dayOf(contractId, contractDayId),
      contractDayConfirmAndChangeRequest: toContractDayConfirmAndChangeRequest(worked),
    });
  }

  /**
   * No reason is asked of the candidate here, so the API gets Unknown each time.
   */
  declineOpenCandidateTimeSheet(contractId: number, contractDayId: number): Observable<unknown> {
    return this.contractsApi.candidateContractDaysNotWorked({
      ...this.dayOf(contractId, contractDayId),
      contractDayNotWorkedRequest: { why: ApiNotWorkedReason.Unknown },
    });
  }

  /**
   * Both filters are needed: open sheets without an objection have nothing for the candidate to
   * answer.
   */
  fetchDisputedTimesheetList(): Observable<CandidateTimesheet[]> {
    return this.timesheetsApi
      .candidateTimesheetsGetTimesheets({ candidateid: this.activeUser.id, open: true, withDispute: true })
      .pipe(map((timesheets) => timesheets.map(toCandidateTimesheet)));
  }

  fetchCandidateDisputedTimesheetDetail(timesheetid: number): Observable<CandidateTimesheet> {
    return this.timesheetsApi
      .candidateTimesheetsGetTimesheet({ candidateid: this.activeUser.id, timesheetid })
      .pipe(map(toCandidateTimesheet));
  }

  /**
   * Accepts the customer's version. The API's answer is dropped, so subscribers get undefined on
   * success and the error on failure.
   */
  approveDisputedTimesheet(timesheetid: number, disputeid: number): Observable<void> {
    return this.timesheetsApi
      .candidateTimesheetsAgreeDispute({ candidateid: this.activeUser.id, timesheetid, disputeid })
      .pipe(map(() => undefined));
  }

  /**
   * Holds on to the candidate's own version. Unlike the agreement, this hands the API's answer
   * through untouched.
   */
  disagreeWithDisputedTimesheet(timesheetid: number, disputeid: number, data: Disagreement): Observable<unknown> {
    return this.timesheetsApi.candidateTimesheetsDisagreeDispute({
      candidateid: this.activeUser.id,
      timesheetid,
      disputeid,
      timesheetDisputeDisagreeRequest: toTimesheetDisputeDisagreeRequest(data),
    });
  }

  /**
   * The three ids that name a contract day, keyed as the contracts API expects them, ready to be
   * spread into a request.
   */
  private dayOf(contractid: number, contractdayid: number) {
    return { candidateid: this.activeUser.id, contractid, contractdayid };
  }
}
