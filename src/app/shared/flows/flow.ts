import type { InputSignalWithTransform, Type } from '@angular/core';
import type { ScreenStack } from '#core/navigation/screen-stack';
import { inputsAmong } from '../dialogs/brx-modal-service';

type InputsOf<Step> = {
  readonly [
    Name in keyof Step as Step[Name] extends InputSignalWithTransform<infer _, infer __> ? Name : never
  ]: Step[Name] extends InputSignalWithTransform<infer _, infer Value> ? Value : never;
};
type OptionalIn<Inputs> = { [Name in keyof Inputs]: undefined extends Inputs[Name] ? Name : never }[keyof Inputs];

/** What a step is opened with: its inputs, by name. Only those that may be undefined can be left out. */
export type FlowInput<Step> = Omit<InputsOf<Step>, OptionalIn<InputsOf<Step>>> &
  Partial<Pick<InputsOf<Step>, OptionalIn<InputsOf<Step>>>>;

export type FlowResult<Value> = { readonly type: 'completed'; readonly value: Value } | { readonly type: 'cancelled' };

/** What a flow gives, as its first step declares it: `readonly flow = inject<Flow<Badge>>(Flow)`. */
export type FlowValue<Step> = Step extends { readonly flow: Flow<infer Value> } ? Value : unknown;

/** Shows the steps. */
export interface FlowStage {
  push(step: Type<unknown>, input: object): Promise<unknown>;
  setRoot(step: Type<unknown>, input: object, options: object): Promise<unknown>;
  pop(): Promise<unknown>;
  close(): Promise<unknown>;
}

interface StepRecord {
  readonly input: object;
  holdsInput: boolean;
}

/** Steps in a modal that do one job together. They get it by `inject(Flow)`. */
export class Flow<Value = unknown> implements ScreenStack {
  result: FlowResult<Value> = { type: 'cancelled' };
  private stage?: FlowStage;
  private steps: readonly StepRecord[] = [];
  private moves = 0;
  private asking = false;

  constructor(private readonly mayLoseInput: () => Promise<boolean>) {}

  /** @internal */
  async begin<Step>(stage: FlowStage, first: Type<Step>, input: FlowInput<Step>): Promise<void> {
    this.stage = stage;
    await this.push(first, input);
  }

  /** One step further. The step below stays as it is. */
  push<Step>(step: Type<Step>, input: FlowInput<Step>): Promise<void> {
    this.steps = [...this.steps, { input, holdsInput: false }];
    return this.move((stage) => stage.push(step, inputsAmong(input, step)));
  }

  /** The only step from now on: for flows that go round, or keep what was filled in outside their steps. */
  setRoot<Step>(step: Type<Step>, input: FlowInput<Step>, direction: 'forward' | 'back' = 'forward'): Promise<void> {
    this.steps = [{ input, holdsInput: this.steps.some(({ holdsInput }) => holdsInput) }];
    return this.move((stage) => stage.setRoot(step, inputsAmong(input, step), { animated: true, direction }));
  }

  canPop(): boolean {
    return this.steps.length > 1;
  }

  /** One step back, or out of the flow. Asks first when that would lose what somebody has filled in. */
  async pop(): Promise<void> {
    if (!(await this.mayLeave())) return;
    if (!this.canPop()) return this.cancel();
    this.steps = this.steps.slice(0, -1);
    await this.move((stage) => stage.pop());
  }

  getCurrentState<State>(): State | undefined {
    return this.steps.at(-1)?.input as State | undefined;
  }

  /** Typed text tells by itself that it would be lost. A step says so for other choices, and once all is saved. */
  holdInput(holdsInput = true): void {
    const step = this.steps.at(-1);
    if (step) step.holdsInput = holdsInput;
  }

  async complete(value: Value): Promise<void> {
    this.result = { type: 'completed', value };
    await this.stage?.close();
  }

  /** Ends the flow without a question. */
  async cancel(): Promise<void> {
    await this.stage?.close();
  }

  /** Whether all of it may make room for something else. Asks when that would lose what somebody has filled in. */
  mayEnd(): Promise<boolean> {
    return this.mayLeave(this.steps);
  }

  /** While one step leaves for another, a second tap must not press its button again. */
  get isMoving(): boolean {
    return this.moves > 0;
  }

  private async move(change: (stage: FlowStage) => Promise<unknown>): Promise<void> {
    if (!this.stage) return;
    this.moves++;
    try {
      await change(this.stage);
    } finally {
      this.moves--;
    }
  }

  private async mayLeave(left: readonly StepRecord[] = this.steps.slice(-1)): Promise<boolean> {
    if (!left.some(({ holdsInput }) => holdsInput)) return true;
    if (this.asking) return false;
    this.asking = true;
    const answer = await this.mayLoseInput();
    this.asking = false;
    return answer;
  }
}
