import { InjectionToken, NgModule, type ModuleWithProviders } from '@angular/core';
import { ApiConfiguration } from '../runtime/api-configuration';
import { expectSoundImport } from '../runtime/api-module';
import { apiServices } from '../runtime/api-service';
import { placeholderOrigin } from '../runtime/placeholder-origin';

export class CoreApiConfiguration extends ApiConfiguration {}
export const coreBasePath = new InjectionToken<string>('basePath');
export const coreServices = apiServices({
  basePath: `${placeholderOrigin}/v1/be`,
  basePathToken: coreBasePath,
  configuration: CoreApiConfiguration,
});

@NgModule()
export class GeneratedCoreApiModule {
  constructor() {
    expectSoundImport(GeneratedCoreApiModule, 'GeneratedCoreApiModule');
  }

  static forRoot(configurationFactory: () => CoreApiConfiguration): ModuleWithProviders<GeneratedCoreApiModule> {
    return {
      ngModule: GeneratedCoreApiModule,
      providers: [{ provide: CoreApiConfiguration, useFactory: configurationFactory }],
    };
  }
}
