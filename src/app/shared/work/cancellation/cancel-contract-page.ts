import { Component, computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { isFarEnoughAhead } from '#core/common/dates/cancellation-lead-time';
import { Country } from '#core/common/places/country';
import { parseApiDate } from '#core/common/dates/dates';
import { InviteWhy } from '#core/common/work/invite-why';
import { JobType } from '#core/common/work/job-kinds';
import { isNonEmptyString } from '#core/common/values/values';
import { Trouble } from '#core/errors/trouble';
import { inputOf } from '#core/navigation/door';
import { action } from '#core/pages/action';
import { AppController } from '#core/pages/app-controller';
import { BasePage } from '#core/pages/base-page';
import { Outdated, succeed } from '#core/transport/refusal';
import { Alert } from '#design-system/alert/alert';
import { Button } from '#design-system/button/button';
import { Label } from '#design-system/label/label';
import { Textarea } from '#design-system/textarea/textarea';
import { CandJobService } from '#domain/jobs/cand-job-service';
import type { CandidateJobDetails } from '#domain/jobs/candidate-job-details';
import { CustJobService } from '#domain/jobs/cust-job-service';
import { isAgreed } from '#domain/jobs/job-days';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import type { SelectorItem } from '#shared/dialogs/selector/selector-types';
import { cancelAcceptedJob } from '#shared/doors/candidate/jobs';
import { Facts } from '#shared/formats/facts';
import { Formats } from '#shared/formats/formats';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CallNumberService } from '#shared/phone/call-number-service';
import {
  type CancelContractNavData,
  type CandidateCancellation,
  type CustomerCancellation,
  shiftsToCancel,
} from './cancel-contract-nav-data';
import { CancellationReason } from './cancellation-reason';
import { cancellationWarnings } from './cancellation-warning';

/** Cancels work that both sides had agreed on. Candidates choose a reason, customers write one. */
@Component({
  selector: 'brx-cancel-contract',
  imports: [Alert, Button, CancellationReason, Facts, Label, ReactiveFormsModule, ScreenFrame, Textarea, TranslatePipe],
  templateUrl: './cancel-contract-page.html',
})
export class CancelContractPage extends BasePage {
  readonly screenName = 'Contract-cancel';
  override readonly route = 'cancel-contract';
  override readonly ctrl = inject(AppController);
  private readonly calls = inject(CallNumberService);
  private readonly candJobService = inject(CandJobService);
  private readonly custJobService = inject(CustJobService);
  private readonly formats = inject(Formats);
  private readonly selectorService = inject(BrxSelectorService);
  private readonly trouble = inject(Trouble);

  private readonly given: CancelContractNavData | undefined = inputOf(cancelAcceptedJob);
  readonly custCancel = !!this.given && 'negoId' in this.given;
  readonly isJobday = this.given?.model?.type === JobType.Jobday;
  readonly isAutoBackupJob = (this.given?.model as Partial<CandidateJobDetails>)?.why === InviteWhy.AutoBackup;
  /** What the candidate cancels. */
  private readonly shifts = signal(this.given && !('negoId' in this.given) ? shiftsToCancel(this.given) : []);
  /** Which days. Customers read whose they are, too. */
  protected readonly subject = computed(() => {
    if (this.given && 'negoId' in this.given) return this.given.subject;
    const days = this.shifts().map(({ at }) => at);
    return days.length ? this.formats.eachDay(days) : '';
  });
  private readonly readAt = signal(new Date());
  readonly isEarlyCancelContract = computed(() => this.isEarlyAt(this.readAt()));

  private readonly cancelReasons = signal<readonly SelectorItem[]>([]);
  readonly cancelReason = signal<SelectorItem | undefined>(undefined);
  readonly cancelReasonText = new FormControl('', { nonNullable: true });
  private readonly remarks = toSignal(this.cancelReasonText.valueChanges, { initialValue: '' });
  readonly sending = action();

