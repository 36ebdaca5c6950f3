import { isNewPrice } from '#core/common/money/new-price';
import { isSameTiming } from '#core/common/dates/shift-timing';
import { round, sum } from '#core/common/values/values';
import { CandidateType } from '#core/common/work/candidate-type';
import { NegoStatus } from '#core/common/work/nego-status';
import { isAsRead } from '#core/transport/refusal';
import type { OfferShift } from '#domain/jobs/managed-job';

/** Somebody who gets an offer, with the shifts of it. */
export interface FavoriteWithShifts {
  readonly id: number;
  readonly name: string;
  readonly img?: string;
  readonly shifts: readonly OfferShift[];
  /** The list of shifts is open. */
  readonly showShifts: boolean;
}

/** An offer that went out may have been accepted since. */
export const isOut = (status: unknown): boolean =>
  ([NegoStatus.Offered, NegoStatus.Accepted, NegoStatus.Frozen] as readonly unknown[]).includes(status);

/** In the order of their first shifts. */
export function toPeople(shifts: readonly OfferShift[]): FavoriteWithShifts[] {
  const ids = [...new Set(shifts.map(({ candid }) => candid))];
  return ids.map((id) => {
    const own = shifts.filter(({ candid }) => candid === id);
    return { id, name: own[0].candname, img: own[0].candpicttinyurl, shifts: own, showShifts: ids.length === 1 };
  });
}

export const isInOffer = ({ chosen, selected }: OfferShift): boolean => chosen || selected;

/** What the customer pays for these shifts. Their own employees cost nothing here. */
export function priceOf(shifts: readonly OfferShift[]): number {
  const paid = shifts.filter(({ favoritetype }) => favoritetype !== CandidateType.Employee);
  return round(
    sum(paid, ({ gross }) => gross),
    2,
  );
}

/** Whether day, hours and price are those that the customer has read. */
export const isSameOffer = (one: OfferShift, read: OfferShift): boolean =>
  isAsRead(
    { hasNewPrice: isNewPrice(priceOf([one]), priceOf([read])), hours: isSameTiming(one, read) },
    { hasNewPrice: false, hours: true },
  );

/** The shifts as they are by now, if something of that has changed. */
export function findChanged(read: readonly OfferShift[], now: readonly OfferShift[]): OfferShift[] | undefined {
  const shifts = read.map((one) => {
    const newer = now.find(({ negotiation }) => negotiation === one.negotiation);
    return newer && !isSameOffer(newer, one) ? { ...newer, chosen: one.chosen, selected: one.selected } : one;
  });
  return shifts.some((one, index) => one !== read[index]) ? shifts : undefined;
}
