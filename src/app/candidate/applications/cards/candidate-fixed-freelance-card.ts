import { booleanAttribute, Component, computed, inject, input } from '@angular/core';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Label } from '#design-system/label/label';
import { areSameSlots } from '#domain/time-slots/time-slot';
import { Formats } from '#shared/formats/formats';
import type { JobCardFacts } from '#shared/work/job-card/job-card';
import { WorkScheduleDays } from '#shared/work/schedule/work-schedule-days';
import { ApplicationCardFrame } from './application-card';
import type { FixedFreelanceCard } from './application-cards';

/** Days that a freelancer waits for or has to answer. */
@Component({
  selector: 'brx-candidate-fixed-freelance-card',
  imports: [ApplicationCardFrame, Label, WorkScheduleDays],
  template: `
    @let one = info();
    <brx-application-card
      contract="Freelance"
      [card]="one"
      [showBadge]="showFreelanceBadge()"
      [day]="day()"
      [pay]="pay()"
      [state]="state()"
      (open)="open()"
    >
      @if (hasSameHours()) {
        <bxs-label hours icon="stopwatch"><brx-work-schedule-days [days]="one.days" /></bxs-label>
      }
    </brx-application-card>
  `,
})
export class CandidateFixedFreelanceCard {
  private readonly navManager = inject(NavigationManager);
  private readonly texts = inject(AppTranslateService);
  private readonly formats = inject(Formats);

  readonly info = input.required<FixedFreelanceCard>();
  readonly showFreelanceBadge = input(false, { transform: booleanAttribute });

  protected readonly hasSameHours = computed(() => {
    const [first, ...others] = this.info().days;
    return !!first && others.every(({ slots }) => areSameSlots(slots, first.slots));
  });
  protected readonly day = computed(() => {
    const { days } = this.info();
    const [first, last] = [days.at(0)?.at, days.at(-1)?.at];
    if (!first) return undefined;
    if (days.length === 1) return this.formats.date(first, 'short');
    const period = this.formats.period(first, last);
    return this.texts.translate('jobdetail.daysbetween.period', { count: days.length, period });
  });
  protected readonly pay = computed((): JobCardFacts['pay'] => ({ amount: this.info().wage }));

  protected readonly state = computed((): JobCardFacts['state'] =>
    this.info().type === 'offerFrozen'
      ? { text: this.texts.translate('jobdetail.frozen'), icon: 'hourglass', status: 'info' }
      : undefined,
  );

  goToJobDetailsViaApplicationId(vacancyId: number, applicationId: number): void {
    void this.navManager.candidate.goToJobDetail({
      type: 'fixedFreelanceVacancyViaApplication',
      vacancyId,
      applicationId,
      originView: 'applications',
    });
  }

  goToJobDetailsViaContractComponentId(componentId: number): void {
    void this.navManager.candidate.goToJobDetail({
      type: 'fixedFreelanceContract',
      componentId,
      originView: 'applications',
    });
  }

  protected open(): void {
    const { id, type, applicationId } = this.info();
    if (type === 'waitingForOffer') this.goToJobDetailsViaApplicationId(id, applicationId!);
    else this.goToJobDetailsViaContractComponentId(id);
  }
}
