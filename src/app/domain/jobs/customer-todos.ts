import type { HireStatus } from '#core/common/work/hire-status';
import { JobType } from '#core/common/work/job-kinds';
import type { ValueOf } from '#core/common/values/value-of';

export const CustomerTodoType = {
  blanketVacancyInterested: 'blanketVacancyInterested',
  commercialagreement: 'commercialagreement',
  feedback: 'feedback',
  /** Hours that need a cost centre can't be confirmed here. */
  feedbackCostCenter: 'feedbackCostCenter',
  jobdayfeedback: 'jobdayfeedback',
  identityvalidation: 'identityvalidation',
  interested: 'interested',
  jobcanceled: 'jobcanceled',
  meetingdeclined: 'meetingdeclined',
  meetingfeedback: 'meetingfeedback',
  rating: 'rating',
  signjobsheet: 'signjobsheet',
  submitWeeklyBlanketPlanning: 'submitWeeklyBlanketPlanning',
  customerValidateTimesheets: 'customerValidateTimesheets',
  fixedFreelanceVacancyInterested: 'fixedFreelanceVacancyInterested',
  customerPoolBuildingTodo: 'customerPoolBuildingTodo',
} as const;
export type CustomerTodoType = ValueOf<typeof CustomerTodoType>;

/** Dates of these records are texts of the backend. */
interface BlanketApplication {
  readonly vacancyId: number;
  readonly applicationId: number;
  readonly subfunctionName: string;
  readonly fromDate: string;
  readonly toDate: string;
}
interface WorkedShift {
  readonly negotiation: number;
  readonly hirestatus: HireStatus;
  readonly shift: number;
  readonly jobtype: JobType;
  readonly candidatefirstname: string;
  readonly candidatecallingname: string;
  readonly function: string;
  readonly date: string;
}
interface Identity {
  readonly negotiation: number;
  readonly firstname: string;
  readonly callingname: string;
  readonly lastname: string;
}
interface Applications {
  /** How many people applied. */
  readonly interested: number;
  readonly job: number;
  readonly jobtype: JobType;
  readonly function: string;
  readonly startdate: string;
  readonly enddate: string;
}
/** A candidate who can't come. */
export interface CancelledJob {
  readonly notifications: readonly number[];
  readonly job: number;
  readonly jobtype: JobType;
  readonly contractType?: 'Interim' | 'Freelance';
  readonly firstname: string;
  readonly description: string;
  readonly shifts: readonly number[];
  readonly dates: readonly string[];
  readonly cansearchagain: boolean;
  readonly cansearchagainfavs: boolean;
}
interface DeclinedMeeting {
  readonly notification: number;
  readonly candidatename: string;
  readonly reason?: string | null;
  readonly functionname: string;
  readonly at: string;
}
interface MeetingFeedback {
  readonly meetingdtlid: number;
  readonly candidatename: string;
  readonly functionname: string;
  readonly meetingdate: string;
}
interface JobSheet {
  readonly subfunctionId: number;
  readonly subfunctionName: string;
}
interface WeeklyPlanning {
  readonly contractId: number;
  readonly candidateId: number;
  readonly subfunctionName: string;
}
interface Timesheet {
  readonly timeRegistrationsId: number;
  readonly candidateName: string;
  readonly subfunctionName: string;
  readonly contractDay: string;
}
interface FreelanceApplications {
  readonly interested: number;
  readonly vacancyId: number;
  readonly subfunctionId: number;
  readonly from: string;
  readonly to: string;
}

/** The answer of "gettodolistjobs". */
export interface CustomerTodos {
  readonly badge: number;
  readonly chatBadge: number;
  readonly blanketVacancyInterested?: readonly BlanketApplication[];
  readonly commercialagreement?: readonly object[];
  readonly feedback?: readonly WorkedShift[];
  readonly identityvalidation?: readonly Identity[];
  readonly interested?: readonly Applications[];
  readonly jobcanceled?: readonly CancelledJob[];
  readonly meetingdeclined?: readonly DeclinedMeeting[];
  readonly meetingfeedback?: readonly MeetingFeedback[];
  readonly ratings?: readonly WorkedShift[];
  readonly signJobSheet?: readonly JobSheet[];
  readonly blanketContractSubmitPlanningTodos?: readonly WeeklyPlanning[];
  readonly customerValidateTimesheets?: readonly Timesheet[];
  readonly fixedFreelanceVacancyInterested?: readonly FreelanceApplications[];
  readonly customerPoolBuilding: readonly object[];
}

export type CustomerTodoCollection = ReturnType<typeof mapCustomerTodoCollection>;

const tag = <Item extends object, Tag extends CustomerTodoType>(todoType: Tag, items: readonly Item[] = []) =>
  items.map((item) => ({ ...item, todoType }));

const isJobDay = ({ jobtype }: { readonly jobtype: JobType }) => jobtype === JobType.Jobday;
const isNoJobDay = (item: { readonly jobtype: JobType }) => !isJobDay(item);

/** What is left to do, by kind. Only the pool's list must be there. */
export function mapCustomerTodoCollection(answer: CustomerTodos, useCostCenters: boolean) {
  return {
    badge: answer.badge,
    chatBadge: answer.chatBadge,
    blanketVacancyInterested: tag(CustomerTodoType.blanketVacancyInterested, answer.blanketVacancyInterested),
    commercialagreement: tag(CustomerTodoType.commercialagreement, answer.commercialagreement),
    feedback: tag(
      useCostCenters ? CustomerTodoType.feedbackCostCenter : CustomerTodoType.feedback,
      answer.feedback?.filter(isNoJobDay),
    ),
    jobdayfeedback: tag(CustomerTodoType.jobdayfeedback, answer.feedback?.filter(isJobDay)),
    identityvalidation: tag(CustomerTodoType.identityvalidation, answer.identityvalidation),
    interested: tag(CustomerTodoType.interested, answer.interested),
    jobscanceled: tag(CustomerTodoType.jobcanceled, answer.jobcanceled?.filter(isNoJobDay)),
    jobdaycancelled: tag(CustomerTodoType.jobcanceled, answer.jobcanceled?.filter(isJobDay)),
    meetingdeclined: tag(CustomerTodoType.meetingdeclined, answer.meetingdeclined),
    meetingfeedback: tag(CustomerTodoType.meetingfeedback, answer.meetingfeedback),
    ratings: tag(CustomerTodoType.rating, answer.ratings),
    signJobSheet: tag(CustomerTodoType.signjobsheet, answer.signJobSheet),
    blanketContractSubmitPlanningTodos: tag(
      CustomerTodoType.submitWeeklyBlanketPlanning,
      answer.blanketContractSubmitPlanningTodos,
    ),
    customerValidateTimesheets: tag(CustomerTodoType.customerValidateTimesheets, answer.customerValidateTimesheets),
    fixedFreelanceVacancyInterested: tag(
      CustomerTodoType.fixedFreelanceVacancyInterested,
      answer.fixedFreelanceVacancyInterested,
    ),
    customerPoolBuilding: answer.customerPoolBuilding.map((item) => ({
      ...item,
      todoType: CustomerTodoType.customerPoolBuildingTodo,
    })),
  };
}
