import { inject, Injectable } from '@angular/core';
import { firstValueFrom, type Observable } from 'rxjs';
import { VacanciesBEApi } from '#api/be/vacancies-be-api';
import type { ApiSlot } from '#api/core/models/shared';
import type { ApiCriteriaAnswer, ApiCriteriaQuestion, ApiOpenVacancy } from '#api/core/models/vacancies';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { dateTimeToDateString, type DateValue } from '#core/common/dates/dates';
import { sum } from '#core/common/values/values';

/** Its kind, the function, and its days with their hours, or the first and the last of them. */
export type VacancyContent = readonly [ApiOpenVacancy['vacancyType'], work: number | undefined, ...days: string[]];

/** The customer's vacancies of every kind. */
@Injectable({ providedIn: 'root' })
export class SharedVacancyUnifiedCustomerService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(VacanciesBEApi);

  getCustomerOpenVacancies(): Observable<ApiOpenVacancy[]> {
    return this.api.customerVacanciesGetVacancies({ customerid: this.activeUser.id });
  }

  /** Whether nobody is looked for any more. */
  async areClosed(ids: readonly number[]): Promise<boolean> {
    const open = await firstValueFrom(this.getCustomerOpenVacancies());
    return !open.some(({ id }) => ids.includes(id));
  }

  /** How many people it wants on these days, whoever has said yes. */
  async countPlaces(vacancy: number, dates: readonly string[]): Promise<number> {
    const found = (await firstValueFrom(this.getCustomerOpenVacancies())).find(({ id }) => id === vacancy);
    const days = found && ('shifts' in found ? found.shifts : 'days' in found ? found.days : []);
    const wanted = dates.map(dateTimeToDateString);
    const open = (days ?? []).filter(({ at, isGivenUp }) => !isGivenUp && wanted.includes(dateTimeToDateString(at)));
    return sum(open, (day) => ('numberOfPeople' in day ? day.numberOfPeople : day.amountCandidatesWanted));
  }

  /** Those that look for people for the same work. */
  async findSame(content: VacancyContent): Promise<readonly ApiOpenVacancy[]> {
    const vacancies = await firstValueFrom(this.getCustomerOpenVacancies());
    const toText = (one: VacancyContent) => [...one].sort().join();
    return vacancies.filter((one) => !isOffer(one) && toText(contentOf(one)) === toText(content));
  }

  getVacancyTemplates() {
    return this.api.customersVacancyTemplateGetCustomerVacancyTemplates({ id: this.activeUser.id });
  }

  /** What the customer wants to know of a candidate. */
  getCandidateCriteria(vacancyid: number, candidateid: number): Observable<ApiCriteriaQuestion[]> {
    return this.api.candidatesVacancyCandidateCriteriaGetVacancyCandidateCriteriaQuestions({ candidateid, vacancyid });
  }

  saveCandidateCriteriaAnswers(
    vacancyid: number,
    candidateid: number,
    answers: readonly ApiCriteriaAnswer[],
  ): Observable<unknown> {
    return this.api.candidatesVacancyCandidateCriteriaSaveVacancyCandidateCriteriaAnswers({
      candidateid,
      vacancyid,
      vacancyCandidateCriteriaAnswerRequestInner: answers,
    });
  }
}

/** An offer to a freelancer makes a vacancy, too. Who answers one that looks for people has no offer yet. */
function isOffer(vacancy: ApiOpenVacancy): boolean {
  if (vacancy.vacancyType !== 'FixedFreelance' || vacancy.isInstantContract) return false;
  return vacancy.days.some(({ currentOffered, currentAccepted }) => currentOffered + currentAccepted > 0);
}

function contentOf(vacancy: ApiOpenVacancy): VacancyContent {
  const work = 'subfunctionId' in vacancy ? vacancy.subfunctionId : vacancy.customerSubfunctionId;
  return [vacancy.vacancyType, work, ...daysOf(vacancy)];
}

/** From when to when, whatever breaks there are. */
export const contentOfDay = (at: DateValue, slots: readonly Pick<ApiSlot, 'from' | 'to'>[]): string =>
  [dateTimeToDateString(at), slots[0]?.from, slots.at(-1)?.to].join(' ');

function daysOf(vacancy: ApiOpenVacancy): string[] {
  if ('days' in vacancy) return vacancy.days.map(({ at, slots }) => contentOfDay(at, slots));
  if ('shifts' in vacancy) return vacancy.shifts.map(({ at }) => dateTimeToDateString(at));
  return ('start' in vacancy ? [vacancy.start, vacancy.end] : [vacancy.from, vacancy.to]).map(dateTimeToDateString);
}

export { SharedVacancyUnifiedCustomerService as SharedUnifiedVacancyService };
