import { get, optional, put } from '../runtime/endpoint';

export const autoBackupBE = {
  candidateAutoBackupContractsBEAccept: put('/candidates/{candidateid}/contracts/autobackup/{autobackupdayid}/accept', {
    body: { acceptAutoBackupContractRequestBE: optional() },
  }),
  candidateAutoBackupContractsBEDecline: put(
    '/candidates/{candidateid}/contracts/autobackup/{autobackupdayid}/decline',
  ),
  candidateAutoBackupContractsBEGet: get('/candidates/{candidateid}/contracts/autobackup/{autobackupdayid}'),
  candidateAutoBackupContractsBEGetMissingRequirements: get(
    '/candidates/{candidateid}/contracts/autobackup/{autobackupdayid}/requirements/missing',
  ),
  candidateAutoBackupContractsBEGetOpen: get('/candidates/{candidateid}/contracts/autobackup/open'),
  customerAutoBackupContractsBEClose: put('/customers/{customerid}/contracts/autobackup/{autobackupdayid}/close'),
  customerAutoBackupContractsBEGet: get('/customers/{customerid}/contracts/autobackup/{autobackupdayid}'),
};
