import { HTTP_INTERCEPTORS, provideHttpClient, withInterceptorsFromDi, withXhr } from '@angular/common/http';
import { inject, makeEnvironmentProviders, type EnvironmentProviders } from '@angular/core';
import { provideRestClient } from '#api/provide-rest-client';
import { AuthenticationService } from '../session/authentication-service';
import { ClientApiInterceptor } from './client-api-interceptor';
import { writeDatesAsDays } from './json-dates';
import { LeavingInterceptor } from './leaving-interceptor';
import { PhotoPlaces } from './photo-places';
import { RpcErrorLogInterceptor } from './rpc-error-log-interceptor';
import { SessionInterceptor } from './session-interceptor';
import { StandstillInterceptor } from './standstill-interceptor';

/** The HTTP client of the app, with the rules of the REST and of the legacy road. */
export function provideRequestRoads(): EnvironmentProviders {
  writeDatesAsDays();
  return makeEnvironmentProviders([
    // The backend takes bodies with GET, too, which the fetch client refuses to send.
    provideHttpClient(withXhr(), withInterceptorsFromDi()),
    { provide: HTTP_INTERCEPTORS, useClass: PhotoPlaces, multi: true },
    { provide: HTTP_INTERCEPTORS, useClass: ClientApiInterceptor, multi: true },
    { provide: HTTP_INTERCEPTORS, useClass: RpcErrorLogInterceptor, multi: true },
    { provide: HTTP_INTERCEPTORS, useClass: SessionInterceptor, multi: true },
    { provide: HTTP_INTERCEPTORS, useClass: LeavingInterceptor, multi: true },
    { provide: HTTP_INTERCEPTORS, useClass: StandstillInterceptor, multi: true },
    provideRestClient(() => {
      const authenticationService = inject(AuthenticationService);
      return () => authenticationService.getAuthenticationHeaderSync();
    }),
  ]);
}
