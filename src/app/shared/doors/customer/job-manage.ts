import { CustomerRoutes } from '#core/common/app/customer-routes';
import type { Candidate } from '#core/models/candidate';
import type { Shift } from '#core/models/shift';
import { Door } from '#core/navigation/door';
import type { NavData } from '#core/navigation/nav-data';

/** The job stands in the address, so that people find it again after a reload. */
const ofJob = '?jobId&freelance';
/** The number alone doesn't tell where to read the job. */
export type OpenedJob = NavData[typeof CustomerRoutes.jobcandidates] & { readonly freelance: boolean };
export const jobCandidates = new Door<OpenedJob>(CustomerRoutes.jobcandidates + ofJob);
export const jobShifts = new Door<Omit<OpenedJob, 'checkInterested' | 'type'>>(`customer/job-manage/shifts${ofJob}`);
export const shiftDetail = new Door<{ readonly job: number; readonly shiftId: number }>(
  'customer/job-manage/shift-detail?job&shiftId',
);
/** The jobs for which a candidate can get an offer or an interview. */
export const jobsOfCandidate = new Door<{
  readonly candidateId: number;
  readonly candidateName: string;
  readonly jobIds: readonly number[];
  /** Those of them that are freelance work. */
  readonly freelanceIds: readonly number[];
  readonly forInterview: boolean;
}>('customer/job-manage/candidate-jobs?candidateId&candidateName&jobIds&freelanceIds&forInterview');
/** Loads a candidate as seen from a job or an interview, and shows them. */
export const candidateOfJob = new Door<
  { readonly negotiation: number; readonly job: number } | { readonly meetingDetail: number }
>('customer/job-manage/candidate');
/** Asks, and makes an expired offer once more. */
export const resendOffer = new Door<{
  readonly ids: readonly number[];
  readonly candidate: Candidate;
  readonly isFreelance: boolean;
  readonly shifts: readonly Shift[];
}>('customer/job-manage/resend-offer');
