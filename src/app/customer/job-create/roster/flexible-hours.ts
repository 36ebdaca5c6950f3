import type { BlanketRoster } from '#domain/vacancies/blanket-job';
import { BlanketVacancyServerFormatMapper } from '#domain/vacancies/blanket-vacancy-server-format-mapper';
import type { FlexibleHours } from '#shared/work/shift-times/flexible-roster-form';

const mapper = new BlanketVacancyServerFormatMapper();

export function toFlexibleRoster({ workWeekOption, ...hours }: FlexibleHours): BlanketRoster {
  const { workInWeek = true, workInWeekend = false } = mapper.convertWorkWeekOptionToBooleans(workWeekOption) ?? {};
  return { type: 'flexible', ...hours, workInWeek, workInWeekend };
}

export function hoursOfRoster(roster: Extract<BlanketRoster, { type: 'flexible' }>): FlexibleHours {
  const { hoursPerWeek, unstableHoursDescription, nightWork, startHour, workInWeek, workInWeekend } = roster;
  const workWeekOption = mapper.convertBooleansToWorkWeekOption(workInWeek, workInWeekend);
  return { hoursPerWeek, unstableHoursDescription, nightWork, startHour, workWeekOption };
}
