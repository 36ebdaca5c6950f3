/** What is known of the price of a freelancer's hour, in euros. */
export interface FeePerHourInformation {
  readonly name?: string | null;
  readonly minimumFeePerHour?: number | null;
  /** No limit without one. */
  readonly maximumFeePerHour?: number | null;
  readonly calculatedRecommendedFeePerHourRange?: { readonly minimum: number; readonly maximum: number } | null;
}

const statuses = {
  good: { text: 'tk.feeperhour.status.goodprice', look: 'good-price' },
  low: { text: 'tk.feeperhour.status.lowprice', look: 'low-price' },
  high: { text: 'tk.feeperhour.status.highprice', look: 'high-price' },
};

/** From here on a fee without a limit counts as high. */
const highFee = 50;

export function feeStatus(fee: number, information: FeePerHourInformation) {
  const { minimumFeePerHour, maximumFeePerHour, calculatedRecommendedFeePerHourRange: range } = information;
  const { minimum, maximum } = range ?? { minimum: 0, maximum: 0 };
  if (fee >= minimum && fee <= maximum) return statuses.good;
  if (fee < minimum && fee >= (minimumFeePerHour ?? 0)) return statuses.low;
  return !maximumFeePerHour && fee > highFee ? statuses.high : undefined;
}
