import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import type { EquipmentType } from '#core/common/work/job-kinds';
import { Button } from '#design-system/button/button';
import { EquipmentService } from '#domain/equipment/equipment-service';
import { AccessoryCards } from '#shared/forms/accessory-cards/accessory-cards';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { MeansPage } from './means-page';

/** The equipment that a candidate owns. */
@Component({
  selector: 'brx-equipments',
  imports: [AccessoryCards, Button, ScreenFrame, TranslatePipe],
  templateUrl: './means-page.html',
})
export class EquipmentsPage extends MeansPage<EquipmentType> {
  readonly screenName = 'Vehicles-And-Equipments-Equipments';
  override readonly route = CandidateRoutes.equipments;
  private readonly equipmentService = inject(EquipmentService);

  protected readonly kind = 'equipment';
  protected readonly texts = {
    title: 'tk.accountVehiclesAndEquipmentEquipment.title',
    question: 'tk.accountVehiclesAndEquipmentEquipment.selectEquipment.title',
    reason: 'tk.accountVehiclesAndEquipmentEquipment.selectEquipment.text',
  };

  protected override read(id: number) {
    return this.equipmentService.getEquipments(id);
  }

  protected override send(id: number, types: readonly EquipmentType[]) {
    return this.equipmentService.updateEquipments(id, types);
  }
}
