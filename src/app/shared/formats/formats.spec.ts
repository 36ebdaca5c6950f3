/*
 * Checks what `Formats`, two of its neighbouring pipes and a few helpers write in several
 * languages. Tests that depend on the translate service first call `formatsIn`, which builds a new
 * TestBed around a stub with one language. A pipe injected after that reads the same stub, so the
 * order of the two calls matters.
 */
import { TestBed } from '@angular/core/testing';
import { formatFileSize } from '#core/common/values/number-texts';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { ColonPipe } from './colon-pipe';
import { DateFormatPipe } from './date-format-pipe';
import { type DurationFormat, Formats } from './formats';
import { toTimeOfDay } from './time-pipe';

function formatsIn(code: string): Formats {
  // Keys other than 'hoursshort' come back as they are. The plural test reads the chosen form from
  // that, and the test of places has to cut off 'jobdetail.'.
  const translate = (key: string) => (key === 'hoursshort' ? (code.startsWith('nl') ? 'u' : 'h') : key);
  const texts = { language: () => code, translate };
  // A TestBed that has injected something can't be configured again, and it would keep the
  // `Formats` of the language before.
  TestBed.resetTestingModule().configureTestingModule({
    providers: [{ provide: AppTranslateService, useValue: texts }],
  });
  return TestBed.inject(Formats);
}
/** Which of the blanks stands there is the browser's business. */
const plain = (text: string) => text.replace(/\s+/g, ' ');

/**
 * Months count from zero, so 11 is December.
 */
const eve = new Date(2026, 11, 24);

it.each([
  ['en_BE', 'Thu 24 Dec', 'Thursday 24 December', '24/12/2026', '€12.50', '2h30', 'Thu 24 Dec – Sat 26 Dec'],
  ['nl_BE', 'do 24 dec', 'donderdag 24 december', '24/12/2026', '€ 12,50', '2u30', 'do 24 – za 26 dec'],
  ['nl_NL', 'do 24 dec', 'donderdag 24 december', '24-12-2026', '€ 12,50', '2u30', 'do 24 – za 26 dec'],
  ['fr_FR', 'jeu. 24 déc.', 'jeudi 24 décembre', '24/12/2026', '12,50 €', '2h30', 'jeu. 24 – sam. 26 déc.'],
  ['de_DE', 'Do., 24. Dez.', 'Donnerstag, 24. Dezember', '24.12.2026', '12,50 €', '2h30', 'Do., 24. – Sa., 26. Dez.'],
])('%s writes %s', (code, short, long, numeric, money, duration, period) => {
  const formats = formatsIn(code);
  const dates = (['short', 'long', 'numeric'] as const).map((form) => formats.date(eve, form));
  const others = [formats.amount(12.5), formats.duration(150), formats.period(eve, '2026-12-26')];
  expect([...dates, ...others].map(plain)).toEqual([short, long, numeric, money, duration, period]);
});

// Up to four dates are told one by one by `days` as well. The last row has five, so `days` gives
// the span from first to last, while `eachDay` joins only 6 and 7 March, which are one day apart.
it.each([
  ['a few days', ['03-10', '03-12'], '10 Mar and 12 Mar', '10 Mar and 12 Mar'],
  ['days in a row', ['03-10', '03-11', '03-12'], '10 – 12 Mar', '10 – 12 Mar'],
  ['many days', ['03-02', '03-04', '03-06', '03-07', '03-10'], '2 – 10 Mar', '2 Mar, 4 Mar, 6 – 7 Mar and 10 Mar'],
])('tells %s of a job, or only some of them', (_, dates, ofJob, some) => {
  const formats = formatsIn('en_BE');
  const days = dates.map((date) => `2026-${date}`);
  expect([formats.days(days, 'd Mx'), formats.eachDay(days, 'd Mx')].map(plain)).toEqual([ofJob, some]);
});

it.each([
  ['DD d Mx', 'Tue 5 Mar'],
  ['DD dd MM', 'Tuesday 5 March'],
  ['Dx d Mx', 'Tue 5 Mar'],
  ['dd/mm', 'Tue 5 Mar'],
  ['dd/mm/yy', '05/03/2024'],
  ['dx Mx yy', '5 Mar 2024'],
  ['Dx d Mx yy', 'Tue 5 Mar 2024'],
  ['d Mx', '5 Mar'],
  ['Dx', 'Tue'],
  [undefined, '5 Mar 2024'],
])('the pattern "%s" gives "%s"', (pattern, text) => {
  // Called for the TestBed it sets up: the pipe injected below gets its language from there.
  formatsIn('en_BE');
  expect(TestBed.inject(DateFormatPipe).transform('2024-03-05', pattern)).toBe(text);
});

