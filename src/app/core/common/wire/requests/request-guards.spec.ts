/*
 * Runs a sample of the request guards over records they must accept and records they must refuse.
 * The samples cover extra fields, missing fields, null, and values of the wrong type.
 */
import { isIFollowCustomerRequestV1, isIMakeCandidateLink, isIUpdateFunctionRequest } from './request-guards';
import {
  isIDeleteCustomerSubfunctionRequestV1,
  isIGetSubfunctionWorkingTasksRequestV1,
  isIUpdateCustomerSubfunctionRiskLevelRequestV1,
} from './subfunction-guards';

describe('request guards', () => {
  // Each row holds a guard, its right values and its wrong ones. A key holding null or undefined
  // satisfies a field that only has to be present, but a key left out does not.
  it.each([
    [isIFollowCustomerRequestV1, [{ customerId: 1 }, { customerId: 1, more: '' }], [{ customerId: '1' }, {}, null, 1]],
    [isIMakeCandidateLink, [{ referral: 'a', type: 'b' }], [{ referral: 'a' }]],
    [isIUpdateFunctionRequest, [{ id: null, sector: undefined, sortorder: 0 }], [{ sector: 1, sortorder: 1 }]],
    [isIDeleteCustomerSubfunctionRequestV1, [{ id: 1 }, { id: 1, customerId: 2 }], [{ id: 1, customerId: null }]],
    [isIUpdateCustomerSubfunctionRiskLevelRequestV1, [{ id: 1, riskLevelId: 3 }], [{ id: 1, riskLevelId: 4 }]],
    [
      isIGetSubfunctionWorkingTasksRequestV1,
      [{ subfunctionId: 1 }, { subfunctionId: 1, defaultOnly: null }],
      [{ subfunctionId: 1, defaultOnly: 'Y' }, { defaultOnly: true }],
    ],
  ])('%# tell the right records from the wrong ones', (guard, right, wrong) => {
    // Array map also passes an index and the array, which the guards ignore because they take one
    // parameter.
    expect(right.map(guard)).not.toContain(false);
    expect(wrong.map(guard)).not.toContain(true);
  });
});
