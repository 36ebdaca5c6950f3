import { inject } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { Country } from '#core/common/places/country';
import { addDays, type DateValue, diffInDays, parseApiDate } from '#core/common/dates/dates';
import { mondayOfTheWeek } from '#core/common/dates/weeks';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { Doors } from '#core/navigation/doors';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { AppController } from '#core/pages/app-controller';
import { Refusal, succeed } from '#core/transport/refusal';
import { CandidateCancelRequestService } from '#domain/contracts/candidate-cancel-request-service';
import { SharedCustomerFreelanceContractsService } from '#domain/contracts/shared-customer-freelance-contracts-service';
import { CandJobService } from '#domain/jobs/cand-job-service';
import type { JobDetailNavData } from '#domain/vacancies/job-detail-nav-data';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { clockOut } from '#shared/doors/candidate/clockinout';
import { changedShift, jobReminder } from '#shared/doors/candidate/jobs';
import { interviewDetail } from '#shared/doors/candidate/meetings';
import { conversation } from '#shared/doors/messaging';
import { NoJobFoundModal } from '#shared/work/no-job-found-modal';
import { NotificationController } from '../notification-controller';
import {
  type NotificationFacts,
  type NotificationScreen,
  type NotificationScreens,
  tellAnswered,
} from './notification-screens';
import { Facts } from './push-notification';

type Shortcuts = NavigationManager['candidate'];

const openJob = (target: JobDetailNavData) =>
  inject(NavigationManager).candidate.goToJobDetail({ ...target, originView: 'notification' });

const goTo = (route: CandidateRoutes) => () => inject(NavigationManager).candidate.goTo(route);

/** These screens need the candidate as the server knows them now. */
const reloadThen =
  (open: (candidate: Shortcuts, notification: NotificationFacts) => unknown): NotificationScreen =>
  async (notification) => {
    const controller = inject(AppController);
    await controller.getCandidate();
    await open(controller.navManager.candidate, notification);
  };

function vacancy({ extra }: NotificationFacts): unknown {
  const invite = extra.facts('invite');
  const inviteId = invite.id('inviteId');
  switch (invite.text('vacancyType')) {
    case 'FF':
      return openJob({ type: 'fixedFreelance', inviteId, jobId: invite.id('vacancyId') });
    case 'LB':
      return openJob({ type: 'blanketVacancyViaInvite', inviteId });
    default:
      return openJob({ type: 'fixedVacancy', inviteId });
  }
}

function jobOrOffer({ extra }: NotificationFacts): unknown {
  if (extra.has('offer')) {
    const offer = extra.facts('offer');
    const kind = offer.text('contractType');
    if (kind === 'FI') return openJob({ type: 'fixedContract', negoId: offer.id('offerId') });
    if (kind === 'FF') return openJob({ type: 'fixedFreelanceContract', componentId: offer.id('offerId') });
    return undefined;
  }
  if (!extra.has('contractType')) return openJob({ type: 'fixedContract', negoId: extra.id('negotiation') });
  const id = extra.id('data');
  return extra.text('type') === 'U'
    ? openDayToCancel(id)
    : openJob({ type: 'fixedFreelanceContract', componentId: id });
}

/** The planning on the first of the days that a customer wants to call off. */
async function openDayToCancel(requestId: number): Promise<void> {
  const contracts = inject(SharedCustomerFreelanceContractsService);
  const { candidate } = inject(NavigationManager);
  const request = await firstValueFrom(inject(CandidateCancelRequestService).getCancelRequestById(requestId));
  const [firstDay] = request.contractDayIds;
  if (!firstDay) return;
  const { candidateId, contractId } = request;
  const { day } = await firstValueFrom(
    contracts.getFixedFreelanceContractDayAsCandidate(candidateId, contractId, firstDay),
  );
  await candidate.goToPlanning({ date: day.at.toISOString() });
}

async function changedHours({ extra, hasAnswer }: NotificationFacts): Promise<unknown> {
  const contractDay = extra.facts('contractDay');
  if (contractDay.text('contractType') === 'FF')
    return hasAnswer
      ? inject(BrxAlertService).alertOk(inject(AppController)._('editshift.alreadyseen'))
      : openDayChange(contractDay.id('contractId'), contractDay.id('contractDayId'));
  if (!extra.has('negotiation')) return undefined;
  const negoId = extra.id('negotiation');
  return hasAnswer
    ? offerJobDetail('editshift.alreadyseen', negoId)
    : inject(Doors).open(changedShift, { negoId, deleting: false });
}

async function openDayChange(contractId: number, contractDayId: number): Promise<void> {
  const { candidate, navManager } = inject(AppController);
  const { customerId, subfunctionId } = await firstValueFrom(
    inject(SharedCustomerFreelanceContractsService).getFixedFreelanceContractDayAsCandidate(
      candidate.id,
      contractId,
      contractDayId,
    ),
  );
  await navManager.candidate.goToHandleFixedFreelanceContractDayEditRequest({
    contractId,
    contractDayId,
    customerId,
    subfunctionId,
  });
}

function handleShiftCanceld({ extra, hasAnswer }: NotificationFacts): Promise<unknown> {
  const negoId = extra.id('negotiation');
  return hasAnswer
    ? offerJobDetail('cancelShift.alreadyseen', negoId)
    : inject(Doors).open(changedShift, { negoId, deleting: true });
}

