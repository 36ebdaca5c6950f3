import { Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '#design-system/button/button';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { GroupLoginNote } from './group-login-note';
import type { PasswordResetPage } from './password-reset-page';

/** What both roles see when they want another password. */
@Component({
  selector: 'brx-password-reset',
  imports: [Button, GroupLoginNote, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="page()" [heading]="'settings.password' | translate">
      <p>{{ 'tk.settings.sendresetpassword.text' | translate }}</p>
      @if (page().mailIsSent()) {
        <brx-group-login-note>{{ note() | translate }}</brx-group-login-note>
      }
      <bxs-button footer expand="block" [loading]="page().sending()" (click)="page().sendResetPassword()">
        {{ 'tk.settings.sendresetpassword.button' | translate }}
      </bxs-button>
    </brx-screen>
  `,
  styles: `
    :host {
      display: contents;
    }
  `,
})
export class PasswordReset {
  /** The page itself: `[page]="this"`. */
  readonly page = input.required<PasswordResetPage>();
  /** The key of what stands there once the mail is on its way. */
  readonly note = input.required<string>();
}
