import { inject, Injectable, type Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { catchError, EMPTY, map, shareReplay, type Observable } from 'rxjs';
import { ReferencesCoreApi } from '#api/core/references-core-api';
import { AppTranslateService } from '#core/texts/app-translate-service';

export interface CountryEntry {
  /** The two-letter code, as `code`. */
  readonly id: string;
  readonly code: string;
  readonly name: string;
  /** Whether it belongs to the European Economic Area. */
  readonly eea: boolean;
}

/** The countries of the world by their names. They are read once for each language, also before anybody signs in. */
@Injectable({ providedIn: 'root' })
export class SharedCountriesService {
  private readonly referencesApi = inject(ReferencesCoreApi);
  private readonly translateService = inject(AppTranslateService);
  private readonly lists = new Map<string, Observable<readonly CountryEntry[]>>();

  getCountries(language: string = this.translateService.getCurrentLanguage()): Observable<readonly CountryEntry[]> {
    const list =
      this.lists.get(language) ??
      this.referencesApi.countriesGet({ language }).pipe(
        map((countries) => countries.map((country) => ({ ...country, id: country.code }))),
        // A failed read is not kept: the next caller asks anew.
        shareReplay(1),
      );
    this.lists.set(language, list);
    return list;
  }
}

/** A field of screens that show the names of countries, and can do without them. */
export function knownCountries(): Signal<readonly CountryEntry[]> {
  const countries = inject(SharedCountriesService).getCountries();
  return toSignal(countries.pipe(catchError(() => EMPTY)), { initialValue: [] });
}
