import { NegoStatus } from '#core/common/work/nego-status';

const labels: Readonly<Record<string, string>> = {
  [NegoStatus.Interested]: 'JobManage.interested',
  [NegoStatus.NotInterested]: 'JobManage.notinterested',
  [NegoStatus.Offered]: 'JobManage.pending',
  [NegoStatus.Rejected]: 'JobManage.rejected',
  [NegoStatus.TooLate]: 'JobManage.toolate',
  [NegoStatus.Accepted]: 'tk.accepted',
  [NegoStatus.CancelledByCandidate]: 'JobManage.canceled',
  [NegoStatus.CancelledByCustomer]: 'JobManage.canceled',
  [NegoStatus.Revoked]: 'jobmanage.blanketcontract.revoked',
  [NegoStatus.ChangeRequest]: 'jobdetail.changepending',
  [NegoStatus.CancelRequest]: 'planning.cancelpending',
  [NegoStatus.Declined]: 'JobManage.declined',
  [NegoStatus.Frozen]: 'JobManage.frozen',
  // Job days have invitations in place of offers.
  OD: 'JobManage.pending.jobday',
  DD: 'JobManage.declined.jobday',
};

/** Stands for a state that has no text. */
export const unnamedStatus = '???';

/** What customers read of a candidate's state: the key of its text. */
export const statusLabel = (letter: string, isJobDay = false): string =>
  (isJobDay && labels[`${letter}D`]) || (labels[letter] ?? unnamedStatus);
