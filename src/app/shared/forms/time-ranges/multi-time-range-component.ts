import { afterNextRender, Component, computed, input, type OnInit, signal } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { sameHours, sameParts, type ShiftPart } from '#core/common/dates/shift-timing';
import { deepCopy } from '#core/common/values/values';
import { Button } from '#design-system/button/button';
import { valueReceiver } from '#design-system/form-control/value-receiver';
import { Icon } from '#design-system/icon/icon';
import { Label } from '#design-system/label/label';
import { Toggle } from '#design-system/toggle/toggle';
import { FormWidget } from '../form-widget';
import { TimeRangeComponent } from './time-range-component';

type Parts = readonly ShiftPart[];

/** The hours of one day, or of anything else that has a label. */
export interface LabelledHours {
  readonly label: string;
  readonly parts: Parts;
}

interface MultiTimeRangeConfig {
  /** The schedule that all entries share at first. */
  readonly defaultTimeRange?: Parts;
  readonly minAmount?: number;
  readonly maxAmount?: number;
  readonly translateLabel?: boolean;
  /** How long added hours are at first. */
  readonly addedMinutes?: number;
  /** What to say below hours that end before they begin. Without it they end on the next day. */
  readonly wrongOrder?: string;
}

const defaultPart: ShiftPart = { start: 540, stop: 1020 };
const usualMinutes = 60;
/** The last time of a day that can be chosen. */
const latest = 23 * 60 + 45;

/** The hours of several days: the same for all of them, or each its own. */
@Component({
  selector: 'brx-multi-time-range',
  imports: [Button, FormsModule, Icon, Label, TimeRangeComponent, Toggle, TranslatePipe],
  templateUrl: './multi-time-range-component.html',
  styleUrl: './multi-time-range-component.scss',
  providers: [valueReceiver(() => MultiTimeRangeComponent)],
})
export class MultiTimeRangeComponent extends FormWidget<readonly LabelledHours[]> implements OnInit {
  readonly config = input<MultiTimeRangeConfig>({});

  protected readonly labels = signal<readonly string[]>([]);
  protected readonly hasSameHours = signal(true);
  protected readonly generalTimeRange = signal<Parts>([defaultPart]);
  protected readonly timeRanges = signal<readonly Parts[]>([]);
  protected readonly minAmount = computed(() => this.config().minAmount ?? 1);
  protected readonly maxAmount = computed(() => this.config().maxAmount ?? Infinity);
  protected readonly blocks = computed(() => this.getFocusControl());

  private hasDecided = false;
  private isReportDue = false;

  constructor() {
    super();
    // The form binding writes its first value before it listens.
    afterNextRender(() => this.isReportDue && this.report());
  }

  ngOnInit(): void {
    const { defaultTimeRange } = this.config();
    if (defaultTimeRange) this.generalTimeRange.set(defaultTimeRange);
  }

  writeValue(hours: readonly LabelledHours[] | null): void {
    if (!Array.isArray(hours)) return;
    const entries = hours as readonly LabelledHours[];
    const missing = this.hasSameHours() ? this.generalTimeRange() : [defaultPart];
    this.labels.set(entries.map(({ label }) => label));
    this.timeRanges.set(entries.map(({ parts }) => deepCopy(parts?.length ? parts : missing)));
    if (entries.length && !this.hasDecided) {
      this.hasDecided = true;
      this.generalTimeRange.set(this.timeRanges()[0]);
      this.setHasSameHours(this.timeRanges());
    }
    // The owner may have left hours to the control, or the shared ones may replace what it wrote.
    if (!sameParts(entries, this.getFormValue())) this.report();
  }

  getFormValue(): LabelledHours[] {
    return this.labels().map((label, index) => ({ label, parts: deepCopy(this.getFocusControl(index)) }));
  }

  /** What the screen edits: the shared schedule, or that of an entry; without an index all of them. */
  getFocusControl(): readonly Parts[];
  getFocusControl(index: number): Parts;
  getFocusControl(index?: number): Parts | readonly Parts[] {
    if (index === undefined) return this.hasSameHours() ? [this.generalTimeRange()] : this.timeRanges();
    return this.hasSameHours() ? this.generalTimeRange() : this.timeRanges()[index];
  }

  setHasSameHours([first, ...others]: readonly Parts[]): void {
    this.hasSameHours.set(others.every((parts) => sameHours(parts, first)));
  }

  setGeneralTimeRange(parts: Parts): void {
    this.generalTimeRange.set(parts);
    this.setAllTimeRanges(parts);
  }

  setAllTimeRanges(parts: Parts): void {
    this.timeRanges.update((ranges) => ranges.map(() => deepCopy(parts)));
  }

  protected hasRoom(parts: Parts): boolean {
    return parts.length < this.maxAmount() && (parts.at(-1)?.stop ?? 0) < latest;
  }

  addPart(index: number): void {
    const { addedMinutes = usualMinutes } = this.config();
    const parts = this.getFocusControl(index);
    const last = parts.at(-1);
    const added = last && { start: last.stop, stop: Math.min(last.stop + addedMinutes, latest) };
    this.edit(index, [...parts, added ?? { ...defaultPart }]);
  }

  removePart(index: number, partIndex: number): void {
    this.edit(
      index,
      this.getFocusControl(index).filter((_, place) => place !== partIndex),
    );
  }

  protected changePart(index: number, partIndex: number, changed: ShiftPart): void {
    this.edit(
      index,
      this.getFocusControl(index).map((part, place) => (place === partIndex ? changed : part)),
    );
  }

  protected share(hasSameHours: boolean): void {
    this.hasSameHours.set(hasSameHours);
    const [first] = this.timeRanges();
    if (hasSameHours && first) this.generalTimeRange.set(first);
    this.report();
  }

  private edit(index: number, parts: Parts): void {
    if (this.hasSameHours()) this.setGeneralTimeRange(parts);
    else this.timeRanges.update((ranges) => ranges.map((range, place) => (place === index ? parts : range)));
    this.report();
  }

  private report(): void {
    this.isReportDue = !this.reportValue(this.getFormValue());
  }
}
