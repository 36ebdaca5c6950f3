import type { ApiQuality } from '#api/core/models/skills';
import { UserDomain } from '#core/common/identity/user-domain';

export interface TraitReviewer {
  readonly id: number;
  readonly type: UserDomain;
  /** Known once looked up, like the name. */
  readonly image: string | null;
  readonly name?: string;
}

/** A trait with those who vouch for it. */
export interface QualityTrait {
  readonly id: number;
  readonly reviewers: readonly TraitReviewer[];
}

export interface NamedTrait extends QualityTrait {
  readonly name: string;
}

/** The friend or the customer who wrote it. What candidates and the office say themselves doesn't count. */
export function reviewersOf({ qualityType, createdById: id }: ApiQuality): TraitReviewer[] {
  if (qualityType === 'CandidateEndorsements') return [{ id, type: UserDomain.candidate, image: null }];
  if (qualityType === 'CandidateReviews') return [{ id, type: UserDomain.customer, image: null }];
  return [];
}

/** Candidates may hide from companies what others say of them. Their own words are always there. */
export const isPublic = ({ published, qualityType }: ApiQuality): boolean =>
  published !== false || qualityType === 'CandidateTraits';

/** The traits with the most people behind them first. */
export function getQualitiesTraits(qualities: readonly ApiQuality[], top: number | null = null): QualityTrait[] {
  const ids = [...new Set(qualities.flatMap(({ traits }) => traits))].sort((first, second) => first - second);
  return ids
    .map((id) => ({ id, reviewers: qualities.filter(({ traits }) => traits.includes(id)).flatMap(reviewersOf) }))
    .sort((first, second) => second.reviewers.length - first.reviewers.length)
    .slice(0, top ?? ids.length);
}

/** The latest one. Those without a date come last. */
export function getLastQuality(qualities: readonly ApiQuality[]): ApiQuality | undefined {
  const time = ({ created }: ApiQuality) => (created ? new Date(created).getTime() : -Infinity);
  return qualities.reduce<ApiQuality | undefined>(
    (last, quality) => (last && time(last) >= time(quality) ? last : quality),
    undefined,
  );
}
