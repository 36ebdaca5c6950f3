import type { ProviderToken } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { BrxApp } from '../src/app/core/app-context/brx-app';
import { AppEvent } from '../src/app/core/common/app/app-event';
import { EventService } from '../src/app/core/events/event-service';
import { CandJobService } from '../src/app/domain/jobs/cand-job-service';
import { CustJobService } from '../src/app/domain/jobs/cust-job-service';
import { Job } from '../src/app/domain/jobs/job';
import { OpenAutoBackupsService } from '../src/app/domain/jobs/open-auto-backups-service';
import { mapVacancyFromTemplate } from '../src/app/domain/jobs/vacancy-templates';
import { InterviewMeetingService } from '../src/app/domain/meetings/interview-meeting-service';
import { MeetingService } from '../src/app/domain/meetings/meeting-service';
import { CustomerSubfunctionService } from '../src/app/domain/subfunctions/customer-subfunction-service';
import { FixedFreelanceJobApiService } from '../src/app/domain/vacancies/freelance/fixed-freelance-job-api-service';
import { SharedVacanciesCandidateInvitesService } from '../src/app/domain/vacancies/shared-vacancies-candidate-invites-service';
import { SharedVacancyUnifiedCustomerService } from '../src/app/domain/vacancies/shared-vacancy-unified-customer-service';
import { VacancyCriteriaService } from '../src/app/domain/vacancies/vacancy-criteria-service';
import type { Sandbox } from './sandbox';
import { startSandbox } from './server';
import { openAppFor } from './testing/open-app';
import { cancel } from './world/work/changes';

const [emma, karim, hugo, ines, sofie, julien] = [1001, 1002, 1004, 1010, 2001, 2004];

