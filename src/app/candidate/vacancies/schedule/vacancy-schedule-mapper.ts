import { max, min, startOfDay } from 'date-fns';
import type { InviteDay } from '#domain/vacancies/shared-vacancies-candidate-invites-service';

type Slots = InviteDay['slots'];

export interface VacancyScheduleSlot {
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
  /** From the first start to the last stop, breaks included, all in minutes. */
  readonly dayStart: number;
  readonly dayEnd: number;
  readonly totalHours: number;
  readonly breakDuration: number;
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
    return days.map(({ at, wage, id, inviteId, slots }) => {
      const [dayStart, dayEnd] = [startOf(slots), endOf(slots)];
      return {
        at,
        wage: wage || undefined,
        id: id || undefined,
        inviteId: inviteId || undefined,
        dayStart,
        dayEnd,
        totalHours: dayEnd - dayStart,
        breakDuration: VacancyScheduleMapper.mapBreakDuration(slots),
        slots: slots
          .map((slot) => ({ from: slot.from, to: slot.to, break: slot.break || undefined, id: slot.id ?? 0 }))
          .sort((one, other) => one.from - other.from),
      };
    });
  },

  /** What the slots tell of their breaks, else the time between the first and the last. */
  mapBreakDuration(slots: Slots): number {
    if (slots.length < 2) return 0;
    const told = slots.reduce((sum, slot) => sum + (slot.break ?? 0), 0);
    if (told > 0) return told;
    const first = slots.find(({ from }) => from === startOf(slots))!;
    const last = slots.find(({ to }) => to === endOf(slots))!;
    return last.from - first.to;
  },

  /** Whether other days have other hours than the first. */
  checkVariableHours(days: readonly Pick<VacancyScheduleDay, 'slots'>[]): boolean {
    const [first, ...others] = days.map(({ slots }) => slots.map(({ from, to }) => `${from}-${to}`).join());
    return !!first && others.some((hours) => hours !== first);
  },
};

const startOf = (slots: Slots) => (slots.length ? Math.min(...slots.map(({ from }) => from)) : 0);
const endOf = (slots: Slots) => (slots.length ? Math.max(...slots.map(({ to }) => to)) : 0);
