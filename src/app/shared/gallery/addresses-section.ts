import { Component, computed, effect, type ElementRef, inject, signal, viewChild } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { EMPTY, from, switchMap } from 'rxjs';
import type { ApiLocation } from '#api/core/models/locations';
import { addressCardView } from '#core/common/places/address-lines';
import { AppController } from '#core/pages/app-controller';
import { AuthenticationService } from '#core/session/authentication-service';
import { Button } from '#design-system/button/button';
import { LocationCard } from '#design-system/location-card/location-card';
import { Specimen } from '#design-system/gallery/specimen';
import { GeolocationCreation } from '../places/geolocation/creation/geolocation-creation';
import type { GeolocationResult, GeolocationWidgetConfig } from '../places/geolocation/creation/geolocation-records';
import { CandidateAccountAddressService } from '../places/geolocation/locations/candidate-account-address-service';
import { showLocationMap } from '../places/maps/location-map';

/** The addresses of the person who is signed in as a candidate, and the widget on a wide page. */
@Component({
  selector: 'brx-addresses-section',
  imports: [Button, GeolocationCreation, LocationCard, Specimen],
  template: `
    <bxs-specimen name="Official address" stacked>
      @if (official(); as location) {
        <bxs-location-card [location]="card(location)" />
        <bxs-button class="outline" (click)="changeOfficial(location)">Change the official address</bxs-button>
      }
    </bxs-specimen>
    <bxs-specimen name="Other addresses" stacked>
      @for (location of others(); track location.id) {
        <bxs-location-card [location]="card(location)" />
        <bxs-button class="outline" (click)="change(location)">Change {{ location.name }}</bxs-button>
      }
      <bxs-button (click)="change()">Add an address</bxs-button>
    </bxs-specimen>
    <bxs-specimen name="On a wide page" stacked>
      <brx-geolocation-creation [widgetConfig]="wide" (result)="result.set($event)" />
      <output>{{ summary() }}</output>
    </bxs-specimen>
    <bxs-specimen name="Where a job is" stacked>
      <div #map style="height: 12rem"></div>
    </bxs-specimen>
  `,
})
export class AddressesSection {
  private readonly addresses = inject(CandidateAccountAddressService);
  private readonly map = viewChild.required<ElementRef<HTMLElement>>('map');
  private readonly candidate$ = inject(AuthenticationService).isLoggedIn
    ? from(inject(AppController).getCandidate())
    : EMPTY;
  readonly official = toSignal(this.candidate$.pipe(switchMap(() => this.addresses.getOfficiallocation())));
  readonly others = toSignal(this.candidate$.pipe(switchMap(() => this.addresses.getWorkLocations())));
  readonly card = addressCardView;
  readonly wide: GeolocationWidgetConfig = {
    country: 'BE',
    enforceBrellixSupportedCountry: true,
    optionalSave: true,
  };
  readonly result = signal<GeolocationResult | undefined>(undefined);
  readonly summary = computed(() => {
    const { street, number, latitude, longitude } = this.result() ?? {};
    return street ? `${street} ${number}: ${latitude?.toFixed(4)}, ${longitude?.toFixed(4)}` : '';
  });

  constructor() {
    effect(() => {
      const { latitude, longitude } = this.official() ?? {};
      if (latitude && longitude) showLocationMap(this.map().nativeElement, latitude, longitude, 'Brasserie Zon');
    });
  }

  changeOfficial(location: ApiLocation): void {
    this.addresses
      .openOfficiallocationWidget('Official address', location)
      .subscribe((result) => this.addresses.saveOfficiallocation(result, location.radius, location.id).subscribe());
  }

  change(location?: ApiLocation): void {
    this.addresses
      .openWorklocationWidget('Other address', { location, canDelete: !!location })
      .subscribe((result) => this.addresses.saveWorklocation(result, 20, location?.id).subscribe());
  }
}
