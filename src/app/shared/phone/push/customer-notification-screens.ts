/*
 * Maps the key of a customer's notification to the function that opens what it is about, through
 * `Doors`, `NavigationManager` or the `AppController`. The functions run inside an injection
 * context set up by their caller in noti-events.ts. That context ends at their first await, so
 * whatever they need is injected before it. A `MissingFact` thrown here tells the caller that
 * nothing was opened, and a push then falls back to the list of notifications. Returning undefined
 * counts as opened, so nothing more happens.
 */
import { inject } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { listOf } from '#core/common/values/values';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { dateTimeToDateString } from '#core/common/dates/dates';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { Doors } from '#core/navigation/doors';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { AppController } from '#core/pages/app-controller';
import { succeed } from '#core/transport/refusal';
import { SharedCustomerFreelanceContractsService } from '#domain/contracts/shared-customer-freelance-contracts-service';
import { InterviewMeetingService } from '#domain/meetings/interview-meeting-service';
import { planWeek } from '#shared/doors/customer/blanket-planning';
import { candidateOfJob, jobCandidates, jobShifts, shiftDetail } from '#shared/doors/customer/job-manage';
import { interviewFeedback } from '#shared/doors/customer/meetings';
import { confirmHours, rateShift, shiftCalendar } from '#shared/doors/customer/shift-manage';
import { identityValidation, jobCancelled, meetingDeclined } from '#shared/doors/customer/todos';
import { conversation } from '#shared/doors/messaging';
import { CustomerAutoBackupFeatureService } from '#shared/work/auto-backup/customer-auto-backup-feature-service';
import {
  findOwnData,
  type NotificationFacts,
  type NotificationScreen,
  type NotificationScreens,
  tellAnswered,
} from './notification-screens';
import { MissingFact } from './push-notification';

/** Freelance work is told as a vacancy. */
function jobOf({ extra }: NotificationFacts) {
  const vacancy = extra.facts('vacancy');
  // With `{ vacancyType: 'FF', vacancyId: 7 }` under `vacancy` this gives `{ jobId: 7, freelance:
  // true }`. For another type the number comes from `job`, which lies beside `vacancy` and not
  // inside it.
  return vacancy.text('vacancyType') === 'FF'
    ? { jobId: vacancy.id('vacancyId'), freelance: true }
    : { jobId: extra.id('job'), freelance: false };
}

const candidatesOfJob: NotificationScreen = (notification) =>
  inject(Doors).open(jobCandidates, { ...jobOf(notification), fromNoti: true });

const searchForStandIn: NotificationScreen = ({ extra }) =>
  inject(NavigationManager).customer.goToAutobackupJobManagement(extra.id('data'));

async function answeredOffer(notification: NotificationFacts): Promise<unknown> {
  // 'FF' goes on to the calendar; another contract type opens the candidates of the job.
  if (notification.extra.text('contractType') !== 'FF') return candidatesOfJob(notification);
  const { customer } = inject(AppController).brxApp;
  const doors = inject(Doors);
  const component = findOwnData(notification);
  // Checked before the customer, so a push without this number leads to the list even while no
  // customer is loaded.
  if (!component) throw new MissingFact('data');
  if (!customer) return undefined;
  const { contractDays } = await firstValueFrom(
    inject(SharedCustomerFreelanceContractsService).getCustomerContractComponentById(customer.id, component),
  );
  // The calendar opens at the first entry of `contractDays`, in the order the service gives them.
  // Without any day it gets no date.
  return doors.show(shiftCalendar, {
    date: contractDays.length ? dateTimeToDateString(contractDays[0].at) : undefined,
  });
}

function shiftsOfJob({ extra }: NotificationFacts): unknown {
  const open = (jobId: number, freelance: boolean) =>
    inject(Doors).open(jobShifts, { jobId, freelance, fromNoti: true });
  // Here `type` decides, not `vacancyType` as in `jobOf`: 'J' takes the number from `job`, 'H'
  // from the vacancy. Another type opens nothing, and the list doesn't come in its place either.
  switch (extra.text('type')) {
    case 'J':
      return open(extra.id('job'), false);
    case 'H':
      return open(extra.facts('vacancy').id('vacancyId'), true);
    default:
      return undefined;
  }
}

/** A company without auto backup is offered it first, also when the cancelled job is settled. */
async function handleJobCanceled(notification: NotificationFacts): Promise<unknown> {
  const doors = inject(Doors);
  const { id, hasAnswer } = notification;
  // An open question with an id goes to the to-do. If it is answered, or has no id, the code goes
  // on to the candidates, so a missing id is no `MissingFact` here.
  if (!hasAnswer && id) return doors.open(jobCancelled, { notificationId: id });
  const job = jobOf(notification);
  // `doors` is injected above because `inject` no longer works after this await. On false nothing
  // opens, neither the candidates nor the list.
  const goesOn = await inject(CustomerAutoBackupFeatureService).goesOn();
  return goesOn ? doors.open(jobCandidates, { ...job, fromNoti: true }) : undefined;
}

