import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';
import { provideTranslateService } from '@ngx-translate/core';
import { from } from 'rxjs';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { Trouble } from '#core/errors/trouble';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { RequestFailure } from '#core/transport/request-failure';
import { CandidateCertificatesService } from '#domain/documents/candidate-certificates-service';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { CandidateMissingInformationService } from '#shared/account/missing-information/candidate-missing-information-service';
import { CertificateCard } from './certificate-card';

it('keeps the picture that was chosen last, though the first has arrived without an answer', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const stored = new Map<number, string>();
  let isDown = false;
  const answer = <Answer>(give: () => Answer) =>
    from(isDown ? Promise.reject(new RequestFailure('unreachable', 'lost')) : Promise.resolve(give()));
  const keep = (id: number, picture: Blob) => {
    stored.set(id, (picture as File).name);
    return answer(() => ({ id, fileId: 'a file' }));
  };
  const service = {
    getCandidateCertificates: () =>
      answer(() =>
        [...stored.keys()].map((candidateCertificateId) => ({
          candidateCertificateId,
          certificateId: 3,
          fileId: 'a file',
        })),
      ),
    addCandidateCertificate: (_: unknown, picture: Blob) => {
      isDown = true;
      return keep(stored.size + 1, picture);
    },
    updateCandidateCertificate: (one: { candidateCertificateId: number }, picture: Blob) =>
      keep(one.candidateCertificateId, picture),
  };
  TestBed.configureTestingModule({
    providers: [
      provideRouter([]),
      provideTranslateService(),
      { provide: AccountCandidateController, useValue: { candidate: { id: 1 }, showToast: vi.fn() } },
      { provide: BX_ACTIVE_USER, useValue: { id: 1 } },
      { provide: BrxAlertService, useValue: {} },
      { provide: CandidateCertificatesService, useValue: service },
      { provide: CandidateMissingInformationService, useValue: { setMissingItemDone: vi.fn() } },
      { provide: Trouble, useValue: { tell: vi.fn() } },
    ],
  });
  TestBed.overrideComponent(CertificateCard, { set: { imports: [], template: '' } });
  const fixture = TestBed.createComponent(CertificateCard);
  fixture.componentRef.setInput('certificateId', 3);
  await fixture.whenStable();
  const card = fixture.componentInstance;
  for (const name of ['blurred.png', 'sharp.png']) {
    card['form']().controls.file.setValue({ url: '', blob: new File([name], name) });
    await card['save']();
    isDown = false;
  }
  expect([...stored]).toEqual([[1, 'sharp.png']]);
});
