import { addDays, format } from 'date-fns';
import { parseApiDate } from '#core/common/dates/dates';
import { toApiEquipmentType, toApiVehicleType } from '#domain/jobs/requirement-codes';
import type { CandidateDossier } from '../candidate-dossier';
import {
  demandsOf,
  isAccepted,
  overlap,
  termsOf,
  type Hours,
  type Job,
  type Negotiation,
  type Prospect,
} from '../jobs';
import type { Candidate } from '../people';
import { profileStatus } from '../profile-status';
import type { World } from '../world';
import { messages } from './need-messages';

type Need = keyof typeof messages;

/** What decides what somebody has to bring. */
export type Work = Pick<Job, 'customer' | 'subfunction' | 'contract' | 'wishes'>;

/** What a job asks for and the candidate's profile lacks: the answer to every question about missing requirements. */
export function missingFor({ id, language }: Candidate, job: Work, world: World) {
  const { wishes, contract } = job;
  const { licences = [], certificates = [], goodConduct = false } = demandsOf(job);
  const dossier = world.dossiers.candidate(id);
  const has: Record<Need, boolean> = {
    DriverLicense: licences.every((licence) =>
      dossier.licences.driverLicences.some(({ driverLicenceId }) => driverLicenceId === licence),
    ),
    // One that waits for its check is good enough to go on with.
    ProfessionalCertificates: certificates.every((one) => certificateStatus(dossier, one) !== undefined),
    CertificateOfGoodConduct: !goodConduct || Boolean(dossier.goodConduct),
    Siret: contract === 'Interim' || dossier.siret?.status === 'Verified',
    Vehicles: wishes.vehicles.every(
      ({ vehicle, required }) => !required || dossier.vehicles.includes(toApiVehicleType(vehicle)),
    ),
    Equipment: wishes.equipment.every(
      ({ equipment, required }) => !required || dossier.equipment.includes(toApiEquipmentType(equipment)),
    ),
    Language: wishes.languages.every((wish) => dossier.languages.some(({ languageId }) => languageId === wish.id)),
    Software: wishes.software.every((wish) => dossier.software.some(({ softwareId }) => softwareId === wish.id)),
    ProgrammingLanguage: wishes.programmingLanguages.every((wish) =>
      dossier.programmingLanguages.some(({ programmingLanguageId }) => programmingLanguageId === wish.id),
    ),
  };
  return (Object.keys(messages) as Need[])
    .filter((code) => !has[code])
    .map((code) => ({ code, message: messages[code][language] }));
}

/** How far the check of a certificate is. A refused one counts as none. */
function certificateStatus({ certificates }: CandidateDossier, id: number): 'Waiting' | 'Approved' | undefined {
  const states = certificates.filter(({ certificateId }) => certificateId === id).map(({ status }) => status);
  if (states.includes('Approved')) return 'Approved';
  return states.includes('Waiting') ? 'Waiting' : undefined;
}

/** Whether the customer still has to look at a certificate that the job demands. */
export function awaitsCertificate({ candidate, job }: Negotiation, world: World): boolean {
  const dossier = world.dossiers.candidate(candidate.id);
  return (demandsOf(job).certificates ?? []).some((one) => certificateStatus(dossier, one) === 'Waiting');
}

interface Readiness {
  readonly candidate: Candidate;
  readonly job: Pick<Job, 'contract'>;
}

/** Whether the profile holds all that a contract for this kind of work needs. */
export function isContractReady({ candidate, job }: Readiness, world: World): boolean {
  const { interim, freelance } = profileStatus(candidate, world);
  return Boolean(job.contract === 'Freelance' ? freelance?.contractReady : interim.contractReady);
}

export function overlaps(prospect: Prospect, world: World): boolean {
  return isBusy(prospect.candidate, termsOf(prospect), world, prospect);
}

/** Whether somebody has other work at that time. */
export function isBusy(candidate: Candidate, hours: Hours, { jobs }: World, except?: Prospect): boolean {
  return jobs
    .ofCandidate(candidate)
    .filter((nego) => nego !== except && isAccepted(nego))
    .some((nego) => overlap(termsOf(nego), hours));
}

/** Whether these days and those already agreed on would leave somebody no day off in a week. */
export function fillWholeWeek(negotiations: readonly Negotiation[], { jobs }: World): boolean {
  const agreed = negotiations.flatMap(({ candidate }) => jobs.ofCandidate(candidate).filter(isAccepted));
  const days = new Set([...agreed, ...negotiations].map((nego) => termsOf(nego).at));
  const week = [0, 1, 2, 3, 4, 5, 6];
  return [...days].some((first) =>
    week.every((distance) => days.has(format(addDays(parseApiDate(first), distance), 'yyyy-MM-dd'))),
  );
}
