import { inject, Injectable } from '@angular/core';
import { concatMap, firstValueFrom, map, type Observable, pipe } from 'rxjs';
import type { ApiFreelanceSubfunction, ApiInterimSubfunction } from '#api/core/models/references';
import { isAsRead } from '#core/transport/refusal';
import { SharedCustomerRelatedCandidatesService } from '#domain/candidates/shared-customer-related-candidates-service';
import { enrichTogether, forSingleRecords } from '#domain/enrichment/enrich-with';
import { enrichAllWithCandidate, type WithCandidate } from '#domain/enrichment/enrich-with-candidate';
import { enrichAllWithSubfunction, type WithSubfunction } from '#domain/enrichment/enrich-with-subfunction';
import { SharedSubFunctionsFreelanceService } from '#domain/master-data/shared-sub-functions-freelance-service';
import { SharedSubFunctionsInterimService } from '#domain/master-data/shared-sub-functions-interim-service';
import { SharedCustomerTimesheetService } from './shared-customer-timesheet-service';
import { toProfileDetail, type WithProfileDetail } from './timesheet-card';
import { groupTimesheetsByCandidate, type TimesheetTableGroup } from './table/timesheet-table-data';
import type { Timesheet } from './timesheet-records';
import type { CustomerDispute } from './timesheet-requests';

/** A timesheet with who worked, and as what. */
export type CustomerTimesheet = WithProfileDetail<
  WithSubfunction<WithCandidate<Timesheet>, ApiInterimSubfunction | ApiFreelanceSubfunction>
>;

/** What the customer's screens read of timesheets and do with several requests. */
@Injectable({ providedIn: 'root' })
export class CustomerTimesheetService {
  private readonly timesheets = inject(SharedCustomerTimesheetService);
  private readonly candidates = inject(SharedCustomerRelatedCandidatesService);
  private readonly interim = inject(SharedSubFunctionsInterimService);
  private readonly freelance = inject(SharedSubFunctionsFreelanceService);

  private readonly enrichAll = pipe(
    map((sheets: readonly Timesheet[]) =>
      sheets.map((sheet) => ({ ...sheet, candidateId: sheet.contract.candidateId })),
    ),
    enrichTogether(enrichAllWithCandidate(this.candidates), enrichAllWithSubfunction(this.interim, this.freelance)),
    map((sheets) => sheets.map((sheet): CustomerTimesheet => ({ ...sheet, profileDetail: cardOf(sheet) }))),
  );

  getTimesheetDetails(timesheetId: number): Observable<CustomerTimesheet> {
    return this.timesheets.fetchOpenCustomerTimeSheetDetail(timesheetId).pipe(forSingleRecords(this.enrichAll));
  }

  /** How things stand, if somebody has answered since this was read. */
  async findNewer(read: CustomerTimesheet): Promise<CustomerTimesheet | undefined> {
    const now = await firstValueFrom(this.timesheets.fetchOpenCustomerTimeSheetDetail(read.id));
    return isAsRead(contentOf(now), contentOf(read)) ? undefined : { ...read, ...now };
  }

  /** Those that wait for the customer. */
  getTimesheetList(): Observable<CustomerTimesheet[]> {
    return this.timesheets.fetchOpenCustomerTimeSheetList(true, false).pipe(this.enrichAll);
  }

  /** All of a period, whatever became of them, by candidate. */
  getTimesheetTableData(from?: Date, to?: Date): Observable<TimesheetTableGroup[]> {
    return this.timesheets
      .fetchCustomerTimesheetListWithRange(from?.toISOString(), to?.toISOString())
      .pipe(this.enrichAll, map(groupTimesheetsByCandidate));
  }

  /** As they were handed in. */
  bulkApproveTimesheets(ids: readonly number[], discountIds: readonly number[] = []): Observable<unknown> {
    return this.timesheets.bulkApproveOpenCustomerTimeSheets(
      undefined,
      ids,
      discountIds.length ? discountIds : undefined,
    );
  }

  /** The tip first: a dispute closes the timesheet for the customer. */
  addTipAndDisputeCandidateTimesheet(timesheetId: number, dispute: CustomerDispute, tip: number): Observable<unknown> {
    return this.timesheets
      .addTipToTimesheet(timesheetId, tip)
      .pipe(concatMap(() => this.timesheets.disputeCandidateSlots(timesheetId, dispute)));
  }
}

/** What an answer is about. The tip goes out with it, and files have another address each time. */
function contentOf({ worked, slots, remark, expenses, dispute, approvedAt }: Timesheet) {
  const costs = expenses.map(({ id, amount, description, files }) => [
    id,
    amount,
    description,
    files.map((one) => one.id),
  ]);
  return { worked, slots, remark, costs, dispute: dispute?.id, approvedAt };
}

const cardOf = ({ enrichedCandidate, enrichedSubFunction }: Omit<CustomerTimesheet, 'profileDetail'>) =>
  toProfileDetail({
    name: enrichedCandidate?.name,
    picture: enrichedCandidate?.pictureUrl,
    work: enrichedSubFunction.name,
  });
