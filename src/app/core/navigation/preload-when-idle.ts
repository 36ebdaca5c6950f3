import { Injectable } from '@angular/core';
import type { PreloadingStrategy, Route } from '@angular/router';
import { EMPTY, type Observable, switchMap, timer } from 'rxjs';
import { firstScreenTime } from '../common/app/first-screen-time';

/** Fetches the routes that are marked with `preload` before anybody opens them. */
@Injectable({ providedIn: 'root' })
export class PreloadWhenIdle implements PreloadingStrategy {
  preload({ data }: Route, load: () => Observable<unknown>): Observable<unknown> {
    return data?.['preload'] ? timer(firstScreenTime).pipe(switchMap(load)) : EMPTY;
  }
}
