import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { dateSortCallback, parseApiDate } from '#core/common/dates/dates';
import { forOnePerson, mostPay, toggleShift } from '#core/common/dates/shift-timing';
import { JobType } from '#core/common/work/job-kinds';
import { NegoStatus } from '#core/common/work/nego-status';
import { nextWeekMonday } from '#core/common/dates/weeks';
import { quietly } from '#core/errors/quietly';
import { Trouble } from '#core/errors/trouble';
import { inputOf } from '#core/navigation/door';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { type Refusal, succeed } from '#core/transport/refusal';
import { Alert } from '#design-system/alert/alert';
import { Button } from '#design-system/button/button';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { Label } from '#design-system/label/label';
import { CandidateTaxNlService } from '#domain/documents/candidate-tax-nl-service';
import { CandJobService } from '#domain/jobs/cand-job-service';
import type { CandidateJobDetails, CandidateJobShift } from '#domain/jobs/candidate-job-details';
import { hourlyWageKey } from '#domain/jobs/hourly-wage';
import { Job } from '#domain/jobs/job';
import { daysOf, isFull } from '#domain/jobs/job-days';
import type { PendingAcceptance } from '#domain/jobs/pending-acceptance';
import { Formats } from '#shared/formats/formats';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { Pay } from '#shared/money/pay';
import { JobLocationOneLinerPipe } from '#shared/places/geolocation/locations/job-location-one-liner-pipe';
import { JobDetailController } from '../detail/job-detail-controller';
import type { Next } from '../detail/next';
import { isPaidPerHour } from '../detail/strategies/job-kind';
import { shiftsTabOf } from '../detail/strategies/job-tabs';
import { Withdrawals } from '../detail/withdrawals';
import { JobInterest } from '../interest/job-interest';
import { ShiftChoice } from '../shift-choice';
import { JobAcceptance } from './job-acceptance';
import { OfferAcceptance } from './offer-acceptance';
import { getTaxbreakCopy } from './taxbreak-copy';

type Mode = 'interest' | 'offer' | 'vacancy' | 'instant';
const wish = { job: 'jobshifts.title.interested', jobday: 'jobdayshifts.title.interested' };
const titles = {
  interest: wish,
  instant: wish,
  offer: { job: 'jobshifts.title.acceptoffer', jobday: 'jobdayshifts.title.acceptoffer' },
  vacancy: { job: 'jobshifts.title.vacaasoffer', jobday: 'jobdayshifts.title.vacaasoffer' },
};

/** The shifts of one job, to choose those that the candidate wants or accepts. */
@Component({
  selector: 'brx-job-shifts-cand',
  imports: [Alert, Button, Checkbox, JobLocationOneLinerPipe, Label, Pay, ScreenFrame, ShiftChoice, TranslatePipe],
  providers: [OfferAcceptance],
  templateUrl: './job-shifts-cand-page.html',
  styleUrl: './job-shifts-cand-page.scss',
})
export class JobShiftsCandPage extends BasePage {
  override readonly screenName = 'Job-shifts';
  override readonly route = CandidateRoutes.jobshifts;
  override readonly ctrl = inject(JobDetailController);
  protected readonly offer = inject(OfferAcceptance);
  private readonly acceptance = inject(JobAcceptance);
  private readonly candJobService = inject(CandJobService);
  private readonly formats = inject(Formats);
  private readonly interest = inject(JobInterest);
  private readonly taxBreakService = inject(CandidateTaxNlService);
  private readonly trouble = inject(Trouble);
  private readonly withdrawals = inject(Withdrawals);

  private readonly given = inputOf(CandidateRoutes.jobshifts);
  protected readonly job = signal(this.given?.job);
  protected readonly isJobDay = this.given?.job.type === JobType.Jobday;
  private readonly isPaid = Job.isPaid(this.given?.job);
  private readonly isVacaAsOffer = Boolean(this.given?.isVacaAsOffer);
  protected readonly agreements = this.offer.agreements;
  protected readonly taxbreakCopy = signal('');
  protected readonly answering = action();

  protected readonly chosen = computed(() => {
    const job = this.job();
    return job ? daysOf(job).filter(({ selected }) => selected) : [];
  });
  /** Nothing once the candidate has answered. */
  protected readonly mode = computed((): Mode | undefined => {
    const job = this.job();
    if (!job) return undefined;
    if (job.status === NegoStatus.Offered) return 'offer';
    if (job.status) return undefined;
    if (this.isVacaAsOffer) return 'vacancy';
    return job.isInstantContract && this.chosen().length >= job.minimumShiftsToSelectForInstantContract
      ? 'instant'
      : 'interest';
  });
  protected readonly pageTitle = computed(() => {
    const mode = this.mode();
    return mode ? titles[mode][this.isJobDay ? 'jobday' : 'job'] : 'jobdetail.jobshifts';
  });
  protected readonly missingForInstant = computed(() => {
    const job = this.job();
    return this.mode() === 'interest' && job?.isInstantContract ? job.minimumShiftsToSelectForInstantContract : 0;
  });

  /** An offer is taken as it is, unless that has failed: then people can leave out the day that is in the way. */
  private readonly isRefused = computed(() => this.acceptance.refused().includes(this.job()!.jobid));
  protected readonly tab = computed(() => {
    return shiftsTabOf(this.job()!, ({ selected }) => Boolean(selected), this.isRefused() || undefined);
  });
  protected readonly total = computed(() => {
    const job = this.job()!;
    if (!this.isPaid || !this.mode()) return undefined;
    return isPaidPerHour(job)
      ? { perHour: true, amount: job.nph || job.gph, what: hourlyWageKey(job.nph) }
      : { perHour: false, amount: mostPay(this.chosen(), ({ nett }) => nett), what: 'jobdetail.netto' };
  });
  /** First come the safety shoes. */
  protected readonly leadsOn = Boolean(this.given?.job.requiresshoes) && !this.ctrl.candidate.hasshoes;
  protected readonly canContinue = computed(
    () => this.chosen().length > 0 && (this.mode() !== 'offer' || this.agreements.areAllTicked()),
  );

