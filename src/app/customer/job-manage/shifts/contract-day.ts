import { NegoStatus } from '#core/common/work/nego-status';
import type { Job } from '#domain/jobs/job';

const editable: readonly (string | undefined)[] = [NegoStatus.Offered, NegoStatus.Accepted];

/** The agreed days behind a day of a freelance vacancy: each freelancer has hours of their own. */
export function contractDaysOf({ candidates = [] }: Job, vacancyDayId: number) {
  return candidates
    .filter(({ status }) => editable.includes(status))
    .flatMap(({ fullName: name, contractDays = [] }) =>
      contractDays
        .filter((day) => day.vacancyDayId === vacancyDayId)
        .map(({ id, at = '', slots = [] }) => ({ id, at, slots, name })),
    );
}
