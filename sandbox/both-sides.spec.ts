import { CandidateStatute } from '#core/common/work/candidate-kinds';
import { PaymentMethod } from '#core/common/work/customer-kinds';
import { HireStatus } from '#core/common/work/hire-status';
import { InviteWhy } from '#core/common/work/invite-why';
import { JobType } from '#core/common/work/job-kinds';
import { NegoStatus } from '#core/common/work/nego-status';
import { type Answer, openSandbox } from './testing/ask';
import { start } from './world/first-jobs';
import { bring } from './world/history';
import type { Job, Negotiation } from './world/jobs';
import { offer, show } from './world/work/offers';

const [emma, karim, camille, hugo, priya, lotte] = [1001, 1002, 1003, 1004, 1005, 1009];
const [sofie, ruben, nadia, julien] = [2001, 2002, 2003, 2004];

/** What opens with the app. When one of these fails, a whole screen stays dead. */
const lists = {
  candidate: {
    'candidate/get': {},
    'candjob/todolist': {},
    'notification/getNotifications': {},
    'chat/getchatsforusers': {},
    'chat/getuserstochat': { search: '' },
    'candjob/hiresbydate': { from: '2026-03-01', to: '2026-03-31' },
    'candjob/findjobs': {},
    'Meeting/candmeetingsbydate': { from: '2026-03-01', to: '2026-03-31' },
  },
  customer: {
    'customer/getv2': {},
    'CustJob/gettodolistjobs': {},
    'notification/getNotifications': {},
    'chat/getchatsforusers': {},
    'chat/getuserstochat': { search: '' },
    'CustJob/lastjobs': { nr: 50 },
    'customer/favorites': { searchtext: '', limitsearch: false },
    'customer/getmyreviews': {},
    'CustJob/shiftsfordate': { date: '2026-03-11', offset: 0, offsetmeeting: 0 },
    'customer/getpendingreviews': {},
  },
};

const { sandbox, ask } = await openSandbox('2026-03-09T08:00');

