import { Component, DestroyRef, inject, viewChild } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { defaultIfEmpty, EMPTY, filter, from, map, type Observable, switchMap } from 'rxjs';
import { ActiveViews, type ActiveView } from '#core/navigation/active-views';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { ScreenStack } from '#core/navigation/screen-stack';
import { action } from '#core/pages/action';
import { BaseModal } from '#shared/dialogs/base-modal';
import { PageHeader } from '#shared/frame/page-header/page-header';
import { GeolocationCreation } from '../creation/geolocation-creation';
import type { GeolocationInitialLocation, GeolocationWidgetConfig } from '../creation/geolocation-records';

/** What `GeolocationAddressModal` is opened with. */
export interface GeolocationAddressModalParams extends Pick<
  GeolocationWidgetConfig,
  | 'requireLocationName'
  | 'country'
  | 'optionalSave'
  | 'enforceSameCountry'
  | 'enforceBrellixSupportedCountry'
  | 'canDelete'
> {
  readonly titleKey: string;
  readonly location?: GeolocationInitialLocation;
  /** Deletes the location. It runs once the user has agreed. */
  readonly deleteAddress$?: Observable<unknown> | null;
}

/** The address widget on a screen of its own. It closes with the validated address, or with nothing. */
@Component({
  selector: 'brx-geolocation-address-modal',
  imports: [GeolocationCreation, IonContent, PageHeader, TranslatePipe],
  template: `
    <brx-page-header [heading]="titleKey | translate" (goBack)="goBack()" />
    <ion-content>
      <brx-geolocation-creation
        [widgetConfig]="geolocationConfig"
        [initialLocation]="location"
        (result)="dismiss($event)"
        (delete)="deleteAddress()"
      />
    </ion-content>
  `,
  styleUrl: '../../../dialogs/padded-content.scss',
})
export class GeolocationAddressModal extends BaseModal<Partial<GeolocationAddressModalParams>> implements ActiveView {
  readonly screenName = 'Address';
  readonly stack = inject(ScreenStack);
  /** It belongs to no screen. */
  readonly visit = -1;
  private readonly creation = viewChild.required(GeolocationCreation);
  private readonly alertService = inject(BrxAlertService);
  private readonly params = this.modalParams.data;

  readonly titleKey = this.modalParams.get<string>('titleKey');
  readonly location = this.modalParams.get<GeolocationInitialLocation | undefined>('location');
  private readonly deleteAddress$ = this.modalParams.get<Observable<unknown> | undefined>('deleteAddress$') ?? EMPTY;

  private readonly deleting = action();

  readonly geolocationConfig: GeolocationWidgetConfig = {
    hideCancelButton: true,
    mobileView: true,
    enforceSameCountry: this.params.enforceSameCountry ?? true,
    enforceBrellixSupportedCountry: this.params.enforceBrellixSupportedCountry ?? true,
    requireLocationName: this.params.requireLocationName !== false,
    optionalSave: !!this.params.optionalSave,
    canDelete: !!this.params.canDelete,
    country: this.params.country,
  };

  constructor() {
    super();
    ActiveViews.addView(this);
    inject(DestroyRef).onDestroy(() => ActiveViews.removeView(this));
  }

  /** From the map to what was typed, and out of the dialog from its first step. */
  goBack(): void {
    if (this.creation().canGoBack()) this.creation().goBack();
    else this.dismissModal();
  }

  dismissModal(): void {
    void this.dismiss(null);
  }

  deleteAddress(): Promise<void> {
    const deleted$ = this.handleConfirmDeletion().pipe(
      switchMap(() => this.deleteAddress$),
      map(() => true),
      defaultIfEmpty(false),
    );
    return this.deleting.run(
      () => deleted$,
      (isDeleted) => isDeleted && this.dismiss(),
    );
  }

  /** Gives a value only when the user agrees. */
  handleConfirmDeletion(): Observable<void> {
    const answer = this.alertService.isSureToDelete({
      header: 'tk.geolocationWidget.deleteAddress.button.label',
      message: 'tk.geolocationWidget.deleteAddress.alert.message',
    });
    return from(answer).pipe(
      filter(Boolean),
      map(() => undefined),
    );
  }
}
