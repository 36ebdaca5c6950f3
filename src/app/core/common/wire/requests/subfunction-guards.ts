/*
 * Builds the run-time guards for subfunction requests and responses out of small field tests.
 * Shared field lists are plain objects that are spread into larger ones, and hasFields turns each
 * finished list into a guard. The guards return a boolean and do not narrow the type of what they
 * check. Since unknown fields are tolerated, a record that passes a larger guard also passes the
 * smaller one it was built from.
 */
import { RiskLevelId } from '#core/common/work/subfunction-kinds';
import { isRequestBooleanValue } from '#core/common/values/values';
import type { FieldTest } from './request-guards';
import { hasFields, isAnything, isNumber, isOptional, isText } from './request-guards';

/**
 * Wrapped so that only the value is handed on; the second parameter of isRequestBooleanValue stays
 * out of play.
 */
const isFlag: FieldTest = (value) => isRequestBooleanValue(value);
/**
 * The second argument also lets null through: { subfunctionId: 1, defaultOnly: null } passes,
 * while "Y" in that field is refused.
 */
const isFlagOrNothing: FieldTest = (value) => isRequestBooleanValue(value, true);
const isBoolean: FieldTest = (value) => typeof value === 'boolean';
/**
 * Checks against the listed ids themselves, not just for a number: 3 passes and 4 does not.
 */
const isRiskLevel: FieldTest = (value) => Object.values<unknown>(RiskLevelId).includes(value);

/**
 * Makes a list of tests from bare names. Each named key has to be there, but its value may be
 * anything, null and undefined included.
 */
const anythingIn = (...names: string[]) => Object.fromEntries(names.map((name) => [name, isAnything]));

/**
 * Both fields may be missing, so an empty record passes; null itself does not, as it is not a
 * record.
 */
export const isIGetSubfunctionsForCustomerRequestV1 = hasFields({
  id: isOptional(isNumber),
  defaultOnly: isOptional(isFlagOrNothing),
});

/**
 * One function serves the four guards below, so a change here alters all of them at once.
 */
const ofSubfunction = hasFields({ defaultOnly: isOptional(isFlagOrNothing), subfunctionId: isNumber });
export const isIGetSubfunctionWorkingTasksRequestV1 = ofSubfunction;
export const isIGetSubfunctionWorkingResourcesRequestV1 = ofSubfunction;
export const isIGetSubfunctionWorkplacesRequestV1 = ofSubfunction;
export const isIGetSubfunctionQualificationsRequestV1 = ofSubfunction;
/**
 * Does not look at defaultOnly, so a value there that the guards above would refuse goes unnoticed
 * here.
 */
export const isIGetSubfunctionLicencesRequestV1 = hasFields({ subfunctionId: isNumber });

/**
 * Most fields only have to be present. The two certificate fields are the other way round: they
 * may be missing, but when given they must be flags.
 */
const baseResponse = {
  ...anythingIn('pc', 'wt', 'type', 'id', 'name', 'function', 'sector', 'isDefault', 'defaultPc', 'canFlex'),
  ...anythingIn('allowSundayWork', 'wageTableCategory', 'category', 'wpfId', 'riskLevelId', 'experienceRequired'),
  ...anythingIn('educationRequired', 'qualificationsDetails', 'isDangerousOrUnhealthy'),
  goodConductCertificateRequired: isOptional(isFlag),
  healthCertificateRequired: isOptional(isFlag),
};
const workplace = anythingIn('workplace');
const extraData = anythingIn(
  'enabled',
  'maxHoursAllowed',
  'maxNormalHours',
  'sortorder',
  'studentcategory',
  'safetyFunction',
);
export const isISubfunctionBaseResponseV2 = hasFields(baseResponse);
export const isIHasWorkplaceResponse = hasFields(workplace);
export const isISubfunctionResponseV2 = hasFields({ ...baseResponse, ...workplace });
export const isISubfunctionExtendedResponseExtraData = hasFields(extraData);
/**
 * The merged lists have no name in common, so the order of the spreads does not matter. A name
 * added to both would take the test from the later one.
 */
export const isISubfunctionExtendedBaseResponse = hasFields({ ...extraData, ...baseResponse });
export const isISubfunctionExtendedResponse = hasFields({ ...extraData, ...baseResponse, ...workplace });
export const isISubfunctionListItemResponse = hasFields(
  anythingIn('id', 'name', 'category', 'wt', 'wageTableCategory', 'function', 'enabled'),
);

