/*
 * Asks for the reason and a comment when the candidate didn't work, and keeps both in the shared
 * bucket. The form starts from what the bucket already holds, so coming back to this step loses
 * nothing. From then on data flows one way, from the form to the bucket, on each change. The
 * template reads the reason back from there to decide whether the comment is required.
 */
import { Component, inject } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { FormRadioGroupComponent, type RadioGroupConfig } from '#design-system/radio-group/form-radio-group-component';
import { Textarea } from '#design-system/textarea/textarea';
import type { NotWorkedReason } from '../timesheet-records';
import { TimesheetBucketStep } from './timesheet-bucket-step';

/**
 * Keys are the stored reasons, values the last part of their translation keys. The order here is
 * the order of the options.
 */
const reasons = { mutual: 'mutualConsent', noshow: 'noShow', other: 'other' } as const;

/** Why nobody has worked. The first reason holds until another is chosen. */
@Component({
  selector: 'brx-candidate-did-not-work',
  imports: [FormRadioGroupComponent, ReactiveFormsModule, Textarea, TranslatePipe],
  template: `
    <form class="card" [formGroup]="form">
      <tbx-form-radio-group formControlName="reason" [config]="choice" />
      <bxs-textarea
        formControlName="comment"
        [label]="'tk.shared.timesheet.didNotWork.comment.label' | translate"
        [placeholder]="'tk.shared.timesheet.didNotWork.comment.placeholder' | translate"
        [required]="bucket.candidateDidNotWorkDetails()?.reason === 'other'"
      />
    </form>
  `,
  styles: `
    form {
      display: grid;
      gap: var(--space-4);
    }
  `,
})
export class CandidateDidNotWork extends TimesheetBucketStep {
  private readonly texts = inject(AppTranslateService);
  /**
   * Must be read before the constructor stores the form, which overwrites it.
   */
  private readonly stored = this.bucket.candidateDidNotWorkDetails();

  protected readonly choice: RadioGroupConfig<NotWorkedReason> = {
    label: this.texts.translate('tk.shared.timesheet.didNotWork.reason.label'),
    name: 'not-worked-reason',
    value: this.stored?.reason ?? 'mutual',
    options: Object.entries(reasons).map(([value, text]) => ({
      value: value as NotWorkedReason,
      label: this.texts.translate(`tk.shared.timesheet.didNotWork.reason.${text}`),
    })),
  };
  protected readonly form = new FormGroup({
    reason: new FormControl<NotWorkedReason>(this.choice.value!, { nonNullable: true }),
    comment: new FormControl(this.stored?.comment ?? '', { nonNullable: true }),
  });

  constructor() {
    super();
    // valueChanges is silent about initial values, so without this call an untouched form would
    // leave no reason in the bucket. The empty comment it may store doesn't count as input in
    // hasInput.
    this.store();
    this.form.valueChanges.subscribe(() => this.store());
  }

  private store(): void {
    this.bucket.setCandidateDidNotWorkDetails(this.form.getRawValue());
  }
}
