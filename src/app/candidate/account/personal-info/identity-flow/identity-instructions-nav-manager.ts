import { inject, Injectable, type Injector } from '@angular/core';
import { FlowService } from '#shared/flows/flow-service';
import type { IdentityFlowResult } from './identity-flow-result';
import { IdentityOptionsPage } from './identity-options-page';

interface IdentityFlowParams {
  readonly requireOcr: boolean;
  readonly usedOcr: boolean;
  /** Of the screen that asks: the flow needs the services of its section. */
  readonly injector: Injector;
}

/** Lets a candidate show an identity document, by the camera or by pictures. It stores nothing. */
@Injectable({ providedIn: 'root' })
export class IdentityInstructionsNavManager {
  private readonly flows = inject(FlowService);

  async startIdentityFlow({ requireOcr, usedOcr, injector }: IdentityFlowParams): Promise<IdentityFlowResult> {
    const result = await this.flows.start(
      IdentityOptionsPage,
      { requireOcr, usedOcr },
      { id: 'identity-instructions-base-modal', injector },
    );
    return result.type === 'completed' ? result.value : { type: 'cancel' };
  }
}
