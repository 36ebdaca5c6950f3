/**
 * Lists the weekday names from Monday and from Sunday; WeekDay is drawn from the first.
 */
export const weekDaysFromMonday = [
  'monday',
  'tuesday',
  'wednesday',
  'thursday',
  'friday',
  'saturday',
  'sunday',
] as const;

export type WeekDay = (typeof weekDaysFromMonday)[number];

/**
 * Sunday at 0 matches Date.getDay().
 */
export const weekDaysFromSunday = [
  'sunday',
  'monday',
  'tuesday',
  'wednesday',
  'thursday',
  'friday',
  'saturday',
] as const;
