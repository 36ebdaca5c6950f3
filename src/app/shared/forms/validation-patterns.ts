import { getValidateEmailRegex } from '#core/common/identity/email';

export const ValidationPatterns = { email: getValidateEmailRegex() } as const;

/** For validators that take a pattern as text. */
export function patternSource(pattern: RegExp): string {
  return pattern.source;
}
