import type { ApiBlanketVacancy } from '#api/fr/models/freelance-vacancies';
import { parseApiDate } from '#core/common/dates/dates';

export interface BlanketFreelanceVacancy extends Omit<ApiBlanketVacancy, 'start' | 'end'> {
  readonly start: Date;
  readonly end: Date;
}

export function toBlanketFreelanceVacancy(vacancy: ApiBlanketVacancy): BlanketFreelanceVacancy {
  return { ...vacancy, start: parseApiDate(vacancy.start), end: parseApiDate(vacancy.end) };
}
