import { inject, Injectable } from '@angular/core';
import { CandidateRoutes } from '../../../core/common/candidate-routes';
import { BrxRouter } from '../../../core/navigation/brx-router';
import { NavigationManager } from '../../../core/navigation/navigation-manager';
import type { CandidateTodoCollection } from '../../../domain/jobs/candidate-todos';

type DayChange = CandidateTodoCollection['fixedFreelanceContractDayEditRequestToDo'][number];

const originView = 'todo';

/** The screens where things to do are settled. */
@Injectable({ providedIn: 'root' })
export class CandidateTodoDoors {
  private readonly brxRouter = inject(BrxRouter);
  private readonly candidate = inject(NavigationManager).candidate;

  goClockIn = (negotiation: number) => this.brxRouter.navigateTo(['candidate/clockinout'], { state: { negotiation } });
  openClockinPossibilities = () => this.brxRouter.navigateTo(['candidate/checkins']);

  openDispute = (id: number) => this.candidate.goToDisputedTimesheetDetail(id);
  openDisputes = () => this.candidate.goToTimesheetDisputedList();
  openTimesheet = (contractId: number, dayId: number) => this.candidate.goToTimesheet(contractId, dayId);
  openTimesheets = () => this.candidate.goToTimesheetList();

  goToNegotiation = (negoId: number) => this.candidate.goToJobDetail({ negoId, type: 'fixedContract', originView });
  goToBlanketOffer = (contractId: number) =>
    this.candidate.goToJobDetail({ contractId, type: 'blanketContract', originView });
  goToFixedFreelanceOffer = (componentId: number) =>
    this.candidate.goToJobDetail({ componentId, type: 'fixedFreelanceContract', originView });
  openAutoBackupContractDetail = (autobackupId: number) =>
    this.candidate.goToJobDetail({ autobackupId, type: 'autoBackupContract', originView });

  openChangedShift = (negoId: number, deleting: boolean) =>
    this.brxRouter.navigateTo(['candidate/jobs', 'changed-shift'], { state: { negoId, deleting } });
  answerDayChange = ({ contractDayId, customerId, subfunctionId, contractId }: DayChange) =>
    this.candidate.goToHandleFixedFreelanceContractDayEditRequest({
      contractDayId,
      customerId,
      subfunctionId,
      contractId,
    });

  goToReview = (negotiation: number) => this.candidate.goToFeedback({ jobId: negotiation });
  openMeetingDetails = (meeting: number) =>
    this.brxRouter.navigateTo(['candidate/meetings/detail'], { state: { meeting } });
  openReviews = () => this.candidate.goTo(CandidateRoutes.reviews);
  goToPermits = () => this.candidate.goTo(CandidateRoutes.permits);
  goToAvailabilityWeekly = () => this.candidate.goTo(CandidateRoutes.availabilityweekly);
  goToAvailabilityRequest = (customer: number) => this.candidate.goToAvailabilityRequest(customer);
  goToFlexibleContract = () => this.candidate.goTo(CandidateRoutes.todocontractproposal);

  openTodoOverview = (title: string, todos: Partial<CandidateTodoCollection>) =>
    this.candidate.goToToDoOverview({ title, todos });
}
