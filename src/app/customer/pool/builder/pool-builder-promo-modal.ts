import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '#design-system/button/button';
import { Picture } from '#design-system/picture/picture';
import { BaseModal } from '#shared/dialogs/base-modal';
import { MessageScreen } from '#shared/frame/message-screen/message-screen';

/** What suggestions are good for. True if people want to see them. */
@Component({
  selector: 'brx-pool-builder-promo',
  imports: [Button, MessageScreen, Picture, TranslatePipe],
  template: `
    <brx-message-screen
      [heading]="'tk.poolbuilder.promo.title' | translate"
      [text]="'tk.poolbuilder.promo.text' | translate"
    >
      <bxs-picture picture path="assets/images/pool-builder-promo.svg" />
      <div actions class="answers">
        <bxs-button class="text-only" expand="block" (click)="dismiss(false)">
          {{ 'tk.general.notinterested' | translate }}
        </bxs-button>
        <bxs-button expand="block" (click)="dismiss(true)">
          {{ 'tk.poolbuilder.promo.continue.button' | translate }}
        </bxs-button>
      </div>
    </brx-message-screen>
  `,
})
export class PoolBuilderPromoModal extends BaseModal {}
