import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { CustomersCoreApi } from '#api/core/customers-core-api';
import type { ApiBasicSubfunction } from '#api/core/models/customers';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { CustomerSubfunctionRequests } from '#core/common/wire/requests/subfunction-requests';
import type { RiskLevelId } from '#core/common/work/subfunction-kinds';
import { BrxService } from '#core/transport/brx-service';
import type { RpcAnswer } from '#core/transport/rpc-answer';

/** A step of describing the work: places, risks, tasks, tools, licences, papers. */
export interface SubfunctionRequirement {
  readonly type:
    | 'workingPlace'
    | 'workingRisks'
    | 'workingTasks'
    | 'workingResources'
    | 'driverLicences'
    | 'goodConductCertificateRequired'
    | 'qualifications';
  readonly minimum: number;
}

export interface NewCustomerSubfunction {
  readonly customerId: number;
  readonly subfunctionId: number;
  readonly isMedicalExaminationRequired: boolean;
  readonly agreeTasksAreCorrect: boolean;
  readonly agreeDataIsCorrect: boolean;
  readonly [detail: string]: unknown;
}

export interface SignedJobSheet {
  /** 0 when the customer has none for this work yet. */
  readonly id: number;
  readonly agreeTasksAreCorrect: boolean;
  readonly isMedicalExaminationRequired: boolean;
}

/** The customer's own descriptions of work, each with a job sheet to sign. */
@Injectable({ providedIn: 'root' })
export class CustomerSubfunctionService extends BrxService {
  static readonly url = 'customersubfunction';

  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly customerApi = inject(CustomersCoreApi);

  private ask<Answer extends object = object>(request: string, payload: object): Promise<RpcAnswer<Answer>> {
    return this.post<Answer>(CustomerSubfunctionService.url, request, payload);
  }

  getRequirements(subfunctionId: number) {
    return this.ask<{ results: SubfunctionRequirement[] }>(CustomerSubfunctionRequests.Requirements, {
      subfunctionId,
    });
  }

  createCustomerSubfunction(request: NewCustomerSubfunction) {
    return this.ask(CustomerSubfunctionRequests.Create, request);
  }

  saveDefaultSubfunctions(subfunctionIds: readonly number[]) {
    return this.ask(CustomerSubfunctionRequests.CreateDefault, { subfunctionIds });
  }

  signCustomerSubfunction(request: SignedJobSheet) {
    return this.ask(CustomerSubfunctionRequests.Sign, request);
  }

  updateRiskLevel(id: number, riskLevelId: RiskLevelId) {
    return this.ask(CustomerSubfunctionRequests.UpdateRiskLevel, { id, riskLevelId });
  }

  deleteCustomerSubfunction(id: number) {
    return this.ask(CustomerSubfunctionRequests.Delete, { id });
  }

  getJobSheet(id: number) {
    return this.postArrayBuffer(CustomerSubfunctionService.url, CustomerSubfunctionRequests.JobSheet, { id });
  }

  getOriginalSubfunctionJobSheet(subfunctionId: number) {
    const request = CustomerSubfunctionRequests.originalSubfunctionJobsheet;
    return this.postArrayBuffer(CustomerSubfunctionService.url, request, { subfunctionId });
  }

  getCustomerSubfunction(sf: number): Observable<ApiBasicSubfunction> {
    return this.customerApi.customersSubfunctionsGetBasicByCustomerAndId({ id: this.activeUser.id, sf });
  }
}
