import { Component, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '#design-system/button/button';
import { CandidateContractSettingsService } from '#domain/settings/candidate-contract-settings-service';
import { BaseModal } from '#shared/dialogs/base-modal';
import { PromoLayout } from './promo-layout';
import type { PromoModalResult } from './promo-modal-result';
import { ReasonList } from './reason-list';

interface DialogData {
  readonly readonly?: boolean;
  readonly candidateId: number;
}

/** Tells candidates what they have from jumping in for somebody else. */
@Component({
  selector: 'brx-candidate-auto-backup-promo-modal',
  imports: [Button, PromoLayout, ReasonList, TranslatePipe],
  template: `
    <brx-promo-layout
      picture="assets/images/img-auto-backup.svg"
      [heading]="'tk.autoBackup.candidate.promoPage.title' | translate"
      (goBack)="dismissModal()"
    >
      <h2>{{ 'tk.autoBackup.candidate.promoPage.subtitle' | translate }}</h2>
      <p>{{ 'tk.autoBackup.candidate.promoPage.description' | translate }}</p>
      <brx-reason-list [reasons]="reasons" />
      @if (dialogData.readonly) {
        <bxs-button class="outline" expand="block" (click)="dismissModal()">
          {{ 'tk.close' | translate }}
        </bxs-button>
      } @else {
        <ng-container ngProjectAs="bxs-button">
          <div class="answers">
            <bxs-button class="secondary outline" expand="block" (click)="onSubmit(false)">
              {{ 'jobdetail.notinterested' | translate }}
            </bxs-button>
            <bxs-button expand="block" (click)="onSubmit(true)">
              {{ 'tk.autoBackup.candidate.promoPage.yes' | translate }}
            </bxs-button>
          </div>
        </ng-container>
      }
    </brx-promo-layout>
  `,
  styleUrl: './promo.scss',
})
export class CandidateAutoBackupPromoModal extends BaseModal<DialogData> {
  readonly dialogData = this.modalParams.data;
  readonly reasons = [
    { icon: 'hand-holding-euro', text: 'tk.autoBackup.candidate.promoPage.paidExtra' },
    { icon: 'radar', text: 'tk.autoBackup.candidate.promoPage.distance' },
    { icon: 'medal', text: 'tk.autoBackup.candidate.promoPage.recognition' },
  ] as const;
  private autoBackupEnabled = false;

  constructor() {
    super();
    const { readonly: isReadonly, candidateId } = this.dialogData;
    if (isReadonly) return;
    inject(CandidateContractSettingsService)
      .getCandidateContractSettings(candidateId)
      .pipe(takeUntilDestroyed())
      .subscribe({
        next: ({ autoBackup }) => (this.autoBackupEnabled = !!autoBackup?.isEnabled),
        error: (error) => console.error('CandidateAutoBackupPromoModal', error),
      });
  }

  dismissModal(): void {
    this.close({ type: 'cancel' });
  }

  onSubmit(toggleAutoBackup: boolean): void {
    this.close({ type: 'success', enableAutoBackup: this.autoBackupEnabled, toggleAutoBackup });
  }

  private close(result: PromoModalResult): void {
    void this.dismiss(result);
  }
}
