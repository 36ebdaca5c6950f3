import {
  booleanAttribute,
  Component,
  computed,
  inject,
  input,
  model,
  type OnInit,
  output,
  signal,
} from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { Country } from '#core/common/places/country';
import { HttpStatus } from '#core/common/wire/http-status';
import { AppController } from '#core/pages/app-controller';
import { Icon } from '#design-system/icon/icon';
import { Slider } from '#design-system/slider/slider';
import { TextInput } from '#design-system/text-input/text-input';
import { knownCountries, SharedCountriesService } from '#domain/country/shared-countries-service';
import { ColonPipe } from '#shared/formats/colon-pipe';
import { zoomForRadius } from '../maps/map-point';
import { RadiusMap } from '../maps/radius-map';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import { CityFinderModal, type FoundCity } from './city-finder-modal';
import { GeoService } from './geo-service';
import { GoogleSearch } from './google-search';
import type { LegacyLocation } from '#core/models/legacy-location';
import type { AddressDetails } from './address-suggestion';

interface TypedField {
  readonly key: 'street' | 'nr' | 'bus' | 'city' | 'zip';
  readonly label: string;
  readonly max: number;
  readonly required: boolean;
}

/** Countries whose towns are picked from a list. */
const countriesWithCityFinder: readonly string[] = [Country.Belgium, Country.France];
const usualRadius = 15;

/** Edits an address of the legacy protocol: found by a search, or typed by the rules of its country. */
@Component({
  selector: 'brx-location',
  imports: [ColonPipe, FormsModule, GoogleSearch, Icon, RadiusMap, Slider, TextInput, TranslatePipe],
  templateUrl: './location-component.html',
  styleUrl: './location-component.scss',
  providers: [GeoService],
})
export class LocationComponent implements OnInit {
  protected readonly geoService = inject(GeoService);
  private readonly modalService = inject(BrxModalService);
  private readonly selectorService = inject(BrxSelectorService);
  private readonly controller = inject(AppController);
  private readonly countriesService = inject(SharedCountriesService);

  readonly location = model.required<LegacyLocation>();
  readonly disableCountry = input(false, { transform: booleanAttribute });
  readonly showRadius = input(false, { transform: booleanAttribute });
  readonly homeIcon = input(false, { transform: booleanAttribute });
  readonly googleLocationCompleted = output();

  readonly countries = knownCountries();
  /** Street and city are typed. In the Netherlands they mostly follow from zip code and number. */
  readonly editStreetCity = signal(true);
  readonly googleSearchVisible = signal(false);
  /** The key of what is wrong. */
  readonly message = signal('');
  /** The address as it was when its place was last looked up. */
  private original?: LegacyLocation;

  readonly isDutch = computed(() => this.location().country === Country.Netherlands);
  readonly hasCityFinder = computed(() => countriesWithCityFinder.includes(this.location().country));
  /** Towns that come from a list are not typed, nor is a Dutch street that follows from zip code and number. */
  readonly typedFields = computed(() => {
    const isStreetTyped = !this.isDutch() || this.editStreetCity();
    const isTownTyped = !this.hasCityFinder();
    return [
      { key: 'street', label: 'tk.street', max: 64, required: true, isTyped: isStreetTyped },
      { key: 'nr', label: 'settings.nr', max: 6, required: true, isTyped: true },
      { key: 'bus', label: 'tk.bus', max: 4, required: false, isTyped: this.location().country !== Country.France },
      { key: 'city', label: 'tk.city', max: 64, required: true, isTyped: isTownTyped && isStreetTyped },
      { key: 'zip', label: 'settings.zip', max: 64, required: true, isTyped: isTownTyped },
    ].filter(({ isTyped }) => isTyped) as readonly TypedField[];
  });
  readonly isPlaced = computed(() => !!this.location().latitude && !!this.location().longitude);
  readonly isValid = computed(() => {
    const { street, nr, zip, city, country } = this.location();
    return [street, nr, zip, city, country].every((part) => part?.trim());
  });
  readonly zoom = computed(() => zoomForRadius(this.location().radius || usualRadius) + 1);
  readonly icon = computed(() => `assets/images/icon-location-${this.homeIcon() ? 'home' : 'brx'}.svg`);

