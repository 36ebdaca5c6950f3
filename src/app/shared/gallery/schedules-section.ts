import { Component, signal } from '@angular/core';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { Specimen } from '#design-system/gallery/specimen';
import type { FeeCode } from '#domain/jobs/managed-job';
import type { CandidateReview } from '#domain/reviews/candidate-review';
import { SharedContractCard } from '../work/contracts/shared-contract-card';
import { CandidateCostBreakdownComponent } from '../money/costs/candidate-cost-breakdown-component';
import { DateRangeComponent } from '../forms/date-range/date-range-component';
import { InfoBoxComponent } from '../frame/messages/info-box-component';
import { ReviewCandidateForm } from '../people/reviews/review-candidate-form';
import { ReviewCard } from '../people/reviews/review-card';
import { RosterOverview } from '../work/schedule/roster-overview';
import { type LabelledHours, MultiTimeRangeComponent } from '../forms/time-ranges/multi-time-range-component';
import { WeekDaySelectorComponent } from '../forms/time-ranges/week-day-selector-component';

@Component({
  selector: 'brx-schedules-section',
  imports: [
    CandidateCostBreakdownComponent,
    DateRangeComponent,
    InfoBoxComponent,
    MultiTimeRangeComponent,
    ReactiveFormsModule,
    ReviewCandidateForm,
    ReviewCard,
    RosterOverview,
    SharedContractCard,
    Specimen,
    WeekDaySelectorComponent,
  ],
  template: `
    <bxs-specimen stacked name="Days and their hours">
      <brx-week-day-selector [disabledDays]="['sunday']" [formControl]="days" />
      <brx-multi-time-range [formControl]="hours" />
    </bxs-specimen>
    <bxs-specimen stacked name="Period"><brx-date-range [config]="period" [formControl]="dates" /></bxs-specimen>
    <bxs-specimen stacked name="Notice"><brx-info-box [config]="notice" /></bxs-specimen>
    <bxs-specimen stacked name="Roster">
      <brx-roster-overview [roster]="{ description: 'Mon – Fri, 09:00 – 17:00', nightWork: true, workInWeek: true }" />
    </bxs-specimen>
    <bxs-specimen stacked name="Contract"><brx-shared-contract-card [config]="contract" /></bxs-specimen>
    <bxs-specimen stacked name="Price"><brx-shared-candidate-cost-breakdown [codes]="codes" /></bxs-specimen>
    <bxs-specimen stacked name="Reviews">
      <brx-review-card showShiftDate [review]="review" />
      <brx-review-candidate-form candidateName="Emma" (reviewChanged)="given.set($event)" />
      <output>{{ given()?.comment }}</output>
    </bxs-specimen>
  `,
})
export class SchedulesSection {
  readonly days = new FormControl(['monday', 'friday']);
  readonly hours = new FormControl<readonly LabelledHours[]>([
    { label: 'monday', parts: [{ start: 480, stop: 720 }] },
    {
      label: 'friday',
      parts: [
        { start: 480, stop: 720 },
        { start: 780, stop: 1020 },
      ],
    },
  ]);
  readonly dates = new FormControl();
  readonly period = {
    startDate: '2026-03-13',
    endDate: '2026-04-10',
    validationConfig: { minStartDate: '2026-03-09' },
  };
  readonly notice = {
    type: 'instantContract',
    title: 'Get a contract at once',
    description: 'Add a profile picture and your bank account.',
  } as const;
  readonly contract = {
    imageUrl: 'assets/images/customer.svg',
    title: 'Barista',
    company: 'Koffie & Co',
    pill: { text: 'Freelance' },
    from: new Date(2026, 2, 13),
    jointCommitee: 'Hospitality',
    location: 'Gent',
  };
  readonly codes: readonly FeeCode[] = [
    { code: 101, type: 'V', amount: 8, value: 12.5, coefficient: 1, description: 'Hours' },
    { code: 205, type: 'P', amount: 1, value: 0.1, coefficient: 1, description: 'Sunday' },
  ];
  readonly review = {
    shiftDate: new Date(2026, 2, 6),
    functionName: 'Barista',
    avatarTitle: 'Koffie & Co',
    avatarUrl: '',
    score: 4,
    feedback: 'Always <b>on time</b>, and kind to our guests.',
    hasFutureContract: true,
  };
  readonly given = signal<CandidateReview | undefined>(undefined);
}
