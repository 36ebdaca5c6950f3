import type { TaxBreak } from '#domain/documents/candidate-tax-nl-service';

/** Which sentence tells a Dutch candidate for which of the shifts the tax break holds. */
export function getTaxbreakCopy(periods: readonly TaxBreak[]): string {
  const [first, ...others] = periods;
  if (!first) return 'taxbreak.on.appliestoallshifts';
  if (!others.length) return first.breakEnabled ? 'taxbreak.on.appliestoallshifts' : 'taxbreak.off.appliestonoshifts';
  return first.breakEnabled ? 'taxbreak.on.differentforshifts' : 'taxbreak.off.appliestosomeorallshifts';
}
