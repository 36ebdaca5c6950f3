import { round, sum } from '#core/common/values/values';
import { CodeType } from '#core/common/money/wage-codes';
import type { FeeCode } from '#domain/jobs/managed-job';

/** The hours at the plain wage: percentages count from their value. */
const baseCode = 101;

export function calculateFeeCodesTotal(codes: readonly FeeCode[]): number {
  const base = codes.find(({ code }) => code === baseCode)?.value ?? 0;
  const total = sum(
    codes,
    ({ type, amount, value, coefficient }) => amount * value * coefficient * (type === CodeType.Percentage ? base : 1),
  );
  return round(total, 2);
}
