import { inject, Injectable, signal } from '@angular/core';
import type { ApiKnownInfo } from '../../api/core/models/accounts';
import { GeneralRoutes } from '../../core/common/general-routes';
import { RegistrationType } from '../../core/common/navigation-kinds';
import { UserDomain } from '../../core/common/user-domain';
import { BaseController } from '../../core/pages/base-controller';
import { MasterDataController } from '../../domain/master-data/master-data-controller';

export interface SupportedLanguageItem {
  /** Such as "nl_BE". */
  readonly fullLanguage: string;
  readonly language: string;
  readonly country: string;
  readonly icon: string;
}

/** Leads a newcomer from the first question to an account. It keeps the answers while the app runs. */
@Injectable({ providedIn: 'root' })
export class RegisterController extends BaseController {
  private readonly masterDataController = inject(MasterDataController);
  private readonly chosenType = signal<RegistrationType | null>(null);
  private readonly chosenCountry = signal('');

  /** Countries whose identity documents the registration can read. */
  ocrCountries: readonly string[] = [];
  /** The person has chosen country, language and role already. */
  userDidOnboarding = false;
  /** What the account of the whole group knows of somebody who registers here. */
  knownInfoUnitrailCandidate?: ApiKnownInfo;
  /** Of somebody who has signed in at the identity provider and has no account here. */
  oauthToken?: string;

  get type(): RegistrationType | null {
    return this.chosenType();
  }
  set type(type: RegistrationType | null) {
    this.chosenType.set(type);
  }

  /** In lower case; empty while none is chosen. */
  get country(): string {
    return this.chosenCountry();
  }
  set country(country: string) {
    this.chosenCountry.set(country);
  }

  async openRegisterScreen(): Promise<void> {
    this.forgetAccount();
    await this.navManager.general.goTo(GeneralRoutes.registerdomainselect);
  }

  async openCountrySelect(): Promise<void> {
    await this.navManager.general.goTo(GeneralRoutes.registercountryselect);
  }

  startRegistrationForExistingAuth0Account(domain: UserDomain | undefined, token: string): Promise<void> {
    this.type = domain === UserDomain.candidate ? RegistrationType.Candidate : RegistrationType.Customer;
    this.oauthToken = token;
    return this.openCountrySelect();
  }

  startRegistrationForExistingCandidateUnitrail(knownInfo: ApiKnownInfo): Promise<void> {
    this.type = RegistrationType.Candidate;
    this.knownInfoUnitrailCandidate = knownInfo;
    return this.openCountrySelect();
  }

  async goStartRegistration(): Promise<void> {
    await this.navigate(['registerstep']);
  }

  goToLogin(): Promise<void> {
    return this.setRoot([GeneralRoutes.login]);
  }

  /** An account that the last newcomer brought says nothing about the next one. */
  forgetAccount(): void {
    this.knownInfoUnitrailCandidate = undefined;
    this.oauthToken = undefined;
  }

  getTranslationLanguages(): Promise<string[]> {
    return this.masterDataController.getTranslationLanguages(true);
  }

  getBrellixCountries(): Promise<string[]> {
    return this.masterDataController.getBRELLIXCountries(true);
  }

  /** The languages of the chosen country. */
  getSupportedLanguageItems(codes: readonly string[]): SupportedLanguageItem[] {
    return codes
      .map((fullLanguage) => [fullLanguage, ...fullLanguage.split('_')])
      .filter(([, , country = '']) => country.toLowerCase() === this.country)
      .map(([fullLanguage, language, country]) => ({
        fullLanguage,
        language,
        country,
        icon: `flag-${country.toLowerCase()}`,
      }));
  }
}
