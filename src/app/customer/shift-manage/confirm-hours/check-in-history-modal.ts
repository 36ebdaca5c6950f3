import { Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { BaseModal } from '#shared/dialogs/base-modal';
import { ModalParams } from '#shared/dialogs/modal-params';
import { PageHeader } from '#shared/frame/page-header/page-header';
import type { LoggedCheckIn } from '#shared/work/check-ins/check-in-groups';
import { CheckInHistory } from '#shared/work/check-ins/check-in-history';

/** When somebody came, went and had a break. */
@Component({
  selector: 'brx-check-in-history-modal',
  imports: [CheckInHistory, IonContent, PageHeader, TranslatePipe],
  template: `
    <brx-page-header [heading]="'shiftManage.checkins' | translate" (goBack)="dismiss()" />
    <ion-content>
      <div class="body"><brx-checkin-history [checkins]="checkins" [start]="start" /></div>
    </ion-content>
  `,
  styles: `
    .body {
      padding: var(--space-4);
    }
  `,
})
export class CheckInHistoryModal extends BaseModal {
  private readonly params = inject(ModalParams);
  protected readonly checkins = this.params.get<readonly LoggedCheckIn[]>('checkins');
  protected readonly start = this.params.get<number>('start');
}
