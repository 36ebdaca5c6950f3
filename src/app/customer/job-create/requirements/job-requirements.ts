import { LevelRequirementType } from '#core/common/work/job-kinds';
import type { Job, JobSkill } from '#domain/jobs/job';
import type { BaseJobState } from '#domain/vacancies/job-states/job-states';
import type { CandidateRequirementValues } from './job-create-candidate-requirement-component';

const toRequirement = ({ id, level = null }: JobSkill) => ({ id, level });

/** From the wizard's job to the vacancy that the requirements form changes. */
export function requirementsOfJob(job: Readonly<Job>): Partial<BaseJobState> {
  const { vehicles, equipment, education } = job;
  return {
    vehicles,
    equipment,
    languages: job.languages
      .filter(({ selected }) => selected)
      .map(({ id, level }) => ({ id: Number(id), level: level || LevelRequirementType.Beginner })),
    educationId: education === -1 ? undefined : education,
    educationFields: job.educationFields.map(({ category, subcategory = null }) => ({ category, subcategory })),
    programmingLanguages: job.programminglanguages.map(toRequirement),
    software: job.software.map(toRequirement),
  };
}

/** And back. */
export function requireInJob(job: Job, requirements: Omit<CandidateRequirementValues, 'isValid'>): void {
  const { languages = [], education, educationFields = [], vehicles = [], equipment = [] } = requirements;
  const { software = [], programmingLanguages: programminglanguages = [] } = requirements;
  const known = (id: number | string) => job.languages.find((one) => Number(one.id) === Number(id));
  Object.assign(job, {
    languages: languages.map((language) => ({ ...known(language.id), ...language, selected: true })),
    education,
    educationFields,
    vehicles,
    equipment,
    software,
    programminglanguages,
  });
}
