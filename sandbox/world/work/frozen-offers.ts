import { NegoStatus } from '#core/common/work/nego-status';
import type { Candidate } from '../people';
import type { World } from '../world';
import type { CertificateDenial } from './facts';
import { awaitsCertificate, missingFor } from './needs';
import { tell } from './notices';
import { sign } from './offers';
import { move } from './states';

/** The candidate has to bring another one. */
export function denyCertificate(world: World, denial: CertificateDenial): void {
  tell(world, denial.candidate, 'CertificateDenied', denial);
  settleFrozen(world, denial.candidate);
}

/** Goes on with what waited for a certificate of this candidate, now that it was approved or denied. */
export function settleFrozen(world: World, candidate: Candidate): void {
  const frozen = world.jobs
    .ofCandidate(candidate)
    .filter((nego) => nego.status === NegoStatus.Frozen && !awaitsCertificate(nego, world));
  for (const job of new Set(frozen.map((nego) => nego.job))) {
    const days = frozen.filter((nego) => nego.job === job);
    const isDenied = missingFor(candidate, job, world).some(({ code }) => code === 'ProfessionalCertificates');
    const [full, free] = [true, false].map((isFull) => days.filter(({ shift }) => world.jobs.isFull(shift) === isFull));
    const kept = isDenied || (job.mustAcceptAllDays && full.length) ? [] : free;
    move(
      world,
      days.filter((nego) => !kept.includes(nego)),
      NegoStatus.Rejected,
    );
    if (isDenied) {
      tell(world, job.customer, 'FrozenOfferRejectedCustomer', days[0]);
      tell(world, candidate, 'IsRevoked', days[0]);
    } else for (const nego of full) tell(world, candidate, 'RejectedShiftFilled', nego);
    if (!kept.length) continue;
    sign(world, kept);
    tell(world, job.customer, 'FrozenOfferAcceptedCustomer', kept[0]);
    tell(world, candidate, 'NewContract', kept[0]);
  }
}
