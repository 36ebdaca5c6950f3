/*
 * Adds layout, placeholder, status and focus events to a value control; new values still go out
 * through the inherited updateValue.
 */
import { booleanAttribute, computed, Directive, input, output } from '@angular/core';
import { ComponentStatusType } from '../component-status-type';
import { BxsValueElement } from './bxs-value-element';

/** A control around one native field. */
@Directive({ host: { '[class.inline]': 'inline()', '[attr.data-status]': 'status()' } })
export abstract class BxsInputElement<Value> extends BxsValueElement<Value> {
  readonly inline = input(false, { transform: booleanAttribute });
  readonly placeholder = input('');
  readonly status = input<ComponentStatusType>(ComponentStatusType.default);
  /**
   * With the status "danger" a screen can mark the field as wrong even while the form finds no
   * error.
   */
  override readonly isWrong = computed(() => this.invalid() || this.status() === 'danger');
  readonly focus = output();
  readonly blur = output();
}
