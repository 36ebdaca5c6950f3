import type { ValueOf } from '../values/value-of';

export const CodeIds = [
  101, 102, 103, 109, 301, 502, 503, 505, 510, 511, 512, 513, 514, 515, 516, 521, 522, 531, 533, 534, 551, 617, 621,
  622, 657, 664, 738, 807, 8072, 816, 841, 842, 845, 854, 881, 871, 891, 900, 948, 999, 5021, 8191, 8193, 8195, 8196,
  8887, 8888, 9881, 9999, 5010, 5020, 5025, 5030, 5050, 5105, 5110, 5115, 5120, 5130, 517, 520, 5392, 808,
] as const;

/** Whether the amount of a wage code is a percentage or a value. */
export const CodeType = {
  Percentage: 'P',
  Value: 'V',
} as const;
export type CodeType = ValueOf<typeof CodeType>;

export const overtimeCodes = [5021, 502, 505, 5010, 5020, 5025, 5030, 5050] as const;

export const workHoursCodes = [101] as const;

export const NightWorkedHoursCodes = [514, 515, 517, 5105, 5110, 5115, 5120, 5130] as const;

export const DefaultTransportCategory = 80;

/** Hours that make somebody a specialist in Dutch hospitality. */
export const NeededSpecialistHoursNLHoreca = 1976;

/** The hours of a Sunday that earn the Sunday fee. */
export const SundayFeeHours = {
  PM: 'P',
  AM: 'A',
  FULL: 'F',
} as const;
export type SundayFeeHours = ValueOf<typeof SundayFeeHours>;

export const TransportMode = {
  Car: 'car',
  Bike: 'bike',
} as const;
export type TransportMode = ValueOf<typeof TransportMode>;

/** The year in which a set of price coefficients was indexed. */
export const ProfilesCoefficienttype = {
  Index2017: 'Index2017',
  Index2020: 'Index2020',
  Index2021: 'Index2021',
  Index2022: 'Index2022',
} as const;
export type ProfilesCoefficienttype = ValueOf<typeof ProfilesCoefficienttype>;
