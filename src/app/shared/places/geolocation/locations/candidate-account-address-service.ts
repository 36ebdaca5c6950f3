import { inject, Injectable } from '@angular/core';
import { defer, filter, type Observable, startWith, Subject, switchMap, tap } from 'rxjs';
import type { ApiLocation } from '#api/core/models/locations';
import { isDefined } from '#core/common/values/values';
import { BrxRouter } from '#core/navigation/brx-router';
import { optionalReadResult } from '#core/transport/rest-results';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { usualRadius } from '#shared/places/usual-radius';
import type { GeolocationInitialLocation, GeolocationResult } from '../creation/geolocation-records';
import { GeolocationAddressModal, type GeolocationAddressModalParams } from '../modal/geolocation-address-modal';
import { CandidateGeolocationApi, type CandidateLocationBody } from './candidate-geolocation-api';

/** A location to edit. One that is not stored yet has no id. */
type EditedLocation = Omit<ApiLocation, 'id' | 'radius'> & {
  readonly id?: number;
  /** Typed a moment ago. */
  readonly unsavedInformation?: string | null;
};

/** Shows, adds, changes and deletes the addresses of the signed-in candidate. */
@Injectable({ providedIn: 'root' })
export class CandidateAccountAddressService {
  private readonly geolocationApi = inject(CandidateGeolocationApi);
  private readonly modalService = inject(BrxModalService);
  private readonly brxRouter = inject(BrxRouter);

  readonly officiallocationRefresh$$ = new Subject<void>();
  readonly worklocationRefresh$$ = new Subject<void>();

  /** Reads anew after each change, as `getWorkLocations` does. Some older accounts have none. */
  getOfficiallocation() {
    return this.officiallocationRefresh$$.pipe(
      startWith(undefined),
      switchMap(() => this.geolocationApi.getOfficialLocation().pipe(optionalReadResult())),
    );
  }

  getWorkLocations() {
    return this.worklocationRefresh$$.pipe(
      startWith(undefined),
      switchMap(() => this.geolocationApi.getWorkLocations()),
    );
  }

  /** The official address has no name of its own. */
  openOfficiallocationWidget(titleKey: string, location?: EditedLocation): Observable<GeolocationResult> {
    return this.openWidget(titleKey, false, location && { ...location, name: null });
  }

  openWorklocationWidget(
    titleKey: string,
    { location, canDelete }: { readonly location?: EditedLocation; readonly canDelete?: boolean } = {},
  ): Observable<GeolocationResult> {
    return this.openWidget(titleKey, true, location, canDelete);
  }

  /** Gives the validated address, or nothing when the user leaves or deletes the location. */
  openWidget(
    titleKey: string,
    requireLocationName: boolean,
    location?: EditedLocation,
    canDelete?: boolean,
  ): Observable<GeolocationResult> {
    const params: GeolocationAddressModalParams = {
      titleKey,
      location: location && toInitialLocation(location),
      requireLocationName,
      enforceSameCountry: false,
      enforceBrellixSupportedCountry: false,
      canDelete,
      deleteAddress$: location?.id ? this.deleteWorkLocation(location.id) : null,
    };
    return this.modalService
      .openModalObservable<GeolocationResult>(GeolocationAddressModal, { ...params })
      .pipe(filter(isDefined));
  }

  /** The first one has no id yet. */
  saveOfficiallocation(result: GeolocationResult, radius = usualRadius, id?: number): Observable<unknown> {
    return defer(() => this.geolocationApi.saveOfficialLocation({ ...toBody(result, radius), id })).pipe(
      tap(() => this.officiallocationRefresh$$.next()),
    );
  }

  /** With an id the location is changed, without one it is new. */
  saveWorklocation(result: GeolocationResult, radius = usualRadius, id?: number): Observable<unknown> {
    return defer(() =>
      id
        ? this.geolocationApi.saveWorkLocation({ ...toBody(result, radius), id })
        : this.geolocationApi.createWorkLocation(toBody(result, radius)),
    ).pipe(tap(() => this.worklocationRefresh$$.next()));
  }

  deleteWorkLocation(id: number): Observable<unknown> {
    return this.geolocationApi.deleteWorkLocation(id).pipe(tap(() => this.worklocationRefresh$$.next()));
  }

  goBack(): Promise<void> {
    return this.brxRouter.pop();
  }
}

const failure = (what: string) => new Error(`Cant map Location to Candidate Location: Missing ${what}`);

function toBody(result: GeolocationResult, radius: number): CandidateLocationBody {
  const { locationName: name, saveAsWorkAddress: _, countryName: _country, hash, number, ...address } = result;
  if (hash === null) throw failure('Hash');
  if (number === null) throw failure('Number');
  return {
    ...address,
    street: address.street,
    zipcode: address.zipcode ?? '',
    city: address.city ?? '',
    country: address.country ?? '',
    number: number ?? '',
    name,
    radius,
    hash,
  };
}

function toInitialLocation(location: EditedLocation): GeolocationInitialLocation {
  const { id = null, name, street, number, bus = null, zipcode, city, country, countryName = null } = location;
  const { latitude, longitude, unsavedInformation, additionalInformation = null } = location;
  return {
    id,
    name,
    street,
    number,
    bus,
    zipcode,
    city,
    country,
    countryName,
    latitude,
    longitude,
    additionalInformation: unsavedInformation ?? additionalInformation,
  };
}
