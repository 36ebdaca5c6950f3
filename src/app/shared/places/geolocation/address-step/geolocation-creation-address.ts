import { afterNextRender, Component, ElementRef, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '#design-system/button/button';
import { FeedbackCard } from '#design-system/feedback-card/feedback-card';
import { Icon } from '#design-system/icon/icon';
import { RichTextInput } from '#design-system/rich-text-input/rich-text-input';
import { Toggle } from '#design-system/toggle/toggle';
import { GeolocationCreationAddressButtons } from '../creation/geolocation-creation-address-buttons';
import { GeolocationStepper } from '../creation/geolocation-stepper';
import { LocationCreationService } from '../creation/location-creation-service';
import { GeolocationAddressControls } from './geolocation-address-controls';
import { GeolocationAddressFacade } from './geolocation-address-facade';
import { GeolocationAddressFieldConfigs } from './geolocation-address-field-configs';

/** Second step of the address widget: the user completes and corrects the address. */
@Component({
  selector: 'brx-geolocation-creation-address',
  imports: [
    Button,
    FeedbackCard,
    GeolocationCreationAddressButtons,
    Icon,
    ReactiveFormsModule,
    RichTextInput,
    Toggle,
    TranslatePipe,
  ],
  templateUrl: './geolocation-creation-address.html',
  styleUrls: ['../creation/step.scss', './geolocation-creation-address.scss'],
  providers: [GeolocationAddressControls, GeolocationAddressFacade, GeolocationAddressFieldConfigs],
  host: { '[class.mobile]': 'isMobileView' },
})
export class GeolocationCreationAddress {
  private readonly service = inject(LocationCreationService);
  private readonly stepper = inject(GeolocationStepper);
  readonly facade = inject(GeolocationAddressFacade);
  readonly fields = inject(GeolocationAddressFieldConfigs);
  readonly form = inject(GeolocationAddressControls).locationCreationForm;

  readonly isMobileView = !!this.service.widgetConfig.mobileView;
  readonly canDelete = !!this.service.widgetConfig.canDelete;
  readonly showSaveAsWorkAddressToggle = !!this.service.widgetConfig.optionalSave;
  readonly showLocationNameField = signal(
    this.service.shouldShowLocationName(!!this.form.controls.saveAsWorkAddress.value),
  );

  constructor() {
    this.form.controls.saveAsWorkAddress.valueChanges
      .pipe(takeUntilDestroyed())
      .subscribe((isSaved) => this.setLocationNameRequired(!!isSaved));

    // Places are often found without their house number: it is what the user types next.
    const element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    if (this.form.controls.streetNumber.invalid)
      afterNextRender(() => element.querySelector<HTMLElement>('#streetnrInput input')?.focus());
  }

  setLocationNameRequired(isRequired: boolean): void {
    const { locationName } = this.form.controls;
    this.showLocationNameField.set(isRequired);
    if (isRequired) locationName.enable();
    else locationName.disable();
  }

  goNext(): void {
    this.facade.goNext();
  }

  goBack(): void {
    this.stepper.goBack();
  }

  onCancel(): void {
    this.stepper.cancel();
  }

  deleteAddress(): void {
    this.service.deleteLocation();
  }
}
