import { booleanAttribute, Component, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Row } from '#design-system/row/row';
import { LoadState } from '../wizard/load-state';
import { RequirementLists } from './requirement-lists';
import { RequirementNames } from './requirement-names';

/** What the vacancy asks of candidates, to read. */
@Component({
  selector: 'brx-requirement-summary',
  imports: [LoadState, Row, TranslatePipe],
  providers: [RequirementLists, RequirementNames],
  template: `
    <brx-load-state [loading]="source.loading()" [failed]="source.failed()" (retry)="source.load()" />
    <div class="rows">
      <bxs-row still [name]="'CreateJob.languages' | translate">{{ names.selectedLanguages() || '-' }}</bxs-row>
      <bxs-row still [name]="'Createjob.minimumrequirededucation' | translate">
        {{ names.selectedEducation() ?? ('tk.createJob.academicstudy.noEducation' | translate) }}
      </bxs-row>
      @if (!isLongJob()) {
        @if (names.selectedCategories(); as categories) {
          <bxs-row still [name]="'CreateJob.candidateRequirement.educationfields.main' | translate">{{
            categories
          }}</bxs-row>
        }
        @if (names.selectedSubcategories(); as subcategories) {
          <bxs-row still [name]="'CreateJob.candidateRequirement.educationfields.sub' | translate">
            {{ subcategories }}
          </bxs-row>
        }
        <bxs-row still [name]="'CreateJob.candidateRequirement.accessories.vehicles.title' | translate">
          {{ names.selectedVehicles() || ('CreateJob.candidateRequirement.vehicleNotRequired' | translate) }}
        </bxs-row>
        <bxs-row still [name]="'CreateJob.candidateRequirement.accessories.equipment.title' | translate">
          {{ names.selectedEquipments() || ('CreateJob.candidateRequirement.equipmentNotRequired' | translate) }}
        </bxs-row>
        @if (names.selectedSoftware(); as software) {
          <bxs-row still [name]="'tk.account.educationandskills.hardSkills.software.title' | translate">
            {{ software }}
          </bxs-row>
        }
        @if (names.selectedProgrammingLanguages(); as languages) {
          <bxs-row still [name]="'tk.account.educationandskills.hardSkills.programmingLanguages.title' | translate">
            {{ languages }}
          </bxs-row>
        }
      }
    </div>
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-3);
    }
  `,
})
export class RequirementSummaryComponent {
  /** Long jobs for temps ask for languages and an education only. */
  readonly isLongJob = input(false, { transform: booleanAttribute });
  protected readonly names = inject(RequirementNames);
  protected readonly source = inject(RequirementLists);

  constructor() {
    void this.source.load();
  }
}
