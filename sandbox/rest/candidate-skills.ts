import type { ApiQuality, ApiQualityType, ApiTraitsRequest } from '#api/core/models/skills';
import { sum } from '#core/common/values/values';
import type { Call } from '../call';
import { Refusal } from '../refusal';
import { refusals } from '../refusals';
import { reviewsOf } from '../world/reviews';
import { awaitsRating, demandHire, rateCandidate } from '../world/work/days';
import { tell } from '../world/work/notices';
import type { RestHandlers } from './handlers';

/** What candidates can do, by their own word and by others'. */
export const candidateSkills: RestHandlers = {
  candidatesLanguagesGetLanguages: ({ id }, { world }) => [...world.dossiers.candidate(id).languages],
  candidatesLanguagesSetLanguages: ({ id, candidateLanguage }, { world }) => {
    world.dossiers.candidate(id).languages = candidateLanguage ?? [];
  },
  candidatesProgrammingLanguageGetCandidateProgrammingLanguages: ({ candidateid }, { world }) => [
    ...world.dossiers.candidate(candidateid).programmingLanguages,
  ],
  candidatesProgrammingLanguageUpdateCandidateProgrammingLanguages: ({ candidateid, ...given }, { world }) => {
    world.dossiers.candidate(candidateid).programmingLanguages = given.candidateProgrammingLanguage ?? [];
  },
  candidatesSoftwareGetCandidateSoftware: ({ id }, { world }) => [...world.dossiers.candidate(id).software],
  candidatesSoftwareUpdateCandidateSoftware: ({ id, ...given }, { world }) => {
    world.dossiers.candidate(id).software = given.candidatesSoftwareGetCandidateSoftware200ResponseInner ?? [];
  },
  candidatesVehiclesGetCandidateVehicles: ({ candidateid }, { world }) =>
    world.dossiers.candidate(candidateid).vehicles,
  candidatesVehiclesUpdateCandidateVehicles: ({ candidateid, vehicle }, { world }) => {
    world.dossiers.candidate(candidateid).vehicles = vehicle ?? [];
  },
  candidatesEquipmentGetCandidateEquipment: ({ id }, { world }) => world.dossiers.candidate(id).equipment,
  candidatesEquipmentUpdateCandidateEquipment: ({ id, requestBody }, { world }) => {
    world.dossiers.candidate(id).equipment = requestBody ?? [];
  },
  candidatesExperienceGetExperience: ({ id }, { world }) => world.dossiers.candidate(id).experience,
  candidatesExperienceUpdateExperience: ({ id, candidatesExperienceUpdateExperienceRequest: given }, { world }) => {
    if (given) world.dossiers.candidate(id).experience = given;
  },

  /** What a candidate hides is for nobody else. */
  candidatesQualityFindCandidateQualitiesByType: ({ id, type }, { person, world }) =>
    world.dossiers
      .candidate(id)
      .qualities.filter(({ qualityType }) => !type || qualityType === qualityTypes[type])
      .filter(({ published }) => published || person.id === Number(id)),
  candidatesQualityUpdateCandidateTraits: ({ id, candidatesQualityUpdateCandidateTraitsRequest: given }, call) => {
    const { qualities } = call.world.dossiers.candidate(id);
    const own = qualities.findIndex(({ qualityType }) => qualityType === 'CandidateTraits');
    if (own >= 0) qualities.splice(own, 1);
    addQuality(id, 'CandidateTraits', given, call);
  },
  candidatesQualityCreateCandidateEndorsement: ({ id, ...given }, call) => {
    const { world, person: from } = call;
    if (from.id === Number(id)) throw new Refusal(refusals.ownEndorsement);
    tell(world, world.candidate(id), 'FriendEndorsementReceived', { candidate: world.candidate(id), from });
    return addQuality(id, 'CandidateEndorsements', given.candidatesQualityCreateCandidateEndorsementRequest, call);
  },
  candidatesQualityCreateCandidateReview: ({ id, candidatesQualityCreateCandidateReviewRequest: given }, call) =>
    addQuality(id, 'CandidateReviews', given, call),
  candidatesQualityPublishCandidateReviewQuality: ({ id, reviewid }, call) =>
    publish(id, 'CandidateReviews', reviewid, true, call),
  candidatesQualityUnPublishCandidateReviewQuality: ({ id, reviewid }, call) =>
    publish(id, 'CandidateReviews', reviewid, false, call),
  candidatesQualityPublishCandidateEndorsement: ({ id, endorsementid }, call) =>
    publish(id, 'CandidateEndorsements', endorsementid, true, call),
  candidatesQualityUnPublishCandidateEndorsement: ({ id, endorsementid }, call) =>
    publish(id, 'CandidateEndorsements', endorsementid, false, call),
  candidatesQualityGetEndorsementsLink: ({ id }, { sandbox }) => ({
    shortLink: `${sandbox.address}/candidate/referral/${id}/endorse`,
  }),

  candidatesRatingFindByCandidate: ({ id }, { world }) => world.dossiers.candidate(id).ratings,
  candidatesRatingFindByCandidateAndFunction: ({ id, fn }, { world }) => {
    const rating = world.dossiers.candidate(id).ratings.find(({ functionId }) => functionId === Number(fn));
    if (!rating) throw new Refusal('There is no rating for this work yet.', 404);
    return rating;
  },
  candidatesRatingUpdateByCandidateAndFunction: ({ id, fn, ...given }, { world, now }) => {
    const { ratings } = world.dossiers.candidate(id);
    const { score = 0, description } = given.candidatesRatingUpdateByCandidateAndFunctionRequest ?? {};
    const index = ratings.findIndex(({ functionId }) => functionId === Number(fn));
    const moment = now.toISOString();
    ratings[index < 0 ? ratings.length : index] = {
      candidateId: Number(id),
      functionId: Number(fn),
      score,
      description: description ?? null,
      created: ratings[index]?.created ?? moment,
      modified: moment,
    };
  },

  candidatesReviewsGetReview: ({ id }, { person, world }) => reviewsOf(world.candidate(id), world, person),
  candidatesReviewsGetReviewByNegotiation: ({ id, negotiationid }, { world }) => {
    const reviews = reviewsOf(world.candidate(id), world);
    const review = reviews.find(({ negotiationId }) => negotiationId === Number(negotiationid));
    if (!review) throw new Refusal('There is no review of this job yet.', 404);
    return review;
  },
  candidatesReviewsCreatorCreateReview: ({ candidateid, candidateReviewCreationRequest: given }, call) => {
    if (!given) return {};
    const { traitIds, at, ...review } = given;
    const stars = [
      review.scoreQuality,
      review.scorePunctuality,
      review.scoreCustomerFriendly,
      review.scoreProfessionalism,
      review.scoreMotivation,
    ].map((star) => star ?? 0);
    const day = call.world.jobs
      .ofCustomer(call.customer)
      .filter((nego) => nego.candidate.id === Number(candidateid) && awaitsRating(nego))
      .findLast(({ job }) => job.subfunction.function.id === review.functionId);
    if (day) {
      const [score1, score2, score3, score4, score5] = stars;
      const feedback = review.feedback ?? '';
      rateCandidate(demandHire(day), { score1, score2, score3, score4, score5, score: 0, feedback });
      return { id: day.id };
    }
    const id = call.world.newId();
    call.world.dossiers.candidate(candidateid).reviews.push({
      ...review,
      id,
      customerId: call.customer.id,
      negotiationId: null,
      score: Math.round(sum(stars) / stars.length),
      type: 'Customer',
      traits: traitIds,
      workedAt: at,
      createdAt: call.now.toISOString(),
      companyName: call.customer.company.name,
    });
    return { id };
  },

  candidatesWorkHistoriesNLGetCandidateWorkHistories: ({ candidateid }, { world }) =>
    world.dossiers.candidate(candidateid).workHistories,
  candidatesWorkHistoriesNLGetCandidateWorkHistorySubfunction: ({ candidateid, subfunctionid }, { world }) => {
    const { workHistories } = world.dossiers.candidate(candidateid);
    const history = workHistories.find(({ subfunctionId }) => subfunctionId === Number(subfunctionid));
    if (!history) throw new Refusal('Nothing is known of earlier weeks.', 404);
    return history;
  },
  candidatesWorkHistoriesNLInsertCandidateWorkHistory: ({ candidateid, ...given }, { world }) => {
    const history = given.candidateWorkHistoryPostRequest;
    if (history) world.dossiers.candidate(candidateid).workHistories.push({ ...history, id: world.newId() });
  },
  candidatesWorkHistoriesNLUpdateCandidateWorkHistory: ({ candidateid, workhistoryid, ...given }, { world }) => {
    const { workHistories } = world.dossiers.candidate(candidateid);
    const index = workHistories.findIndex(({ id }) => id === Number(workhistoryid));
    if (index < 0) throw new Refusal('There is no such entry.', 404);
    workHistories[index] = { ...workHistories[index], ...given.candidateWorkHistoryPutRequest };
  },
};

