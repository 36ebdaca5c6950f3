import { HireStatus } from '../../../src/app/core/common/hire-status';
import { NegoStatus } from '../../../src/app/core/common/nego-status';
import type { CancelledJob, CustomerTodos } from '../../../src/app/domain/jobs/customer-todos';
import type { Call } from '../../call';
import { subfunctionOf, workOf } from '../../world/blanket-vacancies';
import { unreadBy } from '../../world/chats';
import { isAccepted, startOf, type Job, type Negotiation } from '../../world/jobs';
import type { Area } from '../area';
import { fullName } from '../../world/candidate-dossier';
import { ownNegotiations } from './own';

export const customerTodos: Area = {
  gettodolistjobs: (_, call) => todos(call),
  gettododatajobcanceled: ({ notificationId }: { notificationId: number }, call) => ({
    data: ownNegotiations(notificationId, call).map((nego) => toCancelledJob(nego, call)),
  }),
  /** "Y" searches for everybody, "F" among the favourites, "N" not at all. */
  todoresponsejobcanceled: ({ notifications, searchAgain }: Answer, call) => {
    for (const { cancellation, job } of ownNegotiations(notifications, call)) {
      cancellation!.isSettled = true;
      job.isOpen = searchAgain !== 'N';
      if (searchAgain === 'Y') call.world.jobs.invite(job);
    }
  },
};

interface Answer {
  readonly notifications: readonly number[];
  readonly searchAgain: 'Y' | 'F' | 'N';
}

function todos(call: Call): CustomerTodos {
  const { customer, now, world } = call;
  const own = world.jobs.ofCustomer(customer);
  const temps = own.filter(({ job }) => job.contract === 'Interim');
  const meetings = world.jobs.meetings.filter(({ job }) => job.customer === customer);
  const { poolSettings } = world.dossiers.customer(customer.id);
  const toHours = ({ id, job, shift, candidate, hire }: Negotiation) => ({
    negotiation: id,
    hirestatus: hire!.status,
    shift: shift.id,
    jobtype: job.type,
    candidatefirstname: candidate.firstName,
    candidatecallingname: candidate.firstName,
    function: call.say(job.subfunction.name),
    date: shift.at,
  });
  const lists = {
    interested: applications(temps, call).map(({ job, interested }) => ({
      interested,
      job: job.id,
      jobtype: job.type,
      function: call.say(job.subfunction.name),
      startdate: job.shifts[0].at,
      enddate: job.shifts.at(-1)!.at,
    })),
    fixedFreelanceVacancyInterested: applications(
      own.filter(({ job }) => job.contract === 'Freelance'),
      call,
    ).map(({ job, interested }) => ({
      interested,
      vacancyId: job.id,
      subfunctionId: job.subfunction.id,
      from: job.shifts[0].at,
      to: job.shifts.at(-1)!.at,
    })),
    blanketVacancyInterested: world.blanketVacancies
      .filter((vacancy) => vacancy.customer === customer && vacancy.kind === 'interim')
      .flatMap((vacancy) => {
        const { from, to } = workOf(vacancy);
        const applications = vacancy.applications.filter(({ status }) => status === 'Interested');
        return applications.map(({ id }) => ({
          vacancyId: vacancy.id,
          applicationId: id,
          subfunctionName: call.say(subfunctionOf(vacancy).name),
          fromDate: from,
          toDate: to,
        }));
      }),
    feedback: temps
      .filter(
        ({ hire, shift }) =>
          hire?.status === HireStatus.ClockedOut ||
          (hire?.status === HireStatus.GrossBlocked && world.jobs.isOver(shift)),
      )
      .map(toHours),
    ratings: temps
      .filter(({ hire }) => hire?.status === HireStatus.ConfirmedByCustomer && !hire.byCustomer)
      .map(toHours),
    identityvalidation: temps
      .filter((nego) => isAccepted(nego) && startOf(nego.shift) <= now && !world.jobs.isOver(nego.shift))
      .filter(({ hire }) => !hire?.isIdentityValidated)
      .map(({ id, candidate }) => ({
        negotiation: id,
        firstname: candidate.firstName,
        callingname: candidate.firstName,
        lastname: candidate.lastName,
      })),
    jobcanceled: own
      .filter(({ status, cancellation }) => status === NegoStatus.CancelledByCandidate && !cancellation?.isSettled)
      .map((nego) => toCancelledJob(nego, call)),
    meetingdeclined: meetings
      .filter(({ status, isSettled }) => status === 'D' && !isSettled)
      .map(({ id, candidate, job, at, reason = '' }) => ({
        notification: id,
        candidatename: fullName(candidate),
        reason,
        functionname: call.say(job.subfunction.name),
        at,
      })),
    meetingfeedback: meetings
      .filter(({ status, at, start, end }) => status === 'A' && startOf({ at, parts: [{ start, stop: end }] }) <= now)
      .map(({ id, candidate, job, at }) => ({
        meetingdtlid: id,
        candidatename: fullName(candidate),
        functionname: call.say(job.subfunction.name),
        meetingdate: at,
      })),
    commercialagreement: customer.profile['signedcommercialagreement'] === 'N' ? [{}] : [],
    signJobSheet: customer.company.subfunctions
      .filter(({ state, signedOn }) => state === 'A' && !signedOn)
      .map(({ subfunction }) => ({ subfunctionId: subfunction.id, subfunctionName: call.say(subfunction.name) })),
    customerPoolBuilding: poolSettings.proactivePoolBuilding && !poolSettings.acknowledged ? [{}] : [],
  };
  const badge = Object.values(lists).reduce((sum, list) => sum + list.length, 0);
  return { ...lists, badge, chatBadge: unreadBy(customer, world).length };
}

/** How many people wait for an answer, job by job. */
function applications(negotiations: readonly Negotiation[], { world }: Call): { job: Job; interested: number }[] {
  const open = negotiations.filter(
    ({ status, shift }) => status === NegoStatus.Interested && !world.jobs.isOver(shift),
  );
  return [...new Set(open.map(({ job }) => job))].map((job) => ({
    job,
    interested: new Set(open.filter((nego) => nego.job === job).map(({ candidate }) => candidate)).size,
  }));
}

function toCancelledJob({ id, job, shift, candidate, cancellation }: Negotiation, { now }: Call): CancelledJob {
  const hasTime = startOf(shift) > now;
  return {
    notifications: [id],
    job: job.id,
    jobtype: job.type,
    firstname: candidate.firstName,
    description: cancellation?.reason ?? '',
    shifts: [shift.id],
    dates: [shift.at],
    cansearchagain: hasTime,
    cansearchagainfavs: hasTime,
  };
}
