import type { Question } from '#core/navigation/brx-alert-service';
import type { InfoTileConfig } from './info-tile';

/** A replacement is looked for when somebody cancels. */
export const autoBackupTile: InfoTileConfig = {
  title: 'tk.createVaca.autoBackup.title',
  description: 'tk.createVaca.autoBackup.description',
  type: 'autoBackup',
  readonlyPromoPage: true,
  candidateAutoBackup: false,
};

/** For customers who switch it off: shifts may then stay empty. */
export const autoBackupWarning: Question = {
  header: 'tk.createVaca.autoBackup.warningMessage.title',
  message: 'tk.createVaca.autoBackup.warningMessage.description',
  no: 'tk.cancel',
  yes: 'tk.continue',
};

/** People who accept a job have the contract, without an offer. */
export const instantContractTile: InfoTileConfig = {
  title: 'tk.directContract',
  description: 'tk.newVacancy.instantContract.description',
  type: 'instantContract',
  readonlyPromoPage: true,
};

/** What the customer has chosen, to read only. What is off does nothing that the tile could promise. */
export const toChoice = (tile: InfoTileConfig, isOn: boolean, title: string): InfoTileConfig => ({
  ...tile,
  title,
  ...(!isOn && { description: undefined }),
});
