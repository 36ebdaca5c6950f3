import type { ValueOf } from '#core/common/values/value-of';
import type { CandidateFunction } from '#core/models/candidate-record';

export const ExperienceTypes = {
  sales: 'Sales',
  beauty: 'Beauty',
  entertainment: 'Entertainment',
} as const;
export type ExperienceTypes = ValueOf<typeof ExperienceTypes>;

/** Where a candidate's years are kept. */
const ExperienceCandidateKey = {
  sales: 'relevantsalesexperience',
  beauty: 'relevanthairbeautyexperience',
  entertainment: 'relevantentertainmentexperience',
} as const;
type ExperienceCandidateKey = ValueOf<typeof ExperienceCandidateKey>;

export interface ExperienceRule {
  readonly type: ExperienceTypes;
  readonly key: ExperienceCandidateKey;
  readonly appliesTo: (work: CandidateFunction) => boolean;
}

const oneOf =
  (...ids: number[]) =>
  ({ id }: CandidateFunction) =>
    ids.includes(id);

/** The work whose wage depends on years of experience. The first that applies holds. */
export const functionExperienceRules: readonly ExperienceRule[] = [
  {
    type: ExperienceTypes.sales,
    key: ExperienceCandidateKey.sales,
    appliesTo: ({ sector }) => sector?.toLowerCase() === 'sales',
  },
  { type: ExperienceTypes.beauty, key: ExperienceCandidateKey.beauty, appliesTo: oneOf(37, 38, 39, 40) },
  {
    type: ExperienceTypes.entertainment,
    key: ExperienceCandidateKey.entertainment,
    appliesTo: oneOf(44, 45, 46, 48),
  },
];
