import { booleanAttribute, Component, computed, inject, input, output } from '@angular/core';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Formats } from '#shared/formats/formats';
import type { JobCardFacts } from '#shared/work/job-card/job-card';
import { ApplicationCardFrame } from './application-card';
import type { BlanketApplicationCard } from './application-cards';

/** Regular work that somebody is offered. */
@Component({
  selector: 'brx-candidate-blanket-application-card',
  imports: [ApplicationCardFrame],
  template: `
    <brx-application-card
      contract="Interim"
      [card]="blanketApplicationCard()"
      [showBadge]="showInterimBadge()"
      [day]="day()"
      [pay]="pay()"
      (open)="open()"
    />
  `,
})
export class CandidateBlanketApplicationCard {
  private readonly texts = inject(AppTranslateService);
  private readonly formats = inject(Formats);

  readonly blanketApplicationCard = input.required<BlanketApplicationCard>();
  readonly showInterimBadge = input(false, { transform: booleanAttribute });
  readonly onGoToDetailClick = output<number>();
  readonly onAcceptClick = output<number>();

  protected readonly day = computed(() => {
    const { from, to } = this.blanketApplicationCard();
    return this.formats.period(from, to);
  });
  protected readonly pay = computed((): JobCardFacts['pay'] => ({
    amount: this.blanketApplicationCard().wagePerHour,
    perHour: true,
    what: this.texts.translate('hourlywage.gross'),
  }));

  protected open(): void {
    const { id, type } = this.blanketApplicationCard();
    (type === 'offerReceived' ? this.onAcceptClick : this.onGoToDetailClick).emit(id);
  }
}
