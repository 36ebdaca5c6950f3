import { Component, effect } from '@angular/core';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { Textarea } from '#design-system/textarea/textarea';
import { TimesheetBucketStep } from './timesheet-bucket-step';

/** Why a candidate stands by their account of the day. The customer reads it beside the hours. */
@Component({
  selector: 'brx-dispute-answer',
  imports: [ReactiveFormsModule, Textarea, TranslatePipe],
  template: `
    <bxs-textarea
      [charLimit]="2048"
      [label]="'tk.timesheets.candidate.answer.label' | translate"
      [placeholder]="
        'tk.timesheets.candidate.answer.placeholder' | translate: { customer: bucket.candidateBasicInfo()?.cardTitle }
      "
      [formControl]="answer"
    />
  `,
})
export class DisputeAnswer extends TimesheetBucketStep {
  protected readonly answer = new FormControl('', { nonNullable: true });

  constructor() {
    super();
    // The screen for other hours has a place for it, too.
    effect(() => this.answer.setValue(this.bucket.dayOverview()?.worked?.remark ?? '', { emitEvent: false }));
    this.answer.valueChanges.subscribe((remark) => {
      const worked = this.bucket.dayOverview()?.worked;
      if (worked) this.bucket.setWorkedHours({ ...worked, remark: remark || undefined });
    });
  }
}
