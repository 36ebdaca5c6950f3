import { booleanAttribute, Component, computed, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BrxApp } from '#core/app-context/brx-app';
import { localDateTime } from '#core/common/dates/clock-times';
import { lastStop } from '#core/common/dates/shift-timing';
import { JobType } from '#core/common/work/job-kinds';
import { Doors } from '#core/navigation/doors';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Button } from '#design-system/button/button';
import { Label } from '#design-system/label/label';
import { isMissedHire } from '#domain/contracts/active-legacy-contracts';
import { hourlyWageKey } from '#domain/jobs/hourly-wage';
import { clockOut } from '#shared/doors/candidate/clockinout';
import { VacancyTypeBadge } from '#shared/work/badges/vacancy-type-badge';
import { JobCard, type JobCardFacts } from '#shared/work/job-card/job-card';
import { ShiftHoursComponent } from '#shared/work/shift-times/shift-hours-component';
import { shiftStarted } from '../shared/time-at-work';
import type { InterimPlanningEntry } from './interim-planning-entry';

/** Nobody has clocked in. The company may ask to change or cancel the day, and still get no answer. */
const untouched = ['GrossBlocked', 'RequestChange', 'RequestCancel'];

/** A shift or job day in the planning. */
@Component({
  selector: 'brx-candidate-interim-planning-card',
  imports: [Button, JobCard, Label, ShiftHoursComponent, TranslatePipe, VacancyTypeBadge],
  template: `
    @let entry = planningCardInformation();
    <brx-job-card [job]="facts()" (open)="goDetails()">
      @if (showInterimBadge()) {
        <brx-vacancy-type-badge tag type="Interim" />
      }
      <bxs-label hours icon="stopwatch">
        <brx-shifthours [shift]="{ at: entry.at, parts: entry.parts, hasbreak: entry.parts.length > 1 }" />
      </bxs-label>
      @if (canGiveHours()) {
        <bxs-button class="outline" (click)="giveHours()">{{ 'planning.giveHours' | translate }}</bxs-button>
      }
      @if (showFeedbackButton()) {
        <bxs-button class="outline" (click)="goFeedback()">{{ 'jobdetail.feedbackandconfirm' | translate }}</bxs-button>
      }
    </brx-job-card>
  `,
  styles: `
    :host {
      display: block;
    }
  `,
})
export class CandidateInterimPlanningCard {
  private readonly candidate = inject(NavigationManager).candidate;
  private readonly doors = inject(Doors);
  private readonly features = inject(BrxApp).features;
  private readonly texts = inject(AppTranslateService);

  readonly planningCardInformation = input.required<InterimPlanningEntry>();
  readonly showInterimBadge = input(false, { transform: booleanAttribute });
  /** Comes before the card leads away. */
  readonly onNavigate = output();

  private readonly isJobDay = computed(() => this.planningCardInformation().jobType === JobType.Jobday);
  private readonly isAbsent = computed(() => {
    const { hireStatus, negoStatus } = this.planningCardInformation();
    return isMissedHire(hireStatus) || negoStatus === 'Ill';
  });
  private readonly canClockOut = computed(() => shiftStarted(this.planningCardInformation()));
  /** The day is over, and nobody has said how long it was. */
  private readonly lacksHours = computed(() => {
    const { at, parts, hireStatus } = this.planningCardInformation();
    const isOver = parts.length > 0 && localDateTime(at, lastStop([...parts])) < new Date();
    const hasForgotten = hireStatus === 'ClockedIn' && !this.canClockOut();
    return isOver && !this.isJobDay() && !this.isAbsent() && (untouched.includes(hireStatus) || hasForgotten);
  });
  /** Where people clock in, too, not every company takes hours that nobody has clocked. */
  protected readonly canGiveHours = computed(
    () => this.lacksHours() && !this.features['clockinout'] && this.canClockOut(),
  );
  /** Hours that the candidate can't give any more come from the company. */
  private readonly state = computed((): JobCardFacts['state'] => {
    if (this.isAbsent()) return { text: this.texts.translate('tk.absent'), icon: 'circle-xmark', status: 'danger' };
    if (!this.lacksHours() || this.canGiveHours()) return undefined;
    return { text: this.texts.translate('planning.hoursByCompany'), icon: 'hourglass', status: 'info' };
  });
  protected readonly showFeedbackButton = computed(() => {
    const { hireStatus, negoStatus } = this.planningCardInformation();
    return negoStatus === 'Accepted' && hireStatus === 'ConfirmedByCustomer' && !this.isJobDay();
  });
  protected readonly facts = computed<JobCardFacts>(() => {
    const { customerName, customerPict, functionName } = this.planningCardInformation();
    return {
      name: functionName || customerName || '-',
      company: functionName && customerName,
      picture: customerPict,
      pay: this.isJobDay() || this.isAbsent() ? undefined : this.payOf(this.planningCardInformation()),
      state: this.state(),
    };
  });

  /** What the company says of an absence has a page of its own, which offers help. */
  protected async goDetails(): Promise<void> {
    const { id: negoId, hireStatus, negoStatus } = this.planningCardInformation();
    if (isMissedHire(hireStatus, negoStatus)) return this.goFeedback();
    this.onNavigate.emit();
    await this.candidate.goToJobDetail({ type: 'fixedContract', negoId, originView: 'planning' });
  }

  protected async giveHours(): Promise<void> {
    this.onNavigate.emit();
    await this.doors.open(clockOut, { negotiation: this.planningCardInformation().id });
  }

  protected async goFeedback(): Promise<void> {
    this.onNavigate.emit();
    await this.candidate.goToFeedback({ jobId: this.planningCardInformation().id });
  }

  private payOf({ showHourlyWage, nett, nettPerHour, grossPerHour }: InterimPlanningEntry): JobCardFacts['pay'] {
    const amount = showHourlyWage ? nettPerHour || grossPerHour : nett;
    // Nobody is paid for volunteer work.
    if (!amount) return undefined;
    return showHourlyWage
      ? { amount, perHour: true, what: this.texts.translate(hourlyWageKey(nettPerHour)) }
      : { amount, what: this.texts.translate('jobdetail.netto') };
  }
}
