import type { Signal } from '@angular/core';
import { Directive, input } from '@angular/core';

/** What a control of the kit knows about the native field inside it. */
export interface FieldState {
  readonly fieldId: string;
  readonly ariaLabel?: Signal<string | undefined>;
  readonly isDisabled: Signal<boolean>;
  readonly isRequired: Signal<boolean>;
  readonly isWrong: Signal<boolean>;
}

/** Tells browser and screen reader the state of a field: `<input [bxsNativeField]="this">`. */
@Directive({
  selector: 'input[bxsNativeField], textarea[bxsNativeField]',
  host: {
    class: 'native',
    '[id]': 'state().fieldId',
    '[disabled]': 'state().isDisabled()',
    '[attr.aria-label]': 'state().ariaLabel?.()',
    '[attr.aria-required]': 'state().isRequired() || null',
    '[attr.aria-invalid]': 'state().isWrong() || null',
  },
})
export class NativeField {
  readonly state = input.required<FieldState>({ alias: 'bxsNativeField' });
}
