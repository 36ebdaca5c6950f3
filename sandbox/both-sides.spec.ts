import { HireStatus } from '#core/common/work/hire-status';
import { InviteWhy } from '#core/common/work/invite-why';
import { JobType } from '#core/common/work/job-kinds';
import { NegoStatus } from '#core/common/work/nego-status';
import type { Sandbox } from './sandbox';
import { startSandbox } from './server';
import { askerOf, type Answer, type Ask } from './testing/ask';
import { start } from './world/first-jobs';
import { bring } from './world/history';
import type { Job, Negotiation } from './world/jobs';
import { show } from './world/work/offers';

const [emma, karim, camille, lotte] = [1001, 1002, 1003, 1009];
const [sofie, nadia] = [2001, 2003];

/** What opens with the app. When one of these fails, a whole screen stays dead. */
const lists = {
  candidate: {
    ...{
      'candidate/get': {},
      'candjob/todolist': {},
      'notification/getNotifications': {},
      'chat/getchatsforusers': {},
    },
    ...{ 'chat/getuserstochat': { search: '' }, 'candjob/hiresbydate': { from: '2026-03-01', to: '2026-03-31' } },
    ...{ 'candjob/findjobs': {}, 'Meeting/candmeetingsbydate': { from: '2026-03-01', to: '2026-03-31' } },
  },
  customer: {
    ...{ 'customer/getv2': {}, 'CustJob/gettodolistjobs': {}, 'notification/getNotifications': {} },
    ...{ 'chat/getchatsforusers': {}, 'chat/getuserstochat': { search: '' }, 'CustJob/lastjobs': { nr: 50 } },
    ...{ 'customer/favorites': { searchtext: '', limitsearch: false }, 'customer/getmyreviews': {} },
    ...{
      'CustJob/shiftsfordate': { date: '2026-03-11', offset: 0, offsetmeeting: 0 },
      'customer/getpendingreviews': {},
    },
  },
};