  /** The first reason says it all. */
  readonly needsRemarks = computed(
    () => !!this.cancelReason() && keyOf(this.cancelReason()) !== keyOf(this.cancelReasons()[0]),
  );
  readonly checkCancelReason = computed(() => {
    const hasRemarks = isNonEmptyString(this.remarks());
    return this.custCancel ? !hasRemarks : !this.cancelReason()?.name || (this.needsRemarks() && !hasRemarks);
  });
  readonly warning = computed(() => {
    const warning = cancellationWarnings[String(keyOf(this.cancelReason()))];
    return warning && this.isEarlyCancelContract() ? 'tk.candidatecancel.earlycancel.warning' : warning;
  });

  protected override async brxGetData(): Promise<void> {
    const { given } = this;
    if (!given) return this.backToOpener();
    this.readAt.set(new Date());
    if ('negoId' in given) return;
    if (this.loaded()) return this.leaveOutSettled(given);
    this.cancelReasons.set(succeed(await this.candJobService.getToDoReasons('CAN')).reasons);
  }

  /** The company may have called a day off meanwhile, or one has begun: the others can still be cancelled. */
  private async leaveOutSettled(given: CandidateCancellation): Promise<void> {
    const { jobDetails: model } = succeed(await this.candJobService.getJobDetailsFromNego(given.model.id));
    const open = shiftsToCancel({ ...given, model }).filter(isAgreed);
    if (open.length) this.shifts.set(open);
  }

  async openCancelReasonsSelector(): Promise<void> {
    const title = this._('jobdetail.reason');
    const { choice } = await this.selectorService.open(title, this.cancelReasons(), keyOf(this.cancelReason()));
    if (choice) this.cancelReason.set(choice);
  }

  async requestCancelContract(): Promise<void> {
    const { given } = this;
    if (!given) return;
    if ('negoId' in given) return this.send(() => this.cancelAsCustomer(given), 'customercancelled');
    const ids = this.shifts().map(({ id }) => id);
    // Nothing would be cancelled, and the candidate would stay at home.
    if (!ids.length) return this.calls.suggestCall('jobdetail.cannotcancelcont');
    const reason = [this.cancelReason()?.name, this.remarks().trim()].filter(isNonEmptyString).join(': ');
    return this.send(async () => {
      // The page has been open for long, and says that it is early enough.
      if (this.isEarlyCancelContract() && !this.isEarlyAt(new Date())) throw new Outdated();
      return this.candJobService.cancelContract(reason, ids);
    }, 'candidatecancelled');
  }

  private cancelAsCustomer({ negoId, costs }: CustomerCancellation) {
    const reason = this.remarks();
    return typeof negoId === 'number'
      ? this.custJobService.cancelNego(reason, negoId)
      : this.custJobService.cancelNegos(reason, negoId, costs);
  }

  private send(
    request: () => ReturnType<CandJobService['cancelContract']>,
    who: 'candidatecancelled' | 'customercancelled',
  ): Promise<void> {
    const what = this.isJobday ? (this.custCancel ? 'jobdayinvitation' : 'invitation') : 'contract';
    return this.sending.run(
      request,
      async () => {
        await this.ctrl.showToast(`jobdetail.${who}${what}.message`, true);
        await this.goRoot();
      },
      async (refusal) => {
        await this.trouble.tell(refusal);
        // The customer has chosen among several days, and others may be left to cancel.
        if (this.given && 'negoId' in this.given && typeof this.given.negoId !== 'number') await this.goBack();
      },
    );
  }

  private isEarlyAt(moment: Date): boolean {
    const [first] = this.shifts();
    const start = first?.parts[0]?.start;
    if (start === undefined) return false;
    const country = this.ctrl.brxApp.candidate?.country ?? Country.Belgium;
    return isFarEnoughAhead(moment, parseApiDate(first.at), start, country);
  }
}

const keyOf = (reason?: SelectorItem) => reason?.id ?? reason?.value;
