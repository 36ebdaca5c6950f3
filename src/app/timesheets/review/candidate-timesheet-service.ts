import { inject, Injectable } from '@angular/core';
import { map, type Observable, pipe } from 'rxjs';
import { SharedCustomerService } from '#domain/customers/shared-customer-service';
import { enrichTogether, forSingleRecords } from '#domain/enrichment/enrich-with';
import { enrichAllWithCustomer } from '#domain/enrichment/enrich-with-customer';
import { enrichAllWithSubfunction, type OfSubfunction } from '#domain/enrichment/enrich-with-subfunction';
import { SharedSubFunctionsFreelanceService } from '#domain/master-data/shared-sub-functions-freelance-service';
import { SharedSubFunctionsInterimService } from '#domain/master-data/shared-sub-functions-interim-service';
import { SharedCandidateTimesheetService } from './shared-candidate-timesheet-service';
import { toProfileDetail, type WithProfileDetail } from './timesheet-card';
import type { CandidateTimesheet, TimesheetContractDay } from './timesheet-records';

/** What the candidate's screens read of the days that were worked, each with the customer's card. */
@Injectable({ providedIn: 'root' })
export class CandidateTimesheetService {
  private readonly timesheets = inject(SharedCandidateTimesheetService);
  private readonly customers = inject(SharedCustomerService);
  private readonly interim = inject(SharedSubFunctionsInterimService);
  private readonly freelance = inject(SharedSubFunctionsFreelanceService);

  getTimesheetDetails(contractId: number, contractDayId: number): Observable<WithProfileDetail<TimesheetContractDay>> {
    return this.timesheets
      .fetchOpenCandidateTimeSheetDetail(contractId, contractDayId)
      .pipe(forSingleRecords(this.enrichAll<TimesheetContractDay>()));
  }

  getDisputedTimesheetDetails(timesheetId: number): Observable<WithProfileDetail<CandidateTimesheet>> {
    return this.timesheets
      .fetchCandidateDisputedTimesheetDetail(timesheetId)
      .pipe(forSingleRecords(this.enrichAll<CandidateTimesheet>()));
  }

  /** The days whose hours the candidate has yet to confirm. */
  getTimesheetList(): Observable<WithProfileDetail<TimesheetContractDay>[]> {
    return this.timesheets.fetchOpenCandidateTimeSheetList().pipe(this.enrichAll());
  }

  getDisputeList(): Observable<WithProfileDetail<CandidateTimesheet>[]> {
    return this.timesheets.fetchDisputedTimesheetList().pipe(this.enrichAll());
  }

  private enrichAll<Sheet extends OfSubfunction & (TimesheetContractDay | CandidateTimesheet)>() {
    return pipe(
      map((sheets: readonly Sheet[]) => sheets.map((sheet) => ({ ...sheet, customerId: customerOf(sheet) }))),
      enrichTogether(enrichAllWithCustomer(this.customers), enrichAllWithSubfunction(this.interim, this.freelance)),
      map((sheets) =>
        sheets.map(
          ({ enrichedCustomerBasicInfo: customer, enrichedSubFunction, ...sheet }): WithProfileDetail<Sheet> => ({
            ...(sheet as unknown as Sheet),
            profileDetail: toProfileDetail({
              name: customer?.name,
              picture: customer?.logoUrl,
              work: enrichedSubFunction.name,
            }),
          }),
        ),
      ),
    );
  }
}

const customerOf = (sheet: TimesheetContractDay | CandidateTimesheet) =>
  'customerId' in sheet ? sheet.customerId : sheet.contract.customerId;
