import type { ProviderToken } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { ContractsBEApi } from '../src/app/api/be/contracts-be-api';
import { HireStatus } from '../src/app/core/common/work/hire-status';
import { NegoStatus } from '../src/app/core/common/work/nego-status';
import { succeed } from '../src/app/core/transport/refusal';
import { CandJobService } from '../src/app/domain/jobs/cand-job-service';
import { CustJobService } from '../src/app/domain/jobs/cust-job-service';
import { NotificationService } from '../src/app/domain/notifications/notification-service';
import type { Sandbox } from './sandbox';
import { startSandbox } from './server';
import { serviceFor } from './testing/open-app';
import { bring } from './world/history';
import { termsOf, type Negotiation } from './world/jobs';
import { price } from './world/pay';
import { referralOf } from './world/people';
import { pastWorkOf } from './world/reputation';
import { clockOut, demandHire, endDay, markAbsent } from './world/work/days';

const [emma, sofie] = [1001, 2001];

describe('a working day', () => {
  let sandbox: Sandbox;
  let nego: Negotiation;
  beforeAll(async () => (sandbox = await startSandbox({ port: 0 })));
  afterAll(() => sandbox.close());
  beforeEach(() => {
    sandbox.reset('2026-03-09T08:00');
    const { world } = sandbox;
    const [model] = world.jobs.madeBy(world.customer(sofie));
    const job = world.jobs.create({
      ...model,
      shifts: [{ at: '2026-03-11', parts: [{ start: 600, stop: 960 }], nr: 1 }],
    });
    [nego] = bring(world, job, world.candidate(emma), NegoStatus.Accepted, HireStatus.GrossBlocked);
  });

  const as = <T>(person: number, service: ProviderToken<T>) => serviceFor(sandbox, person, service);

  it('begins at a tag where the company insists on it, and ends with what the candidate thinks', async () => {
    Object.assign(sandbox.world.customer(sofie).profile, { cicowithtag: 'Y' });
    sandbox.clock.stopAt('2026-03-11T10:00');
    const app = await as(emma, CandJobService);
    expect(await app.doCheckinStartJob()).toMatchObject({ status: 'NOK' });
    expect(await app.doCheckinStartJob('T1')).toMatchObject({ status: 'NOK' });
    const [entrance] = sandbox.world.customer(sofie).company.locations;
    expect(await app.doCheckinStartJob(`T${entrance.id}`)).toMatchObject({ status: 'OK' });
    expect(nego.hire!.checkIns).toMatchObject([{ type: 'I', companyunitname: entrance.street }]);

    sandbox.clock.stopAt('2026-03-11T16:00');
    const { shift } = await app.getShiftToClockOut();
    const stars = { score1: 5, score2: 4, score3: 4, score4: 5, score5: 5, rating: 4.6, feedback: 'Nice team' };
    expect(await app.doClockInOut({ ...shift!, ...stars })).toMatchObject({ status: 'OK' });
    expect(nego.hire!.byCandidate).toMatchObject({ score: 4.6, feedback: 'Nice team' });

    sandbox.world.notifications.length = 0;
    endDay(sandbox.world, demandHire(nego), {});
    expect(sandbox.world.notifications, 'the candidate is not asked again').toEqual([]);
    const { jobDetails } = succeed(await app.getJobDetailsForFeedback(nego.id));
    expect(jobDetails).toMatchObject({ hirestatus: 'C', needsreview: false });
  });

  it('can end later than agreed while it goes on', async () => {
    const extend = async (newEndHourInMinutes: number) => {
      const api = await as(sofie, ContractsBEApi);
      const given = { customerid: sofie, hireid: nego.id, fixedContractBEExtendRequest: { newEndHourInMinutes } };
      return firstValueFrom(api.fixedContractBEExtend(given));
    };
    await expect(extend(1020)).rejects.toThrow();
    sandbox.clock.stopAt('2026-03-11T15:00');
    await expect(extend(900)).rejects.toThrow();
    await extend(1020);
    const { shifts } = await (await as(sofie, CustJobService)).getShiftsForDate(new Date(2026, 2, 11), 0, 0);
    expect(shifts!.find(({ job }) => job === nego.job.id)!.candidates).toMatchObject([{ id: emma, canExtend: true }]);
    expect(nego.terms!.parts).toEqual([{ start: 600, stop: 1020 }]);

    const { world } = sandbox;
    const later = { at: '2026-03-11', parts: [{ start: 1080, stop: 1260 }], nr: 1 };
    const evening = world.jobs.create({ ...nego.job, shifts: [later] });
    bring(world, evening, world.candidate(emma), NegoStatus.Accepted, HireStatus.GrossBlocked);
    await expect(extend(1110), 'by then she works elsewhere').rejects.toThrow('werkt dan al');
  });

  it('has not begun for somebody who leaves again at once', async () => {
    sandbox.clock.stopAt('2026-03-11T10:00');
    const app = await as(emma, CandJobService);
    for (const press of [() => app.doCheckinStartJob(), () => app.doCheckinEndJob()])
      expect(await press()).toMatchObject({ status: 'OK' });
    expect(nego.hire).toEqual({ status: HireStatus.GrossBlocked, checkIns: [] });
    expect(await app.doCheckinStartJob()).toMatchObject({ status: 'OK' });
  });

  it('is the company’s to correct once it has confirmed the hours', async () => {
    const app = await as(emma, CandJobService);
    sandbox.clock.stopAt('2026-03-11T10:00');
    await app.doCheckinStartJob();
    const { shift } = await app.getShiftToClockOut();
    sandbox.clock.stopAt('2026-03-11T15:00');
    endDay(sandbox.world, demandHire(nego), { parts: [{ start: 600, stop: 900 }] });
    const message = expect.stringMatching(/^Brasserie Zon .*10:00.*15:00/);
    expect(await app.doCheckinEndJob()).toMatchObject({ status: 'NOK', message });
    expect(await app.doClockInOut(shift!)).toMatchObject({ status: 'NOK', message });
  });

  it('ends with the hours that the candidate shows for the company’s code, and they are nobody’s correction', async () => {
    const { world, clock } = sandbox;
    clock.stopAt('2026-03-11T16:00');
    clockOut(world, demandHire(nego), [{ start: 600, stop: 900 }]);
    const app = await as(emma, CandJobService);
    const hours = { parts: [{ start: 600, stop: 960 }], hasbreak: false, paidbreak: 'N' };
    expect(await app.confirmHireViaQr(nego.id, referralOf(nego.job.customer), hours)).toMatchObject({ status: 'OK' });
    expect(nego.hire).toMatchObject({ clocked: hours.parts, worked: hours.parts });
  });

  it.each([[[]], [[{ start: 600, stop: 560 }]]])('is not paid by hours that nobody can work: %j', (parts) => {
    sandbox.clock.stopAt('2026-03-12T09:00');
    expect(() => endDay(sandbox.world, demandHire(nego), { parts })).toThrow('which hours');
    expect(sandbox.world.invoices.some(({ negotiation }) => negotiation === nego)).toBe(false);
  });

  it('is paid once where it goes on in the next shift', async () => {
    const { world, clock } = sandbox;
    const evening = () => {
      const hours = { at: '2026-03-11', parts: [{ start: 960, stop: 1200 }], nr: 1 };
      const job = world.jobs.create({ ...nego.job, shifts: [hours] });
      return demandHire(bring(world, job, nego.candidate, NegoStatus.Accepted, HireStatus.GrossBlocked)[0]);
    };
    let next = evening();
    const app = await as(emma, CandJobService);
    const press = async (time: string, act: (service: CandJobService) => Promise<object>) => {
      clock.stopAt(`2026-03-11T${time}`);
      expect(await act(app)).toMatchObject({ status: 'OK' });
    };
    await press('10:00', (service) => service.doCheckinStartJob());
    await press('19:55', (service) => service.doCheckinEndJob());
    expect(nego.hire!.worked, 'one press for both').toEqual([{ start: 600, stop: 960 }]);
    expect(() => clockOut(world, next, [{ start: 900, stop: 1200 }])).toThrow('another shift');
    expect(endDay(world, next)).toMatchObject({ work: price(termsOf(next)) });
    const parts = [{ start: 600, stop: 1195 }];
    expect(() => endDay(world, demandHire(nego), { parts })).toThrow('another shift');

    nego.hire = { status: HireStatus.GrossBlocked, checkIns: [] };
    world.jobs.negotiations.pop();
    next = evening();
    await press('10:00', (service) => service.doCheckinStartJob());
    await press('16:04', (service) => service.doCheckinEndJob());
    await press('16:05', (service) => service.doCheckinStartJob());
    await press('20:00', (service) => service.doCheckinEndJob());
    expect(next.hire.worked, 'not a minute is lost on the way').toEqual([
      { start: 960, stop: 964 },
      { start: 965, stop: 1200 },
    ]);
  });

  it('ends where the hours of the shift before were told too long, and keeps no stamp of a refused end', async () => {
    const { world, clock } = sandbox;
    const hours = { at: '2026-03-11', parts: [{ start: 480, stop: 600 }], nr: 1 };
    const job = world.jobs.create({ ...nego.job, shifts: [hours] });
    const [before] = bring(world, job, nego.candidate, NegoStatus.Accepted, HireStatus.GrossBlocked).map(demandHire);
    const app = await as(emma, CandJobService);
    clock.stopAt('2026-03-11T10:00');
    clockOut(world, before, [{ start: 480, stop: 690 }]);
    await app.doCheckinStartJob();
    const stamps = nego.hire!.checkIns.length;
    clock.stopAt('2026-03-11T11:15');
    expect(await app.doCheckinEndJob(), 'all of it is paid there').toMatchObject({ status: 'NOK' });
    expect(nego.hire!.checkIns).toHaveLength(stamps);
    clock.stopAt('2026-03-11T16:00');
    expect(await app.doCheckinEndJob()).toMatchObject({ status: 'OK' });
    expect(nego.hire!.worked).toEqual([{ start: 690, stop: 960 }]);
  });

  it('goes on through the hour that October repeats', async () => {
    const { world, clock } = sandbox;
    const hours = { at: '2026-10-24', parts: [{ start: 1320, stop: 1800 }], nr: 1 };
    const job = world.jobs.create({ ...nego.job, shifts: [hours] });
    const [night] = bring(world, job, nego.candidate, NegoStatus.Accepted, HireStatus.GrossBlocked);
    const app = await as(emma, CandJobService);
    clock.stopAt('2026-10-24T22:00+02:00');
    await app.doCheckinStartJob();
    clock.stopAt('2026-10-25T02:50+02:00');
    await app.doCheckinBreak(undefined, true);
    clock.stopAt('2026-10-25T02:10+01:00');
    expect(succeed(await app.getClockinWithTagPossibilities()).hire.breakTime).toBe(0);
    await app.doCheckinBreak(undefined, false);
    clock.stopAt('2026-10-25T06:00+01:00');
    expect(await app.doCheckinEndJob()).toMatchObject({ status: 'OK' });
    expect(night.hire!.worked?.at(-1)?.stop).toBe(1800);
  });

  it('reminds people once of what they have forgotten, and of nothing that lay before the world', async () => {
    const reminders = async (person: number) => {
      const { results = [] } = await (await as(person, NotificationService)).getNotifications();
      return results.map(({ type }) => type).filter((type) => /reminder/.test(type));
    };
    expect(await reminders(emma)).toEqual([]);
    sandbox.clock.stopAt('2026-03-11T10:20');
    expect(await reminders(emma)).toEqual(['clockinreminder']);
    expect(await reminders(emma)).toEqual(['clockinreminder']);
    sandbox.clock.stopAt('2026-03-12T17:00');
    expect(await reminders(sofie)).toContain('givefeedbacktocandidatereminder');
  });

  it('begins without a clock where the company wants none', async () => {
    Object.assign(sandbox.world.customer(sofie).profile, { allowcico: 'N' });
    sandbox.clock.stopAt('2026-03-11T10:20');
    const { results = [] } = await (await as(emma, NotificationService)).getNotifications();
    expect(results.map(({ type }) => type)).not.toContain('clockinreminder');
    expect(await (await as(emma, CandJobService)).doCheckinStartJob()).toMatchObject({ status: 'NOK' });
  });

  it('is experience only for those who came', () => {
    const { world } = sandbox;
    sandbox.clock.stopAt('2026-03-11T17:00');
    const days = pastWorkOf(nego.candidate, world).length;
    markAbsent(world, demandHire(nego));
    expect(pastWorkOf(nego.candidate, world)).toHaveLength(days - 1);
  });
});
