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
import { invoices } from './invoices';
import { autoBackup } from './jobs/auto-backup';
import { blanketContracts } from './jobs/blanket-contracts';
import { blanketVacancies } from './jobs/blanket-vacancies';
import { candidateContracts } from './jobs/candidate-contracts';
import { candidateVacancies } from './jobs/candidate-vacancies';
import { customerContracts } from './jobs/customer-contracts';
import { customerVacancies } from './jobs/customer-vacancies';
import { freelanceAcceptance } from './jobs/freelance-acceptance';
import { freelanceOffers } from './jobs/freelance-offers';
import { regularOffers } from './jobs/regular-offers';
import { regularVacancies } from './jobs/regular-vacancies';
import { safetyDocuments } from './jobs/safety-documents';
import { timesheetPrices } from './jobs/timesheet-prices';
import { timesheets } from './jobs/timesheets';
import { vacancyCreation } from './jobs/vacancy-creation';
import { vacancyCriteria } from './jobs/vacancy-criteria';
import { vacancyValidation } from './jobs/vacancy-validation';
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
  ...invoices,
  ...candidatePapers,
  ...candidateSkills,
  ...customerAccount,
  ...customerCompany,
  ...customerMoney,
  ...customerPool,
  ...vacancyCreation,
  ...vacancyValidation,
  ...vacancyCriteria,
  ...customerVacancies,
  ...candidateVacancies,
  ...freelanceOffers,
  ...freelanceAcceptance,
  ...customerContracts,
  ...candidateContracts,
  ...safetyDocuments,
  ...timesheets,
  ...timesheetPrices,
  ...blanketVacancies,
  ...blanketContracts,
  ...regularOffers,
  ...regularVacancies,
  ...autoBackup,
};
