import { Component, computed, inject, input, output } from '@angular/core';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { addressCardView, type WrittenAddress } from '#core/common/places/address-lines';
import { Country } from '#core/common/places/country';
import { Icon } from '#design-system/icon/icon';
import { LocationCard } from '#design-system/location-card/location-card';

/** An address that a tap opens, to change it. */
@Component({
  selector: 'brx-address-button',
  imports: [Icon, LocationCard],
  template: `
    <button type="button" (click)="open.emit()">
      <bxs-location-card class="selectable" [location]="card()"><bxs-icon name="chevron-right" /></bxs-location-card>
    </button>
  `,
  styles: `
    :host {
      display: grid;
    }

    button {
      padding: 0;
      font: inherit;
      color: inherit;
      text-align: start;
      background: none;
      border: 0;
      border-radius: var(--radius-m);
    }

    bxs-location-card > bxs-icon {
      margin-inline-start: auto;
    }
  `,
})
export class AddressButton {
  private readonly isFrench = inject(BX_ACTIVE_USER).country === Country.France;
  readonly location = input.required<WrittenAddress>();
  readonly open = output();
  protected readonly card = computed(() => addressCardView(this.location(), this.isFrench));
}
