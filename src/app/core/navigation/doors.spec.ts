import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideRouter, Router } from '@angular/router';
import { RouterTestingHarness } from '@angular/router/testing';
import { CandidateRoutes } from '../common/app/candidate-routes';
import { Trouble } from '../errors/trouble';
import { Door, inputOf } from './door';
import { DOOR_FLOWS, Doors, flow } from './doors';
import { NavigationManager } from './navigation-manager';

const planning = new Door<{ readonly job: number; readonly date?: string; readonly note?: string }>(
  'planning/:job?date',
);
const rating = new Door<{ readonly job: number }, { readonly stars: number }>('rating');

@Component({ selector: 'brx-planning', template: '' })
class PlanningPage {
  readonly input = inputOf(planning);
}

@Component({ selector: 'brx-timesheet', template: '' })
class TimesheetPage {
  readonly input = inputOf(CandidateRoutes.confirmTimesheetDetail);
}

describe('Doors', () => {
  let harness: RouterTestingHarness;
  const shown = () => (harness.routeDebugElement?.componentInstance as PlanningPage | TimesheetPage).input;

  beforeEach(async () => {
    vi.spyOn(console, 'log').mockReturnValue();
    TestBed.configureTestingModule({
      providers: [
        provideRouter([
          { path: 'planning/:job', component: PlanningPage },
          { path: CandidateRoutes.confirmTimesheetDetail, component: TimesheetPage },
        ]),
        { provide: Trouble, useValue: {} },
        { provide: DOOR_FLOWS, useValue: [flow(rating, async () => async ({ job }) => ({ stars: job }))] },
      ],
    });
    harness = await RouterTestingHarness.create();
  });

  it('hands everything over', async () => {
    await TestBed.inject(Doors).open(planning, { job: 5, date: '2026-03-09', note: 'late' });
    expect(shown()).toEqual({ job: 5, date: '2026-03-09', note: 'late' });
  });

  it('finds in the address what a reload has left of it', async () => {
    await harness.navigateByUrl('/planning/5?date=2026-03-09', PlanningPage);
    expect(shown()).toEqual({ job: 5, date: '2026-03-09' });
  });

  it('finds the ids that stand in the address of a screen without a door', async () => {
    await TestBed.inject(NavigationManager).candidate.goToTimesheet(7, 12);
    expect(shown()).toEqual({ contractId: 7, contractDayId: 12 });
  });

  it('asks the flow of a door in place of its page, once for two quick taps', async () => {
    const doors = TestBed.inject(Doors);
    const twice = [doors.open(rating, { job: 4 }), doors.open(rating, { job: 4 })];
    expect(await Promise.all(twice)).toEqual([{ stars: 4 }, undefined]);
    expect(TestBed.inject(Router).url).toBe('/');
  });
});
