import type { FlowEntry } from './core/navigation/doors';

/** What answers at doors of the candidate's areas before their pages, or in place of one. */
export const candidateFlows: readonly FlowEntry[] = [];
