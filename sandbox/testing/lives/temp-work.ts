/*
 * Plays temporary work, where a job has shifts and each person on a shift has a negotiation. The
 * company side works through its to-do list, looks into one job and its people, goes through a day
 * of the calendar and creates jobs; the candidate side clocks, answers to-dos and invites and may
 * cancel. What the generators yield is built from fresh answers, with ids taken from those answers
 * and dates and hours from Life. Several ways for the same shift or person may follow one another,
 * so one that is carried out can affect those after it.
 */
import { forOnePerson } from '#core/common/dates/shift-timing';
import type { Answer } from '../ask';
import type { Life, Page } from './life';

const newJob = (life: Life, type = 'N') => {
  const { subfunction, locationId } = life.place;
  // Each list is a job and each number the people for one shift: [1, 2, 1] gives three shifts, the
  // second for two people. Dates are drawn per shift, so two shifts can fall on the same day.
  const places = life.oneOf([[1], [1], [2], [1, 1], [1, 2, 1]]);
  return {
    ...{ type, allownormal: 'Y', allowstudent: 'Y', allowflex: 'Y', subfunction, locationId },
    isInstantContract: life.chance(0.2),
    shifts: places.map((nr) => ({ at: life.day(), parts: life.hours(), nr })),
  };
};

async function* companyTodos({ ask, chance, oneOf }: Life, who: number): ReturnType<Page> {
  const todo = await ask(who, 'CustJob/gettodolistjobs');
  for (const { notifications } of todo.jobcanceled)
    yield ['CustJob/todoresponsejobcanceled', { notifications, searchAgain: oneOf(['Y', 'N', 'F']) }];
  for (const { negotiation, jobtype } of todo.feedback) {
    // These jobs are only marked present or absent; the continue keeps them from the hours and
    // payment below.
    if (jobtype === 'D') {
      yield [oneOf(['CustJobDay/markpresent', 'CustJobDay/markabsent']), { negoid: negotiation }];
      continue;
    }
    // The hours are fetched and handed back as they are, so the shift ends with the parts that the
    // answer gave.
    const { parts } = (await ask(who, 'CustJob/shiftforfeedback', { negotiation })).shift;
    const hire = { negotiation, status: 'E', parts, banlink: chance(0.1) ? 'Y' : 'N', tip: oneOf([0, 0, 10]) };
    yield ['payment/endshift', { hire }];
    if (chance(0.1)) yield ['payment/endshift', { hire: { negotiation, status: 'U', absentreason: oneOf(['L', '']) } }];
  }
  for (const meetingdetail of todo.meetingdeclined)
    yield ['Meeting/sendtodoresponsemeetingdeclined', { meetingdetail, action: oneOf(['P', 'R']) }];
  for (const { meetingdtlid: id } of todo.meetingfeedback)
    yield ['Meeting/endmeeting', { meetingdetail: { id }, status: oneOf(['R', 'S']) }];
}

