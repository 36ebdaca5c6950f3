import {
  ErrorHandler,
  inject,
  Injector,
  provideAppInitializer,
  provideBrowserGlobalErrorListeners,
  type ApplicationConfig,
} from '@angular/core';
import { provideRouter, withNavigationErrorHandler, withPreloading } from '@angular/router';
import { candidateFlows } from './app-candidate-flows';
import { customerFlows } from './app-customer-flows';
import { standIns } from './app-gallery-routes';
import { linkTables } from './app-links';
import { routes } from './app.routes';
import { SharedPromoService } from './candidate/home/promos/shared-promo-service';
import { UncaughtErrors } from './core/errors/uncaught-errors';
import { BrxRouter } from './core/navigation/brx-router';
import { DOOR_FLOWS, type FlowEntry } from './core/navigation/doors';
import { PreloadWhenIdle } from './core/navigation/preload-when-idle';
import { HOME_ASKS_AHEAD } from './core/pages/profile-loader';
import { provideCore } from './core/start-up/provide-core';
import { LaterTexts } from './core/texts/later-texts';
import { FormErrorTexts } from './design-system/form-control/form-error-texts';
import { TBX_FORM_ERROR_TRANSLATIONS } from './design-system/form-control/form-error-translations';
import { LINK_HANDLERS } from './shared/frame/links/link-handler';
import { fetchFirstScreen } from './start/start-page-module';

/** Dialogs, too, open once all that they say is there. */
function flowsWithTexts(): FlowEntry[] {
  const texts = inject(LaterTexts);
  return [...candidateFlows, ...customerFlows].map(([address, load]) => [
    address,
    async () => (await Promise.all([load(), texts.ready()]))[0],
  ]);
}

export const appConfig: ApplicationConfig = {
  providers: [
    provideCore(),
    provideAppInitializer(fetchFirstScreen),
    provideBrowserGlobalErrorListeners(),
    { provide: ErrorHandler, useClass: UncaughtErrors },
    provideRouter(
      routes,
      withPreloading(PreloadWhenIdle),
      withNavigationErrorHandler((error) => inject(BrxRouter).showSomethingWentWrongScreen(error)),
    ),
    { provide: DOOR_FLOWS, useFactory: flowsWithTexts },
    {
      provide: HOME_ASKS_AHEAD,
      useFactory: (injector = inject(Injector)) => ({
        candidate: (id: number) => {
          injector.get(SharedPromoService).askAhead(id);
          const home = import('./candidate/home/candidate-home-module');
          home.then(({ askTodosAhead }) => askTodosAhead(injector, id)).catch(() => undefined);
        },
      }),
    },
    { provide: LINK_HANDLERS, useValue: linkTables },
    { provide: TBX_FORM_ERROR_TRANSLATIONS, useExisting: FormErrorTexts },
    ...standIns,
  ],
};
