import { Component, input } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '#design-system/button/button';
import { FormErrors } from '#design-system/form-control/form-errors';
import { TextInput } from '#design-system/text-input/text-input';
import { ScreenFrame } from '#shared/frame/screen-frame';
import type { EmailChangePage } from './email-change-page';
import { GroupLoginNote } from './group-login-note';

/** What both roles see when they change their e-mail address. */
@Component({
  selector: 'brx-email-change',
  imports: [Button, FormErrors, FormsModule, GroupLoginNote, ScreenFrame, TextInput, TranslatePipe],
  templateUrl: './email-change.html',
  styles: `
    :host {
      display: contents;
    }
  `,
})
export class EmailChange {
  /** The page itself: `[page]="this"`. */
  readonly page = input.required<EmailChangePage>();
  /** The key of what the mail is about. */
  readonly note = input.required<string>();
}
