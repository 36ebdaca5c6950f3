import type { ApiBlanketConfiguration } from '#api/core/models/blanket-work';
import { withDates, type WithDates } from '../with-dates';

/** What the backend accepts for regular work. */
export type BlanketCreationConfig = WithDates<ApiBlanketConfiguration, 'minDate' | 'maxDate'>;

export function toBlanketCreationConfig(config: ApiBlanketConfiguration): BlanketCreationConfig {
  return withDates(config, 'minDate', 'maxDate');
}
