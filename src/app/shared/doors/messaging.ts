import { Door } from '../../core/navigation/door';

interface Pair {
  readonly customer: number;
  readonly candidate: number;
}

/** By who opens it. */
export const conversation = {
  customer: new Door<Pair>('customer/chat/detail'),
  candidate: new Door<Pair>('candidate/chat/detail'),
};
export const groupedVacancies = new Door<{ readonly inviteIds: readonly number[] }>(
  'candidate/notifications/groupedvacanciesoverview',
);
