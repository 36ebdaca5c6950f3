import { Component, computed, input, linkedSignal, type OnInit, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { checkPasswordPolicyRequirements, PasswordValidationKeys } from '#core/common/identity/password-policy';
import { Icon } from '#design-system/icon/icon';
import { PasswordInputComponent } from './password-input';

type PasswordCheck = ReturnType<typeof checkPasswordPolicyRequirements>;

const rules = [
  { id: PasswordValidationKeys.min8Characters, text: 'password.min8chars' },
  { id: PasswordValidationKeys.min1Uppercase, text: 'password.min1uppercase' },
  { id: PasswordValidationKeys.min1Lowercase, text: 'password.min1lowercase' },
  { id: PasswordValidationKeys.min1Number, text: 'password.min1number' },
];

let created = 0;

/** A new password, with the rules that it has to meet. */
@Component({
  selector: 'brx-password-validation',
  imports: [Icon, PasswordInputComponent, TranslatePipe],
  template: `
    <brx-password-input
      [headerText]="headerText()"
      [describedBy]="rulesId"
      [password]="text()"
      (passwordChange)="passwordChanged($event)"
    />
    <ul [id]="rulesId">
      @for (rule of validations(); track rule.id) {
        <li [class.met]="rule.isValid">
          <bxs-icon
            [name]="rule.isValid ? 'circle-check' : 'circle-info'"
            [weight]="rule.isValid ? 'solid' : 'regular'"
          />
          {{ rule.text | translate }}
        </li>
      }
    </ul>
  `,
  styles: `
    ul {
      display: grid;
      gap: var(--space-1);
      padding: 0;
      margin: var(--space-3) 0 0;
      font-size: var(--text-s);
      color: var(--ink-soft);
      list-style: none;
    }

    .met {
      color: var(--success);
    }
  `,
})
export class PasswordValidationComponent implements OnInit {
  readonly headerText = input<string>();
  readonly password = input('');
  /** Comes once at the start, then with every change. */
  readonly onPasswordValidation = output<PasswordCheck>();

  readonly rulesId = `password-rules-${++created}`;
  protected readonly text = linkedSignal(() => this.password());
  readonly validations = computed(() => {
    const met = checkPasswordPolicyRequirements(this.text()).validations.filter(({ hasSucceeded }) => hasSucceeded);
    return rules.map((rule) => ({ ...rule, isValid: met.some(({ id }) => id === rule.id) }));
  });

  ngOnInit(): void {
    this.passwordChanged(this.password());
  }

  passwordChanged(text: string): void {
    this.text.set(text);
    this.onPasswordValidation.emit(checkPasswordPolicyRequirements(text));
  }
}
