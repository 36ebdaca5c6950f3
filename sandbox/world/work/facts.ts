import type { ShiftPart } from '#core/common/dates/shift-timing';
import { formatTimeRange } from '#core/common/dates/time-texts';
import { formatEuros } from '#core/common/values/number-texts';
import { NegoStatus } from '#core/common/work/nego-status';
import type { AvailabilityRequest } from '../availability-requests';
import { outlineOf, subfunctionOf, type BlanketApplication, type BlanketContract } from '../blanket-vacancies';
import { fullName } from '../candidate-dossier';
import type { Message } from '../chats';
import type { CompanySubfunction } from '../companies';
import type { Invoice } from '../invoices';
import { termsOf, workedHours, type AutoBackup, type Negotiation } from '../jobs';
import type { Meeting } from '../meetings';
import type { Candidate, Customer, Person } from '../people';
import type { Words } from '../places';

/** What a notification takes from the record that it speaks of. The app knows the screens and their `extradata`. */
export interface Facts {
  /** One of the two is missing where only the other has to do with it. */
  readonly customer?: Customer;
  readonly candidate?: Candidate;
  readonly work?: Words;
  /** yyyy-MM-dd */
  readonly at?: string;
  readonly text?: string;
  readonly screen: string;
  readonly extradata: object;
  readonly hasAnswer?: boolean;
}

const ofShift = (nego: Negotiation) => ({
  customer: nego.job.customer,
  candidate: nego.candidate,
  work: nego.job.subfunction.name,
  at: termsOf(nego).at,
});

const isFreelance = ({ job }: Negotiation) => job.contract === 'Freelance';

// For candidates

export function vacancy(nego: Negotiation): Facts {
  const invite = { vacancyType: isFreelance(nego) ? 'FF' : 'FI', inviteId: nego.id, vacancyId: nego.job.id };
  return { ...ofShift(nego), screen: 'vacancy', extradata: { invite } };
}

export function offer(nego: Negotiation): Facts {
  const extradata = { offer: { contractType: isFreelance(nego) ? 'FF' : 'FI', offerId: nego.id } };
  return { ...ofShift(nego), screen: 'offer', extradata };
}

export function job(nego: Negotiation): Facts {
  // Before the offer a freelancer has no contract to look at.
  if (isFreelance(nego) && !nego.terms) return vacancy(nego);
  const extradata = isFreelance(nego) ? { contractType: 'FF', data: nego.id } : { negotiation: nego.id };
  return { ...ofShift(nego), screen: 'job', extradata };
}

/** What is now otherwise than people were told. */
export interface Change {
  readonly nego: Negotiation;
  readonly text: string;
}

export function changed({ nego, text }: Change): Facts {
  return { ...job(nego), text };
}

export const hoursText = (parts: readonly ShiftPart[]): string =>
  formatTimeRange(Math.min(...parts.map(({ start }) => start)), Math.max(...parts.map(({ stop }) => stop)));

export function siret(candidate: Candidate): Facts {
  return { candidate, screen: 'personalinfo', extradata: {} };
}

/** A good word from a friend. */
export interface Endorsement {
  readonly candidate: Candidate;
  readonly from: Person;
}

export function endorsement({ candidate, from }: Endorsement): Facts {
  return { candidate, text: fullName(from), screen: 'endorsements', extradata: { data: from.id } };
}

/** Somebody who has come by the code of another one. */
export interface Invited {
  readonly by: Person;
  readonly person: Person;
}

export function invited({ by, person }: Invited): Facts {
  const customer = [by, person].find((one) => one.role === 'customer');
  const candidate = [by, person].find((one) => one.role === 'candidate');
  return { customer, candidate, text: customer ? undefined : fullName(person), screen: '', extradata: {} };
}

export function changedHours(nego: Negotiation): Facts {
  const { id } = nego;
  const contractDay = { contractType: 'FF', contractId: id, contractDayId: id };
  const extradata = isFreelance(nego) ? { contractDay } : { negotiation: id };
  const hasAnswer = nego.status !== NegoStatus.ChangeRequest;
  return { ...ofShift(nego), screen: 'shiftchange', extradata, hasAnswer };
}

