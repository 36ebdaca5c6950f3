import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BrxApp } from '#core/app-context/brx-app';
import { defaultAvatar } from '#core/common/app/default-pictures';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Button } from '#design-system/button/button';
import { CandidateCard } from '#design-system/candidate-card/candidate-card';
import {
  type CandidateCardConfig,
  defaultCandidateCardConfig,
} from '#design-system/candidate-card/candidate-card-config';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { SharedCustomerPoolService } from '#domain/pool/shared-customer-pool-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { badgeOfStatute } from '../statute-badges';
import { CandidateDetailSuggestedPoolMemberModalWrapperComponent } from './candidate-detail-suggested-pool-member-modal-wrapper-component';
import { type SuggestedMember, SuggestedPoolMembersService } from './suggested-pool-members-service';

interface SuggestedMemberItem {
  readonly id: number;
  readonly card: CandidateCardConfig;
}

/** People to take into the pool. True if people go on to the pool. */
@Component({
  selector: 'brx-pool-builder-selector',
  imports: [Button, CandidateCard, Checkbox, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'tk.poolbuilder.selector.header.title' | translate">
      @if (suggestedMembers().length) {
        <h2>{{ 'tk.poolbuilder.selector.title' | translate }}</h2>
        <p>{{ 'tk.poolbuilder.selector.text' | translate }}</p>
        <div class="rows">
          @for (member of suggestedMembers(); track member.id) {
            <div class="person">
              <bxs-candidate-card [config]="member.card" />
              <bxs-checkbox
                [aria-label]="member.card.cardTitle"
                [value]="selectedMemberIds().includes(member.id)"
                (valueChanged)="toggle(member.id)"
              />
            </div>
          }
        </div>
      } @else {
        <section class="card message">
          <h2>{{ 'pool.noSuggestions.title' | translate }}</h2>
          <p>{{ 'pool.noSuggestions.text' | translate }}</p>
        </section>
      }
      @if (suggestedMembers().length) {
        <bxs-button footer [disabled]="!selectedMemberIds().length" [loading]="adding()" (click)="addToPool()">
          {{ 'tk.poolbuilder.selector.add.button' | translate }} {{ selectedMemberIds().length || '' }}
        </bxs-button>
      } @else {
        <bxs-button footer (click)="close()">{{ 'pool.noSuggestions.button' | translate }}</bxs-button>
      }
    </brx-screen>
  `,
  styles: `
    .person {
      display: flex;
      align-items: center;
      padding-right: var(--space-4);
    }

    bxs-candidate-card {
      flex: 1;
      min-width: 0;
      padding: var(--space-3) var(--space-4);
    }
  `,
})
export class PoolBuilderSelectorModal extends BasePage {
  override readonly screenName = 'Pool builder';
  private readonly brxApp = inject(BrxApp);
  private readonly modalService = inject(BrxModalService);
  private readonly pool = inject(SharedCustomerPoolService);
  private readonly suggestions = inject(SuggestedPoolMembersService);
  private readonly texts = inject(AppTranslateService);

  protected readonly suggestedMembers = signal<readonly SuggestedMemberItem[]>([]);
  private readonly ticked = signal<readonly number[]>([]);
  protected readonly selectedMemberIds = computed(() =>
    this.suggestedMembers().flatMap(({ id }) => (this.ticked().includes(id) ? id : [])),
  );
  protected readonly adding = action();

  protected override async brxGetData(): Promise<void> {
    const members = await this.suggestions.getSuggestedPoolMembers();
    this.suggestedMembers.set(members.map((member) => this.toItem(member)));
  }

  private toItem({ candidate, distance }: SuggestedMember): SuggestedMemberItem {
    const { id, name, pictureUrl, statute, contractReady } = candidate;
    const score = candidate.score ?? 0;
    const card: CandidateCardConfig = {
      ...defaultCandidateCardConfig,
      ...badgeOfStatute(statute, contractReady, this.brxApp.customer?.canflex),
      componentSize: 'medium',
      avatarType: 'none',
      avatarUrl: pictureUrl ?? defaultAvatar,
      cardTitle: name,
      cardSubtitles: [[this.texts.translate('pool.distance', { distance })]],
      showStarRating: score > 0,
      starRatingValue: score,
      cardClickFunction: () => void this.openCandidateDetail(id),
    };
    return { id, card };
  }

  protected toggle(id: number): void {
    this.ticked.update((ids) => (ids.includes(id) ? ids.filter((one) => one !== id) : [...ids, id]));
  }

  /** The button in the profile adds this person to the choice, or takes them out. */
  private async openCandidateDetail(candidateId: number): Promise<void> {
    const isSelected = this.ticked().includes(candidateId);
    const isChanged = await this.modalService.openModal<boolean>(
      CandidateDetailSuggestedPoolMemberModalWrapperComponent,
      { candidateId, isSelected },
    );
    if (isChanged) this.toggle(candidateId);
  }

  protected addToPool(): Promise<void> {
    return this.adding.run(
      () => this.pool.addMultipleToPoolPotentials(this.selectedMemberIds()),
      () => this.close(),
    );
  }

  protected close(): Promise<boolean> {
    return this.modalService.dismiss(true);
  }
}
