/*
 * Keeps a toggle and the bucket's candidateDidWork in step, both ways. An effect carries the
 * bucket's value to the control, and a subscription carries a person's choice back.
 */
import { Component, computed, effect } from '@angular/core';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { Toggle } from '#design-system/toggle/toggle';
import { TimesheetBucketStep } from './timesheet-bucket-step';

/** Whether the candidate was there at all. The other questions depend on it. */
@Component({
  selector: 'brx-candidate-did-work-toggle',
  imports: [ReactiveFormsModule, Toggle, TranslatePipe],
  template: `
    <section class="card">
      <bxs-toggle
        labelLeft
        spaceBetween
        [label]="'tk.timesheets.candidate-did-work-toggle.label' | translate: { candidate: name() }"
        [formControl]="didWork"
      />
    </section>
  `,
  styles: `
    bxs-toggle {
      width: 100%;
    }
  `,
})
export class CandidateDidWorkToggle extends TimesheetBucketStep {
  protected readonly name = computed(() => this.bucket.candidateBasicInfo()?.cardTitle ?? '');
  /**
   * Starts with the bucket's value, so the first render is right before the effect has run.
   */
  protected readonly didWork = new FormControl(this.bucket.candidateDidWork(), { nonNullable: true });

  constructor() {
    super();
    // The page may show the day anew.
    effect(() => this.didWork.setValue(this.bucket.candidateDidWork(), { emitEvent: false }));
    // Hears changes made on the toggle, but not those of the effect: emitEvent false keeps these
    // from being written back to the bucket.
    this.didWork.valueChanges.subscribe((didWork) => this.bucket.setCandidateDidWork(didWork));
  }
}
