import { inject, Injectable, Injector, type Type } from '@angular/core';
import { Leaving } from '#core/pages/leaving';
import { BrxModalService, type BrxModalOptions } from '../dialogs/brx-modal-service';
import { closeQuestions, getOpenModals } from '../dialogs/modal-stack';
import { Flow, type FlowInput, type FlowResult, type FlowValue } from './flow';
import { FIRST_STEP, FlowHost } from './flow-host';

/** Opens jobs of several steps in a modal. */
@Injectable({ providedIn: 'root' })
export class FlowService {
  private readonly injector = inject(Injector);
  private readonly leaving = inject(Leaving);
  private readonly modals = inject(BrxModalService);
  private open: readonly Flow<never>[] = [];

  /** The flow on top, for controllers that outlive it. Its steps use `inject(Flow)`. */
  get current(): Flow | undefined {
    return this.open.at(-1);
  }

  /** Waits until the flow has ended. Whatever closes its modal from outside cancels it. */
  async start<Step>(
    step: Type<Step>,
    input: FlowInput<Step>,
    { injector = this.injector, ...options }: BrxModalOptions = {},
  ): Promise<FlowResult<FlowValue<Step>>> {
    const flow = new Flow<FlowValue<Step>>(() => this.mayLoseInput());
    this.open = [...this.open, flow as Flow<never>];
    const providers = [
      { provide: Flow, useValue: flow },
      { provide: FIRST_STEP, useValue: { step, input } },
    ];
    try {
      await this.modals.openModal(
        FlowHost,
        {},
        { ...options, stack: flow, injector: Injector.create({ parent: injector, providers }) },
      );
      return flow.result;
    } finally {
      this.open = this.open.filter((one) => one !== (flow as Flow<never>));
    }
  }

  /** Screens open below dialogs, and a link or a push can be tapped while one is open. False if people stay there. */
  async clearTheWay(): Promise<boolean> {
    const { current } = this;
    const mayLeave = current ? current.mayEnd() : !this.modals.holdsInput() || this.mayLoseInput();
    if (!(await mayLeave)) return false;
    const closed = [closeQuestions(), ...getOpenModals().map((modal) => modal.onDidDismiss())];
    this.modals.dismissAllModals();
    await Promise.all<unknown>(closed);
    // Whoever has opened them ends first: until then a door takes no other press.
    await new Promise((resolve) => setTimeout(resolve));
    return true;
  }

  /** For screens outside a flow, too. */
  mayLoseInput(): Promise<boolean> {
    return this.leaving.mayLoseInput();
  }
}
