import { Component, computed, input, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { ShiftPart } from '#core/common/dates/shift-timing';
import { minutesToTime, timeToMinutes } from '#core/common/dates/time-texts';
import { uuidV4 } from '#core/common/values/uuid-v4';
import { valueReceiver } from '#design-system/form-control/value-receiver';
import { TimePicker } from '../date-pickers/time-picker';
import { FormWidget } from '../form-widget';

interface TimeRangeConfig {
  readonly showLabel?: boolean;
  readonly canHaveSameHours?: boolean;
}

/** From when to when on one day, by the quarter of an hour. */
@Component({
  selector: 'brx-time-range',
  imports: [TimePicker, TranslatePipe],
  template: `
    <brx-time-picker
      [minutes]="quarters"
      [label]="'timeRange.start' | translate"
      [hideLabel]="!showLabel()"
      [fieldId]="'start' + uniqueId"
      [time]="start()"
      [disabled]="isDisabled()"
      (timeChange)="change($event, stop())"
    />
    <brx-time-picker
      [minutes]="quarters"
      [label]="'timeRange.stop' | translate"
      [hideLabel]="!showLabel()"
      [fieldId]="'end' + uniqueId"
      [time]="stop()"
      [disabled]="isDisabled()"
      (timeChange)="change(start(), $event)"
    />
  `,
  styles: `
    :host {
      display: flex;
      gap: var(--space-2);
    }

    brx-time-picker {
      flex: 1;
    }
  `,
  providers: [valueReceiver(() => TimeRangeComponent)],
})
export class TimeRangeComponent extends FormWidget<ShiftPart> {
  readonly config = input<TimeRangeConfig>();
  readonly uniqueId = uuidV4();
  protected readonly quarters = [0, 15, 30, 45];

  protected readonly showLabel = computed(() => this.config()?.showLabel ?? true);
  protected readonly start = signal('00:00');
  protected readonly stop = signal('00:00');

  writeValue(range: ShiftPart | null): void {
    if (!range) return;
    this.start.set(minutesToTime(range.start));
    this.stop.set(minutesToTime(range.stop));
  }

  checkIfSameHour({ start, stop }: ShiftPart): boolean {
    return start === stop;
  }

  protected change(startTime: string, stopTime: string): void {
    const range = { start: timeToMinutes(startTime), stop: timeToMinutes(stopTime) };
    if (this.config()?.canHaveSameHours === false && this.checkIfSameHour(range)) return;
    this.writeValue(range);
    this.reportValue(range);
  }
}
