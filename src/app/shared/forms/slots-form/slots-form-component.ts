import { Component, forwardRef, inject, input, linkedSignal, output, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import {
  FormArray,
  FormControl,
  FormGroup,
  NG_VALIDATORS,
  ReactiveFormsModule,
  type ValidationErrors,
  type Validator,
} from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { debounceTime } from 'rxjs';
import { BX_CURRENT_APP } from '#core/app-context/app-defaults';
import { AppKind } from '#core/common/app/app-kind';
import { sum } from '#core/common/values/values';
import { Alert } from '#design-system/alert/alert';
import { Button } from '#design-system/button/button';
import { valueReceiver } from '#design-system/form-control/value-receiver';
import { Icon } from '#design-system/icon/icon';
import { Label } from '#design-system/label/label';
import { TimeInput } from '#design-system/time-input/time-input';
import {
  hasOverlappingSlots,
  hasSlotWithSameStartAndEnd,
  isBreakTooLong,
  passesNoonAfterMidnight,
} from '#domain/time-slots/slot-checks';
import { minutesPerDay, type TimeSlot } from '#domain/time-slots/time-slot';
import { FormWidget } from '../form-widget';
import { defaultSlotFormConfig, type SlotFormConfig } from './slot-form-config';
import { isComplete, nextSlotTexts, placeOverMidnight, type SlotTexts, toSlotTexts, toTimeSlot } from './slot-texts';

type SlotGroup = FormGroup<{ [Field in keyof SlotTexts]: FormControl<SlotTexts[Field]> }>;

const settlingTime = 300;

/**
 * The hours of one day. The owner gets them a moment after the last change: call `process` before sending them. Its
 * control is invalid while a time is incomplete; whether the hours are acceptable, `slotHasError` tells.
 */
@Component({
  selector: 'brx-slots-form',
  imports: [Alert, Button, Icon, Label, ReactiveFormsModule, TimeInput, TranslatePipe],
  templateUrl: './slots-form-component.html',
  styleUrl: './slots-form-component.scss',
  providers: [
    valueReceiver(() => SlotsFormComponent),
    { provide: NG_VALIDATORS, useExisting: forwardRef(() => SlotsFormComponent), multi: true },
  ],
})
export class SlotsFormComponent extends FormWidget<readonly TimeSlot[]> implements Validator {
  readonly config = input<SlotFormConfig>();
  readonly slotHasError = output<boolean>();
  readonly slotChanged = output();
  /** In minutes. */
  readonly totalHours = output<number>();

  protected readonly settings = linkedSignal<SlotFormConfig | undefined, SlotFormConfig>({
    source: this.config,
    computation: (given, before) => given ?? before?.value ?? defaultSlotFormConfig,
  });
  protected readonly look = inject(BX_CURRENT_APP) === AppKind.Mobile ? 'mobile' : 'web';
  protected readonly slots = signal<readonly SlotGroup[]>([]);
  protected readonly slotsWithLongBreak = signal<readonly SlotGroup[]>([]);
  /** After a night, or out of order. */
  protected readonly slotsOnNextDay = signal<readonly SlotGroup[]>([]);
  protected readonly problems = signal<readonly string[]>([]);

  private readonly form = new FormArray<SlotGroup>([]);
  private lastTimes = '';
  private onValidityChange: () => void = () => {};

  constructor() {
    super();
    this.form.valueChanges.subscribe(() => this.onValidityChange());
    this.form.valueChanges.pipe(debounceTime(settlingTime), takeUntilDestroyed()).subscribe(() => this.process());
  }

  writeValue(slots: readonly TimeSlot[] | null): void {
    this.form.clear({ emitEvent: false });
    for (const slot of slots?.length ? slots : [{}]) this.form.push(toGroup(toSlotTexts(slot)), { emitEvent: false });
    this.form.updateValueAndValidity();
    this.showSlots();
  }

  registerOnValidatorChange(onValidityChange: () => void): void {
    this.onValidityChange = onValidityChange;
  }

  validate(): ValidationErrors | null {
    return this.form.getRawValue().every(isComplete) ? null : { incompleteTime: true };
  }

  override setDisabledState(isDisabled: boolean): void {
    super.setDisabledState(isDisabled);
    this.showSlots();
  }

  protected addSlot(): void {
    this.form.push(toGroup(nextSlotTexts(this.form.getRawValue().at(-1))));
    this.showSlots();
  }

  protected deleteSlot(index: number): void {
    this.form.removeAt(index);
    this.showSlots();
    this.slotChanged.emit();
  }

  /** Leaving a field settles its time anew, which is no change. */
  protected noteChange(): void {
    const times = JSON.stringify(this.form.getRawValue());
    if (times !== this.lastTimes) this.slotChanged.emit();
    this.lastTimes = times;
  }

  /** Checks the slots and hands them to the owner. */
  process(): void {
    const texts = this.form.getRawValue();
    if (!texts.every(isComplete)) return;
    const { canGoOverMidnight = false, canPassNoonAfterMidnight = false, nightUntil } = this.settings();
    const written = texts.map(toTimeSlot);
    const slots = canGoOverMidnight ? placeOverMidnight(written, nightUntil) : written;

    if (slots.length) {
      const problems = Object.entries({
        overlappingSlots: hasOverlappingSlots(slots),
        slotPassesNoonAfterMidnight: passesNoonAfterMidnight(slots, canGoOverMidnight, canPassNoonAfterMidnight),
        slotWithSameStartAndEnd: hasSlotWithSameStartAndEnd(slots),
      }).filter(([, isWrong]) => isWrong);
      this.slotsWithLongBreak.set(this.slots().filter((_, index) => isBreakTooLong(slots[index])));
      this.slotsOnNextDay.set(this.slots().filter((_, index) => slots[index].from >= minutesPerDay));
      this.problems.set(problems.map(([problem]) => problem));
      this.slotHasError.emit(problems.length + this.slotsWithLongBreak().length > 0);
      this.totalHours.emit(sum(slots, ({ from, to, break: pause }) => to - from - (pause ?? 0)));
    }
    this.reportValue(slots);
  }

  private showSlots(): void {
    if (this.isDisabled()) this.form.disable({ emitEvent: false });
    else this.form.enable({ emitEvent: false });
    this.slots.set([...this.form.controls]);
    this.lastTimes = JSON.stringify(this.form.getRawValue());
  }
}

function toGroup({ from, to, break: pause, id }: SlotTexts): SlotGroup {
  const time = (text: string) => new FormControl(text, { nonNullable: true });
  return new FormGroup({ from: time(from), to: time(to), break: time(pause), id: new FormControl(id) });
}
