import { buildCertificateForm } from './certificate-form';

describe('the dates of a certificate', () => {
  beforeEach(() => vi.useFakeTimers({ now: new Date(2026, 2, 9, 14) }));
  afterEach(() => vi.useRealTimers());

  it.each([
    ['2026-01-01', '2026-03-09', null],
    ['2026-01-01', '2026-03-08', { isExpired: true }],
    ['2027-01-01', '2026-12-31', { isExpiryAfterAcquisition: true }],
    ['2027-01-01', '2025-12-31', { isExpired: true }],
    [null, null, null],
  ])('from %s to %s', (acquiredAt, expiresAt, errors) => {
    const form = buildCertificateForm(undefined);
    form.patchValue({ acquiredAt, expiresAt });
    expect(form.errors).toEqual(errors);
  });
});
