import { Component, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '../../design-system/button/button';
import { BaseModal } from './base-modal';
import { OpenUrlService } from '../phone/open-url-service';
import { PageHeader } from '../frame/page-header/page-header';

/** Shows a message, a picture or both. A document that is no picture opens outside the app. */
@Component({
  selector: 'brx-richmodal',
  imports: [Button, IonContent, PageHeader, TranslatePipe],
  template: `
    <brx-page-header (goBack)="dismiss()" />
    <ion-content>
      @if (msg) {
        <p>{{ msg | translate }}</p>
      }
      @if (img && isPicture()) {
        <img alt="" [src]="img" (error)="isPicture.set(false)" />
      } @else if (img) {
        <p>{{ 'viewer.noPicture' | translate }}</p>
        <bxs-button expand="block" (click)="openUrlService.openUrl(img)">{{ 'viewer.open' | translate }}</bxs-button>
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

    img {
      display: block;
      max-width: 100%;
      margin: auto;
      border-radius: var(--radius-m);
    }
  `,
})
export class RichModalComponent extends BaseModal {
  protected readonly openUrlService = inject(OpenUrlService);
  readonly msg = this.modalParams.data['msg'] as string | undefined;
  readonly img = this.modalParams.data['img'] as string | undefined;
  readonly isPicture = signal(true);
}
