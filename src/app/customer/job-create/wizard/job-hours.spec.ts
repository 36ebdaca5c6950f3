import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { Candidate } from '#core/models/candidate';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { AppController } from '#core/pages/app-controller';
import { JobDraft } from '#domain/jobs/job-draft';
import { JobHours } from './job-hours';

const day = (month: number, date: number) => new Date(2026, month - 1, date);
const shiftOn = (at: Date) => ({ at, parts: [{ start: 360, stop: 600 }], nr: 3 });
const subfunctions = [{ id: 7, functionId: 2, customerSubfunctionId: 1, name: 'Barista', minBreak: 0 }];
let draft: JobDraft;
let hours: JobHours;

beforeEach(() => {
  TestBed.configureTestingModule({
    providers: [provideTranslateService(), { provide: AppController, useValue: { customer: { subfunctions } } }],
  });
  draft = TestBed.inject(JobDraft);
  hours = TestBed.inject(JobHours);
});

it('days that stay keep their shifts, new ones get the usual hours', () => {
  draft.change((job) => Object.assign(job, { subfunction: 7, eachdaysame: false, shifts: [shiftOn(day(3, 10))] }));
  draft.set({ days: [day(3, 9), day(3, 10)] });
  hours.makeShifts();
  expect(draft.job().shifts).toMatchObject([
    { at: day(3, 9), nr: 1, break: 30, minshift: 3, parts: [{ start: 480 }, { stop: 1020 }] },
    { ...shiftOn(day(3, 10)), minbreak: 0 },
  ]);
});

it('a day before the others takes their hours and people, while all days are alike', () => {
  draft.change((job) => (job.shifts = [shiftOn(day(3, 10))]));
  draft.set({ days: [day(3, 9), day(3, 10)] });
  hours.makeShifts();
  expect(draft.job().shifts).toMatchObject([shiftOn(day(3, 9)), shiftOn(day(3, 10))]);
});

it('a day in place of another takes over its hours and people, also where each day has its own', () => {
  const evening = { ...shiftOn(day(3, 11)), parts: [{ start: 1080, stop: 1320 }], nr: 2 };
  draft.change((job) => Object.assign(job, { eachdaysame: false, shifts: [shiftOn(day(3, 10)), evening] }));
  draft.set({ days: [day(3, 10), day(3, 12), day(3, 13)] });
  hours.makeShifts();
  const usual = { at: day(3, 13), nr: 1, parts: [{ start: 480 }, { stop: 1020 }] };
  expect(draft.job().shifts).toMatchObject([shiftOn(day(3, 10)), { ...evening, at: day(3, 12) }, usual]);
});

it('there is a place for each of the chosen people, until the customer says otherwise', () => {
  const people = [1, 2].map((id) => new Candidate({ id }));
  const places = () => draft.job().shifts.map(({ nr }) => nr);
  draft.choosePeople(people);
  draft.set({ days: [day(3, 10)] });
  hours.makeShifts();
  expect(places()).toEqual([2]);
  draft.change((job) => (job.shifts = [{ ...job.shifts[0], nr: 1 }]));
  draft.choosePeople(people);
  hours.makeShifts();
  expect(places(), 'the first who accepts').toEqual([1]);
  draft.choosePeople([...people, new Candidate({ id: 3 })]);
  expect(places()).toEqual([3]);
});

it('hours that were unknown so far are the usual ones, for as many people, on days before them, too', () => {
  const unknown = { ...shiftOn(day(3, 10)), nr: 3, parts: [{ start: 0, stop: 0 }] };
  draft.change((job) => Object.assign(job, { type: 'N', shifts: [unknown] }));
  draft.set({ days: [day(3, 9), day(3, 10)] });
  hours.makeShifts();
  const usual = { nr: 3, parts: [{ start: 480 }, { stop: 1020 }] };
  expect(draft.job().shifts).toMatchObject([usual, usual]);
});

it('days in a row are one period, whatever their order', () => {
  const days = [day(4, 5), day(3, 5), day(3, 2), day(3, 3), day(3, 1), day(3, 3)];
  draft.change((job) => (job.shifts = days.map(shiftOn)));
  hours.buildPeriods();
  expect(draft.periods()).toEqual([
    { startat: day(3, 1), endat: day(3, 3), single: false },
    { startat: day(3, 5), endat: day(3, 5), single: true },
    { startat: day(4, 5), endat: day(4, 5), single: true },
  ]);
});

it.each([
  ['as many places as people', 'NOK', 2],
  ['a place for the first who accepts', 'OK', 1],
  ['no answer', undefined, 1],
])('two people were chosen for one place: %s', async (_, value, places) => {
  vi.spyOn(TestBed.inject(BrxAlertService), 'ask').mockResolvedValue({ value });
  draft.set({ selectedFavorites: [1, 2].map((id) => new Candidate({ id })) });
  const shift = { ...shiftOn(day(3, 10)), nr: 1 };
  await hours.morePeopleThenPositionAlert([shift]);
  expect(shift.nr).toBe(places);
});
