import { TestBed } from '@angular/core/testing';
import { CandidateStatute } from '#core/common/work/candidate-kinds';
import { InviteWhy } from '#core/common/work/invite-why';
import { JobType } from '#core/common/work/job-kinds';
import { NegoStatus } from '#core/common/work/nego-status';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { OfferQuestions } from '#customer/shared/applicant/offer-questions';
import { InterviewMeetingService } from '#domain/meetings/interview-meeting-service';
import { type Answer, openSandbox } from './testing/ask';
import { serviceFor } from './testing/open-app';
import { plans, start } from './world/first-jobs';
import { bring } from './world/history';
import { termsOf, type Job, type Negotiation } from './world/jobs';
import { netPerHour } from './world/pay';
import { cancel, searchAgain } from './world/work/changes';
import { settleFrozen } from './world/work/frozen-offers';
import { invite, show } from './world/work/offers';
import { searchStandIn, takeOver } from './world/work/stand-ins';

const [emma, karim, lotte, ines, sofie] = [1001, 1002, 1009, 1010, 2001];
const { Accepted, CancelledByCandidate, Declined, Frozen, Interested, NotInterested, Offered, Rejected, TooLate } =
  NegoStatus;

const { sandbox, ask } = await openSandbox('2026-03-09T08:00');

