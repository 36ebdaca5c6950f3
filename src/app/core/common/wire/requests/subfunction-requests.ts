/*
 * Names the request words for sub-functions in two constant objects, one general and one for
 * customers, each paired with a union type of its values, so that the compiler rejects a word that
 * is in neither the object nor its type.
 */
import type { ValueOf } from '#core/common/values/value-of';

export const SubfunctionRequests = {
  Customer: 'customer',
  Workplace: 'workplace',
  Qualifications: 'qualifications',
  Licences: 'licences',
  WorkingResources: 'workingresources',
  WorkingTasks: 'workingtasks',
  WorkingRisks: 'workingrisks',
  List: 'list',
  Get: 'get',
  Save: 'save',
  Delete: 'delete',
  SubfunctionCoefficients: 'subfunction_coefficients',
  SubfunctionLicences: 'subfunction_licences',
  SubfunctionInfoDoc_upload: 'infodoc_upload',
  SubfunctionInfoDoc_get: 'infodoc_get',
  SubfunctionInfoDoc_delete: 'infodoc_delete',
} as const;
export type SubfunctionRequests = ValueOf<typeof SubfunctionRequests>;

/**
 * The word "delete" stands in both sets, so the types alone can't tell these two requests apart.
 */
export const CustomerSubfunctionRequests = {
  Requirements: 'requirements',
  Create: 'create',
  CreateDefault: 'createdefault',
  Delete: 'delete',
  UpdateRiskLevel: 'updaterisklevel',
  Sign: 'sign',
  Approve: 'approve',
  Update: 'update',
  JobSheet: 'jobsheet',
  originalSubfunctionJobsheet: 'originalsubfunctionjobsheet',
} as const;
export type CustomerSubfunctionRequests = ValueOf<typeof CustomerSubfunctionRequests>;
