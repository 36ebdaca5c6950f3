import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { MessageKind } from '#core/common/wire/server-messages';
import { Button } from '#design-system/button/button';
import { BaseModal } from '#shared/dialogs/base-modal';
import { CustomMessageComponent } from './custom-message';
import type { ServerMessage } from './server-messages-service';

@Component({
  selector: 'brx-custom-message-modal',
  imports: [Button, CustomMessageComponent, TranslatePipe],
  template: `
    <brx-custom-message [message]="message" [closable]="false" />
    <bxs-button (click)="markAsRead()">{{ 'tk.ok' | translate }}</bxs-button>
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-4);
      justify-items: center;
      text-align: center;
    }
    brx-custom-message {
      background: none;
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
