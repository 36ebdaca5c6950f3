import { FormControl, FormGroup, type ValidatorFn, Validators } from '@angular/forms';
import { startOfDay } from 'date-fns';
import type { ApiCertificate } from '#api/core/models/references';
import { parseApiDate } from '#core/common/dates/dates';
import type { CheckedCertificate } from '#domain/documents/candidate-certificates-service';
import type { ChosenFile } from '#shared/documents/upload/upload-photo-or-file';

/** A certificate is good until the end of its last day. */
const certificateDatesValidator: ValidatorFn = (form) => {
  const { acquiredAt, expiresAt } = (form as CertificateForm).getRawValue();
  if (!expiresAt) return null;
  if (parseApiDate(expiresAt) < startOfDay(new Date())) return { isExpired: true };
  const isReversed = !!acquiredAt && parseApiDate(expiresAt) < parseApiDate(acquiredAt);
  return isReversed ? { isExpiryAfterAcquisition: true } : null;
};

export function buildCertificateForm(kind: ApiCertificate | undefined, stored?: CheckedCertificate) {
  const date = (value: string | null | undefined, isRequired = false) =>
    new FormControl<string | null>(value ?? null, isRequired ? Validators.required : null);
  return new FormGroup(
    {
      acquiredAt: date(stored?.acquiredAt, kind?.acquisitiondaterequired),
      expiresAt: date(stored?.expiresAt, kind?.expirydaterequired),
      file: new FormControl<ChosenFile | null>(null),
    },
    { validators: certificateDatesValidator },
  );
}
export type CertificateForm = ReturnType<typeof buildCertificateForm>;
