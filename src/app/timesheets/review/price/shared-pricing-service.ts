/*
 * Asks the French pricing API what approving or disputing timesheets would cost, as an invoice.
 * Each method wraps its request in the same country guard and puts in the active user's id as the
 * customer. A single sheet is priced in one of two ways, and askPrice picks between them: as
 * approved when nothing is objected to, as disputed otherwise. Several sheets go out together in
 * one simulation.
 */
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { ApiHoursDisputePricing } from '#api/core/models/timesheets';
import { PricingFRApi } from '#api/fr/pricing-fr-api';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { onlyInFrance } from '#domain/country/only-in';
import type { TimesheetInvoice } from '#shared/money/invoice/timesheet-invoice';

/** What a timesheet would cost the customer. Only France has prices: elsewhere the streams end without one. */
@Injectable({ providedIn: 'root' })
export class SharedPricingService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(PricingFRApi);
  private readonly inFrance = onlyInFrance();

  /**
   * Price of accepting the hours as declared. An omitted bonus or discount list goes into the
   * request as undefined.
   */
  getTimesheetPricing(
    timesheetid: number,
    bonus?: number,
    discountIds?: readonly number[],
  ): Observable<TimesheetInvoice> {
    return this.inFrance(
      this.api.customerTimesheetsPricingApproveTimesheetPricing({
        customerid: this.activeUser.id,
        timesheetid,
        timesheetApproveRequest: { bonus, discountIds },
      }),
    );
  }

  /**
   * The request is passed on as it is, so the caller must already have turned slots and expenses
   * into their API form.
   */
  getTimesheetDisputedPricing(timesheetid: number, request: ApiHoursDisputePricing): Observable<TimesheetInvoice> {
    return this.inFrance(
      this.api.customerTimesheetsPricingDisputeTimesheetPricing({
        customerid: this.activeUser.id,
        timesheetid,
        timesheetDisputeWorkedRequestWithBonus: request,
      }),
    );
  }

  /** Of several timesheets at once, as they were handed in. */
  getTimesheetListPricing(
    customerId: number | undefined,
    ids: readonly number[],
    discountIds?: readonly number[],
  ): Observable<readonly TimesheetInvoice[]> {
    // The fallback covers null and undefined only: an id of 0 would be sent as it is.
    return this.inFrance(
      this.api.customerTimesheetsPricingSimulatePricingForMultipleTimesheets({
        customerid: customerId ?? this.activeUser.id,
        timesheetsApproveRequest: { ids, discountIds },
      }),
    );
  }
}
