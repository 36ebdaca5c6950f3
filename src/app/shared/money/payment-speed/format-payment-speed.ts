type Translate = (key: string, params?: Record<string, unknown>) => string;

/** In how many days a customer pays. Less than none means that nobody knows yet. */
export function formatPaymentSpeed(days: number | null | undefined, translate: Translate): string {
  if (days === null || days === undefined || days < 0) return '';
  if (days === 0) return translate('paymentspeed.sameday');
  return days === 1 ? translate('paymentspeed.oneday') : translate('paymentspeed.days', { days });
}
