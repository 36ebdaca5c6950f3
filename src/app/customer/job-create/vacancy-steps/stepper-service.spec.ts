import { TestBed } from '@angular/core/testing';
import { combineLatest, firstValueFrom, map, NEVER, of, Subject, throwError } from 'rxjs';
import { StepperService } from './stepper-service';
import { dummyStep, type StepperStep } from './stepper-step';

const step = (name: StepperStep['name'], more: Partial<StepperStep> = {}): StepperStep => ({
  name,
  titleTranslationKey: name,
  ...more,
});
const no = () => of(false);
const steps = [step('BaseInfo'), step('CandidateRequirements'), step('Shifts', { noNewStep: true }), step('Overview')];
const withGuards = (nextGuard?: StepperStep['nextGuard'], beforeGuard?: StepperStep['beforeGuard']) => [
  step('BaseInfo', { nextGuard }),
  step('Overview', { beforeGuard }),
];

const gate = new Subject<boolean>();
let stepper: StepperService;
const next = () => stepper.goToNextStep().subscribe({ error: () => {} });
const back = () => stepper.goToPreviousStep().subscribe();
const read = () =>
  firstValueFrom(
    combineLatest([stepper.currentStepperComponent$, stepper.isFirstStep$, stepper.stepperLength$]).pipe(
      map(([current, isFirst, length]) => `${current?.name ?? 'nothing'}${isFirst ? ', first' : ''} of ${length}`),
    ),
  );

beforeEach(() => (stepper = TestBed.inject(StepperService)));

it.each<[when: string, steps: readonly StepperStep[], move: () => unknown, now: string]>([
  ['it begins', steps, () => {}, 'BaseInfo, first of 3'],
  ['somebody goes on', steps, next, 'CandidateRequirements of 3'],
  ['they come back', steps, () => [next(), next(), back()], 'CandidateRequirements of 3'],
  ['they are past the last step', steps, () => [stepper.goToStepByIndex(3), next()], 'nothing of 3'],
  ['the step does not let them go', withGuards(no), next, 'BaseInfo, first of 2'],
  ['the next one does not let them in', withGuards(undefined, no), next, 'BaseInfo, first of 2'],
  ['the next one is not asked', withGuards(no, () => throwError(() => 'asked')), next, 'BaseInfo, first of 2'],
  ['a guard still asks', withGuards(() => NEVER), next, 'BaseInfo, first of 2'],
  ['two taps are answered together', withGuards(() => gate), () => [next(), next(), gate.next(true)], 'Overview of 2'],
  ['they have been elsewhere meanwhile', withGuards(() => gate), () => [next(), stepper.goToStepByIndex(1), stepper.goToStepByIndex(0), gate.next(true)], 'BaseInfo, first of 2'], // prettier-ignore
  ['a step is called by name', steps, () => stepper.goToStepByComponentName('Overview'), 'Overview of 3'],
  ['the first step is', steps, () => [next(), stepper.goToStepByComponentName('BaseInfo')], 'BaseInfo, first of 3'],
  ['all is over', steps, () => [next(), stepper.clear()], `${dummyStep.name}, first of 1`],
])('when %s', async (_, list, move, now) => {
  stepper.setAllSteps(list);
  move();
  expect(await read()).toBe(now);
});

it('stays where it is when there is no step of that name', async () => {
  const complain = vi.spyOn(console, 'error').mockReturnValue();
  stepper.setAllSteps(steps);
  stepper.goToStepByComponentName('FeePerHour');
  expect(complain).toHaveBeenCalledWith('Step FeePerHour not found in current create job flow');
  expect(await read()).toBe('BaseInfo, first of 3');
});

it('measures progress by the steps that count, and keeps it past the last one', () => {
  const progress: number[] = [];
  stepper.setAllSteps(steps);
  stepper.currentStep$.subscribe((position) => progress.push(position));
  for (const _step of steps) next();
  expect(progress).toEqual([0, 1, 3]);
});
