import type { Sandbox } from '../../sandbox/sandbox';
import { NegoStatus } from '../../src/app/core/common/nego-status';
import { catalogue } from './catalogue';

const emma = { as: 'Emma Peeters', at: 'candidate/vacancies/details' };

/** The first of Emma's jobs in this state. */
const inState =
  (status?: NegoStatus) =>
  ({ world }: Sandbox) => {
    const own = world.jobs.ofCandidate(world.candidate(1001)).find((nego) => nego.status === status)!;
    return status ? { type: 'fixedContract', negoId: own.id } : { type: 'fixedVacancy', inviteId: own.id };
  };

catalogue('Candidate jobs', [
  { name: 'a vacancy', ...emma, input: inState(), shows: 'Twee drukke dagen' },
  { name: 'a vacancy’s company', ...emma, input: inState(), tap: ['Unternehmen'], shows: 'Zon Horeca BV' },
  { name: 'a vacancy’s shifts', ...emma, input: inState(), tap: ['Schichten'], shows: 'Alle abwählen' },
  { name: 'an application', ...emma, input: inState(NegoStatus.Interested), shows: 'Doch kein Interesse' },
  { name: 'an offer', ...emma, input: inState(NegoStatus.Offered), shows: 'Angebot erhalten' },
  { name: 'a contract', ...emma, input: inState(NegoStatus.Accepted), shows: 'Vraag aan de deur naar Sam' },
]);
