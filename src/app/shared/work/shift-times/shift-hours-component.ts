import { booleanAttribute, Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { getBreakDuration, getShiftDuration, type ShiftPart, type ShiftTiming } from '#core/common/dates/shift-timing';
import { formatTimeRange } from '#core/common/dates/time-texts';
import { Icon } from '#design-system/icon/icon';
import { DurationPipe } from '#shared/formats/duration-pipe';
import { TimeRangePipe } from '#shared/formats/time-pipe';

export interface ShownShift extends ShiftTiming {
  readonly hasbreak?: boolean;
}

/** In minutes. After a longer gap, people come to work a second time. */
const longestBreak = 90;

/**
 * The hours of a shift, in the one form for all screens: "09:00 – 17:00 (7h30) · break 30 min". In brackets stands what
 * is paid. With the class "with-icons" the break has a line of its own.
 */
@Component({
  selector: 'brx-shifthours',
  imports: [DurationPipe, Icon, TimeRangePipe, TranslatePipe],
  template: `
    <bxs-icon name="clock" />
    <span class="dotted">
      <span>
        @if (isOpen()) {
          {{ 'shiftHours.open' | translate }}
        } @else {
          {{ hours() }}
          @if (display() === 'range' || display() === 'full') {
            ({{ shiftDuration() | duration: 'hourminutes' }})
          }
        }
      </span>
      @if (breakDuration() && display() !== 'short') {
        <span class="break">
          {{ 'shiftHours.break' | translate }}
          @if (display() === 'full' || !linebreak()) {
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
  /** False tells when the break is, in place of how long it lasts. */
  readonly linebreak = input(true, { transform: booleanAttribute });

  readonly shiftStart = computed(() => this.shift().parts[0].start);
  readonly shiftEnd = computed(() => this.shift().parts[this.shift().parts.length - 1].stop);
  /** Such a job asks for days first. Its hours follow, and until then start and end are the same. */
  protected readonly isOpen = computed(() => this.shiftStart() === this.shiftEnd());
  private readonly visits = computed(() => joinAcrossBreaks(this.shift().parts));
  protected readonly hours = computed(() =>
    this.visits()
      .map(({ start, stop }) => formatTimeRange(start, stop))
      .join(', '),
  );
  readonly breakDuration = computed(() => getBreakDuration(this.shift()) - timeBetween(this.visits()));
  readonly shiftDuration = computed(() => getShiftDuration(this.shift()));

  /** Several breaks show as one in the middle of the work. */
  readonly breakStart = computed(() => {
    const { parts } = this.shift();
    if (parts.length === 2) return parts[0].stop;
    return this.shiftStart() + getShiftDuration(this.shift()) / 2 - this.breakDuration() / 2;
  });
  readonly breakEnd = computed(() => {
    const { parts } = this.shift();
    return parts.length === 2 ? parts[1].start : this.breakStart() + this.breakDuration();
  });
}

function joinAcrossBreaks([first, ...others]: readonly ShiftPart[]): ShiftPart[] {
  return others.reduce(
    (visits, { start, stop }) => {
      const last = visits[visits.length - 1];
      return start - last.stop > longestBreak
        ? [...visits, { start, stop }]
        : [...visits.slice(0, -1), { start: last.start, stop }];
    },
    [first],
  );
}

const timeBetween = (visits: readonly ShiftPart[]) =>
  visits.slice(1).reduce((sum, { start }, index) => sum + start - visits[index].stop, 0);
