/*
 * Defines the FR calls around auto-backup contracts, on largely the same paths as the BE ones. The
 * country is only in the operation names, so the base path of the service has to tell the two
 * apart.
 */
import type { ApiValidationMessage } from '../core/models/shared';
import type { ApiAutoBackupContract } from '../fr/models/auto-backup';
import { answers, get, put } from '../runtime/endpoint';

/**
 * Unlike its BE counterpart, accepting declares no body. The employment lookup is found only here
 * and has interim in its path, ahead of autobackup.
 */
export const autoBackupFR = {
  candidateAutoBackupContractsFRAccept: put('/candidates/{candidateid}/contracts/autobackup/{autobackupdayid}/accept'),
  candidateAutoBackupContractsFRDecline: put(
    '/candidates/{candidateid}/contracts/autobackup/{autobackupdayid}/decline',
  ),
  candidateAutoBackupContractsFRGet: get('/candidates/{candidateid}/contracts/autobackup/{autobackupdayid}', {
    answer: answers<ApiAutoBackupContract>(),
  }),
  candidateAutoBackupContractsFRGetMissingRequirements: get(
    '/candidates/{candidateid}/contracts/autobackup/{autobackupdayid}/requirements/missing',
    { answer: answers<ApiValidationMessage[]>() },
  ),
  candidateAutoBackupContractsFRGetOpen: get('/candidates/{candidateid}/contracts/autobackup/open', {
    answer: answers<ApiAutoBackupContract[]>(),
  }),
  candidateInterimAutoBackupContractsFRGetEmployment: get(
    '/candidates/{candidateid}/contracts/interim/autobackup/{autobackupdayid}/employment',
  ),
  customerAutoBackupContractsFRClose: put('/customers/{customerid}/contracts/autobackup/{autobackupdayid}/close'),
  customerAutoBackupContractsFRGet: get('/customers/{customerid}/contracts/autobackup/{autobackupdayid}'),
};
