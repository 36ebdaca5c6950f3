import { HireStatus } from '#core/common/work/hire-status';
import { InviteWhy } from '#core/common/work/invite-why';
import { JobType } from '#core/common/work/job-kinds';
import { NegoStatus } from '#core/common/work/nego-status';
import { Clock } from '#sandbox/clock';
import { plans, start, type Plan } from '../first-jobs';
import { bring } from '../history';
import type { Job } from '../jobs';
import { World } from '../world';
import { cancel, dropShift } from './changes';
import { acceptAtOnce, show } from './offers';
import { standInTerms, switchStandIns, takeOver } from './stand-ins';

const [emma, karim, lotte, sofie] = [1001, 1002, 1009, 2001];

/** Emma falls out in two days, and Karim and Lotte could come. */
function fallOut(prepare: (world: World, job: Job) => void = () => {}) {
  const clock = new Clock();
  clock.stopAt('2026-03-09T08:00');
  const world = new World(clock);
  for (const id of [karim, lotte]) world.dossiers.candidate(id).hasAutoBackup = true;
  const plan = { ...plans[0], days: [2], type: JobType.Normal };
  const job = start(world, world.customer(sofie), 'Interim', plan, 0);
  // Whom the company has chosen can sign at once.
  Object.assign(job, { isInstantContract: true, isForAll: false });
  // It was made while auto backup was off.
  Object.assign(job, { details: { autoBackupEnabled: false } });
  switchStandIns(world, world.customer(sofie), true);
  prepare(world, job);
  const [shift] = job.shifts;
  shift.nr = 1;
  cancel(world, bring(world, job, world.candidate(emma), NegoStatus.Accepted), 'Ill');
  return { world, job, shift, search: world.jobs.autoBackups.at(-1)! };
}

it.each(['the shift goes', 'somebody else takes the place'])('nobody is looked for any more once %s', (what) => {
  const { world, job, shift, search } = fallOut();
  expect(search.status).toBe('Active');
  if (what === 'the shift goes') dropShift(world, job, shift);
  else acceptAtOnce(world, show(world, job, world.candidate(karim), InviteWhy.search));
  expect(search.status).toBe('Closed');
  expect(() => takeOver(world, search, world.candidate(karim))).toThrow('faster');
});

const daysAgo = (days: number): Plan => ({ ...plans[0], days: [-days], type: JobType.Normal });
const badWork = { score: 1, score1: 1, score2: 1, score3: 1, score4: 1, score5: 1, feedback: '' };

it.each<[string, (world: World, job: Job) => void]>([
  [
    'has just called off something else',
    (world) => {
      const other = start(world, world.customer(sofie), 'Interim', daysAgo(-1), 0);
      bring(world, other, world.candidate(karim), NegoStatus.CancelledByCandidate);
    },
  ],
  [
    'has bad reviews',
    (world) => {
      const past = start(world, world.customer(sofie), 'Interim', daysAgo(2), 0);
      const [nego] = bring(world, past, world.candidate(karim), NegoStatus.Accepted, HireStatus.ConfirmedByCustomer);
      nego.hire!.byCustomer = badWork;
    },
  ],
  [
    'has never done this work',
    (world, job) => Object.assign(job, { subfunction: world.subfunctions.find(({ id }) => id === 411) }),
  ],
])('nobody is asked to stand in who %s', (_, prepare) => {
  expect(fallOut().search.invited).toMatchObject([{ id: karim }]);
  const { world, search } = fallOut(prepare);
  expect(search.invited).toEqual([]);
  const told = world.notifications.slice(-2).map(({ title }) => title);
  expect(told, 'the company hears first why').toEqual(['Kan niet komen', 'Geen vervanging gevonden']);
});

it('whoever stands in has the hours that they read, and the wage for their work status', () => {
  const { world, job, search } = fallOut();
  const parts = [{ start: 720, stop: 960 }];
  search.cancelled.terms = { ...search.cancelled.terms!, parts };
  Object.assign(job, { details: { rgphflex: 19 } });
  const read = standInTerms(world, search, world.candidate(karim));
  takeOver(world, search, world.candidate(karim));
  expect(search.replacement!.terms).toEqual(read);
  expect(read).toMatchObject({ parts, wage: 19 });
});

it('nobody stands in without a whole profile or over other work', () => {
  const { world, search } = fallOut();
  expect(() => takeOver(world, search, world.candidate(lotte))).toThrow('profile');
  const elsewhere = start(world, world.customer(2005), 'Interim', { ...plans[0], days: [2], type: JobType.Normal }, 0);
  bring(world, elsewhere, world.candidate(karim), NegoStatus.Accepted);
  expect(() => takeOver(world, search, world.candidate(karim))).toThrow('already work');
  expect(search.status).toBe('Active');
});