export function askedToCancel(nego: Negotiation): Facts {
  const hasAnswer = nego.status !== NegoStatus.CancelRequest;
  const common = { ...ofShift(nego), text: nego.cancellation?.reason, hasAnswer };
  return isFreelance(nego)
    ? { ...common, screen: 'job', extradata: { contractType: 'FF', type: 'U', data: nego.id } }
    : { ...common, screen: 'shiftcancel', extradata: { negotiation: nego.id } };
}

export function feedback(nego: Negotiation): Facts {
  return { ...ofShift(nego), screen: 'feedback', extradata: { negotiation: nego.id } };
}

/** The page of the job doesn't tell it. */
export function tip(nego: Negotiation): Facts {
  const text = formatEuros(nego.hire?.tip ?? 0, nego.candidate.language);
  return { ...(isFreelance(nego) ? job(nego) : feedback(nego)), text };
}

export function correctedHours(nego: Negotiation): Facts {
  return { ...feedback(nego), text: hoursText(workedHours(nego).parts) };
}

export function firstJob(nego: Negotiation): Facts {
  return { ...ofShift(nego), screen: 'candidatejobreminder', extradata: { negotiation: nego.id } };
}

export function clocking(nego: Negotiation): Facts {
  return { ...ofShift(nego), screen: 'clockinout', extradata: { data: nego.id } };
}

export function dayToConfirm(nego: Negotiation): Facts {
  return { ...ofShift(nego), screen: 'confirmcontractdays', extradata: { data: nego.id } };
}

/** Freelancers see the invoice, temps the job. */
export function earnings({ id, negotiation }: Invoice): Facts {
  return isFreelance(negotiation)
    ? { ...ofShift(negotiation), screen: 'candidate-freelance-invoice', extradata: { data: id } }
    : job(negotiation);
}

/** What a customer thinks of a candidate's certificate. */
export interface CertificateDenial {
  readonly customer: Customer;
  readonly candidate: Candidate;
  readonly certificate: number;
  readonly reason: string | null;
}

export function deniedCertificate({ customer, candidate, certificate, reason }: CertificateDenial): Facts {
  const text = reason ?? undefined;
  return { customer, candidate, text, screen: 'certificate-denied', extradata: { data: certificate } };
}

export function availabilityRequest({ from, to, request }: AskedForTime): Facts {
  const common = { customer: from, candidate: to, hasAnswer: request.isAnswered ?? false };
  return { ...common, screen: 'AvailabilityRequest', extradata: { data: from.id } };
}

interface AskedForTime {
  readonly from: Customer;
  readonly to: Candidate;
  readonly request: AvailabilityRequest;
}

export function disputedTimesheet(nego: Negotiation): Facts {
  return { ...ofShift(nego), screen: 'disputes', extradata: { data: nego.id } };
}

export function standInWanted({ id, cancelled }: AutoBackup): Facts {
  return { ...ofShift(cancelled), screen: 'autobackup-newcontract-can', extradata: { data: id, autoBackupDayId: id } };
}

// For customers

const jobOf = (nego: Negotiation) =>
  isFreelance(nego) ? { vacancy: { vacancyType: 'FF', vacancyId: nego.job.id } } : { job: nego.job.id };

export function interested(nego: Negotiation): Facts {
  return { ...ofShift(nego), screen: 'interested', extradata: jobOf(nego) };
}

export function offerAnswer(nego: Negotiation): Facts {
  return isFreelance(nego)
    ? { ...ofShift(nego), screen: 'offer', extradata: { contractType: 'FF', data: nego.id } }
    : { ...ofShift(nego), screen: 'jobcandidates', extradata: { job: nego.job.id } };
}

export function changeAnswer(nego: Negotiation): Facts {
  const { id: negotiation, job, shift } = nego;
  // The app shows days of freelance work in the calendar only.
  if (isFreelance(nego))
    return { ...ofShift(nego), screen: 'planning', extradata: { type: 'P', date: termsOf(nego).at } };
  return { ...ofShift(nego), screen: 'planning', extradata: { job: job.id, shift: shift.id, negotiation } };
}

export function jobCancelled(nego: Negotiation): Facts {
  const { reason: text, isSettled: hasAnswer } = nego.cancellation ?? {};
  return { ...ofShift(nego), text, screen: 'jobcanceled', extradata: jobOf(nego), hasAnswer };
}

export function hoursToConfirm(nego: Negotiation): Facts {
  return { ...ofShift(nego), screen: 'feedback', extradata: { negotiation: nego.id } };
}

