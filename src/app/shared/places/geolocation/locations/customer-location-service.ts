import { inject, Injectable } from '@angular/core';
import {
  defer,
  filter,
  firstValueFrom,
  map,
  type Observable,
  of,
  shareReplay,
  startWith,
  Subject,
  switchMap,
  tap,
} from 'rxjs';
import type { ApiCustomerLocation, ApiCustomerLocationRequest } from '#api/core/models/locations';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { isDefined } from '#core/common/values/values';
import { optionalReadResult } from '#core/transport/rest-results';
import type { Job } from '#domain/jobs/job';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import type { GeolocationInitialLocation, GeolocationResult } from '../creation/geolocation-records';
import { GeolocationAddressModal, type GeolocationAddressModalParams } from '../modal/geolocation-address-modal';
import { CustomerGeolocationApi } from './customer-geolocation-api';

export type CustomerLocation = ApiCustomerLocation & { readonly countryName?: string | null };

/** One that is not stored yet has no id. */
export type EditedLocation = Omit<CustomerLocation, 'id'> & { readonly id?: number };

/** What the address widget gives; with an id when the location is stored. */
export type ValidLocation = GeolocationResult & { readonly id?: number };

const addressFields = ['street', 'number', 'bus', 'zipcode', 'city'] as const;
type Address = Partial<Record<(typeof addressFields)[number], string | null>>;

const hasPlace = ({ latitude, longitude }: CustomerLocation) => latitude !== 0 && longitude !== 0;
const isSameAddress = (one: Address) => (other: Address) =>
  addressFields.every((field) => (one[field] || '') === (other[field] || ''));

/** The places of the signed-in customer: the registered address, and those where people work. */
@Injectable({ providedIn: 'root' })
export class CustomerLocationService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly geolocationApi = inject(CustomerGeolocationApi);
  private readonly modalService = inject(BrxModalService);
  private readonly officialLocationChanged = new Subject<void>();
  private readonly workLocationsChanged = new Subject<void>();

  /** Reads anew after each change. So does `getWorkLocations`. */
  getOfficialLocation(): Observable<CustomerLocation> {
    return readAgainAfter(this.officialLocationChanged, () => this.geolocationApi.getOfficialLocation()).pipe(
      filter(hasPlace),
    );
  }

  /** As it is now. Nothing when the company has none yet. */
  async readOfficialLocation(): Promise<CustomerLocation | undefined> {
    const location = await firstValueFrom(this.geolocationApi.getOfficialLocation().pipe(optionalReadResult()));
    return location && hasPlace(location) ? location : undefined;
  }

  getWorkLocations(): Observable<readonly CustomerLocation[]> {
    return readAgainAfter(this.workLocationsChanged, () => this.geolocationApi.getWorkLocations()).pipe(
      map((locations) => locations.filter(hasPlace)),
    );
  }

  saveOfficialLocation(location: ValidLocation): Observable<unknown> {
    return defer(() => this.geolocationApi.saveOfficialLocation(toBody(location))).pipe(
      tap(() => this.officialLocationChanged.next()),
    );
  }

  /** With an id the location is changed, without one it is new. */
  saveWorkLocation(location: ValidLocation, id?: number): Observable<{ readonly id: number }> {
    return defer(() =>
      id
        ? this.geolocationApi.saveWorkLocation(id, toBody(location)).pipe(map(() => ({ id })))
        : (this.geolocationApi.createWorkLocation(toBody(location)) as Observable<{ id: number }>),
    ).pipe(tap(() => this.workLocationsChanged.next()));
  }

  deleteWorkLocation(id: number): Observable<unknown> {
    return this.geolocationApi.deleteWorkLocation(id).pipe(tap(() => this.workLocationsChanged.next()));
  }

  /** The stored location at an address, if there is one. */
  getLocationId(address: Address): Observable<number | undefined> {
    const isSame = isSameAddress(address);
    return defer(() => this.readOfficialLocation()).pipe(
      switchMap((official) =>
        official && isSame(official)
          ? of(official.id)
          : this.getWorkLocations().pipe(map((locations) => locations.find(isSame)?.id)),
      ),
    );
  }

  /** The registered address has no name of its own. */
  openOfficialLocationWidget(titleKey: string, location?: EditedLocation): Observable<ValidLocation> {
    return this.openWidget({
      titleKey,
      location: location && { ...toInitialLocation(location), id: null, name: null },
      requireLocationName: false,
      enforceSameCountry: false,
    });
  }

  openWorkLocationWidget(titleKey: string, location?: EditedLocation, canDelete?: boolean): Observable<ValidLocation> {
    return this.openWidget({
      titleKey,
      location: location && toInitialLocation(location),
      requireLocationName: true,
      canDelete,
      deleteAddress$: location?.id ? this.deleteWorkLocation(location.id) : undefined,
    });
  }

  /** For a single job. The customer may keep the address for later ones. */
  openNewLocationWidget(titleKey: string): Observable<ValidLocation> {
    return this.openWidget({ titleKey, optionalSave: true, requireLocationName: false }).pipe(
      switchMap((location) =>
        location.saveAsWorkAddress
          ? this.saveWorkLocation(location).pipe(map(({ id }) => ({ ...location, id })))
          : of(location),
      ),
    );
  }

  mapJobLocationToCustomerLocation(job: Readonly<Job>) {
    const { street, nr: number, bus, zip: zipcode, city, country, longitude, latitude } = job;
    return { street, number, bus, zipcode, city, country, longitude, latitude };
  }

  private openWidget(params: GeolocationAddressModalParams): Observable<ValidLocation> {
    const { country } = this.activeUser;
    return this.modalService
      .openModalObservable<ValidLocation>(GeolocationAddressModal, { country, ...params })
      .pipe(filter(isDefined));
  }
}

function readAgainAfter<T>(changed: Observable<void>, read: () => Observable<T>): Observable<T> {
  return changed.pipe(startWith(undefined), switchMap(read), shareReplay({ bufferSize: 1, refCount: true }));
}

function toInitialLocation({ id, countryName = null, ...location }: EditedLocation): GeolocationInitialLocation {
  return { ...location, id: id ?? null, countryName, bus: location.bus ?? null };
}

function toBody({ locationName, hash, ...location }: ValidLocation): ApiCustomerLocationRequest {
  if (hash === null) throw new Error('Cant map Location to Customer Location: Missing Hash');
  const { street, number, bus, zipcode, city, country, latitude, longitude, additionalInformation } = location;
  return {
    name: locationName,
    number: number ?? '',
    street,
    bus,
    zipcode: zipcode ?? '',
    city: city ?? '',
    country: country ?? '',
    latitude,
    longitude,
    additionalInformation,
    hash,
  };
}
