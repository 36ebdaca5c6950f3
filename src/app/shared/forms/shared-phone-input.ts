import { Component, inject, input, linkedSignal, output, signal } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { getCountryCodeForRegionCode, getSupportedRegionCodes } from 'awesome-phonenumber';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { CountryFlag } from '#design-system/country-flag/country-flag';
import { Icon } from '#design-system/icon/icon';
import { TextInput } from '#design-system/text-input/text-input';
import { BrxSelectorService } from '../dialogs/selector/brx-selector-service';
import { ColonPipe } from '../formats/colon-pipe';
import { checkPhoneNumber, type PhoneNumberChange } from './phone-number-change';

const islandsWithoutFlag = ['AC', 'TA'];
const dialCode = (country: string) => `+${getCountryCodeForRegionCode(country)}`;

/** A phone number of any country. The flag follows the dial code that is typed, and the other way round. */
@Component({
  selector: 'brx-shared-phone-input',
  imports: [ColonPipe, CountryFlag, FormsModule, Icon, TextInput, TranslatePipe],
  templateUrl: './shared-phone-input.html',
  styleUrl: './shared-phone-input.scss',
})
export class SharedPhoneInput {
  private readonly selectorService = inject(BrxSelectorService);
  private readonly translateService = inject(AppTranslateService);

  readonly initialCountry = input('BE');
  readonly initialPhoneNumber = input('');
  readonly phoneNumberChanged = output<PhoneNumberChange>();
  readonly validPhoneNumberChanged = output<PhoneNumberChange>();

  readonly country = linkedSignal(() => this.initialCountry().toUpperCase());
  readonly text = linkedSignal(() => this.initialPhoneNumber() || dialCode(this.initialCountry().toUpperCase()));
  readonly validationError = signal('');

  numberValidation(text: string): void {
    this.text.set(text);
    const { valid, validationError, ...change } = checkPhoneNumber(text, this.country());
    this.country.set(change.countryCode.toUpperCase());
    this.validationError.set(validationError);
    this.phoneNumberChanged.emit(change);
    if (valid) this.validPhoneNumberChanged.emit(change);
  }

  async chooseCountry(): Promise<void> {
    const names = new Intl.DisplayNames([this.translateService.getCurrentLanguage().slice(0, 2)], { type: 'region' });
    const countries = getSupportedRegionCodes()
      .filter((code) => !islandsWithoutFlag.includes(code))
      .map((code) => ({ value: code, code, name: names.of(code) ?? code, note: dialCode(code) }))
      .sort((one, other) => one.name.localeCompare(other.name));
    const { choice } = await this.selectorService.open(
      this.translateService.translate('phone.country'),
      countries,
      this.country(),
      { countries: true, showSearch: true },
    );
    if (!choice) return;
    const old = dialCode(this.country());
    this.country.set(choice.value);
    this.numberValidation(this.text().startsWith(old) ? choice.note + this.text().slice(old.length) : this.text());
  }
}
