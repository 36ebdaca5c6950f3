import { Component, computed, inject, input, output } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { toServerValue } from '#core/common/wire/wire-flags';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Button } from '#design-system/button/button';
import { FormErrors } from '#design-system/form-control/form-errors';
import { Icon } from '#design-system/icon/icon';
import { TextInput } from '#design-system/text-input/text-input';
import { Toggle } from '#design-system/toggle/toggle';
import { Formats } from '#shared/formats/formats';
import { BlockSpecialCharactersDirective } from '#shared/forms/block-special-characters-directive';
import { PasswordValidationComponent } from '#shared/forms/password-validation';
import { SmsCodeVerifierComponent } from '#shared/forms/sms-code-verifier';
import { OpenUrlService } from '#shared/phone/open-url-service';
import { RecaptchaTermsAndPolicyComponent } from '#shared/forms/recaptcha/recaptcha-terms-and-policy';
import { ChoiceList, type Choice } from '#start/layout/choice-list';
import { ChoiceRow } from '../layout/choice-row';
import type { Answers, RegistrationStepInput, StepAction } from '../steps/registration-step';

export interface NewAnswer {
  readonly field: string;
  readonly value: unknown;
}

/** What browsers and password managers call the fields. */
const autocompletes: Readonly<Record<string, string | undefined>> = {
  firstname: 'given-name',
  lastname: 'family-name',
  email: 'email',
  phonenumber: 'tel-national',
  dateofbirth: 'bday',
  ciename: 'organization',
};

/** Draws one control of a step by its kind. */
@Component({
  selector: 'brx-step-input',
  imports: [
    BlockSpecialCharactersDirective,
    Button,
    ChoiceList,
    ChoiceRow,
    FormErrors,
    FormsModule,
    Icon,
    PasswordValidationComponent,
    RecaptchaTermsAndPolicyComponent,
    SmsCodeVerifierComponent,
    TextInput,
    Toggle,
    TranslatePipe,
  ],
  templateUrl: './step-input.html',
  styleUrl: './step-input.scss',
})
export class StepInput {
  private readonly formats = inject(Formats);
  private readonly openUrlService = inject(OpenUrlService);
  private readonly translateService = inject(AppTranslateService);

  readonly input = input.required<RegistrationStepInput>();
  readonly answers = input.required<Answers>();
  /** The question, for those who don't see the screen. */
  readonly legend = input('');
  /** What is wrong with the answer, already translated. */
  readonly problem = input<string>();
  /** An action is under way. */
  readonly busy = input(false);
  /** How many codes have been wrong. */
  readonly attempt = input(0);
  readonly answered = output<NewAnswer>();
  /** The last digit of a code is there. */
  readonly filled = output();
  readonly left = output<string>();
  readonly pressed = output<StepAction>();
  /** The Enter key goes on, as the button does. */
  readonly entered = output();

  readonly field = computed(() => this.input().field ?? '');
  protected readonly label = computed(() => this.translate(this.input().label));
  protected readonly value = computed(() => this.answers()[this.field()]);
  protected readonly text = computed(() => (this.value() ?? '') as string);
  protected readonly autocomplete = computed(() => autocompletes[this.field()]);
  protected readonly chosen = computed(() => this.value() as boolean | undefined);
  protected readonly choices = computed((): Choice<boolean>[] =>
    (this.input().options ?? []).map(({ value, label }) => ({
      id: `${this.field()}-${toServerValue(value)}`,
      value,
      label: this.translate(label),
    })),
  );
  protected readonly further = computed(
    () => this.input().options?.find(({ value }) => value === this.value())?.selected,
  );

  protected answer(value: unknown, field = this.field()): void {
    this.answered.emit({ field, value });
  }

  protected press(): void {
    const action = this.input().function;
    if (action) this.pressed.emit(action);
  }

  protected openLink(key: string): void {
    void this.openUrlService.openUrl(this.translate(key));
  }

  /** Titles and countries are kept as codes. */
  protected shown(): string {
    const text = this.text();
    if (!text) return text;
    if (this.field() === 'title') return this.translate(`title.${text.toLowerCase()}`);
    return this.field().includes('country') ? this.formats.country(text) : text;
  }

  private translate(key = ''): string {
    return key && this.translateService.translate(key);
  }
}
