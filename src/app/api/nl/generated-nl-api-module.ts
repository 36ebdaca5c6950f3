/*
 * Sets up what the Dutch API services share: a configuration class, a base path token and the
 * `nlServices` factory that the service classes extend. The module's `forRoot` binds the
 * configuration to the caller's factory.
 */
import { InjectionToken, NgModule, type ModuleWithProviders } from '@angular/core';
import { ApiConfiguration } from '../runtime/api-configuration';
import { expectSoundImport } from '../runtime/api-module';
import { apiServices } from '../runtime/api-service';

/**
 * Empty, yet needed as a separate injection key: providing it leaves other countries'
 * configurations alone.
 */
export class NlApiConfiguration extends ApiConfiguration {}
export const nlBasePath = new InjectionToken<string>('basePath');
/**
 * Called once here, so the classes built with it share one path, token and configuration class.
 */
export const nlServices = apiServices({
  basePath: '/v1/nl',
  basePathToken: nlBasePath,
  configuration: NlApiConfiguration,
});

@NgModule()
export class GeneratedNlApiModule {
  constructor() {
    expectSoundImport(GeneratedNlApiModule, 'GeneratedNlApiModule');
  }

  static forRoot(configurationFactory: () => NlApiConfiguration): ModuleWithProviders<GeneratedNlApiModule> {
    return {
      ngModule: GeneratedNlApiModule,
      providers: [{ provide: NlApiConfiguration, useFactory: configurationFactory }],
    };
  }
}
