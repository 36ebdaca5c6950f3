import { BaseJobStateService } from './base-job-state-service';
import { BlanketJobStateService } from './blanket-job-state-service';
import { FreelanceJobStateService } from './freelance-job-state-service';
import { isFixedJobState, isFreelanceJobState, type FixedJobState } from './job-states';

describe('the vacancy that is being made', () => {
  it('tells late listeners what it is now, and keeps what a step does not mention', () => {
    const freelance = new FreelanceJobStateService();
    freelance.updateJobProperties({ mustAcceptAllDays: true });
    freelance.updateJobProperties({ wagePerHour: 25 });
    const heard: object[] = [];
    freelance.job$.subscribe((job) => heard.push(job));
    freelance.clean();
    expect(heard).toEqual([{ mustAcceptAllDays: true, wagePerHour: 25 }, {}]);
  });

  it('forgets a date that is taken back', () => {
    const blanket = new BlanketJobStateService();
    blanket.updateJobProperties({ start: '2026-03-01', end: '2026-04-01' });
    blanket.updateJobProperties({ start: undefined });
    expect(blanket.getJobSnapshot()).toEqual({ start: undefined, end: '2026-04-01' });
  });

  it('knows its kind, also once its sides are merged', () => {
    const fixed: FixedJobState = { shifts: [] };
    const base = new BaseJobStateService().getJobSnapshot();
    expect(isFixedJobState(fixed)).toBe(true);
    expect(isFixedJobState({ ...base, wagePerHour: 20, ...fixed })).toBe(true);
    expect(isFixedJobState({ ...base, jobType: 'blanket', ...fixed, blanketType: 'fixed' })).toBe(false);
    expect([{ wagePerHour: 20 }, base].map(isFreelanceJobState)).toEqual([true, false]);
  });
});
