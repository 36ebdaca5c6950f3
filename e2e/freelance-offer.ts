import type { Sandbox } from '../sandbox/sandbox';
import { fullName } from '../sandbox/world/candidate-dossier';
import { isBusy } from '../sandbox/world/work/needs';

/** What the wizard hands over when a French customer has chosen two freelancers for a day of their own. */
export function freelanceOffer({ world }: Sandbox) {
  const customer = world.people.find(({ firstName }) => firstName === 'Julien')!;
  const { job } = world.jobs.negotiations.find(
    (one) => one.job.customer === customer && one.job.contract === 'Freelance',
  )!;
  const day = { at: '2026-03-21', parts: [{ start: 540, stop: 1020 }] };
  const freelancers = world.candidates
    .filter((one) => one.isExtra && one.country === 'FR' && !isBusy(one, day, world))
    .slice(0, 2);
  return {
    currentFlow: 'directoffer',
    origin: 'favorites',
    freelanceJob: {
      subfunctionId: job.subfunction.id,
      title: '',
      description: 'Service en terrasse',
      wagePerHour: 25,
      shifts: [{ ...day, amountOfCandidates: 2 }],
    },
    offered: freelancers.map((candidate) => ({
      ...day,
      codes: [],
      gross: 200,
      selected: true,
      chosen: true,
      type: 'N',
      target: 'N',
      candid: candidate.id,
      candname: fullName(candidate),
      favoritetype: 'F',
    })),
  };
}
