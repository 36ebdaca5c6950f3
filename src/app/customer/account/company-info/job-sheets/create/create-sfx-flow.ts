import { inject, Injectable } from '@angular/core';
import { Country } from '#core/common/places/country';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { Trouble } from '#core/errors/trouble';
import { AuthenticationService } from '#core/session/authentication-service';
import type { JobSheet } from '#core/models/job-sheet';
import { OAuthScope } from '#core/session/oauth-scope';
import { Once } from '#core/transport/once';
import { Refusal, succeed } from '#core/transport/refusal';
import type { NewCustomerSubfunction } from '#domain/subfunctions/customer-subfunction-service';
import { CustomerMissingInformationService } from '#shared/account/missing-information/customer-missing-information-service';
import type { Flow } from '#shared/flows/flow';
import { FlowService } from '#shared/flows/flow-service';
import { CustomerSubfunctionController } from '../customer-subfunction-controller';
import type { CreateSfxFlowStep, CreateSfxScreens, CreateSfxStepType, SelectedWork } from './create-sfx-types';
import { stepsFor } from './steps-for';

/** What the server says to a second sheet for the same work. */
export const duplicate = 'err.subfunction.customer.duplicate';

const initialFlowSteps: readonly CreateSfxFlowStep[] = [{ type: 'get-started' }, { type: 'select-sfx' }];

/** Leads a customer through a new job sheet, and sends it. */
@Injectable({ providedIn: 'root' })
export class CreateSfxFlow {
  private readonly authentication = inject(AuthenticationService);
  private readonly ctrl = inject(CustomerSubfunctionController);
  private readonly flows = inject(FlowService);
  private readonly missingInformation = inject(CustomerMissingInformationService);
  private readonly once = inject(Once);
  private readonly trouble = inject(Trouble);

  private screens?: CreateSfxScreens;
  /** The customer disagrees with it. */
  private wrongSheet?: JobSheet;
  private flow?: Flow;
  private flowSteps = initialFlowSteps;
  /** What each step adds to the job sheet. */
  private flowResults = new Map<CreateSfxStepType, object>();
  /** -1 before the work is chosen. */
  createFlowSubfunctionId = -1;
  goodConductCertificateDefaultValue = false;

  /** Whether the customer says if a doctor has to see the people first. */
  get enableSelectMo(): boolean {
    const { country } = this.ctrl.customer;
    return country === Country.Belgium || country === Country.Germany;
  }

  /** The steps know this service, so it can't know them. Waits until the dialog is closed. */
  async start(screens: CreateSfxScreens, wrongSheet?: JobSheet): Promise<void> {
    this.cleanOldData();
    this.wrongSheet = wrongSheet;
    this.screens = screens;
    const closed = this.flows.start(screens['get-started'], {}, { id: 'brx-modal-create-sfx' });
    this.flow = this.flows.current;
    await closed;
  }

  /** An answer that comes after the customer has closed the dialog must not open its next step. */
  private get isOpen(): boolean {
    return this.flows.current === this.flow;
  }

  private cleanOldData(): void {
    this.flowSteps = initialFlowSteps;
    this.flowResults = new Map();
    this.createFlowSubfunctionId = -1;
    this.goodConductCertificateDefaultValue = false;
  }

  /** In percent. */
  getProgressBarValue(type: CreateSfxStepType): number {
    const fixed: Partial<Record<CreateSfxStepType, number>> = {
      'get-started': 5,
      'select-sfx': 10,
      agreement: 90,
      success: 100,
    };
    const index = this.flowSteps.findIndex((step) => step.type === type);
    return fixed[type] ?? (100 * index) / this.flowSteps.length;
  }

  /** `retry` repeats the press, in case the next step can't be loaded. */
  async goToNextStep(type: CreateSfxStepType, result: object, retry: () => unknown): Promise<void> {
    this.flowResults.set(type, result);
    if (type === 'select-sfx') {
      const work = result as SelectedWork;
      this.createFlowSubfunctionId = work.subfunctionId;
      this.flowSteps = initialFlowSteps;
      // The back office talks with the customer about the doctor, and about the rest.
      if (this.enableSelectMo && work.isMedicalExaminationRequired)
        return this.sendFlowResults({ agreeDataIsCorrect: true, agreeTasksAreCorrect: true }, true);
      try {
        await this.setupFlowSteps(work.subfunctionId);
      } catch (error) {
        void this.trouble.tell(error, retry);
        return;
      }
    }
    if (type === 'agreement') return this.sendWithPermission();
    const next = this.flowSteps[this.flowSteps.findIndex((step) => step.type === type) + 1];
    if (this.isOpen) await this.flow!.push(this.screens![next.type], { options: next.options });
  }

  /** France and the Netherlands have a sheet for each kind of work. Elsewhere the customer describes it. */
  private async setupFlowSteps(subfunctionId: number): Promise<void> {
    if (this.enableSelectMo) {
      const { results } = succeed(await this.ctrl.getRequirements(subfunctionId));
      const steps = stepsFor(results, this.goodConductCertificateDefaultValue);
      this.flowSteps = [...initialFlowSteps, ...steps, { type: 'agreement' }];
      return;
    }
    const answer = await this.ctrl.getOriginalSubfunctionJobSheet(subfunctionId);
    if (answer.status !== 'OK' || !answer.data.byteLength) throw new Refusal([{ message: 'createinfodocument.error' }]);
    const options = { jobSheetDocUrl: new Uint8Array(answer.data) };
    this.flowSteps = [...initialFlowSteps, { type: 'show-document', options }, { type: 'agreement' }];
  }

  private async sendWithPermission(): Promise<void> {
    if (!this.ctrl.features['passwordrequiredtosignjobsheet']) return this.sendFlowResults();
    const send = () => this.sendFlowResults();
    await this.authentication.withElevatedPermissions(OAuthScope.CustomerElevated, 'createCustomerSfx', send);
  }

  private async sendFlowResults(declarations = {}, contactByBackOffice = false): Promise<void> {
    const results = this.flowSteps.map(({ type }) => this.flowResults.get(type));
    const sheet = Object.assign({}, ...results, declarations) as NewCustomerSubfunction;
    await this.once.create({
      content: ['job sheet', sheet.subfunctionId],
      details: sheet,
      isUnique: true,
      send: () => this.send(sheet),
      find: async () => {
        const { results } = succeed(await this.ctrl.getCustomerSubfunctions());
        return results.filter(({ subfunction }) => subfunction.id === sheet.subfunctionId);
      },
    });
    if (this.isOpen) await this.flow!.setRoot(this.screens!.success, { options: { contactByBackOffice } });
  }

  /** There is one sheet for each kind of work. A wrong one only makes way now: the customer could have given up. */
  private async send(sheet: NewCustomerSubfunction) {
    const answer = await this.ctrl.createCustomerSubfunction(sheet);
    const isInTheWay = answer.message === duplicate && this.wrongSheet?.subfunction.id === sheet.subfunctionId;
    if (!isInTheWay) return succeed(answer);
    succeed(await this.ctrl.deleteCustomerSubfunction(this.wrongSheet!.id));
    return succeed(await this.ctrl.createCustomerSubfunction(sheet));
  }

  async finish(): Promise<void> {
    this.missingInformation.setMissingItemDone(CustomerRoutes.createsfx);
    await this.flow!.cancel();
    void this.ctrl.showToast('createsfx.jobsheet.added', true);
  }

  /** Without a question. */
  closeFlow(): Promise<void> {
    return this.flow!.cancel();
  }
}
