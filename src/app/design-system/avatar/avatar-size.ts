import type { ValueOf } from '#core/common/values/value-of';

/** The number is the diameter in pixels. */
export const AvatarSize = {
  size32: 'size32',
  size40: 'size40',
  size48: 'size48',
  size80: 'size80',
  size125: 'size125',
  size180: 'size180',
} as const;
export type AvatarSize = ValueOf<typeof AvatarSize>;
