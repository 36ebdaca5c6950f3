import { inject, Injectable } from '@angular/core';
import { JobCreateFlow } from '../../../domain/jobs/job-create-steps';
import { JobDraft, type EditFixedFreelanceVacancyInfo } from '../../../domain/jobs/job-draft';
import { requirementsOf } from '../../../domain/vacancies/vacancy-requirements';
import { JobSteps } from './job-steps';

/** Changes what exists already. */
@Injectable({ providedIn: 'root' })
export class JobEditing {
  private readonly draft = inject(JobDraft);
  private readonly steps = inject(JobSteps);

  async goEditFixedFreelanceVacancy(
    fixedFreelanceVacancy: EditFixedFreelanceVacancyInfo['fixedFreelanceVacancy'],
    editableFields: EditFixedFreelanceVacancyInfo['editableFields'],
    showExistingOffersAreNotAffectedAlert: boolean,
  ): Promise<void> {
    const { address, ...vacancy } = fixedFreelanceVacancy;
    const { street, bus, zipcode: zip, city, number: nr, country, latitude, longitude } = address;
    const { equipments, vehicles, software, programmingLanguages } = requirementsOf(fixedFreelanceVacancy);
    this.draft.set({
      jobFlowType: JobCreateFlow.editFixedFreelanceVacancy,
      editFixedFreelanceVacancyInfo: { fixedFreelanceVacancy, editableFields, showExistingOffersAreNotAffectedAlert },
    });
    this.draft.change((job) => {
      const { id, functionId, subfunctionId, description, title } = vacancy;
      Object.assign(job, { id, function: functionId, subfunction: subfunctionId, description, title: title ?? '' });
      Object.assign(job, { street, bus: bus ?? '', zip, city, nr, country, latitude, longitude });
      job.isJobsheetValid = job.hasCheckedFreelanceRisk = true;
      Object.assign(job, { vehicles, software, equipment: equipments, programminglanguages: programmingLanguages });
    });
    await this.steps.open();
  }
}
