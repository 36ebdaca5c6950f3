import { importProvidersFrom, makeEnvironmentProviders, type EnvironmentProviders } from '@angular/core';
import { BeApiConfiguration, GeneratedBeApiModule } from './be/generated-be-api-module';
import { CoreApiConfiguration, GeneratedCoreApiModule } from './core/generated-core-api-module';
import { DeApiConfiguration, GeneratedDeApiModule } from './de/generated-de-api-module';
import { FrApiConfiguration, GeneratedFrApiModule } from './fr/generated-fr-api-module';
import { GeneralApiConfiguration, GeneratedGeneralApiModule } from './general/generated-general-api-module';
import { GeneratedNlApiModule, NlApiConfiguration } from './nl/generated-nl-api-module';

type Ticket = () => string | null | undefined;

/**
 * The REST client of the whole app. The factory may inject what it needs; the ticket that it makes is asked anew
 * for each request and travels as the "Authorization" header.
 */
export function provideRestClient(ticketFactory: () => Ticket): EnvironmentProviders {
  const configurations = [
    CoreApiConfiguration,
    FrApiConfiguration,
    BeApiConfiguration,
    NlApiConfiguration,
    DeApiConfiguration,
    GeneralApiConfiguration,
  ];
  return makeEnvironmentProviders([
    importProvidersFrom(
      GeneratedCoreApiModule,
      GeneratedFrApiModule,
      GeneratedBeApiModule,
      GeneratedNlApiModule,
      GeneratedDeApiModule,
      GeneratedGeneralApiModule,
    ),
    configurations.map((configuration) => ({
      provide: configuration,
      useFactory: () => new configuration({ credentials: { ticket: ticketFactory() } }),
    })),
  ]);
}
