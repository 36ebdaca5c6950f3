import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { action } from '#core/pages/action';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Alert } from '#design-system/alert/alert';
import { Button } from '#design-system/button/button';
import { FeedbackCard } from '#design-system/feedback-card/feedback-card';
import type { FeedbackCardConfig } from '#design-system/feedback-card/feedback-card';
import { Icon } from '#design-system/icon/icon';
import type { Coordinates } from '#shared/places/maps/map-point';
import { GeolocationCreationAddressButtons } from '../creation/geolocation-creation-address-buttons';
import { toAddressQuestion } from '../creation/geolocation-records';
import { GeolocationStepper } from '../creation/geolocation-stepper';
import { LocationCreationService } from '../creation/location-creation-service';
import { GeolocationCreationGoogleMap } from './geolocation-creation-google-map';

/** Last step of the address widget: the user checks the place on the map, the backend the address. */
@Component({
  selector: 'brx-geolocation-creation-address-validation',
  imports: [
    Alert,
    Button,
    FeedbackCard,
    GeolocationCreationAddressButtons,
    GeolocationCreationGoogleMap,
    Icon,
    TranslatePipe,
  ],
  template: `
    @if (isMobileView) {
      <bxs-button class="outline secondary" expand="block" (click)="goBack()">
        <bxs-icon name="magnifying-glass" />{{ 'tk.geolocationWidget.map.back' | translate }}
      </bxs-button>
      @if (erroneousLocation()) {
        <bxs-alert type="danger">{{ feedbackCardConfig().text }}</bxs-alert>
      }
    } @else {
      <button class="link" type="button" (click)="goBack()">
        <bxs-icon name="arrow-left" />{{ 'tk.geolocationWidget.map.back' | translate }}
      </button>
      <tbx-feedback-card [config]="feedbackCardConfig()" />
    }
    <brx-geolocation-creation-google-map [centerLocation]="center" (markerLocationChange)="coordinates.set($event)" />
    <brx-geolocation-creation-address-buttons
      isFinalStep
      [disabled]="erroneousLocation()"
      [loading]="confirming()"
      (confirm)="confirm()"
      (cancel)="onCancel()"
    />
  `,
  styleUrl: '../creation/step.scss',
})
export class GeolocationCreationAddressValidation {
  private readonly service = inject(LocationCreationService);
  private readonly stepper = inject(GeolocationStepper);
  private readonly translateService = inject(AppTranslateService);

  readonly isMobileView = !!this.service.widgetConfig.mobileView;
  readonly center: Coordinates = this.startingPoint();
  readonly coordinates = signal(this.center);
  readonly erroneousLocation = signal(false);
  protected readonly confirming = action();
  readonly feedbackCardConfig = signal<FeedbackCardConfig>({
    type: 'info',
    text: this.translateService.translate('tk.geolocationWidget.map.info'),
  });

  async confirm(): Promise<void> {
    const form = this.service.locationCreationFormResult;
    if (!form) return;
    const address = { ...toAddressQuestion(form), ...this.coordinates() };
    const { locationName, additionalInformation, saveAsWorkAddress, countryName } = form;
    await this.confirming.run(
      () => this.service.validateLocation(address),
      (hash) => {
        if (!hash) return this.refuse();
        this.stepper.complete({
          ...address,
          countryName,
          hash,
          locationName,
          additionalInformation,
          saveAsWorkAddress,
        });
      },
      ({ message }) => this.refuse(message),
    );
  }

  goBack(): void {
    this.stepper.goBack();
  }

  onCancel(): void {
    this.stepper.cancel();
  }

  private refuse(message = ''): void {
    const text = message || this.translateService.translate('tk.geolocationWidget.map.error');
    this.feedbackCardConfig.set({ type: 'error', text });
    this.erroneousLocation.set(true);
  }

  private startingPoint(): Coordinates {
    const { coordinates } = this.service;
    if (!coordinates) throw new Error('The map of the address widget needs coordinates to start from');
    return coordinates;
  }
}
