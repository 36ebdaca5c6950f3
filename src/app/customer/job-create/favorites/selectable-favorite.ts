import type { ApiIntentionStatus } from '#api/core/models/profiles';
import { CandidateStatute } from '#core/common/work/candidate-kinds';
import type { ApiStatute } from '#core/common/wire/rest-models/contract-models';
import type { ApiPoolMemberType } from '#core/common/wire/rest-models/pool-models';
import { Candidate } from '#core/models/candidate';
import {
  isStudentStatute,
  mapCandidateStatuteToStatuteEnum,
  mapStatuteEnumToCandidateStatute,
} from '#domain/candidates/statutes';
import { getLegacyCandidateType } from '#domain/jobs/legacy-values';
import type { MatchingFavorite } from '#domain/jobs/managed-job';
import type { PoolRow } from '#domain/pool/candidates-for-customer-repository';
import { mapLegacyLinkTypeToPoolMemberType, mapPoolOrigin, type PoolOrigin } from '#domain/pool/pool-types';
import type { BlanketPoolMember } from '#domain/vacancies/blanket-job-controller';

/** Somebody of the pool, as lists offer them for a job. */
export interface SelectableFavorite {
  readonly id: number;
  readonly type: ApiPoolMemberType;
  readonly origin?: PoolOrigin;
  readonly displayName: string;
  readonly pictureUrl?: string | null;
  readonly age?: number | null;
  /** 0 without a rating. */
  readonly score: number;
  readonly statute: ApiStatute;
  readonly labelIds: readonly number[];
  readonly searchActivitiesDisallowed: boolean;
  readonly allActivitiesDisallowed: boolean;
  /** The law is against at least one shift. */
  readonly hasDisallowedShift?: boolean;
  /** Free on the days of the job. */
  readonly available: boolean;
  /** What a check of the pool said; nothing when there was none. */
  readonly isValid?: boolean;
  readonly invalidReasonMessages: readonly string[];
  readonly isStudent: boolean;
  readonly studentHours?: number;
  readonly interim?: ApiIntentionStatus | null;
  readonly freelance?: ApiIntentionStatus | null;
}

const busyLetters = ['W', 'M', 'O'];
const nothingMissing = { profileComplete: [], contractReady: [] };

export function mapPoolRowToSelectableFavorite(row: PoolRow): SelectableFavorite {
  const { poolInformation, candidate, employmentCategories } = row;
  const isStudent = isStudentStatute(candidate.statute);
  return {
    id: poolInformation.candidateId,
    type: poolInformation.type,
    origin: mapPoolOrigin(poolInformation.origin),
    labelIds: poolInformation.labelIds,
    displayName: candidate.name,
    pictureUrl: candidate.pictureUrl,
    age: candidate.age,
    score: candidate.score ?? 0,
    statute: candidate.statute,
    searchActivitiesDisallowed: candidate.searchActivitiesDisallowed,
    allActivitiesDisallowed: candidate.allActivitiesDisallowed,
    available: true,
    invalidReasonMessages: [],
    isStudent,
    studentHours: isStudent ? (candidate.studentHours ?? undefined) : undefined,
    interim: employmentCategories.interim,
    freelance: employmentCategories.freelance,
  };
}

/** Nothing for people whose place in the pool is of a kind that the app doesn't know. */
export function mapMatchToSelectableFavorite(
  match: MatchingFavorite,
  displayName: string,
): SelectableFavorite | undefined {
  const type = mapLegacyLinkTypeToPoolMemberType(match.type);
  if (!type) return undefined;
  const shifts = Object.values(match.shifts);
  const reason = shifts.find((shift) => shift.reason)?.reasonMessage;
  return {
    id: match.id,
    type,
    origin: mapPoolOrigin(match.origin),
    labelIds: match.labels.map(({ label }) => label),
    displayName,
    pictureUrl: match.aboutpicttinyurl,
    score: match.score || 0,
    statute: mapCandidateStatuteToStatuteEnum(match.statute),
    searchActivitiesDisallowed: !!match.searchActivitiesDisallowed,
    allActivitiesDisallowed: !!match.allActivitiesDisallowed,
    hasDisallowedShift: shifts.some(({ allowed }) => !allowed),
    available: !shifts.some(({ status }) => busyLetters.includes(status)),
    invalidReasonMessages: reason ? [reason] : [],
    isStudent: match.student || match.statute === CandidateStatute.Student,
    studentHours: match.studenthours,
    interim: {
      hasIntention: true,
      profileComplete: match.profilecomplete,
      contractReady: match.ready,
      missingSettings: nothingMissing,
    },
  };
}

export function mapBlanketMemberToSelectableFavorite(member: BlanketPoolMember, reason: string): SelectableFavorite {
  const { id, type, labelIds, name: displayName, statute, kpi, pictureUrl, isValid } = member;
  const { searchActivitiesDisallowed, allActivitiesDisallowed, profileComplete, contractReady } = member;
  return {
    id,
    type,
    displayName,
    statute,
    pictureUrl,
    isValid,
    searchActivitiesDisallowed,
    allActivitiesDisallowed,
    labelIds,
    score: kpi?.score ?? 0,
    available: !member.validationMessages.length,
    invalidReasonMessages: member.validationMessages.length ? [reason] : [],
    isStudent: false,
    interim: { hasIntention: true, profileComplete, contractReady, missingSettings: nothingMissing },
  };
}

/** For the wizard, in the letters of its requests. A customer knows strangers by the name on show only. */
export function toCandidate({ id, displayName: firstname, pictureUrl, age, ...member }: SelectableFavorite): Candidate {
  const aboutpicturl = Candidate.getPicture(pictureUrl);
  const type = getLegacyCandidateType(member.type);
  const statute = mapStatuteEnumToCandidateStatute(member.statute);
  const pictures = { aboutpicturl, aboutpicttinyurl: aboutpicturl };
  return new Candidate({ id, firstname, lastname: '', age, type, statute, ...pictures });
}