/** It has been answered, and the job is still there to look at. */
async function offerJobDetail(message: string, negoId: number): Promise<void> {
  const controller = inject(AppController);
  const buttons = [
    {
      text: controller._('editshift.alreadyseen.showJobDetail'),
      value: 'showdetail',
      cssClass: 'alert-button-outline',
    },
    controller._('tk.ok'),
  ];
  const { value } = await inject(BrxAlertService).alertP({ message: controller._(message), buttons });
  if (value === 'showdetail')
    await controller.navManager.candidate.goToJobDetail({ type: 'fixedContract', negoId, originView: 'notification' });
}

/** The calendar on the first day of the job that is still to come. */
async function calendar({ own, extra }: NotificationFacts): Promise<unknown> {
  const jobId = own.findId('job') ?? extra.facts('application').findId('vacancyId');
  if (!jobId) return undefined;
  const notifications = inject(NotificationController);
  const days = (await readDays(jobId)).map(parseApiDate).filter((day) => diffInDays(new Date(), day) >= 0);
  return notifications.goToVacaCalendarPage(days.at(0));
}

async function readDays(jobId: number): Promise<readonly DateValue[]> {
  const modals = inject(BrxModalService);
  try {
    const { shifts } = succeed(await inject(CandJobService).getJobDetails(jobId)).jobDetails;
    return shifts.map(({ at }) => at);
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    await modals.modal(NoJobFoundModal);
    return [];
  }
}

function followCustomer({ own, extra }: NotificationFacts): unknown {
  const found = [own.ids('customerIds'), own.ids('link'), extra.ids('data')].find(({ length }) => length);
  return found && inject(NotificationController).goToFollowCustomerPage(found);
}

const rateJob: NotificationScreen = ({ extra }) =>
  inject(NavigationManager).candidate.goToFeedback({ jobId: extra.id('negotiation') });

/** What a candidate's notifications open. */
export const candidateNotificationScreens: NotificationScreens = {
  vacancy,
  groupedvacanciesoverview: ({ extra }) =>
    inject(NotificationController).goToGroupedVacanciesNotificationPage(
      extra.list('invites').flatMap((invite) => new Facts(invite).findId('inviteId') ?? []),
    ),
  'blanket-newvacanciesmore': ({ extra }) =>
    inject(NotificationController).goToGroupedBlanketVacanciesNotificationPage(extra.ids('inviteIds')),
  vacancies: () => inject(NotificationController).goToVacaCalendarPage(new Date()),
  calendar,

  job: jobOrOffer,
  offer: jobOrOffer,
  blanketoffer: ({ extra }) => openJob({ type: 'blanketContract', contractId: extra.id('data') }),
  'autobackup-newcontract-can': ({ extra }) => openJob({ type: 'autoBackupContract', autobackupId: extra.id('data') }),
  shiftchange: changedHours,
  shiftcancel: handleShiftCanceld,
  candidatejobreminder: ({ extra }) => inject(Doors).open(jobReminder, { negotiationId: extra.id('negotiation') }),
  blanketPlanning: () => {
    const monday = mondayOfTheWeek(addDays(new Date(), 7));
    return inject(NavigationManager).candidate.goToPlanning({ date: monday.toISOString() });
  },

  clockinout: ({ extra }) => inject(Doors).open(clockOut, { negotiation: extra.id('data') }),
  confirmcontractdays: reloadThen((candidate) => candidate.goToTimesheetList()),
  disputes: reloadThen((candidate) => candidate.goToTimesheetDisputedList()),
  feedback: rateJob,
  rating: rateJob,
  'candidate-freelance-invoice': reloadThen((candidate, { extra }) =>
    candidate.goToInvoiceDetails({ invoiceId: extra.id('data') }),
  ),

  chat: ({ extra }) =>
    inject(Doors).open(conversation.candidate, { customer: extra.id('customer'), candidate: extra.id('candidate') }),
  meetinginvite: ({ extra }) => inject(Doors).open(interviewDetail, { meeting: extra.id('data') }),
  followcustomer: followCustomer,
  AvailabilityRequest: ({ extra, hasAnswer }) =>
    hasAnswer ? tellAnswered() : inject(NavigationManager).candidate.goToAvailabilityRequest(extra.id('data')),

  'autobackup-settings-can': goTo(CandidateRoutes.lastminutejobs),
  identity: goTo(CandidateRoutes.identity),
  availability: goTo(CandidateRoutes.occupancies),
  personalinfo: () => {
    const { brxApp, navManager } = inject(AppController);
    const isFrench = brxApp.getCurrentCountry() === Country.France;
    return navManager.candidate.goTo(isFrench ? CandidateRoutes.statuteFr : CandidateRoutes.statute);
  },
  endorsements: reloadThen((candidate, { extra }) =>
    candidate.goToQualitiesRecommendation({ endorserId: extra.id('data') }),
  ),
  'certificate-denied': reloadThen((candidate, { extra }) =>
    candidate.goToCertificateDenied({ certificateId: extra.id('data') }),
  ),
  permits: reloadThen((candidate) => candidate.goTo(CandidateRoutes.permits)),
  proofofregistrationeducation: reloadThen((candidate) => candidate.goTo(CandidateRoutes.proofOfRegistrationEducation)),
  refreshcandidatehome: async () => {
    const controller = inject(AppController);
    await controller.getCandidate();
    await controller.setRoot([CandidateRoutes.home]);
  },
};
