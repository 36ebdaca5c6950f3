import { inject, Injector, type Type } from '@angular/core';
import type { CanActivate, CanActivateFn, GuardResult, MaybeAsync } from '@angular/router';
import { firstValueFrom, isObservable } from 'rxjs';

/** One guard out of several: each waits for the one before it, and the first refusal ends the row. */
export function runGuardsInOrder(guards: readonly Type<CanActivate>[]): CanActivateFn {
  return async (route, state) => {
    const injector = inject(Injector);
    let result: GuardResult = true;
    for (const guard of guards) {
      result = await settle(injector.get(guard).canActivate(route, state));
      if (result !== true) break;
    }
    return result;
  };
}

const settle = (result: MaybeAsync<GuardResult>) => (isObservable(result) ? firstValueFrom(result) : result);
