import { inject, Injectable } from '@angular/core';
import type { HiresCandHighlightStatus } from '#core/common/work/candidate-kinds';
import { PaymentMethod } from '#core/common/work/customer-kinds';
import { HttpStatus } from '#core/common/wire/http-status';
import { quietly } from '#core/errors/quietly';
import { Refusal, succeed } from '#core/transport/refusal';
import type { RpcRefusal } from '#core/transport/rpc-answer';
import { ContractDetailsService } from '#domain/contracts/contract-details-service';
import type { PaymentRequest } from '#domain/payment/payment-request';
import { PaymentService } from '#domain/payment/payment-service';
import { FlowService } from '#shared/flows/flow-service';
import { JobControllerBase } from '#shared/work/job-controller-base';

type PaymentRefusal = RpcRefusal & {
  readonly error?: string;
  readonly errorDetail?: readonly { readonly code: string; readonly message: string }[];
};

/** What all offers to candidates share. It keeps nothing of them: one offer leaves nothing behind for the next. */
@Injectable({ providedIn: 'root' })
export class ReservePaymentController extends JobControllerBase {
  private readonly pService = inject(PaymentService);
  private readonly contractDetails = inject(ContractDetailsService);
  private readonly flows = inject(FlowService);

  /** By card, with each offer: there is no invoice. */
  get paysInAdvance(): boolean {
    return this.customer.paymentmethod === PaymentMethod.Credit;
  }

  /** How the customer pays, and what is offered. */
  async getReservePaymentScreen(negoIds: readonly number[]) {
    const [{ paymentMethod, aliases }, shift] = await Promise.all([this.getAliases(), this.getShiftsDetail(negoIds)]);
    return { paymentMethod, aliases, shift };
  }

  async getAliases() {
    return succeed(await this.pService.getAliases());
  }

  async getShiftsDetail(negoIds: readonly number[]) {
    return succeed(await this.jService.getShiftsforNegos(negoIds)).shift;
  }

  /** Turns interest into offers, and secures their payment. */
  async doBlockPayment(request: PaymentRequest): Promise<void> {
    const answer = await this.pService.doPayment(request);
    if (answer.status !== HttpStatus.OK) throw new Refusal([{ message: this.reasonOf(answer) }]);
    void quietly(this.trackContractCreateEvent(request.negotiations[0].id));
  }

  private reasonOf({ errorDetail, message, error }: PaymentRefusal): string {
    if (errorDetail?.length) return errorDetail.map((detail) => `${detail.code} ${this._(detail.message)}`).join(', ');
    if (message?.includes('too many people for this')) return this._('JobManage.toomany');
    return this._(message || error);
  }

  private async trackContractCreateEvent(hireId: number): Promise<void> {
    const detail = succeed(await this.contractDetails.getContractDetails(hireId));
    this.trackEvent('contract_sent', {
      job_id: detail.jobId,
      job_type: detail.jobType,
      hire_id: String(hireId),
      function_id: detail.functionId,
      function_name: detail.functionName,
      customer_id: this.customer.id,
      at_date: String(detail.at),
      creation_date: String(new Date()),
    });
  }

  setCandidateHighlightStatus(negoIds: readonly number[], status: HiresCandHighlightStatus) {
    return this.jService.setCandidateHighlightStatus(negoIds, status);
  }

  /** Out of the offer, to where it began. What has gone out stays. */
  async goHome(): Promise<void> {
    if (!(await this.flows.mayLoseInput())) return;
    if (this.flows.current) this.brxModalService.dismissAllModals();
    else await this.goRoot();
  }
}
