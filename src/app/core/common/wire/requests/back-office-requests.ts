/*
 * Lists the request words for back-office work on candidates and customers, each set with a type
 * of the same name drawn from its values. HijackApp is the same word in both sets, so the word
 * alone does not tell which of the two is meant.
 */
import type { ValueOf } from '#core/common/values/value-of';

export const BoCandidateRequests = {
  HijackApp: 'hijackapp',
} as const;
export type BoCandidateRequests = ValueOf<typeof BoCandidateRequests>;

export const BoCustomerRequests = {
  Deactivate: 'deactivate',
  Reactivate: 'reactivate',
  Get: 'get',
  GetCustomerJointCommittees: 'getcustomerjointcommittees',
  UpdateCustomerJointCommittee: 'updatecustomerjointcommittee',
  SaveCoefficients: 'savecoefficients',
  GetCoefficients: 'getcoefficients',
  UpdateCustomerContractSettings: 'updatecustomercontractsettings',
  HijackDesktop: 'hijackdesktop',
  HijackApp: 'hijackapp',
  UpdateLmra: 'updatelmra',
} as const;
export type BoCustomerRequests = ValueOf<typeof BoCustomerRequests>;
