import type { Sandbox } from '#sandbox/sandbox';
import { tell } from '#sandbox/world/work/notices';
import { catalogue } from './catalogue';

const lena = { as: 'Lena Hoffmann', at: 'candidate/notifications' };

/** Something new, something for at once, and something to stand in for. */
function giveNews({ world }: Sandbox): void {
  const candidate = world.candidate(1007);
  const [invite] = world.jobs.ofCandidate(candidate);
  tell(world, candidate, 'NewInstantContractVacancy', invite);
  const search = { id: world.newId(), cancelled: invite, status: 'Active' as const, invited: [candidate] };
  tell(world, candidate, 'AutoBackupNewContractCandidate', search);
}

catalogue('Candidate notifications', [
  { name: 'notifications', ...lena, given: giveNews, shows: 'Kannst du einspringen?' },
  {
    name: 'no notifications',
    ...lena,
    given: ({ world }) => void world.notifications.splice(0),
    shows: 'Noch keine Mitteilungen',
  },
  {
    name: 'several jobs',
    ...lena,
    at: `${lena.at}/groupedvacanciesoverview`,
    input: ({ world }) => ({
      inviteIds: world.jobs
        .ofCandidate(world.candidate(1007))
        .flatMap(({ id, status, job, shift }) => (status || shift !== job.shifts[0] ? [] : id)),
    }),
    shows: 'Mehr Jobs entdecken',
  },
  {
    name: 'several jobs, all taken',
    ...lena,
    at: `${lena.at}/groupedvacanciesoverview`,
    input: () => ({ inviteIds: [] }),
    shows: 'nicht mehr offen',
  },
  {
    name: 'regular work',
    as: 'Camille Laurent',
    at: `${lena.at}/groupedblanketvacancies`,
    input: ({ world }) => ({ inviteIds: world.blanketVacancies[0].applications.map(({ id }) => id) }),
    shows: '15 Std./Woche',
  },
  {
    name: 'companies to follow',
    ...lena,
    at: `${lena.at}/followcustomer`,
    input: ({ world }) => ({ type: 'ids', data: { customerIds: world.customers.slice(0, 2).map(({ id }) => id) } }),
    shows: 'Brasserie Zon',
  },
]);
