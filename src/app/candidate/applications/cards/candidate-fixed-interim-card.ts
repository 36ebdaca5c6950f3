import { booleanAttribute, Component, computed, inject, input, output } from '@angular/core';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Label } from '#design-system/label/label';
import { Formats } from '#shared/formats/formats';
import type { JobCardFacts } from '#shared/work/job-card/job-card';
import { ShiftHoursComponent } from '#shared/work/shift-times/shift-hours-component';
import { ApplicationCardFrame } from './application-card';
import type { FixedInterimCard } from './application-cards';

/** Days of one job that a temp waits for or has to answer. */
@Component({
  selector: 'brx-candidate-fixed-interim-card',
  imports: [ApplicationCardFrame, Label, ShiftHoursComponent],
  template: `
    @let one = fixedInterimCard();
    <brx-application-card
      contract="Interim"
      [card]="one"
      [isJobDay]="one.isJobDay"
      [showBadge]="showInterimBadge()"
      [day]="day()"
      [pay]="pay()"
      [state]="state()"
      (open)="open()"
    >
      @if (one.showShifts) {
        <bxs-label hours icon="stopwatch"><brx-shifthours display="range" [shift]="one.shifts" /></bxs-label>
      }
    </brx-application-card>
  `,
})
export class CandidateFixedInterimCard {
  private readonly texts = inject(AppTranslateService);
  private readonly formats = inject(Formats);

  readonly fixedInterimCard = input.required<FixedInterimCard>();
  readonly showInterimBadge = input(false, { transform: booleanAttribute });
  readonly onGoToDetailClick = output<number>();
  readonly onAcceptClick = output<number>();

  protected readonly day = computed(() => {
    const { from, to, amountOfDays: count } = this.fixedInterimCard();
    if (!to) return this.formats.date(from, 'short');
    return this.texts.translate('jobdetail.shiftsbetween.period', { count, period: this.formats.period(from, to) });
  });
  protected readonly pay = computed((): JobCardFacts['pay'] => {
    const { wage, isJobDay } = this.fixedInterimCard();
    if (!wage || isJobDay) return undefined;
    const net = this.texts.translate('jobdetail.netto');
    return wage.type === 'nett'
      ? { amount: wage.amount, what: net }
      : {
          amount: wage.amount,
          perHour: true,
          what: this.texts.translate('hourlywage.net'),
        };
  });
  protected readonly state = computed((): JobCardFacts['state'] => {
    const { type, isVolunteerJob, isJobDay } = this.fixedInterimCard();
    if (type === 'offerFrozen')
      return { text: this.texts.translate('jobdetail.frozen'), icon: 'hourglass', status: 'info' };
    if (isVolunteerJob)
      return { text: this.texts.translate('jobdetail.VoluntaryJob'), icon: 'hand-holding-heart', status: 'info' };
    return isJobDay ? { text: this.texts.translate('tk.jobday'), icon: 'users', status: 'info' } : undefined;
  });

  protected open(): void {
    const { id, type } = this.fixedInterimCard();
    (type === 'offerReceived' ? this.onAcceptClick : this.onGoToDetailClick).emit(id);
  }
}
