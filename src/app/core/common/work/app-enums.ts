import { CandHighlightType as SharedHighlightType } from './candidate-kinds';
import { NegoStatus as SharedNegoStatus } from './nego-status';
import type { ValueOf } from '../values/value-of';

/** The shared statuses, and the offer that a customer took back. */
export const NegoStatus = { ...SharedNegoStatus, Revoked: 'V' } as const;
export type NegoStatus = ValueOf<typeof NegoStatus>;

/** The shared highlights, and one that only this app shows. */
export const CandHighlightType = { ...SharedHighlightType, Eiti: 'EITI' } as const;
export type CandHighlightType = ValueOf<typeof CandHighlightType>;
