import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { OtherHours } from '#candidate/shared/other-hours';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { isFlex, CandidateStatute } from '#core/common/work/candidate-kinds';
import { HireStatus, NotWorkedHireStatus } from '#core/common/work/hire-status';
import { JobTarget } from '#core/common/work/job-kinds';
import { CanNotLeadToContract, NegoStatus } from '#core/common/work/nego-status';
import { quietly } from '#core/errors/quietly';
import { Trouble } from '#core/errors/trouble';
import { inputOf } from '#core/navigation/door';
import { Doors } from '#core/navigation/doors';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import type { Refusal } from '#core/transport/refusal';
import { Alert } from '#design-system/alert/alert';
import { Avatar } from '#design-system/avatar/avatar';
import { Button } from '#design-system/button/button';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { Icon } from '#design-system/icon/icon';
import { Label } from '#design-system/label/label';
import { Segments, type Segment } from '#design-system/segments/segments';
import { StarRating } from '#design-system/star-rating/star-rating';
import { addDays, isPastDay, parseApiDate } from '#core/common/dates/dates';
import { daysOf, isFull } from '#domain/jobs/job-days';
import { hourlyWageKey } from '#domain/jobs/hourly-wage';
import { CandidateLinkService } from '#domain/links/candidate-link-service';
import { changedShift } from '#shared/doors/candidate/jobs';
import { AmountPipe } from '#shared/formats/amount-pipe';
import { CountPipe } from '#shared/formats/count-pipe';
import { Formats } from '#shared/formats/formats';
import { joinFacts } from '#shared/formats/join-facts';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { Pay } from '#shared/money/pay';
import { PaymentSpeed } from '#shared/money/payment-speed/payment-speed';
import { FollowCustomerQuestion } from '#shared/people/follow-customer-question';
import { CallNumberService } from '#shared/phone/call-number-service';
import { OpenUrlService } from '#shared/phone/open-url-service';
import { InstantContractTag } from '#shared/work/badges/instant-contract-tag';
import { VacancyTypeBadge } from '#shared/work/badges/vacancy-type-badge';
import { OfferAcceptance } from '../accept/offer-acceptance';
import { CustomerTab } from './customer-tab';
import { EmploymentTab } from './employment-tab';
import { JobAnswers } from './job-answers';
import { JobDetailController } from './job-detail-controller';
import { JobInfoSummaryComponent } from './job-info-summary';
import { JobState } from './job-state';
import { JobTab } from './job-tab';
import type { Next } from './next';
import { openedJobOf, type OpenedJob } from './opened-job';
import { ShiftsTab } from './shifts-tab';
import { createJobDetailsStrategy } from './strategies/create-job-details-strategy';
import { isAhead } from './strategies/job-kind';
import { Withdrawals } from './withdrawals';

const withoutPayToCome = [...NotWorkedHireStatus, HireStatus.NotPaid, HireStatus.Paid];

/** One job as it reached the candidate, whatever kind it is, with the right thing to do next. */
@Component({
  selector: 'brx-job-detail',
  imports: [
    Alert,
    AmountPipe,
    Avatar,
    Button,
    Checkbox,
    CountPipe,
    CustomerTab,
    EmploymentTab,
    Icon,
    InstantContractTag,
    JobInfoSummaryComponent,
    JobState,
    JobTab,
    Label,
    OtherHours,
    Pay,
    PaymentSpeed,
    ScreenFrame,
    Segments,
    ShiftsTab,
    StarRating,
    TranslatePipe,
    VacancyTypeBadge,
  ],
  providers: [OfferAcceptance],
  templateUrl: './job-detail-component.html',
  styleUrl: './job-detail-component.scss',
})
export class JobDetailComponent extends BasePage {
  readonly screenName = 'Job-detail';
  override readonly route = CandidateRoutes.jobdetails;
  override readonly ctrl = inject(JobDetailController);
  private readonly answers = inject(JobAnswers);
  private readonly offer = inject(OfferAcceptance);
  private readonly callNumberService = inject(CallNumberService);
  private readonly doors = inject(Doors);
  private readonly followQuestion = inject(FollowCustomerQuestion);
  private readonly formats = inject(Formats);
  private readonly linkService = inject(CandidateLinkService);
  private readonly openUrlService = inject(OpenUrlService);
  private readonly trouble = inject(Trouble);
  private readonly withdrawals = inject(Withdrawals);

  private readonly input = inputOf(CandidateRoutes.jobdetails);
  protected readonly strategy = this.input && createJobDetailsStrategy(this.input.type, this.injector);
  private readonly opened = this.strategy && openedJobOf(this.input!, this.strategy);

  protected readonly job = computed(() => this.strategy?.jobDetails());
  protected readonly contractType = computed(() => this.job() && this.strategy!.contractType);
  protected readonly header = computed(() => this.strategy?.jobHeader());
  protected readonly jobTab = computed(() => this.strategy?.jobTab());
  protected readonly customerTab = computed(() => this.strategy?.customerTab());
  protected readonly shiftsTab = computed(() => this.strategy?.shiftsTab());
  protected readonly employmentTab = computed(() => this.strategy?.employmentTab());
  protected readonly actions = computed(() => this.strategy?.jobDetailActions());

