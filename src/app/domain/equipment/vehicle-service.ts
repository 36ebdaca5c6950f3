import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { CandidatesCoreApi } from '#api/core/candidates-core-api';
import type { VehicleType } from '#core/common/work/job-kinds';
import type { JobVehicle } from '../jobs/job';
import { mapVehicleKind, toApiVehicleType } from '../jobs/requirement-codes';
import { vehicleCatalogue, type VehicleKind } from './catalogues';

export interface RequirementVehicle {
  readonly vehicle: VehicleKind;
  readonly required: boolean;
}

/** The vehicles that candidates have and jobs ask for. */
@Injectable({ providedIn: 'root' })
export class VehicleService {
  private readonly api = inject(CandidatesCoreApi);

  getVehicles(candidateid: number): Observable<VehicleType[]> {
    return this.api
      .candidatesVehiclesGetCandidateVehicles({ candidateid })
      .pipe(map((vehicles) => vehicles.map(mapVehicleKind)));
  }

  updateVehicles(candidateid: number, vehicles: readonly VehicleType[]): Observable<unknown> {
    return this.api.candidatesVehiclesUpdateCandidateVehicles({ candidateid, vehicle: vehicles.map(toApiVehicleType) });
  }

  jobVehicleToRequirementVehicle(vehicles: readonly JobVehicle[]): RequirementVehicle[] {
    return vehicles.flatMap(({ vehicle, required }) => {
      const kind = vehicleCatalogue.find(({ type }) => type === vehicle);
      return kind ? [{ vehicle: kind, required }] : [];
    });
  }

  requirementVehicleToJobVehicle(vehicles: readonly RequirementVehicle[]): JobVehicle[] {
    return vehicles.map(({ vehicle, required }) => ({ vehicle: vehicle.type, required }));
  }
}
