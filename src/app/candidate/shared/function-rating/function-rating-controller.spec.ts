import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';
import { provideTranslateService } from '@ngx-translate/core';
import { of, throwError } from 'rxjs';
import { Candidate } from '#core/models/candidate';
import { provideRequestRoads } from '#core/transport/provide-request-roads';
import { CandidateService } from '#core/user/candidate-service';
import { FunctionRatingController } from './function-rating-controller';

function controllerOf(record: object): FunctionRatingController {
  TestBed.configureTestingModule({ providers: [provideRequestRoads(), provideRouter([]), provideTranslateService()] });
  const controller = TestBed.inject(FunctionRatingController);
  controller.candidate = new Candidate(record);
  return controller;
}

describe('the rating of a function', () => {
  afterEach(() => vi.useRealTimers());

  it.each([
    [{ id: 1, sector: 'SALES' }, 'BE', 'Sales'],
    [{ id: 38, sector: 'Care' }, 'DE', 'Beauty'],
    [{ id: 48, sector: 'Events' }, 'BE', 'Entertainment'],
    [{ id: 47, sector: 'Events' }, 'BE', undefined],
    [{ id: 38, sector: 'Sales' }, 'FR', undefined],
  ])('of %o in %s asks for years of %s', (work, country, type) => {
    const controller = controllerOf({ id: 1, country, functions: [work] });
    expect(controller.getCandidateExperience(work.id)?.type).toBe(type);
  });

  it.each([
    ['2006-05-01', 4],
    ['2010-05-01', 0],
    ['2012-05-01', 1],
    [undefined, 50],
  ])('lets somebody born on %s choose up to %i years', (dateofbirth, years) => {
    vi.useFakeTimers({ now: new Date(2026, 2, 9) });
    expect(controllerOf({ id: 1, dateofbirth }).getMaxYearsExperienceForCandidate()).toBe(years);
  });

  it('sends the years of experience again when the first try has failed', async () => {
    const controller = controllerOf({ id: 1, country: 'BE', functions: [{ id: 38, sector: 'Care' }] });
    const update = vi.spyOn(TestBed.inject(CandidateService), 'updateCandidateExperience');
    update.mockReturnValueOnce(throwError(() => new Error('lost'))).mockReturnValue(of({}));
    await expect(controller.saveYears(38, 5)).rejects.toThrow('lost');
    for (const _ of ['again', 'though nothing has changed']) await controller.saveYears(38, 5);
    expect(update.mock.calls.map(([{ relevanthairbeautyexperience }]) => relevanthairbeautyexperience)).toEqual([5, 5]);
  });

  it.each([
    [49, false],
    [50, true],
    [255, true],
    [256, false],
  ])('with a reason of %i letters is valid: %s', (length, isValid) => {
    const rating = { functionId: 1, rating: 4, description: 'a'.repeat(length) };
    const controller = controllerOf({ id: 1 });
    expect(controller.isCandidateRatingValid(rating, true)).toBe(isValid);
    expect(controller.isCandidateRatingValid(rating, false)).toBe(true);
  });
});