const qualityTypes: Readonly<Record<string, ApiQualityType>> = {
  C: 'CandidateTraits',
  B: 'BackofficeTraits',
  E: 'CandidateEndorsements',
  R: 'CandidateReviews',
};

function addQuality(
  candidate: number | string,
  qualityType: ApiQualityType,
  given: (ApiTraitsRequest & { readonly feedback?: string; readonly candidateReviewId?: number }) | null | undefined,
  { world, person, now }: Call,
): ApiQuality {
  const quality = {
    id: world.newId(),
    candidateId: Number(candidate),
    qualityType,
    traits: given?.traitIds ?? [],
    createdById: person.id,
    created: now.toISOString(),
    feedback: given?.feedback,
    reviewId: given?.candidateReviewId,
    published: true,
  };
  world.dossiers.candidate(candidate).qualities.push(quality);
  return quality;
}

function publish(
  candidate: number | string,
  type: ApiQualityType,
  quality: number | string,
  published: boolean,
  { world }: Call,
): void {
  const { qualities } = world.dossiers.candidate(candidate);
  const index = qualities.findIndex(({ id, qualityType }) => id === Number(quality) && qualityType === type);
  if (index < 0) throw new Refusal('There is no such review.', 404);
  qualities[index] = { ...qualities[index], published };
}
