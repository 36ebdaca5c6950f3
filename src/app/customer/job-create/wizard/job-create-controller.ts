import { inject, Injectable } from '@angular/core';
import { isJobLocationEmpty } from '#domain/jobs/job';
import { JobDraft } from '#domain/jobs/job-draft';
import type { Flow } from '#shared/flows/flow';
import { JobControllerBase } from '#shared/work/job-controller-base';
import { ContractTypeFilterService } from './contract-type-filter-service';
import { JobDefaults } from './job-defaults';
import { isJobInfoOK } from './job-info-rules';
import { JobEditing } from './job-editing';
import { getDayNr, JobHours } from './job-hours';
import { JobOffers } from './job-offers';
import { JobSending } from './job-sending';
import { JobStart, volunteerFunctionId } from './job-start';
import { JobSteps } from './job-steps';

/**
 * All that the wizard can do, a line each; the service of the subject does it. Pages have this class as `ctrl`. What
 * needs one subject only may inject that service instead. The services never inject this class.
 */
@Injectable({ providedIn: 'root' })
export class JobCreateController extends JobControllerBase {
  private readonly start = inject(JobStart);
  private readonly offers = inject(JobOffers);
  private readonly editing = inject(JobEditing);
  private readonly steps = inject(JobSteps);
  private readonly defaults = inject(JobDefaults);
  private readonly hours = inject(JobHours);
  private readonly sending = inject(JobSending);

  /** All that the pages fill in, and the only place where they write. */
  readonly draft = inject(JobDraft);
  readonly didSelectFavorite = this.draft.didSelectFavorite;
  readonly selectedFavoriteIds = this.draft.selectedFavoriteIds;
  readonly favoriteSelected = this.draft.favoriteSelected;
  readonly moreShiftsThanFavorites = this.draft.moreShiftsThanFavorites;
  readonly isAvailabilityJob = this.draft.isAvailabilityJob;
  readonly isJobDay = this.draft.isJobDay;
  readonly contractTypeFilterService = inject(ContractTypeFilterService);
  readonly volunteerFunctionId = volunteerFunctionId;

  // A new job, from nothing or like an earlier one
  readonly goCreateVacancy = this.start.goCreateVacancy.bind(this.start);
  readonly goCreateJobday = this.start.goCreateJobday.bind(this.start);
  readonly goSelectTemplate = this.start.goSelectTemplate.bind(this.start);
  readonly setDefaultValues = this.start.setDefaultValues.bind(this.start);
  readonly showActionSheetNewExistingJob = this.start.showActionSheetNewExistingJob.bind(this.start);
  readonly setTemplateChoice = this.start.setTemplateChoice.bind(this.start);
  readonly setInfoFromTemplate = this.start.setInfoFromTemplate.bind(this.start);
  readonly setJobDefaultValues = this.start.setJobDefaultValues.bind(this.start);

  // A job for people who are chosen already
  readonly goSendOffer = this.offers.goSendOffer.bind(this.offers);
  readonly goProlongJob = this.offers.goProlongJob.bind(this.offers);
  readonly createProlongJob = this.offers.createProlongJob.bind(this.offers);
  readonly fixedFreelanceProlongValidation = this.offers.fixedFreelanceProlongValidation.bind(this.offers);
  readonly getProlongJob = this.offers.getProlongJob.bind(this.offers);
  readonly goEditAvailabilityShifts = this.offers.goEditAvailabilityShifts.bind(this.offers);

  // Changing what exists
  readonly doEditShift = this.editing.doEditShift.bind(this.editing);
  readonly getDoEditShiftData = this.editing.getDoEditShiftData.bind(this.editing);
  readonly canEditDates = this.editing.canEditDates.bind(this.editing);
  readonly demandSamePlan = this.editing.demandSamePlan.bind(this.editing);
  readonly doSaveShiftEdit = this.editing.doSaveShiftEdit.bind(this.editing);
  readonly getCandidateByNegoId = this.editing.getCandidateByNegoId.bind(this.editing);
  readonly handleFreelanceContractDayEdit = this.editing.handleFreelanceContractDayEdit.bind(this.editing);
  readonly getDoEditJobData = this.editing.getDoEditJobData.bind(this.editing);
  readonly doSaveJobEdit = this.editing.doSaveJobEdit.bind(this.editing);
  readonly getEditJobData = this.editing.getEditJobData.bind(this.editing);
  readonly openSelectorRGPH = this.editing.openSelectorRGPH.bind(this.editing);
  readonly goEditFixedFreelanceVacancy = this.editing.goEditFixedFreelanceVacancy.bind(this.editing);

