import { afterNextRender, booleanAttribute, Component, input, output, viewChild } from '@angular/core';
import { IonSearchbar } from '@ionic/angular/ion-searchbar';
import { TranslatePipe } from '@ngx-translate/core';
import { Icon } from '../../../design-system/icon/icon';
import { Loader } from '../../../design-system/loader/loader';

export interface PlaceRow {
  readonly title: string;
  readonly note?: string;
  readonly isChosen?: boolean;
}

/** The search writes a place as "Street 1, 1000 Town". */
export function toRow(description: string): PlaceRow {
  const [title, ...rest] = description.split(', ');
  return { title, note: rest.join(', ') };
}

/** A modal takes the focus while it opens, so the search field comes after it. */
const slidingIn = 400;

/** A search field above the places that were found. Messages of the screen stand between them. */
@Component({
  selector: 'brx-place-search',
  imports: [Icon, IonSearchbar, Loader, TranslatePipe],
  template: `
    <ion-searchbar
      data-testid="input-address-search"
      type="text"
      inputmode="search"
      enterkeyhint="search"
      [value]="query()"
      [placeholder]="label()"
      [attr.aria-label]="label()"
      [debounce]="debounce()"
      (ionInput)="search.emit($event.detail.value ?? '')"
    />
    <ng-content />
    <ul data-testid="input-list">
      @for (place of places(); track $index) {
        <li>
          <button type="button" [attr.aria-current]="place.isChosen || null" (click)="pick.emit(place)">
            <bxs-icon name="location-dot" [weight]="place.isChosen ? 'solid' : 'regular'" />
            <span>
              <strong>{{ place.title }}</strong>
              {{ place.note }}
            </span>
          </button>
        </li>
      }
    </ul>
    @if (loading() && !places().length) {
      <bxs-loader />
    } @else if (nothingFound()) {
      <p>{{ 'tk.geolocationWidget.search.nothingFound' | translate }}</p>
    }
  `,
  styleUrl: './place-search.scss',
})
export class PlaceSearch<Place extends PlaceRow> {
  readonly label = input.required<string>();
  readonly places = input.required<readonly Place[]>();
  readonly query = input('');
  readonly debounce = input<number>();
  readonly loading = input(false, { transform: booleanAttribute });
  readonly nothingFound = input(false, { transform: booleanAttribute });

  readonly search = output<string>();
  readonly pick = output<Place>();

  private readonly searchbar = viewChild.required(IonSearchbar);

  constructor() {
    afterNextRender(() => setTimeout(() => void this.searchbar().setFocus(), slidingIn));
  }
}
