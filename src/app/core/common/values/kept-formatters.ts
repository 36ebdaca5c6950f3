/** Making one of the browser's formatters takes far longer than using it, so each is made once for a language. */
export function keepFormatters<Formatter>(make: (locale: string, form: string) => Formatter) {
  const kept = new Map<string, Formatter>();
  return (language: string | null, form: string | number = ''): Formatter => {
    const key = `${language} ${form}`;
    const formatter = kept.get(key) ?? make(toLocale(language), String(form));
    kept.set(key, formatter);
    return formatter;
  };
}

/** "nl_NL" as the browser knows it. English follows British habits in every country. */
function toLocale(language: string | null): string {
  return !language || language.startsWith('en') ? 'en-GB' : language.replace('_', '-');
}