/** A company changes its plans, and both sides are asked what holds. */
describe('planned days', () => {
  let job: Job;
  beforeEach(() => {
    const { world } = sandbox;
    job = start(world, world.customer(sofie), 'Interim', { ...plans[0], days: [2, 4] }, 0);
    for (const shift of job.shifts) shift.nr = 1;
  });

  const inJob = (person: number, status: NegoStatus, days = job.shifts): Negotiation[] =>
    bring(sandbox.world, job, sandbox.world.candidate(person), status, status === Accepted ? 'S' : undefined, days);
  const move = ({ id, parts, nr }: Job['shifts'][number], at: string) =>
    ask(sofie, 'CustShift/editshift', { shift: { id, parts, nr, at } });
  const asSofieSees = async (): Promise<Answer> => (await ask(sofie, 'CustJob/getfull', { id: job.id })).job;
  const datesOf = ({ shifts }: Answer): string[] => shifts.map(({ at }: Answer) => at);

  it('stay where somebody has accepted them', async () => {
    const [wednesday] = job.shifts;
    inJob(emma, Accepted, [wednesday]);
    await expect(move(wednesday, '2026-03-16')).rejects.toThrow('geaccepteerd');
    await expect(ask(sofie, 'CustJob/cancelshift', { shift: wednesday.id })).rejects.toThrow('geaccepteerd');
    await move(wednesday, wednesday.at);
    expect(datesOf(await asSofieSees())).toEqual(['2026-03-11', '2026-03-13']);
  });

  it('stand in order for both when one is moved past another, also in an offer that is sent again', async () => {
    const [wednesday] = job.shifts;
    const [offer] = inJob(emma, Offered);
    const [late] = inJob(karim, TooLate);
    await move(wednesday, '2026-03-16');
    const { jobDetails } = await ask(emma, 'candjob/getjobdetails', { negotiationid: offer.id });
    const days = ['2026-03-13', '2026-03-16'];
    expect([datesOf(await asSofieSees()), datesOf(jobDetails)]).toEqual([days, days]);
    await ask(sofie, 'CustJob/resendoffer', { negoIds: [late.id] });
    expect(late.terms?.at).toBe('2026-03-16');

    const shift = { at: '2026-03-17', parts: wednesday.parts };
    await ask(sofie, 'CustJob/editnego', { negotiation: offer.id, shift });
    expect([wednesday.at, late.terms?.at], 'the offer takes its shift along').toEqual(['2026-03-17', '2026-03-17']);
  });

  it('take no hours that have begun, and none that overlap, from the plan to the pay', async () => {
    const [wednesday] = job.shifts;
    const [agreed] = inJob(emma, Accepted, [wednesday]);
    const { id: negotiation, shift } = agreed;
    sandbox.clock.stopAt('2026-03-11T07:00');
    const early = [{ start: 360, stop: 900 }];
    const twice = [
      { start: 600, stop: 840 },
      { start: 780, stop: 1020 },
    ];
    const plan = (parts: object) => ask(sofie, 'CustShift/editshift', { shift: { ...shift, parts } });
    const change = (parts: object) => ask(sofie, 'CustJob/editnego', { negotiation, shift: { at: shift.at, parts } });
    for (const edit of [plan, change]) {
      await expect(edit(early)).rejects.toThrow('toekomst');
      await expect(edit(twice)).rejects.toThrow('overlap');
    }
    sandbox.clock.stopAt('2026-03-11T20:00');
    const hire = { id: negotiation, negotiation, newparts: twice };
    await expect(ask(emma, 'candjob/clockinout', { hire })).rejects.toThrow('overlap');
    await expect(ask(sofie, 'payment/endshift', { hire: { negotiation, status: 'E', parts: twice } })).rejects.toThrow(
      'overlap',
    );
  });

  it.each(['the whole day', 'one offer'])('reach those with an offer when the hours of %s change', async (what) => {
    const [wednesday] = job.shifts;
    const [offer] = inJob(emma, Offered, [wednesday]);
    const shift = { ...wednesday, parts: [{ start: 360, stop: 600 }] };
    if (what === 'one offer') await ask(sofie, 'CustJob/editnego', { negotiation: offer.id, shift });
    else await ask(sofie, 'CustShift/editshift', { shift });
    const { results } = await ask(emma, 'notification/getNotifications');
    expect(results[0]).toMatchObject({ type: 'jobchanged', message: expect.stringContaining('06:00') });
    expect(offer.answerBy, 'nobody accepts what has begun').toEqual(new Date('2026-03-11T06:00'));
  });

  it.each(['falls away', 'is filled'])('raise no question about who has cancelled once the day %s', async (what) => {
    const [wednesday] = job.shifts;
    cancel(sandbox.world, inJob(emma, Accepted, [wednesday]), 'Ill');
    const questions = async () => {
      const { jobcanceled } = await ask(sofie, 'CustJob/gettodolistjobs');
      return jobcanceled.filter((one: Answer) => one.job === job.id).length;
    };
    expect(await questions()).toBe(1);
    if (what === 'falls away') await ask(sofie, 'CustJob/cancelshift', { shift: wednesday.id });
    else await ask(karim, 'candjob/acceptoffer', { negotiations: [inJob(karim, Offered, [wednesday])[0].id] });
    expect(await questions()).toBe(0);
  });

  it('are offered for the hours that the offer brings', async () => {
    const { world } = sandbox;
    const [{ at }] = job.shifts;
    inJob(emma, Accepted);
    const shifts = [{ at, nr: 1, parts: [{ start: 0, stop: 0 }] }];
    const open = world.jobs.create({ ...job, type: JobType.Availability, shifts });
    const [wish] = bring(world, open, world.candidate(emma), Interested);
    const applications = await ask(emma, 'candidateApplicationsBEGetOpenApplications', { candidateid: emma });
    const hourly = { vacancyType: 'LegacyAvailabilityVacancy', nett: netPerHour(termsOf(wish)) };
    expect(applications.find(({ id }: Answer) => id === wish.id)).toMatchObject(hourly);
    const offer = (start: number, stop: number) => {
      const availabilityshifts = [{ at, nr: 1, parts: [{ start, stop }] }];
      return ask(sofie, 'payment/blockpaymentavailability', { negotiations: [{ id: wish.id }], availabilityshifts });
    };
    await expect(offer(960, 1200), 'she works until 17:00').rejects.toThrow('werkt dan al');
    await offer(1020, 1200);
    expect(wish).toMatchObject({ status: Offered, terms: { parts: [{ start: 1020, stop: 1200 }] } });
  });

  it('say on which of them somebody works elsewhere, before an offer, with it and after', async () => {
    const { world } = sandbox;
    const [wednesday] = job.shifts;
    const applied = inJob(emma, Interested);
    const elsewhere = world.jobs.create({ ...job, shifts: [{ ...wednesday }] });
    bring(world, elsewhere, world.candidate(emma), Accepted);

    const { results } = await ask(sofie, 'CustJob/jobcandsv2', { id: job.id });
    const questions = await serviceFor(sandbox, sofie, OfferQuestions);
    const alertOk = vi.fn();
    Object.assign(TestBed.inject(BrxAlertService), { alertOk });
    expect(await questions.areFree(results[0].shifts)).toBe(false);
    expect(alertOk).toHaveBeenCalledWith(expect.objectContaining({ header: expect.stringMatching(/^\D+11\D+$/) }));

    const negotiations = applied.map(({ id }) => ({ id }));
    await expect(ask(sofie, 'payment/blockpayment', { negotiations, availabilityshifts: [] })).rejects.toMatchObject({
      message: '11/3 – Deze persoon werkt dan al.',
      content: { notAvailable: [{ candidate: emma, at: '2026-03-11' }] },
    });
    applied[1].status = NotInterested;
    const offer = ask(sofie, 'payment/blockpayment', { negotiations, availabilityshifts: [] });
    await expect(offer, 'she has taken it back').rejects.toThrow('13/3 – Dit is');
    for (const nego of applied) nego.status = Offered;
    const accept = ask(emma, 'candjob/acceptoffer', { negotiations: applied.map(({ id }) => id) });
    await expect(accept).rejects.toThrow('11/3 – Je werkt');
  });

  it('need two people for two shifts at the same time', async () => {
    const [wednesday, friday] = job.shifts;
    await move(friday, wednesday.at);
    const negotiations = inJob(emma, Interested).map(({ id }) => ({ id }));
    const offer = (chosen: object) =>
      ask(sofie, 'payment/blockpayment', { negotiations: chosen, availabilityshifts: [] });
    await expect(offer(negotiations)).rejects.toThrow('werkt dan al');
    await offer(negotiations.slice(1));
    const both = inJob(karim, Offered).map(({ id }) => id);
    await expect(ask(karim, 'candjob/acceptoffer', { negotiations: both })).rejects.toThrow();
    await ask(karim, 'candjob/acceptoffer', { negotiations: both.slice(0, 1) });
  });

  it('are paid to flexi-jobbers like to everybody where there are no flexi-jobs', async () => {
    const { world } = sandbox;
    const { Flex, Normal, Student } = CandidateStatute;
    const work = { ...job, details: { rgphnormal: 17, rgphstudent: 14, rgphflex: 19 } };
    const wageWith = (...statutes: CandidateStatute[]) => {
      const invited = invite(world, world.jobs.create({ ...work, statutes }));
      const own = invited.find(({ candidate }) => candidate.id === karim);
      return own && termsOf(own).wage;
    };
    expect([wageWith(Normal, Flex), wageWith(Normal, Student), wageWith(Student)]).toEqual([19, 17, undefined]);
  });

  it('share a card only where place and work status are the same', async () => {
    const { world } = sandbox;
    const { Flex, Normal } = CandidateStatute;
    const elsewhere = { address: { ...job.address, city: 'Mechelen' } };
    const jobs = [{ statutes: [Normal, Flex] }, { statutes: [Normal] }, elsewhere].map((other) =>
      world.jobs.create({ ...job, ...other }),
    );
    for (const one of jobs) show(world, one, world.candidate(karim), InviteWhy.search);
    const cards: Answer[] = await ask(karim, 'candidateInvitesBEGetGroupedInvites', { candidateid: karim });
    const cardOf = ({ id }: Job) => cards.find(({ invites }) => invites.some((one: Answer) => one.vacancyId === id));
    expect(jobs.map(cardOf).map(({ city, workStatute }) => [city, workStatute])).toEqual([
      ['Leuven', 'Flexi'],
      ['Leuven', undefined],
      ['Mechelen', 'Flexi'],
    ]);
  });

  it.each(['has passed', 'is full', 'was given up'])('can be wanted while one of them %s', async (what) => {
    const { clock, world } = sandbox;
    const [wednesday, friday] = job.shifts;
    const [invite] = show(world, job, world.candidate(emma), InviteWhy.search);
    if (what === 'has passed') clock.stopAt('2026-03-12T08:00');
    else if (what === 'is full') inJob(karim, Accepted, [wednesday]);
    else wednesday.isGivenUp = true;
    const { result } = await ask(emma, 'candjob/vacancydetails', { inviteId: invite.id });
    expect(datesOf(result)).toEqual([friday.at]);
    await ask(emma, 'candjob/showinterest', { negotiations: result.shifts.map(({ id }: Answer) => id) });
  });

  it.each([
    ['alone', false, [Rejected, Accepted]],
    ['with the others where nobody may take less', true, [Rejected, Rejected]],
  ])('that wait for a certificate are lost %s when one is full', (_, mustAcceptAllDays, states) => {
    const { world } = sandbox;
    job.mustAcceptAllDays = mustAcceptAllDays;
    const days = inJob(emma, Frozen);
    inJob(karim, Accepted, job.shifts.slice(0, 1));
    world.notifications.length = 0;
    settleFrozen(world, world.candidate(emma));
    expect(days.map(({ status }) => status)).toEqual(states);
    expect(world.notifications.filter(({ type }) => type === 'rejectedshiftfilled')).toHaveLength(1);
  });

  it.each([TooLate, Declined, Rejected, NotInterested])(
    'are offered to nobody any more once they are gone, whatever was said before: %s',
    async (status) => {
      const [wednesday, friday] = inJob(karim, status);
      const offer = ({ id }: Negotiation) => ask(sofie, 'CustJob/resendoffer', { negoIds: [id] });
      await ask(sofie, 'CustJob/cancelshift', { shift: wednesday.shift.id });
      await expect(offer(wednesday)).rejects.toThrow('veranderd');
      await ask(sofie, 'CustJob/softdeletejob', { jobId: job.id });
      await expect(offer(friday)).rejects.toThrow('veranderd');
    },
  );

  it('go with their job unless somebody still thinks about it', async () => {
    inJob(emma, Declined);
    const offers = inJob(karim, Offered);
    const remove = () => ask(sofie, 'CustJob/softdeletejob', { jobId: job.id });
    await expect(remove()).rejects.toThrow('aanbiedingen');
    await ask(sofie, 'CustJob/revokeoffer', { negoId: offers.map(({ id }) => id) });
    await remove();
  });

  it.each(['workPermit', 'residencePermit', 'idCard'] as const)(
    'go to nobody whose %s runs out before',
    async (kind) => {
      const dossier = sandbox.world.dossiers.candidate(emma);
      const [expiresAt, expiryDate] = ['2026-03-12', '2026-03-12'];
      const document = { front: null, back: null };
      Object.assign(dossier, { [kind]: { ...dossier[kind], isRequired: true, document, expiresAt, expiryDate } });
      const [wednesday, friday] = inJob(emma, Offered);
      const accept = (...days: Negotiation[]) =>
        ask(emma, 'candjob/acceptoffer', { negotiations: days.map(({ id }) => id) });
      await expect(accept(wednesday, friday)).rejects.toThrow(/^13\/3 – .*verlopen/);
      await expect(accept(friday)).rejects.toThrow('verlopen');
      await accept(wednesday);
      sandbox.clock.stopAt('2026-03-13T08:00');
      const { interim } = await ask(emma, 'candidatesProfileGetProfileStatus', { id: emma });
      expect(interim.contractReady).toBe(false);
    },
  );

  it('go to nobody who wants other work', async () => {
    const [{ id }] = inJob(emma, Offered);
    sandbox.world.candidate(emma).intentions = ['Freelance'];
    await expect(ask(emma, 'candjob/acceptoffer', { negotiations: [id] })).rejects.toThrow('dit soort werk');
  });

  it('end the offers for a place that the company takes away', async () => {
    const [wednesday] = job.shifts;
    wednesday.nr = 2;
    inJob(karim, Accepted, [wednesday]);
    const [offer] = inJob(emma, Offered, [wednesday]);
    await ask(sofie, 'CustShift/editshift', { shift: { ...wednesday, nr: 1 } });
    expect(offer.status).toBe(Rejected);
    expect((await ask(emma, 'candjob/todolist')).nondirectnonjobdayoffers).not.toContainEqual(
      expect.objectContaining({ negotiation: offer.id }),
    );
  });

  it('look for people only where the company wants somebody', async () => {
    const [day] = inJob(emma, Accepted);
    const looking = async () => {
      const { shifts } = await asSofieSees();
      return shifts.map((one: Answer) => [one.status, one.caninvitenonfavs]);
    };
    const [full, sought, not] = [
      ['V', false],
      ['S', true],
      ['N', false],
    ];
    expect(await looking()).toEqual([full, full]);
    await ask(sofie, 'CustJob/inviteall', { id: job.id });
    expect(sandbox.world.jobs.negotiations.filter((nego) => nego.job === job && !nego.status)).toEqual([]);

    job.isForAll = false;
    cancel(sandbox.world, [day], 'Ill');
    expect(await looking()).toEqual([sought, full]);
    const [{ notifications }] = (await ask(sofie, 'CustJob/gettodolistjobs')).jobcanceled;
    const answer = (searchAgain: string) =>
      ask(sofie, 'CustJob/todoresponsejobcanceled', { notifications, searchAgain });
    await answer('N');
    expect([await looking(), job.isOpen], 'the other day is as it was').toEqual([[not, full], true]);
    const list = await ask(sofie, 'customerVacanciesGetVacancies', { customerid: sofie });
    const { shifts: listed } = list.find(({ id }: Answer) => id === job.id);
    expect(listed.map(({ isGivenUp }: Answer) => Boolean(isGivenUp))).toEqual([true, false]);
    const [unasked] = show(sandbox.world, job, sandbox.world.candidate(karim), InviteWhy.search, job.shifts);
    await expect(ask(karim, 'candjob/showinterest', { negotiations: [unasked.id] })).rejects.toThrow(
      'cherche plus personne',
    );
    await answer('Y');
    expect(await looking(), 'all have heard of it').toEqual([['S', false], full]);

    sandbox.clock.stopAt('2026-03-12T08:00');
    expect(await looking(), 'the day is over').toEqual([not, full]);
    const { shifts } = await ask(sofie, 'CustJob/shiftsoverview', { year: 2026, month: 2 });
    expect(shifts.map(({ date }: Answer) => date)).not.toContain('2026-03-11');
  });

  /** What the company is asked first, with its answer. Others may act before it. */
  async function offerTo(person: number, value: string, meanwhile?: () => void): Promise<boolean> {
    const { results } = await ask(sofie, 'CustJob/jobcandsv2', { id: job.id });
    const { shifts } = results.find(({ id }: Answer) => id === person);
    const questions = await serviceFor(sandbox, sofie, OfferQuestions);
    const alerts = { alertP: () => Promise.resolve({ value }), isSure: () => Promise.resolve(value === 'OK') };
    Object.assign(TestBed.inject(BrxAlertService), alerts);
    meanwhile?.();
    return questions.acceptsFullShifts(shifts);
  }

  it.each([
    ['offered', Offered, 'sameasfav', 2],
    ['offered', Offered, 'fillfaster', 1],
    ['taken', Accepted, 'OK', 2],
    ['taken', Accepted, 'NOK', 1],
  ] as const)('keep their hours when a place that is %s gets another: %s, %s', async (_, status, value, places) => {
    const [wednesday] = job.shifts;
    const { parts } = wednesday;
    inJob(emma, status, [wednesday]);
    const [applicant] = inJob(karim, Interested, [wednesday]);
    applicant.terms = { ...termsOf(applicant), parts: [{ start: 600, stop: 900 }] };
    expect(await offerTo(karim, value)).toBe(value !== 'NOK');
    expect(wednesday).toMatchObject({ parts, nr: places });
  });

  it('keep their places when people leave while a company asks for one more', async () => {
    const [wednesday] = job.shifts;
    wednesday.nr = 3;
    const offers = [emma, lotte, ines].flatMap((id) => inJob(id, Offered, [wednesday]));
    inJob(karim, Interested, [wednesday]);
    const leave = () => void offers.slice(1).forEach((offer) => (offer.status = Declined));
    expect(await offerTo(karim, 'sameasfav', leave)).toBe(true);
    expect(wednesday.nr).toBe(3);
  });

  it('can be called off until they begin, and only once', async () => {
    const [{ id: negotiationId }, friday] = inJob(emma, Accepted);
    sandbox.clock.stopAt('2026-03-11T12:00');
    const left = async (): Promise<number[]> =>
      (await ask(sofie, 'CustJob/getemploymentshiftstocancel', { negotiationId })).results.map(
        ({ negotiation }: Answer) => negotiation,
      );
    expect(await left()).toEqual([friday.id]);
    await ask(sofie, 'CustJob/cancelnegos', { negotiationIds: await left(), reason: 'Closed' });
    expect(await left()).toEqual([]);
  });

  it('that have begun are refused in the Dutch of each country', async () => {
    const { world, clock } = sandbox;
    const companies = [sofie, 2002];
    const days = companies.map((id) => {
      const begun = start(world, world.customer(id), 'Interim', { ...plans[0], days: [0] }, 0);
      return bring(world, begun, world.candidate(emma), Accepted)[0].id;
    });
    clock.stopAt('2026-03-09T23:00');
    const refused = companies.map((id, place) =>
      ask(id, 'CustJob/cancelnegos', { negotiationIds: [days[place]], reason: 'Closed' }).catch(String),
    );
    expect(await Promise.all(refused)).toEqual(
      ['Deze job', 'Deze klus'].map((what) => `Error: ${what} is al begonnen.`),
    );
  });

  it('need one person fewer when nobody is to come instead', async () => {
    const [wednesday] = job.shifts;
    wednesday.nr = 3;
    inJob(karim, Accepted, [wednesday]);
    const [offer] = inJob(ines, Offered, [wednesday]);
    const [away] = inJob(emma, CancelledByCandidate, [wednesday]);
    const wantedAfter = async (whom: 'Y' | 'N') => {
      searchAgain(sandbox.world, [away], whom);
      return (await asSofieSees()).shifts[0].wanted;
    };
    expect([await wantedAfter('N'), offer.status]).toEqual([2, Offered]);
    expect([await wantedAfter('N'), await wantedAfter('Y')], 'it is said once').toEqual([2, 3]);
    wednesday.nr = 2;
    expect([await wantedAfter('N'), offer.status], 'the place is offered to her').toEqual([2, Offered]);
  });

  it('look for nobody in place of whom the company has called off, but for all others who can’t come', async () => {
    const [wednesday] = job.shifts;
    wednesday.nr = 3;
    const [off] = inJob(karim, Accepted, [wednesday]);
    const away = [emma, ines].flatMap((person) => inJob(person, Accepted, [wednesday]));
    await ask(sofie, 'CustJob/cancelnego', { negotiation: off.id, reason: 'Rain' });
    await ask(karim, 'candjob/respondcancelnego', { negotiation: off.id, response: 'A' });
    expect((await asSofieSees()).shifts[0].status).toBe('N');
    cancel(sandbox.world, away, 'Ill');
    for (const one of away) searchAgain(sandbox.world, [one], 'Y');
    expect((await asSofieSees()).shifts[0]).toMatchObject({ status: 'S', wanted: 2 });
  });

  it('look for people again when somebody cancels who came after all', async () => {
    const [wednesday] = job.shifts;
    for (const [person, whom] of [
      [emma, 'N'],
      [karim, 'Y'],
    ] as const)
      searchAgain(sandbox.world, inJob(person, CancelledByCandidate, [wednesday]), whom);
    expect((await asSofieSees()).shifts[0].status).toBe('S');
  });

  it('go to favourites alone where the company wants that', () => {
    const { world } = sandbox;
    const member = { origin: null, labelIds: [] };
    world.dossiers.customer(sofie).pool = [
      { ...member, candidateId: karim, type: 'Favorite' },
      { ...member, candidateId: lotte, type: 'Potential' },
    ];
    searchAgain(world, inJob(emma, CancelledByCandidate), 'F');
    const asked = world.jobs.negotiations.filter((nego) => nego.job === job && !nego.status);
    expect(new Set(asked.map(({ candidate }) => candidate.id))).toEqual(new Set([karim]));
  });

  it('go to nobody who works then already when a colleague is ill', () => {
    const [wednesday] = job.shifts;
    inJob(karim, Accepted, [wednesday]);
    wednesday.nr = 2;
    const other = start(sandbox.world, sandbox.world.customer(sofie), 'Interim', { ...plans[0], days: [2] }, 0);
    const [ill] = bring(sandbox.world, other, sandbox.world.candidate(emma), CancelledByCandidate);
    searchAgain(sandbox.world, [ill], 'Y');
    const asked = sandbox.world.jobs.ofShift(ill.shift).map(({ candidate }) => candidate.id);
    expect([asked.includes(karim), asked.includes(lotte)]).toEqual([false, true]);
  });

  it('are promised as a contract only if none of them needs an answer', async () => {
    const preferences = { link: emma, type: 'F', sendinstantcontract: 'Y' };
    await ask(sofie, 'customer/savefavoritedetail', preferences);
    inJob(emma, Interested);
    const interview = { job: job.id, candidates: [emma], at: '2026-03-10', start: 600, end: 660, sameloc: true };
    await ask(sofie, 'Meeting/createmeeting', { interview });
    const meetingdetailid = sandbox.world.jobs.meetings.at(-1)!.id;
    const promise = async () => {
      const [applicant] = (await ask(sofie, 'CustJob/jobcandsv2', { id: job.id })).results;
      const { meetingdetails } = await ask(sofie, 'Meeting/meetingdetailfromdtlid', { meetingdetailid });
      return applicant.sendinstantcontract + meetingdetails.sendinstantcontract;
    };
    expect(await promise()).toBe('YY');
    bring(sandbox.world, { ...job }, sandbox.world.candidate(emma), Accepted, 'S', job.shifts.slice(1));
    expect(await promise(), 'she works elsewhere on Friday').toBe('NN');
  });

  it('stay open to an applicant who has a new interview meanwhile', async () => {
    const [application] = inJob(emma, Interested);
    const interview = { job: job.id, candidates: [emma], at: '2026-03-10', start: 600, end: 660, sameloc: true };
    await ask(sofie, 'Meeting/createmeeting', { interview });
    const meetingdetailid = sandbox.world.jobs.meetings.at(-1)!.id;
    await ask(emma, 'Meeting/acceptdeclinemeeting', { meetingdetailid, status: 'D', reason: 'Exam' });
    const { notification } = (await ask(sofie, 'CustJob/gettodolistjobs')).meetingdeclined.at(-1);
    const [meetingdetail] = (await ask(sofie, 'Meeting/tododatameetingdeclined', { notification })).data;
    await ask(sofie, 'Meeting/createmeeting', { interview: { ...interview, start: 900, end: 960 } });
    const reject = ask(sofie, 'Meeting/sendtodoresponsemeetingdeclined', { meetingdetail, action: 'R' });
    await expect(reject).rejects.toThrow('veranderd');
    expect(application.status).toBe(Interested);

    const meetings = await serviceFor(sandbox, sofie, InterviewMeetingService);
    sandbox.disturb('Meeting/sendtodoresponsemeetingdeclined', { status: 500 });
    await expect(meetings.sendTodoResponseMeetingDeclined(meetingdetail, 'R'), 'is not done').rejects.toThrow();
  });

  it('count people, not the days that they want', async () => {
    for (const person of [emma, ines]) inJob(person, Interested);
    inJob(karim, Offered);
    expect(await asSofieSees()).toMatchObject({ interested: 2, offered: 1, interacted: 3, wanted: 2 });
  });

  it('have no stand-in any more who can’t come either', async () => {
    const { world } = sandbox;
    world.dossiers.customer(sofie).hasAutoBackup = true;
    for (const one of [emma, karim]) world.dossiers.candidate(one).hasAutoBackup = true;
    const [day] = inJob(emma, CancelledByCandidate, job.shifts.slice(1));
    searchStandIn(world, day);
    const search = world.jobs.autoBackups.at(-1)!;
    takeOver(world, search, world.candidate(karim));
    const told = () =>
      ask(sofie, 'customerAutoBackupContractsBEGet', { customerid: sofie, autobackupdayid: search.id });
    expect(await told()).toMatchObject({ status: 'Filled', replacement: { candidateId: karim } });
    cancel(world, [search.replacement!], 'Ill, too');
    expect(await told()).toMatchObject({ status: 'Expired', originalCandidateId: karim });
    const next = world.jobs.autoBackups.at(-1)!;
    next.status = 'Active';
    await ask(sofie, 'customerAutoBackupContractsBEClose', { customerid: sofie, autobackupdayid: search.id });
    expect(next.status, 'the company wants nobody else either').toBe('Closed');
  });

  it('have no stand-in for a day that has moved since', async () => {
    const { world } = sandbox;
    world.dossiers.customer(sofie).hasAutoBackup = true;
    world.dossiers.candidate(karim).hasAutoBackup = true;
    const [wednesday] = job.shifts;
    const [day] = inJob(emma, CancelledByCandidate, [wednesday]);
    searchStandIn(world, day);
    const search = world.jobs.autoBackups.at(-1)!;
    await move(wednesday, '2026-03-16');
    expect(() => takeOver(world, search, world.candidate(karim))).toThrow('faster');
    expect(day.cancellation?.isSettled, 'the company says how to go on').toBe(false);
  });

  it('bring favourites, also from among those who were possible before', async () => {
    const { world } = sandbox;
    const dossier = world.dossiers.customer(sofie);
    dossier.pool = [{ candidateId: karim, type: 'Potential', origin: 'Potential', labelIds: [2] }];
    const [visit] = inJob(karim, Accepted, job.shifts.slice(0, 1));
    sandbox.clock.stopAt('2026-03-11T20:00');
    const given = { candid: karim, negoid: visit.id, addtofavorite: true, labeltoadd: 'Met on Wednesday' };
    await ask(sofie, 'CustJobDay/markpresent', given);
    const label = dossier.labels.at(-1)!;
    expect(label.name).toBe('Met on Wednesday');
    expect(dossier.pool).toMatchObject([{ candidateId: karim, type: 'Favorite', labelIds: [2, label.id] }]);
  });
});
