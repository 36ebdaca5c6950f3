import { Component, computed, inject } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { Icon } from '#design-system/icon/icon';
import { FormRadioGroupComponent } from '#design-system/radio-group/form-radio-group-component';
import { CandidateJobsController } from '#shared/work/candidate-jobs-controller';
import { NumberPickerComponent } from '#shared/forms/number-picker';
import { WarningMessageBox } from '#shared/frame/messages/warning-message-box';
import { MiniJobLimits } from './mini-job-limits';

/** What German law wants to know of people with short jobs. */
@Component({
  selector: 'brx-mini-job-questions',
  imports: [FormRadioGroupComponent, FormsModule, Icon, NumberPickerComponent, TranslatePipe, WarningMessageBox],
  templateUrl: './mini-job-questions.html',
  styles: `
    :host {
      display: contents;
    }

    .card {
      display: grid;
      gap: var(--space-3);
    }

    .note {
      display: flex;
      gap: var(--space-2);
      align-items: center;
    }
  `,
})
export class MiniJobQuestions {
  protected readonly limits = inject(MiniJobLimits);
  private readonly ctrl = inject(CandidateJobsController);

  protected readonly firstname = this.ctrl.candidate.firstname;
  /** The texts say half days to some and days to others. */
  protected readonly kind = this.limits.isNonEea ? 'noneu' : 'eu';

  protected readonly yesOrNo = {
    inline: true,
    name: 'work-intention',
    options: [
      { value: true, label: this.ctrl._('tk.yes') },
      { value: false, label: this.ctrl._('tk.no') },
    ],
  };
  protected readonly days = computed(() => ({ value: this.limits.workedForOtherEmployersInfo()?.daysWorkedForOther }));
  protected readonly hours = computed(() => ({
    value: this.limits.plannedForOtherEmployersNextWeekInfo()?.hoursPlannedForOther,
  }));
}
