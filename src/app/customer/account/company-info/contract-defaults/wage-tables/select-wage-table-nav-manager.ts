import { inject, Injectable } from '@angular/core';
import { FlowService } from '#shared/flows/flow-service';
import { JointCommitteeStepModal } from './joint-committee-step-modal';
import { type ChosenWageTable, WageTableStep } from './wage-table-step';

interface FlowOptions {
  /** Without it the committee is chosen first. */
  readonly skipToStep?: 'wageTable';
  /** What applies now. */
  readonly startingValue: { readonly jointCommitteeId?: number; readonly wageTableId?: number };
}

/** Leads a German customer to one joint committee and one of its wage tables. */
@Injectable({ providedIn: 'root' })
export class SelectWageTableNavManager {
  private readonly flows = inject(FlowService);

  /** Nothing if people leave before the end. */
  async startFlow({ skipToStep, startingValue }: FlowOptions): Promise<ChosenWageTable | undefined> {
    const { jointCommitteeId, wageTableId } = startingValue;
    const result =
      skipToStep && jointCommitteeId !== undefined
        ? await this.flows.start(WageTableStep, { jointCommitteeId, wageTableId })
        : await this.flows.start(JointCommitteeStepModal, startingValue);
    return result.type === 'completed' ? result.value : undefined;
  }
}
