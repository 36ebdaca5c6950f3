import type { Provider, Type } from '@angular/core';
import { forwardRef } from '@angular/core';
import type { ControlValueAccessor } from '@angular/forms';
import { NG_VALUE_ACCESSOR } from '@angular/forms';

/** Makes a control the value receiver of the form binding on its own element. */
export function valueReceiver(control: () => Type<ControlValueAccessor>): Provider {
  return { provide: NG_VALUE_ACCESSOR, useExisting: forwardRef(control), multi: true };
}
