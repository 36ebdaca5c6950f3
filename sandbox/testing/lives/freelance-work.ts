/*
 * Plays freelance work from both sides: a company puts out work, answers applicants, changes
 * contracts and settles timesheets, while a candidate answers offers, reports days and responds to
 * invites. Each generator asks through Life, makes its choices from the answer and yields a
 * request name with its arguments; sending that request is left to whoever iterates. Since a
 * generator pauses at a yield, later questions and draws wait until the next way is wanted. The
 * draws share the one seed in Life, so adding, dropping or reordering one changes what follows in
 * the same life.
 */
import type { Answer } from '../ask';
import type { Life, Page } from './life';

/**
 * Request names are put together from these prefixes, so a search for a full name doesn't lead
 * here.
 */
const [candidate, customer] = ['candidateFixedFreelance', 'customerFixedFreelance'];
/**
 * The tail is the same for both sides: the company's request ends in ForCandidate too, and only
 * the word put before it differs.
 */
const cancelRequests = 'ContractCancelRequestsFindPendingContractCancelRequestsForCandidate';

/**
 * Gives one slot or two. A pause is the gap between slots, so break stays null: a start at 540 for
 * four hours gives 540 to 780, at times followed by 810 to 930.
 */
const slotsOf = (life: Life) => life.hours().map(({ start: from, stop: to }) => ({ from, to, break: null }));
/** How somebody remembers a day: as it was planned, or shorter. */
const toldOf = ({ oneOf }: Life, { slots: [{ from, to }] }: Answer) => [
  { from, to: to - oneOf([0, 30, 60]), break: null },
];
/**
 * The amount is drawn even when the list then stays empty, so a call takes two draws whatever
 * comes out.
 */
const expensesOf = ({ oneOf, some }: Life) => some([{ amount: oneOf([12.5, 80]), description: 'Train', fileIds: [] }]);

/**
 * Only the first slot decides, so a day that has begun no longer counts even if a later slot is
 * ahead. The status is tested first; a day that passes it must have at least one slot.
 */
const isToCome = (life: Life, { at, status, slots }: Answer): boolean =>
  ['Open', 'Planned'].includes(status) && life.isAhead({ at, parts: [{ start: slots[0].from, stop: slots[0].to }] });

async function* newWork(life: Life, who: number): ReturnType<Page> {
  if (await life.isBusy(who)) return;
  const { chance, oneOf, place } = life;
  // One near day is certain and up to three later ones may join. The two lists share no distance,
  // so a vacancy never has the same date twice.
  const days = [oneOf([1, 2, 3]), ...life.some([4, 5, 6])].map((distance) => ({
    ...{ at: life.dayIn(distance), slots: slotsOf(life), numberOfPeople: oneOf([1, 1, 2]) },
  }));
  const work = { subfunctionId: 412, title: 'Stage', address: { id: place.locationId }, feePerHour: 28 };
  const vacancy = { ...work, days, isInstantContract: chance(0.4), applyToAllDays: chance(0.2) };
  const offer = { candidateId: oneOf(place.people), contract: { ...work, contractDays: days } };
  yield [`${customer}VacancyCreatorFRCreateFixedFreelanceVacancy`, { body: vacancy }];
  yield [`${customer}ContractsCreatorFRCreateFixedFreelanceDirectOffer`, { body: offer }];
}

async function* applicants({ ask, oneOf, some }: Life, who: number): ReturnType<Page> {
  const vacancies: Answer[] = await ask(who, 'customerVacanciesGetVacancies');
  const days: Answer[] = vacancies.flatMap((one) => one.days ?? []);
  // Keeps the days with places left: one accepted of two stays, two of two drops out.
  const free = days.filter((one) => one.currentAccepted < one.numberOfPeople).map(({ id }) => id);
  const { fixedFreelanceVacancyInterested } = await ask(who, 'CustJob/gettodolistjobs');
  for (const { vacancyId: vacancyid } of fixedFreelanceVacancyInterested) {
    const request = `${customer}ApplicationFRGetInterestedCandidatesForFixedFreelance`;
    for (const application of await ask(who, request, { vacancyid })) {
      const wanted = application.days.map((one: Answer) => one.vacancyDay).filter((id: number) => free.includes(id));
      // Either the whole wish or a random part of it. The list can be empty, when no wanted day is
      // free or the draw leaves none, and then no answer is given.
      const vacancyDayIds = oneOf([wanted, some(wanted)]);
      const answer = `${customer}ApplicationFRCustomer${oneOf(['Accept', 'Accept', 'Reject'])}FixedFreelanceApplication`;
      if (vacancyDayIds.length) yield [answer, { applicationid: application.id, body: { vacancyDayIds } }];
    }
  }
}

