import { TestBed } from '@angular/core/testing';
import { AppTranslateService } from '../../core/texts/app-translate-service';
import { formatAmount } from './amount-pipe';
import { DateFormatPipe } from './date-format-pipe';
import { type DurationFormat, formatDuration } from './duration-pipe';
import { toTimeOfDay } from './time-pipe';

describe('a date', () => {
  const tuesday = new Date(2024, 2, 5);

  it.each([
    [tuesday, 'dd/mm/yy', '05/03/2024'],
    [tuesday, 'DD d Mx', '[tuesday] 5 [mar]'],
    [tuesday, 'Dx dx MM yx', '[tue] 5 [march] 24'],
    [tuesday, 'd d', '5 d'],
    [tuesday, undefined, '5 [mar] 2024'],
    ['2024-03-05', 'dd/mm', '05/03'],
    [null, 'dd/mm', '-'],
    ['soon', 'dd/mm', '-'],
  ])('%s as "%s" is "%s"', (value, format, text) => {
    const translate = (key: string) => `[${key}]`;
    TestBed.configureTestingModule({ providers: [{ provide: AppTranslateService, useValue: { translate } }] });
    expect(TestBed.inject(DateFormatPipe).transform(value, format)).toBe(text);
  });
});

it.each([
  [150, 'hourminutes', '2h30'],
  [480, 'hourminute', '8h'],
  [65, 'hoursminutes', '1h05'],
  [100, 'hour', '1.67'],
  [45, 'minutes', '45'],
] as [number, DurationFormat, string][])('%d minutes as %s are "%s"', (minutes, format, text) =>
  expect(formatDuration(minutes, format)).toBe(text),
);

it.each([
  [12.5, '12,50 €'],
  ['7', '7,00 €'],
  [0, '0,00 €'],
  ['-', '-'],
  ['<b>', ''],
  [null, ''],
])('the amount %s is written "%s"', (amount, text) => expect(formatAmount(amount)).toBe(text));

it('a time of day starts anew after midnight', () => {
  expect([0, 510, 1440, 1950].map(toTimeOfDay)).toEqual(['00:00', '08:30', '00:00', '08:30']);
});
