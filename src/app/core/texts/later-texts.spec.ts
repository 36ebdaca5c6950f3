import { TestBed } from '@angular/core/testing';
import type { ActivatedRouteSnapshot, RouterStateSnapshot } from '@angular/router';
import { provideTranslateService, TranslateLoader, TranslateService } from '@ngx-translate/core';
import { AppTranslateService } from './app-translate-service';
import { LaterTexts, withTexts } from './later-texts';
import { TranslationLoader } from './translation-loader';

it('brings the texts of later screens when asked for again after a failure, and keeps the first ones', async () => {
  localStorage.setItem('language', 'nl_BE');
  let isOnline = false;
  vi.stubGlobal('fetch', (file: string) =>
    file.includes('later') && !isOnline
      ? Promise.reject(new TypeError('Failed to fetch'))
      : Promise.resolve({ json: () => ({ [file.includes('later') ? 'pool.title' : 'home.title']: 'Hallo' }) }),
  );
  TestBed.configureTestingModule({
    providers: [provideTranslateService({ loader: { provide: TranslateLoader, useClass: TranslationLoader } })],
  });
  const texts = TestBed.inject(LaterTexts);
  await expect(texts.ready()).rejects.toThrow('Failed to fetch');
  isOnline = true;
  await texts.ready();
  const translator = TestBed.inject(TranslateService);
  expect(['home.title', 'pool.title'].map((key): string => translator.instant(key))).toEqual(['Hallo', 'Hallo']);
  vi.unstubAllGlobals();
});

it('says everything in the first language, too, when people come back to it from another', async () => {
  localStorage.setItem('language', 'en_BE');
  vi.stubGlobal('fetch', async (file: string) => ({ json: async () => ({ [file.split('/')[2]]: file }) }));
  TestBed.configureTestingModule({
    providers: [provideTranslateService({ loader: { provide: TranslateLoader, useClass: TranslationLoader } })],
  });
  const texts = TestBed.inject(AppTranslateService);
  await texts.loaded;
  texts.setCurrentLanguage('nl_BE');
  await vi.waitUntil(() => texts.language() === 'nl_BE');
  await TestBed.inject(LaterTexts).ready();
  for (const code of ['nl_BE', 'en_BE']) {
    texts.setCurrentLanguage(code);
    expect([`${code}.json`, 'later'].map((key) => texts.instant(key))).toEqual(
      ['', 'later/'].map((part) => `assets/i18n/${part}${code}.json`),
    );
  }
  vi.unstubAllGlobals();
});

it.each([
  ['/login', []],
  ['/candidate/home', ['candidate']],
  ['/customer/home?brand=ferrowa', ['customer']],
  ['/candidate/home/missing-information', ['later']],
])('opens %s once the texts of %j are there', async (url, parts) => {
  const fetched: string[] = [];
  vi.stubGlobal('fetch', async (file: string) => {
    fetched.push(file);
    return { json: async () => ({}) };
  });
  TestBed.configureTestingModule({
    providers: [provideTranslateService({ loader: { provide: TranslateLoader, useClass: TranslationLoader } })],
  });
  await TestBed.runInInjectionContext(() => withTexts({} as ActivatedRouteSnapshot, { url } as RouterStateSnapshot));
  expect(fetched.flatMap((file) => /i18n\/(\w+)\//.exec(file)?.[1] ?? [])).toEqual(parts);
  vi.unstubAllGlobals();
});
