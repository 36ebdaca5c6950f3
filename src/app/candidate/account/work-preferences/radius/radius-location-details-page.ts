import { Component, computed, inject, signal } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { emptyLocation } from '#core/common/places/empty-location';
import type { LegacyLocation } from '#core/models/legacy-location';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Alert } from '#design-system/alert/alert';
import { Button } from '#design-system/button/button';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { RadiusLocationComponent } from '#shared/places/location/radius-location-component';
import { usualRadius } from '#shared/places/usual-radius';

/** How far from one address the candidate wants to work. */
@Component({
  selector: 'brx-candidate-settings-radius-locationdetails',
  imports: [Alert, Button, RadiusLocationComponent, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'settings.preferences.radius.title' | translate">
      @if (address(); as place) {
        <brx-radius-location homeIcon [location]="place" (locationChange)="address.set($event)" />
        @if (!isValid()) {
          <bxs-alert type="warning">{{ 'settings.radius.incomplete' | translate }}</bxs-alert>
        }
      }
      <bxs-button
        footer
        id="save"
        expand="block"
        [hidden]="!hasChanged()"
        [disabled]="!isValid()"
        [loading]="saving()"
        (click)="saveLocation()"
      >
        {{ 'tk.save' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class RadiusLocationDetailsPage extends BasePage {
  readonly screenName = 'Settings-location';
  override readonly route = `${CandidateRoutes.radius}/:id`;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly original = this.find(inject(ActivatedRoute).snapshot.paramMap.get('id'));

  protected readonly address = signal(this.original);
  protected readonly hasChanged = computed(() => this.address()?.radius !== this.original?.radius);
  protected readonly isValid = computed(() => {
    const { street, nr, zip, city, country, radius } = this.address() ?? {};
    return [street, nr, zip, city, country, radius].every(Boolean);
  });
  protected readonly saving = action();

  protected override async brxGetData(): Promise<void> {
    if (!this.original) await this.backToOpener();
  }

  protected saveLocation(): Promise<void> {
    const address = this.address();
    if (!address) return Promise.resolve();
    return this.saving.run(
      () => this.ctrl.updateLocation({ ...address, radius: address.radius ?? usualRadius }),
      () => this.ctrl.saved(this),
    );
  }

  private find(id: string | null): LegacyLocation | undefined {
    const { officiallocation, worklocations, country } = this.ctrl.candidate;
    const found = [officiallocation, ...worklocations].find((place) => String(place.id ?? 0) === id);
    return (
      found && { ...emptyLocation, ...found, radius: found.radius ?? usualRadius, country: found.country || country }
    );
  }
}
