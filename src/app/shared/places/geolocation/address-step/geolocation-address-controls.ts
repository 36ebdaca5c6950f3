import { inject, Injectable } from '@angular/core';
import { FormControl, FormGroup, type ValidatorFn, Validators } from '@angular/forms';
import { whitespaceValidator } from '#domain/forms/form-validators';
import type { GeolocationFormValue } from '../creation/geolocation-records';
import { LocationCreationService } from '../creation/location-creation-service';

const filled: ValidatorFn[] = [Validators.required, (control) => whitespaceValidator(control, true)];

/** The address form: as it was left, or else as the search has found the place. */
@Injectable()
export class GeolocationAddressControls {
  private readonly service = inject(LocationCreationService);
  private readonly config = this.service.widgetConfig;

  readonly locationCreationForm = this.makeForm();

  get value(): GeolocationFormValue {
    return this.locationCreationForm.getRawValue();
  }

  /** The address itself is another than when the step was shown. */
  get isAddressChanged(): boolean {
    const { streetName, streetNumber, bus, zipCode } = this.locationCreationForm.controls;
    return [streetName, streetNumber, bus, zipCode].some(({ dirty }) => dirty);
  }

  private makeForm() {
    const { searchResultDetail: found, locationCreationFormResult: kept } = this.service;
    const { initialLocationName, initialAdditionalInformation } = this.service;
    const number = this.config.optionalStreetNumber ? [] : filled;
    const nameIfRequired: ValidatorFn = (control) =>
      this.service.isLocationNameRequired(!!control.parent?.get('saveAsWorkAddress')?.value)
        ? Validators.required(control)
        : null;

    const fixed = <T>(value: T | null = null) => new FormControl({ value, disabled: true });
    const open = <T>(value: T | null = null, rules: ValidatorFn[] = []) =>
      new FormControl({ value, disabled: !!this.config.lockedAddress }, rules);

    return new FormGroup({
      streetName: new FormControl(
        { value: found?.street ?? kept?.streetName ?? '', disabled: !!this.config.lockedAddress },
        { nonNullable: true, validators: filled },
      ),
      streetNumber: open(found?.number ?? kept?.streetNumber, number),
      bus: open(found?.bus ?? kept?.bus, [Validators.maxLength(16)]),
      zipCode: open(found?.zipcode ?? kept?.zipCode, [...filled, Validators.minLength(3)]),
      city: open(found?.city ?? kept?.city, [Validators.required]),
      country: fixed(found?.country ?? kept?.country),
      countryName: fixed(found?.countryName ?? kept?.countryName),
      latitude: open(found?.latitude ?? kept?.latitude),
      longitude: open(found?.longitude ?? kept?.longitude),
      saveAsWorkAddress: open(kept?.saveAsWorkAddress),
      locationName: open(kept ? kept.locationName : initialLocationName, [nameIfRequired, Validators.maxLength(32)]),
      additionalInformation: open(kept ? kept.additionalInformation : initialAdditionalInformation, [
        Validators.maxLength(128),
      ]),
    });
  }
}
