import { ApiSiretStatus } from '#core/common/wire/rest-models/candidate-models';
import { PillColor } from '#design-system/pill/pill-types';

interface SiretStatus {
  /** The last part of the key of its text. */
  readonly status: 'pendingDocument' | 'pendingVerification' | 'disapproved' | 'approved';
  readonly pillColor: PillColor;
}

const pendingDocument: SiretStatus = { status: 'pendingDocument', pillColor: PillColor.LightGoldenrodYellow };
const pendingVerification: SiretStatus = { status: 'pendingVerification', pillColor: PillColor.TropicalBlue };
const disapproved: SiretStatus = { status: 'disapproved', pillColor: PillColor.PalePink };
const approved: SiretStatus = { status: 'approved', pillColor: PillColor.TeaGreen };

const statuses: Readonly<Record<ApiSiretStatus, SiretStatus>> = {
  [ApiSiretStatus.PendingDocument]: pendingDocument,
  [ApiSiretStatus.AwaitingValidation]: pendingVerification,
  [ApiSiretStatus.PendingVerification]: pendingVerification,
  [ApiSiretStatus.NotValid]: disapproved,
  [ApiSiretStatus.Closed]: disapproved,
  [ApiSiretStatus.NotAnAutoEntrepreneur]: disapproved,
  [ApiSiretStatus.Disapproved]: disapproved,
  [ApiSiretStatus.Deleted]: disapproved,
  [ApiSiretStatus.AutoVerified]: approved,
  [ApiSiretStatus.Verified]: approved,
};

/** How the app shows the check of a French company number. */
export function mapSiretStatus(status: ApiSiretStatus): SiretStatus {
  return statuses[status] ?? pendingVerification;
}
