import { Component, inject, input, type OnInit, signal } from '@angular/core';
import { outputFromObservable, toSignal } from '@angular/core/rxjs-interop';
import { takeUntil } from 'rxjs';
import { GeolocationCreationAddress } from '../address-step/geolocation-creation-address';
import { GeolocationCreationAddressSearch } from '../search-step/geolocation-creation-address-search';
import { GeolocationCreationAddressValidation } from '../validation-step/geolocation-creation-address-validation';
import type { GeolocationInitialLocation, GeolocationWidgetConfig } from './geolocation-records';
import { GeolocationStepper, GeolocationSteps } from './geolocation-stepper';
import { LocationCreationService } from './location-creation-service';
import { StepperComponentLoader } from './stepper-component-loader';

/** Takes somebody from a typed text to an address that the backend has validated: search, form, map. */
@Component({
  selector: 'brx-geolocation-creation',
  imports: [StepperComponentLoader],
  template: `
    @if (widgetConfig().widgetTitle; as title) {
      <h2>{{ title }}</h2>
    }
    @if (isReady()) {
      <ng-container [stepperComponentLoader]="step()" />
    }
  `,
  styleUrl: './geolocation-creation.scss',
  host: { '[class.mobile]': 'widgetConfig().mobileView' },
  providers: [
    LocationCreationService,
    GeolocationStepper,
    {
      provide: GeolocationSteps,
      useFactory: () =>
        [GeolocationCreationAddressSearch, GeolocationCreationAddress, GeolocationCreationAddressValidation].map(
          (component) => ({ component, isValid: false }),
        ),
    },
  ],
})
export class GeolocationCreation implements OnInit {
  private readonly service = inject(LocationCreationService);
  private readonly stepper = inject(GeolocationStepper);

  readonly widgetConfig = input<GeolocationWidgetConfig>({});
  readonly initialLocation = input<GeolocationInitialLocation | null>();
  readonly result = outputFromObservable(this.stepper.complete$.pipe(takeUntil(this.stepper.destroy$)));
  readonly delete = outputFromObservable(this.service.deleteRequest$);

  readonly step = toSignal(this.stepper.step$);
  readonly isReady = signal(false);
  private firstStep = 1;

  ngOnInit(): void {
    this.service.widgetConfig = this.widgetConfig();
    const location = this.initialLocation();
    if (location) this.edit(location);
    this.isReady.set(true);
  }

  canGoBack(): boolean {
    return this.stepper.activeStepNumber > this.firstStep;
  }

  goBack(): void {
    this.stepper.goBack();
  }

  /** The search is done already: the user begins in the address form. */
  private edit({ id, name, additionalInformation, ...address }: GeolocationInitialLocation): void {
    this.service.searchResultDetail = address;
    if (id) {
      this.service.widgetConfig = { ...this.service.widgetConfig, optionalSave: false };
      this.service.initialId = id;
    }
    this.service.initialLocationName = name ?? undefined;
    this.service.initialAdditionalInformation = additionalInformation ?? undefined;
    this.stepper.validateCurrentStep(true);
    this.stepper.goNext();
    this.firstStep = this.stepper.activeStepNumber;
  }
}
