import { Component, signal } from '@angular/core';
import { FormControl, ReactiveFormsModule, Validators } from '@angular/forms';
import { addDays, addMonths, isSameDay, startOfISOWeek, startOfToday } from 'date-fns';
import type { CalendarMark, CalendarTap } from '../calendar/calendar';
import { Calendar } from '../calendar/calendar';
import { toggleDay } from '../calendar/calendar-page';
import { DatePicker } from '../date-picker/date-picker';
import { DateRangePicker } from '../date-range-picker/date-range-picker';
import { Specimen } from './specimen';

const today = startOfToday();
const monday = startOfISOWeek(today);
const fromToday = (...days: number[]) => days.map((count) => addDays(today, count));

@Component({
  selector: 'bxs-dates-section',
  imports: [Calendar, DatePicker, DateRangePicker, ReactiveFormsModule, Specimen],
  template: `
    <bxs-specimen name="One week and one day: [(day)], [marks], (pageChange) to load the new week" stacked>
      <bxs-calendar [weeks]="1" [(day)]="day" [min]="today" [marks]="jobs" (pageChange)="week.set($event)" />
      <output>{{ week().toDateString() }}</output>
    </bxs-specimen>
    <bxs-specimen name="Two fixed weeks and several days: [min] and [max] leave nothing to turn to" stacked>
      <bxs-calendar [weeks]="2" [(days)]="free" [min]="nextMonday" [max]="lastSunday" />
    </bxs-specimen>
    <bxs-specimen name="A month: five days at [most], [canPick] refuses Sundays, words in the header" stacked>
      <bxs-calendar [(days)]="dates" [min]="today" [max]="inHalfAYear" [most]="5" [canPick]="isNoSunday">
        <small calendarHeader>{{ dates().length }} / 5</small>
      </bxs-calendar>
    </bxs-specimen>
    <bxs-specimen name="Coloured days: [days] without a way back, (dayTap) leaves the choice to the screen" stacked>
      <bxs-calendar [days]="fresh()" [min]="today" [marks]="known" (dayTap)="take($event)" />
    </bxs-specimen>
    <bxs-specimen name="A range: [(range)], and [jumps] to dates far away" stacked>
      <bxs-calendar [(range)]="holiday" jumps />
    </bxs-specimen>
    <bxs-specimen name="Date picker" stacked>
      <bxs-date-picker
        label="Valid until"
        placeholder="Choose a date"
        dateFormat="DD/MM/YYYY"
        [min]="today"
        [formControl]="expiry"
      />
      <output>{{ expiry.value }}</output>
      <bxs-date-picker label="Issued on" popupDisplay="bottom" [max]="today" [formControl]="issued" />
      <bxs-date-picker label="Locked" [formControl]="locked" />
    </bxs-specimen>
    <bxs-specimen name="Week picker" stacked>
      <div><bxs-date-range-picker [maxWeeksInPast]="4" (selectedRangeChange)="weekRange.set($event)" /></div>
      <output>
        @for (end of weekRange(); track $index) {
          {{ end.toDateString() }}
        }
      </output>
    </bxs-specimen>
  `,
  styleUrl: './columns.scss',
})
export class DatesSection {
  readonly today = today;
  readonly inHalfAYear = addMonths(today, 6);
  readonly nextMonday = addDays(monday, 7);
  readonly lastSunday = addDays(monday, 20);
  readonly isNoSunday = (day: Date) => day.getDay() !== 0;

  readonly day = signal(today);
  readonly week = signal(monday);
  readonly jobs: CalendarMark[] = [
    { date: addDays(today, 2), color: 'var(--success)', label: 'accepted' },
    { date: addDays(today, 3), color: 'var(--warning)', shape: 'ring', label: 'offered' },
    { date: addDays(today, 4), color: 'var(--danger)', shape: 'bar', label: 'cancelled' },
    { date: addDays(today, 7) },
  ];

  readonly free = signal([7, 8, 9, 14].map((count) => addDays(monday, count)));
  readonly dates = signal(fromToday(1, 2));

  readonly fresh = signal(fromToday(2));
  readonly known: CalendarMark[] = [
    ...fromToday(4, 5, 6).map((date) => ({ date, color: 'var(--success)', fill: true, label: 'available' })),
    ...fromToday(8, 9).map((date) => ({ date, color: 'var(--danger)', fill: true, label: 'absent' })),
  ];
  readonly holiday = signal(fromToday(3, 9));

  readonly expiry = new FormControl<string | null>(null, Validators.required);
  readonly issued = new FormControl('2024-02-29');
  readonly locked = new FormControl({ value: '2026-12-31', disabled: true });
  readonly weekRange = signal<Date[]>([]);

  take({ date }: CalendarTap): void {
    if (!this.known.some((mark) => isSameDay(mark.date, date))) this.fresh.update((days) => toggleDay(days, date));
  }
}
