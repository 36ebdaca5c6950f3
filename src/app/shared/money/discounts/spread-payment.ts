export interface SpreadDiscount {
  readonly id: number;
  readonly code: string;
  /** In euros. */
  readonly value: number;
  /** What the payment leaves of it. */
  readonly leftover?: number;
}

/** Uses up one discount after the other until the amount is paid. */
export function spreadPayment(amount: number, discounts: readonly SpreadDiscount[]): SpreadDiscount[] {
  let rest = amount;
  return discounts.map((discount) => {
    const used = Math.min(discount.value, rest);
    rest -= used;
    return { ...discount, leftover: discount.value - used };
  });
}
