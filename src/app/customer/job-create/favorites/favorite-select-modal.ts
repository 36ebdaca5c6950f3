import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import type { ApiValidation } from '#api/core/models/shared';
import { CustomerContractType } from '#core/common/work/customer-contract-type';
import { action } from '#core/pages/action';
import { AppController } from '#core/pages/app-controller';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import {
  CandidatesForCustomerCacheType,
  CandidatesForCustomerRepository,
} from '#domain/pool/candidates-for-customer-repository';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { ModalParams } from '#shared/dialogs/modal-params';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { FavoriteSelectListComponent } from './favorite-select-list-component';
import { mapPoolRowToSelectableFavorite, type SelectableFavorite } from './selectable-favorite';

/** What the backend says of each member for the vacancy that is being made. */
export interface PoolValidation {
  readonly candidates: readonly (ApiValidation & { readonly candidateId: number })[];
}

interface SelectionRequest {
  readonly validate: () => Promise<PoolValidation>;
  /** False if people think better of it: they can choose others. */
  readonly send: (ids: readonly number[]) => Promise<boolean>;
}

/** Freelancers of the pool for a vacancy. It closes with their ids once `send` has gone well, or with null. */
@Component({
  selector: 'brx-favorite-select-modal',
  imports: [Button, FavoriteSelectListComponent, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'tk.navigation.pool' | translate">
      <brx-favorite-select-list
        #list
        [selectableFavorites]="favorites()"
        [vacancyFunctionType]="freelance"
        [labels]="ctrl.customer.labels"
      />
      <bxs-button
        footer
        expand="block"
        [disabled]="!list.selected().length"
        [loading]="sending()"
        (click)="confirm(list.selected())"
      >
        {{ 'tk.invite' | translate }} {{ list.selected().length || '' }}
      </bxs-button>
    </brx-screen>
  `,
})
export class FavoriteSelectModal extends BasePage {
  override readonly screenName = 'favorite-select-modal';
  override readonly ctrl = inject(AppController);
  private readonly modals = inject(BrxModalService);
  private readonly pool = inject(CandidatesForCustomerRepository);
  private readonly given = inject<ModalParams<SelectionRequest>>(ModalParams).data;

  protected readonly sending = action();
  protected readonly freelance = CustomerContractType.Freelance;
  protected readonly favorites = signal<readonly SelectableFavorite[]>([]);

  protected override async brxGetData(): Promise<void> {
    this.pool.invalidateCacheFor(CandidatesForCustomerCacheType.PoolInformation);
    const [rows, validation] = await Promise.all([
      firstValueFrom(this.pool.getAllPoolMembers()),
      this.given.validate(),
    ]);
    this.favorites.set(rows.map((row) => withVerdict(mapPoolRowToSelectableFavorite(row), validation)));
  }

  protected confirm(chosen: readonly SelectableFavorite[]): Promise<void> {
    const ids = chosen.map(({ id }) => id);
    return this.sending.run(
      () => this.given.send(ids),
      (isSent) => isSent && this.modals.dismiss(ids),
    );
  }

  override goBack(): Promise<boolean> {
    return this.modals.dismiss(null);
  }
}

function withVerdict(member: SelectableFavorite, { candidates }: PoolValidation): SelectableFavorite {
  const found = candidates.find(({ candidateId }) => candidateId === member.id);
  const messages = found?.validationMessages.map(({ message }) => message ?? '').filter(Boolean) ?? [];
  return { ...member, isValid: found?.isValid ?? true, invalidReasonMessages: messages };
}
