import type { ValueOf } from '#core/common/values/value-of';

export const WorkWeekOption = {
  both: 'both',
  week: 'week',
  weekend: 'weekend',
} as const;
export type WorkWeekOption = ValueOf<typeof WorkWeekOption>;

export const workWeekOptions = [
  { id: WorkWeekOption.both, name: 'tk.createVacaLTCDates.whenWorkSelect.everyDayValue' },
  { id: WorkWeekOption.week, name: 'tk.createVacaLTCDates.whenWorkSelect.workingDaysValue' },
  { id: WorkWeekOption.weekend, name: 'tk.createVacaLTCDates.whenWorkSelect.weekendValue' },
] as const;
