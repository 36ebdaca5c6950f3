import { CustomerContractType } from '#core/common/work/customer-contract-type';
import type { InfoTileConfig } from '#shared/work/promotions/info-tile';

export const contractTypes = [
  { value: CustomerContractType.InterimAndFreelance, name: 'tk.company.contractTypes.both' },
  { value: CustomerContractType.Interim, name: 'tk.company.contractTypes.interim' },
  { value: CustomerContractType.Freelance, name: 'tk.company.contractTypes.freelance' },
] as const;

export const autoBackupTile: InfoTileConfig = {
  title: 'tk.createVaca.autoBackup.title',
  description: 'tk.createVaca.autoBackup.description',
  type: 'autoBackup',
  readonlyPromoPage: true,
  candidateAutoBackup: false,
};

export const instantContractTile: InfoTileConfig = {
  title: 'tk.directContract',
  description: 'tk.newVacancy.instantContract.description',
  type: 'instantContract',
  readonlyPromoPage: true,
};
