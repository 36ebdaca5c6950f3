import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { CandJobService } from '../src/app/domain/jobs/cand-job-service';
import { CustJobService } from '../src/app/domain/jobs/cust-job-service';
import { SharedVacancyUnifiedCustomerService } from '../src/app/domain/vacancies/shared-vacancy-unified-customer-service';
import type { Sandbox } from './sandbox';
import { startSandbox } from './server';
import { openAppFor } from './testing/open-app';

/** Their records are written, not lived through: what reads them has to cope with each. */
describe('the crowd', () => {
  let sandbox: Sandbox;
  beforeAll(async () => (sandbox = await startSandbox({ port: 0 })));
  afterAll(() => sandbox.close());
  beforeEach(() => sandbox.reset('2026-03-09T08:00'));

  it.each([
    ['Belgium', 3040, 3050],
    ['France', 3140, 3150],
    ['the Netherlands', 3240, 3250],
    ['Germany', 3340, 3350],
  ])('has busy people in %s', async (_, candidate, customer) => {
    await openAppFor(sandbox, candidate);
    const offers = await TestBed.inject(CandJobService).getToDoList(candidate);
    expect(offers).toMatchObject({ clockinToDo: [{}], directOfferToDo: [{}], nonDirectJobdayOffersToDo: [{}] });

    await openAppFor(sandbox, customer);
    const service = TestBed.inject(CustJobService);
    expect(await service.getToDoList()).toMatchObject({ jobscanceled: expect.arrayContaining([expect.anything()]) });
    const models = await service.getLastJobs(50, sandbox.world.customer(customer) as never);
    expect(models?.length).toBeGreaterThan(25);
    expect((await service.getShiftsForDate(new Date(2026, 2, 11), 0, 0)).shifts!.length).toBeGreaterThan(8);
    const open = await firstValueFrom(TestBed.inject(SharedVacancyUnifiedCustomerService).getCustomerOpenVacancies());
    expect(open.some(({ vacancyType }) => vacancyType === 'LegacyBlanketInterim')).toBe(true);
  });
});
