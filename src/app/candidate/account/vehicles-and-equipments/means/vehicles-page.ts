import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import type { VehicleType } from '#core/common/work/job-kinds';
import { Button } from '#design-system/button/button';
import { VehicleService } from '#domain/equipment/vehicle-service';
import { AccessoryCards } from '#shared/forms/accessory-cards/accessory-cards';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { MeansPage } from './means-page';

/** The vehicles that a candidate can use. */
@Component({
  selector: 'brx-vehicles',
  imports: [AccessoryCards, Button, ScreenFrame, TranslatePipe],
  templateUrl: './means-page.html',
})
export class VehiclesPage extends MeansPage<VehicleType> {
  readonly screenName = 'Vehicles-And-Equipments-Vehicles';
  override readonly route = CandidateRoutes.vehicles;
  private readonly vehicleService = inject(VehicleService);

  protected readonly kind = 'vehicles';
  protected readonly texts = {
    title: 'tk.accountVehiclesAndEquipmentVehicles.title',
    question: 'tk.accountVehiclesAndEquipmentVehicles.chooseVehicles.title',
    reason: 'tk.accountVehiclesAndEquipmentVehicles.chooseVehicles.text',
  };

  protected override read(id: number) {
    return this.vehicleService.getVehicles(id);
  }

  protected override send(id: number, types: readonly VehicleType[]) {
    return this.vehicleService.updateVehicles(id, types);
  }
}
