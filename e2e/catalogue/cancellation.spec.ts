import type { Sandbox } from '#sandbox/sandbox';
import { termsOf } from '#sandbox/world/jobs';
import { NegoStatus } from '#core/common/work/nego-status';
import { catalogue } from './catalogue';

const workOf = ({ world }: Sandbox, name: string) =>
  world.jobs.negotiations.find(
    (nego) =>
      nego.candidate.firstName === name && nego.status === NegoStatus.Accepted && !world.jobs.isOver(termsOf(nego)),
  )!;

/** As the page of the job hands it over. */
const jobOf = (sandbox: Sandbox, name: string, why = 'S') => {
  const nego = workOf(sandbox, name);
  const { at, parts } = termsOf(nego);
  return { model: { id: nego.id, type: 'N', why, at, shifts: [{ id: nego.id, at, parts, status: 'A' }] } };
};

catalogue('Cancelling work', [
  {
    name: 'by the candidate',
    as: 'Emma Peeters',
    at: 'candidate/jobs/cancel-contract',
    input: (sandbox) => jobOf(sandbox, 'Emma', 'B'),
    shows: 'Du springst für jemanden ein',
  },
  {
    name: 'by the customer',
    as: 'Sofie Claes',
    at: 'customer/shift-manage/cancel-contract',
    input: (sandbox) => ({ negoId: workOf(sandbox, 'Emma').id, subject: 'Di. 10. März · Emma Peeters' }),
    tap: ['Ja'],
    shows: 'Warum sagen Sie ab?',
  },
  { name: 'days of a freelancer', at: 'gallery?section=cancellation', tap: ['Some days'], shows: 'Schichten absagen' },
  {
    name: 'why a freelancer cancels',
    at: 'gallery?section=cancellation',
    tap: [/By the candidate/, 'Grund', 'Krank'],
    shows: /Attest/,
  },
]);
