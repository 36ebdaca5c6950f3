/*
 * Checks the plain functions that turn API data into view models, without Angular or any requests.
 * The data is cut down to the fields that the functions read, hence the casts. Each case mixes
 * normal entries with the edge cases: missing dates, unknown ids, scores out of range.
 */
import type { ApiEducation } from '#api/core/models/educations';
import type { CandidateCertificate } from '#domain/documents/shared-candidate-certificates-service';
import type { CandidateEndorsement } from '#domain/reviews/shared-candidate-endorsements-service';
import type { CandidateReviewEntry } from '#domain/reviews/candidate-review';
import { createRatings } from './candidate-detail-bio-facade';
import {
  createCandidateDetailReviewEndorsements,
  createCandidateDetailReviews,
} from './candidate-detail-reviews-facade';
import { createCandidateDetailEducation, createLatestCertificate } from './candidate-detail-skills-facade';

describe('what customers read about a candidate', () => {
  it('names the level that a score has reached, and none for a score of 0', () => {
    // 4.7 falls to level 4, and 7 is held at 5. The 0 keeps its row with an empty description,
    // while null loses its row, so 'professional' is absent below.
    const kpi = { score: 4, score1: 4.7, score2: 7, score3: 0, score4: null as never, score5: 1, workedMinutes: 0 };
    expect(createRatings(kpi).map(({ type, description }) => [type, description])).toEqual([
      ['quality', 'rating.quality4'],
      ['punctuality', 'rating.punctuality5'],
      ['custfriendly', ''],
      ['motivation', 'rating.motivation1'],
    ]);
    // Now only zeros and a null are left. The overall `score` of 4 doesn't count as a rating here.
    expect(createRatings({ ...kpi, score1: 0, score2: 0, score5: 0 })).toEqual([]);
  });

  const cards = new Map([[1, { id: 1, name: 'Koffie & Co', logoUrl: 'logo.svg' }]]);

  it('groups praise by trait, with three of those who gave it', () => {
    // Customers 1 to 5, numbered by their place. All five name trait 7, so three are shown and 2
    // are left over; only customer 2 names trait 8.
    const praise = [[7], [8, 7], [7], [7], [7, 9]].map((traitIds, index) => ({ traitIds, createdById: index + 1 }));
    const groups = createCandidateDetailReviewEndorsements(
      praise as unknown as CandidateEndorsement[],
      [
        { id: 8, name: 'Humour' },
        { id: 7, name: 'On time' },
      ],
      cards,
    );
    // 'On time' comes first because trait 7 was named first, although 'Humour' leads the list of
    // traits. Trait 9 has no name there and gets no group.
    expect(groups.map(({ name, reviewers, moreCount }) => [name, reviewers.map(({ id }) => id), moreCount])).toEqual([
      ['On time', [1, 2, 3], 2],
      ['Humour', [2], 0],
    ]);
  });

  it('begins with the latest review, and does without names that are missing', () => {
    // Without a year `workedAt` is undefined, which stands for a review without a day.
    const review = (customerId: number, year?: number) =>
      ({ customerId, functionId: 5, score: 4, workedAt: year && new Date(year, 1) }) as CandidateReviewEntry;
    // The undated review is put first on purpose, to show that it moves to the end. Only customer
    // 1 has a card, so the other two get an empty name.
    const reviews = createCandidateDetailReviews([review(2), review(1, 2023), review(3, 2024)], [], cards);
    expect(reviews.map(({ avatarTitle, shiftDate }) => [avatarTitle, shiftDate?.getFullYear()])).toEqual([
      ['', 2024],
      ['Koffie & Co', 2023],
      ['', undefined],
    ]);
  });

  it('leaves the main education out of the others, even when a degree has the number of another one', () => {
    // The numbers are crossed: the main education has id 1 and degree 2, while the course has id
    // 2. Comparing with the degree's id would drop the course instead.
    const [bachelor, course] = [
      { id: 1, degreeId: 2, degreeTitle: 'Hotel school' },
      { id: 2, degreeId: 1, degreeTitle: 'Barista course' },
    ] as ApiEducation[];
    const educations = { hasEducations: true, educations: [bachelor, course] };
    expect(createCandidateDetailEducation(educations, bachelor, { id: 2, translation: 'Bachelor' })).toEqual({
      mostRelevantEducation: 'Bachelor',
      otherEducations: ['Barista course'],
    });
  });

  it('shows approved certificates only, the latest first', () => {
    const certificate = (certificateId: number, acquired: number, isApproved = true) =>
      ({ certificateId, acquiredAt: new Date(acquired, 0), approvedAt: isApproved ? new Date() : null }) as never;
    // Number 2 is the newest but isn't approved, so it must not win. Of the rest, 2023 comes
    // before 2022: C3, then C1.
    const own: CandidateCertificate[] = [certificate(1, 2022), certificate(2, 2024, false), certificate(3, 2023)];
    const named = [1, 2, 3].map((id) => ({ id, shortname: `C${id}` }) as never);
    expect(createLatestCertificate(own, named)).toEqual({ latestCertificate: 'C3', otherCertificates: ['C1'] });
    // With nothing approved the result is undefined, not an object with empty fields.
    expect(createLatestCertificate([certificate(2, 2024, false)], named)).toBeUndefined();
  });
});
