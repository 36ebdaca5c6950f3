import { Injectable } from '@angular/core';
import { SubfunctionRequests } from '#core/common/wire/requests/subfunction-requests';
import type { RiskLevelId } from '#core/common/work/subfunction-kinds';
import { BrxService } from '#core/transport/brx-service';

/** A kind of work that a customer can describe. */
export interface SubfunctionEntry {
  readonly id: number;
  readonly subfunctionName: string;
  readonly functionId: number;
  readonly functionName: string;
  readonly pc: string;
  readonly sectorId: number;
  readonly sectorName: string;
  readonly type: string;
  /** The wage table. */
  readonly wt: string;
  readonly wageTableCategoryDescription?: string | null;
  readonly category: string;
  readonly riskLevelId: RiskLevelId;
  readonly goodConductCertificateRequired?: boolean;
  readonly isDangerousOrUnhealthy?: boolean;
}

/** A task, a tool or a risk. What usually goes with the work is the default. */
export interface WorkDetail {
  readonly id: number;
  readonly name: string;
  readonly isDefault: boolean;
  readonly isRisky?: boolean;
}

/** What the platform knows of each kind of work. */
@Injectable({ providedIn: 'root' })
export class SubfunctionService extends BrxService {
  protected override readonly flags = ['goodConductCertificateRequired', 'isDangerousOrUnhealthy'];

  getSubfunctions = (defaultOnly: boolean) =>
    this.ask<{ results: readonly SubfunctionEntry[] }>(SubfunctionRequests.Customer, { defaultOnly });
  getWorkplace = (subfunctionId: number) =>
    this.ask<{ result?: { readonly id: number } }>(SubfunctionRequests.Workplace, { subfunctionId });
  getWorkingTasks = (subfunctionId: number, defaultOnly: boolean) =>
    this.details(SubfunctionRequests.WorkingTasks, subfunctionId, defaultOnly);
  getWorkingResources = (subfunctionId: number, defaultOnly: boolean) =>
    this.details(SubfunctionRequests.WorkingResources, subfunctionId, defaultOnly);
  getWorkingRisks = (subfunctionId: number, defaultOnly: boolean) =>
    this.details(SubfunctionRequests.WorkingRisks, subfunctionId, defaultOnly);
  getDriverLicences = (subfunctionId: number) =>
    this.ask<{ results: readonly { readonly id: number; readonly isDefault: boolean }[] }>(
      SubfunctionRequests.Licences,
      { subfunctionId },
    );
  getQualifications = (subfunctionId: number) =>
    this.ask<{ result?: { readonly qualificationDetails?: string | null } }>(SubfunctionRequests.Qualifications, {
      subfunctionId,
    });

  private details(request: SubfunctionRequests, subfunctionId: number, defaultOnly: boolean) {
    return this.ask<{ results: readonly WorkDetail[] }>(request, { subfunctionId, defaultOnly });
  }

  private ask<Answer extends object>(request: SubfunctionRequests, payload: object) {
    return this.post<Answer>('subfunction', request, payload);
  }
}
