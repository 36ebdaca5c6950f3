import { Component } from '@angular/core';
import { Alert } from '#design-system/alert/alert';

/** Says something of the login that all brands of the group share, with the logo that people meet there. */
@Component({
  selector: 'brx-group-login-note',
  imports: [Alert],
  template: `
    <bxs-alert type="info">
      <ng-content />
      <img src="assets/images/tiberlund-logo.svg" width="94" alt="Tiberlund" />
    </bxs-alert>
  `,
  styles: `
    img {
      display: block;
      margin-top: var(--space-2);
    }
  `,
})
export class GroupLoginNote {}
