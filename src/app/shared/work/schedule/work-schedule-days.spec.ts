import { TestBed } from '@angular/core/testing';
import { provideTranslateService, TranslateService } from '@ngx-translate/core';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { WorkScheduleDays } from './work-schedule-days';

const hour = 60;

it.each([
  ['a break inside', [{ from: 9 * hour, to: 17 * hour, break: 30 }], '09:00 – 17:00 (7h30) break 30 min'],
  [
    'the same day, told as its two halves',
    [
      { from: 9 * hour, to: 12.5 * hour },
      { from: 13 * hour, to: 17 * hour },
    ],
    '09:00 – 17:00 (7h30) break 30 min',
  ],
  [
    'lunch and dinner, between which people go home',
    [
      { from: 11 * hour, to: 15 * hour, break: 30 },
      { from: 18 * hour, to: 22 * hour },
    ],
    '11:00 – 15:00, 18:00 – 22:00 (7h30) break 30 min',
  ],
  ['a night', [{ from: 22 * hour, to: 28 * hour }], '22:00 – 04:00 (6h)'],
])('tells the hours of %s, and counts what is paid', async (_, slots, text) => {
  TestBed.configureTestingModule({ providers: [provideTranslateService()] });
  TestBed.inject(TranslateService).setTranslation('en_BE', { hoursshort: 'h', shiftHours: { break: 'break' } });
  TestBed.inject(AppTranslateService).setCurrentLanguage('en_BE');
  const fixture = TestBed.createComponent(WorkScheduleDays);
  fixture.componentRef.setInput('days', [{ at: new Date(2026, 2, 9), slots }]);
  await fixture.whenStable();
  expect((fixture.nativeElement as HTMLElement).textContent?.replace(/\s+/g, ' ').trim()).toBe(text);
});
