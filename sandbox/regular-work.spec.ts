import { addDays, parseISO } from 'date-fns';
import type { ShiftPart } from '#core/common/dates/shift-timing';
import { AvailabilityState } from '#core/common/work/candidate-kinds';
import { NegoStatus } from '#core/common/work/nego-status';
import { type Answer, openSandbox } from './testing/ask';
import { bring } from './world/history';

const [emma, karim, camille, sofie, nadia] = [1001, 1002, 1003, 2001, 2003];

const { sandbox, ask } = await openSandbox('2026-03-07T10:00');

describe('regular work', () => {
  const day = {
    parts: [
      { start: 540, stop: 750 },
      { start: 780, stop: 1050 },
    ],
    hasBreak: true,
  };

  /** At Sofie's café on three days a week, from a Tuesday to a Tuesday. */
  function offerFor(candidates: readonly number[], more: object = {}) {
    const { company } = sandbox.world.customer(sofie);
    const work = {
      title: 'Lunch team',
      description: 'Always the same tables',
      customerSubfunctionId: company.subfunctions[0].id,
      address: { id: company.locations[0].id },
      allowedStatutes: [{ statute: 'Student' }, { statute: 'Flex' }],
      from: '2026-03-10',
      to: '2026-04-07',
      roster: { type: 'fixed', monday: day, tuesday: day, thursday: day },
      ...more,
    };
    return { customerid: sofie, customerBlanketContractsFRCreateRequest: { ...work, candidateIds: candidates } };
  }

  async function accept(candidate: number): Promise<number> {
    const [{ id }] = await ask(candidate, 'candidateBlanketContractsFRFindOffersByCandidate', {
      candidateid: candidate,
    });
    await ask(candidate, 'candidateBlanketContractsFRAcceptContract', { candidateid: candidate, id });
    return id;
  }

  async function plan(id: number, yearweek: number, days: object): Promise<void> {
    const given = { customerBlanketContractPlanningsCreatePlanningRequest: days };
    await ask(sofie, 'customerBlanketContractPlanningsCreatePlanning', { customerid: sofie, id, yearweek, ...given });
  }

  /** The days of this work as somebody reads them, with what they bring. */
  async function daysOf(candidate: number): Promise<Answer[]> {
    const { results } = await ask(candidate, 'candjob/hiresbydate', { from: '2026-03-09', to: '2026-05-01' });
    return results.filter(({ job }: Answer) => job === sandbox.world.jobs.list.at(-1)!.id);
  }

  /** What the platform has said of regular work since then. */
  async function told(person: number, since: string): Promise<string[]> {
    await ask(person, 'notification/getNumberUnseen');
    return sandbox.world.notifications
      .filter((one) => one.person.id === person && one.sent >= new Date(since) && one.type.startsWith('blanket'))
      .map(({ type, message }) => `${type} · ${message.split(' · ').at(-1)}`);
  }

  it('brings both sides the same days and amounts for five weeks', async () => {
    const { clock } = sandbox;
    await ask(sofie, 'customer/savefavoritedetail', { link: emma, type: 'F', rgph: 20, extratransportfee: 5 });
    const [{ feePerWeek }] = await ask(sofie, 'customerBlanketContractsFRGetPricing', offerFor([emma]));
    expect(feePerWeek).toBe(3 * 317);
    await ask(sofie, 'customerBlanketContractsFRCreate', offerFor([emma]));
    const contract = await accept(emma);
    // What is agreed from now on doesn't change the contract, and its place stays when the company moves.
    await ask(sofie, 'customer/savefavoritedetail', { link: emma, type: 'F', rgph: 25 });
    const moved = { street: 'Korenmarkt', number: '1', zipcode: '9000', city: 'Gent', country: 'BE' };
    const [{ id: worklocationid, city }] = sandbox.world.customer(sofie).company.locations;
    const place = { customerid: sofie, worklocationid, customerLocationRequest: moved };
    await ask(sofie, 'customerLocationsUpdateWorkLocation', place);
    const signed = { candidateid: emma, id: contract };
    expect((await ask(emma, 'candidateBlanketContractsFRGetById', signed)).address).toMatchObject({ city });

    const bills: unknown[] = [];
    const work = async (candidate: number, at: string, parts: readonly ShiftPart[] = day.parts) => {
      clock.stopAt(`${at}T19:00`);
      const { id: negotiation, nett, job } = (await daysOf(candidate)).find((one) => one.at === at);
      const { shifts } = await ask(sofie, 'CustJob/shiftsfordate', { date: at, offset: 0, offsetmeeting: 0 });
      const { candidates } = shifts.find((one: Answer) => one.job === job);
      expect(candidates).toContainEqual(expect.objectContaining({ id: candidate, parts }));
      const { gross } = (await ask(sofie, 'CustJob/shiftforfeedback', { negotiation })).shift;
      await ask(sofie, 'payment/endshift', { hire: { negotiation, status: 'E', parts } });
      const { invoices } = await ask(sofie, 'customer/invoices');
      bills.push([at, gross, invoices.at(-1).remainingamount, nett]);
    };

    // The first week begins before anybody has planned it.
    clock.stopAt('2026-03-09T07:00');
    expect(await told(emma, '2026-03-09')).toEqual(['blanketplanningcreated · dinsdag 10 maart']);
    expect(await told(sofie, '2026-03-09')).toEqual(['blanketplanningcreated · dinsdag 10 maart']);
    await work(emma, '2026-03-10');
    await work(emma, '2026-03-12');

    // In the second she is ill on Tuesday, and Karim comes for the wage of the job.
    await plan(contract, 202612, { monday: day, tuesday: day });
    await work(emma, '2026-03-16');
    const ill = (await daysOf(emma)).find(({ at }) => at === '2026-03-17');
    await ask(emma, 'candjob/cancelcontract', { cancelationdetails: 'Ziek', negotiationid: ill.id });
    const { notifications } = (await ask(sofie, 'CustJob/gettodolistjobs')).jobcanceled.at(-1);
    await ask(sofie, 'CustJob/todoresponsejobcanceled', { notifications, searchAgain: 'Y' });
    const invites: Answer[] = await ask(karim, 'candidateInvitesBEGetInvites', { candidateid: karim });
    const { id: invite, days } = invites.find(({ vacancyId }) => vacancyId === ill.job);
    expect(days).toMatchObject([{ at: '2026-03-17' }]);
    await ask(karim, 'candjob/showinterest', { negotiations: [invite] });
    const { interested } = await ask(sofie, 'CustJob/gettodolistjobs');
    expect(interested).toContainEqual(
      expect.objectContaining({ job: ill.job, startdate: '2026-03-17', enddate: '2026-03-17' }),
    );
    await ask(sofie, 'payment/blockpayment', { negotiations: [{ id: invite }], availabilityshifts: [] });
    await ask(karim, 'candjob/acceptoffer', { negotiations: [invite] });
    await work(karim, '2026-03-17');

    // In the third she comes for a morning only.
    await plan(contract, 202613, { thursday: day });
    const { id: negotiation, at } = (await daysOf(emma)).at(-1);
    const morning = day.parts.slice(0, 1);
    await ask(sofie, 'CustJob/editnego', { negotiation, shift: { at, parts: morning } });
    await ask(emma, 'candjob/respondeditnego', { negotiation, response: 'A' });
    await work(emma, at, morning);

    // The fourth is free, and the fifth is the last. Its plan was forgotten.
    await plan(contract, 202614, {});
    expect(await told(emma, at)).toEqual(['blanketemptyplanningcreated · maandag 30 maart']);
    clock.stopAt('2026-04-03T12:00');
    expect(await told(sofie, '2026-04-03')).toEqual(['blanketcontractplanningreminder · maandag 6 april']);
    await work(emma, '2026-04-06');
    await work(emma, '2026-04-07');
    clock.stopAt('2026-05-01T12:00');
    expect((await daysOf(emma)).at(-1)).toMatchObject({ at: '2026-04-07' });
    for (const person of [emma, sofie])
      expect(await told(person, '2026-05-01')).toEqual([
        `blanketcontractexpired${person === emma ? 'candidate' : 'customer'} · dinsdag 7 april`,
      ]);

    expect(bills).toEqual([
      ['2026-03-10', 317, 317, 144.2],
      ['2026-03-12', 317, 317, 144.2],
      ['2026-03-16', 317, 317, 144.2],
      ['2026-03-17', 241.84, 241.84, 107.92],
      ['2026-03-26', 141.5, 141.5, 65.9],
      ['2026-04-06', 317, 317, 144.2],
      ['2026-04-07', 317, 317, 144.2],
    ]);
  });

  it('tells the company which agreed days aren’t possible', async () => {
    await ask(sofie, 'customerBlanketContractsFRCreate', offerFor([emma]));
    await accept(emma);
    const away = { id: 1, candidate: emma, from: 0, to: 1425, type: AvailabilityState.unavailable };
    const days = ['2026-03-17', '2026-03-23', '2026-03-24', '2026-03-26'];
    sandbox.world.availabilities = days.map((at) => ({ ...away, at }));
    const news = [];
    for (const monday of ['2026-03-09', '2026-03-16', '2026-03-23']) {
      sandbox.clock.stopAt(`${monday}T07:00`);
      news.push(await told(sofie, monday));
    }
    expect(news.slice(1)).toEqual([
      ['blanketplanningcreated · maandag 16 maart', 'blanketcontractautoplanningdeviated · dinsdag 17 maart'],
      ['blanketcontractautoplanningfailedorempty · maandag 23 maart'],
    ]);
  });

  it('leaves people their rest after a late evening elsewhere, whether or not the week is planned', async () => {
    const { world } = sandbox;
    world.availabilities = [];
    await ask(sofie, 'customerBlanketContractsFRCreate', offerFor([emma], { from: '2026-03-16' }));
    const id = await accept(emma);
    const [sunday, monday] = ['2026-03-15', '2026-03-16'];
    const shifts = [{ at: sunday, parts: [{ start: 1080, stop: 1380 }], nr: 1 }];
    bring(world, world.jobs.create({ ...world.jobs.list[0], shifts }), world.candidate(emma), NegoStatus.Accepted);

    const week = { customerid: sofie, id, yearweek: 202612 };
    const [first] = await ask(sofie, 'customerBlanketContractPlanningsGetAvailabilitiesForCandidates', week);
    expect(first).toMatchObject({ unavailable: 'Partial', unavailableParts: [{ start: 0, stop: 600 }] });
    await expect(plan(id, 202612, { monday: day })).rejects.toThrow('11 uur rust');
    sandbox.clock.stopAt(`${monday}T07:00`);
    expect(await told(sofie, monday)).toEqual([
      'blanketplanningcreated · dinsdag 17 maart',
      'blanketcontractautoplanningdeviated · maandag 16 maart',
    ]);
  });

  it('tells both sides of the days that are left of the first week', async () => {
    await ask(sofie, 'customerBlanketContractsFRCreate', offerFor([emma]));
    sandbox.clock.stopAt('2026-03-11T12:00');
    await accept(emma);
    expect(await told(emma, '2026-03-11')).toEqual(['blanketplanningcreated · donderdag 12 maart']);
    expect(await told(sofie, '2026-03-11')).toEqual([
      'blanketcontractofferaccepted · dinsdag 10 maart',
      'blanketplanningcreated · donderdag 12 maart',
    ]);
  });

  it('asks others for a day that is called off only once the company wants somebody', async () => {
    await ask(sofie, 'customerBlanketContractsFRCreate', offerFor([emma]));
    const contract = await accept(emma);
    await plan(contract, 202612, { monday: day, tuesday: day, thursday: day });
    const [monday, tuesday, thursday] = await daysOf(emma);
    // The company needs nobody on Monday, and hasn't said yet whom it wants on Tuesday.
    await ask(sofie, 'CustJob/cancelnego', { negotiation: monday.id, reason: 'Stil' });
    await ask(emma, 'candjob/respondcancelnego', { negotiation: monday.id, response: 'A' });
    for (const { id } of [tuesday, thursday])
      await ask(emma, 'candjob/cancelcontract', { cancelationdetails: 'Ziek', negotiationid: id });
    const { notifications } = (await ask(sofie, 'CustJob/gettodolistjobs')).jobcanceled.at(-1);
    await ask(sofie, 'CustJob/todoresponsejobcanceled', { notifications, searchAgain: 'Y' });
    const invites: Answer[] = await ask(karim, 'candidateInvitesBEGetInvites', { candidateid: karim });
    const { id, days } = invites.find(({ vacancyId }) => vacancyId === tuesday.job);
    expect(days).toMatchObject([{ at: '2026-03-19' }]);

    // For him it is a job like any other.
    await ask(karim, 'candjob/showinterest', { negotiations: [id] });
    const applications = await ask(karim, 'candidateApplicationsBEGetOpenApplications', { candidateid: karim });
    expect(applications).toContainEqual(expect.objectContaining({ id, vacancyType: 'LegacyFixedInterim' }));
  });

  it.each([
    { hoursPerWeek: 20, days: ['2026-03-17', '2026-03-18', '2026-03-19', '2026-03-20'], stop: 780 },
    // Nobody comes for two hours.
    { hoursPerWeek: 8, days: ['2026-03-17', '2026-03-18'], stop: 720 },
  ])('spreads $hoursPerWeek flexible hours over days on which the company is open', async (week) => {
    const { hoursPerWeek, stop } = week;
    const roster = { type: 'flexible', hoursPerWeek, startHour: 480, workInWeek: true, workInWeekend: false };
    const dossier = sandbox.world.dossiers.customer(sofie);
    const open = { start: 480, stop: 1320 };
    dossier.openingHours = { ...dossier.openingHours, tuesday: open, wednesday: open, thursday: open, friday: open };
    await ask(sofie, 'customerBlanketContractsFRCreate', offerFor([emma], { from: '2026-03-16', roster }));
    await accept(emma);
    sandbox.clock.stopAt('2026-03-16T07:00');
    const days = await daysOf(emma);
    expect(days.map(({ at }) => at)).toEqual(week.days);
    expect(days[0].parts).toEqual([{ start: 480, stop }]);
  });

  it('looks for somebody again once the first one’s time is over', async () => {
    const [vacancy] = sandbox.world.blanketVacancies;
    const [{ id: application }] = vacancy.applications;
    const period = { start: '2026-03-16', end: '2026-03-27' };
    const given = { id: nadia, application, customersBlanketApplicationAcceptApplicationRequest: period };
    await ask(nadia, 'customersBlanketApplicationAcceptApplication', given);
    await accept(camille);
    const status = async () =>
      (await ask(nadia, 'customersBlanketVacancyFRFindById', { id: nadia, vacancy: vacancy.id })).status;
    expect(await status()).toBe('Filled');
    sandbox.clock.stopAt('2026-03-28T08:00');
    expect(await status()).toBe('Searching');
    sandbox.clock.stopAt(addDays(parseISO(String(vacancy.fields['to'])), 1).toISOString());
    expect(await status(), 'the work is over').toBe('Closed');
  });

  it('begins no work in the past', async () => {
    const late = offerFor([emma], { from: '2026-03-06' });
    await expect(ask(sofie, 'customerBlanketContractsFRCreate', late)).rejects.toThrow(
      'Kies een moment in de toekomst.',
    );
    const { customerBlanketContractsFRCreateRequest: work } = late;
    const vacancy = { id: sofie, customersBlanketVacancyFRGetPricingRequest: work };
    await expect(ask(sofie, 'customersBlanketVacancyFRCreateVacancy', vacancy)).rejects.toThrow('in de toekomst');
  });

  it('offers somebody two kinds of work for the same weeks, but neither twice', async () => {
    const { subfunctions } = sandbox.world.customer(sofie).company;
    const [waiter, barista] = subfunctions.map(({ id }) => offerFor([emma], { customerSubfunctionId: id }));
    await ask(sofie, 'customerBlanketContractsFRCreate', waiter);
    await ask(sofie, 'customerBlanketContractsFRCreate', barista);
    await expect(ask(sofie, 'customerBlanketContractsFRCreate', waiter)).rejects.toThrow('heeft dit aanbod al');
  });

  it('asks nobody to accept work that is over', async () => {
    await ask(sofie, 'customerBlanketContractsFRCreate', offerFor([emma], { to: '2026-03-12' }));
    sandbox.clock.stopAt('2026-03-13T07:00');
    await expect(accept(emma)).rejects.toThrow();
  });

  it('keeps an account from being deleted, and the hours for one company', async () => {
    const hasWork = async () => [
      (await ask(emma, 'candidate/hascurrentmonthorfuturejobs')).data.hasfuturejobs,
      (await ask(sofie, 'customer/hasfuturejobs')).hasjobs,
    ];
    const { world } = sandbox;
    const [model] = world.jobs.list.splice(0);
    world.jobs.negotiations.length = 0;
    expect(await hasWork()).toEqual([false, false]);
    const offers = [
      { from: '2026-05-04', start: 480 },
      { from: '2026-06-01', start: 600 },
      { from: '2026-06-02', start: 720 },
    ];
    for (const { from, start } of offers) {
      const roster = { type: 'fixed', monday: { parts: [{ start, stop: start + 240 }], hasBreak: false } };
      await ask(sofie, 'customerBlanketContractsFRCreate', offerFor([emma], { from, to: '2026-06-30', roster }));
    }
    await accept(emma);
    expect(await hasWork()).toEqual([true, true]);
    await expect(accept(emma), 'she works until twelve').rejects.toThrow('Je werkt op dat moment al.');
    const [taken] = await ask(emma, 'candidateBlanketContractsFRFindOffersByCandidate', { candidateid: emma });
    await ask(emma, 'candidateBlanketContractsRejectContract', { candidateid: emma, id: taken.id });
    const afternoons = await accept(emma);
    const week = { customerid: sofie, id: afternoons, yearweek: 202624 };
    const [monday] = await ask(sofie, 'customerBlanketContractPlanningsGetAvailabilitiesForCandidates', week);
    expect(monday.unavailableParts, 'she works in the mornings').toEqual([{ start: 480, stop: 720 }]);

    const roster = { type: 'fixed', monday: { parts: [{ start: 600, stop: 840 }], hasBreak: false } };
    const both = offerFor([karim, emma], { from: '2026-05-04', to: '2026-05-29', roster });
    const { candidates } = await ask(sofie, 'customerBlanketContractValidationFRValidateContract', both);
    expect(candidates).toMatchObject([{ isValid: true }, { isValid: false }]);
    await expect(ask(sofie, 'customerBlanketContractsFRCreate', both)).rejects.toThrow('werkt dan al');
    const offered = await ask(karim, 'candidateBlanketContractsFRFindOffersByCandidate', { candidateid: karim });
    expect(offered, 'it goes to all or to nobody').toEqual([]);

    const shifts = [{ at: '2026-05-11', parts: [{ start: 660, stop: 900 }], nr: 1 }];
    const [day] = bring(world, world.jobs.create({ ...model, shifts }), world.candidate(emma), NegoStatus.Offered);
    const single = ask(emma, 'candjob/acceptoffer', { negotiations: [day.id] });
    await expect(single, 'nobody has planned that Monday yet').rejects.toThrow('Je werkt op dat moment al.');
  });
});
