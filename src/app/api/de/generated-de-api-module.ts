/*
 * Ties the /v1/de path, its token and its configuration class together in deServices, from which
 * the DE services get their base classes; forRoot supplies the configuration through a factory.
 */
import { InjectionToken, NgModule, type ModuleWithProviders } from '@angular/core';
import { ApiConfiguration } from '../runtime/api-configuration';
import { expectSoundImport } from '../runtime/api-module';
import { apiServices } from '../runtime/api-service';

export class DeApiConfiguration extends ApiConfiguration {}
/**
 * Angular tells tokens apart by object, not by this text, so another token described as 'basePath'
 * does not clash.
 */
export const deBasePath = new InjectionToken<string>('basePath');
export const deServices = apiServices({
  basePath: '/v1/de',
  basePathToken: deBasePath,
  configuration: DeApiConfiguration,
});

@NgModule()
export class GeneratedDeApiModule {
  constructor() {
    expectSoundImport(GeneratedDeApiModule, 'GeneratedDeApiModule');
  }

  static forRoot(configurationFactory: () => DeApiConfiguration): ModuleWithProviders<GeneratedDeApiModule> {
    return {
      ngModule: GeneratedDeApiModule,
      providers: [{ provide: DeApiConfiguration, useFactory: configurationFactory }],
    };
  }
}
