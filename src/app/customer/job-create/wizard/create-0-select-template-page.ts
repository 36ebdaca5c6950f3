import { Component, computed } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { lastValueFrom } from 'rxjs';
import { CustomerContractType } from '../../../core/common/customer-contract-type';
import { action } from '../../../core/pages/action';
import type { VacancyTemplate } from '../../../domain/jobs/vacancy-templates';
import { DateFormatPipe } from '../../../shared/formats/date-format-pipe';
import { ScreenFrame } from '../../../shared/frame/screen-frame';
import { JobStepPage } from './job-step-page';

@Component({
  selector: 'brx-create0',
  imports: [DateFormatPipe, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'CreateJob.chooseJob' | translate">
      @for (template of templates(); track template.id) {
        <button type="button" class="card" (click)="choosing.run(() => selectJob(template))">
          <b>{{ template.jobTitle || template.description }}</b>
          <span class="soft">{{ template.from | df: 'DD d Mx' }}</span>
        </button>
      }
    </brx-screen>
  `,
  styles: `
    button {
      display: grid;
      gap: var(--space-1);
      font: inherit;
      color: inherit;
      text-align: start;
      cursor: pointer;
      border: 0;
    }
  `,
})
export class Create0SelectTemplatePage extends JobStepPage {
  override readonly screenName = 'Job-create-select';
  protected readonly templates = computed(() => this.draft.stepConfigs().selectVacancyTemplate.templates);

  protected readonly choosing = action();

  protected async selectJob(template: VacancyTemplate): Promise<void> {
    const type = template.isFreelance ? CustomerContractType.Freelance : CustomerContractType.Interim;
    const isReady = this.ctrl.checkIfProfileIsReadyAndShowModal(type);
    if (!(await lastValueFrom(isReady, { defaultValue: false }))) return;
    await this.ctrl.setInfoFromTemplate(template);
    this.ctrl.contractTypeFilterService.setFilter(type, true);
    await this.ctrl.goCreateVacancy();
  }
}
