import { Component, input, linkedSignal } from '@angular/core';
import { Icon } from '../icon/icon';

export interface LocationCardView {
  readonly description: string;
  readonly addressLines: readonly string[];
  readonly selected: boolean;
}

const emptyView: LocationCardView = { description: '', addressLines: [''], selected: false };

/** One address. Where people choose between addresses, the class "selectable" shows that a tap does something. */
@Component({
  selector: 'bxs-location-card',
  imports: [Icon],
  template: `
    <bxs-icon name="location-dot" weight="light" />
    <div class="address">
      <strong>{{ view().description }}</strong>
      @for (line of view().addressLines; track $index) {
        <div>{{ line }}</div>
      }
    </div>
    <ng-content />
  `,
  styleUrl: './location-card.scss',
  host: { '[class.selected]': 'view().selected' },
})
export class LocationCard {
  readonly location = input.required<Partial<LocationCardView> | null | undefined>();

  /** Fields that a new location leaves out stay as they were. */
  protected readonly view = linkedSignal<Partial<LocationCardView> | null | undefined, LocationCardView>({
    source: this.location,
    computation: (location, previous) => ({ ...(previous?.value ?? emptyView), ...location }),
  });
}
