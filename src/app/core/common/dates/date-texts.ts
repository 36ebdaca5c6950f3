import { type DateValue, parseApiDate } from './dates';
import { keepFormatters } from '../values/kept-formatters';

const forms = { short: 'Dx d Mx', long: 'DD d MM', numeric: 'dd/mm/yy' };

/**
 * "short" is "Thu 24 Dec", "long" is "Thursday 24 December", "numeric" is "24/12/2026". Any other text is a pattern such
 * as "d Mx yy". It only tells what to show: the language decides on order and signs.
 */
export type DateForm = keyof typeof forms | (string & {});

export function formatDate(value: DateValue, form: DateForm, language: string | null): string {
  return mend(formatterOf(language, form).format(parseApiDate(value)), language);
}

/** "Thu 24 – Sat 26 Dec", or the day when it is only one. */
export function formatPeriod(from: DateValue, to: DateValue, form: DateForm, language: string | null): string {
  return mend(formatterOf(language, form).formatRange(parseApiDate(from), parseApiDate(to)), language);
}

/** French has a first of March, "1er mars", and English no comma in "Sun 1 Mar 2026", but browsers write otherwise. */
function mend(text: string, language: string | null): string {
  if (language?.startsWith('fr')) return text.replace(/\b1(?=\s\p{L}|\s?–)/gu, '1er');
  return !language || language.startsWith('en') ? text.replaceAll(',', '') : text;
}

const formatterOf = keepFormatters(
  (locale, form) => new Intl.DateTimeFormat(locale, partsOf(forms[form as keyof typeof forms] ?? form)),
);

function partsOf(pattern: string): Intl.DateTimeFormatOptions {
  const has = (token: string) => pattern.includes(token);
  const day = has('d') ? 'numeric' : undefined;
  const year = has('y') ? 'numeric' : undefined;
  // Digits alone can be read the wrong way round, so they only stand in whole dates.
  if (has('m')) return year ? { day: day && '2-digit', month: '2-digit', year } : partsOf(forms.short);
  const [month, weekday] = ['M', 'D'].map((name) => (has(name + name) ? 'long' : has(name) ? 'short' : undefined));
  return { weekday: weekday && (month ?? weekday), day, month, year };
}
