import { inject, Injectable } from '@angular/core';
import { AppTranslateService } from '#core/texts/app-translate-service';
import type { RichTextConfig } from '#design-system/rich-text-input/rich-text-input';
import { LocationCreationService } from '../creation/location-creation-service';

/** What each field of the address form is told. */
@Injectable()
export class GeolocationAddressFieldConfigs {
  private readonly translateService = inject(AppTranslateService);
  private readonly widget = inject(LocationCreationService).widgetConfig;
  /** A phone has room for the usual star only. */
  private readonly requiredText = this.widget.mobileView
    ? undefined
    : this.translateService.translate('tk.geolocationWidget.required');

  // Browsers know street and number by their labels: there is no word for one without the other.
  readonly locationNameConfig = this.field('tk.geolocationWidget.label.locationName', { required: true, max: 32 });
  readonly streetNameConfig = this.field('tk.street', { required: true });
  readonly streetNumberConfig = this.field('tk.geolocationWidget.label.streetNumber', {
    required: !this.widget.optionalStreetNumber,
  });
  readonly busConfig = this.field('tk.bus', { max: 16 });
  readonly zipCodeConfig = this.field('tk.zip', { autocomplete: 'postal-code' });
  readonly cityConfig = this.field('tk.geolocationWidget.label.city', {
    disabled: true,
    autocomplete: 'address-level2',
  });
  readonly countryNameConfig = this.field('tk.country', { disabled: true, autocomplete: 'country-name' });
  readonly additionalInformationConfig = this.field('tk.geolocationWidget.label.additionalInformation', {
    max: 128,
    placeholder: this.translateService.translate('tk.geolocationWidget.placeholder.additionalInformation'),
  });

  private field(label: string, settings: RichTextConfig = {}): RichTextConfig {
    return {
      label: this.translateService.translate(label),
      disabled: !!this.widget.lockedAddress,
      requiredText: this.requiredText,
      ...settings,
    };
  }
}
