import { Component } from '@angular/core';
import { Alert } from '#design-system/alert/alert';
import { Picture } from '#design-system/picture/picture';

/** Says something of the login that all brands of the group share, with the logo that people meet there. */
@Component({
  selector: 'brx-group-login-note',
  imports: [Alert, Picture],
  template: `
    <bxs-alert type="info">
      <ng-content />
      <bxs-picture role="img" aria-label="Tiberlund" path="assets/images/tiberlund-logo.svg" />
    </bxs-alert>
  `,
  styles: `
    bxs-picture {
      width: 94px;
      aspect-ratio: 240 / 64;
      margin-top: var(--space-2);
    }
  `,
})
export class GroupLoginNote {}
