/*
 * Turns the job that a customer has filled in into the request bodies for freelance vacancies over
 * a period. Both bodies start from common, which adds people, period and weekly hours to what
 * freelance vacancies share. The stable body then gets slots for each weekday, the unstable one a
 * description, a start hour and flags. The ! marks check nothing at run time, so callers need a
 * completed job.
 */
import type { ApiSlot, ApiWeek } from '#api/core/models/shared';
import type { ApiStableVacancyRequest, ApiUnstableVacancyRequest } from '#api/fr/models/freelance-vacancies';
import { toNoon } from '#core/common/dates/dates';
import { weekDaysFromMonday, type WeekDay } from '#core/common/dates/weekdays';
import { toApiVehicleType } from '#domain/jobs/requirement-codes';
import { toFreelanceVacancy, toSlots } from './fixed-freelance-job';
import type { BaseJobState, BlanketJobState, FreelanceJobState } from '../job-states/job-states';

/** All sides of a freelance vacancy over a period, in one record. */
export type BlanketFreelanceJob = BaseJobState & BlanketJobState & FreelanceJobState;

/**
 * Each weekday gets a key, also when there is no work on it. With one part on Monday only, Monday
 * holds a list of one slot and the other days hold null.
 */
export function getBlanketFreelanceStableCreateReqBody(job: BlanketFreelanceJob): ApiStableVacancyRequest {
  const roster = Object.fromEntries(weekDaysFromMonday.map((day) => [day, getStableRosterForDay(job, day)]));
  return { ...common(job), roster: roster as ApiWeek<ApiSlot[]> };
}

function getStableRosterForDay({ days }: BlanketJobState, day: WeekDay): ApiSlot[] | null {
  // Missing days, a day that is not listed and a day without parts all end as null, not as an
  // empty list.
  const parts = days?.find(({ dayOfWeek }) => dayOfWeek === day)?.parts ?? [];
  return parts.length ? toSlots([...parts]) : null;
}

/** Here the backend knows vehicles by their words. */
export function getBlanketFreelanceUnstableCreateReqBody(job: BlanketFreelanceJob): ApiUnstableVacancyRequest {
  const { rosterDescription, startHour, includesNightWork, includesWorkOnWeekday, includesWorkInWeekend } = job;
  // Kept in a variable because the vehicles are read from it again: the mapped list must follow
  // the spread to replace the first one.
  const body = common(job);
  return {
    ...body,
    vehicles: body.vehicles?.map(({ type, required }) => ({ type: toApiVehicleType(type), required })),
    rosterDescription: rosterDescription!,
    startHour: startHour!,
    includesNightWork: includesNightWork!,
    includesWorkOnWeekday: includesWorkOnWeekday!,
    includesWorkInWeekend: includesWorkInWeekend!,
  };
}

function common(job: BlanketFreelanceJob) {
  const { amountOfPeople, start, end, hoursPerWeek } = job;
  return {
    ...toFreelanceVacancy(job),
    amountOfPeople: amountOfPeople!,
    start: toNoon(start!),
    end: toNoon(end!),
    hoursPerWeek: hoursPerWeek!,
  };
}
