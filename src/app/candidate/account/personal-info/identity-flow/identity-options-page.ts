import { Component, computed, inject, input, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { Country } from '#core/common/places/country';
import { isEeaCountry, ocrCountries, passportCountries } from '#core/common/identity/identity-documents';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { CountryFlag } from '#design-system/country-flag/country-flag';
import { Icon } from '#design-system/icon/icon';
import { Row } from '#design-system/row/row';
import { type CountryEntry, SharedCountriesService } from '#domain/country/shared-countries-service';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import { Flow } from '#shared/flows/flow';
import { ScreenFrame } from '#shared/frame/screen-frame';
import type { IdentityFlowResult } from './identity-flow-result';
import { identityOptions } from './identity-options';
import { IdentityUploadPage } from './identity-upload-page';
import { OcrInstructionsPage } from './ocr-instructions-page';

/** Asks how somebody wants to show an identity document. */
@Component({
  selector: 'brx-identity-options',
  imports: [Button, CountryFlag, Icon, Row, ScreenFrame, TranslatePipe],
  templateUrl: './identity-options-page.html',
  styleUrl: './identity-options-page.scss',
})
export class IdentityOptionsPage extends BasePage {
  readonly screenName = 'Identity-options';
  override readonly ctrl = inject(AccountCandidateController);
  readonly flow = inject<Flow<IdentityFlowResult>>(Flow);
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly countriesService = inject(SharedCountriesService);
  private readonly selectorService = inject(BrxSelectorService);

  readonly requireOcr = input(false);
  readonly usedOcr = input(false);

  protected readonly isInFrance = this.activeUser.country === Country.France;
  protected readonly ocrCountries = ocrCountries;
  protected readonly passportCountries = passportCountries;
  private readonly countries = signal<readonly CountryEntry[]>([]);
  readonly nationality = signal(this.ctrl.candidate.nationality || 'FR');
  protected readonly nationalityName = computed(
    () => this.countries().find(({ code }) => code === this.nationality())?.name ?? '',
  );
  readonly options = computed(() =>
    identityOptions({
      country: this.activeUser.country,
      nationality: this.nationality(),
      isEea: isEeaCountry(this.countries(), this.nationality()),
      isOcrEnabled: !!this.features['useocr'],
      allowOnlyOcr: this.usedOcr() || this.requireOcr(),
    }),
  );

  protected override async brxGetData(): Promise<void> {
    this.countries.set(await firstValueFrom(this.countriesService.getCountries()));
  }

  protected async chooseNationality(): Promise<void> {
    const options = { countries: true, showSearch: true };
    const { choice } = await this.selectorService.open(this._('tk.country'), this.countries(), '', options);
    if (choice) this.nationality.set(choice.code);
  }

  protected scan(documentType: 'id' | 'passport'): void {
    // Who has scanned before may upload if it no longer works.
    void this.flow.push(OcrInstructionsPage, { documentType, canUpload: this.options().upload || !this.requireOcr() });
  }

  protected async upload(): Promise<void> {
    if (!this.options().isResidenceCard) return this.flow.push(IdentityUploadPage, {});
    const types = await this.ctrl.getLicenceTypes();
    await this.flow.push(IdentityUploadPage, {
      idCardType: types.find(({ type }) => type === 'residencecard')?.id ?? 1,
      selectedNationality: this.nationality(),
      showWorkPermit: true,
    });
  }

  protected uploadPassport(): void {
    void this.flow.push(IdentityUploadPage, { showWorkPermit: true });
  }
}
