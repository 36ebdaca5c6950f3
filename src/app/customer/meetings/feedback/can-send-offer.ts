import { isSameDay, parseApiDate } from '#core/common/dates/dates';
import type { ShiftToOffer } from '#domain/meetings/meeting-records';

/** A shift can still be offered in the hour in which it starts. */
export function canSendOffer({ at, parts }: Pick<ShiftToOffer, 'at' | 'parts'>, now = new Date()): boolean {
  const day = parseApiDate(at);
  if (!isSameDay(day, now)) return day > now;
  return Math.min(...parts.map(({ start }) => start)) / 60 >= now.getHours();
}
