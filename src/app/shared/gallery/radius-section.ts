import { JsonPipe } from '@angular/common';
import { Component, inject, signal } from '@angular/core';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { degToRad } from '#core/common/values/values';
import { Button } from '#design-system/button/button';
import { Specimen } from '#design-system/gallery/specimen';
import { CityFinderModal, type FoundCity } from '../places/location/city-finder-modal';
import type { LegacyLocation } from '#core/models/legacy-location';
import { LocationComponent } from '../places/location/location-component';
import { RadiusLocationComponent } from '../places/location/radius-location-component';
import { BrxModalService } from '../dialogs/brx-modal-service';

const home: LegacyLocation = {
  street: 'Naamsestraat',
  nr: '61',
  bus: '',
  zip: '3000',
  city: 'Leuven',
  country: 'BE',
  latitude: degToRad(50.8742),
  longitude: degToRad(4.7003),
  radius: 15,
  kind: 'O',
};
const nowhere = { ...home, street: '', nr: '', zip: '', city: '', latitude: 0, longitude: 0 };

@Component({
  selector: 'brx-radius-section',
  imports: [Button, JsonPipe, LocationComponent, RadiusLocationComponent, Specimen],
  template: `
    <bxs-specimen name="How far from home" stacked>
      <brx-radius-location homeIcon [(location)]="home" />
    </bxs-specimen>
    <bxs-specimen name="City" stacked>
      <bxs-button class="outline" (click)="findCity(true)">Find a city</bxs-button>
      <bxs-button class="outline" (click)="findCity(false)">Find a city on the map</bxs-button>
      <output>{{ city()?.name }} {{ city()?.distance }}</output>
    </bxs-specimen>
    <bxs-specimen name="Address editor" stacked>
      <brx-location showRadius [(location)]="edited" />
      <output>{{ edited() | json }}</output>
    </bxs-specimen>
  `,
  providers: [{ provide: BX_ACTIVE_USER, useValue: { id: 0, country: 'BE' } }],
})
export class RadiusSection {
  private readonly modals = inject(BrxModalService);
  readonly home = signal(home);
  readonly edited = signal<LegacyLocation>(nowhere);
  readonly city = signal<FoundCity | undefined>(undefined);

  async findCity(closeOnClick: boolean): Promise<void> {
    const params = { country: 'be', searchQuery: 'Gent', enableMap: true, closeOnClick };
    this.city.set(await this.modals.openModal<FoundCity>(CityFinderModal, params));
  }
}
