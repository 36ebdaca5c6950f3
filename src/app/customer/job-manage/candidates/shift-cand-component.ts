import { NgTemplateOutlet } from '@angular/common';
import { Component, computed, inject, input, output, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { toggleShift } from '#core/common/dates/shift-timing';
import { sum } from '#core/common/values/values';
import { CanLeadToContract, NegoStatus } from '#core/common/work/nego-status';
import { CandHighlightType, CandidateBadge } from '#core/common/work/candidate-kinds';
import { PaymentMethod } from '#core/common/work/customer-kinds';
import { isToday } from '#core/common/dates/dates';
import { InviteWhy } from '#core/common/work/invite-why';
import { JobType } from '#core/common/work/job-kinds';
import { Candidate } from '#core/models/candidate';
import type { JobShift } from '#core/models/job-shift';
import { action } from '#core/pages/action';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { Label } from '#design-system/label/label';
import { Pill } from '#design-system/pill/pill';
import { Row } from '#design-system/row/row';
import { StarRating } from '#design-system/star-rating/star-rating';
import { Job } from '#domain/jobs/job';
import { AmountPipe } from '#shared/formats/amount-pipe';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { Facts } from '#shared/formats/facts';
import { Formats } from '#shared/formats/formats';
import { joinFacts } from '#shared/formats/join-facts';
import { Pay } from '#shared/money/pay';
import { CandidateAvatar } from '#shared/people/profile/candidate-avatar';
import { HighlightBadge } from '#shared/work/badges/highlight-badge';
import { ShiftHoursComponent } from '#shared/work/shift-times/shift-hours-component';
import { canGetOffer, countdownOf, isOpen } from '#customer/shared/applicant/applicant';
import { TimeLeft } from '#customer/shared/applicant/time-left';
import { PoolRemoval } from '#customer/shared/pool-removal';
import { JobManageController, type ScreenOrigin } from '../job-manage-controller';
import { markOf } from './candidate-sections';
import { OfferActions } from './offer-actions';

const { Accepted, ChangeRequest, Declined, Frozen, Interested, Offered, Rejected, Revoked, TooLate } = NegoStatus;

const statusTexts: Partial<Record<NegoStatus, string>> = {
  [Accepted]: 'tk.accepted',
  [ChangeRequest]: 'tk.accepted',
  [Declined]: 'JobManage.declined',
  [Offered]: 'JobManage.offerssent',
  [TooLate]: 'jobdetail.toolate',
  [Interested]: 'JobManage.interested',
  [Rejected]: 'JobManage.rejected',
  [Frozen]: 'JobManage.frozenoffer',
};

/** Somebody who has to do with a job: who it is, and for which shifts. An offer takes the ticked ones. */
@Component({
  selector: 'brx-shift-cand',
  imports: [
    AmountPipe,
    CandidateAvatar,
    Checkbox,
    DateFormatPipe,
    Facts,
    HighlightBadge,
    Label,
    NgTemplateOutlet,
    OfferActions,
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
  private readonly formats = inject(Formats);
  private readonly removal = inject(PoolRemoval);

  readonly cand = input.required<Candidate>();
  readonly isFreelance = input(false);
  readonly showType = input(false);
  readonly origin = input<ScreenOrigin>({});
  /** The columns of the table, where there is room for one. It has one button a line; the profile has the others. */
  readonly days = input<readonly JobShift[]>();
  /** Something was saved that changes the list. */
  readonly changed = output();

  /** For presses on the name, which must not make the buttons turn. */
  private readonly opening = action();
  private readonly today = new Date();
  private readonly picks = signal<ReadonlyMap<number, boolean>>(new Map());
  private readonly isExpired = signal(false);

  protected readonly isJobDay = computed(() => Job.isJobday(this.ctrl.job()));
  protected readonly isVolunteerJob = computed(() => Job.isVolunteerJob(this.ctrl.job()));
  /** Whoever won't come costs nothing. */
  protected readonly isPaid = computed(() => {
    const mayCome = this.isTickable() || CanLeadToContract.some((one) => one === this.cand().status);
    return mayCome && !this.isJobDay() && !this.isVolunteerJob();
  });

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

  // The shifts and their ticks

  protected readonly isTickable = computed(() => canGetOffer(this.cand()));
  protected readonly chosen = computed(() => this.cand().shifts.filter((shift) => this.isChosen(shift)));
  protected readonly gross = computed(() => {
    const wages = (shifts: readonly JobShift[]) => shifts.map(({ gross = 0 }) => gross);
    // What was offered or agreed holds as a whole.
    if (!this.isTickable()) return sum(wages(this.cand().shifts));
    if (this.ctrl.job().type === JobType.Availability) return Math.min(...wages(this.cand().shifts));
    return sum(wages(this.chosen()));
  });

  /** Nothing is ticked at first, so the shifts are shown open. */
  protected readonly needsChoice = computed(
    () => this.isTickable() && !this.cand().shifts.some((shift) => this.isChosenAtFirst(shift)),
  );

  protected readonly mark = computed(() => markOf(this.cand()));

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
    return expiryh <= minutes && isToday(at);
  }

  /** What is full can still be left out of an offer. */
  protected canChoose(shift: JobShift): boolean {
    return isOpen(shift) && (!shift.saturated || this.isChosenAtFirst(shift));
  }

  protected selectShift(shift: JobShift): void {
    const chosen = toggleShift(this.chosen(), shift);
    const changed = this.cand().shifts.filter((one) => chosen.includes(one) !== this.isChosen(one));
    this.picks.update(
      (picks) => new Map([...picks, ...changed.map((one) => [one.id!, chosen.includes(one)] as const)]),
    );
  }

  // Whether there is still time and room for an offer

  protected readonly deadlineShown = computed(() => {
    if (!this.canOffer() || this.cand().status === TooLate) return undefined;
    return countdownOf(this.cand(), this.ctrl.customer);
  });

  protected readonly canOffer = computed(() => {
    const { status, shifts } = this.cand();
    const isLate = status === TooLate || status === Revoked;
    const isWanted = status === Interested || (isLate && shifts.some(isOpen));
    return isWanted && !this.enoughOffered() && !this.isExpired() && !!this.cand().negotiationInfo?.expiresAt;
  });
  private readonly enoughOffered = computed(() => {
    const { selected, wanted, offered } = this.ctrl.job();
    const isFull = selected !== undefined && selected === wanted;
    return isFull && !!offered && this.ctrl.customer.paymentmethod === PaymentMethod.Credit;
  });

  protected onExpire(): void {
    this.isExpired.set(true);
  }

  /** With their place in the pool go labels and what was agreed, and the heart is easily hit beside the picture. */
  protected setFavorite(isFavorite: boolean): Promise<void> {
    return this.opening.run(
      async () =>
        (isFavorite || (await this.removal.isSure(this.name()))) && this.ctrl.setFavorite(this.cand().id, isFavorite),
      (isChanged) => isChanged && this.changed.emit(),
    );
  }

  protected showCandidate(): Promise<void> {
    const candidate = this.cand();
    const shifts = candidate.shifts.map((shift) => ({ ...shift, chosen: this.isChosen(shift) }));
    const shown = new Candidate({ ...candidate, shifts });
    return this.opening.run(() => this.ctrl.showCandidate(shown, this.isFreelance(), this.origin()));
  }
}
