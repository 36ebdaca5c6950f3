import { inject, Injectable } from '@angular/core';
import { map, type Observable, Subject, tap } from 'rxjs';
import { GeoLocationCoreApi } from '#api/core/geo-location-core-api';
import type { ApiSuggestion } from '#api/core/models/locations';
import { isNonEmptyString } from '#core/common/values/values';
import type { Coordinates } from '#shared/places/maps/map-point';
import type {
  AddressQuestion,
  GeolocationAddressDetail,
  GeolocationFormValue,
  GeolocationWidgetConfig,
} from './geolocation-records';

/** What the steps of one address widget share: their configuration, the place search and what they hand on. */
@Injectable()
export class LocationCreationService {
  private readonly geoLocationApi = inject(GeoLocationCoreApi);

  widgetConfig: GeolocationWidgetConfig = {};
  /** The backend's token for this search. It comes with each list of suggestions. */
  sessionToken?: string;

  searchResultDetail?: GeolocationAddressDetail;
  locationCreationFormResult?: GeolocationFormValue;
  coordinates?: Coordinates;
  initialId?: number;
  initialLocationName?: string;
  initialAdditionalInformation?: string;
  readonly deleteRequest$ = new Subject<number>();

  getSuggestions(searchText: string): Observable<readonly ApiSuggestion[]> {
    const { sessionToken } = this;
    return this.geoLocationApi
      .geoLocationGetSuggestions({ geoLocationGetSuggestionsRequest: { searchText, sessionToken } })
      .pipe(
        tap((answer) => (this.sessionToken = answer.sessionToken)),
        map(({ suggestions }) => suggestions),
      );
  }

  getLocationSuggestionDetails(placeid: string): Observable<GeolocationAddressDetail> {
    const { sessionToken } = this;
    return this.geoLocationApi
      .geoLocationGetSuggestionDetails({
        placeid,
        ...(sessionToken && { geoLocationGetSuggestionDetailsRequest: { sessionToken } }),
      })
      .pipe(map((detail) => ({ ...detail, bus: detail.bus ?? null })));
  }

  getCoordinates(address: AddressQuestion): Observable<Coordinates | null> {
    return this.geoLocationApi.geoLocationGetCoordinates({ geoLocationGetCoordinatesRequest: address });
  }

  validateLocation(address: AddressQuestion & Coordinates): Observable<string | null> {
    return this.geoLocationApi
      .geoLocationValidate({ geoLocationValidateRequest: address })
      .pipe(map(({ hash }) => hash));
  }

  isLocationNameRequired(isSaved: boolean): boolean {
    const { requireLocationName, optionalSave } = this.widgetConfig;
    return !!requireLocationName || (!!optionalSave && isSaved);
  }

  shouldShowLocationName(isSaved: boolean): boolean {
    return isNonEmptyString(this.initialLocationName) || this.isLocationNameRequired(isSaved);
  }

  deleteLocation(): void {
    if (this.initialId) this.deleteRequest$.next(this.initialId);
  }

  clearSearchResult(): void {
    this.searchResultDetail = undefined;
  }

  clearFormResult(): void {
    this.locationCreationFormResult = undefined;
    this.initialLocationName = undefined;
    this.initialAdditionalInformation = undefined;
  }
}
