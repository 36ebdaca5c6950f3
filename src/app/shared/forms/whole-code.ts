/** The last digit of a code that was sent, typed into a plain field. Nobody has to press a button then. */
export const isWholeCode = (code: string): boolean => /^\d{5}$/.test(code.trim());
