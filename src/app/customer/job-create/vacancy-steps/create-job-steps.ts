import { defer } from 'rxjs';
import { JobCreateFixedBlanketWrapperComponent } from '../dates/job-create-fixed-blanket-wrapper-component';
import { JobCreateOverviewComponent } from '../overview/job-create-overview-component';
import { JobCreateCandidateRequirementComponent } from '../requirements/job-create-candidate-requirement-component';
import { JobCreateShiftsComponent } from '../shifts/job-create-shifts-component';
import type { JobScreens } from '../wizard/job-steps';
import { JobCreateBaseInfoComponent } from './job-create-base-info-component';
import { JobCreateFeePerHourComponent } from './job-create-fee-per-hour-component';
import { SendBehaviourService } from './send-behaviour-service';
import { areDatesChosen, areShiftsValid, areTermsAccepted, isFeeAllowed } from './step-validity';
import { type StepperStep, StepperStepName } from './stepper-step';
import { VacancyValidation } from './vacancy-validation';

/** The wizard's own first page stands for it: customers enter the stepper one step further. */
export const baseInfoStep: StepperStep = {
  component: JobCreateBaseInfoComponent,
  titleTranslationKey: 'CreateJob.Step1',
  name: StepperStepName.BaseInfo,
};

export const candidateRequirementsStep: StepperStep = {
  component: JobCreateCandidateRequirementComponent,
  titleTranslationKey: 'CreateJob.candidateRequirement.title',
  name: StepperStepName.CandidateRequirements,
};

const fixedOrBlanketSelectorStep: StepperStep = {
  component: JobCreateFixedBlanketWrapperComponent,
  titleTranslationKey: 'CreateJob.Step3.data',
  name: StepperStepName.FixedOrBlanketSelector,
  calculateValidity: areDatesChosen,
};

const shiftsStep: StepperStep = {
  component: JobCreateShiftsComponent,
  titleTranslationKey: 'CreateJob.Step3.editshifts',
  name: StepperStepName.Shifts,
  noNewStep: true,
  calculateValidity: areShiftsValid,
};

const feePerHourStep: StepperStep = {
  component: JobCreateFeePerHourComponent,
  titleTranslationKey: 'tk.createjob.feeperhour.title',
  name: StepperStepName.FeePerHour,
  calculateValidity: isFeeAllowed,
};

const overviewStep: StepperStep = {
  component: JobCreateOverviewComponent,
  titleTranslationKey: 'CreateJob.Step4',
  name: StepperStepName.Overview,
  calculateValidity: areTermsAccepted,
  beforeGuard: (injector) => defer(() => injector.get(VacancyValidation).validate()),
  nextGuard: (injector) => defer(() => injector.get(SendBehaviourService).selectNextBehaviour()),
};

/** People who were chosen before need not meet any requirements. */
export const getCreateJobSteps: JobScreens['getCreateJobSteps'] = (_, { isDirectContract = false } = {}) => [
  baseInfoStep,
  ...(isDirectContract ? [] : [candidateRequirementsStep]),
  fixedOrBlanketSelectorStep,
  shiftsStep,
  feePerHourStep,
  overviewStep,
];
