import { Pipe, type PipeTransform } from '@angular/core';
import { isDefined } from '#core/common/values/values';
import { yesToBoolean } from '#core/common/wire/wire-flags';

/** For values that a template knows to be there, though their type doesn't say so. */
export function assertDefined<Value>(value: Value | null | undefined): Value {
  if (!isDefined(value)) throw new Error('A value is missing');
  return value;
}

@Pipe({ name: 'assertDefined' })
export class AssertDefinedPipe implements PipeTransform {
  transform<Value>(value: Value | null | undefined): Value {
    return assertDefined(value);
  }
}

@Pipe({ name: 'ynbToBoolean' })
export class YnbToBooleanPipe implements PipeTransform {
  readonly transform = yesToBoolean;
}