  // From page to page
  readonly startJobCreateFlow = this.steps.startJobCreateFlow.bind(this.steps);
  readonly setStepsAndCurrentVal = this.steps.setStepsAndCurrentVal.bind(this.steps);
  readonly shouldSkipCandidateRequirementsStep = this.steps.shouldSkipCandidateRequirementsStep.bind(this.steps);
  readonly navigateToStep = this.steps.navigateToStep.bind(this.steps);
  readonly navigateToNextStep = this.steps.navigateToNextStep.bind(this.steps);
  readonly navigateBack = this.steps.navigateBack.bind(this.steps);
  readonly showPage = this.steps.showPage.bind(this.steps);
  readonly noteInput = this.steps.noteInput.bind(this.steps);
  readonly askFullCancel = this.steps.askFullCancel.bind(this.steps);
  readonly leaveFor = this.steps.leaveFor.bind(this.steps);
  readonly exitFlow = this.steps.exitFlow.bind(this.steps);
  readonly goSelectFavorites = this.steps.goSelectFavorites.bind(this.steps);
  readonly goThankYou = this.steps.goThankYou.bind(this.steps);
  readonly goToFavoriteOverview = this.steps.goToFavoriteOverview.bind(this.steps);
  readonly goToBlanketContractOverview = this.steps.goToBlanketContractOverview.bind(this.steps);
  override readonly goBack = this.steps.goBack.bind(this.steps);

  get nav(): Flow | undefined {
    return this.steps.nav;
  }

  override get isModal(): boolean {
    return !!this.nav;
  }

  // What the customer always asks for
  readonly clearJob = this.defaults.clearJob.bind(this.defaults);
  readonly setLocation = this.defaults.setLocation.bind(this.defaults);
  readonly isJobLocationEmpty = isJobLocationEmpty;
  readonly setJobContractPerson = this.defaults.setJobContractPerson.bind(this.defaults);
  readonly setCompanyUnitNumber = this.defaults.setCompanyUnitNumber.bind(this.defaults);
  readonly setAcceptingPreferences = this.defaults.setAcceptingPreferences.bind(this.defaults);
  readonly resetAllMotiveProperties = this.defaults.resetAllMotiveProperties.bind(this.defaults);
  readonly selectLanguages = this.defaults.selectLanguages.bind(this.defaults);
  readonly getDefaultDescription = this.defaults.getDefaultDescription.bind(this.defaults);
  readonly resetJobId = this.defaults.resetJobId.bind(this.defaults);
  readonly clearFavorites = this.defaults.clearFavorites.bind(this.defaults);
  readonly cleanup = this.defaults.cleanup.bind(this.defaults);
  readonly cleanupEverything = this.defaults.cleanupEverything.bind(this.defaults);

  // Days and hours
  readonly getSubFunctionInfo = this.hours.getSubFunctionInfo.bind(this.hours);
  readonly findOrNewShift = this.hours.findOrNewShift.bind(this.hours);
  readonly makeShifts = this.hours.makeShifts.bind(this.hours);
  readonly buildPeriods = this.hours.buildPeriods.bind(this.hours);
  readonly deleteShift = this.hours.deleteShift.bind(this.hours);
  readonly getDayNr = getDayNr;
  readonly getShiftsForCandidate = this.hours.getShiftsForCandidate.bind(this.hours);
  readonly getAndSetBlockHourTiming = this.hours.getAndSetBlockHourTiming.bind(this.hours);

  readonly morePeopleThenPositionAlert = this.hours.morePeopleThenPositionAlert.bind(this.hours);
  readonly lessPeopleThenPositionAlert = this.hours.lessPeopleThenPositionAlert.bind(this.hours);

  // Making the job
  readonly isJobInfoOK = () => isJobInfoOK(this.draft.job());
  readonly getSelectFavoritesData = this.sending.getSelectFavoritesData.bind(this.sending);
  readonly shouldShowAutoBackup = this.sending.shouldShowAutoBackup.bind(this.sending);
  readonly getInstantContractSettings = this.sending.getInstantContractSettings.bind(this.sending);
  readonly doJobValidation = this.sending.doJobValidation.bind(this.sending);
  readonly inviteAll = this.sending.inviteAll.bind(this.sending);
  readonly inviteFavorites = this.sending.inviteFavorites.bind(this.sending);
  readonly createJob = this.sending.createJob.bind(this.sending);
  readonly sanitizeCandidateCriteria = this.sending.sanitizeCandidateCriteria.bind(this.sending);
  readonly trackJobCreateEvent = this.sending.trackJobCreateEvent.bind(this.sending);
}
