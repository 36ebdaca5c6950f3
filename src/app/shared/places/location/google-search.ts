import { booleanAttribute, Component, computed, inject, input, output, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { debounceTime, filter, from, Subject, switchMap } from 'rxjs';
import { Button } from '#design-system/button/button';
import { PlaceSearch, toRow } from '../place-search/place-search';
import { GeoService } from './geo-service';
import type { AddressDetails, AddressSuggestion } from './address-suggestion';

/** Shorter texts fit too many addresses to search for. */
const shortestQuery = 3;

/** The search box of the address editor. It ends with an address, or with nothing. */
@Component({
  selector: 'brx-google-search',
  imports: [Button, PlaceSearch, TranslatePipe],
  template: `
    <brx-place-search
      [label]="'settings.searchAddr' | translate"
      [debounce]="250"
      [places]="rows()"
      [loading]="showLoader() && isSearchable()"
      (searched)="updateSubject($event)"
      (pick)="choose($event.suggestion)"
    />
    @if (isSearchable() || hasLocation()) {
      <bxs-button class="outline" expand="block" (click)="goBack()">{{ 'tk.back' | translate }}</bxs-button>
    }
  `,
})
export class GoogleSearch {
  private readonly geoService = inject(GeoService);
  private readonly texts$ = new Subject<string>();

  /** There is an address to go back to. */
  readonly hasLocation = input(false, { transform: booleanAttribute });
  readonly googleSearchCompletedEvent = output<AddressDetails | undefined>();

  readonly searchQuery = signal('');
  readonly locations = signal<readonly AddressSuggestion[]>([]);
  readonly showLoader = signal(false);
  readonly isSearchable = computed(() => this.searchQuery().length >= shortestQuery);
  readonly rows = computed(() =>
    this.searchQuery() ? this.locations().map((suggestion) => ({ suggestion, ...toRow(suggestion.description) })) : [],
  );

  constructor() {
    this.texts$
      .pipe(
        filter((text) => text.length >= shortestQuery),
        debounceTime(1000),
        switchMap((text) => from(this.searchLocation(text))),
        takeUntilDestroyed(),
      )
      .subscribe();
  }

  updateSubject(text: string): void {
    this.searchQuery.set(text);
    this.showLoader.set(true);
    this.texts$.next(text);
  }

  async searchLocation(text: string): Promise<void> {
    this.locations.set(await this.geoService.getAddressesByQuery(text));
    this.showLoader.set(false);
  }

  async choose({ placeId }: AddressSuggestion): Promise<void> {
    this.showLoader.set(true);
    try {
      const details = await this.geoService.getAddressDetailsByGoogleId(placeId);
      this.emitValue(details.zipcode ? details : await this.withZipcode(details));
    } catch (error) {
      console.error('GoogleSearch', error);
    } finally {
      this.showLoader.set(false);
    }
  }

  goBack(): void {
    this.emitValue();
  }

  private emitValue(details?: AddressDetails): void {
    this.geoService.clearToken();
    this.googleSearchCompletedEvent.emit(details);
  }

  /** A town that the list doesn't know is left for the user to fill in. */
  private async withZipcode(details: AddressDetails): Promise<AddressDetails> {
    const cities = await this.geoService.getCities(details.countrycode, details.city);
    const zipcode = cities.find(({ name }) => name === details.city)?.zipcode;
    return zipcode ? { ...details, zipcode } : { ...details, zipcode: '', city: '' };
  }
}
