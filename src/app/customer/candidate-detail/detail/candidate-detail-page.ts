import { NgTemplateOutlet } from '@angular/common';
import {
  afterRenderEffect,
  Component,
  computed,
  DestroyRef,
  type ElementRef,
  inject,
  signal,
  viewChild,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { JobType } from '#core/common/work/job-kinds';
import { CancelledNegoStatus, NegoStatus } from '#core/common/work/nego-status';
import { CandHighlightType, CandidateBadge } from '#core/common/work/candidate-kinds';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { getPoolMemberIcon, toPoolType } from '#core/common/work/pool-members';
import { Trouble } from '#core/errors/trouble';
import { Candidate } from '#core/models/candidate';
import { action } from '#core/pages/action';
import { AppController } from '#core/pages/app-controller';
import { BasePage } from '#core/pages/base-page';
import { ClientApiError, type Refusal } from '#core/transport/refusal';
import { Alert } from '#design-system/alert/alert';
import { Avatar } from '#design-system/avatar/avatar';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { Pill } from '#design-system/pill/pill';
import { PillColor } from '#design-system/pill/pill-types';
import { SkeletonImage } from '#design-system/skeleton/skeleton-image';
import { SkeletonText } from '#design-system/skeleton/skeleton-text';
import { StarRating } from '#design-system/star-rating/star-rating';
import { CustJobService } from '#domain/jobs/cust-job-service';
import { Job } from '#domain/jobs/job';
import { statusLabel, unnamedStatus } from '#domain/jobs/status-label';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { Formats } from '#shared/formats/formats';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { wideWindow } from '#shared/frame/wide-window';
import { CandidateActions } from '#shared/people/profile/candidate-actions';
import { QrInfoButton } from '#shared/work/badges/qr-info-button';
import { CandidateDetailActionsService } from '#customer/shared/candidate-detail-actions-service';
import { CandidateHead } from '#customer/shared/candidate-panel/candidate-head';
import { ProfileMissingStatusPipe } from '#customer/shared/profile-missing-status-pipe';
import { ShiftFeesComponent } from '#customer/shared/shift-fees/shift-fees-component';
import { negotiationsOf } from '#customer/shared/applicant/applicant';
import { OfferQuestions } from '#customer/shared/applicant/offer-questions';
import { TimeLeft } from '#customer/shared/applicant/time-left';
import { PaperInviteInfoComponent } from '../modals/paper-invite-info-component';
import { AgreedWork } from './agreed-work';
import { ApplicationAnswers, type Confirmed } from './application-answers';
import { CandidateContact } from './candidate-contact';
import { CandidateFinder } from './candidate-finder';
import { CandidateParts } from './candidate-parts';
import { experienceLine } from './experience-line';
import { FavoriteChange } from './favorite-change';
import { PossibleActions } from './possible-actions';
import { SeenCandidate } from './seen-candidate';

/** The profile of a candidate, with all that the customer can do with them now. */
@Component({
  selector: 'brx-candidate-detail',
  imports: [
    Alert,
    Avatar,
    Button,
    CandidateActions,
    CandidateParts,
    CandidateHead,
    Icon,
    NgTemplateOutlet,
    Pill,
    QrInfoButton,
    ScreenFrame,
    SkeletonImage,
    SkeletonText,
    StarRating,
    TimeLeft,
    TranslatePipe,
  ],
  templateUrl: './candidate-detail-page.html',
  styleUrl: './candidate-detail-page.scss',
  providers: [
    AgreedWork,
    ApplicationAnswers,
    CandidateContact,
    CandidateDetailActionsService,
    CandidateFinder,
    FavoriteChange,
    PossibleActions,
    SeenCandidate,
  ],
})
export class CandidateDetailPage extends BasePage {
  readonly screenName = 'candidate-detail';
  override readonly route = CustomerRoutes.candidatedetail;
  override readonly ctrl = inject(AppController);
  private readonly answers = inject(ApplicationAnswers);
  private readonly candidateDetailService = inject(CandidateDetailActionsService);
  private readonly favorites = inject(FavoriteChange);
  private readonly finder = inject(CandidateFinder);
  private readonly formats = inject(Formats);
  private readonly jobs = inject(CustJobService);
  private readonly missingStatus = inject(ProfileMissingStatusPipe);
  private readonly modalService = inject(BrxModalService);
  private readonly questions = inject(OfferQuestions);
  private readonly trouble = inject(Trouble);
  protected readonly can = inject(PossibleActions);
  protected readonly contact = inject(CandidateContact);
  protected readonly seen = inject(SeenCandidate);
  protected readonly work = inject(AgreedWork);

  protected readonly candidate = this.seen.candidate;
  /** Shared by all buttons, so that no second request goes out meanwhile. */
  protected readonly sending = action();

  protected override async brxGetData(): Promise<void> {
    const { place } = this.finder;
    if (!this.seen.isGiven && !place?.candidateId) return this.backToOpener();
    // Who has applied for freelance work is known to the list of the job only.
    if (!this.seen.isGiven && place?.freelance && place.jobId) return this.showCandidatesOf(place.jobId);
    await this.seen.load(this.loaded());
  }

  private showCandidatesOf(jobId: number): Promise<void> {
    return this.brxRouter.setRootAbove(
      [CustomerRoutes.home],
      `${CustomerRoutes.jobcandidates}?jobId=${jobId}&freelance=true`,
    );
  }

  // Who it is

  private readonly translate = (key: string, params?: object) =>
    this.ctrl.translateService.translate(key, { ...params });
  /** Why somebody stands out. How often they worked in a sector says the line below. */
  protected readonly badges = computed(() => {
    const hours = (minutes: number) => this.formats.duration(minutes, 'hour');
    const skipped = [CandidateBadge.jobsspecificsector, CandidateBadge.hoursspecificsector];
    const ranks = Candidate.getRanks(this.candidate(), this.ctrl.translateService, hours, skipped);
    return ranks.slice(0, 2).map(({ value }) => value);
  });
  protected readonly jobsInfo = computed(() => {
    const job = this.seen.job.id ? this.seen.job : undefined;
    return experienceLine(this.candidate(), job, this.formats, this.translate);
  });
  protected readonly icon = computed(() =>
    getPoolMemberIcon(toPoolType(this.candidate().type), this.candidate().origin),
  );
  protected readonly highlight = computed(() => {
    const { highlight } = this.candidate();
    return highlight === CandHighlightType.Normal ? undefined : highlight;
  });
  protected readonly missing = computed(() =>
    (this.seen.readiness()?.missing ?? []).flatMap((item) => this._(this.missingStatus.transform(item)) || []),
  );
  protected readonly missingNames = computed(() => this.formats.names(this.missing()));
  /** As what they can start. A sign marks the work for which the profile isn't ready. */
  protected readonly intentions = computed(() =>
    (this.seen.readiness()?.work ?? []).flatMap(({ isFreelance, isReady }) => {
      const text = isFreelance ? this._('tk.freelance') : this.candidate().statutename;
      if (!text) return [];
      return isReady
        ? { text, color: isFreelance ? PillColor.MimiPink : PillColor.TropicalBlue }
        : { text, color: PillColor.LightGoldenrodYellow, icon: 'fa-regular fa-triangle-exclamation' };
    }),
  );
  protected readonly state = computed(() => {
    const { status } = this.candidate();
    if (!status || this.seen.isFromPeople || this.seen.navdataType) return undefined;
    const isOff = CancelledNegoStatus.some((one) => one === status);
    const letter = this.seen.isAskedOff() ? NegoStatus.CancelRequest : isOff ? NegoStatus.CancelledByCandidate : status;
    const label = statusLabel(letter, Job.isJobday(this.seen.job));
    // Of what was closed without them there is nothing to say.
    return label === unnamedStatus ? undefined : label;
  });

  protected readonly isWide = wideWindow();
  private readonly head = viewChild(CandidateHead);
  private readonly bar = viewChild<ElementRef<HTMLElement>>('bar');
  /** The name has left the screen, and stands in the bar at the top. */
  protected readonly smallInfo = signal(false);
  private readonly observer = new IntersectionObserver(([{ isIntersecting, boundingClientRect }]) =>
    // While the page slides in, the name is beside the screen, not above it.
    this.smallInfo.set(!isIntersecting && boundingClientRect.bottom < this.bottomOfBar()),
  );
  private bottomOfBar(): number {
    return this.bar()?.nativeElement.getBoundingClientRect().bottom ?? 0;
  }
  constructor() {
    super();
    inject(DestroyRef).onDestroy(() => this.observer.disconnect());
    afterRenderEffect(() => {
      const name = this.head()?.heading().nativeElement;
      if (name) this.observer.observe(name);
    });
  }

  // What the customer can do now

  protected makeOffer(): Promise<void> {
    return this.sending.run(
      () => this.answers.mayOffer(),
      (may) => may && this.answers.openOffer(),
    );
  }

  protected checkCertificate(): Promise<void> {
    return this.sending.run(() => this.answers.checkCertificate());
  }

  protected inviteForJob(): Promise<void> {
    return this.sending.run(() => this.candidateDetailService.inviteCandidateForNewJob(this.candidate()));
  }

  protected async rejectCandidate(): Promise<void> {
    await this.send(await this.answers.confirmRejection(), 'jobmanage.reject.successToast');
  }

  protected async revokeOffer(): Promise<void> {
    await this.send(await this.answers.confirmRevocation(), 'jobmanage.revokeoffer.successToast');
  }

  /** Sends a confirmed request, and goes back to the list. */
  private send(confirmed: Confirmed | undefined, done: string): Promise<void> | undefined {
    return (
      confirmed &&
      this.sending.run(
        confirmed,
        () => {
          void this.ctrl.showToast(done, true);
          return this.goBack();
        },
        (refusal) => this.questions.tellWhyNot(refusal),
      )
    );
  }

  protected async editShiftActionSheet(): Promise<void> {
    if ((await this.work.openMenu()) === 'revoke') await this.revokeOffer();
  }

  protected async onMeetingActions(): Promise<void> {
    if (this.contact.isMeeting()) return this.contact.scheduleinterview();
    if (!(await this.work.confirmMeetingCancellation())) return;
    await this.sending.run(
      () => this.work.cancelMeeting(),
      () => {
        void this.ctrl.showToast('meeting.cancelledsuccessful', true);
        return this.goBack();
      },
    );
  }

  protected async onClickFavorite(): Promise<void> {
    const change = await this.favorites.confirm();
    // `FavoriteChange` has already explained a 401.
    const tell = (refusal: Refusal) =>
      refusal instanceof ClientApiError && refusal.statusCode === 401 ? undefined : this.trouble.tell(refusal);
    if (change) await this.sending.run(change, undefined, tell);
  }

  protected showCodes(): Promise<void> {
    const { shifts } = this.candidate();
    return this.sending.run(
      () => this.jobs.getCodes(negotiationsOf(shifts), JobType.Normal),
      (codesArr) => this.modalService.openModal(ShiftFeesComponent, { candidate: this.candidate(), codesArr }),
    );
  }

  protected openPrintInviteInfoModal(): Promise<unknown> {
    return this.modalService.modal(PaperInviteInfoComponent);
  }
}
