import type { Sandbox } from '#sandbox/sandbox';
import type { CheckIn } from '#domain/jobs/clock-records';
import { emma, planWork } from '../working-day';
import { catalogue } from './catalogue';

/** Emma at work since nine. */
function atWork(sandbox: Sandbox, ...more: readonly CheckIn[]): void {
  const { hire } = planWork(sandbox);
  hire.checkIns.push({ type: 'I', time: 535 }, ...more);
}
const registering = { as: emma, at: 'candidate/checkins/possibilities/1' };

/** Where people only say when they leave. */
const leaving = {
  as: emma,
  given: ({ features }: Sandbox) => void (features['clockinout'] = false),
  at: 'candidate/clockinout/main?negotiation',
  input: (sandbox: Sandbox) => ({ negotiation: planWork(sandbox).id }),
};
const result = { as: emma, at: 'candidate/clockinout/success' };
const earned = { negotiation: 1, commercialname: 'Koffie & Co', nett: 85.5, automateadvances: 'Y' };

catalogue('Candidate clock', [
  { name: 'start of the job', ...registering, given: (sandbox) => void planWork(sandbox), shows: 'Job beginnen' },
  { name: 'at work', ...registering, given: (sandbox) => atWork(sandbox), shows: 'Der Job beginnt um 09:00 Uhr' },
  {
    name: 'on a break',
    ...registering,
    given: (sandbox) => atWork(sandbox, { type: 'B', time: 830 }),
    shows: 'Du machst Pause',
  },
  {
    name: 'a tag to scan',
    ...registering,
    given: (sandbox) => {
      planWork(sandbox);
      Object.assign(sandbox.world.customer(2001).profile, { cicowithtag: 'Y' });
    },
    shows: 'Code scannen',
  },
  {
    name: 'registered times',
    ...registering,
    given: (sandbox) => atWork(sandbox, { type: 'B', time: 720 }, { type: 'I', time: 745 }),
    tap: ['Deine Stempelzeiten'],
    shows: 'Pause beendet um',
  },

  { name: 'time to go home', ...leaving, shows: 'Ausstempeln' },
  { name: 'hours worked', ...leaving, tap: ['Ausstempeln'], shows: 'Weitere Stunden hinzufügen' },
  {
    name: 'hours in the cold',
    ...leaving,
    input: (sandbox) => {
      const { id, job } = planWork(sandbox);
      Object.assign(job, { subfunction: { ...job.subfunction, isCold: true } });
      return { negotiation: id };
    },
    tap: ['Ausstempeln'],
    shows: 'Unter −18 °C',
  },
  {
    name: 'rating the company',
    ...leaving,
    tap: ['Ausstempeln', /diese Arbeit selbst/, 'Weiter'],
    shows: 'Wie war es bei diesem Unternehmen?',
  },
  {
    name: 'hours to confirm at once',
    ...result,
    input: () => ({ ...earned, showQrOption: true }),
    shows: 'dafür einen Code',
  },
  { name: 'pay', ...result, input: () => earned, shows: 'Das hast du bei' },
]);
