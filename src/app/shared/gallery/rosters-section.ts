import { AsyncPipe, JsonPipe } from '@angular/common';
import { Component } from '@angular/core';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { Specimen } from '#design-system/gallery/specimen';
import { WorkWeekOption } from '#domain/vacancies/work-week-option';
import { type FlexibleHours, FlexibleRosterForm } from '../work/shift-times/flexible-roster-form';
import { HoursByDay, type HoursOfDay } from '../work/shift-times/hours-by-day';
import type { RosterEntry } from '../work/shift-times/roster-days';
import { WeeklyRosterForm } from '../work/shift-times/weekly-roster-form';

const morning = [{ start: 480, stop: 720, break: 0 }];

@Component({
  selector: 'brx-rosters-section',
  imports: [AsyncPipe, FlexibleRosterForm, HoursByDay, JsonPipe, ReactiveFormsModule, Specimen, WeeklyRosterForm],
  template: `
    <bxs-specimen stacked name="A week, with the breaks of the law">
      <brx-weekly-roster-form [law]="law" [disabledDays]="['sunday']" [formControl]="legalWeek" />
      <output>{{ legalWeek.valueChanges | async | json }}</output>
    </bxs-specimen>
    <bxs-specimen stacked name="A week of a freelancer">
      <brx-weekly-roster-form [formControl]="freeWeek" />
      <output>{{ freeWeek.valueChanges | async | json }}</output>
    </bxs-specimen>
    <bxs-specimen stacked name="Days with hours of their own, disabled">
      <brx-hours-by-day [formControl]="days" />
    </bxs-specimen>
    <bxs-specimen stacked name="Flexible hours, and the same disabled">
      <brx-flexible-roster-form [minHours]="4" [formControl]="flexible" />
      <output>{{ flexible.valueChanges | async | json }}</output>
      <brx-flexible-roster-form [formControl]="fixed" />
    </bxs-specimen>
  `,
  styleUrl: '../../design-system/gallery/columns.scss',
  styles: `
    output {
      overflow-wrap: anywhere;
    }
  `,
})
export class RostersSection {
  readonly law = { ctrl: { customer: { country: 'BE' }, features: {} }, maxshift: 6, minbreak: 30 };
  readonly legalWeek = new FormControl<readonly RosterEntry[]>([{ dayOfWeek: 'monday', parts: morning }]);
  readonly freeWeek = new FormControl<readonly RosterEntry[]>([]);
  readonly days = new FormControl<readonly HoursOfDay[]>({
    value: [
      { label: 'Donnerstag, 12. März', parts: morning },
      { label: 'Freitag, 13. März', parts: [{ start: 1320, stop: 1560, break: 15 }] },
    ],
    disabled: true,
  });
  readonly flexible = new FormControl<FlexibleHours | null>(null);
  readonly fixed = new FormControl<FlexibleHours>({
    value: {
      hoursPerWeek: 20,
      unstableHoursDescription: 'Meist vormittags',
      nightWork: true,
      startHour: 540,
      workWeekOption: WorkWeekOption.both,
    },
    disabled: true,
  });
}
