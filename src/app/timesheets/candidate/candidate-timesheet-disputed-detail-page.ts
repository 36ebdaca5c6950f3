import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { defer, firstValueFrom, map } from 'rxjs';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { inputOf } from '#core/navigation/door';
import { CandidateTimesheetService } from '../review/candidate-timesheet-service';
import { type Disputed, fillFromDispute } from '../review/fill-from-dispute';
import { SharedCandidateTimesheetService } from '../review/shared-candidate-timesheet-service';
import { CandidateConfirmHours } from '../review/steps/candidate-confirm-hours';
import { Expenses } from '../review/steps/expenses';
import type { TimesheetBucketAction, TimesheetFlow } from '../review/steps/timesheet-bucket-step';
import { TimesheetBucketContainer } from '../review/timesheet-bucket-container';
import { TimesheetReviewPage } from '../review/timesheet-review-page';

/** How the customer remembers a day. The candidate agrees, or goes on to say what is right. */
@Component({
  selector: 'brx-candidate-timesheet-disputed-detail',
  imports: [TimesheetBucketContainer, TranslatePipe],
  template: `
    <brx-timesheet-bucket-container
      canDecline
      confirmButtonText="tk.timesheet.button.agree"
      declineButtonText="tk.timesheet.button.disagree"
      [page]="this"
      [heading]="'nav.timesheet.dispute.detail' | translate"
      [timesheetFlow]="flow"
    />
  `,
})
export class CandidateTimesheetDisputedDetailPage extends TimesheetReviewPage {
  readonly screenName = 'candidate-timesheet-disputed-detail';
  override readonly route = CandidateRoutes.disputedTimesheetDetail;
  private readonly timesheets = inject(CandidateTimesheetService);
  private readonly requests = inject(SharedCandidateTimesheetService);

  protected readonly list = CandidateRoutes.disputeTimesheetList;
  protected readonly flow: TimesheetFlow = { steps: [CandidateConfirmHours, Expenses] };
  private readonly timesheetId = inputOf(CandidateRoutes.disputedTimesheetDetail)!.timesheetId;
  private sheet?: Disputed;

  private readonly disputes$ = defer(() => this.requests.fetchDisputedTimesheetList());
  private readonly isOpen$ = this.disputes$.pipe(map((all) => all.some(({ id }) => id === this.timesheetId)));
  private readonly otherDisputes$ = this.disputes$.pipe(map((all) => all.filter(({ id }) => id !== this.timesheetId)));

  protected override async brxGetData(): Promise<void> {
    const sheet = await firstValueFrom(this.timesheets.getDisputedTimesheetDetails(this.timesheetId));
    const { dispute } = sheet;
    if (!dispute) throw this.isSettled();
    const disputed = (this.sheet = { ...sheet, dispute });
    this.bucket.fill(this.visit, () => fillFromDispute(this.bucket, disputed, false));
  }

  override act({ type }: TimesheetBucketAction): void {
    if (type === 'confirm') void this.agree();
    else if (type === 'decline') this.disagree();
  }

  private agree(): Promise<void> {
    const send = () => this.requests.approveDisputedTimesheet(this.timesheetId, this.sheet!.dispute.id);
    return this.sending.run(
      () => this.answer(this.timesheetId, send, this.isOpen$),
      () => this.leave('tk.timesheets.candidate.toast.success', this.otherDisputes$),
      this.refused,
    );
  }

  private disagree(): void {
    const { id: timesheetId, contract, dispute } = this.sheet!;
    void this.navManager.candidate.goToTimesheet(contract.id, contract.day.id, { timesheetId, disputeId: dispute.id });
  }
}
