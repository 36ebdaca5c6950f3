import { NgTemplateOutlet } from '@angular/common';
import { Component, computed, inject, input, output, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { sum } from '#core/common/values/values';
import { CandHighlightType, NegoStatus } from '#core/common/work/app-enums';
import { CandidateBadge } from '#core/common/work/candidate-kinds';
import { Country } from '#core/common/places/country';
import { PaymentMethod } from '#core/common/work/customer-kinds';
import { isToday } from '#core/common/dates/dates';
import { InviteWhy } from '#core/common/work/invite-why';
import { JobType } from '#core/common/work/job-kinds';
import { CustomerPage } from '#core/common/app/navigation-kinds';
import { Candidate } from '#core/models/candidate';
import type { JobShift } from '#core/models/job-shift';
import { Doors } from '#core/navigation/doors';
import { action } from '#core/pages/action';
import { Button } from '#design-system/button/button';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { Icon } from '#design-system/icon/icon';
import { Label } from '#design-system/label/label';
import { Pill } from '#design-system/pill/pill';
import { Row } from '#design-system/row/row';
import { StarRating } from '#design-system/star-rating/star-rating';
import { Job } from '#domain/jobs/job';
import { checkCertificates } from '#shared/doors/customer/candidate-detail';
import { offerAvailableDays, prolongJob } from '#shared/doors/customer/job-create';
import { AmountPipe } from '#shared/formats/amount-pipe';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { Formats } from '#shared/formats/formats';
import { joinFacts } from '#shared/formats/join-facts';
import { Pay } from '#shared/money/pay';
import { CandidateAvatar } from '#shared/people/profile/candidate-avatar';
import { HighlightBadge } from '#shared/work/badges/highlight-badge';
import { ShiftHoursComponent } from '#shared/work/shift-times/shift-hours-component';
import { BanCandidateModal, type BanResult } from '#customer/shared/ban-candidate/ban-candidate-modal';
import { countdownOf, idsToResend, isOpen, negotiationsOf } from '#customer/shared/applicant/applicant';
import { OfferQuestions } from '#customer/shared/applicant/offer-questions';
import { TimeLeft } from '#customer/shared/applicant/time-left';
import { JobManageController, type ScreenOrigin } from '../job-manage-controller';
import { OfferChecks } from './offer-checks';

const { Accepted, ChangeRequest, Declined, Frozen, Interested, Offered, Rejected, Revoked, TooLate } = NegoStatus;

const statusTexts: Partial<Record<NegoStatus, string>> = {
  [Accepted]: 'tk.accepted',
  [ChangeRequest]: 'tk.accepted',
  [Declined]: 'JobManage.declined',
  [Offered]: 'JobManage.offerssent',
  [TooLate]: 'jobdetail.toolate',
  [Interested]: 'jobdetail.applied',
  [Rejected]: 'JobManage.rejected',
  [Frozen]: 'JobManage.frozenoffer',
};

/** Somebody who has to do with a job: who it is, for which shifts, and what the customer can do about it now. */
@Component({
  selector: 'brx-shift-cand',
  imports: [
    AmountPipe,
    Button,
    CandidateAvatar,
    Checkbox,
    DateFormatPipe,
    HighlightBadge,
    Icon,
    Label,
    NgTemplateOutlet,
    Pay,
    Pill,
    Row,
    ShiftHoursComponent,
    StarRating,
    TimeLeft,
    TranslatePipe,
  ],
  templateUrl: './shift-cand-component.html',
  styleUrl: './shift-cand-component.scss',
  host: { '[class.line]': '!!days()' },
})
export class ShiftCandComponent {
  protected readonly ctrl = inject(JobManageController);
  private readonly doors = inject(Doors);
  private readonly formats = inject(Formats);
  private readonly offerChecks = inject(OfferChecks);
  private readonly questions = inject(OfferQuestions);

  readonly cand = input.required<Candidate>();
  readonly isFreelance = input(false);
  readonly showType = input(false);
  readonly origin = input<ScreenOrigin>({});
  /** The columns of the table, where there is room for one. It has one button a line; the profile has the others. */
  readonly days = input<readonly JobShift[]>();
  /** The backend knows something new. */
  readonly changed = output();

  /** One for all buttons: a card does one thing at a time. */
  protected readonly sending = action();
  /** Presses that no button stands for: none of them turns. */
  private readonly opening = action();
  private readonly today = new Date();
  private readonly picks = signal<ReadonlyMap<number, boolean>>(new Map());
  private readonly isExpired = signal(false);

  protected readonly isJobDay = computed(() => Job.isJobday(this.ctrl.job()));
  protected readonly isVolunteerJob = computed(() => Job.isVolunteerJob(this.ctrl.job()));
  protected readonly isPaid = computed(() => !this.isJobDay() && !this.isVolunteerJob());
  private readonly isAvailabilityJob = computed(() => this.ctrl.job().type === JobType.Availability);

  protected readonly name = computed(() => {
    if (!this.isFreelance()) return this.ctrl.nameOf(this.cand());
    const { firstname, callingname } = this.cand();
    const first = (this.ctrl.features['showcallingname'] && callingname) || firstname || callingname || '';
    // The dot stands for a last name that is not told.
    return first.includes(' ') ? first : `${first}.`;
  });
  protected readonly highlight = computed(() => {
    const { highlight, why } = this.cand();
    const isChosenByCustomer = why === InviteWhy.Favorite || why === InviteWhy.DirectOffer;
    const isHidden = highlight === CandHighlightType.TopMatch && isChosenByCustomer;
    return highlight === CandHighlightType.Normal || isHidden ? undefined : highlight;
  });
  protected readonly workKind = computed(() => {
    const statute = this.showType() && this.cand().statute;
    if (!statute) return undefined;
    return this.isFreelance() ? this.ctrl._('tk.freelance') : this.ctrl.getStatuteName(statute);
  });
  protected readonly about = computed(() => {
    const hours = (minutes: number) => this.formats.duration(minutes, 'hour');
    const skipped = [CandidateBadge.jobsspecificsector];
    const { sector } = this.ctrl.job();
    const ranks = Candidate.getRanks(this.cand(), this.ctrl.translateService, hours, skipped, sector);
    return joinFacts(...ranks.slice(0, 2).map(({ value }) => value));
  });
  protected readonly shiftCount = computed(() => {
    const { shifts } = this.ctrl.job();
    const all = this.cand().status === Interested ? shifts.filter(isOpen) : shifts;
    const count = this.cand().shifts.length;
    const text = statusTexts[this.cand().status!];
    const most = Math.max(all.length, count);
    const of = this.formats.count('general.outof.shifts', most, { count, all: most });
    return joinFacts(text && this.ctrl._(text), of);
  });

  // The shifts, of which an offer takes the ticked ones

  protected readonly isTickable = computed(() =>
    [Interested, TooLate, Revoked].some((one) => one === this.cand().status),
  );
  protected readonly chosen = computed(() => this.cand().shifts.filter((shift) => this.isChosen(shift)));
  protected readonly gross = computed(() => {
    const wages = (shifts: readonly JobShift[]) => shifts.map(({ gross = 0 }) => gross);
    if (this.isAvailabilityJob()) return Math.min(...wages(this.cand().shifts));
    // What was offered or agreed holds as a whole.
    const counted = this.isTickable() ? this.chosen() : this.cand().shifts;
    return sum(wages(counted));
  });

  /** Somebody has to tick a shift first, and sees them. */
  protected readonly needsChoice = computed(
    () => this.isTickable() && !this.cand().shifts.some((shift) => this.isChosenAtFirst(shift)),
  );

  protected shiftOn(day: JobShift): JobShift | undefined {
    return this.cand().shifts.find(({ id }) => id === day.id);
  }

  protected isChosen(shift: JobShift): boolean {
    const pick = this.canChoose(shift) ? this.picks().get(shift.id!) : undefined;
    return pick ?? this.isChosenAtFirst(shift);
  }

  private isChosenAtFirst(shift: JobShift): boolean {
    return !!shift.chosen && !this.isPast(shift);
  }

  /** It closes at a time of its day. */
  private isPast({ at, expiryh = Infinity }: JobShift): boolean {
    const minutes = this.today.getHours() * 60 + this.today.getMinutes();
    return expiryh <= minutes && (this.cand().status === TooLate || isToday(at));
  }

  /** What is full can still be left out of an offer. */
  protected canChoose(shift: JobShift): boolean {
    return isOpen(shift) && (!shift.saturated || this.isChosenAtFirst(shift));
  }

  protected selectShift(shift: JobShift): void {
    this.picks.update((picks) => new Map(picks).set(shift.id!, !this.isChosen(shift)));
  }

  // Offers

  private readonly deadline = computed(() => (this.isExpired() ? undefined : this.cand().negotiationInfo?.expiresAt));
  protected readonly deadlineShown = computed(() => {
    if (!this.canOffer() || this.cand().status === TooLate) return undefined;
    return countdownOf(this.cand(), this.ctrl.customer);
  });

  /** A freelancer without a contract on this card: there is nothing to take back or to send once more. */
  private readonly isOnlyApplicant = computed(() => this.isFreelance() && !this.cand().componentId);

  protected readonly canOffer = computed(() => {
    const { status } = this.cand();
    const isLate = status === TooLate || status === Revoked;
    const isWanted = status === Interested || (isLate && (this.ctrl.job().firstexpiry ?? 0) > 0);
    return isWanted && !this.enoughOffered() && !!this.deadline();
  });
  private readonly enoughOffered = computed(() => {
    const { selected, wanted, offered } = this.ctrl.job();
    const isFull = selected !== undefined && selected === wanted;
    return isFull && !!offered && this.ctrl.customer.paymentmethod === PaymentMethod.Credit;
  });
  protected readonly offerText = computed(() => {
    const { sendinstantcontract, status } = this.cand();
    if (this.isJobDay()) return 'JobManage.sendinvitation';
    if (sendinstantcontract) return 'payment.sendcontract';
    return status === Interested ? 'JobManage.makeoffer' : 'JobManage.makenewoffer';
  });
  protected readonly canRevoke = computed(() => {
    const { features, customer } = this.ctrl;
    if (customer.country === Country.Germany || this.cand().status !== Offered || this.isOnlyApplicant()) return false;
    return this.isJobDay() || (!!features['revokeoffer'] && !!features['edithire']);
  });
  /** Accepted, but the company has to look at a certificate before there is a contract. */
  protected readonly awaitsCheck = computed(() => this.cand().status === Frozen);
  protected readonly canReject = computed(() => this.cand().status === Interested);
  protected readonly canProlong = computed(() => this.cand().status === Accepted);

  protected onExpire(): void {
    this.isExpired.set(true);
  }

  protected makeOffer(): Promise<void> {
    const offer = {
      candidate: this.cand(),
      shifts: this.chosen().map((shift) => ({ ...shift, chosen: true })),
      isFreelance: this.isFreelance(),
      origin: CustomerPage.applications,
    };
    return this.sending.run(
      () => this.offerChecks.mayOffer(offer),
      (may) => {
        if (!may) return undefined;
        const { candidate, shifts } = offer;
        if (this.isAvailabilityJob()) return this.offerDays(shifts);
        if (candidate.status === Interested || this.isOnlyApplicant()) return this.ctrl.showReservePayment(offer);
        return this.ctrl.resendOffer(idsToResend(candidate, shifts, offer.isFreelance), offer);
      },
    );
  }

  /** The wizard leads back to this list. */
  private async offerDays(shifts: readonly JobShift[]): Promise<void> {
    await this.doors.open(offerAvailableDays, { job: this.ctrl.job(), shifts, candidate: this.cand() });
    this.changed.emit();
  }

  protected checkCertificate(): Promise<void> {
    const { subfunction: subfunctionId } = this.ctrl.job();
    const person = { candidateId: this.cand().id, subfunctionId, isFreelance: this.isFreelance() };
    return this.sending.run(
      () => this.doors.open(checkCertificates, person),
      () => this.changed.emit(),
    );
  }

  protected async revokeOffer(): Promise<void> {
    if (!(await this.questions.wantsToRevoke())) return;
    const { componentId, shifts } = this.cand();
    await this.sending.run(
      (): Promise<unknown> =>
        this.isFreelance()
          ? this.ctrl.revokeFreelanceOffer(componentId!)
          : this.ctrl.revokeOffer(negotiationsOf(shifts)),
      () => {
        void this.ctrl.showToast('jobmanage.revokeoffer.successToast', true);
        return this.ctrl.goBack();
      },
      (refusal) => this.questions.tellWhyNot(refusal),
    );
  }

  protected async reject(): Promise<void> {
    const ban = await this.ctrl.brxModalService.modal<BanResult>(
      BanCandidateModal,
      { candidatename: this.name(), canBanCandidate: !this.isFreelance() && this.ctrl.features['bancandfromapplying'] },
      { cssClass: 'popup-modal' },
    );
    if (!ban) return;
    const { shifts } = this.cand();
    await this.sending.run(
      (): Promise<unknown> =>
        this.isFreelance()
          ? this.ctrl.rejectFreelanceApplication(this.cand())
          : this.ctrl.rejectCandidate(negotiationsOf(shifts), ban.banlink, ban.banremark),
      () => {
        void this.ctrl.showToast('jobmanage.reject.successToast', true);
        this.changed.emit();
      },
    );
  }

  protected setFavorite(isFavorite: boolean): Promise<void> {
    return this.opening.run(
      () => this.ctrl.setFavorite(this.cand().id, isFavorite),
      () => this.changed.emit(),
    );
  }

  protected doProlong(): Promise<unknown> {
    const { id: jobId, subfunction: subfunctionId } = this.ctrl.job();
    const freelance = this.isFreelance() ? { subfunctionId } : undefined;
    return this.doors.open(prolongJob, { jobId, candidates: [this.cand()], freelance });
  }

  protected showCandidate(): Promise<void> {
    const candidate = this.cand();
    const shifts = candidate.shifts.map((shift) => ({ ...shift, chosen: this.isChosen(shift) }));
    const shown = new Candidate({ ...candidate, shifts });
    return this.opening.run(() => this.ctrl.showCandidate(shown, this.isFreelance(), this.origin()));
  }
}
