import { Component, computed, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { TranslatePipe } from '@ngx-translate/core';
import { defer, firstValueFrom, map, type Observable } from 'rxjs';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { inputOf } from '#core/navigation/door';
import { Confirmation } from '#shared/dialogs/notice/confirmation';
import { Formats } from '#shared/formats/formats';
import { CandidateTimesheetService } from '../review/candidate-timesheet-service';
import { fillFromDispute } from '../review/fill-from-dispute';
import { SharedCandidateTimesheetService } from '../review/shared-candidate-timesheet-service';
import { CandidateConfirmHours } from '../review/steps/candidate-confirm-hours';
import { DisputeAnswer } from '../review/steps/dispute-answer';
import { Expenses } from '../review/steps/expenses';
import type { TimesheetBucketAction, TimesheetFlow } from '../review/steps/timesheet-bucket-step';
import { TimesheetBucketContainer } from '../review/timesheet-bucket-container';
import { toContractDayConfirmRequest } from '../review/timesheet-requests';
import { TimesheetReviewPage } from '../review/timesheet-review-page';

/** The candidate confirms the hours of a day, or tells a customer who objects what is right. */
@Component({
  selector: 'brx-candidate-timesheet-detail',
  imports: [TimesheetBucketContainer, TranslatePipe],
  template: `
    <brx-timesheet-bucket-container
      [page]="this"
      [heading]="'nav.timesheet' | translate"
      [timesheetFlow]="flow()"
      [canDecline]="!disputeId"
      [editsDispute]="!!disputeId"
    />
  `,
})
export class CandidateTimesheetDetailPage extends TimesheetReviewPage {
  readonly screenName = 'candidate-timesheet-detail';
  override readonly route = CandidateRoutes.confirmTimesheetDetail;
  private readonly timesheets = inject(CandidateTimesheetService);
  private readonly requests = inject(SharedCandidateTimesheetService);
  private readonly confirmation = inject(Confirmation);
  private readonly formats = inject(Formats);

  /** A day without work has no expenses. */
  protected readonly flow = computed((): TimesheetFlow => {
    const hasWorked = this.bucket.dayOverview()?.worked?.hasWorked ?? true;
    const answer = this.disputeId ? [DisputeAnswer] : [];
    return { steps: [CandidateConfirmHours, ...answer, ...(hasWorked ? [Expenses] : [])] };
  });
  protected readonly list = CandidateRoutes.confirmTimesheetList;
  private readonly day = inputOf(CandidateRoutes.confirmTimesheetDetail)!;
  private readonly query = inject(ActivatedRoute).snapshot.queryParamMap;
  private readonly timesheetId = Number(this.query.get('timesheetId'));
  protected readonly disputeId = Number(this.query.get('disputeId'));

  private readonly open$ = defer(() => this.requests.fetchOpenCandidateTimeSheetList());
  private readonly isOpen$ = defer(() =>
    this.disputeId
      ? this.requests.fetchDisputedTimesheetList().pipe(map((all) => all.some(({ id }) => id === this.timesheetId)))
      : this.open$.pipe(map((all) => all.some(({ day }) => day.id === this.day.contractDayId))),
  );
  private readonly otherDays$ = this.open$.pipe(
    map((days) => days.filter(({ day }) => day.id !== this.day.contractDayId)),
  );

  /** Hours and expenses that were entered on the screens above stay as they are. */
  protected override async brxGetData(): Promise<void> {
    const { contractId, contractDayId } = this.day;
    if (this.loaded()) return;
    if (this.disputeId) return this.openDispute();
    const { day, profileDetail } = await firstValueFrom(this.timesheets.getTimesheetDetails(contractId, contractDayId));
    this.bucket.fill(this.visit, () => {
      this.bucket.resetBucket();
      this.bucket.setPlannedHours(day);
      this.bucket.setUser(profileDetail);
      this.bucket.markLoaded();
    });
  }

  private async openDispute(): Promise<void> {
    const sheet = await firstValueFrom(this.timesheets.getDisputedTimesheetDetails(this.timesheetId));
    const { dispute } = sheet;
    if (dispute?.id !== this.disputeId) throw this.isSettled();
    this.bucket.fill(this.visit, () => fillFromDispute(this.bucket, { ...sheet, dispute }, true));
  }

  override act({ type, data }: TimesheetBucketAction): void {
    const { contractId, contractDayId } = this.day;
    const { candidate } = this.navManager;
    if (type === 'edit-hours') void candidate.goToTimesheetEdit(contractId, contractDayId);
    else if (type === 'edit-expense') void candidate.goToTimesheetExpenseDetail(contractId, contractDayId, data);
    else if (type === 'confirm') void this.confirm();
    else if (type === 'decline') void this.decline();
  }

  private confirm(): Promise<void> {
    // As it reads now: a notification can open another day before it goes out.
    const answer$ = this.send();
    return this.sending.run(
      () => this.answer(this.day.contractDayId, () => answer$, this.isOpen$),
      () =>
        this.disputeId
          ? this.leave('tk.timesheets.candidate.declinedTimesheet.toast.success')
          : this.leave('tk.timesheets.candidate.toast.success', this.otherDays$),
      this.refused,
    );
  }

  private send(): Observable<unknown> {
    const { contractId, contractDayId } = this.day;
    const worked = this.bucket.dayOverview()?.worked;
    const expenses = this.bucket.expenses();
    if (worked && this.disputeId)
      return this.requests.disagreeWithDisputedTimesheet(this.timesheetId, this.disputeId, {
        // A day without work has no hours, even if some were entered before.
        slots: worked.hasWorked === false ? [] : worked.slots,
        answer: worked.remark?.trim() ?? '',
        expenses,
      });
    if (worked)
      return this.requests.changeCandidateTimeSheet(contractId, contractDayId, {
        slots: worked.slots,
        remark: worked.remark,
        ...(expenses.length && toContractDayConfirmRequest(expenses)),
      });
    return this.requests.approveOpenCandidateTimeSheet(
      contractId,
      contractDayId,
      expenses.length ? expenses : undefined,
    );
  }

  private decline(): Promise<void> {
    const { contractId, contractDayId } = this.day;
    return this.sending.run(
      async () => {
        if (!(await this.isSureNotWorked())) return false;
        const send = () => this.requests.declineOpenCandidateTimeSheet(contractId, contractDayId);
        await this.answer(contractDayId, send, this.isOpen$, false);
        return true;
      },
      (isSent) => isSent && this.leave('tk.timesheets.candidate.declinedTimesheet.toast.success', this.otherDays$),
      this.refused,
    );
  }

  private isSureNotWorked(): Promise<boolean> {
    return this.confirmation.isSure({
      title: 'tk.timesheets.candidate.didNotWorkModal.title',
      text: 'tk.timesheets.candidate.didNotWorkModal.text',
      textTranslationData: {
        customerName: this.bucket.candidateBasicInfo()?.cardTitle ?? '',
        date: this.formats.date(this.bucket.dayOverview()?.planned.at, 'short'),
      },
      confirmButtonText: 'tk.shared.timesheet.didNotWorkButton',
      cancelButtonText: 'jobdetail.alert.dismiss',
      type: 'warning',
    });
  }
}
