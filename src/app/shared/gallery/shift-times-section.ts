import { Component } from '@angular/core';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { Specimen } from '#design-system/gallery/specimen';
import type { TimeSlot } from '#domain/time-slots/time-slot';
import { HoursPartComponent } from '../work/shift-times/hours-part-component';
import type { EditableShift } from '../work/shift-times/shift-hours';
import { ShiftHoursComponent } from '../work/shift-times/shift-hours-component';
import { SlotsFormComponent } from '../forms/slots-form/slots-form-component';

@Component({
  selector: 'brx-shift-times-section',
  imports: [HoursPartComponent, ReactiveFormsModule, ShiftHoursComponent, SlotsFormComponent, Specimen],
  template: `
    @for (shift of shifts; track $index) {
      <bxs-specimen stacked name="Shift editor">
        <brx-hours-part isFromFavoriteJob [shift]="shift" [ctrl]="ctrl" [favAges]="$last ? [17] : []" />
      </bxs-specimen>
    }
    <bxs-specimen stacked name="Shift hours">
      <brx-shifthours display="range" [shift]="worked" />
      <brx-shifthours class="with-icons" display="range" [shift]="worked" />
      <brx-shifthours display="full" [shift]="worked" />
    </bxs-specimen>
    <bxs-specimen stacked name="Slots of a day"><brx-slots-form [formControl]="slots" /></bxs-specimen>
  `,
})
export class ShiftTimesSection {
  readonly ctrl = { customer: { country: 'BE' }, features: { showpaidbreakinfominor: true } };
  readonly shifts: readonly EditableShift[] = [
    { parts: [{ start: 1020, stop: 1410 }], hasbreak: false },
    {
      parts: [
        { start: 600, stop: 840 },
        { start: 1080, stop: 1560 },
      ],
      hasbreak: false,
    },
    { parts: [{ start: 540, stop: 840 }], hasbreak: false },
  ];
  readonly worked = {
    at: '2026-03-13',
    hasbreak: true,
    parts: [
      { start: 540, stop: 720 },
      { start: 750, stop: 1020 },
    ],
  } as const;
  readonly slots = new FormControl<readonly TimeSlot[]>([
    { from: 480, to: 720, break: 0 },
    { from: 780, to: 1020, break: 15 },
  ]);
}
