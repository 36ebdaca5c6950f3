import { provideAppInitializer, type ApplicationConfig } from '@angular/core';
import { provideRouter, withPreloading } from '@angular/router';
import { linkTables } from './app-links';
import { routes } from './app.routes';
import { PreloadWhenIdle } from './core/navigation/preload-when-idle';
import { provideCore } from './core/start-up/provide-core';
import { FormErrorTexts } from './design-system/form-control/form-error-texts';
import { TBX_FORM_ERROR_TRANSLATIONS } from './design-system/form-control/form-error-translations';
import { LINK_HANDLERS } from './shared/frame/links/link-handler';
import { fetchFirstScreen } from './start/start-page-module';

export const appConfig: ApplicationConfig = {
  providers: [
    provideCore(),
    provideAppInitializer(fetchFirstScreen),
    provideRouter(routes, withPreloading(PreloadWhenIdle)),
    { provide: LINK_HANDLERS, useValue: linkTables },
    { provide: TBX_FORM_ERROR_TRANSLATIONS, useExisting: FormErrorTexts },
  ],
};