async function* jobAndItsPeople(life: Life, who: number): ReturnType<Page> {
  const { ask, chance, oneOf } = life;
  const { country } = life.sandbox.world.person(who);
  const vacancies: Answer[] = await ask(who, 'customerVacanciesGetVacancies');
  // Only types that begin with LegacyFixed or LegacyJobDay count. With none left, oneOf gives
  // undefined and the visit ends.
  const opened = oneOf(vacancies.filter(({ vacancyType }) => /^Legacy(Fixed|JobDay)/.test(vacancyType)));
  if (!opened) return;
  const { job } = await ask(who, 'CustJob/getfull', { id: opened.id });
  if (job.canclosejob && chance(0.1)) yield ['CustJob/closejobs', { jobs: [job.id] }];
  if (!job.offered && !job.accepted && !job.pastday && chance(0.1)) yield ['CustJob/softdeletejob', { jobId: job.id }];
  if (!job.accepted && chance(0.1))
    yield ['CustJob/editjob', { job: { ...job, street: 'Meir', nr: '1', shifts: undefined } }];
  // Where people have only said when they can come, the offer brings the hours.
  const isOpen = job.type === 'A';
  for (const { id, at, accepted, nr, expiry, caninvitenonfavs } of job.shifts) {
    if (caninvitenonfavs) yield ['CustJob/inviteall', { id: job.id }];
    // Nothing is changed on a shift that has expired or is full, nor on one whose job can't be
    // closed.
    if (!job.canclosejob || expiry <= 0 || accepted >= nr) continue;
    // A day that somebody has accepted stays where it is.
    const shift = { id, at: accepted || country === 'FR' ? at : life.day(), parts: life.hours(), nr: accepted + 1 };
    // The date may be kept while the hours are new, so a shift of today could land in the past;
    // that is why it is tested again.
    if (!isOpen && life.isAhead(shift) && chance(0.2)) yield ['CustShift/editshift', { shift }];
    if (!accepted && chance(0.1)) yield ['CustJob/cancelshift', { shift: id }];
  }
  for (const { id, status, shifts } of (await ask(who, 'CustJob/jobcandsv2', { id: job.id })).results) {
    // The same conditions as for editing, now for the shifts of one person: not expired and with a
    // place left.
    const open: Answer[] = shifts.filter((one: Answer) => one.expiry > 0 && one.accepted < one.nr);
    const chosen = ticked(open).map((shift) => ({ id: shift.id, candidate: id }));
    const { overlap } = await ask(who, 'CustShift/checkofferforoverlappingshifts', { shifts: chosen });
    // A list in spite of its name: all negotiations of this person for the job, whereas negoIds
    // holds just the open ones that can be worked together.
    const negoId = shifts.map((one: Answer) => one.negotiation);
    // An overlap empties the list, and with it both the offer and the resending further down fall
    // away.
    const negoIds = overlap ? [] : ticked(open).map((one) => one.negotiation);
    if (status === 'I') {
      const interview = { job: job.id, candidates: [id], at: life.day(), start: 600, end: 660, sameloc: true };
      if (chance(0.1)) yield ['CustJob/rejectcandidate', { negoId, banlink: oneOf(['Y', 'N', 'N']) }];
      if (chance(0.2)) yield ['Meeting/createmeeting', { interview }];
      const negotiations = negoIds.map((one) => ({ id: one }));
      // At most one entry: the date of the first open shift with newly drawn hours. With no open
      // shift the list is empty, and some then gives false.
      const hours = open.slice(0, 1).map(({ at }) => ({ at, parts: life.hours() }));
      if (!isOpen && negoIds.length) yield ['payment/blockpayment', { negotiations, availabilityshifts: [] }];
      if (isOpen && hours.some(life.isAhead))
        yield ['AvailabilityJob/createoffer', { job: job.id, candidate: id, shifts: hours }];
    }
    if (status === 'T' && negoIds.length) yield ['CustJob/resendoffer', { negoIds }];
    if (status === 'O' && country !== 'DE' && chance(0.2)) yield ['CustJob/revokeoffer', { negoId }];
    if (status === 'A' && chance(0.3)) yield ['CustJob/createjobandoffer', { job: newJob(life), candidates: [id] }];
    if (status === 'A' && chance(0.3)) {
      // The first negotiation is enough to ask with; which ones are cancelled is drawn from the
      // answer, not from negoId.
      const { results } = await ask(who, 'CustJob/getemploymentshiftstocancel', { negotiationId: negoId[0] });
      const negotiationIds = life.some<Answer>(results).map(({ negotiation }) => negotiation);
      if (negotiationIds.length) yield ['CustJob/cancelnegos', { negotiationIds, reason: 'Quiet' }];
    }
  }
}

async function* calendar(life: Life, who: number): ReturnType<Page> {
  const date = life.dayIn(life.oneOf([0, 0, 1, 2, 3]));
  const { shifts } = await life.ask(who, 'CustJob/shiftsfordate', { date, offset: 0, offsetmeeting: 0 });
  for (const one of shifts.flatMap(({ candidates = [] }: Answer) => candidates)) {
    const { negotiation, negostatus: status, parts, canExtend } = one;
    // An hour after the end of the last part: parts up to 780 and 930 give 990. It is worked out
    // before canExtend is looked at, so parts must not be empty.
    const longer = { hireid: negotiation, body: { newEndHourInMinutes: parts.at(-1).stop + 60 } };
    if (canExtend) yield ['fixedContractBEExtend', longer];
    // From here on only shifts that haven't begun and have status A or O. Extending stands above
    // this line, so it also works for a shift that is under way.
    if (!life.isAhead({ at: date, parts }) || !'AO'.includes(status)) continue;
    const shift = { at: date, parts: life.hours() };
    if (life.isAhead(shift)) yield ['CustJob/editnego', { negotiation, shift }];
    if (status === 'A') yield ['CustJob/cancelnego', { negotiation, reason: 'Quiet' }];
  }
}

async function* newWork(life: Life, who: number): ReturnType<Page> {
  if (await life.isBusy(who)) return;
  const job = newJob(life);
  yield ['CustJob/createjobv2', { job, candidates: [] }];
  if (life.chance(0.3)) yield ['CustJob/createjobv2', { job: newJob(life, 'D'), candidates: [] }];
  // Copies the shifts with a zero-length part in place of hours, so the first job keeps its own
  // for the requests that use it again below.
  const shifts = job.shifts.map((shift) => ({ ...shift, parts: [{ start: 0, stop: 0 }] }));
  const open = { job: { ...job, type: 'A', shifts }, inviteAll: true, candidates: [] };
  if (life.chance(0.3)) yield ['AvailabilityJob/createjobv2', open];
  for (const { id, shifts } of (await life.ask(who, 'CustJob/matchjobparams', { job })).favorites) {
    // Free means that no shift has a reason against it; a single reason rules the person out for
    // the whole job.
    const isFree = Object.values<Answer>(shifts).every(({ reason }) => !reason);
    if (isFree) yield ['CustJob/createjobandoffer', { job, candidates: [id] }];
    const preferences = { link: id, type: 'F', sendinstantcontract: 'Y', rgph: 21 };
    if (life.chance(0.1)) yield ['customer/savefavoritedetail', preferences];
  }
}

