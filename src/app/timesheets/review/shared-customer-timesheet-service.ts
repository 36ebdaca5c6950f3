/*
 * Lists a customer's timesheets and sends the customer's answers to them. Every sheet that is read
 * passes through toTimesheet, so lists and details have the same shape. An answer takes one of
 * three ways: approval, an objection to the hours, or the claim that nobody worked. Calls are made
 * for the active user, save that a bulk approval may name another customer.
 */
import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { TimesheetsFRApi } from '#api/fr/timesheets-fr-api';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { toTimesheet } from './timesheet-answers';
import type { Timesheet } from './timesheet-records';
import {
  type CandidateDidNotWorkDetails,
  type CustomerDispute,
  toTimesheetDisputeNotWorkedRequest,
  toTimesheetDisputeWorkedRequest,
} from './timesheet-requests';

/** The hours that candidates hand in, for the customer to approve or to object to. */
@Injectable({ providedIn: 'root' })
export class SharedCustomerTimesheetService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(TimesheetsFRApi);

  /**
   * An omitted filter is passed as undefined, so false and "not given" remain distinct for the API
   * client.
   */
  fetchOpenCustomerTimeSheetList(open?: boolean, withDispute?: boolean): Observable<Timesheet[]> {
    return this.api
      .customerTimesheetsGetTimesheets({ customerid: this.activeUser.id, open, withDispute })
      .pipe(map((timesheets) => timesheets.map(toTimesheet)));
  }

  /** Times in ISO 8601. */
  fetchCustomerTimesheetListWithRange(from?: string, to?: string): Observable<Timesheet[]> {
    // Sets no filter on open or disputed sheets, just the two ends of the range, either of which
    // may be missing.
    return this.api
      .customerTimesheetsGetTimesheets({ customerid: this.activeUser.id, from, to })
      .pipe(map((timesheets) => timesheets.map(toTimesheet)));
  }

  fetchOpenCustomerTimeSheetDetail(timesheetId: number): Observable<Timesheet> {
    return this.api.customerTimesheetsGetTimesheet(this.sheetOf(timesheetId)).pipe(map(toTimesheet));
  }

  /**
   * Approves one sheet, with the tip and discounts in the same request. The answer's content is
   * dropped.
   */
  approveOpenCustomerTimeSheet(timesheetId: number, bonus?: number, discountIds?: readonly number[]): Observable<void> {
    return this.api
      .customerTimesheetsApproveTimesheet({
        ...this.sheetOf(timesheetId),
        timesheetApproveRequest: { bonus, discountIds },
      })
      .pipe(map(() => undefined));
  }

  /**
   * Edits the tip alone and sends no approval.
   */
  addTipToTimesheet(timesheetId: number, bonus: number): Observable<unknown> {
    return this.api.customerTimesheetsEditTimesheet({
      ...this.sheetOf(timesheetId),
      timesheetEditRequest: { bonus },
    });
  }

  /**
   * For a candidate who did work, but whose account the customer contests. A day without any work
   * goes through disputeCandidateWorked.
   */
  disputeCandidateSlots(timesheetId: number, dispute: CustomerDispute): Observable<unknown> {
    return this.api.customerTimesheetsDisputeTimesheet({
      ...this.sheetOf(timesheetId),
      timesheetDisputeWorkedRequest: toTimesheetDisputeWorkedRequest(dispute),
    });
  }

  disputeCandidateWorked(timesheetId: number, details: CandidateDidNotWorkDetails): Observable<unknown> {
    return this.api.customerTimesheetsDisputeTimesheetNotWorked({
      ...this.sheetOf(timesheetId),
      timesheetDisputeNotWorkedRequest: toTimesheetDisputeNotWorkedRequest(details),
    });
  }

  /**
   * Sends all ids in a single request with one shared list of discounts. It takes no bonus, so
   * tips need the single approval.
   */
  bulkApproveOpenCustomerTimeSheets(
    customerId: number | undefined,
    ids: readonly number[],
    discountIds?: readonly number[],
  ): Observable<unknown> {
    return this.api.customerTimesheetsApproveTimesheets({
      customerid: customerId ?? this.activeUser.id,
      timesheetsApproveRequest: { ids, discountIds },
    });
  }

  /**
   * Identifies one sheet of the active user. A bulk approval can't use it, as that may concern
   * another customer.
   */
  private sheetOf(timesheetid: number) {
    return { customerid: this.activeUser.id, timesheetid };
  }
}
