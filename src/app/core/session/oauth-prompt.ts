import type { ValueOf } from '../common/values/value-of';

/** What the identity provider asks of the person before it sends them back. */
export const OAuthPrompt = {
  Consent: 'consent',
  Login: 'login',
  Default: 'default',
} as const;
export type OAuthPrompt = ValueOf<typeof OAuthPrompt>;
