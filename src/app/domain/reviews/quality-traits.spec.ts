import type { ApiQuality, ApiQualityType } from '#api/core/models/skills';
import { getLastQuality, getQualitiesTraits } from './quality-traits';

const quality = (
  qualityType: ApiQualityType,
  createdById: number,
  traits: number[],
  created: string | null = null,
): ApiQuality => ({ qualityType, createdById, traits, created, id: 0, candidateId: 0, published: true });

describe('the traits of a candidate', () => {
  const qualities = [
    quality('CandidateTraits', 1, [9, 2]),
    quality('CandidateEndorsements', 5, [7, 4]),
    quality('CandidateReviews', 6, [7, 4, 3]),
    quality('CandidateReviews', 6, [7]),
  ];

  it('come by how many vouch for them, then by number', () => {
    expect(getQualitiesTraits(qualities).map(({ id, reviewers }) => [id, reviewers.length])).toEqual([
      [7, 3],
      [4, 2],
      [3, 1],
      [2, 0],
      [9, 0],
    ]);
    expect(getQualitiesTraits(qualities, 0)).toEqual([]);
    expect(getQualitiesTraits(qualities, 99)).toHaveLength(5);
  });

  it('tell the latest opinion, before those without a date', () => {
    const undated = quality('CandidateReviews', 1, []);
    const early = quality('CandidateReviews', 2, [], '2026-01-05T10:00:00Z');
    const late = quality('CandidateReviews', 3, [], '2026-03-05T10:00:00Z');
    expect(getLastQuality([undated, early, late])).toBe(late);
    expect(getLastQuality([undated, { ...undated }])).toBe(undated);
    expect(getLastQuality([])).toBeUndefined();
  });
});
