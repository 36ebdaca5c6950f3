import { booleanAttribute, Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Avatar } from '#design-system/avatar/avatar';
import { Row } from '#design-system/row/row';
import { StarRating } from '#design-system/star-rating/star-rating';
import { CountPipe } from '#shared/formats/count-pipe';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';

/** A contract whose week is planned, or still has to be. */
export interface ContractToShow {
  readonly contractId: number;
  readonly hoursPerWeek: number;
  readonly contractFunction: string;
  readonly contractEndDate: Date;
  readonly candidateName: string;
  readonly candidateAvatar?: string;
  readonly candidateRating: number;
  readonly done: boolean;
}

@Component({
  selector: 'brx-submit-weekly-planning-candidate',
  imports: [Avatar, CountPipe, DateFormatPipe, Row, StarRating, TranslatePipe],
  template: `
    @let one = contractdata();
    <bxs-row [name]="one.candidateName" [still]="!showArrow()" (open)="open.emit()">
      <bxs-avatar start size="size48" [src]="one.candidateAvatar" />
      <span>{{ one.contractFunction }}</span>
      <span class="dotted">
        <span>{{ 'jobmanage.hoursPerWeek' | count: one.hoursPerWeek }}</span>
        <span>{{
          'tk.shareWeeklyPlanning.contractEndOn' | translate: { dateEndContract: (one.contractEndDate | df: 'd Mx yy') }
        }}</span>
      </span>
      @if (one.candidateRating >= 1) {
        <tbx-star-rating size="small" [rating]="one.candidateRating" />
      }
    </bxs-row>
  `,
  styles: `
    :host {
      display: block;
    }

    :host(:not(:first-child)) {
      border-top: 1px solid var(--line);
    }
  `,
})
export class SubmitWeeklyPlanningCandidateComponent {
  readonly contractdata = input.required<ContractToShow>();
  readonly showArrow = input(false, { transform: booleanAttribute });
  readonly open = output();
}
