import { Component, input, model, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Icon } from '#design-system/icon/icon';

let created = 0;

/** A password that can be read while it is typed. */
@Component({
  selector: 'brx-password-input',
  imports: [Icon, TranslatePipe],
  templateUrl: './password-input.html',
  styleUrls: ['../../design-system/form-control/field.scss', './password-input.scss'],
})
export class PasswordInputComponent {
  /** The label, already translated. */
  readonly headerText = input<string>();
  readonly password = model('');
  /** The field that tells more about this one, such as the rules below it. */
  readonly describedBy = input<string>();
  readonly showPassword = signal(false);
  readonly fieldId = `password-${++created}`;

  emitPasswordValue(text: string): void {
    this.password.set(text);
  }
}
