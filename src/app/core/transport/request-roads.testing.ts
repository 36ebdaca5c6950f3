import { HTTP_INTERCEPTORS, type HttpEvent, type HttpInterceptor } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { Observable } from 'rxjs';
import { BrxApp } from '../app-context/brx-app';
import { AppEvent } from '../common/app/app-event';
import { AppPlatform } from '../common/app/app-platform';
import { StorageKey } from '../common/app/storage-keys';
import { EventService } from '../events/event-service';
import { BrxRouter } from '../navigation/brx-router';
import { AuthenticationService } from '../session/authentication-service';
import { provideRequestRoads } from './provide-request-roads';

/** A request that a test leaves without an answer ends with it: half a minute later it would fail in another test. */
const endWithTest: HttpInterceptor = {
  intercept: (request, next) =>
    new Observable<HttpEvent<unknown>>((subscriber) => {
      const answer = next.handle(request).subscribe(subscriber);
      onTestFinished(() => answer.unsubscribe());
      return answer;
    }),
};

/** Both request roads with a silent app around them. `seen` holds, in order, what they made the app do. */
export function setUpRequestRoads(platform: AppPlatform = AppPlatform.web) {
  localStorage.clear();
  localStorage.setItem(StorageKey.platform, platform);
  const seen: string[] = [];
  const see = (name: string) => (given?: unknown) => void seen.push(given === undefined ? name : `${name} ${given}`);

  const session = {
    getAuthenticationHeader: async (): Promise<string | null> => 'Bearer token',
    getAuthenticationHeaderSync: () => 'Bearer token',
    getHijackedId: () => '99',
    getUserId: () => 12,
    isTokenExpired: () => false,
    replaceAuthenticationHeader: async (_refused: string): Promise<string | null> => null,
  };
  const app = {
    brand: 'brellix',
    features: {},
    getBuild: () => '7',
    getCurrentCountry: () => 'FR',
    getHost: () => 'http://host',
    getRavolaSenderService: () => ({ closeOurApp: see('close') }),
    getTranslationLanguage: () => 'fr_FR',
    getVersion: () => '10.0.9',
    isBrellixBrand: () => true,
    logOff: see('log off'),
    setCurrentLanguage: see('speak'),
    setFeatureVersion: (version: string) => localStorage.setItem(StorageKey.featureVersion, version),
  };
  TestBed.configureTestingModule({
    providers: [
      { provide: HTTP_INTERCEPTORS, useValue: endWithTest, multi: true },
      provideRequestRoads(),
      provideHttpClientTesting(),
      { provide: AuthenticationService, useValue: session },
      { provide: BrxApp, useValue: app },
      { provide: BrxRouter, useValue: { navigateTo: see('open'), setRoot: see('root') } },
    ],
  });
  const events = TestBed.inject(EventService);
  events.subscribe(AppEvent.featuresNewData, see('features'));
  return { app, backend: TestBed.inject(HttpTestingController), seen, session };
}
