import { inject, Injectable } from '@angular/core';
import { BaseController } from '#core/pages/base-controller';
import { succeed } from '#core/transport/refusal';
import { MasterDataController } from '#domain/master-data/master-data-controller';
import { type SubfunctionEntry, SubfunctionService } from '#domain/subfunctions/subfunction-service';

export interface FunctionEntry {
  readonly id: number;
  readonly name: string;
  readonly pc: string;
  readonly sectorId: number;
  readonly sectorName: string;
  readonly selected: boolean;
}

/** What the platform knows of the work that customers can describe. */
@Injectable({ providedIn: 'root' })
export class SubfunctionController extends BaseController {
  readonly subfunctionService = inject(SubfunctionService);
  private readonly masterData = inject(MasterDataController);

  async getFunctionsAndSubfunctions(): Promise<{
    readonly functions: readonly FunctionEntry[];
    readonly subfunctions: readonly SubfunctionEntry[];
  }> {
    const { results: subfunctions = [] } = succeed(await this.subfunctionService.getSubfunctions(false));
    const functions = new Map<number, FunctionEntry>();
    for (const { functionId: id, functionName: name, pc, sectorId, sectorName } of subfunctions)
      if (!functions.has(id)) functions.set(id, { id, name, pc, sectorId, sectorName, selected: false });
    return { functions: [...functions.values()], subfunctions };
  }

  getSubfunctionsDefaultOnly = () => this.subfunctionService.getSubfunctions(true);
  getWorkplace = (subfunctionId: number) => this.subfunctionService.getWorkplace(subfunctionId);
  getAllWorkplaces = () => this.masterData.getWorkplaces();
  getWorkingTasks = (subfunctionId: number, defaultOnly = false) =>
    this.subfunctionService.getWorkingTasks(subfunctionId, defaultOnly);
  getWorkingResources = (subfunctionId: number, defaultOnly = false) =>
    this.subfunctionService.getWorkingResources(subfunctionId, defaultOnly);
  getWorkingRisks = (subfunctionId: number, defaultOnly = false) =>
    this.subfunctionService.getWorkingRisks(subfunctionId, defaultOnly);
  getDriverLicences = (subfunctionId: number) => this.subfunctionService.getDriverLicences(subfunctionId);
  getAllDriverLicences = () => this.masterData.getLicenses();
  getQualifications = (subfunctionId: number) => this.subfunctionService.getQualifications(subfunctionId);
}
