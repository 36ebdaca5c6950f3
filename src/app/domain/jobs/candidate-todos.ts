import type { JobType } from '#core/common/work/job-kinds';
import type { DateValue } from '#core/common/dates/dates';
import type { ShiftPart } from '#core/common/dates/shift-timing';
import type { AutoBackupInvite } from '../contracts/autobackup-contract-service';
import type { DayToCancel } from '../contracts/candidate-cancel-request-service';
import type { CheckInPossibilities } from './clock-records';

/** Dates of these records are texts of the backend. */
interface Offer {
  readonly negotiation: number;
  readonly customername: string;
  readonly isMultishift: boolean;
  /** Looked up by the list. */
  readonly job?: {
    readonly name: string;
    readonly from: DateValue;
    readonly to: DateValue;
    readonly answerBy?: Date;
  };
}
interface BlanketOffer {
  readonly blanketContractId: number;
  readonly company: string;
  readonly subfunctionName: string;
  readonly fromDate: string;
  readonly toDate: string;
}
interface Feedback {
  readonly negotiation: number;
  readonly customername: string;
  readonly function: string;
  readonly date: string;
}
interface ShiftChange {
  readonly negotiation: number;
  readonly jobtype: JobType;
  readonly function: string;
  readonly at: string;
}
interface Meeting {
  readonly meeting: number;
  readonly type: string;
  readonly subfunctionname: string;
  readonly customername: string;
  readonly date: string;
}
interface ClockIn {
  readonly negotiation: number;
  readonly at: string;
  readonly newparts: readonly ShiftPart[];
  readonly subfunctionname: string;
  readonly commercialname: string;
  /** Seconds since the start, as the home counts them. */
  readonly workedTime?: string;
}
interface ContractProposal {
  readonly negotiation: number;
  readonly at: string;
}
interface AvailabilityRequest {
  readonly customer: number;
  readonly commercialname: string;
}
interface WorkedDay {
  readonly contractId: number;
  readonly contractDayId: number;
  readonly subfunctionName: string;
  readonly customerName: string;
}
interface FreelanceOffer {
  readonly contractId: number;
  readonly contractComponentId: number;
  readonly customerId: number;
  readonly functionId: number;
  readonly startDate: string;
  readonly endDate: string;
  /** Looked up by the list. */
  readonly subfunctionId?: number;
  readonly subfunctionName?: string;
  readonly customerName?: string;
  readonly commercialName?: string | null;
  readonly answerBy?: Date;
}
interface HoursDispute {
  readonly timeRegistrationId: number;
  readonly subfunctionName: string;
  readonly customerName: string;
  readonly at: string;
}
interface FreelanceDayChange {
  readonly contractDayId: number;
  readonly contractId: number;
  readonly customerId: number;
  readonly subfunctionId: number;
  readonly commercialName: string;
  readonly at: string;
  /** Looked up by the list. */
  readonly subfunctionName?: string;
}

/** The answer of "todolist". */
export interface CandidateTodos {
  readonly badge?: number;
  readonly chatBadge: number;
  readonly nondirectjobdayoffers: readonly Offer[];
  readonly nondirectnonjobdayoffers: readonly Offer[];
  readonly directoffers: readonly Offer[];
  readonly nondirectblanketoffers: readonly BlanketOffer[];
  readonly directblanketoffers: readonly BlanketOffer[];
  readonly feedback: readonly Feedback[];
  readonly editshift: readonly ShiftChange[];
  readonly cancelshift: readonly ShiftChange[];
  readonly meetings: readonly Meeting[];
  readonly clockin: readonly ClockIn[];
  readonly clockinout?: CheckInPossibilities | null;
  readonly permit: readonly object[];
  readonly availability: readonly object[];
  /** How many reviews others have written. */
  readonly reviewTypeCount: number;
  readonly appearance: readonly { readonly negotiation: number }[];
  readonly contractProposal: readonly ContractProposal[];
  readonly availabilityRequest?: readonly AvailabilityRequest[];
  readonly confirmWorkedContractDay?: readonly WorkedDay[];
  readonly fixedOffers?: readonly FreelanceOffer[];
  readonly openTimeRegistrationDispute?: readonly HoursDispute[];
  readonly contractDayEditRequests?: readonly FreelanceDayChange[];
}

/** Somebody has fallen out, and the candidate may take over. */
export interface AutoBackupTodo {
  readonly autoBackupContract: AutoBackupInvite;
  readonly jobTitle?: string;
  readonly customerName?: string;
}

export type CandidateTodoCollection = ReturnType<typeof mapCandidateTodoCollection>;

const tag = <Item extends object, Tag extends string>(toDoType: Tag, items: readonly Item[]) =>
  items.map((item) => ({ ...item, toDoType }));

/** One answer settles all days of a request. */
const requestsOf = (days: readonly DayToCancel[]) =>
  days.flatMap((first) => {
    const asked = days.filter(({ cancelRequestId }) => cancelRequestId === first.cancelRequestId);
    return asked[0] === first ? { ...first, days: asked.map(({ at }) => at).sort() } : [];
  });

/** What is left to do, by kind. Each item knows its kind. */
export function mapCandidateTodoCollection(
  answer: CandidateTodos,
  autoBackups: readonly AutoBackupTodo[],
  daysToCancel: readonly DayToCancel[] = [],
) {
  return {
    badge: answer.badge || autoBackups.length,
    chatBadge: answer.chatBadge,
    nonDirectJobdayOffersToDo: tag('nondirectjobdayoffer', answer.nondirectjobdayoffers),
    nonDirectOffersToDo: tag('nondirectoffer', answer.nondirectnonjobdayoffers),
    directOfferToDo: tag('directoffer', answer.directoffers),
    nonDirectBlanketOffersToDo: tag('nondirectblanketoffer', answer.nondirectblanketoffers),
    directBlanketOffersToDo: tag('directblanketoffer', answer.directblanketoffers),
    feedbackToDo: tag('feedback', answer.feedback),
    editshiftToDo: tag('editshift', answer.editshift),
    cancelshiftsToDo: tag('cancelshift', answer.cancelshift),
    meetingsToDo: tag('meeting', answer.meetings),
    clockinToDo: tag('clockin', answer.clockin),
    clockinoutToDo: tag('clockinout', answer.clockinout ? [answer.clockinout] : []),
    permitToDo: tag('permits', answer.permit),
    availabilityToDo: tag('availabilities', answer.availability),
    noReviewsYetTypeCountToDo: tag('noreviewsyettypecount', answer.reviewTypeCount ? [] : [{}]),
    appearanceToDo: tag('appearance', answer.appearance),
    contractProposalToDo: tag('contractproposal', answer.contractProposal),
    availabilityRequestsToDo: tag('availabilityrequests', answer.availabilityRequest ?? []),
    confirmContractDayToDo: tag('confirmContractDay', answer.confirmWorkedContractDay ?? []),
    fixedFreelanceOfferToDo: tag('fixedFreelanceOffer', answer.fixedOffers ?? []),
    openTimeRegistrationDisputeToDo: tag('openTimeRegistrationDispute', answer.openTimeRegistrationDispute ?? []),
    fixedFreelanceContractDayEditRequestToDo: tag(
      'fixedFreelanceContractDayEditRequests',
      answer.contractDayEditRequests ?? [],
    ),
    dayToCancelToDo: tag('dayToCancel', requestsOf(daysToCancel)),
    autobackupTodo: tag('autoBackupTodo', autoBackups),
  };
}
