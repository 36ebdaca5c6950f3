import type { Sandbox } from '#sandbox/sandbox';
import { cancel } from '#sandbox/world/work/changes';
import { NegoStatus } from '#core/common/work/nego-status';
import { catalogue } from './catalogue';

const sofie = { as: 'Sofie Claes' };

const workOfSofie = ({ world, clock }: Sandbox, day = 1) =>
  world.jobs.negotiations.find(
    ({ job, status, shift }) =>
      job.customer.firstName === 'Sofie' && status === NegoStatus.Accepted && shift.at === clock.day(day),
  )!;

catalogue('Customer to-dos', [
  {
    name: 'to-dos of a kind',
    ...sofie,
    at: 'customer/home',
    tap: [/Stunden bestätigen \(\d+\)/],
    shows: 'Stunden von Emma',
  },
  {
    name: 'agreement',
    ...sofie,
    at: 'customer/todos/commercialagreement',
    given: ({ world }) => Object.assign(world.customer(2001).profile, { signedcommercialagreement: 'N' }),
    shows: 'Ich habe die Vereinbarung gelesen',
  },
  {
    name: 'identity',
    ...sofie,
    at: 'customer/todos/identity-validation?negotiation',
    input: (sandbox) => ({ negotiation: workOfSofie(sandbox).id }),
    shows: 'Ja, die Identität stimmt',
  },
  {
    name: 'somebody can’t come',
    ...sofie,
    at: 'customer/home',
    given: (sandbox) => cancel(sandbox.world, [workOfSofie(sandbox)], 'Ein gebrochener Arm'),
    tap: [/sagt ab/, 'Nicht jetzt'],
    shows: 'Ein gebrochener Arm',
  },
  {
    name: 'interview declined',
    ...sofie,
    at: 'customer/home',
    tap: [/kann nicht zum Gespräch kommen/],
    shows: /in de garage/,
  },
]);