async function* contracts(life: Life, who: number): ReturnType<Page> {
  const { ask, chance, oneOf } = life;
  const changes: Answer[] = await ask(who, 'customerContractDayEditRequestsGetPendingEditRequestsForCustomer');
  const callsOff: Answer[] = await ask(who, `customer${cancelRequests}`);
  // Days with a change or cancellation still pending, from either list. They are left out below,
  // so that no second request is made for the same day.
  const asked = [...changes.map((one) => one.contractDayId), ...callsOff.flatMap((one) => one.contractDayIds)];
  for (const { id, status, contractDays } of await ask(who, 'customerContractsGetContractComponents')) {
    const days: Answer[] = contractDays.filter((one: Answer) => isToCome(life, one) && !asked.includes(one.id));
    // An empty list gives undefined here, which the next line catches before it draws; about one
    // in five of the remaining contracts goes on.
    const day = oneOf(days);
    if (!day || chance(0.8)) continue;
    if (status === 'Offered') yield [`${customer}ContractComponentsFRRevokeFixedFreelanceOffer`, { componentid: id }];
    if (status !== 'Accepted') continue;
    const more = { contractDays: [{ at: life.day(), slots: slotsOf(life) }] };
    // A change swaps the hours as a whole: the old slots are named for removal and new ones for
    // insertion.
    const hours = { deleteSlots: day.slots, insertSlots: slotsOf(life) };
    yield [`${customer}ContractsCreatorFRProlongFixedFreelanceContract`, { contractid: id, body: more }];
    // The new hours can start earlier than the old ones. For a day that is today, a start at 420
    // may have passed although the planned 1080 has not, so the day is tested again with the new
    // slots.
    if (isToCome(life, { ...day, slots: hours.insertSlots }))
      yield [`${customer}ContractEditFRRequestEdit`, { contractdayid: day.id, body: hours }];
    const cancel = `${customer}ContractDaysFRRequestCancelFixedFreelanceContractDays`;
    const contractDayIds = oneOf([days, [day]]).map((one) => one.id);
    yield [cancel, { body: { contractDayIds } }];
  }
  // Works on the changes read at the start, so a request yielded in the loop above isn't among
  // them.
  for (const { contractDayId: contractdayid } of changes)
    if (chance(0.2)) yield [`${customer}ContractEditFRRevokeEditRequest`, { contractdayid }];
  for (const { id: cancelrequestid } of callsOff)
    if (chance(0.2)) yield [`${customer}ContractCancelRequestFRRevokeCancelRequest`, { cancelrequestid }];
}

async function* timesheetsToApprove(life: Life, who: number): ReturnType<Page> {
  const { ask, oneOf, some } = life;
  const asked = { open: true, withDispute: false };
  for (const { id, expenses, contract } of await ask(who, 'customerTimesheetsGetTimesheets', asked)) {
    const refused = some(expenses as Answer[]).map((one) => ({ id: one.id, comment: 'No' }));
    // The told hours cover the first planned slot only, with the end 0, 30 or 60 minutes earlier:
    // 540 to 780 becomes 540 to 720 at most. The expenses listed are the refused ones, not those
    // accepted.
    const body = {
      ids: [id],
      bonus: oneOf([0, 15]),
      slots: toldOf(life, contract.day),
      comment: '',
      expenses: refused,
    };
    const answer = oneOf(['Approve', 'Approve', 'Edit', 'Dispute']);
    yield [`customerTimesheets${answer}Timesheet`, { timesheetid: id, body }];
    const notWorked = { reason: 'NotShownUp', comment: '' };
    if (life.chance(0.2)) yield ['customerTimesheetsDisputeTimesheetNotWorked', { timesheetid: id, body: notWorked }];
  }
}

