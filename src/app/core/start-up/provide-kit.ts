import { type EnvironmentProviders, makeEnvironmentProviders, provideAppInitializer } from '@angular/core';
import { AngularDelegate, ConfigToken, provideComponentInputBinding } from '@ionic/angular/common';
import { initialize, type IonicConfig } from '@ionic/core/components';

/** Sets the UI kit up. Its own way to do so brings modals and popovers into the first download. */
export function provideKit(config: IonicConfig): EnvironmentProviders {
  return makeEnvironmentProviders([
    { provide: ConfigToken, useValue: { ...config, useSetInputAPI: true } },
    AngularDelegate,
    provideComponentInputBinding(),
    provideAppInitializer(() => {
      // The kit hides what lacks this mark until it is drawn.
      document.documentElement.classList.add('ion-ce');
      initialize(config);
    }),
  ]);
}
