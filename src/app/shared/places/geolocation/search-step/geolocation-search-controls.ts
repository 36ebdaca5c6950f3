import { inject, Injectable } from '@angular/core';
import { FormControl, type ValidatorFn } from '@angular/forms';
import { type ActiveUser, BX_ACTIVE_USER } from '#core/app-context/active-user';
import { isCountry } from '#core/common/places/languages';
import { AppTranslateService } from '#core/texts/app-translate-service';
import type { DropdownOption } from '#design-system/dropdown/dropdown-option';
import type { PlaceRow } from '#shared/places/place-search/place-search';
import type { GeolocationAddressDetail, GeolocationWidgetConfig } from '../creation/geolocation-records';
import { LocationCreationService } from '../creation/location-creation-service';

/** A suggestion of the place search. */
export interface PlaceOption extends DropdownOption, PlaceRow {
  readonly placeId: string;
}

/** The picked place of the search step and, once it is known, its address. */
@Injectable()
export class GeolocationSearchControls {
  private readonly translateService = inject(AppTranslateService);
  private readonly user = inject(BX_ACTIVE_USER, { optional: true });
  private readonly config = inject(LocationCreationService).widgetConfig;

  readonly googleSearchInputControl = new FormControl<PlaceOption | null>(null);
  readonly googleSearchDetailControl = new FormControl<GeolocationAddressDetail | null>(
    null,
    this.mustbeValidLocationDetail(countryOf(this.user) ?? this.config.country, this.config),
  );

  /** An error's key is its message. */
  private mustbeValidLocationDetail(country: string | undefined, config: GeolocationWidgetConfig): ValidatorFn {
    const error = (key: string) => ({ [this.translateService.translate(key)]: true });
    return ({ value }: { value: GeolocationAddressDetail | null }) => {
      if (!value) return error('tk.geolocationWidget.error.cannotResolveLocation');
      if (config.enforceSameCountry && !country)
        throw new Error('Geolocation incorrectly configured: missing country while enforcing same country');
      const isAbroad = config.enforceSameCountry && value.country !== country;
      const isUnsupported = config.enforceBrellixSupportedCountry && !isCountry(value.country);
      return isAbroad || isUnsupported ? error('tk.geolocationWidget.error.invalidCountry') : null;
    };
  }
}

/** Before the login there is nobody to ask. */
function countryOf(user: ActiveUser | null): string | undefined {
  try {
    return user?.country;
  } catch {
    return undefined;
  }
}
