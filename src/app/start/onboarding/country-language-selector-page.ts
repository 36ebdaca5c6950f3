import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { GeneralRoutes } from '#core/common/app/general-routes';
import { WindowTitle } from '#core/navigation/window-title';
import { Button } from '#design-system/button/button';
import { Picture } from '#design-system/picture/picture';
import { SkeletonText } from '#design-system/skeleton/skeleton-text';
import { LoadFailure } from '#shared/frame/load-failure';
import { BrandName } from '../layout/brand-name';
import { ChoiceList } from '../layout/choice-list';
import { CountryLanguagePage } from '../layout/country-language-page';
import { SceneScreen } from '../layout/scene-screen';
import { LoginLink } from './login-link';

/** The first screen of a new device: where do you work, and in which language do we talk? */
@Component({
  selector: 'brx-country-language-selector',
  imports: [BrandName, Button, ChoiceList, LoadFailure, LoginLink, Picture, SceneScreen, SkeletonText, TranslatePipe],
  templateUrl: './country-language-selector-page.html',
})
export class CountryLanguageSelectorPage extends CountryLanguagePage {
  override readonly screenName = 'onboarding-country-language';
  override readonly route = GeneralRoutes.onboardingcountrylanguage;

  /** The sheet says itself when the countries can't be loaded. */
  override readonly framed = signal(true);

  readonly canContinueToDomainSelector = computed(() => !!this.ctrl.country && !!this.selectedLanguage());

  constructor() {
    super();
    inject(WindowTitle).follow(() => this._('onboarding.whichcountry.workoremploy'));
  }

  setCountry(code: string): void {
    if (code === this.ctrl.country) return;
    this.selectedLanguage.set('');
    this.ctrl.country = code;
  }

  async goToDomainSelector(): Promise<void> {
    if (this.brxApp.isBrellixBrand() && this.selectedLanguage().includes('_FR'))
      await this.sharedLogic.showGoToFerrowaAlert();
    else if (this.canContinueToDomainSelector())
      await this.ctrl.navManager.general.goTo(GeneralRoutes.onboardingdomain);
  }
}
