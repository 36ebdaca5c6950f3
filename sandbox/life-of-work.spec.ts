import type { ProviderToken } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { firstValueFrom, from, type ObservableInput } from 'rxjs';
import { AutoBackupContractsFRApi } from '../src/app/api/fr/auto-backup-contracts-fr-api';
import { BlanketContractsFRApi } from '../src/app/api/fr/blanket-contracts-fr-api';
import { BlanketVacanciesFRApi } from '../src/app/api/fr/blanket-vacancies-fr-api';
import { ContractsFRApi } from '../src/app/api/fr/contracts-fr-api';
import { FinanceFRApi } from '../src/app/api/fr/finance-fr-api';
import { PricingFRApi } from '../src/app/api/fr/pricing-fr-api';
import { TimesheetsFRApi } from '../src/app/api/fr/timesheets-fr-api';
import { BrxApp } from '../src/app/core/app-context/brx-app';
import { JobType } from '../src/app/core/common/work/job-kinds';
import { CustomerService } from '../src/app/core/user/customer-service';
import { CandidateCertificatesService } from '../src/app/domain/documents/candidate-certificates-service';
import { AvailabilityJobService } from '../src/app/domain/jobs/availability-job-service';
import { CandJobService } from '../src/app/domain/jobs/cand-job-service';
import { CustJobService } from '../src/app/domain/jobs/cust-job-service';
import { Job } from '../src/app/domain/jobs/job';
import { NotificationService } from '../src/app/domain/notifications/notification-service';
import { PaymentService } from '../src/app/domain/payment/payment-service';
import { CandidateContractSettingsService } from '../src/app/domain/settings/candidate-contract-settings-service';
import { BlanketApplicationService } from '../src/app/domain/vacancies/blanket-application-service';
import { FixedFreelanceJobApiService } from '../src/app/domain/vacancies/freelance/fixed-freelance-job-api-service';
import { SharedVacancyFixedFreelanceService } from '../src/app/domain/vacancies/freelance/shared-vacancy-fixed-freelance-service';
import type { Sandbox } from './sandbox';
import { startSandbox } from './server';
import { serviceFor } from './testing/open-app';
import { noPreferences } from './world/customer-dossier';

const [emma, karim, camille, hugo, lotte] = [1001, 1002, 1003, 1004, 1009];
const [sofie, nadia, julien] = [2001, 2003, 2004];
const stars = { score1: 5, score2: 4, score3: 5, score4: 4, score5: 5, feedback: 'Great' };
const opinion = { ...stars, rating: 4.6, showreview: true, notAgreeText: '' } as const;

