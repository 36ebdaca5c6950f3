import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { CandidatesCoreApi } from '#api/core/candidates-core-api';
import type { EquipmentType } from '#core/common/work/job-kinds';
import type { JobEquipment } from '../jobs/job';
import { mapEquipmentKind, toApiEquipmentType } from '../jobs/requirement-codes';
import { equipmentCatalogue, type EquipmentKind } from './catalogues';

export interface RequirementEquipment {
  readonly equipment: EquipmentKind;
  readonly required: boolean;
}

/** The equipment that candidates own and jobs ask for. */
@Injectable({ providedIn: 'root' })
export class EquipmentService {
  private readonly api = inject(CandidatesCoreApi);

  getEquipments(id: number): Observable<EquipmentType[]> {
    return this.api
      .candidatesEquipmentGetCandidateEquipment({ id })
      .pipe(map((equipment) => equipment.map(mapEquipmentKind)));
  }

  updateEquipments(id: number, equipment: readonly EquipmentType[]): Observable<unknown> {
    return this.api.candidatesEquipmentUpdateCandidateEquipment({ id, requestBody: equipment.map(toApiEquipmentType) });
  }

  jobEquipmentToRequirementEquipment(equipment: readonly JobEquipment[]): RequirementEquipment[] {
    return equipment.flatMap(({ equipment: wanted, required }) => {
      const kind = equipmentCatalogue.find(({ type }) => type === wanted);
      return kind ? [{ equipment: kind, required }] : [];
    });
  }

  requirementEquipmentToJobEquipment(equipment: readonly RequirementEquipment[]): JobEquipment[] {
    return equipment.map(({ equipment: kind, required }) => ({ equipment: kind.type, required }));
  }
}
