type FieldTests = Record<string, (value: unknown) => boolean>;

/** A test whether a value is a record that has these fields, each as wanted; more fields do no harm. */
export function hasFields(tests: FieldTests): (value: unknown) => boolean {
  return (value) =>
    typeof value === 'object' &&
    value !== null &&
    Object.entries(tests).every(([key, test]) => key in value && test((value as Record<string, unknown>)[key]));
}

const isNumber = (value: unknown) => typeof value === 'number';
const isText = (value: unknown) => typeof value === 'string';
const isAnything = () => true;

export const isIFollowCustomerRequestV1 = hasFields({ customerId: isNumber });
export const isIUnfollowCustomerRequestV1 = hasFields({ customerId: isNumber });
export const isIMakeCandidateFollowLinkRequestV1 = hasFields({ followCode: isText });
export const isIMakeCandidateLink = hasFields({ referral: isText, type: isText });
export const isICustomerDetailForCandidateRequestV1 = hasFields({ customerId: isNumber });
export const isICustomersDetailForCandidateRequestV1 = hasFields({ customerIds: Array.isArray });
export const isISaveFunctionRequest = hasFields({ sector: isAnything, sortorder: isAnything });
export const isIUpdateFunctionRequest = hasFields({ id: isAnything, sector: isAnything, sortorder: isAnything });
