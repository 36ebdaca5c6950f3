import type { ProviderToken } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { BlanketStableFreelanceVacanciesFRApi } from '../src/app/api/fr/blanket-stable-freelance-vacancies-fr-api';
import { FixedFreelanceVacanciesFRApi } from '../src/app/api/fr/fixed-freelance-vacancies-fr-api';
import { BrxApp } from '../src/app/core/app-context/brx-app';
import { JobType } from '../src/app/core/common/work/job-kinds';
import { CustJobService } from '../src/app/domain/jobs/cust-job-service';
import { Job } from '../src/app/domain/jobs/job';
import { PaymentService } from '../src/app/domain/payment/payment-service';
import type { Sandbox } from './sandbox';
import { startSandbox } from './server';
import { serviceFor } from './testing/open-app';
import { outlineOf } from './world/blanket-vacancies';

const [emma, karim, hugo, louise] = [1001, 1002, 1004, 1010];
const [sofie, nadia, julien] = [2001, 2003, 2004];

/** What the backend makes of a job before anybody hears of it. */
describe('a new job', () => {
  let sandbox: Sandbox;
  beforeAll(async () => (sandbox = await startSandbox({ port: 0 })));
  afterAll(() => sandbox.close());
  beforeEach(() => sandbox.reset('2026-03-09T08:00'));

  const as = <T>(person: number, service: ProviderToken<T>) => serviceFor(sandbox, person, service);

  function jobOn(date: Date, fields: object = {}): Job {
    const { customer } = TestBed.inject(BrxApp);
    // In Leuven: the other place is too far for the candidates.
    const job = new Job({ ...Job.emptyJob(), locationId: 5101, title: 'Garden party', ...fields }, customer);
    job.function = customer!.functions[0].id;
    job.selectSubfunction(customer!.subfunctions);
    job.shifts = [{ at: date, parts: [{ start: 600, stop: 960 }], nr: 1 }];
    return job;
  }

  it('keeps what nothing is reckoned from, through a change as well', async () => {
    const service = await as(sofie, CustJobService);
    const told = { motive: 3, contactpersonfirstname: 'Sam', companyunit: 7, reasondetail: 'Illness', team: 2 };
    const { id } = (await service.createJobAndInviteAllV2(jobOn(new Date(2026, 2, 12), told))).job!;
    const job = new Job(await service.getFullJob(id), TestBed.inject(BrxApp).customer);
    expect(job).toMatchObject(told);

    Object.assign(job, { title: 'Wedding', contactpersonfirstname: 'Kim', dress: 'White shirt' });
    await service.editJob(job);
    const changed = { title: 'Wedding', contactpersonfirstname: 'Kim', dress: 'White shirt', motive: 3 };
    expect(await service.getFullJob(id)).toMatchObject(changed);
  });

  it('keeps its work when its job sheet goes, and no other job begins with that work', async () => {
    const service = await as(sofie, CustJobService);
    const job = jobOn(new Date(2026, 2, 12));
    const { id } = (await service.createJobAndInviteAllV2(job)).job!;
    const { company } = sandbox.world.customer(sofie);
    const [{ subfunction }] = company.subfunctions.splice(
      company.subfunctions.findIndex((sheet) => sheet.subfunction.id === job.subfunction),
      1,
    );
    const stored = new Job(await service.getFullJob(id), TestBed.inject(BrxApp).customer);
    await service.editJob(Object.assign(stored, { description: 'Other words' }));
    expect(sandbox.world.jobs.list.at(-1)).toMatchObject({ id, subfunction, description: 'Other words' });
    expect(await service.createJobAndInviteAllV2(job)).toMatchObject({ status: 'NOK' });
  });

  it('names those in the pool who can’t come, and why', async () => {
    const service = await as(sofie, CustJobService);
    const pool = [emma, karim].map((candidateId) => ({ candidateId, type: 'Favorite', origin: null, labelIds: [] }));
    Object.assign(sandbox.world.dossiers.customer(sofie), { pool });
    Object.assign(sandbox.world.candidate(karim).profile, { allActivitiesDisallowed: true });
    // On the 18th Emma is away.
    const { favorites = [] } = await service.matchJobParams(jobOn(new Date(2026, 2, 18)));
    expect(favorites.map(({ shifts }) => Object.values(shifts)[0])).toMatchObject([
      { status: 'O', allowed: true, reason: expect.any(String) },
      { status: 'A', allowed: false, reason: expect.any(String) },
    ]);
    expect(await service.createJobAndOffer(jobOn(new Date(2026, 2, 18)), [karim])).toMatchObject({
      status: 'NOK',
      msg: 'notAvailable',
      notAvailable: [{ candidate: karim, at: '2026-03-18', status: 'A' }],
    });
  });

  it('is offered with a card where the customer pays in advance', async () => {
    const [bart, an] = [3060, 3000];
    const jobs = await as(bart, CustJobService);
    const { id } = (await jobs.createJobAndInviteFavoritesV2(jobOn(new Date(2026, 2, 12)), [an])).job!;
    const [{ id: nego }] = sandbox.world.jobs.negotiations.filter(({ job }) => job.id === id);
    const payment = TestBed.inject(PaymentService);
    expect(await payment.getAliases()).toMatchObject({ paymentMethod: 'C', aliases: [] });
    const request = { orderid: `J${id}`, prepaid: true, jobtype: JobType.Normal, availabilityshifts: [] };
    const negotiations = [{ id: nego, gross: 100 }];
    expect(await payment.doPayment({ ...request, negotiations })).toMatchObject({ status: 'NOK' });
    const card = { cardno: '4111111111111111', cvc: '123', alias: '1111_1' };
    expect(await payment.doPayment({ ...request, ...card, negotiations })).toMatchObject({ status: 'OK' });
    expect(await payment.getAliases()).toMatchObject({ aliases: [{ alias: '1111_1' }] });
  });

  it('reaches freelancers when it is regular work for them', async () => {
    const api = await as(julien, BlanketStableFreelanceVacanciesFRApi);
    const [{ id }] = sandbox.world.customer(julien).company.locations;
    const work = { subfunctionId: 412, address: { id }, start: '2026-05-01', end: '2026-05-31' };
    const request = { blanketStableFreelanceVacancyCreationRequest: work as never };
    await firstValueFrom(api.customerBlanketStableFreelanceVacancyCreationFRCreate({ customerid: julien, ...request }));
    const told = sandbox.world.notifications.filter(({ type }) => type === 'newblanketvacancy');
    expect(told.map(({ person }) => person.id)).toEqual([hugo, louise]);
  });

  it('is not made as regular work beside freelancers either', async () => {
    const { company } = sandbox.world.customer(nadia);
    const [vacancy] = sandbox.world.blanketVacancies.filter(({ customer }) => customer.id === nadia);
    const { subfunction, address } = outlineOf(vacancy);
    const api = await as(nadia, BlanketStableFreelanceVacanciesFRApi);
    const isValid = async (fields: object) => {
      const work = { subfunctionId: subfunction.id, address, start: '2026-05-01', end: '2026-05-31', ...fields };
      const request = { blanketStableFreelanceVacancyCreationRequest: work as never };
      const answer = api.customerBlanketStableFreelanceVacancyCreationFRValidate({ customerid: nadia, ...request });
      return (await firstValueFrom(answer)).isValid;
    };
    expect(await isValid({})).toBe(false);
    for (const difference of [
      { acknowledgedSimilarWork: true },
      { start: '2027-05-01', end: null },
      { subfunctionId: company.subfunctions.find((one) => one.subfunction !== subfunction)!.subfunction.id },
      { address: { ...address, id: 0, number: '999' } },
    ])
      expect(await isValid(difference), JSON.stringify(difference)).toBe(true);
  });

  it('is not made beside the same work for freelancers before the customer says that it is another', async () => {
    const service = await as(julien, CustJobService);
    const job = jobOn(new Date(2026, 2, 12));
    expect(await service.jobValidation(job, [])).toMatchObject({ status: 'OK' });
    const days = [{ at: '2026-03-12', slots: [{ from: 540, to: 720, break: 0 }], numberOfPeople: 1, practical: '' }];
    const [office] = sandbox.world.customer(julien).company.locations;
    const vacancy = {
      subfunctionId: job.subfunction,
      title: 'Same',
      description: '',
      address: { id: office.id },
      days,
    };
    const api = TestBed.inject(FixedFreelanceVacanciesFRApi);
    const given = { customerid: julien, fixedFreelanceVacancyCreationData: vacancy as never };
    await firstValueFrom(api.customerFixedFreelanceVacancyCreatorFRCreateFixedFreelanceVacancy(given));

    const refused = { status: 'NOK', message: 'job.shifterror', shifts: [{ message: 'val.legal.similarwork' }] };
    expect(await service.jobValidation(job, [])).toMatchObject(refused);
    job.acknowledgedSimilarWork = true;
    expect(await service.jobValidation(job, [])).toMatchObject({ status: 'OK' });
  });
});
