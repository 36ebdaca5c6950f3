import type { ValueOf } from '#core/common/values/value-of';

/** The palette of the pill; `_palette.scss` holds the colours. */
export const PillColor = {
  Punch: 'punch',
  Saphire: 'saphire',
  Navy: 'navy',
  Basic: 'basic',
  Success: 'extra-success',
  Warning: 'extra-warning',
  Danger: 'extra-danger',
  Info: 'extra-info',
  TropicalBlue: 'tropical-blue',
  UnbleachedSilk: 'unbleached-silk',
  PaleBlue: 'pale-blue',
  LightGoldenrodYellow: 'light-goldenrod-yellow',
  Lavender: 'lavender',
  PalePink: 'pale-pink',
  TeaGreen: 'tea-green',
  TeaLightGreen: 'tea-light-green',
  Platinum: 'platinum',
  MimiPink: 'mimi-pink',
  PaleGrey: 'pale-grey',
} as const;
export type PillColor = ValueOf<typeof PillColor>;

export const PillVariant = { Round: 'round', Rectangle: 'rectangle' } as const;
export type PillVariant = ValueOf<typeof PillVariant>;
