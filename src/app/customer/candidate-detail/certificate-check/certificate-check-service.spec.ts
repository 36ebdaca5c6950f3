import { TestBed } from '@angular/core/testing';
import { of } from 'rxjs';
import { AppController } from '#core/pages/app-controller';
import { SharedCustomerService } from '#domain/customers/shared-customer-service';
import { CandidateCertificatesService } from '#domain/documents/candidate-certificates-service';
import { ReferenceService } from '#domain/master-data/reference-service';
import { SharedSubFunctionsFreelanceService } from '#domain/master-data/shared-sub-functions-freelance-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { CertificateCheckService } from './certificate-check-service';

const held = (certificateId: number, status = 'validated') => ({
  certificateId,
  status,
  candidateCertificateId: certificateId * 10,
  expiresAt: null,
  fileUrl: '',
});
const modals = { openBottomModal: vi.fn(), openModalObservable: vi.fn() };

it.each([
  { required: [], certificates: [], passes: true },
  { required: [1, 2], certificates: [held(1), held(2), held(3, 'waiting')], passes: true },
  { required: [1, 2], certificates: [held(1), held(1)], passes: false, isMissing: true },
  { required: [1], certificates: [held(1), held(1)], passes: true },
  { required: [1], certificates: [held(1, 'waiting')], answer: true, passes: true },
  { required: [1], certificates: [held(1, 'waiting')], answer: undefined, passes: false },
  { required: [1], certificates: [], isOn: false, passes: true },
])('an offer needs $required', async ({ required, certificates, passes, isMissing = false, answer, isOn = true }) => {
  vi.clearAllMocks();
  modals.openModalObservable.mockReturnValue(of(answer));
  const customer = { id: 7, subfunctions: [{ id: 4, customerSubfunctionId: 40 }] };
  TestBed.configureTestingModule({
    providers: [
      { provide: AppController, useValue: { features: { certificates: isOn }, customer } },
      { provide: BrxModalService, useValue: modals },
      { provide: CandidateCertificatesService, useValue: { getCandidateCertificates: () => of(certificates) } },
      { provide: ReferenceService, useValue: { certificates$: of([{ id: 1, shortname: 'HACCP' }]) } },
      { provide: SharedCustomerService, useValue: { getSubfunctionById: () => of({ certificates: required }) } },
      {
        provide: SharedSubFunctionsFreelanceService,
        useValue: { getFreelanceSubfunctionsById: () => of([{ certificates: required.map((id) => ({ id })) }]) },
      },
    ],
  });
  const service = TestBed.inject(CertificateCheckService);
  expect(await service.checkCertificate(false, 12, 4)).toBe(passes);
  expect(await service.checkCertificate(true, 12, 4)).toBe(passes);
  // A kind of work that the customer has no job sheet for asks for nothing.
  expect(await service.checkCertificate(false, 12, 5)).toBe(true);
  expect(modals.openBottomModal).toHaveBeenCalledTimes(isMissing ? 2 : 0);
  const asked = certificates.length === 1 && isOn && { certificateTitle: 'HACCP', candidateCertificateId: 10 };
  expect(modals.openModalObservable.mock.lastCall?.[1]).toEqual(
    asked ? { certificates: [expect.objectContaining(asked)] } : undefined,
  );
});
