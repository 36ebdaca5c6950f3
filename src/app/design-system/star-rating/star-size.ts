import type { ValueOf } from '#core/common/values/value-of';

export const StarSize = {
  ExtraSmall: 'extra-small',
  Small: 'small',
  Medium: 'medium',
  Large: 'large',
  ExtraLarge: 'extra-large',
  ExtraExtraLarge: 'extra-extra-large',
} as const;
export type StarSize = ValueOf<typeof StarSize>;
