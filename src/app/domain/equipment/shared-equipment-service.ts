import { Injectable } from '@angular/core';
import { equipmentCatalogue } from './catalogues';

/** The kinds of equipment to choose from. */
@Injectable({ providedIn: 'root' })
export class SharedEquipmentService {
  readonly equipments = equipmentCatalogue;
}
