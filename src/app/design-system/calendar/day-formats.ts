/** How the app's language writes days, months and weekdays. */
export function dayFormats(language: string | null) {
  const short = language?.slice(0, 2) ?? 'en';
  const write = (options: Intl.DateTimeFormatOptions) =>
    new Intl.DateTimeFormat(short === 'en' ? 'en-GB' : short, options);
  const day = write({ weekday: 'long', day: 'numeric', month: 'long' });
  const weekday = write({ weekday: 'short' });
  const month = write({ month: 'long' });
  const page = write({ month: 'long', year: 'numeric' });

  return {
    day: (date: Date) => day.format(date),
    /** Without the full stop that some languages put after it. */
    weekday: (date: Date) => weekday.format(date).replace('.', ''),
    month: (date: Date) => month.format(date),
    /** "March 2026", "March – April 2026". */
    page: (first: Date, last: Date) => page.formatRange(first, last),
  };
}
