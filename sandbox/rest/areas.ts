import { account } from './account';
import { candidateAccount } from './candidate-account';
import { candidateEducations } from './candidate-educations';
import { candidateLocations } from './candidate-locations';
import { candidateMoney } from './candidate-money';
import { candidatePapers } from './candidate-papers';
import { candidateSkills } from './candidate-skills';
import { customerAccount } from './customer-account';
import { customerCompany } from './customer-company';
import { customerMoney } from './customer-money';
import { customerPool } from './customer-pool';
import { files } from './files';
import { geolocation } from './geolocation';
import type { RestHandlers } from './handlers';
import { identity } from './identity';
import { blanketContracts } from './jobs/blanket-contracts';
import { blanketVacancies } from './jobs/blanket-vacancies';
import { candidateContracts } from './jobs/candidate-contracts';
import { candidateVacancies } from './jobs/candidate-vacancies';
import { customerVacancies } from './jobs/customer-vacancies';
import { freelanceContracts } from './jobs/freelance-contracts';
import { freelanceVacancies } from './jobs/freelance-vacancies';
import { vacancyCriteria } from './jobs/vacancy-criteria';
import { marketing } from './marketing';
import { references } from './references';
import { registration } from './registration';

/** All that the sandbox answers on the REST road. An area is a file beside this one and a line here. */
export const areas: RestHandlers = {
  ...account,
  ...identity,
  ...registration,
  ...files,
  ...references,
  ...geolocation,
  ...marketing,
  ...candidateAccount,
  ...candidateEducations,
  ...candidateLocations,
  ...candidateMoney,
  ...candidatePapers,
  ...candidateSkills,
  ...customerAccount,
  ...customerCompany,
  ...customerMoney,
  ...customerPool,
  ...candidateVacancies,
  ...candidateContracts,
  ...customerVacancies,
  ...freelanceVacancies,
  ...freelanceContracts,
  ...blanketVacancies,
  ...blanketContracts,
  ...vacancyCriteria,
};