describe('jobs, from the customer to the candidate', () => {
  let sandbox: Sandbox;
  beforeAll(async () => (sandbox = await startSandbox({ port: 0 })));
  afterAll(() => sandbox.close());
  beforeEach(() => sandbox.reset('2026-03-09T08:00'));

  const as = async (person: number) => {
    expect(await openAppFor(sandbox, person)).toEqual([]);
  };
  const get = <T>(type: ProviderToken<T>): T => TestBed.inject(type);

  function newJob(fields: object): Job {
    const { customer } = get(BrxApp);
    // In Leuven: the other place is too far for the candidates.
    const job = new Job({ ...Job.emptyJob(), locationId: 5101, ...fields }, customer);
    job.function = customer!.functions[0].id;
    job.selectSubfunction(customer!.subfunctions);
    job.shifts = [{ at: new Date(2026, 2, 28), parts: [{ start: 1320, stop: 1560 }], nr: 1 }];
    return job;
  }

  const invitesOf = async (candidate: number) => {
    await as(candidate);
    const groups = await firstValueFrom(
      get(SharedVacanciesCandidateInvitesService).getGroupedInvitesByCandidateId(candidate),
    );
    return groups.flatMap(({ invites }) => invites);
  };

  it('let a matching candidate find, accept and work a new job', async () => {
    await as(sofie);
    const customer = get(CustJobService);
    const job = newJob({ title: 'Night of the clocks', allownormal: false, allowflex: false });
    expect(await customer.jobValidation(job, [])).toMatchObject({ status: 'OK' });
    const created = await customer.createJobAndInviteAllV2(job);
    expect(created).toMatchObject({ status: 'OK', invited: 1 });

    expect((await invitesOf(karim)).map(({ vacancyId }) => vacancyId)).not.toContain(created.job!.id);
    const invite = (await invitesOf(emma)).find(({ vacancyId }) => vacancyId === created.job!.id)!;
    // Four hours pass before the clocks of this night skip one.
    expect(invite).toMatchObject({ totalHours: 4, days: [{ at: new Date(2026, 2, 28) }] });

    const candidate = get(CandJobService);
    await candidate.showInterest([invite.id]);
    await as(sofie);
    const [applicant] = (await get(CustJobService).getJobCandsV2(created.job!.id)) as { id: number; status: string }[];
    expect(applicant).toMatchObject({ id: emma, status: 'I' });
    await get(CustJobService).createOffer(Object.assign(newJob({}), { id: created.job!.id }), [emma]);

    await as(emma);
    expect(await get(CandJobService).acceptOffer([invite.id], {}, 'wrong')).toMatchObject({ status: 'NOK' });
    expect(await get(CandJobService).acceptOffer([invite.id], {}, 'Welcome-1')).toMatchObject({ status: 'OK' });
    const { jobDetails } = await get(CandJobService).getJobDetailsFromNego(invite.id);
    expect(jobDetails).toMatchObject({ name: 'Kelner', status: 'A', hirestatus: 'S' });
  });

  it('stay where they are when their words or wages change', async () => {
    await as(sofie);
    const customer = get(CustJobService);
    const { company } = sandbox.world.customer(sofie);
    const place = { street: 'Vismarkt', nr: '12', zip: '3000', city: 'Leuven' };
    const carpool = { sameloc: 'C', carpooltime: 45 };
    const { id } = (await customer.createJobAndInviteAllV2(newJob({ ...place, ...carpool, rgphnormal: 17 }))).job!;
    const record = (await customer.getJobAndShifts(id)) as object;
    const job = new Job(record, get(BrxApp).customer).fromYN();
    expect(job).toMatchObject({ ...place, ...carpool, rgphnormal: 17 });
    await customer.editJob(Object.assign(job, { description: 'New words', rgphnormal: 19 }));
    const made = sandbox.world.jobs.list.find((one) => one.id === id)!;
    expect(made).toMatchObject({ description: 'New words', address: company.locations[0] });
    expect(made.details).toMatchObject({ carpooltime: 45, rgphnormal: 19 });
  });

  it('keep the restrictions of a template', async () => {
    await as(sofie);
    const [template] = await firstValueFrom(get(CustJobService).getVacanciesTemplates());
    const studentOnly = { ...template, allowedStatutes: [{ statute: 'Student', requestedGrossPerHour: 14 } as const] };
    const job = newJob({ ...mapVacancyFromTemplate(studentOnly).fromYN(), id: -1 });
    expect(job.toICreateJobV2()).toMatchObject({ shouldbedriver: 'N', rgphstudent: 14 });
    await get(CustJobService).createJobAndInviteAllV2(job);
    expect(sandbox.world.jobs.list.at(-1)).toMatchObject({ title: template.jobTitle, statutes: ['S'] });
  });

  it('tell a customer what is left to do, cancelled job days apart', async () => {
    const [first, second] = sandbox.world.jobs.negotiations.filter(({ hire }) => hire?.status === 'S');
    Object.assign(first.job, { type: 'D' });
    await as(emma);
    await get(CandJobService).cancelContract('Ill', [first.id]);
    cancel(sandbox.world, [second], 'Exam');
    await as(sofie);
    const badges: unknown[] = [];
    get(EventService).subscribe(AppEvent.chatBadge, (payload) => badges.push(payload));
    const todos = await get(CustJobService).getToDoList();
    expect(todos).toMatchObject({
      jobdaycancelled: [{ firstname: 'Emma', description: 'Ill', todoType: 'jobcanceled' }, { firstname: 'Karim' }],
      jobscanceled: [],
      interested: [{ interested: 2 }],
    });
    expect(badges).toEqual([{ badge: 0 }]);
    expect(sandbox.requests).toContain('customerFinanceSettingsBEGetCustomerFinanceSettings');
  });

  it('tell a candidate where somebody has to stand in', async () => {
    await as(emma);
    const todos = await get(CandJobService).getToDoList(emma);
    const named = await firstValueFrom(get(OpenAutoBackupsService).withNames(todos.autobackupTodo));
    expect(named).toMatchObject([{ customerName: 'Brasserie Zon', toDoType: 'autoBackupTodo' }]);
    expect(todos.nonDirectOffersToDo).toHaveLength(1);
    expect(todos.feedbackToDo).toHaveLength(2);

    // The server counts only what it lists itself, which is nothing now.
    sandbox.world.jobs.negotiations.length = 0;
    expect(await get(CandJobService).getToDoList(emma)).toMatchObject({ badge: 1, autobackupTodo: [{}] });
  });

  it('carry a customer’s questions to the candidate, and the answers back', async () => {
    await as(sofie);
    const job = newJob({ title: 'Quiz night', candidatecriteria: 'Speaks French. Has carried three plates!' });
    const { id } = (await get(CustJobService).createJobAndInviteAllV2(job)).job!;
    await as(emma);
    const questions = await firstValueFrom(get(SharedVacancyUnifiedCustomerService).getCandidateCriteria(id, emma));
    expect(questions.map(({ question }) => question)).toEqual(['Speaks French?', 'Has carried three plates?']);
    const answers = questions.map((question) => ({ questionId: question.id, answer: 'Yes' }));
    await firstValueFrom(get(SharedVacancyUnifiedCustomerService).saveCandidateCriteriaAnswers(id, emma, answers));
    await as(sofie);
    expect(await firstValueFrom(get(VacancyCriteriaService).getCandidateCriteriaAnswers(id, emma))).toEqual(answers);
  });

  it.each([
    ['refuses', { message: 'Later.' }, 'Later.'],
    ['fails', { status: 500 }, expect.any(String)],
  ])('show nothing when the backend %s', async (_, disturbance, message) => {
    await openAppFor(sandbox, emma);
    vi.spyOn(console, 'error').mockReturnValue();
    const badges: unknown[] = [];
    get(EventService).subscribe(AppEvent.canTodoNewCount, (payload) => badges.push(payload));
    sandbox.disturb('candjob/todolist', disturbance);
    await expect(get(CandJobService).getToDoList(emma)).rejects.toMatchObject({ message });
    expect(badges).toEqual([]);
  });

  it('bring customer and candidate together for an interview', async () => {
    const application = sandbox.world.jobs.negotiations.find(({ status }) => status === 'I')!;
    await as(sofie);
    const interview = {
      customer: sofie,
      job: application.job.id,
      candidates: [emma],
      type: 'I',
      at: new Date(2026, 2, 10),
      start: 1080,
      end: 1110,
      sameloc: true,
      street: '',
      nr: '',
      bus: '',
      zip: '',
      city: '',
      country: 'BE',
    };
    expect(await get(InterviewMeetingService).createMeeting(interview)).toMatchObject({ status: 'OK' });
    await as(emma);
    const service = get(MeetingService);
    const { results = [] } = await service.getMeetingsByDate(new Date(2026, 2, 9), new Date(2026, 2, 15));
    expect(results).toMatchObject([{ at: '2026-03-10', status: 'I', customerName: 'Brasserie Zon' }]);
    await service.doAcceptDeclineMeeting(results[0].id, 'A');
    expect((await service.doMeetingDetails(results[0].id)).meeting).toMatchObject({
      status: 'A',
      street: 'Korenmarkt',
    });
  });

  it('need a job sheet that the customer has signed', async () => {
    sandbox.features['passwordrequiredtosignjobsheet'] = false;
    await as(sofie);
    const service = get(CustomerSubfunctionService);
    const agreement = { isMedicalExaminationRequired: false, agreeTasksAreCorrect: true, agreeDataIsCorrect: true };
    expect((await service.getRequirements(411)).results).toContainEqual({ type: 'workingTasks', minimum: 1 });
    const create = () => service.createCustomerSubfunction({ customerId: sofie, subfunctionId: 411, ...agreement });
    expect(await create()).toMatchObject({ status: 'OK' });
    expect(await create()).toMatchObject({ status: 'NOK', message: 'err.subfunction.customer.duplicate' });
    expect((await get(CustJobService).getToDoList()).signJobSheet).toEqual([]);
    sandbox.clock.moveOn({ hours: 2 });
    const { signJobSheet } = await get(CustJobService).getToDoList();
    expect(signJobSheet).toMatchObject([{ subfunctionId: 411 }]);
    const { id } = sandbox.world.customer(sofie).company.subfunctions.at(-1)!;
    expect(await service.signCustomerSubfunction({ id, ...agreement })).toMatchObject({ status: 'OK' });
    const { data } = await service.getJobSheet(id);
    expect(new TextDecoder().decode(data).slice(0, 4)).toBe('%PDF');
  });

  it('reach the freelancers whom a French customer chooses', async () => {
    await as(julien);
    const service = get(FixedFreelanceJobApiService);
    const shifts = [{ at: '2026-03-20', parts: [{ start: 540, stop: 1020, break: 0 }], amountOfCandidates: 1 }];
    const job = { subfunctionId: 412, title: 'Light the hall', wagePerHour: 30, shifts };
    expect(await firstValueFrom(service.validateFreelanceFixedJob(job))).toMatchObject({ isValid: true });
    const past = { ...job, shifts: [{ ...shifts[0], at: '2026-03-02' }] };
    await expect(firstValueFrom(service.createFreelanceFixedJobForFavorites(past, [hugo]))).rejects.toThrow();
    const { vacancyId } = await firstValueFrom(service.createFreelanceFixedJobForFavorites(job, [hugo, ines]));
    for (const freelancer of [hugo, ines])
      expect(await invitesOf(freelancer)).toContainEqual(expect.objectContaining({ vacancyId, wagePerHour: 30 }));
  });
});
