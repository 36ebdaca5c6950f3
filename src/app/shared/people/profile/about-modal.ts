import { Component, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { BaseModal } from '#shared/dialogs/base-modal';
import { PageHeader } from '#shared/frame/page-header/page-header';

/** All that somebody wrote about themselves. */
@Component({
  selector: 'brx-about-modal',
  imports: [IonContent, PageHeader, TranslatePipe],
  template: `
    <brx-page-header [heading]="'JobManage.about' | translate" (goBack)="dismiss()" />
    <ion-content>
      <h2>{{ name() }}</h2>
      <p>{{ text() }}</p>
    </ion-content>
  `,
  styleUrl: '../../dialogs/padded-content.scss',
  styles: `
    p {
      overflow-wrap: anywhere;
      white-space: pre-line;
    }
  `,
})
export class AboutModal extends BaseModal {
  readonly name = input('');
  readonly text = input('');
}
