import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { ModalParams } from '#shared/dialogs/modal-params';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CandidateDetailDataService } from '#customer/shared/candidate-panel/candidate-detail-data-service';
import { CandidateDetailPanel } from '#customer/shared/candidate-panel/candidate-detail-panel';
import { candidateDetailProviders } from '#customer/shared/candidate-panel/candidate-detail-tokens';

/** Somebody to take into the pool, or not after all. True when the choice has changed. */
@Component({
  selector: 'brx-suggested-member-modal',
  imports: [Button, CandidateDetailPanel, Icon, ScreenFrame, TranslatePipe],
  providers: [CandidateDetailDataService, ...candidateDetailProviders],
  template: `
    <brx-screen [page]="this" [heading]="'JobManage.candidateinfo' | translate">
      @if (loaded()) {
        <brx-candidate-detail-panel />
      }
      @if (isSelected) {
        <bxs-button footer class="outline" (click)="change()">
          {{ 'tk.candidate-detail.deselect-candidate.label' | translate }}
        </bxs-button>
      } @else {
        <bxs-button footer (click)="change()">
          <bxs-icon name="plus" /> {{ 'tk.candidate-detail.add-candidate.label' | translate }}
        </bxs-button>
      }
    </brx-screen>
  `,
})
export class CandidateDetailSuggestedPoolMemberModalWrapperComponent extends BasePage {
  override readonly screenName = 'Suggested pool member';
  private readonly candidateDetailService = inject(CandidateDetailDataService);
  private readonly modalService = inject(BrxModalService);
  protected readonly isSelected = inject(ModalParams).get<boolean>('isSelected');

  protected override brxGetData(): Promise<unknown> {
    return firstValueFrom(this.candidateDetailService.candidate$);
  }

  protected change(): void {
    void this.modalService.dismiss(true);
  }
}
