import { get } from '../runtime/endpoint';

export const legalValidations = {
  validationConfigGetConfigForCustomerAndSubfunction: get('/legal/validations/config/{customerid}/{subfunctionid}'),
  validationRulesGetRulesForJointCommittee: get('/legal/validations/rules/{jointcommittee}'),
};
