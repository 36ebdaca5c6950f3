import { booleanAttribute, Component, computed, inject, input, output } from '@angular/core';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Label } from '#design-system/label/label';
import { VacancyTypeBadge } from '#shared/work/badges/vacancy-type-badge';
import { JobCard, type JobCardFacts } from '#shared/work/job-card/job-card';
import { WorkScheduleDays } from '#shared/work/schedule/work-schedule-days';
import type { FixedFreelancePlanningCard } from './fixed-freelance-planning-card';

/** A freelancer's day in the planning. */
@Component({
  selector: 'brx-candidate-fixed-freelance-planning-card',
  imports: [JobCard, Label, VacancyTypeBadge, WorkScheduleDays],
  template: `
    <brx-job-card [job]="facts()" (open)="goDetails()">
      @if (showFreelanceBadge()) {
        <brx-vacancy-type-badge tag type="Freelance" />
      }
      <bxs-label hours icon="stopwatch"><brx-work-schedule-days [days]="[model().day]" /></bxs-label>
    </brx-job-card>
  `,
  styles: `
    :host {
      display: block;
    }
  `,
})
export class CandidateFixedFreelancePlanningCard {
  private readonly candidate = inject(NavigationManager).candidate;
  private readonly texts = inject(AppTranslateService);

  readonly model = input.required<FixedFreelancePlanningCard>();
  readonly showFreelanceBadge = input(false, { transform: booleanAttribute });
  /** Comes before the card leads away. */
  readonly onNavigate = output();

  protected readonly facts = computed<JobCardFacts>(() => {
    const { subfunctionName, customerName, customerPictureUrl, day, isToCancel } = this.model();
    return {
      name: subfunctionName,
      company: customerName,
      picture: customerPictureUrl ?? '',
      pay: { amount: day.wage },
      state: isToCancel
        ? { text: this.texts.translate('jobdetail.cancelasked'), icon: 'calendar-xmark', status: 'warning' }
        : undefined,
    };
  });

  protected async goDetails(): Promise<void> {
    this.onNavigate.emit();
    const { contractComponentId: componentId, day } = this.model();
    await this.candidate.goToJobDetail({
      type: 'fixedFreelanceContract',
      componentId,
      originView: 'planning',
      date: day.at,
    });
  }
}
