export type FieldTest = (value: unknown) => boolean;

const absent = Symbol('absent');

/** A test whether a value is a record that has these fields, each as wanted; more fields do no harm. */
export function hasFields(tests: Record<string, FieldTest>): FieldTest {
  return (value) => {
    if (typeof value !== 'object' || value === null) return false;
    const record = value as Record<string, unknown>;
    return Object.entries(tests).every(([name, test]) => test(name in record ? record[name] : absent));
  };
}

/** The field may be missing; when it is there, it must pass the test. */
export function isOptional(test: FieldTest): FieldTest {
  return (value) => value === absent || value === undefined || test(value);
}

export const isNumber: FieldTest = (value) => typeof value === 'number';
export const isText: FieldTest = (value) => typeof value === 'string';
export const isAnything: FieldTest = (value) => value !== absent;

export const isIFollowCustomerRequestV1 = hasFields({ customerId: isNumber });
export const isIUnfollowCustomerRequestV1 = hasFields({ customerId: isNumber });
export const isIMakeCandidateFollowLinkRequestV1 = hasFields({ followCode: isText });
export const isIMakeCandidateLink = hasFields({ referral: isText, type: isText });
export const isICustomerDetailForCandidateRequestV1 = hasFields({ customerId: isNumber });
export const isICustomersDetailForCandidateRequestV1 = hasFields({ customerIds: Array.isArray });
export const isISaveFunctionRequest = hasFields({ sector: isAnything, sortorder: isAnything });
export const isIUpdateFunctionRequest = hasFields({ id: isAnything, sector: isAnything, sortorder: isAnything });