  /** The shoes and the job sheet lie above this page: leaving them by a tab ends the acceptance too. */
  override ngOnDestroy(): void {
    this.authenticationService.clearElevatedPermissions();
    super.ngOnDestroy();
  }

  /** The extra login was for one acceptance, which has ended when this screen comes back. News only reads it anew. */
  override ionViewWillEnter(): Promise<void> {
    this.authenticationService.clearElevatedPermissions();
    return super.ionViewWillEnter();
  }

  protected override async brxGetData(): Promise<void> {
    if (!this.given) return this.backToOpener();
    // Others may have been quicker since, or the company has taken days back.
    if (this.loaded() || this.ctrl.hasToRefetchJobDetails) await this.refetch();
    await Promise.all([quietly(this.setupTaxbreakCopy()), quietly(this.offer.readTaxInfo(this.given.job))]);
  }

  /** The wage may have changed with the settings, too. What was chosen stays chosen where there is a place left. */
  private async refetch(): Promise<void> {
    const ids = this.chosen().map(({ id }) => id);
    const needsPlace = this.mode() !== 'interest';
    const job = await this.read();
    this.ctrl.hasToRefetchJobDetails = false;
    const isWanted = (shift: CandidateJobShift) => ids.includes(shift.id) && !(needsPlace && isFull(shift));
    if (job) this.choose(forOnePerson(job.shifts.filter(isWanted)), job);
    // Whoever is answering hears so from the refusal.
    else if (!this.answering()) this.ctrl.tellThatItIsGone();
  }

  /** Of several offered days, the one that was opened may be gone while others stand. */
  private async read(): Promise<CandidateJobDetails | null> {
    const inviteId = this.given?.inviteId;
    if (inviteId) return this.ctrl.getVacanciesDetail(inviteId);
    const { id, status } = this.job()!;
    const job = await this.ctrl.getJobDetails(id, 'nego');
    const other = job?.status !== status && job?.shifts.find((shift) => shift.status === status);
    return other ? this.ctrl.getJobDetails(other.id, 'nego') : job;
  }

  private async setupTaxbreakCopy(): Promise<void> {
    if (!this.features['taxbreak'] || this.mode() !== 'offer' || !this.isPaid) return;
    const days = this.job()!
      .shifts.map(({ at }) => parseApiDate(at))
      .sort(dateSortCallback());
    const periods = await firstValueFrom(this.taxBreakService.getTaxes({ from: days[0], to: days.at(-1) }));
    const date = this.formats.date(nextWeekMonday(), 'short');
    this.taxbreakCopy.set(this.ctrl.translateService.translate(getTaxbreakCopy(periods), { date }));
  }

  protected toggle(id: number): void {
    const tapped = daysOf(this.job()!).find((shift) => shift.id === id)!;
    this.choose(toggleShift(this.chosen(), tapped));
  }

  protected selectAll(isSelected: boolean): void {
    this.choose(isSelected ? forOnePerson(daysOf(this.job()!)) : []);
  }

  /** What the candidate has told about other days stays. */
  private choose(chosen: readonly CandidateJobShift[], job = this.job()!): void {
    const days = daysOf(job);
    const isChosen = (shift: CandidateJobShift) =>
      days.includes(shift) ? chosen.includes(shift) : (shift.selected ?? true);
    this.job.set({ ...job, shifts: job.shifts.map((shift) => ({ ...shift, selected: isChosen(shift) })) });
  }

  protected async goToTaxbreakSettingsPage(): Promise<void> {
    await this.ctrl.navManager.candidate.goTo(CandidateRoutes.yourContract);
    this.ctrl.hasToRefetchJobDetails = true;
  }

  protected readonly handleInterested = () =>
    this.send(() => {
      const job = { ...this.job()!, shifts: [...this.chosen()] };
      return this.interest.showInterest({
        job,
        totalSelectedShifts: job.shifts.length,
        lastShiftDate: job.shifts.at(-1)!.at,
        send: async () => succeed(await this.candJobService.showInterest(job.shifts.map(({ id }) => id))),
      });
    });

  protected readonly accept = () => {
    const { status } = this.job()!;
    const wanted = this.chosen().map(({ id }) => id);
    return this.send(
      () => this.offer.accept(this.mode() as PendingAcceptance['kind'], { ...this.job()!, shifts: [...this.chosen()] }),
      async (refusal) => {
        await this.trouble.tell(refusal);
        if (await this.isTaken(wanted, status)) await this.ctrl.navManager.candidate.goToVacancies();
      },
    );
  };

  /** Others were quicker: there is nothing left to say yes to. */
  private async isTaken(wanted: readonly number[], before: CandidateJobDetails['status']): Promise<boolean> {
    const now = await quietly(this.read());
    if (now === undefined) return false;
    const isOpen = (shift: CandidateJobShift) =>
      wanted.includes(shift.id) && (shift.status || undefined) === (before || undefined) && !isFull(shift);
    return !now?.shifts.some(isOpen);
  }

  protected readonly handleDecline = () =>
    this.send(async () => {
      const job = this.job()!;
      return (await this.withdrawals.isSureToDecline(job)) ? this.ctrl.declineOffer(job) : undefined;
    });

  private send(answer: () => Promise<Next | undefined>, refused?: (refusal: Refusal) => unknown): Promise<void> {
    return this.answering.run(answer, (next) => next?.(), refused);
  }
}
