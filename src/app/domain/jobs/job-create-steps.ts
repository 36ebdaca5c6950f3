import { Country } from '#core/common/places/country';
import type { ValueOf } from '#core/common/values/value-of';

export const JobCreateStep = {
  selectMotive: 'select-motive',
  jobInfo: 'job-info',
  selectDate: 'select-dates',
  createShift: 'create-shift',
  createBlanketRoster: 'create-blanket-roster',
  overview: 'overview',
  candidateRequirement: 'candidate-requirement',
} as const;
export type JobCreateStep = ValueOf<typeof JobCreateStep>;

/** What a customer came to do in the steps. */
export const JobCreateFlow = {
  createVaca: 'createvaca',
  createJobDay: 'createjobday',
  createDirectOffer: 'createdirectoffer',
  createOfferFromVaca: 'createofferfromvaca',
  editShift: 'editshift',
  makeOffer: 'makeoffer',
  resendOffer: 'resendoffer',
  editFixedFreelanceVacancy: 'editFixedFreelanceVacancy',
  editInterimJob: 'editInterimJob',
} as const;
export type JobCreateFlow = ValueOf<typeof JobCreateFlow>;

export interface JobCreateSteps {
  readonly country: Country;
  /** The position of the last step before the overview. */
  readonly max: number;
  readonly steps: readonly { readonly name: JobCreateStep; readonly val: number }[];
}

const jobCreateStepsByCountry = stepsByCountry(JobCreateStep.createShift);
const blanketJobCreateStepsByCountry = stepsByCountry(JobCreateStep.createBlanketRoster);

/** Only in France a customer has to say why the work is temporary. */
function stepsByCountry(hours: JobCreateStep): readonly JobCreateSteps[] {
  const { jobInfo, selectMotive, candidateRequirement, selectDate, overview } = JobCreateStep;
  return [Country.Belgium, Country.Netherlands, Country.France, Country.Germany].map((country) => {
    const motive = country === Country.France ? [selectMotive] : [];
    const names = [jobInfo, ...motive, candidateRequirement, selectDate, hours, overview];
    return { country, max: names.length - 1, steps: names.map((name, index) => ({ name, val: index + 1 })) };
  });
}

/** The steps that a customer takes. Without the requirements all later steps move up. */
export function jobCreateStepsFor(
  country: string,
  jobType: 'fixed' | 'blanket',
  skipCandidateRequirements = false,
): Pick<JobCreateSteps, 'steps'> {
  const table = jobType === 'blanket' ? blanketJobCreateStepsByCountry : jobCreateStepsByCountry;
  const { steps } = table.find((entry) => entry.country === country) ?? table[0];
  const isTaken = ({ name }: { readonly name: JobCreateStep }) =>
    !skipCandidateRequirements || name !== JobCreateStep.candidateRequirement;
  return { steps: steps.filter(isTaken).map(({ name }, index) => ({ name, val: index + 1 })) };
}

export function jobCreateStepAt(
  country: string,
  jobType: 'fixed' | 'blanket',
  position: number,
  skipCandidateRequirements = false,
): JobCreateStep | undefined {
  const { steps } = jobCreateStepsFor(country, jobType, skipCandidateRequirements);
  return steps.find(({ val }) => val === position)?.name;
}
