import { formatDate, formatPeriod } from '#core/common/dates/date-texts';

/** How the app's language writes days, months and weekdays. */
export function dayFormats(language: string | null) {
  const write = (form: string) => (day: Date) => formatDate(day, form, language);
  const weekday = write('Dx');

  return {
    day: write('long'),
    date: write('d MM yy'),
    /** Without the full stop that some languages put after it. */
    weekday: (day: Date) => weekday(day).replace('.', ''),
    month: write('MM'),
    /** "March 2026", "March – April 2026". */
    page: (first: Date, last: Date) => formatPeriod(first, last, 'MM yy', language),
  };
}
