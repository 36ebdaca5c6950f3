import { get, put } from '../runtime/endpoint';

export const autoBackupFR = {
  candidateAutoBackupContractsFRAccept: put('/candidates/{candidateid}/contracts/autobackup/{autobackupdayid}/accept'),
  candidateAutoBackupContractsFRDecline: put(
    '/candidates/{candidateid}/contracts/autobackup/{autobackupdayid}/decline',
  ),
  candidateAutoBackupContractsFRGet: get('/candidates/{candidateid}/contracts/autobackup/{autobackupdayid}'),
  candidateAutoBackupContractsFRGetMissingRequirements: get(
    '/candidates/{candidateid}/contracts/autobackup/{autobackupdayid}/requirements/missing',
  ),
  candidateAutoBackupContractsFRGetOpen: get('/candidates/{candidateid}/contracts/autobackup/open'),
  candidateInterimAutoBackupContractsFRGetEmployment: get(
    '/candidates/{candidateid}/contracts/interim/autobackup/{autobackupdayid}/employment',
  ),
  customerAutoBackupContractsFRClose: put('/customers/{customerid}/contracts/autobackup/{autobackupdayid}/close'),
  customerAutoBackupContractsFRGet: get('/customers/{customerid}/contracts/autobackup/{autobackupdayid}'),
};
