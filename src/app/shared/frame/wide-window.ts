import { type Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { fromEvent, map } from 'rxjs';

/** Whether people sit at a desk: then a table fits. The screens with the class "wide" get their width at the same size. */
export function wideWindow(): Signal<boolean> {
  const query = matchMedia('(min-width: 64rem)');
  return toSignal(fromEvent(query, 'change').pipe(map(() => query.matches)), { initialValue: query.matches });
}
