import { inject, Injectable, type InputSignal, type Type } from '@angular/core';
import { FlowService } from '#shared/flows/flow-service';
import type { FlowInput } from '#shared/flows/flow';

/** A screen that asks for one thing, and goes on by `next` once it has it. */
interface CheckStep {
  readonly next: InputSignal<() => unknown>;
}

export interface Check {
  readonly step: Type<CheckStep>;
  readonly input: object;
}

export const check = <Step extends CheckStep>(step: Type<Step>, input: Omit<FlowInput<Step>, 'next'>): Check => ({
  step,
  input,
});

/** What people are asked one after the other before an answer to a job goes out. */
@Injectable({ providedIn: 'root' })
export class CheckFlow {
  private readonly flows = inject(FlowService);

  /** Whether they went through all of it. */
  async startFlow(checks: readonly Check[]): Promise<boolean> {
    if (!checks.length) return true;
    const inputOf = (index: number) => ({ ...checks[index].input, next: () => goOn(index + 1) });
    const goOn = (index: number) => {
      const flow = this.flows.current!;
      // What has been answered is saved: going back loses nothing.
      flow.holdInput(false);
      return index < checks.length ? flow.push(checks[index].step, inputOf(index)) : flow.complete(true);
    };
    return (await this.flows.start(checks[0].step, inputOf(0))).type === 'completed';
  }
}
