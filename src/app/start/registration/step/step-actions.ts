import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { SharedCountriesService } from '#domain/country/shared-countries-service';
import { MasterDataController } from '#domain/master-data/master-data-controller';
import { CityFinderModal, type FoundCity } from '#shared/places/location/city-finder-modal';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import type { SelectorItem } from '#shared/dialogs/selector/selector-types';
import { RequestSiretNumberModal } from '#shared/account/request-siret-number-modal';
import { InviteCodeCheck } from '../checks/invite-code-check';
import { RegisterController } from '../register-controller';
import type { Answers, StepAction } from '../steps/registration-step';

/** Codes are checked by the screen itself, which moves on after a right one. */
type OwnAction = Exclude<StepAction, 'verifysmscode' | 'verifyCandidateSmsCode'>;

/** What the rows and buttons of a step start. Each gives the answers that came of it. */
@Injectable({ providedIn: 'root' })
export class StepActions {
  private readonly countriesService = inject(SharedCountriesService);
  private readonly ctrl = inject(RegisterController);
  private readonly inviteCodeCheck = inject(InviteCodeCheck);
  private readonly masterDataController = inject(MasterDataController);
  private readonly modalService = inject(BrxModalService);
  private readonly selectorService = inject(BrxSelectorService);
  private readonly translateService = inject(AppTranslateService);

  private readonly functions: Readonly<Record<OwnAction, (answers: Answers) => Promise<Answers>>> = {
    checkinvitecode: ({ inviteCode }) => this.inviteCodeCheck.check(String(inviteCode), this.ctrl.type),
    cietypes: ({ cietype }) => this.chooseCompanyType(cietype),
    cities: ({ city }) => this.findCity(city),
    countries: ({ countryphone }) => this.openCountrySelector(countryphone),
    earned: () => this.openEarnedSelector(),
    requestSiretNumber: () => this.explainSiretNumber(),
    sendNewCandidateSmsCode: () => this.sendNewCode(),
    sendnewsmscode: () => this.sendNewCode(),
    titles: ({ title }) => this.openTitlesSelector(title),
    vatcountries: ({ vatcountry }) => this.openVatCountrySelector(vatcountry),
  };

  run(action: OwnAction, answers: Answers): Promise<Answers> {
    return this.functions[action](answers);
  }

  private async openCountrySelector(current: unknown): Promise<Answers> {
    const countries = await firstValueFrom(this.countriesService.getCountries());
    const country = await this.choose('tk.country', countries, current, { showSearch: true, countries: true });
    return country ? { countryphone: country.code } : {};
  }

  private async openTitlesSelector(current: unknown): Promise<Answers> {
    const titles = ['SR', 'MS', 'MM'].map((value) => ({ value, name: `title.${value.toLowerCase()}` }));
    const title = await this.choose('settings.salutation', titles, current, { translateName: true });
    return title ? { title: title.value } : {};
  }

  private async openVatCountrySelector(current: unknown): Promise<Answers> {
    const countries = [{ value: this.ctrl.getCountry(), name: 'vatcountry.be' }];
    const country = await this.choose('tk.country', countries, current, { translateName: true });
    return country ? { vatcountry: country.value } : {};
  }

  private async chooseCompanyType(current: unknown): Promise<Answers> {
    const types = await this.masterDataController.getCietypes();
    const type = await this.choose('company.legalform', types, current, { showSearch: true });
    return type ? { cietype: type.id, cietypename: type.name } : {};
  }

  private async openEarnedSelector(): Promise<Answers> {
    const bands = ['<€7099', '<€19390', '<=€47423', '>€47423'].map((value) => ({ value, name: value }));
    return { earned: (await this.choose('register.earned', bands))?.value };
  }

  private async choose<Item extends SelectorItem>(
    titleKey: string,
    items: readonly Item[],
    current?: unknown,
    options = {},
  ): Promise<Item | undefined> {
    const title = this.translateService.translate(titleKey);
    return (await this.selectorService.open(title, items, current, options)).choice;
  }

  private async findCity(searchQuery: unknown): Promise<Answers> {
    const { country } = this.ctrl;
    const city = await this.modalService.openModal<FoundCity>(CityFinderModal, { country, searchQuery });
    return { ...(city && { city: city.name, zipcode: city.zipcode }), country: this.ctrl.getCountry(), radius: 25 };
  }

  private async explainSiretNumber(): Promise<Answers> {
    await this.modalService.modal(RequestSiretNumberModal, {}, { cssClass: 'bottom-modal' });
    return {};
  }

  private async sendNewCode(): Promise<Answers> {
    if (await this.ctrl.sendSmsCode()) await this.ctrl.showToast('settings.sendpasswordcodeagain', true);
    return {};
  }
}
