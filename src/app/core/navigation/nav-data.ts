import type { ApiCard } from '#api/core/models/accounts';
import type { ApiEducation } from '#api/core/models/educations';
import type { CheckedCertificate } from '#domain/documents/candidate-certificates-service';
import type { InformationDocument } from '#domain/jobs/cand-job-service';
import type { CandidateJobDetails } from '#domain/jobs/candidate-job-details';
import type { CandidateTodoCollection } from '#domain/jobs/candidate-todos';
import type { CancelledJob, CustomerTodoCollection } from '#domain/jobs/customer-todos';
import type { Job } from '#domain/jobs/job';
import type { PendingAcceptance } from '#domain/jobs/pending-acceptance';
import type { CandidateEducation } from '#domain/profile/candidates-education-service';
import type { JobDetailNavData } from '#domain/vacancies/job-detail-nav-data';
import { CandidateRoutes } from '../common/app/candidate-routes';
import { CustomerRoutes } from '../common/app/customer-routes';
import type { Side } from '../common/app/navigation-kinds';
import type { NegoStatus } from '../common/work/nego-status';
import type { Candidate } from '../models/candidate';

/**
 * What the screens take that `NavigationManager` opens, by address. Only types of it: that is why this file may name
 * things of the floors below.
 */
export interface NavData {
  [CustomerRoutes.toDoOverview]: { readonly title: string; readonly todos: Partial<CustomerTodoCollection> };
  [CustomerRoutes.todoJobCanceled]: { readonly toDoData: CancelledJob } | { readonly notificationId: number };
  [CustomerRoutes.jobcandidates]: JobCandidatesNavData;
  [CustomerRoutes.editJob]: { readonly jobId: number };
  [CustomerRoutes.blanketvacancydetail]:
    | {
        readonly type: 'vacancy';
        readonly vacancyId: number;
        /** Only for freelancers. */
        readonly vacancyType?: 'BlanketStableFreelance' | 'BlanketUnstableFreelance';
      }
    | { readonly type: 'contract'; readonly contractId: number };
  [CustomerRoutes.blanketjobcandidates]: BlanketJobCandidatesNavData;
  [CustomerRoutes.blanketsendcontractfromapplication]: BlanketOffer & { readonly blanketApplicationId: number };
  [CustomerRoutes.blanketresendcontract]: BlanketOffer & { readonly blanketContractId: number };
  [CustomerRoutes.broadcastchat]: {
    readonly selectedCandidateIds: readonly number[];
    readonly allCandidateIds: readonly number[];
  };
  [CustomerRoutes.candidatedetail]: CandidateDetailNavData;
  [CustomerRoutes.candidatedetailqualitiesreviews]: { readonly candidate: Candidate };
  [CustomerRoutes.candidatedetailEducationsList]: { readonly educations: readonly CandidateEducation[] };
  [CustomerRoutes.candidatedetailCertificatesList]: {
    readonly certificates: readonly (CheckedCertificate & { readonly name: string })[];
  };
  [CustomerRoutes.confirmTimesheet]: { readonly id: number };
  [CustomerRoutes.editTimesheetHours]: { readonly timesheetId: number };
  [CustomerRoutes.timesheetCandidateReview]: { readonly timesheetId: number };