/**
 * The answer is looked at before the id, so an answered notification needs none. An unanswered one
 * without an id throws, as the to-do is opened by that number alone.
 */
function declinedMeeting({ id, hasAnswer }: NotificationFacts): unknown {
  if (hasAnswer) return tellAnswered();
  if (!id) throw new MissingFact('id');
  return inject(Doors).open(meetingDeclined, { notificationId: id });
}

function planning({ extra }: NotificationFacts): unknown {
  switch (extra.text('type')) {
    case 'D':
      return openDayOfMeeting(extra.id('data'));
    case 'P':
      return inject(Doors).show(shiftCalendar, { date: extra.text('date') });
    // The order counts: a `contractDay` ends it even if there is a `negotiation` as well, and a
    // `negotiation` goes before `shift`, which is then not read.
    default:
      // The app shows no single day of a freelance contract.
      if (extra.has('contractDay')) return undefined;
      // Others may work the same shift, at other hours.
      return extra.has('negotiation')
        ? inject(Doors).open(candidateOfJob, { job: extra.id('job'), negotiation: extra.id('negotiation') })
        : inject(Doors).open(shiftDetail, { job: extra.id('job'), shiftId: extra.id('shift') });
  }
}

async function openDayOfMeeting(id: number): Promise<void> {
  const doors = inject(Doors);
  const { meetingdetails } = succeed(await inject(InterviewMeetingService).doMeetingDetailsFromDtlId(id));
  // Just the first meeting is used. With an empty list the calendar stays closed, and that still
  // counts as opened.
  const [meeting] = listOf(meetingdetails);
  if (meeting) await doors.show(shiftCalendar, { date: meeting.at });
}

/**
 * Reads the customer anew before the screen opens. `open` runs after an await, where `inject`
 * would throw, so the controller is handed to it. If `getCustomer` fails, `open` isn't reached and
 * the error goes to the caller.
 */
const reloadThen =
  (open: (controller: AppController, notification: NotificationFacts) => unknown): NotificationScreen =>
  async (notification) => {
    const controller = inject(AppController);
    await controller.getCustomer();
    await open(controller, notification);
  };

/** What a customer's notifications open. */
export const customerNotificationScreens: NotificationScreens = {
  interested: candidatesOfJob,
  offer: answeredOffer,
  jobcandidates: candidatesOfJob,
  jobdetail: shiftsOfJob,
  jobcanceled: handleJobCanceled,
  'autobackup-not-found-cus': searchForStandIn,
  'autobackup-accepted-cus': searchForStandIn,
  'blanketvacancy-isinterested': ({ extra }) =>
    inject(NavigationManager).customer.goToBlanketJobCandidates({
      type: 'blanketVacancy',
      blanketVacancy: {
        blanketVacancyId: extra.id('blanketVacancyId'),
        blanketApplicationIds: [extra.id('blanketApplicationId')],
      },
    }),
  blanketPlanning: ({ extra }) => inject(Doors).open(planWeek, { contracts: [{ contractId: extra.id('data') }] }),

  planning,
  feedback: ({ extra }) => inject(Doors).open(confirmHours, { negotiationId: extra.id('negotiation') }),
  rating: ({ extra }) => inject(Doors).open(rateShift, { negotiation: extra.id('negotiation') }),
  identityvalidation: ({ extra }) => inject(Doors).open(identityValidation, { negotiation: extra.id('negotiation') }),
  timesheets: reloadThen(({ navManager }, notification) => {
    // Data of 9 leads to timesheet 9. Without data the list of timesheets will do, so no
    // `MissingFact` is thrown.
    const timesheet = findOwnData(notification);
    return timesheet ? navManager.customer.goToTimesheet(timesheet) : navManager.customer.goToTimesheetList();
  }),
  // Without the `cusinvoices` feature an alert comes in place of the page.
  invoices: () => {
    const controller = inject(AppController);
    return controller.features['cusinvoices']
      ? controller.navManager.customer.goTo(CustomerRoutes.companyinfoinvoices)
      : inject(BrxAlertService).alertOk(controller._('invoice.notabailableyet'));
  },

  meetingdeclined: declinedMeeting,
  meetingfeedback: ({ extra }) => inject(Doors).open(interviewFeedback, { meetingdetailid: extra.id('data') }),
  chat: ({ extra }) =>
    inject(Doors).open(conversation.customer, { customer: extra.id('customer'), candidate: extra.id('candidate') }),
  refreshcustomerhome: reloadThen((controller) => controller.setRoot([CustomerRoutes.home])),
};
