import { Component, computed, inject, signal, viewChild } from '@angular/core';
import { FormControl } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { sameHours, type ShiftPart } from '#core/common/dates/shift-timing';
import { Country } from '#core/common/places/country';
import { HireStatus } from '#core/common/work/hire-status';
import { UserDomain } from '#core/common/identity/user-domain';
import { quietly } from '#core/errors/quietly';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { inputOf } from '#core/navigation/door';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Alert } from '#design-system/alert/alert';
import { Button } from '#design-system/button/button';
import { Label } from '#design-system/label/label';
import type { CandidateFeedback, JobToRate } from '#domain/jobs/candidate-job-details';
import { Job } from '#domain/jobs/job';
import { isMissed } from '#domain/jobs/job-days';
import { extrasFor } from '#domain/jobs/shift-extras';
import { FlowService } from '#shared/flows/flow-service';
import { AmountPipe } from '#shared/formats/amount-pipe';
import { ColonPipe } from '#shared/formats/colon-pipe';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { Formats } from '#shared/formats/formats';
import { joinFacts } from '#shared/formats/join-facts';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { RateAppService } from '#shared/phone/rate-app-service';
import { ShiftHoursComponent } from '#shared/work/shift-times/shift-hours-component';
import { avgRating, CustomerRating, type CustomerScores } from '../shared/customer-rating';
import { JobHead } from '../shared/job-head';
import { OtherHours } from '../shared/other-hours';
import { getResultMessage } from '../shared/result-message';
import { CandidatePlanningController } from './candidate-planning-controller';

/** A day that the company has confirmed: what it brought, and how the candidate liked it. */
@Component({
  selector: 'brx-feedback',
  imports: [
    Alert,
    AmountPipe,
    Button,
    ColonPipe,
    CustomerRating,
    DateFormatPipe,
    JobHead,
    Label,
    OtherHours,
    ScreenFrame,
    ShiftHoursComponent,
    TranslatePipe,
  ],
  templateUrl: './new-feedback.html',
  styles: `
    section {
      display: grid;
      gap: var(--space-3);
    }
  `,
})
export class NewFeedBack extends BasePage {
  readonly screenName = 'Feedback-new';
  override readonly route = CandidateRoutes.feedback;
  override readonly ctrl = inject(CandidatePlanningController);
  private readonly alerts = inject(BrxAlertService);
  private readonly flows = inject(FlowService);
  private readonly formats = inject(Formats);
  private readonly rateAppService = inject(RateAppService);

  private readonly jobId = inputOf(CandidateRoutes.feedback)?.jobId;
  readonly job = signal<JobToRate | undefined>(undefined);
  private readonly clocked = signal<readonly ShiftPart[]>([]);
  private givenScores: CustomerScores = {};
  readonly scores = signal(this.givenScores);
  readonly comment = new FormControl('', { nonNullable: true });
  readonly showReview = signal(true);
  protected readonly isfollowed = signal<boolean | undefined>(undefined);
  protected readonly sending = action();
  private readonly rating = viewChild(CustomerRating);
  protected readonly HireStatus = HireStatus;

  protected readonly isAbsent = computed(() => isMissed({ hirestatus: this.job()?.hirestatus }));
  /** Where the company has confirmed others. */
  protected readonly otherClockedHours = computed(() => {
    const [clocked, confirmed = []] = [this.clocked(), this.job()?.parts];
    return !this.isAbsent() && clocked.length && !sameHours(clocked, confirmed) ? clocked : undefined;
  });
  /** Rated, closed or absent: no stars are left to give. */
  readonly feedBackGiven = computed(() => {
    const { needsreview, hirestatus } = this.job() ?? {};
    return this.isAbsent() || (!needsreview && !!hirestatus && hirestatus !== HireStatus.ConfirmedByCustomer);
  });
  protected readonly closedBecause = computed(() => {
    if (!this.feedBackGiven() || this.isAbsent()) return undefined;
    return this.job()?.score1 ? 'feedback.alreadygiventocustomer.text' : 'feedback.alreadyclosedtocustomer.text';
  });
  protected readonly extras = computed(() => {
    const job = this.job();
    const { extratype: type, flags } = job ?? {};
    if (!job || !flags || !type) return [];
    const isDriving = type !== 'T';
    const kinds = isDriving ? { mobility: flags.mobility } : { ...flags, mobility: false };
    return extrasFor(kinds).map(({ label, field }) => {
      const who = isDriving && field === 'extraone' ? this._(`mobilitytype.${type}`) : '';
      return { label, value: joinFacts(this.formats.number(Number(job[field] ?? 0), 2), who) };
    });
  });

  protected override async brxGetData(): Promise<void> {
    if (!this.jobId) return this.backToOpener();
    if (this.loaded()) return;
    const [job, clocked = []] = await Promise.all([
      this.ctrl.getFeedBack(this.jobId),
      quietly(this.ctrl.getClockedParts(this.jobId)),
    ]);
    const { score1, score2, score3, score4, score5, feedback = '', showreview, isfollowed } = job;
    this.givenScores = { score1, score2, score3, score4, score5 };
    this.scores.set(this.givenScores);
    this.comment.setValue(feedback);
    this.showReview.set(showreview);
    this.isfollowed.set(isfollowed);
    this.clocked.set(clocked);
    this.job.set(job);
  }

  protected askSupport(): void {
    void this.ctrl.navManager.candidate.goTo(CandidateRoutes.support);
  }

  async sendFeedback(): Promise<void> {
    const job = this.job();
    if (!job) return;
    const { somethingWentWrong, reason, notAgreeText = '', negotiation } = job;
    if (!somethingWentWrong && !this.rating()?.validate()) return;
    if (somethingWentWrong && !reason) return this.alerts.alertOk(this._('jobdetail.SelectReasonMessage'));
    const { score1 = 0, score2 = 0, score3 = 0, score4 = 0, score5 = 0 } = this.scores();
    const feedback: CandidateFeedback = {
      score1,
      score2,
      score3,
      score4,
      score5,
      rating: avgRating(this.scores()),
      feedback: this.comment.value,
      showreview: this.showReview(),
      somethingWentWrong,
      notAgreeText: somethingWentWrong ? `${reason}<br/>${notAgreeText}` : '',
    };
    await this.sending.run(
      () => this.ctrl.candJobService.submitFeedback(feedback, negotiation),
      () => this.leadOn(job, feedback),
      (refusal) => this.alerts.alertOk(this.ctrl.getErrorMessage({ message: getResultMessage(refusal) })),
    );
  }

  override async goBack(): Promise<void> {
    const isTouched = this.comment.dirty || this.scores() !== this.givenScores;
    if (!isTouched || (await this.flows.mayLoseInput())) await super.goBack();
  }

  private async leadOn(job: JobToRate, feedback: CandidateFeedback): Promise<void> {
    if (this.ctrl.brxApp.candidate?.country === Country.Belgium) this.rateAppService.checkRatingAndRate(feedback);
    if (job.hirestatus === HireStatus.ConfirmedByCandidate) {
      await this.ctrl.showToast('feedback.ratingupdated', true);
      return this.ctrl.goBack();
    }
    const { id, commercialname, automateadvances } = job;
    const nett = Job.isPaid(job) ? job.nett : 0;
    await this.ctrl.success(UserDomain.candidate, 'canfeedback', {
      state: { job: id, nett, commercialname, automateadvances },
    });
  }
}
