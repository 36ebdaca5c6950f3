import { Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { getBreakDuration, getShiftDuration, type ShiftTiming } from '#core/common/dates/shift-timing';
import { flagToBoolean } from '#core/common/wire/wire-flags';
import { Icon } from '#design-system/icon/icon';
import { DurationPipe } from '#shared/formats/duration-pipe';
import { TimeRangePipe } from '#shared/formats/time-pipe';

export interface ShownShift extends ShiftTiming {
  readonly hasbreak?: 'Y' | 'N' | boolean;
}

/** From when to when a shift lasts, and its break. With the class "with-icons" the break has a line of its own. */
@Component({
  selector: 'brx-shifthours',
  imports: [DurationPipe, Icon, TimeRangePipe, TranslatePipe],
  template: `
    <bxs-icon name="clock" />
    <span>
      @if (isOpen()) {
        {{ 'shiftHours.open' | translate }}
      } @else {
        {{ shiftStart() | timeRange: shiftEnd() }}
        @if (display() === 'range' || display() === 'full') {
          ({{ shiftDuration() | duration: 'hourminutes' }})
        }
      }
      @if (hasBreak() && display() !== 'short') {
        <span class="break">
          {{ 'shiftHours.break' | translate }}
          @if (display() === 'full' || linebreak() === 'N') {
            {{ breakStart() | timeRange: breakEnd() }}
          } @else {
            {{ breakDuration() | duration: 'hourminutes' }}
          }
        </span>
      }
    </span>
  `,
  styleUrl: './shift-hours-component.scss',
  host: { '[class.full]': "display() === 'full'" },
})
export class ShiftHoursComponent {
  /** Has at least one part. */
  readonly shift = input.required<ShownShift>();
  readonly display = input<'range' | 'full' | 'short' | 'hours'>('range');
  /** "N": when the break is, in place of how long it lasts. */
  readonly linebreak = input<string>();

  /** Not every shift of several parts says so. */
  protected readonly hasBreak = computed(() => flagToBoolean(this.shift().hasbreak) || this.breakDuration() > 0);
  readonly shiftStart = computed(() => this.shift().parts[0].start);
  readonly shiftEnd = computed(() => this.shift().parts[this.shift().parts.length - 1].stop);
  /** People say first on which days they can come. */
  protected readonly isOpen = computed(() => this.shiftStart() === this.shiftEnd());
  readonly breakDuration = computed(() => getBreakDuration(this.shift()));
  /** The break counts too. */
  readonly shiftDuration = computed(() => getShiftDuration(this.shift()) + this.breakDuration());

  /** Several breaks show as one in the middle of the work. */
  readonly breakStart = computed(() => {
    const { parts } = this.shift();
    if (parts.length < 2) return 0;
    if (parts.length === 2) return parts[0].stop;
    return this.shiftStart() + getShiftDuration(this.shift()) / 2 - this.breakDuration() / 2;
  });
  readonly breakEnd = computed(() => {
    const { parts } = this.shift();
    if (parts.length < 2) return 0;
    return parts.length === 2 ? parts[1].start : this.breakStart() + this.breakDuration();
  });
}
