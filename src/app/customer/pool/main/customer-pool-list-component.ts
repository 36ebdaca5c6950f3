import { Component, inject, input, output } from '@angular/core';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { CandidateCard } from '#design-system/candidate-card/candidate-card';
import type { CandidateCardConfig } from '#design-system/candidate-card/candidate-card-config';
import { Icon } from '#design-system/icon/icon';
import { type SwipeAction, SwipeRow } from '#design-system/row/swipe-row';
import type { CustomerPoolMember } from '#domain/pool/customer-pool-member';
import { LongList } from '#shared/frame/long-list';
import { CustomerPoolListService } from './customer-pool-list-service';

/** People of the pool. Behind each lie the ways to chat and to part. */
@Component({
  selector: 'brx-customer-pool-list',
  imports: [CandidateCard, Icon, LongList, SwipeRow],
  template: `
    <brx-long-list [rows]="poolMembers()" [key]="idOf" [search]="search()" [first]="first()">
      <ng-template let-member>
        <bxs-swipe-row
          [id]="'btncand' + member.candidateId"
          [row]="member.candidateId"
          [start]="remove"
          [end]="member.canChat ? chat : undefined"
          (chosen)="($event === chat.id ? chatWithMember : removeMember).emit(member)"
        >
          <bxs-candidate-card [config]="cardOf(member)"><bxs-icon end name="chevron-right" /></bxs-candidate-card>
        </bxs-swipe-row>
      </ng-template>
    </brx-long-list>
  `,
  styles: `
    bxs-swipe-row {
      border-top: 1px solid var(--line);
    }

    bxs-candidate-card {
      padding: var(--space-3) var(--space-4);
    }

    [end] {
      align-self: center;
      color: var(--ink-faint);
    }
  `,
})
export class CustomerPoolListComponent {
  private readonly listService = inject(CustomerPoolListService);
  private readonly texts = inject(AppTranslateService);
  private readonly cards = new WeakMap<CustomerPoolMember, CandidateCardConfig>();

  readonly poolMembers = input.required<readonly CustomerPoolMember[]>();
  /** What the customer looks for, and how many people show at once: see `LongList`. */
  readonly search = input('');
  readonly first = input(0);
  readonly showMember = output<CustomerPoolMember>();
  readonly removeMember = output<CustomerPoolMember>();
  readonly chatWithMember = output<CustomerPoolMember>();

  protected readonly idOf = ({ candidateId }: CustomerPoolMember) => candidateId;
  protected readonly remove: SwipeAction = {
    id: 'remove',
    text: this.texts.translate('tk.remove'),
    icon: 'trash',
    isDanger: true,
  };
  protected readonly chat: SwipeAction = {
    id: 'chat',
    text: this.texts.translate('tk.customerpool.candidatedetail.chat.label'),
    icon: 'comment',
  };

  /** Kept for each member: a new configuration would draw the card anew. */
  protected cardOf(member: CustomerPoolMember): CandidateCardConfig {
    const known = this.cards.get(member);
    if (known) return known;
    const card = {
      ...this.listService.mapCustomerPoolMemberToCandidateCardConfig(member),
      cardClickFunction: () => this.showMember.emit(member),
    };
    this.cards.set(member, card);
    return card;
  }
}
