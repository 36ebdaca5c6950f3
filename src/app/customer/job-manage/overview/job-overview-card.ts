import { Component, computed, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BrxApp } from '#core/app-context/brx-app';
import { formatAddressOneLine } from '#core/common/places/address-lines';
import { Country } from '#core/common/places/country';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Button } from '#design-system/button/button';
import { Formats } from '#shared/formats/formats';
import { joinFacts } from '#shared/formats/join-facts';
import { VacancyTypeBadge } from '#shared/work/badges/vacancy-type-badge';
import { JobCard, type JobCardFacts } from '#shared/work/job-card/job-card';
import { type JobOverviewCardInput, JobOverviewCardKind } from './job-overview-card-input';

/** One of the customer's jobs: how far it is, and what waits for the customer there. The card itself opens its shifts. */
@Component({
  selector: 'brx-jobmanage-card',
  imports: [Button, JobCard, TranslatePipe, VacancyTypeBadge],
  template: `
    <brx-job-card class="rows" [job]="facts()" (open)="showJobShiftsClick.emit(job())">
      @if (showContractType()) {
        <brx-vacancy-type-badge tag [type]="job().contractType" />
      }
      @if (!job().disableApplicationButton && !isLongFreelance()) {
        <bxs-button
          [about]="facts().name + ', ' + facts().day"
          [class]="job().amountInterested ? '' : 'outline'"
          (click)="showJobCandidatesClick.emit(job())"
        >
          {{ interested() || ('JobManage.applications' | translate) }}
        </bxs-button>
      }
    </brx-job-card>
  `,
  styles: `
    :host {
      display: block;
    }
  `,
})
export class JobOverviewCard {
  private readonly brxApp = inject(BrxApp);
  private readonly formats = inject(Formats);
  private readonly translate = inject(AppTranslateService);

  readonly job = input.required<JobOverviewCardInput>();
  /** For customers who hire both temps and freelancers. */
  readonly showContractType = input(false);
  readonly showJobShiftsClick = output<JobOverviewCardInput>();
  readonly showJobCandidatesClick = output<JobOverviewCardInput>();

  /** The backend counts who wants it, but shows nobody. */
  protected readonly isLongFreelance = computed(
    () => this.job().jobType === JobOverviewCardKind.blanketVacancy && this.job().contractType === 'Freelance',
  );
  protected readonly interested = computed(() => {
    const { amountInterested: amount } = this.job();
    return amount === 'some'
      ? this.translate.translate('JobManage.interested')
      : this.count('JobManage.interested.count', amount);
  });
  protected readonly facts = computed((): JobCardFacts => {
    const job = this.job();
    const isFrench = this.brxApp.getCurrentCountry() === Country.France;
    return {
      name: job.title,
      isInstant: job.isInstantContract,
      day: this.dateText(job),
      place: formatAddressOneLine(job.address, isFrench),
      state: this.stateOf(job),
    };
  });

  private dateText({ from, to, hoursPerWeek, jobType }: JobOverviewCardInput): string {
    const hours = jobType === JobOverviewCardKind.blanketVacancy ? hoursPerWeek : 0;
    return joinFacts(this.formats.period(from, to), this.count('jobmanage.hoursPerWeek', hours));
  }

  private count(key: string, amount: number): string {
    return amount > 0 ? this.formats.count(key, amount) : '';
  }

  private stateOf(job: JobOverviewCardInput) {
    const { amountAccepted: accepted, amountWanted: wanted, amountOffered: offered } = job;
    const text = joinFacts(
      this.translate.translate('jobmanage.filledOf', { accepted, wanted }),
      offered === 'some'
        ? this.translate.translate('shiftManage.mark.pending')
        : this.count('jobmanage.offered', offered),
      job.outcome && this.translate.translate(job.outcome),
      // Other kinds of work show this number on a button.
      this.isLongFreelance() ? this.interested() : '',
    );
    return job.amountUnfilledPositions > 0
      ? ({ text, icon: 'user-plus', status: 'warning' } as const)
      : ({ text, icon: 'user-check', status: 'default' } as const);
  }
}
