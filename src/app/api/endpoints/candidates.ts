import { candidateAccount, interimIntention } from './candidate-account';
import { candidateEducations } from './candidate-educations';
import { candidateLocations } from './candidate-locations';
import { candidatePapers } from './candidate-papers';
import { candidateQualities } from './candidate-qualities';
import { candidateRegistration } from './candidate-registration';
import { candidateSkills } from './candidate-skills';

/** What the core package offers about candidates. */
export const candidates = {
  ...candidateRegistration,
  ...interimIntention,
  ...candidatePapers,
  ...candidateEducations,
  ...candidateSkills,
  ...candidateQualities,
  ...candidateLocations,
  ...candidateAccount,
};
