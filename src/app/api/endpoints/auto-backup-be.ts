/*
 * Defines the BE calls around auto-backup contracts: a candidate reads, accepts or declines one,
 * and a customer reads or closes it. Each entry pairs a path with the types of its body and
 * answer, where these are given.
 */
import type { ApiSchoolDayWork } from '../be/models/work';
import type { ApiValidationMessage } from '../core/models/shared';
import type { ApiAutoBackupContract, ApiAutoBackupDay } from '../fr/models/auto-backup';
import { answers, get, optional, put } from '../runtime/endpoint';

/**
 * Accepting can carry school-day work, but the body is optional. The list of open contracts has
 * the word open where the other candidate paths take an autobackupdayid.
 */
export const autoBackupBE = {
  candidateAutoBackupContractsBEAccept: put('/candidates/{candidateid}/contracts/autobackup/{autobackupdayid}/accept', {
    body: { acceptAutoBackupContractRequestBE: optional<ApiSchoolDayWork>() },
  }),
  candidateAutoBackupContractsBEDecline: put(
    '/candidates/{candidateid}/contracts/autobackup/{autobackupdayid}/decline',
  ),
  candidateAutoBackupContractsBEGet: get('/candidates/{candidateid}/contracts/autobackup/{autobackupdayid}', {
    answer: answers<ApiAutoBackupContract>(),
  }),
  candidateAutoBackupContractsBEGetMissingRequirements: get(
    '/candidates/{candidateid}/contracts/autobackup/{autobackupdayid}/requirements/missing',
    { answer: answers<ApiValidationMessage[]>() },
  ),
  candidateAutoBackupContractsBEGetOpen: get('/candidates/{candidateid}/contracts/autobackup/open', {
    answer: answers<ApiAutoBackupContract[]>(),
  }),
  customerAutoBackupContractsBEClose: put('/customers/{customerid}/contracts/autobackup/{autobackupdayid}/close'),
  customerAutoBackupContractsBEGet: get('/customers/{customerid}/contracts/autobackup/{autobackupdayid}', {
    answer: answers<ApiAutoBackupDay>(),
  }),
};
