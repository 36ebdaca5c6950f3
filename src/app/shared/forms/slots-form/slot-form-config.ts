/** What a slots form offers. What a given configuration leaves out is off. */
export interface SlotFormConfig {
  readonly addSlotEnabled?: boolean;
  readonly showDivider?: boolean;
  /** Slots can be deleted while there is more than one. */
  readonly deleteEnabled?: boolean;
  /** A slot that starts before the one above it has ended lies on the next day. */
  readonly canGoOverMidnight?: boolean;
  readonly canPassNoonAfterMidnight?: boolean;
  /** The stop of a planned night, in minutes. A start in the small hours then counts as after midnight. */
  readonly nightUntil?: number;
  readonly breakEnabled?: boolean;
  /** Times keep to quarters of an hour. */
  readonly byQuarter?: boolean;
  /** For the owner: the form itself sets no limit. */
  readonly maxSlots?: number;
}

export const defaultSlotFormConfig: SlotFormConfig = {
  addSlotEnabled: true,
  showDivider: true,
  deleteEnabled: true,
  canGoOverMidnight: true,
  canPassNoonAfterMidnight: false,
  breakEnabled: true,
  maxSlots: 5,
};
