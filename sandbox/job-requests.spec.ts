import { TestBed } from '@angular/core/testing';
import { addDays } from 'date-fns';
import { firstValueFrom, type Observable } from 'rxjs';
import { BlanketContractsFRApi } from '../src/app/api/fr/blanket-contracts-fr-api';
import { BrxApp } from '../src/app/core/app-context/brx-app';
import { toNoon } from '../src/app/core/common/dates/dates';
import { HireStatus } from '../src/app/core/common/work/hire-status';
import { NegoStatus } from '../src/app/core/common/work/nego-status';
import { CandidateBlanketContractService } from '../src/app/domain/contracts/candidate-blanket-contract-service';
import { SharedBlanketContractCustomerService } from '../src/app/domain/contracts/shared-blanket-contract-customer-service';
import { SharedCustomerFreelanceContractsService } from '../src/app/domain/contracts/shared-customer-freelance-contracts-service';
import { CandJobService } from '../src/app/domain/jobs/cand-job-service';
import { CustJobService } from '../src/app/domain/jobs/cust-job-service';
import { Job } from '../src/app/domain/jobs/job';
import { MeetingService } from '../src/app/domain/meetings/meeting-service';
import { applySlotChanges } from '../src/app/domain/time-slots/slot-changes';
import { formatTimeSlots, sortSlotsByStart } from '../src/app/domain/time-slots/time-slot';
import { BlanketJobs } from '../src/app/customer/job-manage/blanket-jobs';
import { BlanketApplicationService } from '../src/app/domain/vacancies/blanket-application-service';
import { BlanketJobController } from '../src/app/domain/vacancies/blanket-job-controller';
import { SharedVacancyFixedFreelanceService } from '../src/app/domain/vacancies/freelance/shared-vacancy-fixed-freelance-service';
import { SharedVacancyUnifiedCustomerService } from '../src/app/domain/vacancies/shared-vacancy-unified-customer-service';
import type { Sandbox } from './sandbox';
import { startSandbox } from './server';
import { openAppFor } from './testing/open-app';
import { termsOf, type Negotiation } from './world/jobs';

const [emma, camille, hugo, sofie, nadia, julien] = [1001, 1003, 1004, 2001, 2003, 2004];
const score = { score1: 5, score2: 4, score3: 5, score4: 4, score5: 5, feedback: 'Great' };

