import { addDays, format } from 'date-fns';
import { parseApiDate } from '#core/common/dates/dates';
import type { LevelRequirementType } from '#core/common/work/job-kinds';
import { toApiEquipmentType, toApiVehicleType } from '#domain/jobs/requirement-codes';
import { agreedDays, isPlanned, type BlanketContract } from '../blanket-vacancies';
import type { CandidateDossier } from '../candidate-dossier';
import {
  demandsOf,
  isAccepted,
  isPromised,
  overlap,
  termsOf,
  type Hours,
  type Job,
  type Negotiation,
  type Prospect,
  type Wishes,
} from '../jobs';
import type { Candidate } from '../people';
import { wordsFor, type Words } from '../places';
import { isValidOn, profileStatus } from '../profile-status';
import * as references from '../references';
import type { World } from '../world';
import { messages, sayMissing, withStars, type Need } from './need-messages';

/** What decides what somebody has to bring. */
export type Work = Pick<Job, 'customer' | 'subfunction' | 'contract' | 'wishes'>;

/** What a job asks for and the candidate's profile lacks: the answer to every question about missing requirements. */
export function missingFor(candidate: Candidate, job: Work, world: World, day?: string) {
  return lacksOf(candidate, job, world, day).map(({ code, said }) => ({ code, message: wordsFor(candidate, said) }));
}

/** The same in all languages. */
export function lacksOf(
  { id }: Candidate,
  job: Work,
  world: World,
  day = world.clock.day(),
): { readonly code: Need; readonly said: Words }[] {
  const { wishes, contract } = job;
  const { licences = [], certificates = [], goodConduct = false } = demandsOf(job);
  const dossier = world.dossiers.candidate(id);
  const hasGoodConduct = dossier.goodConduct && isValidOn(day, dossier.goodConduct.expiresAt);
  const vehicles = wishes.vehicles.filter(({ required }) => required).map(({ vehicle }) => toApiVehicleType(vehicle));
  const equipment = wishes.equipment
    .filter(({ required }) => required)
    .map((wish) => toApiEquipmentType(wish.equipment));
  const lacking: Record<Need, readonly (Words | undefined)[]> = {
    DriverLicense: unlessOne(
      licences,
      without(
        licences,
        dossier.licences.driverLicences
          .filter(({ dateOfExpiry }) => isValidOn(day, dateOfExpiry))
          .map(({ driverLicenceId }) => driverLicenceId),
        references.driverLicences,
      ),
    ),
    // One that waits for its check is good enough to go on with.
    ProfessionalCertificates: without(
      certificates,
      certificates.filter((one) => certificateStatus(dossier, one, day)),
      references.certificates,
    ),
    CertificateOfGoodConduct: goodConduct && !hasGoodConduct ? [undefined] : [],
    Siret: contract === 'Interim' || dossier.siret?.status === 'Verified' ? [] : [undefined],
    Vehicles: vehicles.filter((one) => !dossier.vehicles.includes(one)).map((one) => references.belongings[one]),
    Equipment: equipment.filter((one) => !dossier.equipment.includes(one)).map((one) => references.belongings[one]),
    Language: unlessOne(
      wishes.languages,
      tooWeak(
        wishes.languages,
        dossier.languages.map(({ languageId, score }) => [languageId, score]),
        references.languages,
      ),
    ),
    Software: tooWeak(
      wishes.software,
      dossier.software.map(({ softwareId, score }) => [softwareId, score]),
      references.software,
    ),
    ProgrammingLanguage: tooWeak(
      wishes.programmingLanguages,
      dossier.programmingLanguages.map(({ programmingLanguageId, score }) => [programmingLanguageId, score]),
      references.programmingLanguages,
    ),
  };
  return (Object.keys(messages) as Need[])
    .filter((code) => lacking[code].length)
    .map((code) => ({ code, said: sayMissing(code, lacking[code]) }));
}

type Ids = readonly number[];

/** The names of those that are wanted and missing. */
const without = (wanted: Ids, own: Ids, list: readonly references.Reference[]) =>
  wanted.filter((id) => !own.includes(id)).map((id) => list.find((one) => one.id === id)?.name);

