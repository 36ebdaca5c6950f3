import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { AppController } from '#core/pages/app-controller';
import { FixedJobStateService } from '#domain/vacancies/job-states/fixed-job-state-service';
import { FreelanceJobStateService } from '#domain/vacancies/job-states/freelance-job-state-service';
import { CustomerJobCreateFlowService } from '../vacancy-steps/customer-job-create-flow-service';
import { JobCreateFixedBlanketWrapperComponent } from './job-create-fixed-blanket-wrapper-component';

const usual = [{ start: 480, stop: 1020, break: 0 }];
const split = [
  { start: 420, stop: 720, break: 0 },
  { start: 780, stop: 960, break: 0 },
];
const day = (date: number) => new Date(2026, 2, date);

function choose(dates: readonly Date[], ...before: readonly (typeof usual)[]) {
  TestBed.configureTestingModule({
    providers: [
      provideTranslateService(),
      { provide: AppController, useValue: { customer: { country: 'FR' } } },
      { provide: CustomerJobCreateFlowService, useValue: { isDirectContract: false } },
    ],
  });
  const fixed = TestBed.inject(FixedJobStateService);
  const freelance = TestBed.inject(FreelanceJobStateService);
  freelance.updateJobProperties({ mustAcceptAllDays: true });
  const shifts = before.map((parts, index) => ({ at: day(3 + index).toISOString(), parts, amountOfCandidates: 1 }));
  fixed.updateJobProperties({ shifts });
  TestBed.createComponent(JobCreateFixedBlanketWrapperComponent).componentInstance.onSelectFixedDates(dates);
  const chosen = fixed.getJobSnapshot().shifts ?? [];
  return {
    days: chosen.map(({ at }) => at.slice(0, 10)),
    hours: chosen.map(({ parts }) => parts),
    mustAcceptAllDays: freelance.getJobSnapshot().mustAcceptAllDays,
  };
}

it('keeps the days in their order, and names them alike in every zone', () => {
  expect(choose([day(29), day(3)])).toEqual({
    days: ['2026-03-03', '2026-03-29'],
    hours: [usual, usual],
    mustAcceptAllDays: true,
  });
});

it('leaves nobody with all days to accept once there is only one', () => {
  expect(choose([day(3)], usual, usual).mustAcceptAllDays).toBe(false);
});

it('gives a new day the hours of the others, as long as those are alike', () => {
  expect(choose([day(3), day(4)], split).hours).toEqual([split, split]);
});

it('gives a day in place of another its hours', () => {
  expect(choose([day(3), day(9)], usual, split).hours).toEqual([usual, split]);
});

it('leaves days with hours of their own as they are', () => {
  expect(choose([day(3), day(4), day(5)], split, usual).hours).toEqual([split, usual, usual]);
});