/**
 * Many names are all lower case here where the response uses capitals, for example "canflex"
 * against "canFlex" and "defaultpc" against "defaultPc". Keys are matched by exact case, so a
 * response cannot be passed back as a save request unchanged. isDangerousOrUnhealthy may be
 * missing here, although the response must carry it.
 */
const saveBase = {
  ...anythingIn('function', 'type', 'allowsundaywork', 'maxhoursallowed', 'maxnormalhours', 'canflex', 'default'),
  ...anythingIn('defaultpc', 'enabled', 'risklevel', 'pc', 'safetyfunction', 'sortorder', 'studentcategory', 'wt'),
  ...anythingIn('wagetablecategory', 'experienceRequired', 'educationRequired', 'qualificationsDetails'),
  ...anythingIn('subfunctionCoefficients', 'subfunctionLicenceIds', 'canAutoCreateCustomerSubfunction'),
  goodConductCertificateRequired: isOptional(isFlag),
  healthCertificateRequired: isOptional(isFlag),
  isDangerousOrUnhealthy: isOptional(isFlag),
};
/**
 * The key workplaceId has to be there even when no workplace is chosen; null is enough. Left out,
 * the record passes only the base guard.
 */
const save = { ...saveBase, workplaceId: isAnything };
export const isISaveSubfunctionBaseRequest = hasFields(saveBase);
export const isISaveSubfunctionRequest = hasFields(save);
/**
 * Asks for an id on top of the save fields, but accepts any value for it, null included.
 */
export const isIUpdateSubfunctionRequest = hasFields({ ...save, id: isAnything });
export const isISaveSubfunctionWorkingTasksRequest = hasFields(anythingIn('subfunctionWorkingTaskIds'));
export const isISaveSubfunctionWorkingResourcesRequest = hasFields(anythingIn('subfunctionWorkingResourceIds'));

/**
 * Stricter than the save lists above, since types are tested and not just presence. The ids and
 * the three flags at the top are required. An optional field may be missing or undefined, but null
 * fails for workplaceId, enabled and the two id lists. qualificationDetails is the one that names
 * null as allowed, and its spelling differs from qualificationsDetails in the other lists.
 */
const create = {
  customerId: isNumber,
  subfunctionId: isNumber,
  isMedicalExaminationRequired: isFlag,
  agreeTasksAreCorrect: isFlag,
  agreeDataIsCorrect: isFlag,
  workplaceId: isOptional(isNumber),
  enabled: isOptional(isBoolean),
  licenceIds: isOptional(Array.isArray),
  certificateIds: isOptional(Array.isArray),
  educationRequired: isOptional(isFlag),
  experienceRequired: isOptional(isFlag),
  goodConductCertificateRequired: isOptional(isFlag),
  healthCertificateRequired: isOptional(isFlag),
  isDangerousOrUnhealthy: isOptional(isFlag),
  qualificationDetails: isOptional((value) => value === null || isText(value)),
};
export const isIGetCustomerSubfunctionRequirementsRequestV1 = hasFields({ subfunctionId: isNumber });
/**
 * Only the array itself is tested, not its entries, so an empty list passes and so does one
 * holding text.
 */
export const isICreateDefaultCustomerSubfunctionRequestV1 = hasFields({ subfunctionIds: Array.isArray });
export const isICreateCustomerSubfunctionBaseRequestV1 = hasFields(create);
/**
 * Repeats the whole create list, so an update must carry the required flags again and not just the
 * changed fields.
 */
export const isIUpdateCustomerSubfunctionBaseRequestV1 = hasFields({ ...create, id: isNumber });
/**
 * Leaving customerId out is fine, but sending it as null is refused: { id: 1 } passes and { id: 1,
 * customerId: null } does not.
 */
export const isIDeleteCustomerSubfunctionRequestV1 = hasFields({ id: isNumber, customerId: isOptional(isNumber) });
export const isIUpdateCustomerSubfunctionRiskLevelRequestV1 = hasFields({ id: isNumber, riskLevelId: isRiskLevel });
/**
 * Wants a real true or false, unlike the create list, where the same field goes through the flag
 * test. A value of false passes, so the guard does not show that the tasks were agreed to.
 */
export const isISignCustomerSubfunctionBaseRequestV1 = hasFields({ agreeTasksAreCorrect: isBoolean, id: isNumber });
export const isICustomerSubfunctionJobSheetRequestV1 = hasFields({ id: isNumber });
export const isIOriginalSubfunctionJobSheetRequestV1 = hasFields({ subfunctionId: isNumber });
