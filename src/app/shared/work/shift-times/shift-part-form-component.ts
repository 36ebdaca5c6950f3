import { booleanAttribute, Component, computed, input, signal, viewChild } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import type { ShiftPart } from '#core/common/dates/shift-timing';
import { valueReceiver } from '#design-system/form-control/value-receiver';
import type { TimeSlot } from '#domain/time-slots/time-slot';
import { FormWidget } from '#shared/forms/form-widget';
import { defaultSlotFormConfig } from '#shared/forms/slots-form/slot-form-config';
import { SlotsFormComponent } from '#shared/forms/slots-form/slots-form-component';
import { type CustomerContext, HoursPartComponent } from './hours-part-component';
import { type EditableShift, splitByBreak, toShiftHours } from './shift-hours';

/** What the law asks of the hours of temps: after how many of them they need a break, and how long it is. */
export interface LegalHours extends Pick<EditableShift, 'maxshift' | 'minbreak'> {
  readonly ctrl: CustomerContext;
  /** Of the people whom the job is for, if they are known. */
  readonly ages?: readonly number[];
}

type Parts = readonly ShiftPart[];

/** The hours of one day, with the breaks inside them. Work past midnight ends above 1440. */
@Component({
  selector: 'brx-shift-part-form',
  imports: [HoursPartComponent, ReactiveFormsModule, SlotsFormComponent],
  template: `
    @if (law(); as law) {
      @for (shift of shifts(); track shift) {
        <fieldset [disabled]="isDisabled()">
          <brx-hours-part
            checkForMinors
            [shift]="shift"
            [ctrl]="law.ctrl"
            [favAges]="law.ages"
            (onShiftChange)="takeShift(shift)"
          />
        </fieldset>
      }
    } @else {
      <brx-slots-form [config]="config()" [formControl]="slots" (focusout)="settle()" />
    }
  `,
  styles: `
    :host {
      display: block;
    }

    fieldset {
      min-width: 0;
      padding: 0;
      margin: 0;
      border: 0;
    }
  `,
  providers: [valueReceiver(() => ShiftPartFormComponent)],
})
export class ShiftPartFormComponent extends FormWidget<Parts> {
  /** For temps only: freelancers agree on their breaks. */
  readonly law = input<LegalHours>();
  readonly byQuarter = input(false, { transform: booleanAttribute });
  protected readonly config = computed(() => ({ ...defaultSlotFormConfig, byQuarter: this.byQuarter() }));

  /** One at a time: the editor of legal hours changes it in place and reads it once. */
  protected readonly shifts = signal<readonly EditableShift[]>([]);
  protected readonly slots = new FormControl<readonly TimeSlot[] | null>(null);
  private readonly slotsForm = viewChild(SlotsFormComponent);
  private parts: Parts = [];

  constructor() {
    super();
    this.slots.valueChanges
      .pipe(takeUntilDestroyed())
      .subscribe((slots) =>
        this.change((slots ?? []).map(({ from: start, to: stop, ...slot }) => ({ start, stop, ...slot }))),
      );
  }

  writeValue(parts: Parts | null): void {
    // The parent writes back each change. Taking that over would disturb the typing.
    if (isSame(parts ?? [], this.parts)) return;
    this.parts = parts ?? [];
    const slots = this.parts.map(({ start: from, stop: to, ...part }) => ({ from, to, ...part }));
    this.slots.setValue(slots, { emitEvent: false });
    this.shifts.set([{ ...toEditableShift(this.parts), ...this.law() }]);
  }

  override setDisabledState(isDisabled: boolean): void {
    super.setDisabledState(isDisabled);
    if (isDisabled) this.slots.disable({ emitEvent: false });
    else this.slots.enable({ emitEvent: false });
  }

  /** The press that leaves a field may send already, so the parts can't wait. */
  protected settle(): void {
    this.slotsForm()?.process();
  }

  protected takeShift(shift: EditableShift): void {
    const { parts, break: pause } = toShiftHours(shift);
    this.change(parts.map(({ start, stop }) => ({ start, stop, break: parts.length === 1 ? pause : 0 })));
  }

  private change(parts: Parts): void {
    if (isSame(parts, this.parts)) return;
    this.parts = parts;
    this.reportValue(parts);
  }
}

/** Legal hours know a break only inside the one part. */
export function toEditableShift(parts: Parts): Pick<EditableShift, 'hasbreak'> & { parts: ShiftPart[] } {
  const [first, ...others] = parts;
  if (first?.break && !others.length) return { parts: splitByBreak(first, first.break), hasbreak: true };
  return { parts: parts.map(({ start, stop }) => ({ start, stop })), hasbreak: false };
}

const toKey = (parts: Parts) => parts.map(({ start, stop, break: pause, id }) => [start, stop, pause || 0, id ?? 0]);
export const isSame = (one: Parts, other: Parts) => JSON.stringify(toKey(one)) === JSON.stringify(toKey(other));
