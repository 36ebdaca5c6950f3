import type { Sandbox } from '../../sandbox/sandbox';
import type { Customer } from '../../sandbox/world/people';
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

catalogue('Job management', [
  { name: 'jobs', ...sofie, at: 'customer/job-manage', shows: 'Vismarkt 12, 3000 Leuven' },
  { name: 'forty jobs', as: busyCustomer, at: 'customer/job-manage', shows: 'Jobtage' },
  {
    name: 'one job',
    ...sofie,
    at: 'customer/job-manage/shifts',
    input: (sandbox) => jobOf(sandbox, 'Sofie Claes'),
    shows: 'iedereen komt tegelijk',
  },
  {
    name: 'its candidates',
    ...sofie,
    at: 'customer/job-manage/candidates',
    input: (sandbox) => jobOf(sandbox, 'Sofie Claes'),
    shows: 'Emma',
  },
]);
