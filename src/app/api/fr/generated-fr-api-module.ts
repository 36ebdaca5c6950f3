/*
 * Sets up what the French API services share: a configuration class, a base path token and the
 * `frServices` factory that the service classes extend. The module's `forRoot` supplies the
 * configuration through the caller's factory.
 */
import { InjectionToken, NgModule, type ModuleWithProviders } from '@angular/core';
import { ApiConfiguration } from '../runtime/api-configuration';
import { expectSoundImport } from '../runtime/api-module';
import { apiServices } from '../runtime/api-service';

export class FrApiConfiguration extends ApiConfiguration {}
/**
 * Angular tells tokens apart by instance, so the description 'basePath' may recur in other modules
 * without a clash.
 */
export const frBasePath = new InjectionToken<string>('basePath');
export const frServices = apiServices({
  basePath: '/v1/fr',
  basePathToken: frBasePath,
  configuration: FrApiConfiguration,
});

@NgModule()
export class GeneratedFrApiModule {
  constructor() {
    expectSoundImport(GeneratedFrApiModule, 'GeneratedFrApiModule');
  }

  static forRoot(configurationFactory: () => FrApiConfiguration): ModuleWithProviders<GeneratedFrApiModule> {
    // Passing the factory on uncalled lets the injector create the configuration when it is first
    // needed.
    return {
      ngModule: GeneratedFrApiModule,
      providers: [{ provide: FrApiConfiguration, useFactory: configurationFactory }],
    };
  }
}
