import { addDays, subHours } from 'date-fns';
import { dateTimeToDateString, parseApiDate } from '#core/common/dates/dates';
import { HireStatus } from '#core/common/work/hire-status';
import { JobType } from '#core/common/work/job-kinds';
import { NegoStatus } from '#core/common/work/nego-status';
import { outlineOf } from '../blanket-vacancies';
import { isDebited, remainderOf, type Invoice } from '../invoices';
import { firstOfEachJob, startOf, stopOf, termsOf } from '../jobs';
import { hoursOfMeeting } from '../meetings';
import type { World } from '../world';
import { letHappen, takeBack } from './changes';
import { isConfirmed, isHired } from './days';
import { rewardInvitations } from './invitations';
import { noticeOf, tell } from './notices';
import { closeRegularVacancy, hiredFor, keepToRosters } from './regular';
import { remind } from './reminders';
import { giveUp } from './stand-ins';
import { move } from './states';

/** Days from the work to the pay. */
const paymentTime = 7;

/** Days until the transfer of a customer arrives who pays once the reminder is there. */
const transferTime = 5;

/** What happens by itself. It is called before each request, so that everybody sees the world as it is by then. */
export function passTime(world: World): void {
  endOffers(world);
  endRegularOffers(world);
  keepToRosters(world);
  endRegularContracts(world);
  closeVacancies(world);
  endQuestions(world);
  closeApplications(world);
  payOut(world);
  collect(world);
  rewardInvitations(world);
  remind(world);
  checkPapers(world);
  for (const search of world.jobs.autoBackups)
    if (search.status === 'Active' && world.jobs.hasBegun(termsOf(search.cancelled))) giveUp(world, search);
}

/** The back office needs two hours for a new job sheet, and for what a freelancer hands in. */
function checkPapers(world: World): void {
  const due = subHours(world.clock.now(), 2);
  for (const customer of world.customers)
    for (const sheet of customer.company.subfunctions) {
      if (sheet.state !== 'P' || !sheet.sentAt || sheet.sentAt > due) continue;
      sheet.state = 'A';
      tell(world, customer, 'CustomerSubfunctionReady', { customer, sheet });
    }
  for (const [candidate, dossier] of world.dossiers.openCandidates) {
    const { siret, siretSentAt } = dossier;
    if (siret?.status !== 'PendingVerification' || !siretSentAt || siretSentAt > due) continue;
    dossier.siret = { ...siret, status: 'Verified', validatedOn: world.clock.now().toISOString() };
    tell(world, candidate, 'CandidateSiretApproved', candidate);
  }
}

/** Who accepted in time has answered: there it is the certificate that nobody has checked. */
function endOffers(world: World): void {
  const now = world.clock.now();
  const late = world.jobs.negotiations.filter(({ answerBy }) => answerBy && answerBy <= now);
  const unanswered = late.filter(({ status }) => status === NegoStatus.Offered);
  const unchecked = late.filter(({ status }) => status === NegoStatus.Frozen);
  move(world, unanswered, NegoStatus.TooLate);
  for (const nego of unanswered) {
    tell(world, nego.candidate, 'OfferExpiredForCandidate', nego);
    tell(world, nego.job.customer, 'OfferExpiredForCustomer', nego);
  }
  move(world, unchecked, NegoStatus.Rejected);
  for (const nego of unchecked) {
    nego.isCertificateUnchecked = true;
    tell(world, nego.candidate, 'CertificateUncheckedCandidate', nego);
    tell(world, nego.job.customer, 'CertificateUncheckedCustomer', nego);
  }
}

function endRegularOffers(world: World): void {
  for (const contract of world.blanketContracts) {
    if (contract.status !== 'Offered' || contract.answerBy > world.clock.now()) continue;
    contract.status = 'TooLate';
    tell(world, contract.candidate, 'BlanketContractOfferExpiredCandidate', contract);
    tell(world, contract.customer, 'BlanketContractOfferExpiredCustomer', contract);
  }
}

/** Regular work that is over needs nobody any more. Somebody may have been hired for longer. */
function closeVacancies(world: World): void {
  for (const vacancy of world.blanketVacancies) {
    const isOver = outlineOf(vacancy).to < world.clock.day() && !hiredFor(vacancy, world).length;
    if (vacancy.isOpen && isOver) closeRegularVacancy(world, vacancy, 'BlanketApplicationExpired');
  }
}

