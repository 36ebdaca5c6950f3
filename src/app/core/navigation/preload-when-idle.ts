import { Injectable } from '@angular/core';
import type { PreloadingStrategy, Route } from '@angular/router';
import { EMPTY, type Observable, switchMap, timer } from 'rxjs';

/** The first screen has the line for itself until then. */
const pause = 2000;

/** Fetches the routes that are marked with `preload` before anybody opens them. */
@Injectable({ providedIn: 'root' })
export class PreloadWhenIdle implements PreloadingStrategy {
  preload({ data }: Route, load: () => Observable<unknown>): Observable<unknown> {
    return data?.['preload'] ? timer(pause).pipe(switchMap(load)) : EMPTY;
  }
}
