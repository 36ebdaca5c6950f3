import { LocationStrategy } from '@angular/common';
import {
  type EnvironmentProviders,
  inject,
  Injector,
  LOCALE_ID,
  makeEnvironmentProviders,
  provideAppInitializer,
} from '@angular/core';
import { RouteReuseStrategy } from '@angular/router';
import { IonicRouteStrategy } from '@ionic/angular/ionic-route-strategy';
import { provideTranslateService, TranslateLoader } from '@ngx-translate/core';
import { BrxApp } from '../app-context/brx-app';
import { BrowserHistory } from '../navigation/browser-history';
import { ProfileLoader } from '../pages/profile-loader';
import { BrxPlatformService } from '../platform/brx-platform-service';
import { AuthenticationService } from '../session/authentication-service';
import { AppTranslateService } from '../texts/app-translate-service';
import { TranslationLoader } from '../texts/translation-loader';
import { provideRequestRoads } from '../transport/provide-request-roads';
import { navAnimation } from './page-transition';
import { provideKit } from './provide-kit';

/** The first screen waits this long at the most. */
const patience = 15_000;

export function provideCore(): EnvironmentProviders {
  const mode = new URLSearchParams(location.search).get('mode');
  return makeEnvironmentProviders([
    provideKit({
      backButtonText: '',
      swipeBackEnabled: false,
      // Browsers, too: see BrowserHistory.
      hardwareBackButton: true,
      focusManagerPriority: ['heading', 'content'],
      innerHTMLTemplatesEnabled: true,
      navAnimation,
      ...(mode === 'ios' || mode === 'md' ? { mode } : {}),
    }),
    { provide: LocationStrategy, useExisting: BrowserHistory },
    { provide: RouteReuseStrategy, useClass: IonicRouteStrategy },
    provideRequestRoads(),
    provideTranslateService({ loader: { provide: TranslateLoader, useClass: TranslationLoader } }),
    { provide: LOCALE_ID, useFactory: () => inject(BrxApp).getLanguageWithoutCountry() },
    provideAppInitializer(() => {
      const injector = inject(Injector);
      const timer = new Promise<void>((done) => setTimeout(done, patience));
      return Promise.race([prepare(injector), timer]);
    }),
  ]);
}

async function prepare(injector: Injector): Promise<void> {
  const platform = injector.get(BrxPlatformService);
  const texts = injector.get(AppTranslateService).loaded;
  // The session asks which backend it belongs to, so the place of the backend comes first.
  if (!platform.isNative() && !platform.isRavola()) await injector.get(BrxApp).loadDynamicConfig();
  await injector.get(AuthenticationService).getAuthenticationHeader();
  injector.get(ProfileLoader).start();
  await texts;
}
