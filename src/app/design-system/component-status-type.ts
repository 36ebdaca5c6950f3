import type { ValueOf } from '../core/common/values/value-of';

/** What a component tells by its colour. */
export const ComponentStatusType = {
  default: 'default',
  success: 'success',
  warning: 'warning',
  danger: 'danger',
  info: 'info',
  quickInfo: 'quickInfo',
} as const;
export type ComponentStatusType = ValueOf<typeof ComponentStatusType>;
