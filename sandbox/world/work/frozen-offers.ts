import { NegoStatus } from '#core/common/work/nego-status';
import { termsOf, type Negotiation } from '../jobs';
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
    const lacksCertificate = (nego: Negotiation) =>
      missingFor(candidate, job, world, termsOf(nego).at).some(({ code }) => code === 'ProfessionalCertificates');
    const denied = days.filter(lacksCertificate);
    const full = days.filter((nego) => !denied.includes(nego) && world.jobs.isFull(nego.shift));
    const lost = [...denied, ...full];
    const kept = job.mustAcceptAllDays && lost.length ? [] : days.filter((nego) => !lost.includes(nego));
    move(
      world,
      days.filter((nego) => !kept.includes(nego)),
      NegoStatus.Rejected,
    );
    if (denied.length) {
      tell(world, job.customer, 'FrozenOfferRejectedCustomer', denied[0]);
      tell(world, candidate, 'IsRevoked', denied[0]);
    }
    for (const nego of full) tell(world, candidate, 'RejectedShiftFilled', nego);
    if (!kept.length) continue;
    sign(world, kept);
    tell(world, job.customer, 'FrozenOfferAcceptedCustomer', kept[0]);
    tell(world, candidate, 'NewContract', kept[0]);
  }
}
