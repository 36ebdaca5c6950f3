import { Component, computed, model, untracked } from '@angular/core';
import type { ClockOutShift } from '#domain/jobs/clock-records';
import { HoursPartComponent } from '#shared/work/shift-times/hours-part-component';

/** The hours that a candidate has worked. Each change gives a new record. */
@Component({
  selector: 'brx-hours-part-candidate',
  imports: [HoursPartComponent],
  template: `<brx-hours-part [shift]="draft()" (onShiftChange)="publish()" />`,
})
export class HoursPartsCandidateComponent {
  readonly shift = model.required<ClockOutShift>();
  /** The editor changes its record in place, and keeps the one that it began with. */
  protected readonly draft = computed(() => structuredClone(untracked(this.shift)));

  protected publish(): void {
    const { parts, hasbreak } = structuredClone(this.draft());
    this.shift.update((shift) => ({ ...shift, parts, hasbreak }));
  }
}