/** What the candidate can't do as well as the company asks. Candidates give themselves up to five stars. */
function tooWeak(
  wanted: Wishes['software'],
  own: readonly (readonly [id: number, score: number])[],
  list: readonly references.Reference[],
) {
  const scores = new Map(own);
  return wanted.flatMap(({ id, level }) => {
    const stars = starsFor[level as LevelRequirementType] ?? 1;
    if ((scores.get(id) ?? 0) >= stars) return [];
    const name = list.find((one) => one.id === id)?.name;
    return [name && stars > 1 ? withStars(name, stars) : name];
  });
}

const starsFor: Readonly<Record<LevelRequirementType, number>> = { B: 1, I: 3, E: 4 };

/** One of them is enough. */
const unlessOne = (wanted: readonly unknown[], missing: readonly (Words | undefined)[]) =>
  missing.length < wanted.length ? [] : missing;

/** How far the check of a certificate is. One that was refused or has run out by then counts as none. */
function certificateStatus(
  { certificates }: CandidateDossier,
  id: number,
  day: string,
): 'Waiting' | 'Approved' | undefined {
  const states = certificates
    .filter(({ certificateId, expiresAt }) => certificateId === id && isValidOn(day, expiresAt))
    .map(({ status }) => status);
  if (states.includes('Approved')) return 'Approved';
  return states.includes('Waiting') ? 'Waiting' : undefined;
}

/** Whether the customer still has to look at a certificate that the job demands. */
export function awaitsCertificate(nego: Negotiation, world: World): boolean {
  const dossier = world.dossiers.candidate(nego.candidate.id);
  const { at } = termsOf(nego);
  return (demandsOf(nego.job).certificates ?? []).some((one) => certificateStatus(dossier, one, at) === 'Waiting');
}

interface Readiness {
  readonly candidate: Candidate;
  readonly job: Pick<Job, 'contract'>;
}

/** Whether the profile holds all that a contract for this kind of work needs on that day. */
export function isContractReady({ candidate, job }: Readiness, world: World, day?: string): boolean {
  const { interim, freelance } = profileStatus(candidate, world, day);
  return Boolean(job.contract === 'Freelance' ? freelance?.contractReady : interim.contractReady);
}

/** Those whose people have other work at that time. */
export const besideWork = (prospects: readonly Prospect[], world: World): readonly Prospect[] =>
  prospects.filter((one) => isBusy(one.candidate, termsOf(one), world, one));

/** Whether somebody would work twice at the same time: beside other work, or here. */
export const clash = (prospects: readonly Prospect[], world: World): boolean =>
  besideWork(prospects, world).length > 0 ||
  prospects.some((one, index) =>
    prospects
      .slice(index + 1)
      .some((other) => other.candidate === one.candidate && overlap(termsOf(one), termsOf(other))),
  );

/** Whether somebody has other work at that time. */
export function isBusy(candidate: Candidate, hours: Hours, world: World, except?: Prospect | BlanketContract): boolean {
  return hoursTaken(candidate, hours.at, world, except).some((taken) => overlap(taken, hours));
}

/** All single days that somebody has said yes to, and regular work in the week of this day. */
export function hoursTaken(
  candidate: Candidate,
  at: string,
  { blanketContracts, jobs }: World,
  except?: Prospect | BlanketContract,
): Hours[] {
  const days = jobs.ofCandidate(candidate).filter((nego) => nego !== except && isPromised(nego));
  const contracts = blanketContracts.filter((one) => one !== except && one.candidate === candidate);
  return [...days.map(termsOf), ...contracts.flatMap((contract) => promisedHours(contract, parseApiDate(at)))];
}

/** Until a week of regular work is planned, its agreed hours are taken. */
function promisedHours(contract: BlanketContract, date: Date): Hours[] {
  const { status, work } = contract;
  const isOpen = status === 'Accepted' && work.roster.type === 'fixed' && !isPlanned(contract, date);
  return isOpen ? agreedDays(contract, date) : [];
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