/** One side does something, and both are asked how things stand. */
describe('both sides', () => {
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
  const { ConfirmedByCustomer, GrossBlocked } = HireStatus;

  it('go on when somebody deletes the account, which nobody can with work ahead', async () => {
    const { world } = sandbox;
    await expect(ask(emma, 'candidate/forgetaboutme')).rejects.toThrow('nog werk gepland');
    await expect(ask(sofie, 'customer/delete')).rejects.toThrow('nog werk gepland');

    const waiting = [inDay(newDay(sofie), lotte, Offered), inDay(newDay(sofie, 3), lotte, NegoStatus.Frozen)];
    world.dossiers.customer(sofie).pool = [{ candidateId: lotte, type: 'Favorite', origin: null, labelIds: [] }];
    await ask(lotte, 'chat/sendmessage', { customer: sofie, candidate: lotte, content: 'Hi' });
    await ask(lotte, 'candidate/forgetaboutme');
    await open(sofie);
    expect(await ask(sofie, 'customer/favorites', { searchtext: '', limitsearch: false })).toMatchObject({
      totalfavs: 0,
    });
    expect(
      waiting.map(({ status }) => status),
      'nobody waits for the answer',
    ).toEqual(['D', 'D']);

    // Long after the last day of work.
    sandbox.clock.stopAt('2026-09-01T08:00');
    const offered = inDay(newDay(sofie, 2, { isOpen: false }), karim, Offered);
    await ask(sofie, 'customer/delete');
    await open(karim);
    expect(offered.status, 'the offer is taken back').toBe(NegoStatus.Rejected);
  });

  it('keep a job sheet as long as regular work hangs on it', async () => {
    const { subfunctions } = sandbox.world.customer(nadia).company;
    const sheet = subfunctions.at(-1)!;
    const [vacancy] = sandbox.world.blanketVacancies;
    const [{ id: application }] = vacancy.applications;
    const period = { start: '2026-03-16', end: '2026-06-30' };
    const accepted = { id: nadia, application, customersBlanketApplicationAcceptApplicationRequest: period };
    await ask(nadia, 'customersBlanketApplicationAcceptApplication', accepted);
    await expect(ask(nadia, 'customersubfunction/delete', { id: sheet.id })).rejects.toThrow('fiche de poste');

    const [offer] = await ask(camille, 'candidateBlanketContractsFRFindOffersByCandidate', { candidateid: camille });
    await ask(camille, 'candidateBlanketContractsRejectContract', { candidateid: camille, id: offer.id });
    await ask(nadia, 'customersBlanketVacancyCloseVacancy', { id: nadia, vacancy: vacancy.id });
    for (const { id } of [...subfunctions]) await ask(nadia, 'customersubfunction/delete', { id });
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

  it('reckon a day as called off when the company asked for it, however late the answer', async () => {
    const nego = inDay(newDay(nadia, 4), camille, Accepted, GrossBlocked);
    const { result } = await ask(nadia, 'CustJob/cancellationdetails', { negotiationIds: [nego.id] });
    expect(result).toMatchObject({ cancelWithPay: [], cancelWithoutPay: [{ at: nego.shift.at }] });
    await ask(nadia, 'CustJob/cancelnego', { negotiation: nego.id, reason: 'Rain' });
    sandbox.clock.moveOn({ days: 3 });
    await ask(camille, 'candjob/respondcancelnego', { negotiation: nego.id, response: 'A' });
    expect(sandbox.world.invoices.some(({ negotiation }) => negotiation === nego)).toBe(false);
  });

  it('hear once of an invoice that is late, and no more once their transfer has arrived', async () => {
    inDay(newDay(sofie, -1), emma, Accepted, ConfirmedByCustomer);
    const invoice = sandbox.world.invoices.at(-1)!;
    Object.assign(sandbox.world.customer(sofie).profile, { paymentmethod: PaymentMethod.PostPaid });
    sandbox.clock.stopAt(`${invoice.due}T20:00`);
    expect(await told(sofie, invoice)).toEqual([]);
    sandbox.clock.stopAt('2026-03-24T08:00');
    await told(sofie);
    expect(await told(sofie, invoice)).toEqual(['customerunpaidinvoice']);
    const sees = expect.objectContaining({ externalinvoicenumber: String(invoice.id) });
    expect((await ask(sofie, 'customer/invoices')).invoices).toContainEqual(sees);
    sandbox.clock.moveOn({ days: 4 });
    expect((await ask(sofie, 'customer/invoices')).invoices).not.toContainEqual(sees);
  });

  it('know the first days of regular work that begins before it can be planned', async () => {
    const { world } = sandbox;
    const day = { parts: [{ start: 480, stop: 1020 }], hasBreak: false };
    const roster = { type: 'fixed', monday: day, tuesday: day, friday: day };
    const { company } = world.customer(sofie);
    const work = {
      title: 'Lunch team',
      description: '',
      customerSubfunctionId: company.subfunctions[0].id,
      roster,
      address: { id: company.locations[0].id },
      allowedStatutes: [{ statute: 'Student' }],
      from: '2026-03-10',
      to: '2026-06-30',
      candidateIds: [emma],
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

  it('reckon with all that was set for the money', async () => {
    const parts = [
      { start: 540, stop: 750 },
      { start: 780, stop: 1020 },
    ];
    const prices: number[] = [];
    const end = async (more: object, agreed?: object) => {
      sandbox.reset('2026-04-04T08:00');
      if (agreed) await ask(sofie, 'customer/savefavoritedetail', { link: emma, type: 'F', ...agreed });
      const nego = inDay(newDay(sofie, 2, { hours: parts }), emma, Accepted, GrossBlocked);
      sandbox.clock.stopAt('2026-04-06T18:00');
      // The customer says otherwise than she did.
      nego.hire!.extras = { extratype: 'N', extraone: 40, extratwo: 0, extrathree: 0 };
      const hire = { negotiation: nego.id, status: 'E', parts, paidbreak: 'N', tip: 0, extraone: 0, ...more };
      const { newGross } = (await ask(sofie, 'payment/endshift', { hire })).hire;
      const { jobDetails } = await ask(emma, 'candjob/getjobdetailsforfeedback', { negoId: nego.id });
      prices.push(newGross, jobDetails.nett);
    };
    await end({});
    await end({ paidbreak: 'F' });
    await end({ extratype: 'D', extraone: 120 });
    await end({ tip: 5 });
    await end({}, { extratransportfee: 9 });
    // Easter Monday
    await end({}, { payholidaysdouble: 'Y' });
    expect(prices).toEqual([
      226.73, 101.18, 241.84, 107.92, 250.73, 125.18, 231.73, 106.18, 235.73, 110.18, 453.45, 202.35,
    ]);
  });

  it('let a phone ring for whoever has registered it last', async () => {
    const device = { notiToken: 'token-of-this-phone' };
    await ask(emma, 'candidatesDevicesAddDevice', { id: emma, candidatesDevicesAddDeviceRequest: device });
    await ask(sofie, 'customersDevicesAddDevice', { id: sofie, candidatesDevicesAddDeviceRequest: device });
    const { dossiers } = sandbox.world;
    expect(dossiers.candidate(emma).devices).toEqual([]);
    expect(dossiers.customer(sofie).devices).toEqual([device]);
  });

  it.each([
    ['Belgium', sofie, emma, 219.17],
    ['France', nadia, camille, 221.69],
    ['the Netherlands', ruben, priya, 226.73],
  ])('count as much of a break as the law of %s asks for', async (_, customer, candidate, newGross) => {
    const parts = [
      { start: 540, stop: 720 },
      { start: 780, stop: 1020 },
    ];
    const nego = inDay(newDay(customer, -2, { hours: parts }), candidate, Accepted, GrossBlocked);
    const hire = { negotiation: nego.id, status: 'E', parts, paidbreak: 'L', tip: 0 };
    expect((await ask(customer, 'payment/endshift', { hire })).hire).toEqual({ newGross });
  });

  it('have two weeks for the invoice, also when the hours are confirmed late', async () => {
    const nego = inDay(newDay(nadia, -20), camille, Accepted, GrossBlocked);
    const { parts } = nego.shift;
    await ask(nadia, 'payment/endshift', { hire: { negotiation: nego.id, status: 'E', parts, paidbreak: 'N' } });
    expect((await ask(nadia, 'customer/invoices')).invoices.at(-1)).toMatchObject({ duedate: '2026-03-23' });
  });

  it('read the hours that were confirmed, whatever was planned', async () => {
    const nego = inDay(newDay(sofie, -2), emma, Accepted, GrossBlocked);
    const parts = [{ start: 600, stop: 1020 }];
    await ask(sofie, 'payment/endshift', { hire: { negotiation: nego.id, status: 'E', parts, paidbreak: 'N' } });
    const { shifts } = await ask(sofie, 'CustJob/shiftsfordate', { date: nego.shift.at, offset: 0, offsetmeeting: 0 });
    const { candidates } = shifts.find((one: Answer) => one.job === nego.job.id);
    const { jobDetails } = await ask(emma, 'candjob/getjobdetails', { negotiationid: nego.id });
    expect([candidates[0].parts, jobDetails.shifts[0].parts]).toEqual([parts, parts]);
  });

  it('read in a French contract the days that are offered, not all of the job', async () => {
    const job = newDay(nadia, 4);
    const [first] = job.shifts;
    for (const day of [5, 6]) job.shifts.push({ ...first, id: sandbox.world.newId(), at: sandbox.clock.day(day) });
    const [, second] = show(sandbox.world, job, sandbox.world.candidate(camille), InviteWhy.search);
    offer(sandbox.world, [second]);
    const { jobDetails } = await ask(camille, 'candjob/getjobdetails', { negotiationid: second.id });
    expect(jobDetails.employments).toMatchObject([{ first_day: '2026-03-14', last_day: '2026-03-14', hours: 6 }]);
  });

  it('count a freelancer’s stars, and ask for them once', async () => {
    const nego = inDay(newDay(julien, -2, { contract: 'Freelance' }), hugo, Accepted, ConfirmedByCustomer);
    const functionId = nego.job.subfunction.function.id;
    const pending = async () => {
      const { pendingReviews } = await ask(julien, 'customer/getpendingreviews');
      return pendingReviews.some((one: Answer) => one.negotiation === nego.id);
    };
    expect(await pending()).toBe(true);
    const [star, feedback] = [1, 'Came late'];
    const stars = {
      scoreQuality: star,
      scorePunctuality: star,
      scoreCustomerFriendly: star,
      scoreProfessionalism: star,
    };
    const review = { customerId: julien, functionId, at: '2026-03-09', ...stars, scoreMotivation: star, feedback };
    const given = { candidateid: hugo, candidateReviewCreationRequest: { ...review, traitIds: [] } };
    await ask(julien, 'candidatesReviewsCreatorCreateReview', given);
    expect(await pending()).toBe(false);
    expect((await ask(hugo, 'candidate/get')).candidate.totalscore).toBe(2.7);
    const reviews = await ask(hugo, 'candidatesReviewsGetReview', { id: hugo });
    expect(reviews.at(-1)).toMatchObject({ score: 1, feedback });
  });

  it('have a freelancer’s day in their calendars until they agree that nobody worked', async () => {
    const { id: timesheetid, shift } = inDay(
      newDay(julien, -1, { contract: 'Freelance' }),
      hugo,
      Accepted,
      GrossBlocked,
    );
    const common = { customerid: julien, candidateid: hugo, from: shift.at, to: shift.at, timesheetid };
    const statuses = async () =>
      Promise.all(
        [julien, hugo].map(async (who) => {
          const contracts = `${sandbox.world.person(who).role}ContractsGetContractComponents`;
          const days = (await ask(who, contracts, common)).flatMap((one: Answer) => one.contractDays ?? []);
          return days.find((one: Answer) => one.id === timesheetid).status;
        }),
      );
    const slots = [{ from: 600, to: 840, break: null }];
    const objection = { slots, comment: 'But I saw you', expenses: [] };

    await ask(hugo, 'candidateContractDaysNotWorked', {
      ...common,
      contractid: timesheetid,
      contractdayid: timesheetid,
    });
    expect(await statuses(), 'handed in').toEqual(['Worked', 'Worked']);
    await ask(julien, 'customerTimesheetsDisputeTimesheet', { ...common, timesheetDisputeWorkedRequest: objection });
    expect(await statuses(), 'contested').toEqual(['Worked', 'Worked']);
    const [{ dispute }] = await ask(hugo, 'candidateTimesheetsGetTimesheets', { ...common, withDispute: true });
    const answer = { slots: [], answer: 'That was my brother', expenses: [] };
    const insists = { disputeid: dispute.id, timesheetDisputeDisagreeRequest: answer };
    await ask(hugo, 'candidateTimesheetsDisagreeDispute', { ...common, ...insists });
    await open(julien, hugo);
    await ask(julien, 'customerTimesheetsApproveTimesheet', common);
    expect(await statuses(), 'settled').toEqual(['NotWorked', 'NotWorked']);
  });

  it('hear of approved hours and of the tip, also where somebody works as a freelancer', async () => {
    const nego = inDay(newDay(julien, -1, { contract: 'Freelance' }), hugo, Accepted, GrossBlocked);
    const common = { customerid: julien, candidateid: hugo, contractid: nego.id, contractdayid: nego.id };
    await ask(hugo, 'candidateContractDaysConfirm', common);
    const approval = { timesheetid: nego.id, timesheetApproveRequest: { bonus: 5, discountIds: [] } };
    await ask(julien, 'customerTimesheetsApproveTimesheet', { ...common, ...approval });
    expect(await told(hugo, nego)).toEqual(['tipreceived']);
    const invoice = sandbox.world.invoices.at(-1)!;
    const news = sandbox.world.notifications.find((one) => one.person.id === hugo && one.about === invoice);
    expect(news).toMatchObject({ title: 'Tes heures sont approuvées', extradata: { data: invoice.id } });
  });

  it('know of a new job sheet what was told of it', async () => {
    const told = {
      workingTaskIds: [4],
      workingTaskOther: 'Feeding the cat',
      licenceIds: [3],
      qualificationDetails: 'Patience',
    };
    const agreement = { isMedicalExaminationRequired: false, agreeTasksAreCorrect: true };
    await ask(sofie, 'customersubfunction/create', { subfunctionId: 411, ...told, ...agreement });
    const { id, subfunction } = sandbox.world.customer(sofie).company.subfunctions.at(-1)!;
    const document = await ask(sofie, 'customersubfunction/jobsheet', { id });
    for (const text of ['Bestellingen inpakken', 'Feeding the cat', 'Patience']) expect(document).toContain(text);
    const [invite] = show(
      sandbox.world,
      newDay(sofie, 2, { subfunction }),
      sandbox.world.candidate(emma),
      InviteWhy.search,
    );
    await expect(ask(emma, 'candjob/showinterest', { negotiations: [invite.id] })).rejects.toThrow('rijbewijs');
  });

  it('read the same of a person who has corrected it', async () => {
    const card = { dateOfBirth: '1990-02-03', nationality: 'MA' };
    await ask(emma, 'candidatesIdCardUpdateIdCard', { id: emma, candidatesIdCardUpdateIdCardRequest: card });
    expect(await ask(sofie, 'candidatesBEGet', { id: emma })).toMatchObject({ age: 36, contractReady: false });
    expect(await ask(emma, 'candidatesWorkPermitGet', { id: emma })).toMatchObject({ isRequired: true });
    expect((await ask(emma, 'candidate/get')).candidate).toMatchObject({ nationality: 'MA', hasEEANationality: false });

    const legal = { id: camille, candidateLegalFRIsEligibleRequest: { isIfmEligible: false } };
    await ask(camille, 'candidatesLegalFRUpdate', legal);
    expect(await ask(nadia, 'candidatesBEGet', { id: camille })).toMatchObject({ statute: 'Student' });

    await ask(hugo, 'candidatesProfileDisableInterimIntention', { id: hugo });
    const invites: Answer[] = await ask(hugo, 'candidateInvitesBEGetGroupedInvites', { candidateid: hugo });
    expect(new Set(invites.map(({ contractType }) => contractType))).toEqual(new Set(['Freelance']));

    const applied = inDay(newDay(ruben), priya, Interested);
    expect((await ask(ruben, 'CustJob/jobcandsv2', { id: applied.job.id })).results).toMatchObject([
      { contractphase: 'B' },
    ]);
  });

  it.each(['turned down', 'rated'])('part for good when somebody was %s and is never wanted again', async (how) => {
    const { job, id } =
      how === 'rated'
        ? inDay(newDay(sofie, -1), emma, Accepted, ConfirmedByCustomer)
        : inDay(newDay(sofie), emma, Interested);
    if (how === 'rated')
      await ask(sofie, 'CustJob/submitrating', { hire: { negotiation: id, banlink: 'Y' }, score: {} });
    else await ask(sofie, 'CustJob/rejectcandidate', { negoId: id, banlink: 'Y' });
    const [other] = show(sandbox.world, newDay(sofie, 3), sandbox.world.candidate(emma), InviteWhy.search);
    await expect(ask(emma, 'candjob/showinterest', { negotiations: [other.id] })).rejects.toThrow();
    const invites: Answer[] = await ask(emma, 'candidateInvitesBEGetInvites', { candidateid: emma });
    expect(invites.map(({ customerId }) => customerId)).not.toContain(job.customer.id);
    expect(await ask(emma, 'candidateAutoBackupContractsFRGetOpen', { candidateid: emma })).toEqual([]);
    sandbox.world.dossiers.customer(sofie).pool = [];
    const suggestions: Answer[] = await ask(sofie, 'customerPoolGetPoolSuggestions', { id: sofie });
    expect(suggestions.map(({ candidateId }) => candidateId)).not.toContain(emma);
  });

  it('bring only people with a contract at once who have worked lately and never cancelled', async () => {
    sandbox.world.notifications.length = 0;
    await ask(sofie, 'CustJob/inviteall', { id: newDay(sofie, 23).id });
    // Karim has cancelled a job, and Lotte never had one.
    await ask(sofie, 'CustJob/inviteall', { id: newDay(sofie, 24, { isInstantContract: true }).id });
    expect([await told(emma), await told(karim), await told(lotte)]).toEqual([
      ['newvacancy', 'newinstantcontractvacancy'],
      ['newvacancy'],
      ['newvacancy'],
    ]);

    const changed = newDay(sofie, 25);
    await ask(sofie, 'CustJob/inviteall', { id: changed.id });
    changed.isInstantContract = true;
    const isEnough = async (person: number) =>
      (await ask(person, 'candjob/getjobdetails', { jobid: changed.id })).jobDetails.isInstantContract;
    expect([await isEnough(emma), await isEnough(karim)], 'for those who knew the job before').toEqual([true, false]);
  });

  it.each([
    ['a contract', emma, true],
    ['only a way to apply', karim, false],
  ])('get %s by a shared link, as by an invitation to all', async (_, person, isInstantContract) => {
    const { id: jobid, shifts } = newDay(sofie, 24, { isInstantContract: true });
    const { negotiations } = await ask(person, 'candjob/requestjobvacancy', { jobid });
    expect((await ask(person, 'candjob/getjobdetails', { jobid })).jobDetails).toMatchObject({ isInstantContract });
    const sign = ask(person, 'candjob/acceptinstantcontractvacancy', { vacancydetail: { negotiations, shifts } });
    if (isInstantContract) return void (await sign);
    await expect(sign).rejects.toThrow('a changé');
    await ask(person, 'candjob/showinterest', { negotiations: negotiations.map(({ id }: Answer) => id) });
  });

  it('keep a job for students from somebody who is one no longer', async () => {
    const onlyStudents = { statutes: [CandidateStatute.Student], isInstantContract: true };
    const invited = [1, 2].map((week) => {
      const job = newDay(sofie, week * 7, onlyStudents);
      return show(sandbox.world, job, sandbox.world.candidate(emma), InviteWhy.search)[0];
    });
    const offered = inDay(newDay(sofie, 21, onlyStudents), emma, Offered);
    const applied = inDay(newDay(sofie, 22, onlyStudents), emma, Interested);
    const vacancydetail = { negotiations: [{ id: invited[1].id }], shifts: [{ id: invited[1].shift.id }] };
    const answers = [
      () => ask(emma, 'candjob/showinterest', { negotiations: [invited[0].id] }),
      () => ask(emma, 'candjob/acceptinstantcontractvacancy', { vacancydetail }),
      () => ask(emma, 'candjob/acceptoffer', { negotiations: [offered.id] }),
      () => ask(sofie, 'CustJob/resendoffer', { negoIds: [applied.id] }),
    ];
    const { profile } = sandbox.world.candidate(emma);
    profile['statute'] = CandidateStatute.Normal;
    for (const answer of answers) await expect(answer()).rejects.toThrow('statuut');
    profile['statute'] = CandidateStatute.Student;
    for (const answer of answers) await answer();
  });

  it('let a top worker take jobs without an offer, and nobody else', async () => {
    const job = newDay(sofie);
    const [{ id }] = show(sandbox.world, job, sandbox.world.candidate(emma), InviteWhy.search);
    const take = () => {
      const vacancydetail = { negotiations: [{ id }], shifts: [{ id: job.shifts[0].id }] };
      return ask(emma, 'candjob/acceptvacancyananoffer', { vacancydetail });
    };
    await expect(take()).rejects.toThrow();
    await ask(sofie, 'customer/savefavoritedetail', { link: emma, istopper: 'Y' });
    expect((await ask(emma, 'candjob/getjobdetails', { negotiationid: id })).jobDetails).toMatchObject({
      istopper: 'Y',
    });
    await take();
    expect((await ask(sofie, 'CustJob/jobcandsv2', { id: job.id })).results).toMatchObject([{ status: 'A' }]);
  });

  it('follow the switches of the pool and of the bell', async () => {
    const offer = async (day: number, more: object, type: JobType = JobType.Normal) => {
      const poolSettings = { candidatesAutoAcceptOffer: true, mandatoryAvailability: false, ...more };
      const given = { customerid: sofie, customerPoolSettingsUpdatePoolSettingsRequest: poolSettings };
      await ask(sofie, 'customerPoolSettingsUpdatePoolSettings', given);
      const nego = inDay(newDay(sofie, day, { type }), emma, Interested);
      const { candidate } = await ask(sofie, 'CustJob/negocanddetail', { negotiation: nego.id });
      await ask(sofie, 'CustJob/resendoffer', { negoIds: [nego.id] });
      expect(candidate.sendinstantcontract, 'told before').toBe(nego.status === Accepted ? 'Y' : 'N');
      return nego.status;
    };
    expect(await offer(20, { candidatesAutoAcceptOffer: false })).toBe(Offered);
    expect(await offer(21, { mandatoryAvailability: true }), 'she hasn’t said that she is free').toBe(Offered);
    expect(await offer(22, {})).toBe(Accepted);
    expect((await told(emma)).slice(-3)).toEqual(['newoffer', 'newoffer', 'newcontract']);
    expect(await offer(23, {}, JobType.Jobday), 'getting to know each other takes two').toBe(Offered);

    const quiet = { canSMS: true, quietHours: null, bannedNotifications: ['NewVacancy'] };
    const given = { id: emma, updateUserCommunicationsRequest: quiet };
    await ask(emma, 'candidatesSettingsUpdateCommunicationSettings', given);
    sandbox.world.notifications.length = 0;
    await ask(sofie, 'CustJob/inviteall', { id: newDay(sofie, 23).id });
    expect([await told(emma), await told(karim)]).toEqual([[], ['newvacancy']]);
  });

  it('tell people of the jobs that they want to hear of', async () => {
    const { dossiers, notifications } = sandbox.world;
    dossiers.customer(sofie).pool = [{ candidateId: emma, type: 'Potential', origin: null, labelIds: [] }];
    const isTold = async (day: number) => {
      notifications.length = 0;
      await ask(sofie, 'CustJob/inviteall', { id: newDay(sofie, day).id });
      return (await told(emma)).length > 0;
    };
    const from = (custexclusivenoti: string) =>
      ask(emma, 'candidate/updateprefsjobs', { preferences: { custexclusivenoti } });
    expect(await isTold(20)).toBe(true);
    await from('F');
    expect(await isTold(21), 'she is no favourite').toBe(false);
    await from('A');
    Object.assign(dossiers.candidate(emma).locations[0], { radius: 0 });
    expect(await isTold(22), 'it is too far').toBe(false);
  });

  it.each([
    { at: '2026-03-10T12:00', off: [], hears: ['jobreminder'] },
    { at: '2026-03-10T12:00', off: ['ReminderJobToCome'], hears: [] },
    { at: '2026-03-11T08:00', off: [], hears: [] },
  ] as const)('remind newcomers of tomorrow, unless it has begun or they don’t want it: $at, $off', async (given) => {
    inDay(newDay(sofie), lotte, Accepted, GrossBlocked);
    Object.assign(sandbox.world.dossiers.candidate(lotte).communication, { bannedNotifications: given.off });
    sandbox.world.notifications.length = 0;
    sandbox.clock.stopAt(given.at);
    expect(await told(lotte)).toEqual(given.hears);
  });

  it.each([
    { type: JobType.Jobday, hears: [] },
    { type: JobType.Normal, hears: ['jobreminder'] },
  ])('remind nobody of a day that the company calls off, unless it needs a yes: $type', async ({ type, hears }) => {
    const nego = inDay(newDay(sofie, 2, { type }), lotte, Accepted, GrossBlocked);
    await ask(sofie, 'CustJob/cancelnego', { negotiation: nego.id, reason: 'Rain' });
    sandbox.clock.stopAt('2026-03-10T12:00');
    expect(await told(lotte, nego)).toEqual(['cancelshifttask', ...hears]);
  });

  it('keep to what was agreed when nobody answers', async () => {
    const [moved, off] = [2, 3].map((day) => inDay(newDay(sofie, day), emma, Accepted, GrossBlocked));
    const shift = { at: moved.shift.at, parts: [{ start: 660, stop: 1020 }] };
    await ask(sofie, 'CustJob/editnego', { negotiation: moved.id, shift });
    await ask(sofie, 'CustJob/cancelnego', { negotiation: off.id, reason: 'Rain' });
    const place = { sameloc: true, street: '', nr: '', bus: '', zip: '', city: '' };
    const interview = { job: moved.job.id, candidates: [emma], at: '2026-03-10', start: 1200, end: 1230, ...place };
    await ask(sofie, 'Meeting/createmeeting', { interview });
    const meeting = sandbox.world.jobs.meetings.at(-1)!;

    sandbox.clock.stopAt('2026-03-12T10:00');
    const todos = await ask(emma, 'candjob/todolist');
    expect(todos).toMatchObject({ editshift: [], cancelshift: [], meetings: [] });
    await expect(
      ask(emma, 'Meeting/acceptdeclinemeeting', { meetingdetailid: meeting.id, status: 'A' }),
    ).rejects.toThrow();
    const { shifts } = await ask(sofie, 'CustJob/shiftsfordate', { date: moved.shift.at, offset: 0, offsetmeeting: 0 });
    const day = shifts.find((one: Answer) => one.job === moved.job.id);
    expect(day).toMatchObject({
      totalreqchange: 0,
      parts: [{ start: 600, stop: 960 }],
      candidates: [{ negostatus: 'A' }],
    });
    for (const nego of [moved, off]) {
      expect(await told(emma, nego)).toContain('jobchanged');
      expect(await told(sofie, nego)).toHaveLength(1);
    }
    expect(await told(sofie, meeting)).toEqual(['meetinginvitationexpired']);
  });

  it('go by what the company has said about a job day when nobody answers', async () => {
    const jobDay = (day: number) => newDay(sofie, day, { type: JobType.Jobday });
    const [earlier, off] = [2, 3].map((day) => inDay(jobDay(day), emma, Accepted, GrossBlocked));
    const parts = [{ start: 540, stop: 900 }];
    await ask(sofie, 'CustJob/editnego', { negotiation: earlier.id, shift: { at: earlier.shift.at, parts } });
    await ask(sofie, 'CustJob/cancelnego', { negotiation: off.id, reason: 'Rain' });
    sandbox.clock.stopAt('2026-03-11T09:00');
    expect(await told(emma, off)).not.toContain('customercanceledshiftforcecandidate');
    expect(earlier).toMatchObject({ status: Accepted, terms: { parts } });
    sandbox.clock.stopAt('2026-03-12T10:00');
    expect(await told(emma, off)).toContain('customercanceledshiftforcecandidate');
    expect(await ask(emma, 'candjob/todolist')).toMatchObject({ editshift: [], cancelshift: [] });
    expect(off.status).toBe('K');
  });

  it('never have somebody at two places at once, by other hours or by a certificate', async () => {
    const evening = { hours: [{ start: 1020, stop: 1200 }] };
    const { id: negotiation, shift } = inDay(newDay(sofie), emma, Accepted, GrossBlocked);
    inDay(newDay(ruben, 2, evening), emma, NegoStatus.Frozen);
    const parts = [{ start: 660, stop: 1080 }];
    await ask(sofie, 'CustJob/editnego', { negotiation, shift: { at: shift.at, parts } });
    const agree = ask(emma, 'candjob/respondeditnego', { negotiation, response: 'A' });
    await expect(agree).rejects.toThrow('Je werkt op dat moment al.');
    await ask(emma, 'candjob/respondeditnego', { negotiation, response: 'D' });
    const { id } = inDay(newDay(sofie, 2, evening), emma, Offered);
    await expect(ask(emma, 'candjob/acceptoffer', { negotiations: [id] })).rejects.toThrow(
      'Je werkt op dat moment al.',
    );
  });

  it('see an offer for one freelance day apart from another day that waits for a certificate', async () => {
    const job = newDay(julien, 2, { contract: 'Freelance' });
    job.shifts.push({ ...job.shifts[0], id: sandbox.world.newId(), at: '2026-03-12' });
    const [frozen, offered] = bring(sandbox.world, job, sandbox.world.candidate(hugo), Offered);
    frozen.status = NegoStatus.Frozen;
    const components = await ask(hugo, 'candidateContractsGetOffers', { candidateid: hugo });
    const own = components.filter(({ id }: Answer) => [frozen.id, offered.id].includes(id));
    expect(own).toMatchObject([{ contractDays: [{ id: frozen.id }] }, { contractDays: [{ id: offered.id }] }]);
  });

  it('hear that a certificate was not checked in time, not that nobody answered', async () => {
    const nego = inDay(newDay(sofie, 1), emma, NegoStatus.Frozen);
    nego.answerBy = sandbox.clock.now();
    expect(await told(emma, nego)).toEqual(['isrevoked']);
    expect(await told(sofie, nego)).toEqual(['frozenofferrejectedcustomer']);
    const { jobDetails } = await ask(emma, 'candjob/getjobdetails', { negotiationid: nego.id });
    const { candidate } = await ask(sofie, 'CustJob/getcandidatefornego', { negoId: nego.id });
    for (const seen of [jobDetails.shifts[0], candidate[0]])
      expect(seen).toMatchObject({ status: 'R', isCertificateUnchecked: true });
  });

  it.each([
    { reason: 'L', isWarned: false },
    { reason: 'U', isWarned: true },
  ])(
    'know of an absence, for the reason $reason, and that it counts neither as pay nor as work',
    async ({ reason: absentreason, isWarned }) => {
      const rating = async (): Promise<number> => (await ask(emma, 'candidate/get')).candidate.totalscore;
      const usual = await rating();
      const job = newDay(sofie, 0);
      job.shifts.push({ ...job.shifts[0], id: sandbox.world.newId(), at: '2026-03-10' });
      const [{ id }, worked] = bring(sandbox.world, job, sandbox.world.candidate(emma), Accepted, GrossBlocked);
      sandbox.clock.stopAt('2026-03-09T17:00');
      const hours = async () =>
        (await ask(emma, 'candidateworklog/getforweek', { year: 2026, week: 11 })).result.counter;
      const before = await hours();
      await ask(sofie, 'payment/endshift', { hire: { negotiation: id, status: 'U', absentreason, parts: [] } });
      expect(await hours()).toBe(before - 6);
      expect((await rating()) < usual).toBe(isWarned);
      const { results } = await ask(emma, 'notification/getNotifications');
      expect(results[0]).toMatchObject({ screen: 'feedback', extradata: JSON.stringify({ negotiation: id }) });
      const { jobDetails } = await ask(emma, 'candjob/getjobdetails', { negotiationid: worked.id });
      expect(jobDetails.shifts).toMatchObject([{ hirestatus: absentreason, nett: 0 }, { hirestatus: 'S' }]);
      expect(jobDetails.nett).toBe(jobDetails.shifts[1].nett);
    },
  );

  it('read the same hours and place when a job changes that is on offer', async () => {
    const { job, shift, id } = inDay(newDay(sofie), emma, Offered);
    const parts = [{ start: 600, stop: 900 }];
    await ask(sofie, 'CustShift/editshift', { shift: { id: shift.id, at: shift.at, parts, nr: 1 } });
    const { jobDetails } = await ask(emma, 'candjob/getjobdetails', { negotiationid: id });
    expect(jobDetails.shifts).toMatchObject([{ parts }]);
    const { id: gent } = job.customer.company.locations[1];
    const full = (await ask(sofie, 'CustJob/getfull', { id: job.id })).job;
    await ask(sofie, 'CustJob/editjob', { job: { ...full, locationId: gent } });
    const changes = sandbox.world.notifications.filter(
      ({ person, type }) => person.id === emma && type === 'jobchanged',
    );
    expect(changes.map(({ message }) => message.split(' · ').at(-1))).toEqual([
      '10:00\u00a0–\u00a015:00',
      'Korenmarkt 4, Gent',
    ]);
  });

  it('read one wage, from the invite to the contract', async () => {
    const allowed = { allownormal: 'Y', allowstudent: 'Y', allowflex: 'Y' };
    const work = { type: 'N', subfunction: 122, locationId: 5101, ...allowed, rgphstudent: 20 };
    let day = 12;
    /** What an hour brings: on the card, on the page, for the company before and in the offer, and when it is agreed. */
    const wagesNow = async () => {
      const shifts = [{ at: `2026-03-${day++}`, parts: [{ start: 600, stop: 960 }], nr: 2 }];
      const { job } = await ask(sofie, 'CustJob/createjobv2', { job: { ...work, shifts }, candidates: [] });
      const invites: Answer[] = await ask(emma, 'candidateInvitesBEGetInvites', { candidateid: emma });
      const { id, wagePerHour } = invites.find(({ vacancyId }) => vacancyId === job.id);
      const pageWage = async (): Promise<number> =>
        (await ask(emma, 'candjob/getjobdetails', { negotiationid: id })).jobDetails.gph;
      const wages = [wagePerHour, await pageWage()];
      await ask(emma, 'candjob/showinterest', { negotiations: [id] });
      const [applicant] = (await ask(sofie, 'CustJob/jobcandsv2', { id: job.id })).results;
      await ask(sofie, 'CustJob/resendoffer', { negoIds: [id] });
      const [offer] = (await ask(sofie, 'CustJob/shift', { negotiation: [id] })).shift;
      const hourly = ({ gross }: Answer) => Math.round((gross / 6 / 1.95) * 10) / 10;
      return [...wages, hourly(applicant.shifts[0]), hourly(offer), await pageWage()];
    };
    const all = (wage: number) => Array.from({ length: 5 }, () => wage);
    expect(await wagesNow()).toEqual(all(20));
    await ask(sofie, 'customer/savefavoritedetail', { link: emma, rgph: 24 });
    expect(await wagesNow()).toEqual(all(24));
    await ask(sofie, 'customerPoolDeletePoolCandidate', { id: sofie, candidateid: emma });
    sandbox.world.candidate(emma).profile['statute'] = 'F';
    expect(await wagesNow()).toEqual(all(15.5));

    // Who has declined gets the higher wage with the next offer.
    const nego = sandbox.world.jobs.negotiations.findLast(({ candidate }) => candidate.id === emma)!;
    await ask(emma, 'candjob/declineoffer', { negotiations: [nego.id] });
    await ask(sofie, 'CustJob/editjob', { job: { ...work, id: nego.job.id, rgphflex: 18 } });
    await ask(sofie, 'CustJob/resendoffer', { negoIds: [nego.id] });
    expect(nego.terms).toMatchObject({ wage: 18 });

    const { id } = nego.job;
    const wages = { rgph: 0, rgphnormal: 15.5, rgphstudent: 20, rgphflex: 18 };
    expect((await ask(sofie, 'CustJob/getfull', { id })).job).toMatchObject(wages);
  });

  it('follow the same rules for regular work as for a day', async () => {
    const { world } = sandbox;
    const { company } = world.customer(sofie);
    const day = { parts: [{ start: 540, stop: 900 }], hasBreak: false };
    const work = {
      title: 'Lunch team',
      description: '',
      customerSubfunctionId: company.subfunctions[0].id,
      requiredPeople: 1,
      address: { id: company.locations[0].id },
      allowedStatutes: [{ statute: 'Normal' }, { statute: 'Student' }],
      from: '2026-03-16',
      to: '2026-06-30',
      roster: { type: 'fixed', monday: day },
    };
    const direct = { customerid: sofie, customerBlanketContractsFRCreateRequest: { ...work, candidateIds: [lotte] } };
    await expect(ask(sofie, 'customerBlanketContractsFRCreate', direct), 'her papers are missing').rejects.toThrow(
      'profiel',
    );

    const created = { id: sofie, customersBlanketVacancyFRGetPricingRequest: work };
    const { id: vacancy } = await ask(sofie, 'customersBlanketVacancyFRCreateVacancy', created);
    const { applications } = world.blanketVacancies.at(-1)!;
    if (!applications.some(({ candidate }) => candidate.id === karim))
      applications.push({
        ...applications[0],
        id: world.newId(),
        candidate: world.candidate(karim),
        status: 'Invited',
      });
    const offers = [];
    for (const person of [emma, karim]) {
      const { id: application } = applications.find(({ candidate }) => candidate.id === person)!;
      await ask(person, 'blanketInviteAcceptVacancy', { id: application });
      const period = { start: '2026-03-16', end: '2026-06-30' };
      const given = { id: sofie, application, customersBlanketApplicationAcceptApplicationRequest: period };
      await ask(sofie, 'customersBlanketApplicationAcceptApplication', given);
      offers.push(world.blanketContracts.at(-1)!);
    }
    const accept = (person: number, { id }: { id: number }) =>
      ask(person, 'candidateBlanketContractsFRAcceptContract', { candidateid: person, id });
    await accept(emma, offers[0]);
    await expect(accept(karim, offers[1]), 'there is one place').rejects.toThrow();
    expect(await ask(sofie, 'customersBlanketVacancyFRFindById', { id: sofie, vacancy })).toMatchObject({
      status: 'Filled',
    });

    inDay(newDay(sofie, 7), emma, Accepted, GrossBlocked);
    const plan = { customerBlanketContractPlanningsCreatePlanningRequest: { monday: day, tuesday: day } };
    const given = { customerid: sofie, id: offers[0].id, yearweek: 202612, ...plan };
    const planning = ask(sofie, 'customerBlanketContractPlanningsCreatePlanning', given);
    await expect(planning).rejects.toThrow('16/3 – Deze persoon werkt dan al.');
  });

  it('see what the company sets, and keep the place of planned work when it moves', async () => {
    const { company, profile } = sandbox.world.customer(sofie);
    const nego = inDay(newDay(sofie, 0), emma, Accepted, GrossBlocked);
    const details = async () => (await ask(emma, 'candjob/getjobdetails', { negotiationid: nego.id })).jobDetails;
    const before = await details();
    sandbox.setFeature('clockinout', true);
    sandbox.clock.stopAt('2026-03-09T10:05');
    expect((await ask(emma, 'candjob/todolist')).clockinout).not.toBeNull();

    const moved = { street: 'Korenmarkt', number: '1', zipcode: '9000', city: 'Gent', country: 'BE' };
    const place = { ...moved, latitude: 0.89, longitude: 0.065, hash: 'a', name: 'Gent' };
    const [{ id: worklocationid }] = company.locations;
    const workplace = { customerid: sofie, worklocationid, customerLocationRequest: place };
    await ask(sofie, 'customerLocationsUpdateWorkLocation', workplace);
    expect(company.office?.city, 'the office has not moved').toBe(before.city);
    const office = { customerid: sofie, customerLocationRequest: { ...place, city: 'Brugge' } };
    await ask(sofie, 'customerLocationsUpdateOfficialLocation', office);
    expect(company.locations[0].city, 'people still work where they did').toBe('Gent');
    await ask(sofie, 'customer/updatefields', { customer: { allowcico: 'N', storyurl: 'zon.example' } });
    profile['storypict1url'] = 'http://zon.example/logo.png';

    expect(await details()).toMatchObject({
      city: before.city,
      customerstoryurl: 'zon.example',
      customerstorypict1url: 'http://zon.example/logo.png',
    });
    expect((await ask(emma, 'candjob/todolist')).clockinout).toBeNull();

    const self = { customerid: sofie };
    const { id: locationId, city } = await ask(sofie, 'customerLocationsGetOfficialLocation', self);
    const places: Answer[] = await ask(sofie, 'customerLocationsGetWorkLocations', self);
    expect(
      places.map(({ id }) => id),
      'the office has a number of its own',
    ).not.toContain(locationId);
    const open = newDay(sofie);
    const moveTo = (id: number) =>
      ask(sofie, 'CustJob/editjob', { job: { id, subfunction: nego.job.subfunction.id, locationId } });
    await expect(moveTo(nego.job.id), 'Emma has agreed to come to the old place').rejects.toThrow('plaats blijft');
    await moveTo(open.id);
    expect(open.address).toMatchObject({ city });
  });

  it('agree on what a finished day was worth, and offer no clock for a day that is over', async () => {
    const clock = async (person: number) => (await ask(person, 'candjob/todolist')).clockinout;
    const missed = inDay(newDay(sofie, 1, { hours: [{ start: 1080, stop: 1200 }] }), karim, Accepted, GrossBlocked);
    const jobDay = newDay(sofie, 1, { type: JobType.Jobday, hours: [{ start: 1080, stop: 1200 }] });
    const visit = inDay(jobDay, lotte, Accepted, GrossBlocked);
    sandbox.setFeature('clockinout', true);
    sandbox.clock.stopAt('2026-03-10T18:05');
    expect(await clock(karim)).toMatchObject({ allowedOptions: { canStartJob: true } });
    expect(await clock(lotte), 'nobody clocks in at a job day').toBeNull();
    sandbox.clock.stopAt('2026-03-10T20:05');
    expect(await clock(karim)).toBeNull();
    await ask(sofie, 'CustJobDay/markpresent', { candid: lotte, negoid: visit.id, addtofavorite: false });
    expect((await ask(lotte, 'candjob/getjobdetailsforfeedback', { negoId: visit.id })).jobDetails).toMatchObject({
      nett: 0,
    });

    const parts = [{ start: 1080, stop: 1140 }];
    await ask(sofie, 'payment/endshift', { hire: { negotiation: missed.id, status: 'E', parts, paidbreak: 'N' } });
    const details = await ask(karim, 'candjob/getjobdetails', { negotiationid: missed.id });
    const planned = await ask(karim, 'candidateContractsGetContractComponents', {
      candidateid: karim,
      from: '2026-03-10',
      to: '2026-03-10',
    });
    const { jobDetails } = await ask(karim, 'candjob/getjobdetailsforfeedback', { negoId: missed.id });
    const pay = [details.jobDetails.nett, jobDetails.nett, planned.find((one: Answer) => one.id === missed.id).nett];
    expect(pay).toEqual([13.49, 13.49, 13.49]);
  });
});
