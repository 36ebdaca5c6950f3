import type { JobType } from '../common/work/job-kinds';
import type { NegoStatus } from '../common/work/nego-status';
import type { ShiftStatus } from '../common/work/shift-status';
import type { Shift } from './shift';

/** A shift of a job, or one that a candidate was offered. Who fills which fields depends on where it comes from. */
export interface JobShift extends Shift {
  id?: number;
  job?: number;
  type?: JobType;
  status?: ShiftStatus;
  practical?: string;

  /** People needed, and how far they are. */
  nr?: number;
  wanted?: number;
  accepted?: number;
  selected?: number;
  offered?: number;
  interested?: number;
  score?: number;
  saturated?: boolean;

  hasbreak?: boolean;
  /** Whether all who work it have the same hours. */
  samehours?: boolean;
  /** What the law asks: breaks in minutes, the rest in hours. */
  minbreak?: number;
  minshift?: number;
  mincombinedshift?: number;
  maxshift?: number;
  /** Minutes that a new break takes. */
  break?: number;
  /** Those who were chosen for it. */
  candidates?: readonly unknown[];

  /** Hours until nobody can be asked any more; on which day that is, and at which minute of it. */
  expiry?: number;
  expiryd?: number;
  expiryh?: number;
  today?: boolean;
  canedit?: boolean;
  /** How many hours before its start it closes for changes. */
  editshiftblockhours?: number;
  caninvitenonfavs?: boolean;
  hastimetoshare?: boolean;

  /** The candidate's, when the shift is one of an offer; 0 on the shifts of the job. */
  negotiation?: number;
  negotiationstatus?: NegoStatus;
  candidate?: number;
  chosen?: boolean;
  gross?: number;
  /** A freelancer's, an hour. */
  fee?: number;
}
