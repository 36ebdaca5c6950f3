import type { RestHandlers } from '../handlers';

/** What a customer asks of the candidates for a vacancy. The first vacancies of the world ask nothing. */
export const vacancyCriteria: RestHandlers = {
  candidatesVacancyCandidateCriteriaGetVacancyCandidateCriteriaQuestions: () => [],
  customersVacancyCandidateCriteriaGetVacancyCandidateCriteriaQuestions: () => [],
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
