/*
 * Converts a freelance vacancy from the API into a record with real dates, and derives from that
 * record the roster form used for temp work. The second step depends on the first having copied
 * all fields, also those its type does not name.
 */
import type {
  ApiBlanketVacancy,
  ApiStableVacancyRequest,
  ApiUnstableVacancyRequest,
} from '#api/fr/models/freelance-vacancies';
import { parseApiDate } from '#core/common/dates/dates';
import { weekDaysFromMonday } from '#core/common/dates/weekdays';
import type { BlanketRoster } from '../blanket-job';

type Named = Pick<ApiBlanketVacancy, 'id' | 'subfunctionId' | 'title' | 'description' | 'hoursPerWeek'>;
export interface BlanketFreelanceVacancy extends Named {
  readonly start: Date;
  readonly end: Date;
  readonly languages?: readonly { readonly id: number }[];
  /**
   * Lets through the fields that are not named above; rosterOf reads the roster details from them
   * after a cast.
   */
  readonly [detail: string]: unknown;
}

export function toBlanketFreelanceVacancy(vacancy: ApiBlanketVacancy): BlanketFreelanceVacancy {
  // The cast narrows only the type: the spread still copies each field, and the parsed dates after
  // it replace the raw ones.
  return { ...(vacancy as Named), start: parseApiDate(vacancy.start), end: parseApiDate(vacancy.end) };
}

/** Its hours in the form of work for temps: at the same hours each week, or in the customer's words. */
export function rosterOf(vacancy: BlanketFreelanceVacancy): BlanketRoster {
  const { hoursPerWeek, ...given } = vacancy as unknown as Partial<ApiStableVacancyRequest & ApiUnstableVacancyRequest>;
  const { roster } = given;
  if (roster) {
    // Slots change names from from/to to start/stop, and a day without slots becomes null.
    const days = weekDaysFromMonday.map((name) => {
      const parts = roster[name]?.map(({ from: start, to: stop }) => ({ start, stop }));
      return [name, parts?.length ? { parts, hasBreak: false } : null];
    });
    return { ...(Object.fromEntries(days) as object), type: 'fixed' };
  }
  // Without a roster the work counts as flexible. Missing numbers become 0, a missing description
  // an empty text and missing flags false.
  return {
    type: 'flexible',
    hoursPerWeek: hoursPerWeek ?? 0,
    unstableHoursDescription: given.rosterDescription ?? '',
    nightWork: !!given.includesNightWork,
    startHour: given.startHour ?? 0,
    workInWeek: !!given.includesWorkOnWeekday,
    workInWeekend: !!given.includesWorkInWeekend,
  };
}
