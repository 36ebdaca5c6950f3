import { NegoStatus } from '#core/common/work/nego-status';
import { demandsOf } from './jobs';
import { certificates as kinds } from './references';
import type { World } from './world';

const unanswered: readonly unknown[] = [undefined, NegoStatus.NotInterested];

/** Whoever wants a job, or has had it, holds what nobody may do it without. */
export function firstPapers({ clock, dossiers, jobs }: World): void {
  for (const { candidate, job } of jobs.negotiations.filter(({ status }) => !unanswered.includes(status))) {
    const dossier = dossiers.candidate(candidate.id);
    const { certificates = [], licences = [] } = demandsOf(job);
    const isNew = (id: number) => !dossier.certificates.some(({ certificateId }) => certificateId === id);
    dossier.certificates.push(
      ...certificates.filter(isNew).map((certificateId) => ({
        candidateCertificateId: candidate.id * 10 + certificateId,
        certificateId,
        candidateId: candidate.id,
        acquiredAt: clock.day(-400),
        expiresAt: kinds.find(({ id }) => id === certificateId)?.expiryDate ? clock.day(1400) : null,
        fileId: '',
        fileUrl: '',
        status: 'Approved',
        denyReason: null,
        deniedBy: null,
      })),
    );
    if (licences.length && !dossier.licences.driverLicences.length)
      dossier.licences = { driverLicences: [{ driverLicenceId: licences[0], dateOfExpiry: clock.day(1400) }] };
  }
}