async function* questions({ ask, oneOf }: Life, who: number): ReturnType<Page> {
  // Drawn once for the whole visit, so offers, changes and cancellations all get the same answer,
  // three times out of four a yes.
  const answer = oneOf(['Accept', 'Accept', 'Accept', 'Decline']);
  const { fixedOffers, contractDayEditRequests } = await ask(who, 'candjob/todolist');
  for (const { contractComponentId: componentid } of fixedOffers)
    yield [`${candidate}ContractComponentsFR${answer}OfferForFixedFreelanceContractComponent`, { componentid }];
  for (const { contractDayId: contractdayid } of contractDayEditRequests)
    yield [`${candidate}ContractEditFR${answer}EditRequest`, { contractdayid }];
  for (const { id: cancelrequestid } of await ask(who, `candidate${cancelRequests}`))
    yield [`${candidate}ContractCancelRequestFR${answer}CancelRequest`, { cancelrequestid }];
}

async function* ownDays(life: Life, who: number): ReturnType<Page> {
  const { ask, oneOf } = life;
  for (const { contractId: contractid, day } of await ask(who, 'candidateContractDaysGetContractDays')) {
    // The three choices are built before one is picked, so toldOf takes its draw even when the day
    // is simply confirmed. With an empty second entry the body carries no slots.
    const [answer, hours] = oneOf([
      ['Confirm', {}],
      ['ConfirmAndChange', { slots: toldOf(life, day) }],
      ['NotWorked', {}],
    ] as const);
    const body = { ...hours, expenses: expensesOf(life) };
    yield [`candidateContractDays${answer}`, { contractid, contractdayid: day.id, body }];
  }
  const disputed = { open: true, withDispute: true };
  for (const { id, dispute, contract } of await ask(who, 'candidateTimesheetsGetTimesheets', disputed)) {
    const body = { slots: toldOf(life, contract.day), answer: '', expenses: expensesOf(life) };
    const answer = oneOf(['Agree', 'Disagree']);
    yield [`candidateTimesheets${answer}Dispute`, { timesheetid: id, disputeid: dispute.id, body }];
  }
}

async function* agreedWork(life: Life, who: number): ReturnType<Page> {
  const components: Answer[] = await life.ask(who, 'candidateContractsGetContractComponents');
  for (const { contractType, contractDays } of components) {
    // Contracts of another type are passed over before the draw, so they don't affect the chances
    // of later ones.
    if (contractType !== 'FixedFreelance' || life.chance(0.8)) continue;
    const days: Answer[] = contractDays.filter((one: Answer) => isToCome(life, one));
    const contractDayIds = life.some(days).map((one) => one.id);
    if (contractDayIds.length)
      yield [`${candidate}ContractDaysFRCancelFixedFreelanceContractDays`, { body: { contractDayIds, reason: '' } }];
  }
}

async function* search({ ask, oneOf, some }: Life, who: number): ReturnType<Page> {
  const invites: Answer[] = await ask(who, 'candidateInvitesBEGetInvites');
  for (const { vacancyId: vacancyid } of invites.filter(({ vacancyType }) => vacancyType === 'FixedFreelance')) {
    const page = await ask(who, `${candidate}VacancyFRGetFixedFreelanceVacancy`, { vacancyid });
    // A day with a status is dropped, as flatMap swallows the empty list; a day without one gives
    // its id.
    const open: number[] = page.days.flatMap(({ id, status }: Answer) => (status ? [] : id));
    // All days that the page shows are ticked at first.
    const vacancyDayIds = page.applyToAllDays ? open : oneOf([open, open, some(open)]);
    const answer = oneOf([page.isInstantContract ? 'Accept' : 'Apply', 'Reject']);
    if (vacancyDayIds.length)
      yield [`${candidate}InvitesFR${answer}`, { inviteid: page.inviteId, body: { vacancyDayIds } }];
  }
}

/**
 * The generators aren't exported themselves, so one that is missing from these two lists can't be
 * reached from outside.
 */
export const companyPages: readonly Page[] = [newWork, applicants, contracts, timesheetsToApprove];
export const candidatePages: readonly Page[] = [questions, ownDays, search, agreedWork];