// Zero is a known distance and has to stay. `joinFacts` drops falsy facts, but what it gets here
// is the text "0 km".
it.each([
  [2.44, 'Gent · 2,4 km'],
  [0, 'Gent · 0 km'],
  [-1, 'Gent'],
  [undefined, 'Gent'],
])('tells a place that is %s km away', (distance, text) => {
  expect(plain(formatsIn('nl_BE').place('Gent', distance)).replace('jobdetail.', '')).toBe(text);
});

// The 21st and the 11th end in a 1 as well, and would show a rule that looks at the last digit
// only.
it('French counts the first of a month, and no other day', () => {
  const formats = formatsIn('fr_BE');
  const dates = ['2026-03-01', '2026-03-21', '2026-03-11'].map((day) => formats.date(day, 'd MM'));
  expect([...dates, formats.period('2026-03-01', '2026-03-03', 'd MM')].map(plain)).toEqual([
    '1er mars',
    '21 mars',
    '11 mars',
    '1er–3 mars',
  ]);
});

// 'soon' parses to an invalid date and gives '-', like null. Of the amounts only '-' itself is
// kept; '<b>' is no number and becomes empty. A period without its end falls back to the one day
// it has.
it('a date or an amount that is missing or unreadable is no mistake on screen', () => {
  const formats = formatsIn('en_BE');
  expect([null, 'soon'].map((date) => formats.date(date))).toEqual(['-', '-']);
  expect(['-', null, '<b>'].map((amount) => formats.amount(amount))).toEqual(['-', '', '']);
  expect(formats.period(eve, undefined)).toBe('Thu 24 Dec');
});

it('countries are told by name, and what is no code of one stays', () => {
  const formats = formatsIn('de_DE');
  expect(['BE', 'nl', 'Belge'].map((code) => formats.country(code))).toEqual(['Belgien', 'Niederlande', 'Belge']);
});

// Binary fractions miss these sums by a hair: the first comes out just below zero, which would be
// written "-€0.00", and 1.005 is stored as slightly less, which would round to €1.00.
it('sums are written as people would work them out', () => {
  const formats = formatsIn('en_BE');
  expect([66.1 + 5.05 - 71.15, 1.005, -2.5].map((sum) => formats.amount(sum))).toEqual(['€0.00', '€1.01', '-€2.50']);
});

// French takes the singular for zero, English the plural.
it.each([
  ['en_BE', 'jobs.other jobs.one jobs.other'],
  ['fr_BE', 'jobs.one jobs.one jobs.other'],
])('%s counts none, one and two as %s', (code, forms) => {
  const formats = formatsIn(code);
  expect([0, 1, 2].map((count) => formats.count('jobs', count)).join(' ')).toBe(forms);
});

// 65 minutes leave a rest of 5, padded to "05"; 480 leave none, so only the hours are written. 100
// / 60 is rounded to 1.67.
it.each([
  [480, 'hourminute', '8h'],
  [65, 'hoursminutes', '1h05'],
  [30, 'hourminutes', '30\u00a0min'],
  [100, 'hour', '1.67'],
  [45, 'minutes', '45'],
] as [number, DurationFormat, string][])('%d minutes as %s are "%s"', (minutes, format, text) =>
  expect(formatsIn('en_BE').duration(minutes, format)).toBe(text),
);

// 1950 % 1440 is 510, which is 8 × 60 + 30. A full day of 1440 leaves 0.
it('a time of day starts anew after midnight', () => {
  expect([0, 510, 1440, 1950].map(toTimeOfDay)).toEqual(['00:00', '08:30', '00:00', '08:30']);
});

it.each([
  ['de_DE', 'Total: 3', 'Total:'],
  ['fr_BE', 'Total\u00a0: 3', 'Total\u00a0:'],
])('%s sets a colon behind a label', (code, fact, label) => {
  formatsIn(code);
  const colon = TestBed.inject(ColonPipe);
  expect([colon.transform('Total', 3), colon.transform('Total')]).toEqual([fact, label]);
});

// 2,516,582 bytes are 2.4 × 1024 × 1024. Ten bytes are about 0.01 of 1024, and still expected as
// 0,1 instead of 0.
it('the size of a file has the unit of the language', () => {
  const sizes = [2_516_582, 1024, 10].map((bytes) => plain(formatFileSize(bytes, 'fr_FR')));
  expect(sizes).toEqual(['2,4 Mo', '1 ko', '0,1 ko']);
});
