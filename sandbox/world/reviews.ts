import { format, subMonths } from 'date-fns';
import type { ApiReview } from '#api/core/models/reviews';
import { sheetsOf } from './companies';
import type { Subfunction } from './functions';
import { stopOf, termsOf } from './jobs';
import type { Candidate, Customer, Person } from './people';
import type { Words } from './places';
import { isHired } from './work/days';
import type { World } from './world';

/** What customers say of a candidate: with the hours of a job, or in a review of its own. */
export function reviewsOf(candidate: Candidate, world: World, reader: Person = candidate): ApiReview[] {
  const { qualities, reviews } = world.dossiers.candidate(candidate.id);
  const traitsOf = (review: number) =>
    qualities.filter(({ reviewId }) => reviewId === review).flatMap(({ traits }) => traits);
  const afterJobs = world.jobs.ofCandidate(candidate).flatMap((nego): ApiReview[] => {
    const { id, job, hire } = nego;
    if (!hire?.byCustomer || (hire.isReviewHidden && reader !== candidate)) return [];
    const { at } = termsOf(nego);
    const { score, feedback, score1, score2, score3, score4, score5 } = hire.byCustomer;
    return [
      {
        id,
        negotiationId: id,
        customerId: job.customer.id,
        functionId: job.subfunction.function.id,
        companyName: job.customer.company.name,
        type: 'Customer',
        workedAt: at,
        createdAt: at,
        traits: traitsOf(id),
        score,
        feedback,
        scoreQuality: score1,
        scorePunctuality: score2,
        scoreCustomerFriendly: score3,
        scoreProfessionalism: score4,
        scoreMotivation: score5,
      },
    ];
  });
  return [
    ...reviewsFromBefore(candidate, world),
    ...reviews.map((one) => ({ ...one, traits: [...one.traits, ...traitsOf(one.id)] })),
    ...afterJobs,
  ];
}

const praise: Words = {
  en: 'Always on time, and kind to everybody.',
  nl: 'Altijd op tijd en vriendelijk voor iedereen.',
  fr: 'Toujours à l’heure, et agréable avec tout le monde.',
  de: 'Immer pünktlich und freundlich zu allen.',
};

/** Also of a company that has dropped all its job sheets since. */
const firstWorkOf = ({ company }: Customer): Subfunction => sheetsOf(company)[0].subfunction;

/** Candidates who worked before the world began have stars, so there is a review that gave them. */
function reviewsFromBefore(candidate: Candidate, world: World): ApiReview[] {
  const { id, country, isNewcomer, isUnrated } = candidate;
  const hasWorked = world.jobs
    .ofCandidate(candidate)
    .some((nego) => isHired(nego) && stopOf(termsOf(nego)) < world.beganAt);
  // Elsewhere, but with the work that most people do there.
  const companies = world.customers.filter((one) => one.country === country && !one.isNewcomer);
  const [mainWork] = companies.map(firstWorkOf);
  const customer = companies.findLast((one) => firstWorkOf(one) === mainWork);
  if (isNewcomer || isUnrated || !hasWorked || !customer) return [];
  const day = format(subMonths(world.beganAt, 7), 'yyyy-MM-dd');
  return [
    {
      id,
      negotiationId: null,
      customerId: customer.id,
      functionId: mainWork.function.id,
      companyName: customer.company.name,
      type: 'Customer',
      workedAt: day,
      createdAt: day,
      traits: [],
      score: 4.4,
      feedback: praise[customer.language],
      scoreQuality: 5,
      scorePunctuality: 4,
      scoreCustomerFriendly: 5,
      scoreProfessionalism: 4,
      scoreMotivation: 4,
    },
  ];
}