/** Each request in the order in which people send them, from the first data of the sandbox. */
describe('requests about jobs', () => {
  let sandbox: Sandbox;
  beforeAll(async () => (sandbox = await startSandbox({ port: 0 })));
  afterAll(() => sandbox.close());
  beforeEach(() => sandbox.reset('2026-03-09T08:00'));

  const own = (candidate: number, test: (nego: Negotiation) => boolean): Negotiation =>
    sandbox.world.jobs.ofCandidate(sandbox.world.candidate(candidate)).find(test)!;
  const withHire = (status: HireStatus) => own(emma, ({ hire }) => hire?.status === status);

  it('take a candidate through a day’s work', async () => {
    const nego = withHire(HireStatus.GrossBlocked);
    await openAppFor(sandbox, emma);
    const service = TestBed.inject(CandJobService);
    expect(await service.getClockinWithTagPossibilities()).toMatchObject({ message: 'Clockin.noCurrentContracts' });
    const now = (time: string) => sandbox.clock.stopAt(`2026-03-10T${time}`);

    now('08:55');
    expect((await service.getClockinWithTagPossibilities()).allowedOptions).toMatchObject({ canStartJob: true });
    await service.doCheckinStartJob();
    now('12:30');
    await service.doCheckinBreak(undefined, true);
    now('13:00');
    await service.doCheckinBreak(undefined, false);
    now('17:05');
    expect((await service.getClockinWithTagPossibilities()).hire).toMatchObject({ workedTime: 460, breakTime: 30 });
    const { shift } = await service.getShiftToClockOut();
    expect(shift).toMatchObject({ id: nego.id, needsReview: true });
    expect(await service.doClockInOut(shift!)).toMatchObject({ status: 'OK', newFee: 101.18 });
    expect(await service.doClockInOut(shift!)).toMatchObject({ status: 'NOK', message: 'alreadydone' });

    const { jobDetails } = await service.getJobDetailsForFeedback(nego.id);
    expect(jobDetails).toMatchObject({ needsreview: true, score1: 0 });
    const feedback = { ...score, rating: 4.6, showreview: true, notAgreeText: '' } as const;
    expect(await service.submitFeedback(feedback, nego.id)).toMatchObject({ status: 'OK' });
  });

  it('let customers change and cancel work, and candidates answer', async () => {
    const nego = withHire(HireStatus.GrossBlocked);
    const { id, shift } = nego;
    const ask = async (request: (service: CustJobService) => Promise<unknown>) => {
      await openAppFor(sandbox, sofie);
      expect(await request(TestBed.inject(CustJobService))).toMatchObject({ status: 'OK' });
      await openAppFor(sandbox, emma);
      return TestBed.inject(CandJobService);
    };

    const parts = [{ start: 600, stop: 900 }];
    let candidate = await ask((service) => service.editNegotiation({ ...shift, parts }, id));
    expect((await candidate.getToDoList(emma)).editshiftToDo).toMatchObject([{ negotiation: id }]);
    expect((await candidate.getPendingShift(id)).newShift).toMatchObject({ parts });
    await candidate.respondToChangedShift(id, 'A');
    expect(termsOf(nego).parts).toEqual(parts);

    candidate = await ask((service) => service.cancelNegos('Rain', [id]));
    expect(await candidate.getPendingShift(id)).toMatchObject({ reason: [{ reason: 'Rain' }] });
    await candidate.respondToCancelShift(id, 'A');
    expect(await candidate.getJobDetailsFromNego(id)).toMatchObject({ jobDetails: { status: 'K' } });
  });

  it('give a customer all there is to know', async () => {
    await openAppFor(sandbox, sofie);
    const service = TestBed.inject(CustJobService);
    const worked = withHire(HireStatus.ClockedOut);
    const { job, shift } = worked;
    const answers = {
      job: service.getJobAndShifts(job.id),
      last: service.getLastJobs(3, sandbox.world.customer(sofie) as never),
      calendar: service.getShiftsForDate(new Date(2026, 2, 8), 0, 0),
      overview: service.getShiftsOverview(2026, 2),
      detail: service.getNegoCandDetail(worked.id),
      hours: service.getNegoShiftForFeedback(worked.id),
      offers: service.getShiftsforNegos([worked.id]),
      codes: service.getCodes([worked.id]),
      hire: service.getHire(worked.id),
      jobs: service.getCandJobs(emma, [job.id]),
      basic: service.getBasicCandidateById(emma),
      candidate: service.getCandidate(emma, shift.id),
      cancellation: service.getCancellationDetails([worked.id]),
      identity: service.getIdentityValidationDetail(worked.id),
      overlap: service.checkOfferForOverLappingShifts([{ negotiation: worked.id }]),
      rating: service.submitRatings(
        { negotiation: worked.id, status: HireStatus.ConfirmedByCustomer, istopper: false, banlink: true },
        { ...score, score: 0 },
      ),
    };
    const entries = Object.entries(answers).map(async ([name, answer]) => [name, await answer]);
    expect(Object.fromEntries(await Promise.all(entries))).toMatchObject({
      job: { id: job.id, wanted: 2, accepted: 2 },
      last: { length: 3 },
      calendar: {
        shifts: [{ shiftid: shift.id, shiftpassed: true, candidates: [{ id: emma }, {}] }],
        meetings: { length: 1 },
      },
      overview: { shifts: expect.arrayContaining([{ date: '2026-03-08', status: 'A' }]) },
      detail: { candidate: { id: emma, hascontractwithcust: true } },
      hours: { shift: { negotiation: worked.id, hirestatus: 'O' }, checkins: [] },
      offers: { shift: [{ candid: emma }] },
      codes: [{ codes: [{ code: 101, amount: 5 }] }],
      hire: { hire: { id: worked.id, custrating: null } },
      jobs: { jobs: [{ nrshifts: 1 }] },
      basic: { result: { statute: 'S' } },
      candidate: { candidate: { firstname: 'Emma' } },
      cancellation: { result: { cancelWithPay: [{ at: '2026-03-08' }] } },
      identity: { idvalidationdetails: { identityvalidatedby: 0 } },
      overlap: { status: 'OK' },
      rating: { status: 'OK' },
    });
    expect(await service.getHire(worked.id)).toMatchObject({ hire: { candrating: score, custrating: null } });
    expect(sandbox.world.dossiers.customer(sofie).banned).toContain(emma);
  });

  it('take a freelancer from the invite to the contract', async () => {
    const read = <T>(stream: Observable<T>) => firstValueFrom(stream);
    const open = async (person: number) => {
      await openAppFor(sandbox, person);
      return TestBed.inject(SharedVacancyFixedFreelanceService);
    };
    const { id, job, shift } = own(hugo, (nego) => nego.job.contract === 'Freelance' && !nego.status);

    await read((await open(hugo)).applyFixedFreelanceInvite(hugo, id, [shift.id]));
    const customer = await open(julien);
    const [application] = await read(customer.fetchFixedFreelanceVacancyApplications(job.id));
    expect(application).toMatchObject({ candidateId: hugo, status: 'Interested' });
    await read(customer.makeFixedFreelanceOffer({ customerid: julien, applicationid: application.id }));
    expect(await read(customer.fetchFixedFreelanceVacancyContracts(job.id))).toMatchObject([{ status: 'Offered' }]);

    const parameters = { candidateid: hugo, componentid: application.id };
    await read((await open(hugo)).acceptFixedFreelanceOfferContract(parameters));
    expect(own(hugo, (nego) => nego.id === id).status).toBe(NegoStatus.Accepted);

    await open(julien);
    const updateSlots = [{ id: 1, from: 600, to: 720, break: null }];
    const insertSlots = [{ from: 1080, to: 1200, break: null }];
    const edit = { updateSlots, insertSlots };
    await TestBed.inject(SharedCustomerFreelanceContractsService).editCustomerContractDay(julien, id, edit);
    await open(hugo);
    const contracts = TestBed.inject(SharedCustomerFreelanceContractsService);
    const { day } = await read(contracts.getFixedFreelanceContractDayAsCandidate(hugo, id, id));
    const request = await read(contracts.getFixedFreelanceContractDayEditRequestAsCandidate(hugo, id));
    const hours = formatTimeSlots(sortSlotsByStart(applySlotChanges(day.slots, request.slots)), ', ');
    expect(hours.replaceAll('\u00a0', ' ')).toBe('10:00 – 12:00, 13:00 – 17:00, 18:00 – 20:00');
    await read(contracts.acceptFixedFreelanceContractDayEditRequestAsCandidate(hugo, id));
    expect(termsOf(own(hugo, (nego) => nego.id === id)).parts).toMatchObject([
      { start: 600, stop: 720 },
      { start: 780, stop: 1020 },
      { start: 1080, stop: 1200 },
    ]);
  });

  it('bring a customer and a neighbour together for regular work', async () => {
    const read = <T>(stream: Observable<T>) => firstValueFrom(stream);
    await openAppFor(sandbox, nadia);
    const [{ vacancyId, applicationId }] = (await TestBed.inject(CustJobService).getToDoList())
      .blanketVacancyInterested;
    const vacancies = await read(TestBed.inject(SharedVacancyUnifiedCustomerService).getCustomerOpenVacancies());
    expect(vacancies.find(({ id }) => id === vacancyId)).toMatchObject({
      hoursPerWeek: 15,
      address: { city: 'Lille' },
    });
    const detail = () => read(TestBed.inject(BlanketJobs).getCustomerBlanketVacancy(vacancyId));
    const place = { address: { city: 'Lille' }, roster: { type: 'fixed' } };
    expect(await detail()).toMatchObject({ ...place, status: 'Searching' });

    const applications = TestBed.inject(BlanketApplicationService);
    const [applicant] = await read(applications.getBlanketApplicationsByVacancyId(vacancyId));
    expect(applicant).toEqual(await read(applications.getBlanketApplicationById(applicationId)));
    const { feePerWeek } = await read(applications.getBlanketApplicationPricingById(applicationId));
    expect(feePerWeek).toBeCloseTo(applicant.feePerHour * 15);
    const [from, to] = [new Date(2026, 3, 1, 12), new Date(2026, 5, 30, 12)];
    await read(applications.acceptBlanketApplication(applicationId, from, to));
    await expect(applications.rejectApplication(applicationId)).rejects.toBeDefined();

    await openAppFor(sandbox, camille);
    const [{ blanketContractId: id }] = (await TestBed.inject(CandJobService).getToDoList(camille))
      .nonDirectBlanketOffersToDo;
    const own = { candidateid: camille, id };
    await read(TestBed.inject(BlanketContractsFRApi).candidateBlanketContractsFRAcceptContract(own));
    await openAppFor(sandbox, nadia);
    const contracts = TestBed.inject(SharedBlanketContractCustomerService);
    const contract = await read(contracts.getBlanketContractById(id));
    expect(contract).toMatchObject({ ...place, candidateId: camille, status: 'Accepted', from, to });
    const customerSubfunction = { subfunction: { name: expect.any(String) } };
    expect(await detail()).toMatchObject({ status: 'Filled', contracts: [{ id }], customerSubfunction });
    const details = await read(TestBed.inject(BlanketJobs).getBlanketContractDetail(id));
    expect(details).toMatchObject({ id, customerSubfunction });
    expect(await read(contracts.getBlanketContractsById([id]))).toEqual([contract]);
  });

  it.each([nadia, sofie])(
    'let customer %i publish regular work for the pool, and offer it to one member',
    async (id) => {
      await openAppFor(sandbox, id);
      const { customer } = TestBed.inject(BrxApp);
      const ctrl = TestBed.inject(BlanketJobController);
      const job = new Job({ ...Job.emptyJob(), title: 'Mornings', ...(id === nadia && { motive: 3 }) }, customer);
      job.subfunction = customer!.subfunctions[0].id;
      const morning = { parts: [{ start: 480, stop: 720 }], hasBreak: false };
      const defaults = ctrl.getDefaults();
      const info = {
        ...defaults,
        endDate: addDays(defaults.startDate, 90).toISOString(),
        roster: { type: 'fixed', monday: morning } as const,
      };
      const pool = await ctrl.getPoolMembersForBlanketVaca(job, info);
      if (pool.type === 'job') throw new Error('The job was refused.');
      const [{ id: member, type }] = pool.candidates;
      expect(type).toBeDefined();
      expect(await ctrl.validateBlanketVacancy(job, info)).toMatchObject({ isValid: true });
      const { id: vacancy } = await ctrl.invitePoolMembersForBlanketVacancy(job, info, [member]);
      const stored = sandbox.world.blanketVacancies.find((one) => one.id === vacancy);
      expect(stored?.applications.map(({ candidate }) => candidate.id)).toEqual([member]);

      await expect(ctrl.createBlanketContract(job, { ...info, roster: undefined }, [member])).rejects.toThrow();
      expect(await ctrl.validateBlanketContract(job, info, [member])).toMatchObject({ isJobValid: true });
      await ctrl.createBlanketContract(job, info, [member]);
      await openAppFor(sandbox, member);
      const offers = TestBed.inject(CandidateBlanketContractService);
      const [offer] = await firstValueFrom(offers.getAllBlanketContractOffers(member));
      expect(offer).toMatchObject({ from: new Date(toNoon(info.startDate)), status: 'Offered' });
      await offers.acceptBlanketOffer(offer.id);
      expect(await firstValueFrom(offers.getBlanketContractById(offer.id))).toMatchObject({ status: 'Accepted' });
    },
  );

  it('keep strangers out', async () => {
    vi.spyOn(console, 'warn').mockReturnValue();
    const foreign = own(hugo, ({ status }) => !status);
    await openAppFor(sandbox, emma);
    expect(await TestBed.inject(CandJobService).showInterest([foreign.id])).toMatchObject({ status: 'NOK' });
    expect(await TestBed.inject(MeetingService).doMeetingDetails(foreign.id)).toMatchObject({ status: 'NOK' });
  });
});
