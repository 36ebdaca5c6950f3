import { JobCreateFlow } from '#domain/jobs/job-create-steps';
import type { EditFixedFreelanceVacancyInfo } from '#domain/jobs/job-draft';

const fields = [
  'function',
  'subfunction',
  'title',
  'description',
  'validateJobSheet',
  'medical',
  'driver',
  'dress',
  'companyUnit',
  'location',
  'carpool',
  'whoCanApply',
  'autoBackup',
  'instantContract',
  'candidateCriteria',
] as const;
type JobField = (typeof fields)[number];
export type DisabledFields = Readonly<Record<JobField, boolean>>;

/** What can't be changed any more of a job that is out. */
export function disabledFieldsFor(
  flow: JobCreateFlow | undefined,
  editable?: EditFixedFreelanceVacancyInfo['editableFields'],
): DisabledFields {
  const isLocked = (field: JobField): boolean => {
    if (flow === JobCreateFlow.editInterimJob) return field === 'carpool' || field === 'whoCanApply';
    if (flow !== JobCreateFlow.editFixedFreelanceVacancy || !editable) return false;
    return !((field === 'location' || field === 'title' || field === 'description') && editable[field]);
  };
  return Object.fromEntries(fields.map((field) => [field, isLocked(field)])) as DisabledFields;
}
