import { customerAccount } from './customer-account';
import { customerCompany } from './customer-company';
import { customerLocations } from './customer-locations';
import { customerMandates } from './customer-mandates';
import { customerPool } from './customer-pool';
import { customerSubfunctions } from './customer-subfunctions';

/** What every package offers about customers. */
export const customers = {
  ...customerLocations,
  ...customerPool,
  ...customerCompany,
  ...customerSubfunctions,
  ...customerMandates,
  ...customerAccount,
};
