import { Component, computed, inject, input, signal } from '@angular/core';
import { IonModal } from '@ionic/angular/ion-modal';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { format } from 'date-fns';
import type { DateValue } from '#core/common/dates/dates';
import { parseApiDate } from '#core/common/dates/dates';
import { wantsNoMotion } from '#core/common/app/wants-no-motion';
import { Button } from '../button/button';
import { Calendar } from '../calendar/calendar';
import { dayFormats } from '../calendar/day-formats';
import { BxsValueElement } from '../form-control/bxs-value-element';
import { valueReceiver } from '../form-control/value-receiver';
import { Icon } from '../icon/icon';

const toDate = (value: DateValue | null | undefined) => (value ? parseApiDate(value) : null);

/** One date, picked on a calendar. The value is a calendar day, "2026-03-13", unless `returnFormat` asks for a date. */
@Component({
  selector: 'bxs-date-picker',
  imports: [Button, Calendar, Icon, IonModal, TranslatePipe],
  templateUrl: './date-picker.html',
  styleUrls: ['../form-control/field.scss', './date-picker.scss'],
  providers: [valueReceiver(() => DatePicker)],
})
export class DatePicker extends BxsValueElement<DateValue> {
  private readonly language = inject(TranslateService).currentLang;

  readonly placeholder = input<string>();
  readonly popupDisplay = input<'center' | 'bottom'>('center');
  readonly min = input(null, { transform: toDate });
  readonly max = input(null, { transform: toDate });
  readonly setText = input<string>();
  readonly cancelText = input<string>();
  /** The date that is chosen at first when there is no value yet. */
  readonly defaultSelection = input(null, { transform: toDate });
  readonly returnFormat = input<'iso8601' | 'date'>('iso8601');
  /** Such as "DD/MM/YYYY"; without it the app's language decides. */
  readonly dateFormat = input<string>();

  protected readonly isAnimated = !wantsNoMotion();
  readonly isOpen = signal(false);
  readonly picked = signal<Date | null>(null);

  protected readonly text = computed(() => {
    const date = toDate(this.value());
    const pattern = this.dateFormat();
    if (!date) return '';
    return pattern ? writePattern(date, pattern) : dayFormats(this.language()).date(date);
  });

  protected open(): void {
    this.picked.set(toDate(this.value()) ?? this.defaultSelection());
    this.isOpen.set(true);
  }

  protected confirm(): void {
    const date = this.picked();
    if (date) this.updateValue(this.returnFormat() === 'date' ? date : format(date, 'yyyy-MM-dd'));
    this.isOpen.set(false);
  }

  /** The open calendar is a part of the field: going there doesn't leave it. */
  protected override checkOnLeave(leave: FocusEvent): void {
    if (!this.isOpen()) super.checkOnLeave(leave);
  }
}

function writePattern(date: Date, pattern: string): string {
  return format(date, pattern.replaceAll('D', 'd').replaceAll('Y', 'y'));
}