  readonly section = signal('job');
  readonly userFollowsCustomer = signal(false);
  protected readonly isVacancyAsAnOffer = signal(false);
  readonly answering = action();
  readonly following = action();

  protected readonly segments = computed((): readonly Segment[] => {
    const segment = (id: string, key: string) => ({ id, text: this._(key) });
    return [
      segment('job', this.header()?.isJobDay ? 'tk.jobday' : 'jobdetail.job'),
      segment('customer', 'tk.customer'),
      ...(this.shiftsTab()?.isShown ? [segment('shifts', 'jobdetail.shifts')] : []),
      ...(this.employmentTab()?.isShown ? [segment('employment', 'jobdetail.employment')] : []),
    ];
  });

  /** What the candidate can say now. */
  protected readonly answer = computed(() => {
    const header = this.header();
    if (!header) return undefined;
    const { interested, acceptOffer, acceptAutobackup } = this.actions()!;
    if (interested.isAvailable) return 'interest';
    if (acceptOffer.isAvailable || acceptAutobackup.isAvailable) return 'offer';
    if (header.changeAsked.isShown) return 'change';
    if (header.showNotInterestedAfterAll) return 'application';
    const { isShown, config } = header.offerAccepted;
    return isShown && config.canCancel && daysOf(this.job()!).some(isAhead) ? 'contract' : undefined;
  });

  /** With one shift there is nothing to choose: the yes is given here. Dutch candidates see their tax break first. */
  protected readonly acceptsHere = computed(
    () =>
      this.answer() === 'offer' &&
      this.strategy?.type === 'fixedContract' &&
      daysOf(this.job()!).length === 1 &&
      !this.features['taxbreak'],
  );
  protected readonly agreements = this.offer.agreements;
  /** What the yes brings, when it is known. */
  protected readonly gain = computed(() => {
    const { isShown, amount, amountPerHour } = this.header()!.wage;
    return isShown && !amountPerHour && !this.leadsOn() ? amount : undefined;
  });
  /** First come the safety shoes. */
  protected readonly leadsOn = computed(() => Boolean(this.job()?.requiresshoes) && !this.ctrl.candidate.hasshoes);

  /** Which days of an application the candidate has unticked, while others stay. */
  protected readonly daysTakenOut = computed(() => {
    const chosen = this.strategy?.getSelectedShifts() ?? [];
    const days = this.shiftsTab()?.shifts.filter(({ canBeSelected, isSelected }) => canBeSelected && !isSelected) ?? [];
    return chosen.length && days.length ? this.formats.eachDay(days.map(({ at }) => at)) : '';
  });

  /** How many shifts an instant contract takes. */
  private readonly minimum = computed(() => this.job()?.minimumShiftsToSelectForInstantContract ?? 0);
  protected readonly showInstantContractButton = computed(() => {
    const chosen = this.strategy?.getSelectedShifts().length ?? 0;
    return Boolean(this.job()?.isInstantContract) && chosen > 0 && chosen >= this.minimum();
  });
  protected readonly missingForInstant = computed(() =>
    this.job()?.isInstantContract && !this.job()?.status && !this.showInstantContractButton() ? this.minimum() : 0,
  );

  /** Flexi-jobbers earn less where the law has no flexi-jobs. */
  protected readonly showFlexWarning = computed(() => {
    const job = this.job();
    const isOrdinary = job?.allowflex === false || job?.workStatute === CandidateStatute.Normal;
    return isOrdinary && isFlex(this.ctrl.brxApp.candidate?.statute);
  });

  protected readonly paymentSpeed = computed(() => {
    const job = this.job();
    const isTold =
      job &&
      !this.header()?.isJobDay &&
      this.features['showpaymentspeedcand'] &&
      (job.paymentspeed ?? -1) > -1 &&
      // A day that nobody has confirmed by then is paid later.
      !isPastDay(addDays(parseApiDate(daysOf(job).at(-1)?.at ?? new Date()), job.paymentspeed!)) &&
      job.status !== NegoStatus.Offered &&
      !CanNotLeadToContract.some((status) => status === job.status) &&
      !withoutPayToCome.some((status) => status === job.hirestatus) &&
      job.target !== JobTarget.Volunteer;
    return isTold ? job.paymentspeed : undefined;
  });

  /** Net or gross, and for how many days. */
  protected readonly whatWage = computed(() => {
    const job = this.job();
    if (!job) return '';
    const isFreelance = this.contractType() === 'Freelance';
    if (this.header()?.wage.amountPerHour) return isFreelance ? '' : this._(hourlyWageKey(job.nph));
    const days = this.header()?.dates.length ?? 0;
    const forDays = days > 1 ? this.formats.count('jobdetail.fordays', days) : '';
    return joinFacts(isFreelance ? '' : this._('jobdetail.netto'), forDays);
  });

