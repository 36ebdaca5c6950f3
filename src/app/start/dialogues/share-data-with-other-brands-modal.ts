import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { action } from '#core/pages/action';
import { demandSuccess } from '#core/transport/refusal';
import { CandidateService } from '#core/user/candidate-service';
import { Button } from '#design-system/button/button';
import { Picture } from '#design-system/picture/picture';
import { BaseModal } from '#shared/dialogs/base-modal';
import { MessageScreen } from '#shared/frame/message-screen/message-screen';

/** Asks whether the group's other brands may share what they know of the candidate. */
@Component({
  selector: 'brx-share-data-with-other-brands',
  imports: [Button, MessageScreen, Picture, TranslatePipe],
  template: `
    <brx-message-screen
      [heading]="'tk.registrationShareDataWithTBLD.title' | translate"
      [text]="'tk.registrationShareDataWithTBLD.text' | translate"
    >
      <bxs-picture picture path="assets/images/tiberlund-logo.svg" />
      <strong>{{ 'tk.registrationShareDataWithTBLD.subTitleBrands' | translate }}</strong>
      <ul>
        @for (brand of brands; track brand) {
          <li>{{ brand }}</li>
        }
      </ul>
      <ng-container ngProjectAs="[actions]">
        <div class="answers">
          <bxs-button
            class="secondary outline"
            data-testid="btnNo"
            expand="block"
            [disabled]="sending()"
            (click)="answer(false)"
          >
            {{ 'tk.registrationShareDataWithTBLD.cancelButton.label' | translate }}
          </bxs-button>
          <bxs-button data-testid="btnYes" expand="block" [loading]="sending()" (click)="answer(true)">
            {{ 'tk.continue' | translate }}
          </bxs-button>
        </div>
      </ng-container>
    </brx-message-screen>
  `,
  styles: `
    ul {
      display: flex;
      flex-wrap: wrap;
      gap: var(--space-2);
      justify-content: center;
      padding: 0;
      margin: 0;
      list-style: none;
    }

    li {
      padding: var(--space-2) var(--space-4);
      font-weight: var(--weight-bold);
      text-transform: capitalize;
      background: var(--card);
      border: 1px solid var(--line);
      border-radius: var(--radius-full);
    }
  `,
})
export class ShareDataWithOtherBrandsModal extends BaseModal {
  private readonly candidateService = inject(CandidateService);
  protected readonly brands = this.modalParams.get<readonly string[]>('brands') ?? [];
  readonly sending = action();

  answer(hasSharedData: boolean): Promise<void> {
    const { candidateService } = this;
    return this.sending.run(
      async () => {
        const answer = hasSharedData
          ? candidateService.shareDataWithOtherBrands()
          : candidateService.doNotShareDataWithOtherBrands();
        demandSuccess(await firstValueFrom(answer));
      },
      () => this.dismiss({ isSuccess: true, hasSharedData }),
    );
  }
}
