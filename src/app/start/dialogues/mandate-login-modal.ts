import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { Alert } from '#design-system/alert/alert';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { BaseModal } from '#shared/dialogs/base-modal';

/** Tells why somebody may log in for somebody else, and what that means. */
@Component({
  selector: 'brx-mandate-login-modal',
  imports: [Alert, Button, Icon, IonContent, TranslatePipe],
  template: `
    <ion-content>
      <div class="body">
        <bxs-alert type="warning" [title]="'tk.mandate.login.alert.title' | translate">
          {{ 'tk.mandate.login.alert.content' | translate }}
        </bxs-alert>
        <h1>{{ 'tk.mandate.login.title' | translate }}</h1>
        <section>
          <bxs-icon name="face-monocle" />
          <h2>{{ 'tk.mandate.login.why.title' | translate }}</h2>
          <p>{{ 'tk.mandate.login.why.description' | translate }}</p>
        </section>
        <section>
          <bxs-icon name="face-thinking" />
          <h2>{{ 'tk.mandate.login.what.title' | translate }}</h2>
          <p>{{ 'tk.mandate.login.what.description' | translate }}</p>
        </section>
        <bxs-button class="secondary outline" expand="block" (click)="close()">{{
          'tk.cancel' | translate
        }}</bxs-button>
      </div>
    </ion-content>
  `,
  styles: `
    .body {
      display: grid;
      gap: var(--space-5);
      max-width: 28rem;
      padding: var(--space-5);
      margin: auto;
    }

    h1,
    h2,
    p {
      margin: 0;
    }

    h1 {
      font-size: var(--text-xl);
    }

    h2 {
      font-size: var(--text-l);
    }

    section {
      display: grid;
      grid-template-columns: auto 1fr;
      gap: var(--space-1) var(--space-3);
      align-items: center;
    }

    p {
      grid-column: 2;
      color: var(--ink-soft);
    }

    bxs-icon {
      font-size: var(--text-xxl);
      color: var(--brand);
    }
  `,
})
export class MandateLoginModal extends BaseModal {
  close(): void {
    void this.dismiss(null);
  }
}
