import { Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { defer, firstValueFrom, map, type Observable, tap } from 'rxjs';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { quietly } from '#core/errors/quietly';
import { inputOf } from '#core/navigation/door';
import { answerOf } from '#core/transport/answer-of';
import { Outdated } from '#core/transport/refusal';
import { CustomerCreditService } from '#domain/finance/customer-credit-service';
import { toCandidateReview } from '#domain/reviews/candidate-review';
import { SharedCandidateQualityService } from '#domain/reviews/shared-candidate-quality-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import type { ConfirmModalConfig } from '#shared/dialogs/notice/confirm-modal';
import { Confirmation } from '#shared/dialogs/notice/confirmation';
import { type CustomerTimesheet, CustomerTimesheetService } from '../review/customer-timesheet-service';
import { setCustomerTimesheetBucketDetails } from '../review/set-customer-timesheet-bucket-details';
import { SharedCustomerTimesheetService } from '../review/shared-customer-timesheet-service';
import type { TimesheetBucketAction } from '../review/steps/timesheet-bucket-step';
import { TimesheetBucketContainer } from '../review/timesheet-bucket-container';
import { TimesheetReviewPage } from '../review/timesheet-review-page';
import { toCustomerDispute } from '../review/to-customer-dispute';
import { CustomerTimesheetExpenseModal } from './customer-timesheet-expense-modal';
import {
  answeredFlow,
  answeredNotWorkedFlow,
  didNotWorkFlow,
  didWorkFlow,
  saysTheyDidNotWorkFlow,
} from './customer-timesheet-flows';

const acceptance: ConfirmModalConfig = {
  title: 'tk.timesheetsList.resetExpenseTitle',
  text: 'tk.timesheetsList.resetExpenseText',
  confirmButtonText: 'tk.timesheets.expenses.cancel',
  cancelButtonText: 'jobdetail.alert.dismiss',
  type: 'warning',
};

/** The customer approves what a candidate has handed in, or objects: what is on screen decides which it is. */
@Component({
  selector: 'brx-customer-timesheet-detail',
  imports: [TimesheetBucketContainer, TranslatePipe],
  template: `
    <brx-timesheet-bucket-container
      [page]="this"
      [heading]="'nav.timesheet' | translate"
      [timesheetFlow]="flow()"
      [confirmButtonText]="bucket.objects() ? 'tk.timesheets.customer.object' : 'tk.timesheets.customer.approve'"
    />
  `,
})
export class CustomerTimesheetDetailPage extends TimesheetReviewPage {
  readonly screenName = 'customer-timesheet-detail';
  override readonly route = CustomerRoutes.confirmTimesheet;
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly credits = inject(CustomerCreditService);
  private readonly timesheets = inject(CustomerTimesheetService);
  private readonly requests = inject(SharedCustomerTimesheetService);
  private readonly reviews = inject(SharedCandidateQualityService);
  private readonly confirmation = inject(Confirmation);
  private readonly modals = inject(BrxModalService);
  private readonly timesheetId = inputOf(CustomerRoutes.confirmTimesheet)!.id;

  protected readonly flow = computed(() => {
    if (this.bucket.isReadonly())
      return this.bucket.dayOverview()?.worked?.hasWorked === false ? answeredNotWorkedFlow : answeredFlow;
    if (this.bucket.candidateDidWork()) return didWorkFlow;
    return this.bucket.candidateSaysTheyDidNotWork() ? saysTheyDidNotWorkFlow : didNotWorkFlow;
  });
  protected readonly list = CustomerRoutes.confirmTimesheetList;

  private readonly open$ = defer(() => this.requests.fetchOpenCustomerTimeSheetList(true, false));
  private readonly others$ = this.open$.pipe(map((sheets) => sheets.filter(({ id }) => id !== this.timesheetId)));

  /** As the customer sees it. */
  private sheet?: CustomerTimesheet;
  /** As it was right before the answer goes out, if somebody has answered meanwhile. */
  private newer?: CustomerTimesheet;
  private readonly isOpen$ = defer(() => this.timesheets.findNewer(this.sheet!)).pipe(
    tap((newer) => (this.newer = newer)),
    map((newer) => !newer?.approvedAt && !newer?.dispute),
  );

  /** What was entered on the screens above stays as it is. */
  protected override async brxGetData(): Promise<void> {
    if (this.loaded()) return;
    this.show(await firstValueFrom(this.timesheets.getTimesheetDetails(this.timesheetId)));
  }

  private show(sheet: CustomerTimesheet): void {
    this.sheet = sheet;
    this.bucket.fill(this.visit, () => setCustomerTimesheetBucketDetails(this.bucket, sheet));
    void this.readStars(sheet.contract.candidateId, sheet.enrichedSubFunction.functionId);
  }

  /** Those that this customer gave before. */
  private async readStars(candidateId: number, functionId: number): Promise<void> {
    const reviews = await quietly(this.reviews.getCandidateReviews(candidateId));
    const [own] = (reviews ?? [])
      .filter((one) => one.customerId === this.activeUser.id && one.functionId === functionId)
      .sort((first, second) => Number(second.createdAt) - Number(first.createdAt) || second.id - first.id);
    if (own)
      this.bucket.fill(this.visit, () => this.bucket.setCandidateReviewDetails({ review: toCandidateReview(own) }));
  }

  override act({ type, data }: TimesheetBucketAction): void {
    const { customer } = this.navManager;
    const firstReview = !this.bucket.candidateReviewDetails()?.review;
    if (type === 'confirm') void this.confirm();
    else if (type === 'edit-hours') void customer.goToTimesheetEdit(this.timesheetId);
    else if (type === 'open-candidate-review')
      void customer.goToTimesheetCandidateReview(this.timesheetId, { firstReview });
    else if (type === 'dispute-expense') void this.disputeExpense(data!);
    else if (type === 'reset-expense') void this.acceptExpense(data!);
  }

  private confirm(): Promise<void> {
    const text = this.bucket.objects() ? 'tk.timesheets.confirmDispute' : 'tk.timesheets.confirmSuccess';
    // As it reads now: a notification can open another timesheet before it goes out.
    const answer$ = this.send();
    return this.sending.run(
      () => this.answer(this.timesheetId, () => this.sendAsSeen(answer$), this.isOpen$),
      () => this.leave(text, this.others$),
      this.refused,
    );
  }

  /** A colleague may have objected to what this one approves, or given no tip. */
  protected override isAsSent(): boolean {
    const { approvedAt, dispute, bonus = 0 } = this.newer!;
    const { candidateDidNotWorkDetails, candidateDidWork, dayOverview, objects, tip } = this.bucket;
    if (!objects()) return !!approvedAt && (!candidateDidWork() || bonus === tip());
    const comment = candidateDidWork() ? dayOverview()?.worked?.remark : candidateDidNotWorkDetails()?.comment;
    return dispute?.worked === candidateDidWork() && (dispute.comment ?? '').trim() === (comment ?? '').trim();
  }

  /** Nobody pays for hours or expenses that they haven't read, or without the credit that they have. */
  private async sendAsSeen(answer$: Observable<unknown>): Promise<unknown> {
    const newer = this.newer ?? ((await this.hasLostCredit()) ? this.sheet : undefined);
    if (!newer) return answerOf(answer$);
    const { bonus = 0 } = this.sheet!;
    const [tip, codes] = [this.bucket.tip(), [...this.bucket.discounts()]];
    this.show(newer);
    if (!this.bucket.isReadonly())
      this.bucket.fill(this.visit, () => {
        if (tip !== bonus) this.bucket.setBonus(tip);
        this.bucket.setDiscounts(codes);
      });
    throw new Outdated(this.newer ? undefined : 'trouble.newPrice');
  }

  /** Only an approval is paid with it. */
  private async hasLostCredit(): Promise<boolean> {
    const pays = this.bucket.candidateDidWork() && !this.bucket.objects();
    // Nothing is known of a price that hasn't come.
    return pays && this.credits.isLessThanShown(this.activeUser.id, this.bucket.timesheetCredit() || undefined);
  }

  private send(): Observable<unknown> {
    const { candidateDidWork, candidateDidNotWorkDetails, dayOverview, discountIds, expenses, tip } = this.bucket;
    if (!this.bucket.objects())
      return candidateDidWork()
        ? this.requests.approveOpenCustomerTimeSheet(this.timesheetId, tip(), discountIds())
        : this.requests.approveOpenCustomerTimeSheet(this.timesheetId);
    if (!candidateDidWork()) {
      const details = candidateDidNotWorkDetails() ?? { reason: 'mutual', comment: '' };
      return this.requests.disputeCandidateWorked(this.timesheetId, details);
    }
    const dispute = toCustomerDispute(expenses(), dayOverview()!);
    return this.timesheets.addTipAndDisputeCandidateTimesheet(this.timesheetId, dispute, tip());
  }

  private async disputeExpense(id: number): Promise<void> {
    const expense = this.bucket.expenses().find((one) => one.id === id);
    if (expense)
      await this.modals.openBottomModal(CustomerTimesheetExpenseModal, { expense }, { backdropDismiss: true });
  }

  private async acceptExpense(id: number): Promise<void> {
    if (await this.confirmation.isSure(acceptance)) this.bucket.resetExpense(id);
  }
}
