/** What people read about their safety before they begin. */
export interface ApiSafetyDocument {
  readonly hireId: number;
  readonly url: string;
  /** Missing for the one that everybody reads. */
  readonly workingriskId?: number;
}
