import { Component, signal } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { appStorage } from '#core/common/app/app-storage';
import { StorageKey } from '#core/common/app/storage-keys';
import { Button } from '#design-system/button/button';
import { TextInput } from '#design-system/text-input/text-input';
import { BaseModal } from '#shared/dialogs/base-modal';
import { PageHeader } from '#shared/frame/page-header/page-header';

/** For testers: sends the app to another backend. */
@Component({
  selector: 'brx-server-switcher',
  imports: [Button, FormsModule, IonContent, PageHeader, TextInput, TranslatePipe],
  template: `
    <brx-page-header [heading]="'dev.switchServer.title' | translate" [back]="false" />
    <ion-content>
      <form (submit)="setServer(); $event.preventDefault()">
        <bxs-text-input name="url" required [label]="'dev.switchServer.change' | translate" [(ngModel)]="url" />
        <div class="answers">
          <bxs-button class="secondary outline" expand="block" (click)="dismiss()">{{
            'tk.cancel' | translate
          }}</bxs-button>
          <bxs-button type="submit" expand="block">{{ 'tk.save' | translate }}</bxs-button>
        </div>
      </form>
    </ion-content>
  `,
  styles: `
    form {
      display: grid;
      gap: var(--space-3);
      padding: var(--space-4);
    }
  `,
})
export class ServerSwitcherModal extends BaseModal {
  readonly url = signal(appStorage().getItem(StorageKey.serverUrl) ?? '');

  setServer(): void {
    appStorage().setItem(StorageKey.serverUrl, this.url());
    appStorage().setItem(StorageKey.chosenServer, this.url());
    void this.dismiss();
  }
}
