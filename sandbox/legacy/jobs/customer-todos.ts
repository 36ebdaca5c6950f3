import { sum } from '#core/common/values/values';
import { HireStatus } from '#core/common/work/hire-status';
import { NegoStatus } from '#core/common/work/nego-status';
import type { CancelledJob, CustomerTodos } from '#domain/jobs/customer-todos';
import type { Call } from '#sandbox/call';
import { subfunctionOf, workOf } from '#sandbox/world/blanket-vacancies';
import { unreadBy } from '#sandbox/world/chats';
import { byDate, startOf, termsOf, type Negotiation } from '#sandbox/world/jobs';
import { hoursOfMeeting } from '#sandbox/world/meetings';
import { callingNameOf, nameFor } from '#sandbox/world/names';
import { searchAgain } from '#sandbox/world/work/changes';
import { hireStatusOf, isConfirmed, isHired, isUnfinished, type Hired } from '#sandbox/world/work/days';
import { noticeOf } from '#sandbox/world/work/notices';
import { contractsToPlan, isFilled } from '#sandbox/world/work/regular';
import { awaitsApproval } from '#sandbox/world/work/timesheets';
import type { Area } from '../area';

export const customerTodos: Area = {
  gettodolistjobs: (_, call) => todos(call),
  gettododatajobcanceled: ({ notificationId }: { notificationId: number }, call) => ({
    data: cancelled([notificationId], call).map((nego) => toCancelledJob(nego, call)),
  }),
  todoresponsejobcanceled: ({ notifications, searchAgain: whom }: Answer, call) =>
    searchAgain(call.world, cancelled(notifications, call), whom),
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
  const { pool, poolSettings } = world.dossiers.customer(customer.id);
  const hired = temps.filter(isHired);
  const toHours = (nego: Hired) => ({
    negotiation: nego.id,
    hirestatus: hireStatusOf(nego),
    shift: nego.shift.id,
    jobtype: nego.job.type,
    candidatefirstname: nego.candidate.firstName,
    candidatecallingname: callingNameOf(nego.candidate),
    function: call.say(nego.job.subfunction.name),
    date: termsOf(nego).at,
  });
  const lists = {
    interested: applications(temps, call).map(({ job, interested, from, to }) => ({
      interested,
      job: job.id,
      jobtype: job.type,
      function: call.say(job.subfunction.name),
      startdate: from,
      enddate: to,
    })),
    fixedFreelanceVacancyInterested: applications(
      own.filter(({ job }) => job.contract === 'Freelance'),
      call,
    ).map(({ job, ...application }) => ({
      ...application,
      vacancyId: job.id,
      subfunctionId: job.subfunction.id,
    })),
    blanketVacancyInterested: world.blanketVacancies
      .filter((vacancy) => vacancy.customer === customer && vacancy.kind === 'interim' && !isFilled({ vacancy }, world))
      .flatMap((vacancy) => {
        const { from, to } = workOf(vacancy);
        const applications = vacancy.applications.filter(({ status }) => status === 'Interested');
        return applications.map(({ id }) => ({
          vacancyId: vacancy.id,
          applicationId: id,
          subfunctionName: call.say(subfunctionOf(customer, workOf(vacancy)).name),
          fromDate: from,
          toDate: to,
        }));
      }),
    blanketContractSubmitPlanningTodos: contractsToPlan(customer, world).map(({ id, candidate, work }) => ({
      contractId: id,
      candidateId: candidate.id,
      subfunctionName: call.say(subfunctionOf(customer, work).name),
    })),
    customerValidateTimesheets: own
      .filter(isHired)
      .filter(awaitsApproval)
      .map((nego) => ({
        timeRegistrationsId: nego.id,
        candidateName: nameFor(customer, nego.candidate, world),
        subfunctionName: call.say(nego.job.subfunction.name),
        contractDay: termsOf(nego).at,
      })),
    feedback: hired
      .filter(
        (nego) =>
          nego.hire.status === HireStatus.ClockedOut || (isUnfinished(nego) && world.jobs.isOver(termsOf(nego))),
      )
      .map(toHours),
    ratings: hired.filter((nego) => isConfirmed(nego) && !nego.hire.byCustomer).map(toHours),
    identityvalidation: hired
      .filter((nego) => isUnfinished(nego) && !nego.hire.isIdentityValidated)
      .filter((nego) => world.jobs.hasBegun(termsOf(nego)) && !world.jobs.isOver(termsOf(nego)))
      .map(({ id, candidate }) => ({
        negotiation: id,
        firstname: candidate.firstName,
        callingname: callingNameOf(candidate),
        lastname: candidate.lastName,
      })),
    jobcanceled: own
      .filter(({ status, cancellation }) => status === NegoStatus.CancelledByCandidate && !cancellation?.isSettled)
      .map((nego) => toCancelledJob(nego, call)),
    meetingdeclined: meetings
      .filter(({ status, isSettled }) => status === 'D' && !isSettled)
      .map((meeting) => ({
        notification: noticeOf(world, 'MeetingInvitationDeclined', meeting),
        candidatename: nameFor(customer, meeting.candidate, world),
        reason: meeting.reason,
        functionname: call.say(meeting.job.subfunction.name),
        at: meeting.at,
      })),
    meetingfeedback: meetings
      .filter((meeting) => meeting.status === 'A' && startOf(hoursOfMeeting(meeting)) <= now)
      .map(({ id, candidate, job, at }) => ({
        meetingdtlid: id,
        candidatename: nameFor(customer, candidate, world),
        functionname: call.say(job.subfunction.name),
        meetingdate: at,
      })),
    commercialagreement: customer.profile['signedcommercialagreement'] === 'N' ? [{}] : [],
    signJobSheet: customer.company.subfunctions
      .filter(({ state, signedOn }) => state === 'A' && !signedOn)
      .map(({ subfunction }) => ({ subfunctionId: subfunction.id, subfunctionName: call.say(subfunction.name) })),
    // A company begins with one person at most: any other has been added.
    customerPoolBuilding:
      poolSettings.proactivePoolBuilding && !poolSettings.acknowledged && pool.length < 2 ? [{}] : [],
  };
  const badge = sum(Object.values(lists), (list) => list.length);
  return { ...lists, badge, chatBadge: unreadBy(customer, world).length };
}

