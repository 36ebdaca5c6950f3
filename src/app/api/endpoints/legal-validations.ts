/*
 * Declares the GET endpoints for legal validation: configuration is looked up by customer and
 * subfunction, rules by joint committee.
 */
import type { ApiSubfunctionRules } from '../core/models/customers';
import { answers, get } from '../runtime/endpoint';

export const legalValidations = {
  validationConfigGetConfigForCustomerAndSubfunction: get('/legal/validations/config/{customerid}/{subfunctionid}', {
    answer: answers<ApiSubfunctionRules>(),
  }),
  validationRulesGetRulesForJointCommittee: get('/legal/validations/rules/{jointcommittee}'),
};
