/** How the app's language writes days, months and weekdays. */
export function dayFormats(language: string | null) {
  const short = language?.slice(0, 2) ?? 'en';
  const write = (options: Intl.DateTimeFormatOptions) =>
    new Intl.DateTimeFormat(short === 'en' ? 'en-GB' : short, options);
  const longDay = write({ weekday: 'long', day: 'numeric', month: 'long' });
  const weekday = write({ weekday: 'short' });
  const month = write({ month: 'long' });
  const date = write({ day: 'numeric', month: 'long', year: 'numeric' });
  const page = write({ month: 'long', year: 'numeric' });

  return {
    day: (day: Date) => longDay.format(day),
    date: (day: Date) => date.format(day),
    /** Without the full stop that some languages put after it. */
    weekday: (day: Date) => weekday.format(day).replace('.', ''),
    month: (day: Date) => month.format(day),
    /** "March 2026", "March – April 2026". */
    page: (first: Date, last: Date) => page.formatRange(first, last),
  };
}