/** One side does something, and both are asked how things stand. */
describe('both sides', () => {
  let sandbox: Sandbox;
  let ask: Ask;
  beforeAll(async () => {
    sandbox = await startSandbox({ port: 0 });
    ask = askerOf(sandbox);
  });
  afterAll(() => sandbox.close());
  beforeEach(() => sandbox.reset('2026-03-09T08:00'));

  const open = async (...people: readonly number[]) => {
    for (const id of people)
      for (const [request, given] of Object.entries(lists[sandbox.world.person(id).role]))
        await ask(id, request, given);
  };

  /** A day from ten to four for one person. */
  function newDay(
    customer: number,
    days = 2,
    plan: Partial<Job> & { readonly hours?: Job['shifts'][0]['parts'] } = {},
  ): Job {
    const { hours = [{ start: 600, stop: 960 }], contract = 'Interim', type = JobType.Normal, ...more } = plan;
    const words = { en: 'Fair', nl: 'Beurs', fr: 'Salon', de: 'Messe' };
    const common = { title: words, description: words, days: [days], hours, type };
    const job = start(sandbox.world, sandbox.world.customer(customer), contract, common, 0);
    job.shifts[0].nr = 1;
    return Object.assign(job, more);
  }
  const inDay = (job: Job, candidate: number, status?: NegoStatus, hire?: HireStatus): Negotiation =>
    bring(sandbox.world, job, sandbox.world.candidate(candidate), status, hire)[0];
  const told = async (person: number, about?: object): Promise<string[]> => {
    await ask(person, 'notification/getNumberUnseen');
    return sandbox.world.notifications
      .filter((one) => one.person.id === person && (!about || one.about === about))
      .map(({ type }) => type);
  };
  const { Accepted, Interested, Offered } = NegoStatus;
  const { GrossBlocked } = HireStatus;

  it('go on when somebody deletes the account', async () => {
    const { world } = sandbox;
    const waiting = inDay(newDay(sofie), emma, Offered);
    world.dossiers.customer(sofie).pool = [{ candidateId: emma, type: 'Favorite', origin: null, labelIds: [] }];
    await ask(emma, 'chat/sendmessage', { customer: sofie, candidate: emma, content: 'Hi' });
    await ask(emma, 'candidate/forgetaboutme');
    await open(sofie);
    expect(await ask(sofie, 'customer/favorites', { searchtext: '', limitsearch: false })).toMatchObject({
      totalfavs: 0,
    });
    expect(waiting.status, 'nobody waits for the answer').toBe('D');

    inDay(newDay(sofie), karim, Accepted, GrossBlocked);
    await ask(sofie, 'customer/delete');
    await open(karim, lotte);
    expect(await ask(karim, 'candjob/todolist')).toMatchObject({ directoffers: [], availabilityRequest: [] });
  });

  it('keep a job sheet as long as regular work hangs on it', async () => {
    const sheet = sandbox.world.customer(nadia).company.subfunctions.at(-1)!;
    const [vacancy] = sandbox.world.blanketVacancies;
    const [{ id: application }] = vacancy.applications;
    const period = { start: '2026-03-16', end: '2026-06-30' };
    const accepted = { id: nadia, application, customersBlanketApplicationAcceptApplicationRequest: period };
    await ask(nadia, 'customersBlanketApplicationAcceptApplication', accepted);
    await expect(ask(nadia, 'customersubfunction/delete', { id: sheet.id })).rejects.toThrow('fiche de poste');

    const [offer] = await ask(camille, 'candidateBlanketContractsFRFindOffersByCandidate', { candidateid: camille });
    await ask(camille, 'candidateBlanketContractsRejectContract', { candidateid: camille, id: offer.id });
    await ask(nadia, 'customersBlanketVacancyCloseVacancy', { id: nadia, vacancy: vacancy.id });
    await ask(nadia, 'customersubfunction/delete', { id: sheet.id });
    await open(nadia, camille);
  });

  it('can begin to work as freelancers, once the papers are checked', async () => {
    const camilles = { id: camille, candidateid: camille };
    await ask(camille, 'candidatesProfileFREnableFreelanceIntention', camilles);
    await ask(camille, 'candidatesFreelanceSiretFRAddSiret', {
      ...camilles,
      candidatesSiretRequest: { siretNumber: '99900012900016' },
    });
    const document = new File(['proof'], 'siret.pdf', { type: 'application/pdf' });
    await ask(camille, 'candidatesFreelanceSiretFRUploadDocument', { ...camilles, document, body: '' });
    expect(await ask(camille, 'candidatesFreelanceSiretFRGetSiret', camilles)).toMatchObject({
      status: 'PendingVerification',
    });
    sandbox.clock.moveOn({ hours: 2 });
    expect(await ask(camille, 'candidatesFreelanceSiretFRGetSiret', camilles)).toMatchObject({ status: 'Verified' });
    expect(await told(camille)).toContain('candidatesiretapproved');
  });

  it('agree that a deleted job is gone, also for an instant contract', async () => {
    const job = newDay(sofie, 2, { isInstantContract: true });
    const [invite] = show(sandbox.world, job, sandbox.world.candidate(emma), InviteWhy.search);
    const applied = inDay(job, karim, Interested);
    await ask(sofie, 'CustJob/softdeletejob', { jobId: job.id });
    const given = { vacancydetail: { negotiations: [{ id: invite.id }] } };
    await expect(ask(emma, 'candjob/acceptinstantcontractvacancy', given)).rejects.toThrow();
    expect(invite.hire).toBeUndefined();
    expect(await told(karim, applied)).toEqual(['candidatejobremoved']);
    expect((await ask(sofie, 'CustJob/gettodolistjobs')).interested.map((one: Answer) => one.job)).not.toContain(
      job.id,
    );
    await expect(ask(sofie, 'CustJob/getfull', { id: job.id })).rejects.toThrow('trouble.gone');
  });

  it('share what a day costs that was called off late', async () => {
    const nego = inDay(newDay(nadia, 1), camille, Accepted, GrossBlocked);
    await ask(nadia, 'CustJob/cancelnego', { negotiation: nego.id, reason: 'Rain' });
    await ask(camille, 'candjob/respondcancelnego', { negotiation: nego.id, response: 'A' });
    expect((await ask(nadia, 'customer/invoices')).invoices.at(-1)).toMatchObject({ remainingamount: 181.38 });
    sandbox.clock.stopAt('2026-03-18T08:00');
    expect(await told(camille, sandbox.world.invoices.at(-1))).toEqual(['earningssent']);
    sandbox.clock.stopAt('2026-03-25T08:00');
    expect((await ask(nadia, 'customer/invoices')).invoices, 'the bank has taken what was due').toEqual([]);
  });

  it('know the first days of regular work that begins before it can be planned', async () => {
    const { world } = sandbox;
    const day = { parts: [{ start: 480, stop: 1020 }], hasBreak: false };
    const roster = { type: 'fixed', monday: day, tuesday: day, friday: day };
    const { company } = world.customer(sofie);
    const work = {
      ...{ title: 'Lunch team', description: '', customerSubfunctionId: company.subfunctions[0].id, roster },
      ...{ address: { id: company.locations[0].id }, allowedStatutes: [{ statute: 'Student' }] },
      ...{ from: '2026-03-10', to: '2026-06-30', candidateIds: [emma] },
    };
    const given = { customerid: sofie, customerBlanketContractsFRCreateRequest: work };
    await ask(sofie, 'customerBlanketContractsFRCreate', given);
    const [{ id }] = await ask(emma, 'candidateBlanketContractsFRFindOffersByCandidate', { candidateid: emma });
    await ask(emma, 'candidateBlanketContractsFRAcceptContract', { candidateid: emma, id });
    const { results } = await ask(emma, 'candjob/hiresbydate', { from: '2026-03-09', to: '2026-03-15' });
    const regular = world.jobs.list.at(-1)!.id;
    const days = results.filter((one: Answer) => one.job === regular).map((one: Answer) => one.at);
    expect(days).toEqual(['2026-03-13']);
    const friday = await ask(sofie, 'CustJob/shiftsfordate', { date: '2026-03-13', offset: 0, offsetmeeting: 0 });
    expect(friday.shifts).toContainEqual(expect.objectContaining({ job: regular, parts: day.parts }));
  });
});
