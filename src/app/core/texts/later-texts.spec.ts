import { TestBed } from '@angular/core/testing';
import { provideTranslateService, TranslateLoader, TranslateService } from '@ngx-translate/core';
import { LaterTexts } from './later-texts';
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