  [CandidateRoutes.toDoOverview]: {
    readonly title: string;
    readonly todos: Pick<CandidateTodoCollection, 'autobackupTodo'>;
  };
  [CandidateRoutes.jobdetails]: JobDetailNavData;
  [CandidateRoutes.jobshifts]: {
    readonly job: CandidateJobDetails;
    /** For a job that the candidate was invited to and has not answered. */
    readonly inviteId?: number;
    readonly negoStatus?: NegoStatus;
    readonly isVacaAsOffer: boolean;
    readonly instantContract: boolean;
  };
  [CandidateRoutes.viewinformationdoc]: PendingAcceptance;
  /** Once it has been read. */
  [CandidateRoutes.acceptinformationdoc]: PendingAcceptance & { readonly infoDoc: InformationDocument };
  [CandidateRoutes.handleFixedFreelanceContractDayEditRequest]: ContractDay & {
    readonly customerId: number;
    readonly subfunctionId: number;
    /** The customer wants to call the day off. */
    readonly cancelRequestId?: number;
  };
  [CandidateRoutes.vacancies]: {
    readonly type: 'view';
    readonly data: { readonly forceView: 'calendar'; readonly initialDate?: Date };
  };
  [CandidateRoutes.groupedBlanketVacanciesOverview]: { readonly inviteIds: readonly number[] };
  [CandidateRoutes.followcustomer]: {
    readonly type: 'ids';
    readonly data: { readonly customerIds: readonly number[] };
  };
  [CandidateRoutes.invitepool]: {
    readonly inviteCode: string;
    readonly customerName?: string;
    /** On paper, by a code to scan or by a link. */
    readonly origin?: string;
  };
  [CandidateRoutes.interviewcalendar]: { readonly type: 'job'; readonly data: { readonly jobId: number } };
  [CandidateRoutes.meetingcancel]: { readonly type: 'meeting'; readonly data: { readonly meetingId: number } };
  [CandidateRoutes.feedback]: { readonly jobId: number };
  [CandidateRoutes.educationAndSkillEducation]: { readonly candidate: Candidate };
  [CandidateRoutes.educationAndSkillEducationEdit]: {
    readonly candidate: Candidate;
    /** Absent for a new one. */
    readonly education?: ApiEducation;
  };
  [CandidateRoutes.educationAndSkillSoftSkillsChoose]: { readonly traits: readonly number[] };
  [CandidateRoutes.educationAndSkillEndorsementNotification]: { readonly endorserId: number };
  [CandidateRoutes.educationAndSkillCertificateDeniedNotification]: { readonly certificateId: number };
  /** The address with which somebody has yet to sign in. */
  [CandidateRoutes.welcome]: { readonly auth0Email?: string };
  [CandidateRoutes.referralEndorsement]: { readonly id: number };
  /** Whom the candidate has just endorsed. */
  [CandidateRoutes.referralSuccess]: { readonly candidate: ApiCard };
  [CandidateRoutes.invoiceDetails]: { readonly id: number; readonly invoice?: { readonly invoiceId: number } };
  [CandidateRoutes.confirmTimesheetDetail]: ContractDay;
  [CandidateRoutes.editTimesheet]: ContractDay;
  [CandidateRoutes.timesheetExpense]: ContractDay;
  [CandidateRoutes.disputedTimesheetDetail]: { readonly timesheetId: number };
  [CandidateRoutes.disputedTimesheetEditHours]: { readonly timesheetId: number };
}

/** The numbers, words and flags of it that stand in the address, too. There a reload finds them. */
export const namedInput: { readonly [Route in keyof NavData]?: readonly string[] } = {
  [CustomerRoutes.todoJobCanceled]: ['notificationId'],
  [CustomerRoutes.editJob]: ['jobId'],
  [CandidateRoutes.jobdetails]: [
    'type',
    'jobId',
    'inviteId',
    'vacancyId',
    'applicationId',
    'componentId',
    'negoId',
    'contractId',
    'autobackupId',
    'date',
  ],
  [CandidateRoutes.handleFixedFreelanceContractDayEditRequest]: [
    'contractId',
    'contractDayId',
    'customerId',
    'subfunctionId',
    'cancelRequestId',
  ],
  [CandidateRoutes.invitepool]: ['inviteCode', 'origin'],
  [CandidateRoutes.feedback]: ['jobId'],
  [CandidateRoutes.educationAndSkillEndorsementNotification]: ['endorserId'],
  [CandidateRoutes.educationAndSkillCertificateDeniedNotification]: ['certificateId'],
};

interface JobCandidatesNavData {
  readonly jobId: number;
  readonly freelance?: boolean;
  readonly checkInterested?: boolean;
  readonly side?: Side;
  readonly fromPlanning?: boolean;
  readonly fromHome?: boolean;
  readonly fromChat?: boolean;
  readonly fromNoti?: boolean;
  /** The kind of job that a link names. */
  readonly type?: string;
}

type BlanketJobCandidatesNavData =
  | {
      readonly type: 'blanketVacancy';
      readonly blanketVacancy: {
        readonly blanketVacancyId: number;
        readonly blanketApplicationIds?: readonly number[];
      };
      readonly blanketContractIds?: readonly number[];
    }
  | { readonly type: 'blanketContracts'; readonly blanketContractIds: readonly number[] };

interface BlanketOffer {
  readonly candidateId: number;
  readonly startDate: Date;
  readonly endDate: Date;
  readonly customerSubfunctionName: string;
}

export interface CandidateDetailNavData {
  readonly candidate: Candidate;
  readonly job?: Job;
  readonly type?: 'blanketApplication' | 'blanketContract' | 'fixedApplication';
  readonly blanketApplication?: { readonly id: number; readonly status: string };
  readonly freelance?: boolean;
  readonly isFromPeople?: boolean;
  readonly isfromplanning?: boolean;
  readonly isfromchatdtl?: boolean;
  readonly isPlannedMeeting?: boolean;
  /** The day of the calendar from which the customer comes, as yyyy-MM-dd. */
  readonly day?: string;
}

/** The same in the address, which outlives a reload. */
export interface CandidatePlace extends Pick<
  CandidateDetailNavData,
  'type' | 'freelance' | 'isFromPeople' | 'isfromplanning' | 'day'
> {
  readonly candidateId: number;
  readonly jobId?: number;
  readonly negotiationId?: number;
  readonly meetingId?: number;
  readonly applicationId?: number;
  readonly componentId?: number;
}

interface ContractDay {
  readonly contractId: number;
  readonly contractDayId: number;
}
