import { Directive, inject, input, type Signal, signal } from '@angular/core';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import type { Refusal } from '#core/transport/refusal';
import { FlowService } from '#shared/flows/flow-service';
import { CustomerSubfunctionController } from '../customer-subfunction-controller';
import { SubfunctionController } from '../subfunction-controller';
import { CreateSfxFlow, duplicate } from './create-sfx-flow';
import type { CreateSfxStepOptions, CreateSfxStepType } from './create-sfx-types';

/** A step on the way to a new job sheet. It stays as it is while the customer is further on. */
@Directive()
export abstract class CreateSfxStepBase extends BasePage {
  readonly screenName = 'account-customer-create-sfx';
  abstract readonly stepKeyType: CreateSfxStepType;
  override readonly ctrl = inject(CustomerSubfunctionController);
  readonly subfunctionCtrl = inject(SubfunctionController);
  readonly sfxFlow = inject(CreateSfxFlow);
  protected readonly alerts = inject(BrxAlertService);
  private readonly flows = inject(FlowService);

  readonly options = input<CreateSfxStepOptions>();
  readonly leaving = action();

  /** What the step adds to the job sheet: a new object after each change. */
  abstract readonly result: Signal<object>;
  abstract readonly isValid: Signal<boolean>;
  /** The server has said no to these answers. */
  private readonly refused = signal<object | undefined>(undefined);

  /** Loads what the customer chooses from. */
  protected async fetchData(): Promise<void> {}

  protected override async brxGetData(): Promise<void> {
    if (!this.loaded()) await this.fetchData();
  }

  canContinue(): boolean {
    return this.isValid() && this.refused() !== this.result();
  }

  goToNextStep(): Promise<void> {
    const result = this.result();
    return this.leaving.run(
      () => this.sfxFlow.goToNextStep(this.stepKeyType, result, () => this.goToNextStep()),
      undefined,
      async (refusal) => {
        if (refusal.answer) this.refused.set(result);
        await this.explain(refusal);
      },
    );
  }

  private explain(refusal: Refusal): Promise<void> {
    const isThereAlready = refusal.message === duplicate;
    const header = isThereAlready ? this._('createsfx.alreadyusedsubfunction.title') : undefined;
    return this.alerts.alertOk({ header, message: this.ctrl.getErrorMessage(refusal) });
  }

  async exitFlow(): Promise<void> {
    if (await this.flows.mayLoseInput()) await this.sfxFlow.closeFlow();
  }
}
