import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { Picture } from '#design-system/picture/picture';
import { BaseModal } from '#shared/dialogs/base-modal';
import { PageHeader } from '#shared/frame/page-header/page-header';

/** What the sign with the code says of somebody: they scanned the customer's printed invitation. */
@Component({
  selector: 'brx-paper-invite-info',
  imports: [IonContent, PageHeader, Picture, TranslatePipe],
  template: `
    <brx-page-header [heading]="'tk.paperinviteinfo.header.tile' | translate" (goBack)="dismissModal()" />
    <ion-content>
      <section>
        <bxs-picture path="assets/images/scan-qr-code.svg" />
        <h2>{{ 'tk.paperinviteinfo.content.title' | translate }}</h2>
        <p>{{ 'tk.paperinviteinfo.content.message' | translate }}</p>
      </section>
    </ion-content>
  `,
  styleUrl: '../../../shared/dialogs/padded-content.scss',
  styles: `
    section {
      display: grid;
      gap: var(--space-4);
      justify-items: center;
      max-width: 24rem;
      padding: var(--space-5) 0;
      margin: auto;
      text-align: center;
      text-wrap: balance;
    }

    bxs-picture {
      width: 220px;
    }

    h2,
    p {
      margin: 0;
    }
  `,
})
export class PaperInviteInfoComponent extends BaseModal {
  protected dismissModal(): void {
    void this.dismiss();
  }
}