async function* clock({ ask }: Life, who: number): ReturnType<Page> {
  const { clockin } = await ask(who, 'candjob/todolist');
  if (!clockin.length) return;
  // A failed request counts as having no clock: now becomes undefined, and the hours are then sent
  // through clockinout if there is a shift to end.
  const { allowedOptions: now } = await ask(who, 'candjob/getclockinpossibilities').catch(() => ({}));
  const { shift: hire } = await ask(who, 'candjob/shifttoclockout');
  // Whoever hasn't clocked says afterwards how long it was.
  if (!now && hire) yield ['candjob/clockinout', { hire }];
  if (now?.canStartJob) yield ['candjob/firstclockin', {}];
  // One request both starts and ends a break. When a break can be ended, start is false; otherwise
  // it is true.
  if (now?.canStartBreak || now?.canEndBreak) yield ['candjob/clockinbreak', { start: !now.canEndBreak }];
  if (now?.canEndJob && !now.canEndBreak) yield ['candjob/lastclockout', {}];
}

/** What the page of a job has chosen at first: all that one person can work. */
const ticked = (days: readonly Answer[]): readonly Answer[] => forOnePerson(days);

async function* candidateTodos({ ask, oneOf, some }: Life, who: number): ReturnType<Page> {
  const todo = await ask(who, 'candjob/todolist');
  // Code and verb are drawn as a pair, because some requests take the letter and others have the
  // word in their name. The one draw holds for the whole to-do list, two to one in favour of
  // accepting.
  const [response, verb] = oneOf([['A', 'Accept'] as const, ['A', 'Accept'] as const, ['D', 'Decline'] as const]);
  for (const { negotiation } of todo.editshift) yield ['candjob/respondeditnego', { negotiation, response }];
  for (const { negotiation } of todo.cancelshift) yield ['candjob/respondcancelnego', { negotiation, response }];
  for (const { meeting } of todo.meetings)
    yield ['Meeting/acceptdeclinemeeting', { meetingdetailid: meeting, status: response }];
  const offers = [...todo.nondirectnonjobdayoffers, ...todo.nondirectjobdayoffers, ...todo.directoffers];
  for (const { negotiation: negotiationid } of offers) {
    const { shifts } = (await ask(who, 'candjob/getjobdetails', { negotiationid })).jobDetails;
    // Only shifts with status O, cut down to those that one person can combine, so an answer never
    // covers clashing days.
    const days = ticked(shifts.filter(({ status }: Answer) => status === 'O')).map(({ id }) => id);
    const negotiations = oneOf([days, days, some(days)]);
    if (negotiations.length) yield [`candjob/${verb.toLowerCase()}offer`, { negotiations }];
  }
  for (const { id: autobackupdayid } of await ask(who, 'candidateAutoBackupContractsFRGetOpen'))
    yield [`candidateAutoBackupContractsFR${verb}`, { autobackupdayid }];
}

async function* search({ ask, oneOf }: Life, who: number): ReturnType<Page> {
  const invites: Answer[] = await ask(who, 'candidateInvitesBEGetInvites');
  // Freelance invites have their own page and requests, so they are filtered out before one invite
  // is picked.
  const invite = oneOf(invites.filter(({ vacancyType }) => vacancyType !== 'FixedFreelance'));
  if (!invite) return;
  const { jobDetails: job } = await ask(who, 'candjob/getjobdetails', { negotiationid: invite.id });
  const days = ticked(job.shifts.filter(({ status }: Answer) => !status));
  // Accepting at once sends the whole shift records along with their shift ids, while showing
  // interest below sends only the negotiation ids.
  const vacancydetail = { negotiations: days, shifts: days.map(({ shift }) => ({ id: shift })) };
  if (job.isInstantContract) yield ['candjob/acceptinstantcontractvacancy', { vacancydetail }];
  else
    yield [
      `candjob/${oneOf(['showinterest', 'showinterest', 'notinterested'])}`,
      { negotiations: days.map(({ id }) => id) },
    ];
}

async function* ownWork(life: Life, who: number): ReturnType<Page> {
  // Life.ask adds a period by itself only for names found in endpoints; written out here, it goes
  // along in either case.
  const period = { from: '2026-03-01', to: '2026-04-30' };
  const { results } = await life.ask(who, 'candjob/hiresbydate', period);
  // The rest of each result is passed on as hours, so it must still hold the date and the parts
  // that isAhead reads.
  for (const { id: negotiationid, status, ...hours } of results)
    if (status === 'A' && life.isAhead(hours) && life.chance(0.1))
      yield ['candjob/cancelcontract', { negotiationid, cancelationdetails: '' }];
}

export const companyPages: readonly Page[] = [companyTodos, jobAndItsPeople, calendar, newWork];
export const candidatePages: readonly Page[] = [clock, candidateTodos, search, ownWork];