/** How many people wait for an answer, and for which days, job by job. */
function applications(negotiations: readonly Negotiation[], { world }: Call) {
  const open = negotiations.filter(
    ({ status, shift }) => status === NegoStatus.Interested && !world.jobs.isOver(shift),
  );
  return [...Map.groupBy(byDate(open), ({ job }) => job)].map(([job, own]) => ({
    job,
    interested: new Set(own.map(({ candidate }) => candidate)).size,
    from: termsOf(own[0]).at,
    to: termsOf(own.at(-1)!).at,
  }));
}

/** The asker's own, by the notifications that told of them. */
function cancelled(notifications: readonly number[], { customer, world }: Call): Negotiation[] {
  return world.jobs
    .ofCustomer(customer)
    .filter(({ cancellation }) => cancellation)
    .filter((nego) => notifications.includes(noticeOf(world, 'CustomerJobCanceled', nego)));
}

function toCancelledJob(nego: Negotiation, { now, world }: Call): CancelledJob {
  const { job, shift, candidate, cancellation } = nego;
  const terms = termsOf(nego);
  const hasTime = startOf(terms) > now;
  return {
    notifications: [noticeOf(world, 'CustomerJobCanceled', nego)],
    job: job.id,
    jobtype: job.type,
    contractType: job.contract,
    firstname: candidate.firstName,
    description: cancellation?.reason ?? '',
    shifts: [shift.id],
    dates: [terms.at],
    cansearchagain: hasTime,
    cansearchagainfavs: hasTime,
  };
}
