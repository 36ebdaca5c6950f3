import { inject, Injectable } from '@angular/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { Doors } from '#core/navigation/doors';
import { NavigationManager } from '#core/navigation/navigation-manager';
import type { CandidateTodoCollection } from '#domain/jobs/candidate-todos';
import { checkIn } from '#shared/doors/candidate/checkins';
import { clockOut } from '#shared/doors/candidate/clockinout';
import { changedShift } from '#shared/doors/candidate/jobs';
import { interviewDetail } from '#shared/doors/candidate/meetings';

type DayToCancel = CandidateTodoCollection['dayToCancelToDo'][number];
type DayChange = CandidateTodoCollection['fixedFreelanceContractDayEditRequestToDo'][number];

const originView = 'todo';

/** Where candidates settle what they have to do. */
@Injectable({ providedIn: 'root' })
export class CandidateTodoDoors {
  private readonly candidate = inject(NavigationManager).candidate;
  private readonly doors = inject(Doors);

  goClockIn = (negotiation: number) => this.doors.open(clockOut, { negotiation });
  openClockinPossibilities = () => this.doors.open(checkIn, {});

  openDispute = (timesheetId: number) => this.candidate.goToDisputedTimesheetDetail(timesheetId);
  openDisputes = () => this.candidate.goToTimesheetDisputedList();
  openTimesheet = (contractId: number, contractDayId: number) =>
    this.candidate.goToTimesheet(contractId, contractDayId);
  openTimesheets = () => this.candidate.goToTimesheetList();

  goToNegotiation = (negoId: number) => this.candidate.goToJobDetail({ negoId, type: 'fixedContract', originView });
  goToBlanketOffer = (contractId: number) =>
    this.candidate.goToJobDetail({ contractId, type: 'blanketContract', originView });
  goToFixedFreelanceOffer = (componentId: number) =>
    this.candidate.goToJobDetail({ componentId, type: 'fixedFreelanceContract', originView });
  openAutoBackupContractDetail = (autobackupId: number) =>
    this.candidate.goToJobDetail({ autobackupId, type: 'autoBackupContract', originView });

  openChangedShift = (negoId: number, deleting: boolean) => this.doors.open(changedShift, { negoId, deleting });
  answerDayChange = ({ contractDayId, customerId, subfunctionId, contractId }: DayChange) =>
    this.candidate.goToHandleFixedFreelanceContractDayEditRequest({
      contractDayId,
      customerId,
      subfunctionId,
      contractId,
    });
  answerDayToCancel = ({ cancelRequestId, contractDayId, customerId, subfunctionId, contractId }: DayToCancel) =>
    this.candidate.goToHandleFixedFreelanceContractDayEditRequest({
      cancelRequestId,
      contractDayId,
      customerId,
      subfunctionId,
      contractId,
    });

  goToReview = (jobId: number) => this.candidate.goToFeedback({ jobId });
  openMeetingDetails = (meeting: number) => this.doors.open(interviewDetail, { meeting });
  openReviews = () => this.candidate.goTo(CandidateRoutes.reviews);
  goToPermits = () => this.candidate.goTo(CandidateRoutes.permits);
  goToAvailabilityWeekly = () => this.candidate.goTo(CandidateRoutes.availabilityweekly);
  goToAvailabilityRequest = (id: number) => this.candidate.goToAvailabilityRequest(id);
  goToFlexibleContract = () => this.candidate.goTo(CandidateRoutes.todocontractproposal);

  openTodoOverview = (title: string, todos: Pick<CandidateTodoCollection, 'autobackupTodo'>) =>
    this.candidate.goToToDoOverview({ title, todos });
}
