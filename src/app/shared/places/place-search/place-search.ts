import { afterNextRender, booleanAttribute, Component, type ElementRef, input, output, viewChild } from '@angular/core';
import { outputFromObservable } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { debounce, Subject, timer } from 'rxjs';
import { Icon } from '#design-system/icon/icon';
import { Loader } from '#design-system/loader/loader';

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
  imports: [Icon, Loader, TranslatePipe],
  template: `
    <div class="field" data-testid="input-address-search">
      <bxs-icon name="magnifying-glass" />
      <input
        #field
        type="search"
        enterkeyhint="search"
        autocomplete="off"
        [value]="query()"
        [placeholder]="label()"
        [attr.aria-label]="label()"
        (input)="typed.next(field.value)"
      />
    </div>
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
    }
    <p role="status">
      {{ nothingFound() && !loading() ? ('tk.geolocationWidget.search.nothingFound' | translate) : '' }}
    </p>
  `,
  styleUrl: './place-search.scss',
})
export class PlaceSearch<Place extends PlaceRow> {
  readonly label = input.required<string>();
  readonly places = input.required<readonly Place[]>();
  readonly query = input('');
  /** Milliseconds without a key before the search begins. */
  readonly debounce = input(0);
  readonly loading = input(false, { transform: booleanAttribute });
  readonly nothingFound = input(false, { transform: booleanAttribute });

  protected readonly typed = new Subject<string>();
  readonly searched = outputFromObservable(this.typed.pipe(debounce(() => timer(this.debounce()))));
  readonly pick = output<Place>();

  private readonly field = viewChild.required<ElementRef<HTMLInputElement>>('field');

  constructor() {
    afterNextRender(() => setTimeout(() => this.field().nativeElement.focus(), slidingIn));
  }
}
