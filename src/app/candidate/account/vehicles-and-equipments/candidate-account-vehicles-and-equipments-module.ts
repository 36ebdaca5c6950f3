/*
 * Maps the paths below the candidate's vehicles and equipment to their pages, for a parent route
 * that loads this module.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { CandidateVehiclesAndEquipmentsPage } from './candidate-vehicles-and-equipments-page';
import { DriversLicencePage } from './licences/drivers-licence-page';
import { EquipmentsPage } from './means/equipments-page';
import { VehiclesPage } from './means/vehicles-page';
import { PublicTransportationPage } from './public-transportation/public-transportation-page';

/**
 * The empty path needs a full match. An empty path is a prefix of every address, so without it the
 * redirect to "main" would also catch "vehicles" and the others.
 */
@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', pathMatch: 'full', redirectTo: 'main' },
      { path: 'main', component: CandidateVehiclesAndEquipmentsPage },
      { path: 'vehicles', component: VehiclesPage },
      { path: 'drivers-licence', component: DriversLicencePage },
      { path: 'public-transportation', component: PublicTransportationPage },
      { path: 'equipments', component: EquipmentsPage },
    ]),
  ],
})
export class CandidateAccountVehiclesAndEquipmentsModule {}
