import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { Pill } from '#design-system/pill/pill';
import { BaseModal } from '#shared/dialogs/base-modal';
import { PromoLayout } from '../promotions/promo-layout';
import { CustomerAutoBackupRulesTableComponent } from './customer-auto-backup-rules-table';

export type AutoBackupOutcome = 'activate' | 'deactivate' | 'dismiss';

/** Offers auto backup to a customer whose candidate has just cancelled. */
@Component({
  selector: 'brx-customer-auto-backup-info-modal',
  imports: [Button, CustomerAutoBackupRulesTableComponent, Icon, Pill, PromoLayout, TranslatePipe],
  template: `
    <brx-promo-layout
      picture="assets/images/img-auto-backup.svg"
      [heading]="'tk.autoBackup.newfeature.header' | translate"
      (goBack)="close('dismiss')"
    >
      <p class="new"><bxs-icon name="sparkles" weight="solid" /> {{ 'tk.autoBackup.newfeature.tag' | translate }}</p>
      <h2>{{ 'tk.autoBackup.newfeature.text' | translate }}</h2>
      <bxs-pill color="tropical-blue">
        <bxs-icon name="gift" />
        {{ 'tk.autoBackup.newfeature.freeofcharge' | translate }}
      </bxs-pill>
      <brx-customer-auto-backup-rules-table />
      <div class="note">
        <bxs-icon name="circle-info" />
        <span [innerHTML]="'tk.autoBackup.newfeature.infotext' | translate"></span>
      </div>
      <ng-container ngProjectAs="bxs-button">
        <div class="answers">
          <bxs-button class="secondary outline" expand="block" (click)="close('deactivate')">
            {{ 'tk.autoBackup.newfeature.deactivatebutton.label' | translate }}
          </bxs-button>
          <bxs-button expand="block" (click)="close('activate')">
            {{ 'tk.autoBackup.newfeature.activatebutton.label' | translate }}
          </bxs-button>
        </div>
      </ng-container>
    </brx-promo-layout>
  `,
  styleUrl: '../promotions/promo.scss',
})
export class CustomerAutoBackupInfoModal extends BaseModal {
  close(outcome: AutoBackupOutcome): void {
    void this.dismiss(outcome);
  }
}
