import { roundToNearestMinutes } from 'date-fns';
import { mostPay } from '#core/common/dates/shift-timing';
import { NegoStatus } from '#core/common/work/nego-status';
import { PaidBreakType } from '#core/common/money/paid-break';
import type { CandidateJobDetails, CandidateJobShift } from '#domain/jobs/candidate-job-details';
import { daysOf, isMissed } from '#domain/jobs/job-days';
import { datesOf, getJobKindFlags, isPaidPerHour } from './job-kind';
import type { JobHeaderViewModel, JobStateLines, StateLine } from './job-view-models';

/** What the head of every screen tells of a job, in no state yet. While days can be chosen, it tells of those. */
export function headerOf(job: CandidateJobDetails, chosen: readonly CandidateJobShift[] = []): JobHeaderViewModel {
  const { isJobDay, isVolunteerJob, isAvailabilityJob } = getJobKindFlags(job);
  const shifts = chosen.length ? chosen : daysOf(job);
  const dates = datesOf(shifts);
  const hasDays = dates.length > 1;
  const hasParts = shifts.some(({ parts, hasbreak }) => parts.length > 1 || hasbreak);
  return {
    ...stateLines(undefined, isJobDay),
    title: job.name,
    subTitle: job.commercialname,
    customerId: job.customer,
    customerName: job.customername,
    totalInterested: { isShown: false, peopleLooking: 0 },
    isAbsent: false,
    feedback: { isShown: false, customerFirstName: job.customerfirstname, scores: job.scores },
    showNotInterestedAfterAll: false,
    date: hasDays ? { start: shifts[0].at, end: shifts.at(-1)!.at } : { start: shifts.at(0)?.at ?? job.at },
    dates,
    hasPaidBreak: !hasDays && job.paidbreak !== PaidBreakType.unpaid && hasParts,
    firstShift: { isShown: !isAvailabilityJob && !(hasDays && job.variablehours), shift: shifts[0] },
    hoursPerWeek: { isShown: false },
    wage: {
      isShown: !isVolunteerJob && !isJobDay && !isMissed({ hirestatus: job.hirestatus }),
      amountPerHour: isPaidPerHour(job),
      amount: isPaidPerHour(job)
        ? job.nph || job.gph
        : job.shifts.length > 1
          ? mostPay(shifts, ({ nett }) => nett)
          : job.nett,
    },
    showFollowCustomer: true,
    isVolunteerJob,
    isJobDay,
    isInstantContract: job.isInstantContract,
  };
}

/** The key for an ordinary job and, if it is another one, for a job day. */
const lines = {
  waitingForOffer: [NegoStatus.Interested, 'jobdetail.waitingforoffer', 'jobdetail.waitingforinvitation'],
  rejectedOffer: [NegoStatus.Rejected, 'jobdetail.rejectedbycustomer'],
  offerReceived: [NegoStatus.Offered, 'jobdetail.offerreceived', 'jobdetail.invitationreceived'],
  offerAccepted: [NegoStatus.Accepted, 'jobdetail.acceptedjob', 'jobdetail.acceptedjob.jobday'],
  offerFrozen: [NegoStatus.Frozen, 'jobdetail.frozen'],
  // A job day needs no yes: candidates are only told.
  changeAsked: [NegoStatus.ChangeRequest, 'jobdetail.changeasked', 'home.todo.editshift.jobday'],
  cancelAsked: [NegoStatus.CancelRequest, 'jobdetail.cancelasked', 'jobdetail.cancelledbycustomer'],
  contractCancelled: [NegoStatus.CancelledByCandidate, 'jobdetail.contractcancelled', 'jobdetail.invitationcancelled'],
  contractTooLate: [NegoStatus.TooLate, 'jobdetail.toolate'],
  contractDeclined: [NegoStatus.Declined, 'jobdetail.declinedjob', 'jobdetail.declinedjobday'],
  contractNotInterested: [NegoStatus.NotInterested, 'jobdetail.notinterested'],
} as const satisfies Record<string, readonly [NegoStatus, string, string?]>;

/** Whoever was ill, or had a legal reason, has called it off, too. */
const calledOff = [NegoStatus.CancelledByCandidate, NegoStatus.Ill, NegoStatus.LegallyAbsent];

export function stateLines(status: NegoStatus | undefined, isJobDay: boolean): JobStateLines {
  const line = (name: keyof typeof lines): StateLine => {
    const [own, key, keyOfJobDay = key]: readonly [NegoStatus, string, string?] = lines[name];
    return { isShown: status === own, transKey: isJobDay ? keyOfJobDay : key };
  };
  return {
    waitingForOffer: line('waitingForOffer'),
    rejectedOffer:
      status === NegoStatus.AutoClosed
        ? { isShown: true, transKey: 'jobdetail.closedbycustomer' }
        : line('rejectedOffer'),
    offerReceived: {
      ...line('offerReceived'),
      declineTransKey: isJobDay ? 'jobdetail.declineinvitation' : 'jobdetail.declineoffer',
    },
    offerAccepted: {
      ...line('offerAccepted'),
      config: {
        canCancel: true,
        cancelTransKey: isJobDay ? 'jobdetail.cancelcontract.jobday' : 'jobdetail.cancelcontract',
      },
    },
    offerFrozen: line('offerFrozen'),
    changeAsked: status === NegoStatus.CancelRequest ? line('cancelAsked') : line('changeAsked'),
    contractCancelled:
      status === NegoStatus.CancelledByCustomer
        ? { isShown: true, transKey: 'jobdetail.cancelledbycustomer' }
        : { ...line('contractCancelled'), isShown: calledOff.some((one) => one === status) },
    contractTooLate: line('contractTooLate'),
    contractDeclined: line('contractDeclined'),
    contractNotInterested: line('contractNotInterested'),
  };
}

/** In place of "not chosen": the company did want this person. */
export const uncheckedCertificate = 'jobdetail.certificateunchecked';

/** Until when an offer stands, from the milliseconds that are left. */
export function answerByOf({ status }: CandidateJobDetails, left: number): Date | undefined {
  return status === NegoStatus.Offered && left > 0 ? roundToNearestMinutes(Date.now() + left) : undefined;
}

/** What became of one shift, in a row of its own. */
export function shiftStatusText(
  status: NegoStatus | undefined,
  isJobDay: boolean,
  isSelected = true,
): string | undefined {
  if (status === NegoStatus.Interested) return isSelected ? 'jobdetail.applied' : 'jobdetail.notinterested';
  return Object.values(stateLines(status, isJobDay)).find(({ isShown }) => isShown)?.transKey;
}
