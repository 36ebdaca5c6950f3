import { TestBed } from '@angular/core/testing';
import { CandidateSubStatuteDE } from '#core/common/work/candidate-kinds';
import { HttpStatus } from '#core/common/wire/http-status';
import { CandidateJobsController } from '#shared/work/candidate-jobs-controller';
import { MiniJobLimits } from './mini-job-limits';

interface Situation {
  readonly country?: string;
  readonly hasEEANationality?: boolean;
  readonly isBrellixOnlyEmployer?: boolean;
  readonly intention?: boolean;
  readonly substatute?: CandidateSubStatuteDE;
  readonly allowedToWork?: boolean;
  /** Through the app and for others. */
  readonly year?: readonly [number, number];
  readonly week?: readonly [number, number];
}

const student = { hasEEANationality: true, substatute: CandidateSubStatuteDE.EEATwentyHourStudent };
const monday = new Date(2026, 2, 16);

async function open(situation: Situation, firstDay = monday) {
  const { country = 'DE', intention, substatute, allowedToWork = true, year = [0, 0], week = [0, 0] } = situation;
  const answer = (result: object) => vi.fn().mockResolvedValue({ status: HttpStatus.OK, result });
  const ctrl = {
    candidate: { ...situation, country },
    getYearlyIntention: answer({ intention }),
    getYearlyInformation: answer({ substatute, allowedToWork }),
    getCandidateWorklogForYear: answer({ counter: year[0], counterOthers: year[1] }),
    getCandidateWorklogForWeek: answer({ counter: week[0], counterOthers: week[1] }),
    updateWorkCounterOtherEmployers: vi.fn(),
    updateWorkIntent: vi.fn(),
    updateCounterWeeklyHours: vi.fn(),
  };
  TestBed.configureTestingModule({
    providers: [MiniJobLimits, { provide: CandidateJobsController, useValue: ctrl }],
  });
  const limits = TestBed.inject(MiniJobLimits);
  await limits.load(firstDay);
  return { ctrl, limits };
}

describe('the limits of German short jobs', () => {
  it.each<[string, Situation, string]>([
    ['somebody in the Netherlands', { country: 'NL', year: [240, 0] }, ''],
    ['190 half days', { year: [100, 90] }, 'days'],
    ['200 half days', { year: [110, 90] }, 'limit days'],
    ['200 half days, and no more to come', { year: [110, 90], intention: false }, 'days'],
    ['240 half days', { year: [150, 90] }, 'limit'],
    ['49 days', { hasEEANationality: true, year: [40, 9] }, 'days'],
    ['50 days', { hasEEANationality: true, year: [40, 10] }, 'limit days'],
    ['no other employer', { hasEEANationality: true, year: [50, 0], isBrellixOnlyEmployer: true }, 'limit'],
    ['somebody who may not work', { allowedToWork: false }, ''],
    ['a student with 19 hours', { ...student, week: [19, 0] }, 'hours'],
    ['a student with 20 hours', { ...student, week: [20, 0] }, ''],
    ['a student who told of other hours', { ...student, week: [0, 4] }, ''],
    ['a student who may not work', { ...student, allowedToWork: false }, ''],
  ])('ask what still matters: %s', async (_, situation, expected) => {
    const { limits } = await open(situation);
    const asked = [
      limits.workingDaysLimitInfo() && 'limit',
      limits.workedForOtherEmployersInfo() && 'days',
      limits.plannedForOtherEmployersNextWeekInfo() && 'hours',
    ];
    expect(asked.filter(Boolean).join(' ')).toBe(expected);
  });

  it.each<[boolean, number, string]>([
    [false, 184, ''],
    [false, 185, 'near'],
    [false, 224, 'near'],
    [false, 225, 'full'],
    [true, 34, ''],
    [true, 35, 'near'],
    [true, 300, 'near'],
  ])('warn while one types (European: %s): %s days beside 15', async (hasEEANationality, days, expected) => {
    const { limits } = await open({ hasEEANationality, year: [15, 5] });
    limits.setDaysForOther(days);
    expect([limits.isNearThreshold() && 'near', limits.hasNoOpportunities() && 'full'].filter(Boolean)).toEqual(
      expected ? [expected] : [],
    );
  });

  it('take no day back that was told before', async () => {
    const { ctrl, limits } = await open({ year: [0, 30] });
    limits.setDaysForOther(12);
    void limits.save();
    expect(ctrl.updateWorkCounterOtherEmployers).toHaveBeenCalledWith(2026, 30);
  });

  it('count the week between the years with the year that the calendar gives it', async () => {
    const { ctrl, limits } = await open(student, new Date(2025, 11, 29));
    limits.setHoursForOther(6);
    void limits.save();
    expect(ctrl.getYearlyInformation).toHaveBeenCalledWith(2025);
    expect(ctrl.getCandidateWorklogForWeek).toHaveBeenCalledWith(2026, 1);
    expect(ctrl.updateCounterWeeklyHours).toHaveBeenCalledWith(2026, 1, 6);
  });
});