/** Each kind of work from the first request to the last, and what both sides hear and have to do on the way. */
describe('the life of work', () => {
  let sandbox: Sandbox;
  beforeAll(async () => (sandbox = await startSandbox({ port: 0 })));
  afterAll(() => sandbox.close());
  beforeEach(() => sandbox.reset('2026-03-09T08:00'));

  const as = <T>(person: number, service: ProviderToken<T>) => serviceFor(sandbox, person, service);

  /** A request of the older road, which has to agree. */
  async function does<T>(person: number, service: ProviderToken<T>, act: (service: T) => Promise<object>) {
    expect(await act(await as(person, service))).toMatchObject({ status: 'OK' });
  }

  /** A request of the newer road. */
  async function sends<T, Answer>(
    person: number,
    service: ProviderToken<T>,
    act: (service: T) => ObservableInput<Answer>,
  ) {
    return firstValueFrom(from(act(await as(person, service))));
  }

  /** What the bell has told somebody about these numbers since they last looked, and which to-dos speak of them. */
  async function newsOf(person: number, ids: readonly number[]) {
    const isMeant = (record: object) => new RegExp(`\\b(${ids.join('|')})\\b`).test(JSON.stringify(record));
    const bell = await as(person, NotificationService);
    const { results = [] } = await bell.getNotifications();
    await bell.setAllNotificationsSeen();
    const isCustomer = sandbox.world.person(person).role === 'customer';
    const lists = isCustomer
      ? await TestBed.inject(CustJobService).getToDoList()
      : await TestBed.inject(CandJobService).getToDoList(person);
    return {
      told: results.filter((one) => !one.seen && isMeant(one)).map(({ type }) => type),
      todo: Object.entries(lists).flatMap(([kind, list]) => (Array.isArray(list) && list.some(isMeant) ? kind : [])),
    };
  }

  /** A day with Sofie, for one person. */
  async function newJob(type: JobType = JobType.Normal, more: object = {}): Promise<{ job: Job; id: number }> {
    const service = await as(sofie, CustJobService);
    const { customer } = TestBed.inject(BrxApp);
    // In Leuven: the other place is too far for the candidates.
    const given = { locationId: 5101, type, title: 'Garden party', rgph: 16, ...more };
    const job = new Job({ ...Job.emptyJob(), ...given }, customer);
    job.function = customer!.functions[0].id;
    job.selectSubfunction(customer!.subfunctions);
    job.shifts = [{ at: new Date(2026, 2, 12), parts: [{ start: 600, stop: 960 }], nr: 1 }];
    const { id } = (await service.createJobAndInviteAllV2(job)).job!;
    return { job: Object.assign(job, { id }), id };
  }

  const inviteOf = async (person: number, job: number) =>
    (await (await as(person, CandJobService)).getJobDetails(job)).jobDetails!.id;

  it('of a temp: a day is offered, moved, clocked, confirmed, rated and paid', async () => {
    const { id } = await newJob();
    const nego = await inviteOf(emma, id);
    const emmaDoes = (act: (app: CandJobService) => Promise<object>) => does(emma, CandJobService, act);
    const sofieDoes = (act: (app: CustJobService) => Promise<object>) => does(sofie, CustJobService, act);
    const hears = async (person: number, told: string[], todo: string[]) =>
      expect(await newsOf(person, [id, nego])).toEqual({ told, todo });

    await hears(emma, ['newvacancy'], []);
    await emmaDoes((app) => app.showInterest([nego]));
    await hears(sofie, ['isinterested'], ['interested']);
    const negotiations = [{ id: nego, gross: 0 }];
    const payment = { orderid: `J${id}`, prepaid: false, jobtype: JobType.Normal, availabilityshifts: [] };
    await does(sofie, PaymentService, (app) => app.doPayment({ ...payment, negotiations }));
    await hears(emma, ['newoffer'], ['nonDirectOffersToDo']);
    await emmaDoes((app) => app.acceptOffer([nego], {}, ''));
    await hears(sofie, ['offeraccepted'], []);

    await sofieDoes((app) => app.editNegotiation({ at: '2026-03-12', parts: [{ start: 660, stop: 1020 }] }, nego));
    await hears(emma, ['customereditedshiftcandidate'], ['editshiftToDo']);
    await emmaDoes((app) => app.respondToChangedShift(nego, 'A'));
    await hears(sofie, ['editshiftaccepted'], []);

    sandbox.clock.stopAt('2026-03-12T11:00');
    await emmaDoes((app) => app.doCheckinStartJob());
    await hears(emma, [], ['clockinToDo']);
    await hears(sofie, [], ['identityvalidation']);
    sandbox.clock.stopAt('2026-03-12T16:00');
    await emmaDoes((app) => app.doCheckinEndJob());
    await hears(sofie, ['givefeedbacktocandidate'], ['feedback']);

    const { shift } = await (await as(sofie, CustJobService)).getNegoShiftForFeedback(nego);
    expect(shift!.actualparts).toEqual([{ start: 660, stop: 960 }]);
    const hire = { negotiation: nego, status: 'E', parts: shift!.actualparts, tip: 10 };
    await does(sofie, PaymentService, (app) => app.endShift(hire, {}, []));
    await hears(sofie, [], ['ratings']);
    const again = { negotiation: nego, status: 'E', istopper: false, banlink: false } as const;
    await sofieDoes((app) => app.submitRatings(again, { ...stars, score: 0 }));
    await hears(emma, ['tipreceived', 'givefeedbacktocustomer'], ['feedbackToDo']);
    const tip = sandbox.world.notifications.find(({ type }) => type === 'tipreceived');
    expect(tip).toMatchObject({ screen: 'feedback', message: expect.stringMatching(/€\s10,00$/) });
    await emmaDoes((app) => app.submitFeedback(opinion, nego));

    const { invoices } = (await (await as(sofie, CustomerService)).getInvoices()) as { invoices?: object[] };
    expect(invoices!.at(-1)).toMatchObject({ remainingamount: 166, duedate: '2026-03-26' });
    sandbox.clock.stopAt('2026-03-20T08:00');
    await hears(emma, ['earningssent'], []);
    await hears(sofie, [], []);
  });

  it('of an offer: it needs a complete profile, ends after two days, and one place goes to the first', async () => {
    const { job, id } = await newJob();
    const [emmas, karims] = [await inviteOf(emma, id), await inviteOf(karim, id)];
    const accept = async (person: number, nego: number) =>
      (await as(person, CandJobService)).acceptOffer([nego], {}, '');

    const unready = await (await as(sofie, CustJobService)).createOffer(job, [emma, lotte]);
    expect(unready).toMatchObject({ status: 'NOK', data: { candidates: [lotte] } });
    const jobs = sandbox.world.jobs.list.length;
    expect(await TestBed.inject(CustJobService).createJobAndOffer(job, [lotte])).toMatchObject({ status: 'NOK' });
    expect(sandbox.world.jobs.list, 'a refused offer leaves no job behind').toHaveLength(jobs);
    await does(sofie, CustJobService, (app) => app.createOffer(job, [emma]));
    sandbox.clock.stopAt('2026-03-11T08:01');
    expect(await accept(emma, emmas)).toMatchObject({ status: 'NOK' });
    expect(await newsOf(sofie, [id])).toEqual({ told: ['offerexpiredforcustomer'], todo: [] });

    await does(sofie, CustJobService, (app) => app.createOffer(job, [emma, karim]));
    expect(await accept(emma, emmas)).toMatchObject({ status: 'OK' });
    expect(await accept(karim, karims)).toMatchObject({ status: 'NOK' });
    expect((await newsOf(karim, [karims])).told).toContain('rejectedshiftfilled');
  });

  it('of an offer that needs a certificate: the customer looks at it before the contract holds', async () => {
    const [niels, femke] = [3240, 3250];
    const dossier = sandbox.world.dossiers.candidate(niels);
    [dossier.licences, dossier.certificates] = [{ driverLicences: [] }, []];
    const service = await as(femke, CustJobService);
    const { customer } = TestBed.inject(BrxApp);
    const forklift = { type: JobType.Normal, title: 'Night pallets', rgph: 16, subfunction: 313 };
    const job = new Job({ ...Job.emptyJob(), ...forklift }, customer);
    job.shifts = [{ at: new Date(2026, 2, 13), parts: [{ start: 600, stop: 960 }], nr: 1 }];
    const { id } = (await service.createJobAndInviteFavoritesV2(job, [niels])).job!;
    const nego = await inviteOf(niels, id);
    const hears = async (person: number, told: string[], todo: string[]) =>
      expect(await newsOf(person, [id, nego])).toEqual({ told, todo });

    const app = await as(niels, CandJobService);
    expect(await app.showInterest([nego])).toMatchObject({
      status: 'NOK',
      message: expect.stringContaining('rijbewijs'),
    });
    dossier.licences = { driverLicences: [{ driverLicenceId: 3 }] };
    expect(await app.showInterest([nego])).toMatchObject({
      status: 'NOK',
      message: expect.stringContaining('certificaat'),
    });
    const certificate = { candidateId: niels, certificateId: 3, acquiredAt: '2025-05-01', expiresAt: null };
    const file = new Blob(['%PDF'], { type: 'application/pdf' });
    const { id: paper = 0 } = await sends(niels, CandidateCertificatesService, (papers) =>
      papers.addCandidateCertificate(certificate, file),
    );
    await does(niels, CandJobService, (candidate) => candidate.showInterest([nego]));
    await does(femke, CustJobService, (company) => company.createOffer(Object.assign(job, { id }), [niels]));
    await newsOf(femke, [id]);
    await does(niels, CandJobService, (candidate) => candidate.acceptOffer([nego], {}, ''));
    await hears(femke, ['offerfrozencustomer'], []);
    await newsOf(niels, [id, nego]);
    await sends(femke, CandidateCertificatesService, (papers) => papers.approveCertificate(niels, paper));
    await hears(femke, ['frozenofferacceptedcustomer'], []);
    await hears(niels, ['newcontract'], []);
    const { jobDetails } = await (await as(niels, CandJobService)).getJobDetailsFromNego(nego);
    expect(jobDetails).toMatchObject({ status: 'A', requiredCertificates: [3], requiresshoes: true });
  });

  it('of a job with open hours: the candidate chooses the day, the offer brings the hours', async () => {
    const agreed = { ...noPreferences, istopper: 'Y' } as const;
    sandbox.world.dossiers.customer(sofie).preferences.set(emma, agreed);
    const { id } = await newJob(JobType.Availability, { isInstantContract: true });
    sandbox.world.jobs.list.at(-1)!.shifts[0].parts = [{ start: 0, stop: 0 }];
    const nego = await inviteOf(emma, id);
    const invite = await (await as(emma, CandJobService)).getJobDetailsFromNego(nego);
    expect(invite.jobDetails).toMatchObject({ isInstantContract: false, istopper: false });
    await does(emma, CandJobService, (app) => app.showInterest([nego]));
    const company = await as(sofie, CustJobService);
    expect(await company.resendOffer([nego]), 'an offer without hours').toMatchObject({ status: 'NOK' });
    const shifts = [{ at: '2026-03-12', parts: [{ start: 720, stop: 900 }] }];
    await does(sofie, AvailabilityJobService, (app) => app.createOffer(id, emma, shifts));
    const { jobDetails } = await (await as(emma, CandJobService)).getJobDetailsFromNego(nego);
    expect(jobDetails).toMatchObject({ status: 'O', shifts });
  });

  it('of people who meet on a job day: they come, and nobody pays', async () => {
    const { job, id } = await newJob(JobType.Jobday);
    const nego = await inviteOf(emma, id);
    const hears = async (person: number, told: string[], todo: string[]) =>
      expect(await newsOf(person, [id, nego])).toEqual({ told, todo });
    await does(sofie, CustJobService, (app) => app.createOffer(job, [emma]));
    await hears(emma, ['newoffer', 'newvacancy'], ['nonDirectJobdayOffersToDo']);
    await does(emma, CandJobService, (app) => app.acceptOffer([nego], {}, ''));
    sandbox.clock.stopAt('2026-03-12T17:00');
    await hears(sofie, ['offeraccepted'], ['jobdayfeedback']);

    const invoices = sandbox.world.invoices.length;
    await does(sofie, CustJobService, (app) => app.markCandidateAsPresent(emma, nego, true));
    await hears(emma, ['giveratingtocustomer'], ['feedbackToDo']);
    expect(sandbox.world.invoices).toHaveLength(invoices);
  });

  it('of a stand-in: somebody falls out, a neighbour takes over and is paid', async () => {
    await sends(karim, CandidateContractSettingsService, (settings) =>
      settings.candidateContractSettingsEnableAutoBackup(karim),
    );
    const { job, id } = await newJob(JobType.Normal, { autoBackupEnabled: true });
    await does(sofie, CustJobService, (app) => app.createOffer(job, [emma]));
    const nego = await inviteOf(emma, id);
    await does(emma, CandJobService, (app) => app.acceptOffer([nego], {}, ''));
    await does(emma, CandJobService, (app) => app.cancelContract('Ill', [nego]));

    const search = sandbox.world.jobs.autoBackups.at(-1)!.id;
    expect(await newsOf(karim, [search])).toEqual({ told: ['autobackup-newcontract-can'], todo: ['autobackupTodo'] });
    const day = { candidateid: karim, autobackupdayid: search };
    await sends(karim, AutoBackupContractsFRApi, (api) => api.candidateAutoBackupContractsFRAccept(day));
    expect(await newsOf(sofie, [search, nego])).toEqual({ told: ['autobackup-accepted-cus'], todo: [] });
    const { shifts } = await (await as(sofie, CustJobService)).getShiftsForDate(new Date(2026, 2, 12), 0, 0);
    expect(shifts!.find((shift) => shift.job === id)!.candidates).toMatchObject([
      { id: karim, negostatus: 'A' },
      { id: emma, negostatus: 'C' },
    ]);

    const replacement = await inviteOf(karim, id);
    sandbox.clock.stopAt('2026-03-12T09:45');
    await does(karim, CandJobService, (app) => app.doCheckinStartJob());
    sandbox.clock.stopAt('2026-03-12T16:00');
    await does(karim, CandJobService, (app) => app.doCheckinEndJob());
    expect(await newsOf(sofie, [replacement])).toEqual({ told: ['givefeedbacktocandidate'], todo: ['feedback'] });
    const { shift } = await (await as(sofie, CustJobService)).getNegoShiftForFeedback(replacement);
    const hire = { negotiation: replacement, status: 'E', parts: shift!.actualparts };
    await does(sofie, PaymentService, (app) => app.endShift(hire, {}, []));
    expect(await newsOf(karim, [replacement])).toMatchObject({
      told: ['givefeedbacktocustomer'],
      todo: ['feedbackToDo'],
    });
    const { invoices } = (await (await as(sofie, CustomerService)).getInvoices()) as { invoices?: object[] };
    expect(invoices!.at(-1)).toMatchObject({ remainingamount: 187.2 });
  });

  it('of a freelancer: hours are confirmed, disputed, agreed and invoiced', async () => {
    const shifts = [{ at: '2026-03-11', parts: [{ start: 540, stop: 1020, break: 0 }], amountOfCandidates: 1 }];
    const work = { subfunctionId: 412, title: 'Light the hall', wagePerHour: 30, shifts };
    const { vacancyId } = await sends(julien, FixedFreelanceJobApiService, (service) =>
      service.createFreelanceFixedJobForFavorites(work, [hugo]),
    );
    const day = sandbox.world.jobs.negotiations.at(-1)!;
    const { id } = day;
    const hears = async (person: number, told: string[], todo: string[]) =>
      expect(await newsOf(person, [vacancyId, id])).toEqual({ told, todo });

    await hears(hugo, ['newvacancy'], []);
    await sends(hugo, SharedVacancyFixedFreelanceService, (app) =>
      app.applyFixedFreelanceInvite(hugo, id, [day.shift.id]),
    );
    await hears(julien, ['isinterested'], ['fixedFreelanceVacancyInterested']);
    const application = { customerid: julien, applicationid: id };
    await sends(julien, SharedVacancyFixedFreelanceService, (app) => app.makeFixedFreelanceOffer(application));
    await hears(hugo, ['newoffer'], ['fixedFreelanceOfferToDo']);
    const offer = { candidateid: hugo, componentid: id };
    await sends(hugo, SharedVacancyFixedFreelanceService, (app) => app.acceptFixedFreelanceOfferContract(offer));
    await hears(julien, ['offeraccepted'], []);

    sandbox.clock.stopAt('2026-03-12T09:00');
    await hears(hugo, [], ['confirmContractDayToDo']);
    const expenses = [{ amount: 20, description: 'Cables', fileIds: [] }];
    const hours = { slots: [{ from: 540, to: 1080, break: null }], expenses };
    const confirmation = { candidateid: hugo, contractid: id, contractdayid: id };
    await sends(hugo, ContractsFRApi, (api) =>
      api.candidateContractDaysConfirmAndChange({ ...confirmation, contractDayConfirmAndChangeRequest: hours }),
    );
    await hears(julien, ['approvetimesheetreminder'], ['customerValidateTimesheets']);
    const slots = [{ from: 540, to: 1020, break: null }];
    const objection = { slots, comment: 'We left at five.', expenses: [] };
    const sheetOfDay = { customerid: julien, timesheetid: id };
    const priceIf = async (hoursWorked: typeof slots) =>
      sends(julien, PricingFRApi, (api) =>
        api.customerTimesheetsPricingDisputeTimesheetPricing({
          ...sheetOfDay,
          timesheetDisputeWorkedRequestWithBonus: { slots: hoursWorked, expenses: [], discountIds: [] },
        }),
      );
    expect(await priceIf(slots)).toMatchObject({
      feeBreakDown: { workedHours: { amount: 8, total: 240 }, expenses: { total: 20 } },
    });
    await sends(julien, TimesheetsFRApi, (api) =>
      api.customerTimesheetsDisputeTimesheet({
        ...sheetOfDay,
        timesheetDisputeWorkedRequest: objection,
      }),
    );
    await hears(hugo, ['timesheetdisputedreminder'], ['openTimeRegistrationDisputeToDo']);
    const [sheet] = await sends(hugo, TimesheetsFRApi, (api) =>
      api.candidateTimesheetsGetTimesheets({ candidateid: hugo, withDispute: true }),
    );
    const answer = { candidateid: hugo, timesheetid: id, disputeid: sheet.dispute!.id };
    await sends(hugo, TimesheetsFRApi, (api) => api.candidateTimesheetsAgreeDispute(answer));
    await hears(julien, ['timesheetdisputeagreed'], []);
    const { invoices } = (await (await as(julien, CustomerService)).getInvoices()) as { invoices?: object[] };
    expect(invoices!.at(-1)).toMatchObject({ remainingamount: 8 * 30 + 20 });
    const [own] = await sends(hugo, FinanceFRApi, (api) =>
      api.candidatesFreelanceInvoiceGetAllForCandidate({ candidateid: hugo }),
    );
    expect(own).toMatchObject({ amount: 260, payOutStatus: 'Open' });
    sandbox.clock.stopAt('2026-03-19T09:00');
    const [paid] = await sends(hugo, FinanceFRApi, (api) =>
      api.candidatesFreelanceInvoiceGetAllForCandidate({ candidateid: hugo }),
    );
    expect(paid).toMatchObject({ payOutStatus: 'Paid', payoutAt: '2026-03-19' });
  });

  it('of regular work: a vacancy becomes a contract, a planned week and paid days', async () => {
    const { company } = sandbox.world.customer(nadia);
    const morning = { parts: [{ start: 360, stop: 660 }], hasBreak: false };
    const work = {
      title: 'Early birds',
      description: '',
      customerSubfunctionId: company.subfunctions[0].id,
      address: { id: company.locations[0].id },
      allowedStatutes: [{ statute: 'Normal' }],
      requiredPeople: 1,
      from: '2026-03-16',
      to: '2026-06-30',
      roster: { type: 'fixed', monday: morning },
    };
    const { id: vacancy = 0 } = await sends(nadia, BlanketVacanciesFRApi, (api) =>
      api.customersBlanketVacancyFRCreateVacancy({ id: nadia, customersBlanketVacancyFRGetPricingRequest: work }),
    );
    const invite = sandbox.world.blanketVacancies.at(-1)!.applications[0].id;
    expect(await newsOf(camille, [vacancy])).toMatchObject({ told: ['newblanketvacancy'] });
    await sends(camille, BlanketVacanciesFRApi, (api) => api.blanketInviteAcceptVacancy({ id: invite }));
    const applied = { told: ['blanketvacancyisinterested'], todo: ['blanketVacancyInterested'] };
    expect(await newsOf(nadia, [vacancy])).toEqual(applied);
    await sends(nadia, BlanketApplicationService, (app) =>
      app.acceptBlanketApplication(invite, new Date(2026, 2, 16), new Date(2026, 5, 30)),
    );

    const contract = sandbox.world.blanketContracts.at(-1)!.id;
    const offered = { told: ['blanketnewoffer'], todo: ['nonDirectBlanketOffersToDo'] };
    expect(await newsOf(camille, [contract])).toEqual(offered);
    const offer = { candidateid: camille, id: contract };
    await sends(camille, BlanketContractsFRApi, (api) => api.candidateBlanketContractsFRAcceptContract(offer));
    expect(await newsOf(nadia, [contract])).toMatchObject({ todo: ['blanketContractSubmitPlanningTodos'] });
    const free = { tuesday: null, wednesday: null, thursday: null, friday: null, saturday: null, sunday: null };
    await sends(nadia, BlanketContractsFRApi, (api) =>
      api.customerBlanketContractPlanningsCreatePlanning({
        customerid: nadia,
        id: contract,
        yearweek: 202612,
        customerBlanketContractPlanningsCreatePlanningRequest: { ...free, monday: morning },
      }),
    );
    expect(await newsOf(nadia, [contract])).toEqual({ told: [], todo: [] });

    const nego = sandbox.world.jobs.negotiations.at(-1)!.id;
    sandbox.clock.stopAt('2026-03-16T06:00');
    await does(camille, CandJobService, (app) => app.doCheckinStartJob());
    sandbox.clock.stopAt('2026-03-16T11:00');
    await does(camille, CandJobService, (app) => app.doCheckinEndJob());
    expect(await newsOf(nadia, [nego])).toEqual({ told: ['givefeedbacktocandidate'], todo: ['feedback'] });
    const hire = { negotiation: nego, status: 'E', parts: morning.parts };
    await does(nadia, PaymentService, (app) => app.endShift(hire, {}, []));
    const { invoices } = (await (await as(nadia, CustomerService)).getInvoices()) as { invoices?: object[] };
    expect(invoices!.at(-1)).toMatchObject({ duedate: '2026-03-30' });
  });
});
