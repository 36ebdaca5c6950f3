import type { ValueOf } from '#core/common/values/value-of';

export const IconType = {
  user: 'user',
  euro: 'euro',
  upload: 'upload',
  heart: 'heart',
  qr: 'qr',
  none: 'none',
  sparkles: 'sparkles',
} as const;
export type IconType = ValueOf<typeof IconType>;

export const IconSize = {
  size14: 'size14',
  size16: 'size16',
  size18: 'size18',
  size20: 'size20',
  size22: 'size22',
  size26: 'size26',
  size34: 'size34',
  size52: 'size52',
  none: 'none',
} as const;
export type IconSize = ValueOf<typeof IconSize>;

export const IconStyle = { light: 'light', solid: 'solid', regular: 'regular' } as const;
export type IconStyle = ValueOf<typeof IconStyle>;

/** All weights of the icon font. */
export type GlyphWeight = IconStyle | 'thin';