export function candidateToRate(nego: Negotiation): Facts {
  return { ...ofShift(nego), screen: 'rating', extradata: { negotiation: nego.id } };
}

export function timesheet(nego: Negotiation): Facts {
  return { ...ofShift(nego), screen: 'timesheets', extradata: { data: nego.id } };
}

export function unpaidInvoice({ negotiation }: Invoice): Facts {
  return { ...ofShift(negotiation), screen: 'invoices', extradata: {} };
}

export function standInFound({ id, cancelled, replacement = cancelled }: AutoBackup): Facts {
  return { ...ofShift(replacement), screen: 'autobackup-accepted-cus', extradata: { data: id } };
}

export interface ReadyJobSheet {
  readonly customer: Customer;
  readonly sheet: CompanySubfunction;
}

/** The home asks for the signature. */
export function jobSheet({ customer, sheet }: ReadyJobSheet): Facts {
  return { customer, work: sheet.subfunction.name, screen: 'refreshcustomerhome', extradata: {} };
}

export function standInMissing({ id, cancelled }: AutoBackup): Facts {
  return { ...ofShift(cancelled), screen: 'autobackup-not-found-cus', extradata: { data: id } };
}

// Regular work, for both

function ofApplication({ vacancy, candidate }: BlanketApplication) {
  const { customer, subfunction, from: at } = outlineOf(vacancy);
  return { customer, candidate, work: subfunction.name, at };
}

const ofContract = ({ customer, candidate, work, from }: BlanketContract) => ({
  customer,
  candidate,
  work: subfunctionOf(customer, work).name,
  at: from,
});

/** The app has no screen for regular work as a freelancer. */
export function regularVacancy(application: BlanketApplication): Facts {
  if (application.vacancy.kind !== 'interim') return regularRefusal(application);
  const invite = { vacancyType: 'LB', inviteId: application.id, vacancyId: application.vacancy.id };
  return { ...ofApplication(application), screen: 'vacancy', extradata: { invite } };
}

export function regularApplication(application: BlanketApplication): Facts {
  const extradata = { blanketVacancyId: application.vacancy.id, blanketApplicationId: application.id };
  return { ...ofApplication(application), screen: 'blanketvacancy-isinterested', extradata };
}

export function regularRefusal(application: BlanketApplication): Facts {
  return { ...ofApplication(application), screen: 'vacancies', extradata: {} };
}

export function regularOffer(contract: BlanketContract): Facts {
  return { ...ofContract(contract), screen: 'blanketoffer', extradata: { data: contract.id } };
}

export function regularAnswer(contract: BlanketContract): Facts {
  return { ...ofContract(contract), screen: '', extradata: {} };
}

export function regularEnd(contract: BlanketContract): Facts {
  return { ...regularAnswer(contract), at: contract.to };
}

/** A week of regular work, by one of its days. */
export interface RegularWeek {
  readonly contract: BlanketContract;
  readonly at: string;
}

export function regularWeek({ contract, at }: RegularWeek): Facts {
  return { ...ofContract(contract), at, screen: 'blanketPlanning', extradata: {} };
}

export function weekToPlan({ contract, at }: RegularWeek): Facts {
  return { ...ofContract(contract), at, screen: 'blanketPlanning', extradata: { data: contract.id } };
}

export function weekByRoster({ contract, at: date }: RegularWeek): Facts {
  return { ...ofContract(contract), at: date, screen: 'planning', extradata: { type: 'P', date } };
}

// Interviews and chat, for both

const ofMeeting = ({ job: { customer, subfunction }, candidate, at }: Meeting) => ({
  customer,
  candidate,
  work: subfunction.name,
  at,
});

export function interview(meeting: Meeting): Facts {
  return { ...ofMeeting(meeting), screen: 'meetinginvite', extradata: { data: meeting.id } };
}

export function plannedInterview(meeting: Meeting): Facts {
  return { ...ofMeeting(meeting), screen: 'planning', extradata: { type: 'D', data: meeting.id } };
}

export function declinedInterview(meeting: Meeting): Facts {
  const hasAnswer = meeting.isSettled ?? false;
  return { ...ofMeeting(meeting), screen: 'meetingdeclined', extradata: {}, hasAnswer };
}

export function chat({ customer, candidate, content: text }: Message): Facts {
  return { customer, candidate, text, screen: 'chat', extradata: { customer: customer.id, candidate: candidate.id } };
}
