import { Create2DatesPage } from '../dates/create-2-dates-page';
import { CreateVacaSelectFavoriteComponent } from '../favorites/create-vaca-select-favorite-component';
import { JobCreateSelectFavoritePage } from '../favorites/job-create-select-favorite-page';
import { Step1_EditJob_Component } from '../information/step1-edit-job-component';
import { SelectMotivePageComponent } from '../motive/select-motive-page-component';
import { CreateThankYouComponent } from '../overview/create-thank-you-component';
import { Create4OverviewPage } from '../overview/create-4-overview-page';
import { CandidateRequirementWrapperPage } from '../requirements/candidate-requirement-wrapper-page';
import { CreateBlanketRosterPage } from '../roster/create-blanket-roster-page';
import { Create3ShiftsPage } from '../shifts/create-3-shifts-page';
import { EditShiftModalComponent } from '../shifts/edit-shift-modal-component';
import { getCreateJobSteps } from '../vacancy-steps/create-job-steps';
import { getEditJobSteps } from '../vacancy-steps/edit-job-steps';
import { JobCreateStepperModalComponent } from '../vacancy-steps/job-create-stepper-modal-component';
import { Create0SelectTemplatePage } from './create-0-select-template-page';
import type { JobScreens } from './job-steps';

export const jobScreens: JobScreens = {
  pages: {
    'select-favorite': JobCreateSelectFavoritePage,
    'select-job': Create0SelectTemplatePage,
    'job-info': Step1_EditJob_Component,
    'select-motive': SelectMotivePageComponent,
    'candidate-requirement': CandidateRequirementWrapperPage,
    'select-dates': Create2DatesPage,
    'create-shift': Create3ShiftsPage,
    'create-blanket-roster': CreateBlanketRosterPage,
    overview: Create4OverviewPage,
    stepper: JobCreateStepperModalComponent,
    'choose-favorite': CreateVacaSelectFavoriteComponent,
    'thank-you': CreateThankYouComponent,
  },
  editShift: EditShiftModalComponent,
  getCreateJobSteps,
  getEditJobSteps,
};
