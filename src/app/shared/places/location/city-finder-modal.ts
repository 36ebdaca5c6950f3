import { Component, computed, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '#design-system/button/button';
import type { City } from '#domain/start/start-answers';
import { StartService } from '#domain/start/start-service';
import { RadiusMap } from '../maps/radius-map';
import { BaseModal } from '#shared/dialogs/base-modal';
import { PageHeader } from '#shared/frame/page-header/page-header';
import { PlaceSearch } from '../place-search/place-search';

/** What `CityFinderModal` is opened with. */
export interface CityFinderParams {
  readonly country: string;
  /** Searched at once. The city of exactly this name is chosen already. */
  readonly searchQuery?: string;
  readonly enableMap?: boolean;
  readonly disableBackBtn?: boolean;
  /** Whether a tap on a city closes the modal; on unless false. */
  readonly closeOnClick?: boolean;
}

/** The city that the modal gives back, with the distance around it in kilometres. */
export interface FoundCity extends City {
  readonly distance: number;
}

const distance = 20;

/** Finds a city of one country by its name. */
@Component({
  selector: 'brx-city-finder-modal',
  imports: [Button, IonContent, IonFooter, PageHeader, PlaceSearch, RadiusMap, TranslatePipe],
  template: `
    <brx-page-header [heading]="'cityfinder.title' | translate" [back]="!params.disableBackBtn" (goBack)="goBack()" />
    <ion-content>
      <brx-place-search
        [label]="'cityfinder.title' | translate"
        [query]="query()"
        [debounce]="250"
        [places]="rows()"
        (searched)="searchCity($event)"
        (pick)="choose($event.city)"
      />
      @if (shownOnMap(); as city) {
        <brx-radius-map
          [latitude]="city.latitude"
          [longitude]="city.longitude"
          [radius]="distance"
          [markerTitle]="city.name"
        />
      }
    </ion-content>
    @if (!closeOnClick) {
      <ion-footer>
        <bxs-button expand="block" [disabled]="!choice()" (click)="save()">{{ 'tk.ok' | translate }}</bxs-button>
      </ion-footer>
    }
  `,
  styleUrl: '../../dialogs/padded-content.scss',
})
export class CityFinderModal extends BaseModal<CityFinderParams> {
  private readonly startService = inject(StartService);
  readonly params = this.modalParams.data;
  readonly closeOnClick = this.params.closeOnClick !== false;
  readonly distance = distance;

  readonly query = signal(this.params.searchQuery ?? '');
  readonly cities = signal<readonly City[]>([]);
  readonly choice = signal<City | undefined>(undefined);
  readonly rows = computed(() =>
    this.query()
      ? this.cities().map((city) => ({
          city,
          title: city.name,
          note: city.zipcode,
          isChosen: city.name === this.choice()?.name,
        }))
      : [],
  );
  readonly shownOnMap = computed(() => (this.params.enableMap ? this.choice() : undefined));

  constructor() {
    super();
    if (this.query()) void this.firstSearch();
  }

  async firstSearch(): Promise<void> {
    const name = this.query();
    await this.searchCity(name);
    this.choice.set(this.cities().find((city) => city.name === name));
  }

  async searchCity(text: string): Promise<void> {
    this.query.set(text);
    const cities = await this.startService.getCities(this.params.country.toUpperCase(), text);
    // An answer that comes late belongs to a text that is gone.
    if (text === this.query()) this.cities.set(cities);
  }

  choose(city: City): void {
    this.choice.set(city);
    if (this.closeOnClick) this.save();
  }

  save(): void {
    void this.dismiss({ ...this.choice(), distance });
  }

  goBack(): void {
    void this.dismiss();
  }
}
