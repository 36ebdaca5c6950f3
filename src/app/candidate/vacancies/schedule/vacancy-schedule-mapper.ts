import { max, min, startOfDay } from 'date-fns';
import type { InviteDay } from '#domain/vacancies/shared-vacancies-candidate-invites-service';

interface VacancyScheduleSlot {
  /** Minutes from midnight. */
  readonly from: number;
  readonly to: number;
  readonly break?: number;
  readonly id: number;
}

export interface VacancyScheduleDay {
  readonly at: Date;
  readonly wage?: number;
  readonly id?: number;
  readonly inviteId?: number;
  readonly slots: readonly VacancyScheduleSlot[];
}

export interface VacancySchedule {
  readonly firstDay: Date;
  readonly lastDay: Date;
  readonly days: readonly VacancyScheduleDay[];
  readonly hasVariableHours: boolean;
  readonly amountOfUniqueDays: number;
}

/** When the work of an invite is, as cards tell it. */
export const VacancyScheduleMapper = {
  /** Nothing for an invite without days. */
  mapSchedule(invited: readonly InviteDay[] | null | undefined): VacancySchedule | undefined {
    if (!invited?.length) return undefined;
    const dates = invited.map(({ at }) => at);
    const days = VacancyScheduleMapper.mapDays(invited);
    return {
      firstDay: min(dates),
      lastDay: max(dates),
      days,
      hasVariableHours: VacancyScheduleMapper.checkVariableHours(days),
      amountOfUniqueDays: new Set(dates.map((date) => startOfDay(date).getTime())).size,
    };
  },

  mapDays(days: readonly InviteDay[]): VacancyScheduleDay[] {
    return days.map(({ at, wage, id, inviteId, slots }) => ({
      at,
      wage: wage || undefined,
      id: id || undefined,
      inviteId: inviteId || undefined,
      slots: slots
        .map((slot) => ({ from: slot.from, to: slot.to, break: slot.break || undefined, id: slot.id ?? 0 }))
        .sort((one, other) => one.from - other.from),
    }));
  },

  /** Whether other days have other hours than the first. */
  checkVariableHours(days: readonly Pick<VacancyScheduleDay, 'slots'>[]): boolean {
    const [first, ...others] = days.map(({ slots }) => slots.map(({ from, to }) => `${from}-${to}`).join());
    return !!first && others.some((hours) => hours !== first);
  },
};
