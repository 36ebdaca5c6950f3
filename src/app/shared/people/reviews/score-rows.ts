import type { StarRow } from './star-rows';

export type ScoreField = 'score1' | 'score2' | 'score3' | 'score4' | 'score5';

/** What customers say of candidates. */
export const candidateRows: readonly StarRow<ScoreField>[] = [
  { field: 'score1', label: 'ShiftManage.s1' },
  { field: 'score2', label: 'ShiftManage.s2' },
  { field: 'score3', label: 'ShiftManage.s3' },
  { field: 'score4', label: 'ShiftManage.s4' },
  { field: 'score5', label: 'ShiftManage.s5' },
];

/** What candidates say of customers. */
export const customerRows: readonly StarRow<ScoreField>[] = [
  { field: 'score1', label: 'ShiftManage.cus.s1' },
  { field: 'score2', label: 'ShiftManage.cus.s2' },
  { field: 'score3', label: 'ShiftManage.cus.s3' },
  { field: 'score4', label: 'ShiftManage.cus.s4' },
  { field: 'score5', label: 'ShiftManage.cus.s5' },
];
