import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { BaseModal } from './base-modal';
import { StoredFile } from '../documents/stored-file';
import { PageHeader } from '../frame/page-header/page-header';

/** Shows a message, a picture or both. A document that is no picture opens outside the app. */
@Component({
  selector: 'brx-richmodal',
  imports: [IonContent, PageHeader, StoredFile, TranslatePipe],
  template: `
    <brx-page-header [heading]="heading || ('viewer.picture' | translate)" (goBack)="dismiss()" />
    <ion-content>
      @if (msg) {
        <p>{{ msg | translate }}</p>
      }
      @if (img) {
        <brx-stored-file [src]="img" />
      }
    </ion-content>
  `,
  styles: `
    ion-content {
      --padding-top: var(--space-4);
      --padding-start: var(--space-4);
      --padding-end: var(--space-4);
      --padding-bottom: var(--space-4);
    }
  `,
})
export class RichModalComponent extends BaseModal {
  protected readonly heading = this.modalParams.data['heading'] as string | undefined;
  readonly msg = this.modalParams.data['msg'] as string | undefined;
  readonly img = this.modalParams.data['img'] as string | undefined;
}
