/*
 * Plays work on a weekly roster, for the company that plans it and the candidate who is offered
 * it. The company side deals with contracts already out, may create new ones and fills in next
 * week's planning; the candidate side answers contract offers and invites. Like the other kinds of
 * work, the generators only read through Life.ask and yield what could be sent. All of them depend
 * on the sandbox clock or on Life's seeded draws, so the order of draws matters.
 */
import { addDays } from 'date-fns';
import { weekDaysFromMonday } from '#core/common/dates/weekdays';
import { getWeekAndYearISO8601 } from '#core/common/dates/weeks';
import type { Answer } from '../ask';
import type { Life, Page } from './life';

/**
 * Each day has a 0.4 chance of work from 540 to 840, that is nine to two. The result may be an
 * empty object, which means no day was drawn.
 */
const rosterOf = ({ some }: Life, days: readonly string[]) =>
  Object.fromEntries(some(days, 0.4).map((name) => [name, { parts: [{ start: 540, stop: 840 }], hasBreak: false }]));

async function* contracts(life: Life, who: number): ReturnType<Page> {
  const { ask, chance, oneOf, place, sandbox } = life;
  // The subfunction of the place must belong to this customer's company. The lookup asserts that
  // it is found, and its id is needed for the work below.
  const sheet = sandbox.world
    .customer(who)
    .company.subfunctions.find(({ subfunction }) => subfunction.id === place.subfunction)!;
  // The start lies at most 6 days ahead and the end at least 7, so the period can't be reversed.
  const [from, to] = [life.day(), life.dayIn(oneOf([7, 14, 21]))];
  const out: Answer[] = await ask(who, 'customerBlanketContractsFindOpenDirectContractsByCustomer');
  for (const { id, status } of out)
    if (status !== 'Offered')
      yield ['customerBlanketContractsFRResendContract', { id, body: { start: from, end: to } }];
    else if (chance(0.2)) yield ['customerBlanketContractsRevokeContract', { id }];
  // Shared by the vacancy, the validation and the new contract, which therefore agree on period
  // and roster. People who appear in the open contracts read above are left out, so nobody gets a
  // second one.
  const work = {
    ...{ title: '', description: '', customerSubfunctionId: sheet.id, address: { id: place.locationId }, from, to },
    allowedStatutes: [{ statute: 'Normal' }],
    roster: { type: 'fixed', ...rosterOf(life, weekDaysFromMonday.slice(0, 6)) },
    candidateIds: place.people.filter((id) => !out.some((one) => one.candidateId === id)),
  };
  const vacancy = { ...work, requiredPeople: oneOf([1, 2]) };
  if (chance(0.1)) yield ['customersBlanketVacancyFRCreateVacancy', { body: vacancy }];
  const [location] = sandbox.world.customer(who).company.locations;
  const moved = { ...location, street: oneOf(['Meir', 'Korenmarkt']) };
  if (chance(0.1)) yield ['customerLocationsUpdateWorkLocation', { worklocationid: location.id, body: moved }];
  // The check runs on every visit, also when no contract follows. Its verdict is per person, and
  // only the valid ones go into the contract.
  const verdict = await ask(who, 'customerBlanketContractValidationFRValidateContract', { body: work });
  const candidateIds = verdict.candidates.flatMap((one: Answer) => (one.isValid ? one.candidateId : []));
  if (candidateIds.length && chance(0.1))
    yield ['customerBlanketContractsFRCreate', { body: { ...work, candidateIds } }];
}

async function* nextWeek(life: Life, who: number): ReturnType<Page> {
  const yearweek = getWeekAndYearISO8601(addDays(life.sandbox.clock.now(), 7));
  const { blanketContractSubmitPlanningTodos: todos } = await life.ask(who, 'CustJob/gettodolistjobs');
  for (const { contractId: id } of todos) {
    const { from, to } = await life.ask(who, 'customerBlanketContractsFRGetById', { id });
    const request = 'customerBlanketContractPlanningsGetAvailabilitiesForCandidates';
    const week = await life.ask(who, request, { id, yearweek });
    // Both ends of the contract count as inside, so its first and last day can be planned.
    const isFree = ({ at, unavailable }: Answer) => !unavailable && from <= at && at <= to;
    // The answer is matched to the weekdays by position, so it must hold one entry per day, Monday
    // first. The cut comes after the filter: with seven free days the last one is dropped.
    const free = weekDaysFromMonday.filter((_, index) => isFree(week[index])).slice(0, 6);
    yield ['customerBlanketContractPlanningsCreatePlanning', { id, yearweek, body: rosterOf(life, free) }];
  }
}

async function* applicants({ ask, chance, dayIn, oneOf }: Life, who: number): ReturnType<Page> {
  const { blanketVacancyInterested } = await ask(who, 'CustJob/gettodolistjobs');
  for (const { applicationId: application, vacancyId: vacancy } of blanketVacancyInterested) {
    // The latest start is 5 days on and the earliest end 6, so every pairing is a valid period.
    const period = { start: dayIn(oneOf([0, 1, 5])), end: dayIn(oneOf([6, 14])) };
    yield ['customersBlanketApplicationAcceptApplication', { application, body: period }];
    if (chance(0.2)) yield ['customersBlanketApplicationRejectApplication', { application }];
    if (chance(0.1)) yield ['customersBlanketVacancyCloseVacancy', { vacancy }];
  }
}

/** Only notifications lead to regular work that is advertised. */
async function* search({ ask, oneOf }: Life, who: number): ReturnType<Page> {
  const { results } = await ask(who, 'notification/getNotifications');
  // The extra data is JSON inside a string, so it is parsed for each notification; those without
  // an invite add nothing to the list.
  const ids: number[] = results.flatMap((one: Answer) => JSON.parse(one.extradata).invite?.inviteId ?? []);
  const vacancies: Answer[] = await ask(who, 'candidatesBlanketVacancyFRGetVacancyByInviteIds', { body: ids });
  for (const { inviteId: id, inviteStatus, status } of vacancies)
    if (status === 'Searching' && inviteStatus === 'Invited')
      yield [`blanketInvite${oneOf(['Accept', 'Accept', 'Reject'])}Vacancy`, { id }];
}

async function* offers({ ask, oneOf }: Life, who: number): ReturnType<Page> {
  const { directblanketoffers, nondirectblanketoffers } = await ask(who, 'candjob/todolist');
  // The request names aren't symmetric: accepting has FR in it and rejecting has not, so the drawn
  // part carries that difference.
  for (const { blanketContractId: id } of [...directblanketoffers, ...nondirectblanketoffers])
    yield [`candidateBlanketContracts${oneOf(['FRAccept', 'FRAccept', 'Reject'])}Contract`, { id }];
}

export const companyPages: readonly Page[] = [contracts, nextWeek, applicants];
export const candidatePages: readonly Page[] = [offers, search];
