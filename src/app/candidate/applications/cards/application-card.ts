import { booleanAttribute, Component, computed, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '#design-system/button/button';
import { VacancyTypeBadge } from '#shared/work/badges/vacancy-type-badge';
import { JobCard, type JobCardFacts } from '#shared/work/job-card/job-card';
import type { ApplicationCard } from './application-cards';

/** What the cards of all kinds of work share. The hours carry the attribute "hours". */
@Component({
  selector: 'brx-application-card',
  imports: [Button, JobCard, TranslatePipe, VacancyTypeBadge],
  template: `
    <brx-job-card class="rows" [job]="facts()" (open)="open.emit()">
      @if (showBadge()) {
        <brx-vacancy-type-badge tag [type]="contract()" />
      }
      <ng-content select="[hours]" ngProjectAs="[hours]" />
      @if (card().type === 'offerReceived') {
        <bxs-button [about]="about()" (click)="open.emit()">{{
          (isJobDay() ? 'applications.seeInvitation' : 'applications.seeOffer') | translate
        }}</bxs-button>
      } @else {
        <bxs-button class="outline" [about]="about()" (click)="open.emit()">{{
          'jobdetail.showdetails' | translate
        }}</bxs-button>
      }
    </brx-job-card>
  `,
})
export class ApplicationCardFrame {
  readonly card = input.required<ApplicationCard>();
  readonly contract = input.required<'Interim' | 'Freelance'>();
  readonly showBadge = input(false, { transform: booleanAttribute });
  /** They have invitations in place of offers. */
  readonly isJobDay = input(false, { transform: booleanAttribute });
  readonly day = input<string>();
  readonly pay = input<JobCardFacts['pay']>();
  readonly state = input<JobCardFacts['state']>();
  readonly open = output();

  /** Which job a button is for: there can be several of a kind. */
  protected readonly about = computed(() => [this.facts().name, this.day()].filter(Boolean).join(', '));
  protected readonly facts = computed<JobCardFacts>(() => {
    const { subfunctionName, customerName, customerPictureUrl } = this.card();
    return {
      name: subfunctionName,
      company: customerName,
      picture: customerPictureUrl ?? '',
      day: this.day(),
      pay: this.pay(),
      state: this.state(),
    };
  });
}
