import { inject } from '@angular/core';
import { combineLatest, defer, firstValueFrom, map, type Observable } from 'rxjs';
import type { ApiAddress } from '#api/core/models/shared';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { Once } from '#core/transport/once';
import { SharedCountriesService } from '#domain/country/shared-countries-service';

type Named<Location> = Location & { readonly countryName: string };

/** The locations of the signed-in user: the official one, and those where people work or leave from. */
export abstract class GeolocationApi<Location extends ApiAddress & { readonly id: number }, Body extends ApiAddress> {
  protected readonly user = inject(BX_ACTIVE_USER);
  private readonly countries = inject(SharedCountriesService);
  private readonly once = inject(Once);

  abstract getOfficialLocation(): Observable<Named<Location>>;
  abstract saveOfficialLocation(body: Body): Observable<unknown>;
  abstract getWorkLocations(): Observable<readonly Named<Location>[]>;
  protected abstract sendNew(body: Body): Observable<unknown>;
  protected abstract sendDeletion(id: number): Observable<unknown>;

  createWorkLocation(body: Body): Observable<unknown> {
    return defer(() =>
      this.once.create({
        content: 'place of work',
        details: body,
        send: () => this.sendNew(body),
        find: async () => {
          const places = await firstValueFrom(this.getWorkLocations());
          return places.map((place) => ({ ...place, isOther: addressOf(place) !== addressOf(body) }));
        },
      }),
    );
  }

  deleteWorkLocation(id: number): Observable<unknown> {
    return defer(() =>
      this.once.change(
        ['place of work', id],
        () => this.sendDeletion(id),
        async () => (await firstValueFrom(this.getWorkLocations())).every((one) => one.id !== id),
      ),
    );
  }

  /** Adds the names of the countries to the locations that were read. */
  protected named(locations$: Observable<readonly Location[]>): Observable<readonly Named<Location>[]> {
    return combineLatest([locations$, this.countries.getCountries()]).pipe(
      map(([locations, countries]) =>
        locations.map((location) => ({
          ...location,
          countryName: countries.find(({ code }) => code === location.country)?.name ?? '',
        })),
      ),
    );
  }

  protected namedOne(location$: Observable<Location>): Observable<Named<Location>> {
    return this.named(location$.pipe(map((location) => [location]))).pipe(map(([location]) => location));
  }
}

const addressOf = ({ street, number, zipcode }: ApiAddress): string => [street, number, zipcode].join();