  ngOnInit(): void {
    this.controller.trackScreen('Location');
    const { street, nr, city } = this.location();
    this.editStreetCity.set(!this.isDutch());
    this.googleSearchVisible.set(!street && !nr && !city);
    this.original = this.location();
  }

  change(changes: Partial<LegacyLocation>): void {
    this.location.update((location) => ({ ...location, ...changes }));
  }

  nameForCountry(code: string): string {
    return this.countries().find((country) => country.code === code)?.name ?? code;
  }

  googleSearchComplete(details?: AddressDetails): void {
    if (details) {
      const { street, streetnr: nr, zipcode: zip, city, countrycode: country, latitude, longitude } = details;
      this.change({ street, nr, bus: '', zip, city, country, latitude, longitude });
      if (this.isDutch()) {
        this.change({ getaddresscoords: false });
        this.editStreetCity.set(false);
      }
    }
    this.googleSearchVisible.set(false);
    this.googleLocationCompleted.emit();
  }

  /** Only what was there before can change: a field that is filled for the first time asks for no lookup. */
  hasChanged(): boolean {
    const before = this.original;
    const now = this.location();
    return Object.keys(now).some((key) => {
      const field = key as keyof LegacyLocation;
      return !!before?.[field] && before[field] !== now[field];
    });
  }

  type(field: TypedField['key'], text: string): void {
    this.change({ [field]: text });
  }

  /** The name of a town alone doesn't move an address. */
  leave(field: TypedField['key']): void {
    if (field !== 'city') void this.checkAndGetNLAddress();
  }

  /** Looks up where the address is, after a field was left. */
  async checkAndGetNLAddress(): Promise<void> {
    if (!this.hasChanged()) return;
    if (this.isDutch()) await this.lookUpDutchAddress();
    else await this.updateCoords();
    this.original = this.location();
  }

  private async lookUpDutchAddress(): Promise<void> {
    this.message.set('');
    const { zip, nr } = this.location();
    if (zip.length < 6 || !nr) return;
    const { status, location } = await this.geoService.getLocationFromZipAndHouse(this.location());
    if (status === HttpStatus.OK && location) {
      const { street = '', city = '', latitude = 0, longitude = 0 } = location;
      this.change({ street, city, latitude, longitude, getaddresscoords: false });
    } else {
      this.message.set('settings.location.notvalid');
      this.change({ street: '', city: '', getaddresscoords: true });
    }
    this.editStreetCity.set(!this.location().street || !this.location().city);
  }

  async updateCoords(): Promise<void> {
    const { street, nr, zip, city, country, bus, kind } = this.location();
    if (!street || !nr || !zip || !city) return;
    const address = { street, nr, zip, city, country, bus, ...(kind && { kind }) };
    const { location } = await this.geoService.getCoords(address);
    this.change({ latitude: location?.latitude ?? 0, longitude: location?.longitude ?? 0 });
  }

  async openCityFinder(): Promise<void> {
    const { country, city } = this.location();
    const found = await this.modalService.openModal<FoundCity>(CityFinderModal, {
      country: country || Country.Belgium,
      searchQuery: city,
      enableMap: true,
    });
    if (!found) return;
    this.change({ city: found.name, zip: found.zipcode });
    await this.updateCoords();
    this.original = this.location();
  }

  async openSelecterCountry(): Promise<void> {
    const title = this.controller._('tk.country');
    const options = { showSearch: true };
    const countries = await firstValueFrom(this.countriesService.getCountries());
    const { choice } = await this.selectorService.open(title, countries, this.location().country, options);
    if (!choice) return;
    this.change({ country: choice.id, city: '', zip: '' });
    this.editStreetCity.set(!this.isDutch());
  }
}
