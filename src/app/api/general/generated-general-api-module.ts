/*
 * Sets up what the general API services share: a configuration class, a base path token and the
 * `generalServices` factory. Its default path, '/v1', has no country part. The module's `forRoot`
 * provides the configuration.
 */
import { InjectionToken, NgModule, type ModuleWithProviders } from '@angular/core';
import { ApiConfiguration } from '../runtime/api-configuration';
import { expectSoundImport } from '../runtime/api-module';
import { apiServices } from '../runtime/api-service';

/**
 * Adds no members, but as a class of its own it is a separate injection key from the country
 * configurations.
 */
export class GeneralApiConfiguration extends ApiConfiguration {}
export const generalBasePath = new InjectionToken<string>('basePath');
export const generalServices = apiServices({
  basePath: '/v1',
  basePathToken: generalBasePath,
  configuration: GeneralApiConfiguration,
});

@NgModule()
export class GeneratedGeneralApiModule {
  constructor() {
    expectSoundImport(GeneratedGeneralApiModule, 'GeneratedGeneralApiModule');
  }

  static forRoot(configurationFactory: () => GeneralApiConfiguration): ModuleWithProviders<GeneratedGeneralApiModule> {
    return {
      ngModule: GeneratedGeneralApiModule,
      providers: [{ provide: GeneralApiConfiguration, useFactory: configurationFactory }],
    };
  }
}
