import type { Sandbox } from '#sandbox/sandbox';
import { bring } from '#sandbox/world/history';
import type { Negotiation } from '#sandbox/world/jobs';
import type { Customer } from '#sandbox/world/people';
import type { World } from '#sandbox/world/world';
import { NegoStatus } from '#core/common/work/nego-status';
import { catalogue } from './catalogue';

const sofie = { as: 'Sofie Claes' };

/** Forty jobs, and people in every state. */
const busyCustomer = 'An Verhaeghe';

const jobOf = ({ world }: Sandbox, name: string, test: (count: number) => boolean = Boolean) => {
  const customer = world.people.find(({ firstName, lastName }) => `${firstName} ${lastName}` === name) as Customer;
  const jobs = world.jobs.madeBy(customer);
  const people = (id: number) => world.jobs.negotiations.filter(({ job, status }) => job.id === id && status).length;
  return { jobId: jobs.find(({ id, isOpen }) => isOpen && test(people(id)))!.id };
};

const weekend = (world: World) =>
  world.jobs.list.find(({ customer, shifts }) => customer.firstName === 'Sofie' && shifts.length === 2)!;

catalogue('Job management', [
  { name: 'jobs', ...sofie, at: 'customer/job-manage', shows: 'Vismarkt 12, 3000 Leuven' },
  { name: 'forty jobs', as: busyCustomer, at: 'customer/job-manage', shows: 'Jobtage' },
  {
    name: 'one job',
    ...sofie,
    at: 'customer/job-manage/shifts?jobId&freelance',
    input: (sandbox) => jobOf(sandbox, 'Sofie Claes'),
    shows: 'iedereen komt tegelijk',
  },
  {
    name: 'its candidates',
    ...sofie,
    at: 'customer/job-manage/candidates?jobId&freelance',
    input: (sandbox) => jobOf(sandbox, 'Sofie Claes'),
    shows: 'Emma',
  },
  {
    name: 'one shift',
    ...sofie,
    at: 'customer/job-manage/shift-detail?job&shiftId',
    input: (sandbox) => {
      const { jobId } = jobOf(sandbox, 'Sofie Claes');
      return { job: jobId, shiftId: sandbox.world.jobs.list.find(({ id }) => id === jobId)!.shifts[0].id };
    },
    shows: 'iedereen komt tegelijk',
  },
  {
    name: 'jobs for a candidate',
    ...sofie,
    at: 'customer/job-manage/candidate-jobs',
    input: (sandbox) => ({
      candidateId: 1001,
      candidateName: 'Emma',
      forInterview: false,
      jobIds: [jobOf(sandbox, 'Sofie Claes').jobId],
    }),
    shows: 'Eine Schicht',
  },
  {
    name: 'freelancers for a job',
    as: 'Julien Mercier',
    at: 'customer/job-manage/candidates?jobId&freelance',
    input: ({ world }) => {
      const isApplication = ({ job, status }: Negotiation) =>
        job.customer.firstName === 'Julien' && job.contract === 'Freelance' && status === NegoStatus.Interested;
      return { jobId: world.jobs.negotiations.find(isApplication)!.job.id, freelance: true };
    },
    shows: 'Angebot machen',
  },
  {
    name: 'nobody has a job here yet',
    as: 'Bart Segers',
    at: 'customer/job-manage',
    shows: 'Keine offenen Jobs',
  },
  {
    name: 'people in every state',
    ...sofie,
    at: 'customer/job-manage/candidates?jobId&freelance',
    given: ({ world }) => {
      const strangers = world.candidates.filter(({ isExtra, country }) => isExtra && country === 'BE');
      Object.values(NegoStatus).forEach((status, index) => {
        const [first] = bring(world, weekend(world), strangers[index], status);
        if (status === NegoStatus.Interested) first.highlight = 'Elite';
      });
      Object.assign(world.customer(2001).profile, { isFasterInterestedFeedback: true });
    },
    input: ({ world }) => ({ jobId: weekend(world).id }),
    shows: 'Änderung noch nicht bestätigt',
  },
]);
