import { computed, inject, signal } from '@angular/core';
import { yesToBoolean } from '#core/common/wire/wire-flags';
import type { TermsAgreement } from '#domain/jobs/pending-acceptance';
import { JobDetailController } from '../detail/job-detail-controller';

export type AgreementName = keyof TermsAgreement;

/** What a candidate agrees to with an offer. What was agreed to before is not asked again. */
export function agreements() {
  const { candidate, features } = inject(JobDetailController);
  const agreed = candidate.profiles?.at(0)?.attr ?? {};
  const needsTerms = features['taxbreak'] && !(agreed.brxagreeterms && agreed.brxagreedate);
  const needsIdentity = features['idverification'] && !agreed.idvalidationagreedate;
  const names: AgreementName[] = [
    ...(needsTerms ? ['brxagreeterms' as const] : []),
    ...(features['taxbreak'] ? ['brxagree' as const] : []),
    ...(needsIdentity ? ['agreeIdValidation' as const] : []),
  ];
  const before: Readonly<Record<AgreementName, boolean>> = {
    brxagreeterms: yesToBoolean(agreed.brxagreeterms),
    brxagree: yesToBoolean(agreed.brxagree),
    agreeIdValidation: Boolean(agreed.idvalidationagreedate),
  };
  const ticked = signal(before);
  const hasAgreedBefore = [agreed.brxagree, agreed.brxagreeterms, agreed.idvalidationagreedate].some(Boolean);
  const isChanged = () => names.some((name) => ticked()[name] !== before[name]);
  return {
    names,
    ticked: ticked.asReadonly(),
    tick: (name: AgreementName, isTicked: boolean) => ticked.update((before) => ({ ...before, [name]: isTicked })),
    areAllTicked: computed(() => names.every((name) => ticked()[name])),
    /** Agreeing to more than before takes another login. */
    passwordNeeded: () =>
      features['passwordrequiredonaccept'] || (hasAgreedBefore && needsIdentity && ticked().agreeIdValidation),
    terms: (): Partial<TermsAgreement> => (isChanged() ? ticked() : {}),
  };
}
