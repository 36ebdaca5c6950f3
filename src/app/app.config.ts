import type { ApplicationConfig } from '@angular/core';
import { provideRouter } from '@angular/router';
import { routes } from './app.routes';
import { provideCore } from './core/start-up/provide-core';
import { FormErrorTexts, TBX_FORM_ERROR_TRANSLATIONS } from './design-system';

export const appConfig: ApplicationConfig = {
  providers: [
    provideCore(),
    provideRouter(routes),
    { provide: TBX_FORM_ERROR_TRANSLATIONS, useExisting: FormErrorTexts },
  ],
};
