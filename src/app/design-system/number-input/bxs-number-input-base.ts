import { Directive, input } from '@angular/core';
import { BxsInputElement } from '../form-control/bxs-input-element';

@Directive()
export abstract class BxsNumberInputBase extends BxsInputElement<number> {
  readonly suffixText = input('');
  readonly min = input(0);
  readonly max = input(100);
}
