import { NegoStatus } from '#core/common/work/nego-status';
import type { Job } from '#domain/jobs/job';

const { Accepted, ChangeRequest, Offered } = NegoStatus;

/**
 * The agreed days behind a day of a freelance vacancy: each freelancer has hours of their own. Other hours can only be
 * asked for once the freelancer has answered.
 */
export function contractDaysOf({ candidates = [] }: Job, vacancyDayId: number) {
  return candidates
    .filter(({ status }) => status === Offered || status === Accepted)
    .flatMap(({ fullName: name, contractDays = [] }) =>
      contractDays
        .filter((day) => day.vacancyDayId === vacancyDayId)
        .map(({ id, at = '', slots = [] }) => ({ id, at, slots, name })),
    );
}

/** Somebody has still to agree to other hours. */
export const hasPendingHours = ({ candidates = [] }: Job, vacancyDayId: number): boolean =>
  candidates.some(
    ({ status, contractDays = [] }) =>
      status === ChangeRequest && contractDays.some((day) => day.vacancyDayId === vacancyDayId),
  );
