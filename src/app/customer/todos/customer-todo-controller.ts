import { inject, Injectable } from '@angular/core';
import { firstValueFrom, map } from 'rxjs';
import { CustomerRoutes } from '../../core/common/customer-routes';
import { getDaySlashMonthFrom } from '../../core/common/dates';
import { BaseController } from '../../core/pages/base-controller';
import { CustJobService } from '../../domain/jobs/cust-job-service';
import type { CustomerTodoCollection } from '../../domain/jobs/customer-todos';
import type { DeclinedInterview } from '../../domain/meetings/meeting-records';
import { MeetingService } from '../../domain/meetings/meeting-service';
import { CustomerAutoBackupFeatureService } from '../../shared/work/auto-backup/customer-auto-backup-feature-service';
import { CustomerMeetingsController } from '../meetings/customer-meetings-controller';

type Todo<Kind extends keyof CustomerTodoCollection> = CustomerTodoCollection[Kind] extends readonly (infer Item)[]
  ? Item
  : never;

const todos = 'customer/todos';

/** Leads from each thing to do to the screen that settles it, and carries the customer's answers. */
@Injectable({ providedIn: 'root' })
export class CustomerTodoController extends BaseController {
  readonly jService = inject(CustJobService);
  readonly mService = inject(MeetingService);
  private readonly customerAutoBackupFeatureService = inject(CustomerAutoBackupFeatureService);
  private readonly meetingsController = inject(CustomerMeetingsController);

  readonly getDaySlashMonthFrom = getDaySlashMonthFrom;

  openHomeScreen(): Promise<void> {
    return this.setRoot([CustomerRoutes.home]);
  }

  openReferralScreen(): Promise<boolean> {
    return this.navManager.customer.goTo(CustomerRoutes.referral);
  }

  /** Whoever has no auto backup yet is offered it first, and may go back from there. */
  async openJobCanceledScreenFromToDo(toDoData: Todo<'jobscanceled' | 'jobdaycancelled'>): Promise<void> {
    const goesOn$ = this.customerAutoBackupFeatureService.handleAutoBackupFeatureModal().pipe(map(() => true));
    if (await firstValueFrom(goesOn$, { defaultValue: false }))
      await this.navigate([todos, 'job-cancelled'], { state: { toDoData } });
  }

  openJobCanceledScreenFromNoti(notificationId: number): Promise<boolean> {
    return this.navigate([todos, 'job-cancelled'], { state: { notificationId } });
  }

  openMeetingDeclinedScreenFromToDo(toDoData: Todo<'meetingdeclined'>): Promise<boolean> {
    return this.navigate([todos, 'meeting-declined'], { state: { toDoData } });
  }

  openMeetingDeclinedScreenFromNoti(notificationId: number): Promise<boolean> {
    return this.navigate([todos, 'meeting-declined'], { state: { notificationId } });
  }

  goToCommercialagreement(todoData: Todo<'commercialagreement'>): Promise<boolean> {
    return this.navigate([todos, 'commercialagreement'], { state: { todoData } });
  }

  goToIdentityValidation(negotiation: number): Promise<boolean> {
    return this.navigate([todos, 'identity-validation'], { state: { negotiation } });
  }

  goToConfirmHours(negotiationId: number): Promise<boolean> {
    return this.navigate([CustomerRoutes.shiftmanage, 'confirm-hours'], { state: { negotiationId, fromHome: true } });
  }

  goToEndJobDay(todo: Todo<'jobdayfeedback'>): Promise<boolean> {
    return this.navigate([CustomerRoutes.shiftmanage, 'end-jobday'], { state: { todo, fromHome: true } });
  }

  goToRatings(negotiation: number): Promise<boolean> {
    return this.navigate([CustomerRoutes.shiftmanage, 'rating'], { state: { negotiation } });
  }

  goToShiftCandidates(jobId: number): Promise<boolean> {
    return this.showJobCandidates({ jobId, fromHome: true });
  }

  showJobCandidates(state: { readonly jobId: number; readonly [origin: string]: unknown }): Promise<boolean> {
    return this.navigate([CustomerRoutes.jobcandidates], { state });
  }

  goTodoMeetingFeedback({ meetingdtlid }: Todo<'meetingfeedback'>): Promise<void> {
    return this.meetingsController.gotoMeetingFeedback(meetingdtlid);
  }

  getToDoDataJobCanceledForId(notificationId: number) {
    return this.jService.getToDoDataJobCanceledForId(notificationId);
  }

  sendTodoResponseJobCanceled(shiftIds: readonly number[], notifications: readonly number[], searchAgain: string) {
    return this.jService.sendTodoResponseJobCanceled(shiftIds, notifications, searchAgain);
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
