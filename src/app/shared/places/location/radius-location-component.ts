import { booleanAttribute, Component, computed, inject, input, model } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { formatAddressOneLine } from '#core/common/places/address-lines';
import { Country } from '#core/common/places/country';
import { Icon } from '#design-system/icon/icon';
import { Slider } from '#design-system/slider/slider';
import { zoomForRadius } from '../maps/map-point';
import { RadiusMap } from '../maps/radius-map';
import type { LegacyLocation } from '#core/models/legacy-location';

/** Asks a candidate how far from an address they want to work. */
@Component({
  selector: 'brx-radius-location',
  imports: [FormsModule, Icon, RadiusMap, Slider, TranslatePipe],
  template: `
    @let address = location();
    <h2>{{ 'settings.radius.editradius' | translate }}</h2>
    <p>{{ 'tk.settingsRadiusEditradius.subText' | translate }}</p>
    @if (address.latitude && address.longitude) {
      <brx-radius-map
        [latitude]="address.latitude"
        [longitude]="address.longitude"
        [radius]="address.radius"
        [zoom]="zoom()"
        [icon]="icon()"
        [markerTitle]="address.city"
      />
    }
    <div>
      <h3>{{ (address.kind === 'W' ? 'settings.radius.workAddress' : 'settings.radius.homeAddress') | translate }}</h3>
      {{ locationOneLinerLabel() }}
    </div>
    @if (address.city) {
      <div>
        <h3>
          {{ 'cityfinder.distance' | translate }}
          <span class="chip">
            <bxs-icon name="radar" /> {{ address.radius }} {{ 'settings.radius-locations.km' | translate }}
          </span>
        </h3>
        <bxs-slider
          [aria-label]="'cityfinder.distance' | translate"
          [min]="minValue"
          [max]="maxValue"
          [step]="stepValue"
          [ngModel]="address.radius"
          (ngModelChange)="location.set({ ...address, radius: $event })"
        />
        <div class="ends">
          <span>{{ minValue }} {{ 'settings.radius-locations.km' | translate }}</span>
          <span>{{ maxValue }} {{ 'settings.radius-locations.km' | translate }}</span>
        </div>
      </div>
    }
  `,
  styleUrl: './radius-location-component.scss',
})
export class RadiusLocationComponent {
  private readonly isFrench = inject(BX_ACTIVE_USER).country === Country.France;

  readonly location = model.required<LegacyLocation>();
  readonly homeIcon = input(false, { transform: booleanAttribute });

  readonly minValue = 5;
  readonly maxValue = 50;
  readonly stepValue = 5;

  readonly locationOneLinerLabel = computed(() => {
    const { street, nr: number, bus, zip: zipcode, city } = this.location();
    return formatAddressOneLine({ street, number, bus, zipcode, city }, this.isFrench);
  });
  readonly zoom = computed(() => zoomForRadius(this.location().radius || 15) + 1);
  readonly icon = computed(() => `assets/images/icon-location-${this.homeIcon() ? 'home' : 'brx'}.svg`);
}
