import { Component, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl, ReactiveFormsModule, Validators } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { isNonEmptyString } from '#core/common/values/values';
import { AppController } from '#core/pages/app-controller';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Textarea } from '#design-system/textarea/textarea';
import { Toggle } from '#design-system/toggle/toggle';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { ModalParams } from '#shared/dialogs/modal-params';

export interface BanResult {
  readonly banlink: boolean;
  readonly banremark: string;
}

const longestReason = 512;

/**
 * Asks before a candidate is turned down, who may also be kept from applying again. Closed otherwise, it gives nothing.
 * "Yes" could be about either, so the buttons say what they do.
 */
@Component({
  selector: 'brx-ban-candidate-modal',
  imports: [Button, ReactiveFormsModule, Textarea, Toggle, TranslatePipe],
  template: `
    <div class="inner-content">
      <h2>{{ 'JobManage.neverinvitecandidatetitle' | translate }}</h2>
      @if (canBanCandidate) {
        <bxs-toggle
          labelLeft
          spaceBetween
          [label]="'JobManage.neverinvitecandidate' | translate: { candidate: candidateName }"
          [value]="neverInviteCandidate()"
          (change)="toggleBan()"
        />
        @if (neverInviteCandidate()) {
          <bxs-textarea
            required
            [rows]="3"
            [label]="'JobManage.neverinvitecandidatereason' | translate"
            [charLimit]="longestReason"
            [formControl]="banReason"
          />
        }
      }
      <div class="answers">
        <bxs-button class="outline secondary" expand="block" (click)="onNoClick()">
          {{ 'JobManage.keepcandidate' | translate }}
        </bxs-button>
        <bxs-button
          class="danger"
          expand="block"
          [disabled]="neverInviteCandidate() && (isReasonEmpty() || banReason.invalid)"
          (click)="onYesClick()"
        >
          {{ 'JobManage.rejectcandidate' | translate: { candidate: candidateName } }}
        </bxs-button>
      </div>
    </div>
  `,
  styles: `
    .inner-content {
      display: grid;
      gap: var(--space-4);
    }

    h2 {
      margin: 0;
    }
  `,
})
export class BanCandidateModal extends BasePage {
  override readonly screenName = 'ban-candidate-modal';
  override readonly ctrl = inject(AppController);
  private readonly modalService = inject(BrxModalService);
  private readonly params = inject(ModalParams);

  protected readonly longestReason = longestReason;
  protected readonly candidateName = this.params.get<string>('candidatename');
  protected readonly canBanCandidate = !!this.params.data['canBanCandidate'];
  protected readonly neverInviteCandidate = signal(false);
  protected readonly banReason = new FormControl('', {
    nonNullable: true,
    validators: Validators.maxLength(longestReason),
  });
  private readonly reason = toSignal(this.banReason.valueChanges, { initialValue: '' });

  protected isReasonEmpty(): boolean {
    return !isNonEmptyString(this.reason());
  }

  protected toggleBan(): void {
    this.neverInviteCandidate.update((isBanned) => !isBanned);
    this.banReason.reset();
  }

  protected onNoClick(): void {
    void this.modalService.dismiss();
  }

  protected onYesClick(): void {
    const banlink = this.neverInviteCandidate();
    const result: BanResult = { banlink, banremark: banlink ? this.banReason.value : '' };
    void this.modalService.dismiss(result);
  }
}