  /** An acceptance has ended when this screen comes back, and with it the right of a second login. */
  override ionViewWillEnter(): Promise<void> {
    this.authenticationService.clearElevatedPermissions();
    return super.ionViewWillEnter();
  }

  protected override async brxGetData(): Promise<void> {
    const { opened } = this;
    if (!opened) return this.backToOpener();
    this.ctrl.originView = this.input?.originView ?? 'unknown';
    const [job, followed = []] = await Promise.all([
      opened.strategy.getDetails(opened.id),
      quietly(this.linkService.getFollowedCustomersIds()),
    ]);
    if (!job) {
      // Whoever is answering hears so from the refusal.
      if (!this.answering()) this.ctrl.tellThatItIsGone();
      // The person may be on another screen by now, which going back would close.
      if (this.brxRouter.top() === this.visit) await this.goBack();
      return;
    }
    // An invite that has been answered since is a negotiation, which tells what has become of it.
    const nego = job.shifts.find(({ id }) => id === opened.id) ?? job.shifts.at(0);
    if (opened.strategy.type === 'fixedVacancy' && job.status && nego) {
      const target = { ...this.input!, type: 'fixedContract', negoId: nego.id } as const;
      if (this.brxRouter.top() === this.visit) await this.ctrl.navManager.candidate.goToJobDetail(target);
      return;
    }
    this.ctrl.jobDetails = job;
    opened.strategy.show(job);
    // Freelancers sign on this page. Where the days differ, their hours stand beside each of them only.
    const signsHere =
      this.contractType() === 'Freelance' && (this.answer() === 'offer' || this.answer() === 'interest');
    if (signsHere && !this.loaded() && !this.header()!.firstShift.isShown) this.section.set('shifts');
    this.userFollowsCustomer.set(followed.includes(job.customer));
    this.isVacancyAsAnOffer.set(Boolean(await quietly(this.answers.isVacancyAsAnOffer(job))));
  }

  /** The shoes and the job sheet lie above this page: leaving them by a tab ends the acceptance too. */
  override ngOnDestroy(): void {
    this.authenticationService.clearElevatedPermissions();
    super.ngOnDestroy();
  }

  protected follow(): Promise<void> {
    const id = this.header()!.customerId;
    const isFollowed = this.userFollowsCustomer();
    return this.following.run(
      () => (isFollowed ? this.followQuestion.showUnfollowMessage(id) : this.followQuestion.showFollowMessage(id)),
      (isChanged) => isChanged && this.userFollowsCustomer.set(!isFollowed),
    );
  }

  protected readonly onInterestedClicked = (isInstant = false) =>
    this.send(
      (opened) => this.answers.onInterestedClicked(opened, isInstant),
      isInstant ? this.leaveIfTaken : undefined,
    );
  protected readonly acceptVacancyAsOffer = () =>
    this.send((opened) => this.answers.acceptVacancyAsOffer(opened), this.leaveIfTaken);
  protected readonly handleAccept = () =>
    this.send(
      (opened) =>
        this.acceptsHere() ? this.answers.acceptHere(opened, this.offer) : this.answers.handleAccept(opened),
      this.leaveIfTaken,
    );
  protected readonly handleDecline = () => this.send((opened) => this.withdrawals.handleDecline(opened));
  protected readonly handleNotInterestedNew = () =>
    this.send((opened) => this.withdrawals.handleNotInterestedNew(opened));
  protected readonly handleNotinterested = (onlyDeselected = false) =>
    this.send((opened) => this.withdrawals.handleNotinterested(opened, onlyDeselected));
  protected readonly cancelContract = () => this.send((opened) => this.withdrawals.cancelContract(opened));

  /** Others were quicker: there is nothing left to say yes to. */
  private readonly leaveIfTaken = async (refusal: Refusal): Promise<void> => {
    await this.trouble.tell(refusal);
    // Regular work has no days yet.
    const days = daysOf(this.job()!);
    if (this.answer() && days.length && days.every(isFull)) await this.ctrl.navManager.candidate.goToVacancies();
  };

  private send(
    answer: (opened: OpenedJob) => Promise<Next | undefined>,
    refused?: (refusal: Refusal) => unknown,
  ): Promise<void> {
    return this.answering.run(
      () => answer(this.opened!),
      (next) => next?.(),
      refused,
    );
  }

  protected answerChange(): void {
    const { strategy } = this.opened!;
    const { id, status } = this.job()!;
    if (strategy.answerChange) return void strategy.answerChange();
    void this.doors.open(changedShift, { negoId: id, deleting: status === NegoStatus.CancelRequest });
  }

  protected callNumber(phone: string): void {
    void this.callNumberService.callNumber(phone);
  }

  protected openJobSheet(link: string): void {
    void this.openUrlService.openUrl(link);
  }
}
