import { Door } from '#core/navigation/door';

interface Pair {
  readonly customer: number;
  readonly candidate: number;
}

/** By who opens it: `conversation[authenticationService.getDomain()]`. */
export const conversation = {
  customer: new Door<Pair>('customer/chat/detail?customer&candidate'),
  candidate: new Door<Pair>('candidate/chat/detail?customer&candidate'),
};
export const groupedVacancies = new Door<{ readonly inviteIds: readonly number[] }>(
  'candidate/notifications/groupedvacanciesoverview',
);
