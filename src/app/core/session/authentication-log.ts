import { developerConfig } from '../settings/build-settings';

export function logAuthentication(text: string, ...values: unknown[]): void {
  if (developerConfig.logging.authentication) console.log(`\u{1F512} ${text}`, ...values);
}
