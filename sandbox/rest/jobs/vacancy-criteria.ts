import type { ApiCriteriaQuestion } from '#api/core/models/vacancies';
import type { Call } from '#sandbox/call';
import type { RestHandlers } from '../handlers';

/** What a customer asks of the candidates for a vacancy: a question for each sentence about the ideal one. */
export const vacancyCriteria: RestHandlers = {
  candidatesVacancyCandidateCriteriaGetVacancyCandidateCriteriaQuestions: ({ vacancyid }, call) =>
    questions(vacancyid, call),
  customersVacancyCandidateCriteriaGetVacancyCandidateCriteriaQuestions: ({ vacancyid }, call) =>
    questions(vacancyid, call),
  candidatesVacancyCandidateCriteriaSaveVacancyCandidateCriteriaAnswers: (
    { candidateid, vacancyid, vacancyCandidateCriteriaAnswerRequestInner: given },
    { world },
  ) => {
    world.criteriaAnswers.set(`${vacancyid} ${candidateid}`, given ?? []);
  },
  customersVacancyCandidateCriteriaGetVacancyCandidateCriteriaAnswersForCandidate: (
    { candidateid, vacancyid },
    { world },
  ) => world.criteriaAnswers.get(`${vacancyid} ${candidateid}`) ?? [],
  customerVacancyRecommendationsFindOfferedRecommendationByVacancyIdAndCandidateId: () => ({ recommendation: null }),
};

/** Regular work asks nothing, so a number that is no job's is fine. */
function questions(vacancy: number | string, { world }: Call): ApiCriteriaQuestion[] {
  const { criteria = '' } = world.jobs.list.find(({ id }) => id === Number(vacancy)) ?? {};
  const sentences = criteria.split(/[.!?;\n]+/).map((sentence) => sentence.trim());
  return sentences.filter(Boolean).map((sentence, index) => ({ id: index + 1, question: `${sentence}?` }));
}
