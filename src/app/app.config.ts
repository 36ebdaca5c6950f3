import { provideHttpClient, withXhr } from '@angular/common/http';
import type { ApplicationConfig } from '@angular/core';
import { provideRouter, RouteReuseStrategy } from '@angular/router';
import { IonicRouteStrategy, provideIonicAngular } from '@ionic/angular';
import { provideTranslateService, TranslateLoader } from '@ngx-translate/core';
import { routes } from './app.routes';
import { FormErrorTexts, TBX_FORM_ERROR_TRANSLATIONS } from './design-system';
import { TranslationLoader } from './core/texts/translation-loader';

export const appConfig: ApplicationConfig = {
  providers: [
    provideHttpClient(withXhr()),
    provideIonicAngular(),
    { provide: RouteReuseStrategy, useClass: IonicRouteStrategy },
    provideRouter(routes),
    { provide: TBX_FORM_ERROR_TRANSLATIONS, useExisting: FormErrorTexts },
    provideTranslateService({ loader: { provide: TranslateLoader, useClass: TranslationLoader } }),
  ],
};
