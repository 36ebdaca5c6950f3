import { computed, inject, Injector, type Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { catchError, EMPTY, startWith, switchMap } from 'rxjs';
import { AppEvent } from '#core/common/app/app-event';
import { CustomerContractType } from '#core/common/work/customer-contract-type';
import { Country } from '#core/common/places/country';
import { EventService } from '#core/events/event-service';
import { AppController } from '#core/pages/app-controller';

/** Whom the customer hires, as far as it is known. Lists can do without. */
export function customerContractType(): Signal<CustomerContractType> {
  const ctrl = inject(AppController);
  const injector = inject(Injector);
  const type$ = inject(EventService)
    .on(AppEvent.customerContractType)
    .pipe(
      startWith(undefined),
      switchMap(() => ctrl.customer.getCustomerStatute$(injector).pipe(catchError(() => EMPTY))),
    );
  return toSignal(type$, { initialValue: ctrl.customer.customerStatute });
}

/** Where all work under the same kind of contract, nobody needs to read which one. */
export function hasSeveralContractTypes(): Signal<boolean> {
  const ctrl = inject(AppController);
  const type = customerContractType();
  return computed(
    () => ctrl.customer.country !== Country.France || type() === CustomerContractType.InterimAndFreelance,
  );
}
