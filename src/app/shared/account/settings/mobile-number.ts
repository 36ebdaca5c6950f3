import { Component, computed, inject, input, model, signal } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { getParsedPhoneNumber, isValidPhoneNumber, validatePhoneNumber } from '#core/common/identity/phone-numbers';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { CountryFlag } from '#design-system/country-flag/country-flag';
import { FormErrors } from '#design-system/form-control/form-errors';
import { Row } from '#design-system/row/row';
import { TextInput } from '#design-system/text-input/text-input';
import { knownCountries, SharedCountriesService } from '#domain/country/shared-countries-service';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';

const faultTexts = {
  invalid: 'register.phone.invalid',
  'not-mobile': 'settings.mobile.mustbemobilenumber',
  'invalid-country': 'settings.mobile.invalidcountrycode',
  'too-long': 'settings.mobile.toolong',
} as const;

/** As people of all countries can read it; what is no number yet stays as it is. */
export function toInternationalNumber(number = '', country = 'BE'): string {
  return (number && getParsedPhoneNumber(number, country).number?.international) || number;
}

/** A mobile number and its country. */
@Component({
  selector: 'brx-mobile-number',
  imports: [CountryFlag, FormErrors, FormsModule, Row, TextInput, TranslatePipe],
  template: `
    <div class="rows">
      <bxs-row
        id="countryPhone"
        [name]="'tk.country' | translate"
        [disabled]="disabled()"
        (open)="openSelecterCountry()"
      >
        {{ nameForCountry() }}
      </bxs-row>
    </div>
    <section class="card">
      <bxs-text-input
        required
        type="tel"
        autocomplete="tel"
        [label]="'settings.mobilephone' | translate"
        [disabled]="disabled()"
        [status]="error() ? 'danger' : 'default'"
        [ngModel]="number()"
        (ngModelChange)="type($event ?? '')"
        (blur)="number.set(toInternational(number(), country()))"
      >
        <bxs-country-flag inputIconLeft source="image" [code]="country()" />
      </bxs-text-input>
      @if (error(); as text) {
        <tbx-form-errors [errors]="[text | translate]" />
      }
    </section>
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-4);
    }

    .card {
      display: grid;
      gap: var(--space-2);
    }
  `,
})
export class MobileNumber {
  private isChoosing = false;
  private readonly selectorService = inject(BrxSelectorService);
  private readonly translateService = inject(AppTranslateService);
  private readonly countriesService = inject(SharedCountriesService);
  private readonly countries = knownCountries();

  readonly number = model.required<string>();
  readonly country = model.required<string>();
  readonly disabled = input(false);

  private readonly isTouched = signal(false);
  protected readonly toInternational = toInternationalNumber;
  protected readonly nameForCountry = computed(
    () => this.countries().find(({ code }) => code === this.country())?.name ?? this.country(),
  );
  protected readonly error = computed(() => {
    if (!this.isTouched() || this.disabled()) return undefined;
    if (!this.number().trim()) return 'settings.invalidphonenr';
    const fault = validatePhoneNumber(this.number(), this.country());
    return fault === true ? undefined : faultTexts[fault];
  });

  protected type(number: string): void {
    this.isTouched.set(true);
    this.number.set(number);
  }

  /** Their list may take a moment: a second tap doesn't open it twice. */
  protected async openSelecterCountry(): Promise<void> {
    if (this.isChoosing) return;
    this.isChoosing = true;
    await this.chooseCountry().finally(() => (this.isChoosing = false));
  }

  private async chooseCountry(): Promise<void> {
    const title = this.translateService.translate('tk.country');
    const options = { showSearch: true, countries: true };
    const countries = await firstValueFrom(this.countriesService.getCountries());
    const { choice } = await this.selectorService.open(title, countries, this.country(), options);
    if (!choice || choice.code === this.country()) return;
    this.country.set(choice.code);
    // A number of the country before is of no use.
    if (!isValidPhoneNumber(this.number(), choice.code)) this.number.set('');
  }
}
