import type { Injector } from '@angular/core';
import { map, type Observable, of, switchMap, tap } from 'rxjs';
import type { ApiFixedVacancyUpdate, ApiNeed } from '#api/fr/models/freelance-vacancies';
import { AppEvent } from '#core/common/app/app-event';
import { mergeEdits } from '#core/common/values/merge-edits';
import { EventService } from '#core/events/event-service';
import { type EditableField, type EditFixedFreelanceVacancyInfo, JobDraft } from '#domain/jobs/job-draft';
import { toApiEquipmentType, toApiVehicleType } from '#domain/jobs/requirement-codes';
import { BaseJobStateService } from '#domain/vacancies/job-states/base-job-state-service';
import type { BaseJobState } from '#domain/vacancies/job-states/job-states';
import { toSkills } from '#domain/vacancies/freelance/fixed-freelance-job';
import { SharedVacancyFixedFreelanceService } from '#domain/vacancies/freelance/shared-vacancy-fixed-freelance-service';
import { toVacancyAddress } from '#domain/vacancies/vacancy-address';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { baseInfoStep, candidateRequirementsStep } from './create-job-steps';
import type { StepperStep } from './stepper-step';

/** Only what the customer may still change is sent. */
export function toVacancyUpdate(
  job: BaseJobState,
  editable: Readonly<Partial<Record<EditableField, boolean>>>,
): ApiFixedVacancyUpdate {
  const { vehicles = [], equipment = [], description = '', title = '', educationId, educationFields = [] } = job;
  const vehicleNeeds = vehicles.map(({ vehicle, required }): ApiNeed => ({
    type: toApiVehicleType(vehicle),
    required,
  }));
  const equipmentNeeds = equipment.map((one): ApiNeed => ({
    type: toApiEquipmentType(one.equipment),
    required: one.required,
  }));
  return {
    isInstantContract: !!job.isInstantContract,
    title: editable.title ? title : null,
    ...(editable.description && { description }),
    ...(editable.location && { address: toVacancyAddress(job) }),
    ...(editable.education && { educationId, educationFields: educationId ? educationFields : [] }),
    ...(editable.equipments && { equipments: equipmentNeeds }),
    ...(editable.vehicles && { vehicles: vehicleNeeds }),
    ...(editable.languages && { languages: toSkills(job.languages) }),
    ...(editable.software && { software: toSkills(job.software) }),
    ...(editable.programmingLanguages && { programmingLanguages: toSkills(job.programmingLanguages) }),
  };
}

const education = ['educationId', 'educationFields'];

/** The number of a place doesn't count: the form looks it up by itself. */
function isAt(job: BaseJobState, address: EditFixedFreelanceVacancyInfo['fixedFreelanceVacancy']['address']): boolean {
  const { street, number, bus, zipcode, city, carpoolTime } = address;
  const stored = [street, number, bus, zipcode, city, carpoolTime];
  const given = [job.street, job.nr, job.bus, job.zip, job.city, job.carpooltime];
  return given.every((part, index) => (part || '') === (stored[index] || ''));
}

function saveVacancy(injector: Injector): Observable<boolean> {
  const info = injector.get(JobDraft).editFixedFreelanceVacancyInfo();
  if (!info) return of(false);
  const { fixedFreelanceVacancy: before, editableFields } = info;
  const job = injector.get(BaseJobStateService).getJobSnapshot();
  const location = editableFields.location && !isAt(job, before.address);
  const edited = toVacancyUpdate(job, { ...editableFields, location });
  const vacancies = injector.get(SharedVacancyFixedFreelanceService);
  return vacancies.fetchFixedFreelanceVacancyInfoById(before.id).pipe(
    map((vacancy) => {
      const now = Object.keys(edited).map((name) => [name, vacancy[name as keyof typeof vacancy]]);
      return mergeEdits(before, Object.fromEntries(now) as object, edited, [education]);
    }),
    switchMap((update) => vacancies.updateFreelanceVacancy(before.id, update)),
    tap(() => {
      injector.get(EventService).publish(AppEvent.customerFixedFreelanceVacancyEdit);
      injector.get(BrxModalService).dismissAllModals();
    }),
    map(() => true),
  );
}

const editCandidateRequirementsStep: StepperStep = { ...candidateRequirementsStep, nextGuard: saveVacancy };

export const getEditJobSteps = (): readonly StepperStep[] => [baseInfoStep, editCandidateRequirementsStep];
