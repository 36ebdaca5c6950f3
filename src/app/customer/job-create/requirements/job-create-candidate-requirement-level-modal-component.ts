import { Component, input, linkedSignal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { LevelRequirementType } from '#core/common/work/job-kinds';
import { Button } from '#design-system/button/button';
import { BaseModal } from '#shared/dialogs/base-modal';
import { requirementLevels } from './item-to-rate';

/** How well somebody has to know a thing. */
@Component({
  selector: 'brx-job-create-candidate-requirement-level-modal',
  imports: [Button, TranslatePipe],
  template: `
    <div class="inner-content">
      <h2
        id="level"
        [innerHTML]="'CreateJob.candidateRequirement.level.rating' | translate: { skill: safeName() }"
      ></h2>
      <div role="radiogroup" aria-labelledby="level">
        @for (option of levels; track option.level) {
          <label>
            <input
              type="radio"
              name="level"
              [checked]="selectedOption() === option.level"
              (change)="selectedOption.set(option.level)"
            />
            {{ option.text | translate }}
          </label>
        }
      </div>
      <div class="answers">
        <bxs-button class="outline" expand="block" (click)="close()">{{ 'tk.cancel' | translate }}</bxs-button>
        <bxs-button expand="block" (click)="confirm()">{{ 'tk.confirm' | translate }}</bxs-button>
      </div>
    </div>
  `,
  styleUrls: ['../../../design-system/form-control/choice.scss', '../../../design-system/form-control/radio.scss'],
  styles: `
    .inner-content,
    [role='radiogroup'] {
      display: grid;
      gap: var(--space-3);
    }

    label {
      display: flex;
      gap: var(--space-3);
      align-items: center;
      min-height: var(--touch);
      cursor: pointer;
    }
  `,
})
export class JobCreateCandidateRequirementLevelModalComponent extends BaseModal {
  readonly skillToRate = input.required<string>();
  readonly skillLevel = input<string | null>();

  protected readonly levels = requirementLevels;
  protected readonly selectedOption = linkedSignal<string>(() => this.skillLevel() ?? LevelRequirementType.Expert);

  /** The text around the name is markup, the name itself is none. */
  protected safeName(): string {
    return this.skillToRate().replace(/[&<>]/g, (sign) => `&#${sign.charCodeAt(0)};`);
  }

  protected confirm(): void {
    void this.dismiss(this.selectedOption());
  }

  protected close(): void {
    void this.dismiss();
  }
}
