import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { Doors } from '#core/navigation/doors';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { PoolController } from '#domain/pool/pool-controller';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { conversation } from '#shared/doors/messaging';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CandidateActions } from '#shared/people/profile/candidate-actions';
import { CandidateDetailActionsService } from '#customer/shared/candidate-detail-actions-service';
import { CandidateDetailDataService } from '#customer/shared/candidate-panel/candidate-detail-data-service';
import { CandidateDetailPanel } from '#customer/shared/candidate-panel/candidate-detail-panel';
import { candidateDetailProviders } from '#customer/shared/candidate-panel/candidate-detail-tokens';
import { PoolRemoval } from '#customer/shared/pool-removal';

export type PotentialMemberChange = { readonly removedCandidateId: number } | { readonly convertedCandidateId: number };

/** Somebody who may become a favourite. Tells its opener what has become of them. */
@Component({
  selector: 'brx-potential-pool-member-modal',
  imports: [Button, CandidateActions, CandidateDetailPanel, Icon, ScreenFrame, TranslatePipe],
  providers: [CandidateDetailActionsService, CandidateDetailDataService, ...candidateDetailProviders],
  template: `
    <brx-screen [page]="this" [heading]="'JobManage.candidateinfo' | translate">
      @if (loaded()) {
        <brx-candidate-detail-panel>
          <button before type="button" [disabled]="sending()" (click)="convertToFavorite()">
            <bxs-icon name="heart" /> {{ 'tk.candidate-detail.convert-to-favorite.button' | translate }}
          </button>
          <button after type="button" [disabled]="sending()" (click)="removeFromPool()">
            <bxs-icon name="xmark" /> {{ 'tk.candidate-detail.remove-from-pool.button' | translate }}
          </button>
          <brx-candidate-actions showChatOptions (onOpenChatClicked)="openChat()" />
        </brx-candidate-detail-panel>
      }
      <bxs-button footer [loading]="inviting()" (click)="inviteCandidateForNewJob()">
        {{ 'PeopleManage.inviteForJob' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class PotentialPoolMemberModal extends BasePage {
  override readonly screenName = 'Potential pool member';
  override readonly ctrl = inject(PoolController);
  private readonly actionsService = inject(CandidateDetailActionsService);
  private readonly candidateDetailService = inject(CandidateDetailDataService);
  private readonly doors = inject(Doors);
  private readonly modalService = inject(BrxModalService);
  private readonly removal = inject(PoolRemoval);

  private readonly candidateId = this.candidateDetailService.candidateId;
  protected readonly sending = action();
  protected readonly inviting = action();

  protected override brxGetData(): Promise<unknown> {
    return firstValueFrom(this.candidateDetailService.candidate$);
  }

  protected convertToFavorite(): Promise<void> {
    return this.sending.run(
      () => this.candidateDetailService.convertToFavorite(),
      () => this.close({ convertedCandidateId: this.candidateId }),
    );
  }

  protected async removeFromPool(): Promise<void> {
    const { name } = await firstValueFrom(this.candidateDetailService.candidate$);
    return this.sending.run(
      () => this.removal.removeFromPool(this.candidateId, name),
      (isRemoved) => isRemoved && this.close({ removedCandidateId: this.candidateId }),
    );
  }

  protected inviteCandidateForNewJob(): Promise<void> {
    return this.inviting.run(
      () => this.ctrl.readFavorite(this.candidateId),
      async (candidate) => {
        // The wizard opens as a page, which this dialog would cover.
        await this.modalService.dismiss();
        await this.actionsService.inviteCandidateForNewJob(candidate);
      },
    );
  }

  protected async openChat(): Promise<void> {
    await this.modalService.dismiss();
    await this.doors.open(conversation.customer, { customer: this.ctrl.customer.id, candidate: this.candidateId });
  }

  private close(change: PotentialMemberChange): Promise<boolean> {
    return this.modalService.dismiss(change);
  }
}
