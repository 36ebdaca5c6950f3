import { booleanAttribute, Component, computed, inject, input, type OnInit, output, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { sum } from '#core/common/values/values';
import { ShiftDelimiter } from '#core/common/work/shift-delimiter';
import { getPartsDuration, type ShiftPart } from '#core/common/dates/shift-timing';
import { minutesToTime, timeToMinutes } from '#core/common/dates/time-texts';
import { uuidV4 } from '#core/common/values/uuid-v4';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { Label } from '#design-system/label/label';
import { hasPossibleHours } from '#domain/jobs/shift-checks';
import { minutesPerDay } from '#domain/time-slots/time-slot';
import { TimePicker } from '#shared/forms/date-pickers/time-picker';
import { Missing } from '#shared/forms/missing';
import { DurationPipe } from '#shared/formats/duration-pipe';
import { TimePipe } from '#shared/formats/time-pipe';
import {
  getCountryMinimumBreakDurationForMinor,
  getLegalCountryMinimumBreakForMinor,
  isMinor,
  longestShiftForMinor,
} from './minor-breaks';
import {
  changeTime,
  type EditableShift,
  hasRoomForBreak,
  partsAroundBreak,
  readClockTime,
  readLength,
  settleDays,
  type ShiftHours,
  toShiftHours,
} from './shift-hours';

/** What the editor asks of the screen's controller. */
export interface CustomerContext {
  readonly customer: { readonly country: string };
  readonly features: Readonly<Record<string, boolean>>;
}

const addedMinutes = 120;

/** The hours of one shift, with the breaks that the law asks for. Changes the caller's shift in place. */
@Component({
  selector: 'brx-hours-part',
  imports: [Button, DurationPipe, Icon, Label, Missing, TimePicker, TimePipe, TranslatePipe],
  templateUrl: './hours-part-component.html',
  styleUrl: './hours-part-component.scss',
})
export class HoursPartComponent implements OnInit {
  readonly shift = input.required<EditableShift>();
  /** Missing for candidates: they say what they have worked, and plan nothing. */
  readonly ctrl = input<CustomerContext>();
  readonly checkForMinors = input(false, { transform: booleanAttribute });
  /** The hours of a day that is over, for a customer to confirm. */
  readonly isWorked = input(false, { transform: booleanAttribute });
  readonly isFromFavoriteJob = input(false, { transform: booleanAttribute });
  readonly favAges = input<readonly number[]>();
  readonly onShiftChange = output();

  readonly isDesktop = inject(BrxPlatformService).isDesktop();
  readonly uniqueIdentifier = uuidV4();
  protected readonly ShiftDelimiter = ShiftDelimiter;

  /** Changed in place, and set again to show the change. */
  private readonly hours = signal<ShiftHours>(
    { parts: [], break: 0, hasbreak: false, maxshift: 0, minbreak: 0, given: [] },
    { equal: () => false },
  );
  readonly myShift = this.hours.asReadonly();
  /** It had no room between a new start and the old end. The next times may have some again. */
  private heldBreak = 0;
  /** Nobody chose the break: it came with hours that ask for one, and goes with them. */
  private isBreakAdded = false;
  /** The break that was asked for leaves no time to work. */
  protected readonly isBreakTooLong = signal(false);

  protected readonly isPlan = computed(() => !!this.ctrl());
  readonly hasMinorFavorites = computed(() => (this.favAges() ?? []).some(isMinor));
  /** In hours. */
  readonly getLegalShiftLength = computed(() =>
    this.hasMinorFavorites() ? longestShiftForMinor : this.myShift().maxshift,
  );
  readonly getShiftLength = computed(() => lengthOf(this.myShift().parts.slice(0, 1)));
  readonly getTotalShiftLength = computed(() => lengthOf(this.myShift().parts));
  readonly isPMShown = computed(() => this.myShift().parts.length > 1);
  readonly isStartAndStopTheSame = computed(() => this.myShift().parts.some(({ start, stop }) => start === stop));
  protected readonly isPossible = computed(() => hasPossibleHours(this.myShift()));
  readonly needsBreak = computed(() => this.getShiftLength() > this.getLegalShiftLength());

  /** Minors get a part of their break paid when it is shorter than the law wants it. */
  readonly showPaidBreakInfo = computed(() => {
    const { parts, break: pause, hasbreak } = this.myShift();
    const isTooShort = (minutes: number) =>
      minutes < getLegalCountryMinimumBreakForMinor(this.ctrl()?.customer.country ?? '');
    if (!this.hasMinorFavorites()) return false;
    if (!hasbreak && parts.length > 1) return isTooShort(parts[1].start - parts[0].stop);
    return isTooShort(pause) && this.getTotalShiftLength() > this.getLegalShiftLength();
  });

  protected readonly workedMinutes = computed(() => {
    const { break: pause, hasbreak, parts } = this.myShift();
    return getPartsDuration(this.shift().at ?? new Date(0), parts) - (hasbreak ? pause : 0);
  });
  protected readonly endsNextDay = computed(() => this.myShift().parts.some(({ stop }) => stop > minutesPerDay));

  ngOnInit(): void {
    const hours = toShiftHours(this.shift());
    if ((this.isFromFavoriteJob() || this.checkForMinors()) && this.hasMinorFavorites())
      hours.minbreak = getCountryMinimumBreakDurationForMinor();
    this.hours.set(hours);
    this.doUpdate();
  }

  /** The break that the hours ask for, or the one that somebody chose. */
  getShiftBreak(): number {
    const { break: pause, hasbreak, minbreak } = this.myShift();
    if (this.isPMShown() || this.needsBreak()) return pause || minbreak;
    return hasbreak ? pause : 0;
  }

  /** For hours that have changed. */
  private settleBreak(): number {
    const hours = this.myShift();
    if (this.isBreakAdded && !this.needsBreak()) hours.break = 0;
    const pause = this.getShiftBreak();
    this.isBreakAdded = pause > 0 && (this.isBreakAdded || !hours.break);
    return pause;
  }

  /** Takes a time from a picker. */
  fromHhMm(field: ShiftDelimiter, { value }: { readonly value: string }, index = 0): void {
    const minutes = timeToMinutes(value);
    const hours = this.myShift();
    this.isBreakTooLong.set(field === ShiftDelimiter.break && !!minutes && !hasRoomForBreak(hours.parts[0], minutes));
    if (this.isBreakTooLong()) return;
    if (field === ShiftDelimiter.break) {
      hours.break = minutes;
      this.heldBreak = 0;
      this.isBreakAdded = false;
    } else {
      if (!changeTime(hours.parts, index, field, minutes, this.isPlan() && !this.isWorked())) return;
      this.hours.set(hours);
      hours.break = this.heldBreak || this.settleBreak();
    }
    this.doUpdate();
  }

  setBreak(source: { readonly value: string }): void {
    this.fromHhMm(ShiftDelimiter.break, source);
  }

  /** Takes a typed start or stop, and shows what is stored. */
  setTime(part: ShiftPart, field: 'start' | 'stop', input: HTMLInputElement, index: number): void {
    const minutes = readClockTime(input.value);
    if (minutes !== undefined) this.fromHhMm(field, { value: minutesToTime(minutes) }, index);
    input.value = minutesToTime(part[field]);
  }

  setBreakTime(shift: ShiftHours, input: HTMLInputElement): void {
    const minutes = readLength(input.value);
    if (minutes !== undefined) this.setBreak({ value: minutesToTime(minutes) });
    input.value = minutesToTime(shift.break);
  }

  /** A second part takes the place of the break. */
  doAddPart(): void {
    const hours = this.myShift();
    const start = hours.parts[hours.parts.length - 1].stop;
    hours.parts.push({ start, stop: start + addedMinutes });
    hours.break = this.heldBreak = 0;
    this.doUpdate();
  }

  doRemovePart(index: number): void {
    const hours = this.myShift();
    hours.parts.splice(index, 1);
    this.hours.set(hours);
    hours.break = this.settleBreak();
    this.doUpdate();
  }

  /** Writes the hours into the caller's shift. */
  doUpdate(): void {
    const shift = this.shift();
    const hours = this.myShift();
    const [part, ...others] = hours.parts;
    const isTight = !others.length && !!hours.break && !hasRoomForBreak(part, hours.break);
    this.heldBreak = isTight ? hours.break : 0;
    if (isTight) hours.break = 0;
    if (!others.length && hours.break) {
      hours.hasbreak = true;
      shift.parts = partsAroundBreak(hours);
    } else {
      hours.hasbreak = false;
      settleDays(hours.parts);
      shift.parts = hours.parts;
    }
    shift.hasbreak = hours.hasbreak;
    this.hours.set(hours);
    this.onShiftChange.emit();
  }
}

function lengthOf(parts: readonly ShiftPart[]): number {
  return sum(parts, ({ start, stop }) => stop - start) / 60;
}
