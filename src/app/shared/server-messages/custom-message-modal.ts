import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { MessageKind } from '../../core/common/server-messages';
import { Button } from '../../design-system/button/button';
import { BaseModal } from '../modals/base-modal';
import { CustomMessageComponent } from './custom-message';
import type { ServerMessage } from './server-messages-service';

@Component({
  selector: 'brx-custom-message-modal',
  imports: [Button, CustomMessageComponent, IonContent, TranslatePipe],
  template: `
    <ion-content class="ion-padding">
      <main>
        <brx-custom-message [message]="message" [closable]="false" />
        <bxs-button (click)="markAsRead()">{{ 'tk.ok' | translate }}</bxs-button>
      </main>
    </ion-content>
  `,
  styles: `
    main {
      display: grid;
      gap: var(--space-4);
      align-content: center;
      justify-items: center;
      min-height: 100%;
    }
    bxs-button {
      width: 300px;
    }
  `,
})
export class CustomMessageModal extends BaseModal {
  readonly message = this.modalParams.get<ServerMessage>('message') ?? { id: 0, kind: MessageKind.Popup, text: '' };

  markAsRead(): void {
    void this.dismiss({ value: 'OK', id: this.message.id });
  }
}
