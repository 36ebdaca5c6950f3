import { InjectionToken, NgModule, type ModuleWithProviders } from '@angular/core';
import { ApiConfiguration } from '../runtime/api-configuration';
import { expectSoundImport } from '../runtime/api-module';
import { apiServices } from '../runtime/api-service';

export class BeApiConfiguration extends ApiConfiguration {}
export const beBasePath = new InjectionToken<string>('basePath');
export const beServices = apiServices({
  basePath: '/v1/be',
  basePathToken: beBasePath,
  configuration: BeApiConfiguration,
});

@NgModule()
export class GeneratedBeApiModule {
  constructor() {
    expectSoundImport(GeneratedBeApiModule, 'GeneratedBeApiModule');
  }

  static forRoot(configurationFactory: () => BeApiConfiguration): ModuleWithProviders<GeneratedBeApiModule> {
    return {
      ngModule: GeneratedBeApiModule,
      providers: [{ provide: BeApiConfiguration, useFactory: configurationFactory }],
    };
  }
}
