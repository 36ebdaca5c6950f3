import { inject, Injectable } from '@angular/core';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { getDaySlashMonthFrom } from '#core/common/dates/dates';
import { Doors } from '#core/navigation/doors';
import { BaseController } from '#core/pages/base-controller';
import { CustJobService } from '#domain/jobs/cust-job-service';
import type { CancelledJob, CustomerTodoCollection } from '#domain/jobs/customer-todos';
import type { DeclinedInterview } from '#domain/meetings/meeting-records';
import { MeetingService } from '#domain/meetings/meeting-service';
import { jobCandidates, type OpenedJob } from '#shared/doors/customer/job-manage';
import { confirmHours, endJobDay, rateShift } from '#shared/doors/customer/shift-manage';
import { commercialAgreement, identityValidation, jobCancelled, meetingDeclined } from '#shared/doors/customer/todos';
import { CustomerMeetingsController } from './customer-meetings-controller';

type Todo<Kind extends Exclude<keyof CustomerTodoCollection, 'badge' | 'chatBadge'>> =
  CustomerTodoCollection[Kind][number];

/** Leads from each thing to do to the screen that settles it, and carries the customer's answers. */
@Injectable({ providedIn: 'root' })
export class CustomerTodoController extends BaseController {
  readonly jService = inject(CustJobService);
  readonly mService = inject(MeetingService);
  private readonly doors = inject(Doors);
  private readonly meetingsController = inject(CustomerMeetingsController);

  readonly getDaySlashMonthFrom = getDaySlashMonthFrom;

  openHomeScreen(): Promise<void> {
    return this.setRoot([CustomerRoutes.home]);
  }

  openReferralScreen(): Promise<boolean> {
    return this.navManager.customer.goTo(CustomerRoutes.referral);
  }

  openJobCanceledScreenFromToDo = (toDoData: Todo<'jobscanceled'>) => this.doors.open(jobCancelled, { toDoData });
  openJobCanceledScreenFromNoti = (notificationId: number) =>
    this.navManager.customer.goToJobCanceledTODO({ notificationId });
  openMeetingDeclinedScreenFromToDo = ({ notification }: Todo<'meetingdeclined'>) =>
    this.openMeetingDeclinedScreenFromNoti(notification);
  openMeetingDeclinedScreenFromNoti = (notificationId: number) => this.doors.open(meetingDeclined, { notificationId });
  goToCommercialagreement = () => this.doors.open(commercialAgreement);
  goToIdentityValidation = (negotiation: number) => this.doors.open(identityValidation, { negotiation });

  goToConfirmHours = (negotiationId: number) => this.doors.open(confirmHours, { negotiationId, fromHome: true });
  goToEndJobDay = ({ date, shift }: Todo<'jobdayfeedback'>) =>
    this.doors.open(endJobDay, { date, shift, fromHome: true });
  goToRatings = (negotiation: number) => this.doors.open(rateShift, { negotiation });
  goToShiftCandidates = (jobId: number) => this.showJobCandidates({ jobId, freelance: false, fromHome: true });
  showJobCandidates = (job: OpenedJob) => this.doors.open(jobCandidates, job);
  goTodoMeetingFeedback = ({ meetingdtlid }: Todo<'meetingfeedback'>) =>
    this.meetingsController.gotoMeetingFeedback(meetingdtlid);

  getToDoDataJobCanceledForId(notificationId: number) {
    return this.jService.getToDoDataJobCanceledForId(notificationId);
  }

  sendTodoResponseJobCanceled(todo: CancelledJob, searchAgain: 'Y' | 'F' | 'N') {
    return this.jService.sendTodoResponseJobCanceled(todo, searchAgain);
  }

  getTodoDataMeetingDeclined(notification: number) {
    return this.mService.doTodoDataMeetingCancelled(notification);
  }

  getMeetingDtlFromDtlId(meetingdetailid: number) {
    return this.mService.doMeetingDetailsFromDtlId(meetingdetailid);
  }

  sendTodoResponseMeetingDecline(meetingdetail: DeclinedInterview, action: 'P' | 'R') {
    return this.mService.sendTodoResponseMeetingDeclined(meetingdetail, action);
  }

  getCommercialAgreement() {
    return this.customerService.getCommercialAgreement();
  }

  getInvitedCustomers() {
    return this.customerService.getInvitedCustomers();
  }
}