/** After the last day both sides hear that they can agree on more. */
function endRegularContracts(world: World): void {
  for (const contract of world.blanketContracts) {
    const end = addDays(parseApiDate(dateTimeToDateString(contract.to)), 1);
    if (contract.status !== 'Accepted' || end <= world.beganAt || end > world.clock.now()) continue;
    const { candidate, customer } = contract;
    if (!noticeOf(world, 'BlanketContractExpiredCustomer', contract))
      tell(world, customer, 'BlanketContractExpiredCustomer', contract);
    if (!noticeOf(world, 'BlanketContractExpiredCandidate', contract))
      tell(world, candidate, 'BlanketContractExpiredCandidate', contract);
  }
}

/** What nobody has answered by the start is settled: what was agreed before holds, but for job days. */
function endQuestions(world: World): void {
  const { availabilityRequests, clock, jobs } = world;
  for (const nego of jobs.negotiations) {
    const { status } = nego;
    if (status !== NegoStatus.ChangeRequest && status !== NegoStatus.CancelRequest) continue;
    if (![termsOf(nego), nego.change].some((hours) => hours && jobs.hasBegun(hours))) continue;
    if (nego.job.type === JobType.Jobday) {
      letHappen(world, nego);
      continue;
    }
    takeBack(world, nego);
    tell(world, nego.candidate, 'QuestionExpired', nego);
    const name = status === NegoStatus.ChangeRequest ? 'EditShiftUnanswered' : 'CancelShiftUnanswered';
    tell(world, nego.job.customer, name, nego);
  }
  for (const meeting of jobs.meetings) {
    if (meeting.status !== 'I' || startOf(hoursOfMeeting(meeting)) > clock.now()) continue;
    meeting.status = 'T';
    tell(world, meeting.job.customer, 'MeetingInvitationExpired', meeting);
  }
  for (const request of availabilityRequests)
    if (
      request.slots.length &&
      request.slots.every(({ at, from, to }) => jobs.hasBegun({ at, parts: [{ start: from, stop: to }] }))
    )
      request.isAnswered = true;
}

function closeApplications(world: World): void {
  const { jobs } = world;
  const past = jobs.negotiations.filter(
    (nego) => nego.status === NegoStatus.Interested && jobs.hasBegun(termsOf(nego)),
  );
  move(world, past, NegoStatus.AutoClosed);
  for (const nego of firstOfEachJob(past)) tell(world, nego.candidate, 'RejectedExpired', nego);
}

/** A day that was called off late is paid, too: it keeps its letter. */
function payOut(world: World): void {
  const now = world.clock.now();
  for (const invoice of world.invoices) {
    const nego = invoice.negotiation;
    const isWorked = isHired(nego) && isConfirmed(nego);
    if (invoice.sentAt || !(isWorked || nego.status === NegoStatus.CancelledByCustomer)) continue;
    if (addDays(stopOf(termsOf(nego)), paymentTime) > now) continue;
    invoice.sentAt = now;
    if (isWorked) nego.hire.status = HireStatus.Paid;
    tell(world, nego.candidate, 'EarningsSent', invoice);
  }
}

/** Where the customer has allowed it, the bank takes what is due. The others hear when they are late, and pay then. */
function collect(world: World): void {
  const now = world.clock.now();
  for (const invoice of world.invoices) {
    const due = parseApiDate(invoice.due);
    if (!remainderOf(invoice) || due > now) continue;
    const paidAt = isDebited(invoice, world) ? due : addDays(due, transferTime);
    if (paidAt <= now) invoice.paidAt = paidAt;
    else if (isNewlyLate(invoice, world))
      tell(world, invoice.negotiation.job.customer, 'CustomerUnpaidInvoice', invoice);
  }
}

function isNewlyLate(invoice: Invoice, world: World): boolean {
  const late = addDays(parseApiDate(invoice.due), 1);
  const isLate = invoice.kind === 'Invoice' && late > world.beganAt && late <= world.clock.now();
  return isLate && !noticeOf(world, 'CustomerUnpaidInvoice', invoice);
}
