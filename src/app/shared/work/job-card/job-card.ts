import { booleanAttribute, Component, input, output } from '@angular/core';
import { Avatar } from '#design-system/avatar/avatar';
import type { ComponentStatusType } from '#design-system/component-status-type';
import type { Glyph } from '#design-system/icon/glyphs';
import { IconType } from '#design-system/icon/icon-types';
import { Label } from '#design-system/label/label';
import { Row } from '#design-system/row/row';
import { Facts } from '#shared/formats/facts';
import { Pay } from '#shared/money/pay';
import { InstantContractTag } from '../badges/instant-contract-tag';

/** What lists tell of a job, in words. What is missing takes no room. */
export interface JobCardFacts {
  readonly name: string;
  /** For whom, or who works. */
  readonly company?: string;
  readonly picture?: string;
  /** A heart for favourites, for example. */
  readonly badge?: IconType;
  readonly day?: string;
  readonly hours?: string;
  readonly place?: string;
  readonly pay?: { readonly amount: number | null | undefined; readonly what?: string; readonly perHour?: boolean };
  readonly state?: { readonly text: string; readonly icon: Glyph; readonly status: ComponentStatusType };
  readonly isInstant?: boolean;
}

/**
 * One job in a list. Alone it takes the class "rows", among others their box does. What can be done at once stands below
 * it: its content. Tags carry the attribute "tag", hours that need more than words "hours".
 */
@Component({
  selector: 'brx-job-card',
  imports: [Avatar, Facts, InstantContractTag, Label, Pay, Row],
  template: `
    @let facts = job();
    <bxs-row class="detailed" [name]="facts.name" [still]="still()" [disabled]="disabled()" (open)="open.emit()">
      @if (facts.picture !== undefined) {
        <bxs-avatar start [src]="facts.picture" [type]="facts.badge ?? none" />
      }
      @if (facts.company) {
        <span>{{ facts.company }}</span>
      }
      <ng-content select="[tag]" />
      @if (facts.isInstant) {
        <brx-instant-contract-tag />
      }
      @if (facts.day) {
        <bxs-label icon="calendar"><brx-facts [text]="facts.day" /></bxs-label>
      }
      @if (facts.hours) {
        <bxs-label icon="stopwatch">{{ facts.hours }}</bxs-label>
      }
      <ng-content select="[hours]" />
      @if (facts.place) {
        <bxs-label icon="location-dot"><brx-facts [text]="facts.place" /></bxs-label>
      }
      @if (facts.state; as state) {
        <bxs-label class="state" [icon]="state.icon" [status]="state.status">
          <brx-facts [text]="state.text" />
        </bxs-label>
      }
      @if (facts.pay; as pay) {
        <brx-pay end [amount]="pay.amount" [what]="pay.what ?? ''" [perHour]="!!pay.perHour" />
      }
    </bxs-row>
    <div class="actions"><ng-content /></div>
  `,
  styles: `
    :host {
      display: block;
    }

    .state {
      font-weight: var(--weight-strong);
    }

    .actions {
      display: flex;
      flex-wrap: wrap;
      gap: var(--space-2);
      justify-content: flex-end;
      padding: var(--space-3) var(--space-4);
      border-top: 1px solid var(--line);

      &:empty {
        display: none;
      }
    }

    /* For a thumb. */
    @media (width < 768px) {
      :host ::ng-deep .actions > bxs-button:only-child {
        flex: 1;
      }
    }
  `,
})
export class JobCard {
  readonly job = input.required<JobCardFacts>();
  /** Nothing stands behind the card. */
  readonly still = input(false, { transform: booleanAttribute });
  readonly disabled = input(false, { transform: booleanAttribute });
  readonly open = output();
  protected readonly none = IconType.none;
}
