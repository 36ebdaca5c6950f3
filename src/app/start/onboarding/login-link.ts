import { Component, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

/** The way past the questions for those who have an account. */
@Component({
  selector: 'brx-login-link',
  imports: [TranslatePipe],
  template: `
    {{ 'onboarding.alreadyhaveanaccount' | translate }}
    <button type="button" (click)="pressed.emit()"><ng-content /></button>
  `,
  styles: `
    :host {
      text-align: center;
      color: var(--ink-soft);
    }

    button {
      min-height: var(--touch);
      padding: 0 var(--space-1);
      font: inherit;
      font-weight: var(--weight-bold);
      color: var(--brand);
      cursor: pointer;
      background: none;
      border: 0;
    }
  `,
})
export class LoginLink {
  readonly pressed = output();
}
