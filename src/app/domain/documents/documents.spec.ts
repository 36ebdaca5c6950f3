import type { Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import type { Country } from '#core/common/places/country';
import { setUpRequestRoads } from '#core/transport/request-roads.testing';
import { CandidateCertificatesService } from './candidate-certificates-service';
import { CandidateFreelanceSiretService } from './candidate-freelance-siret-service';
import { CandidateIdCardService } from './candidate-id-card-service';
import { CandidateTaxNlService } from './candidate-tax-nl-service';
import { ResidencePermitService } from './residence-permit-service';
import { SafetyDocumentController } from './safety-document-controller';
import { WorkPermitDEService } from './work-permit-de-service';
import { SharedCandidateWorkHistoryService } from './shared-candidate-work-history-service';

describe('documents of a candidate', () => {
  let roads: ReturnType<typeof setUpRequestRoads>;
  const logIn = (id: number, country: Country) => Object.assign(roads.app, { candidate: { id, country } });
  const sent = (path: string) => roads.backend.expectOne(({ url }) => url === `http://host/v1/fr/candidates/${path}`);

  beforeEach(() => {
    vi.spyOn(console, 'error').mockReturnValue();
    roads = setUpRequestRoads();
  });
  afterEach(() => {
    vi.restoreAllMocks();
    roads.backend.verify();
  });

  it('hold up no German offer where there is nothing to read', async () => {
    const read = firstValueFrom(TestBed.inject(SafetyDocumentController).getSafetyDocumentInfos(5));
    const unread = (kind: string) =>
      roads.backend.expectOne(({ url }) => url.endsWith(`/contracts/5/documents/${kind}/unread`));
    unread('basicsafety').flush(null, { status: 404, statusText: 'Not Found' });
    unread('workingrisks').flush(null);
    expect(await read).toEqual([]);
  });

  it('keep the days of the identity card', async () => {
    const service = TestBed.inject(CandidateIdCardService);
    const read = firstValueFrom(service.getIdCard(12));
    sent('12/idcard').flush({ number: 'A1', dateOfBirth: '2001-03-09', issueDate: null, expiryDate: '2030-12-31' });
    const card = await read;
    expect(card).toMatchObject({ dateOfBirth: new Date(2001, 2, 9), issueDate: null });

    void firstValueFrom(service.updateIdCardDeprecated(12, { ...card, expiryDate: '2031-1-2' }));
    const request = sent('12/idcard');
    expect(JSON.parse(request.request.body as string)).toEqual({
      number: 'A1',
      dateOfBirth: '2001-03-09',
      issueDate: null,
      expiryDate: '2031-01-02',
    });
    request.flush({});
  });

  it.each<[Country, string]>([
    ['FR', 'updateIdCardRequest'],
    ['DE', 'idCard'],
  ])('name the identity card in %s "%s"', (country, name) => {
    logIn(12, country);
    const picture = new File(['front'], 'front.png', { type: 'image/png' });
    TestBed.inject(CandidateIdCardService).updateIdCard(12, { number: 'A1' }, picture).subscribe();
    expect([...(sent('12/identitycard').request.body as FormData).keys()]).toEqual(['front', name]);
  });

  it('are a French company number only for who uses the app in France', async () => {
    const service = TestBed.inject(CandidateFreelanceSiretService);
    logIn(12, 'BE');
    expect(await firstValueFrom(service.getSiret(), { defaultValue: 'none' })).toBe('none');
    logIn(13, 'FR');
    const siret = firstValueFrom(service.getSiret());
    sent('13/siret').flush({ siretNumber: '1', status: 'NotValid' });
    expect(await siret).toMatchObject({ siretNumber: '1', status: 'disapproved', pillColor: 'pale-pink' });
  });

  it('are the weeks of work of Dutch candidates, if there are any', async () => {
    const service = TestBed.inject(SharedCandidateWorkHistoryService);
    logIn(2001, 'NL');
    const history = firstValueFrom(service.getCandidateWorkHistoryBySubfunctionId(12, 101));
    sent('12/workhistories/subfunction/101').flush(null, { status: 404, statusText: 'Not Found' });
    expect(await history).toBeNull();

    const update = firstValueFrom(service.updateCandidateWorkHistory(5, 12, 30, true));
    const errors = [{ message: 'too.many.weeks' }];
    sent('12/workhistories/5').flush({ errors }, { status: 418, statusText: 'Refused' });
    await expect(update).rejects.toMatchObject({ errors });
  });

  it('are weeks of work that are told once, whatever a candidate has told of other companies', async () => {
    const service = TestBed.inject(SharedCandidateWorkHistoryService);
    logIn(12, 'NL');
    const elsewhere = { id: 1, customerId: 2001, subfunctionId: 101, weeks: 30 };
    const here = { ...elsewhere, id: 2, customerId: 2004 };
    const told = firstValueFrom(service.addCandidateWorkHistory(12, 2004, 101, 30, false));
    (await vi.waitFor(() => sent('12/workhistories'))).flush([elsewhere]);
    (await vi.waitFor(() => sent('12/workhistories'))).error(new ProgressEvent('error'));
    (await vi.waitFor(() => sent('12/workhistories'))).flush([elsewhere, here]);
    expect(await told).toMatchObject(here);
  });

  it('are certificates whose stored file stays unless a new one is chosen', () => {
    const certificate = { candidateId: 12, candidateCertificateId: 5, certificateId: 3, fileId: 'f1' };
    TestBed.inject(CandidateCertificatesService).updateCandidateCertificate(certificate, null).subscribe();
    expect([...(sent('12/certificates/5').request.body as FormData).keys()]).toEqual(['candidateCertificate']);
  });

  it('are certificates that count as declined only once they are, whatever was said of the last file', async () => {
    vi.spyOn(console, 'warn').mockReturnValue();
    const declined = TestBed.inject(CandidateCertificatesService).denyCertificate(12, 5, 'Blurred');
    const fails = expect(declined).rejects.toMatchObject({ reason: 'unreachable' });
    (await vi.waitFor(() => sent('12/certificates/5/deny'))).error(new ProgressEvent('error'));
    (await vi.waitFor(() => sent('12/certificates/5'))).flush({ status: 'Waiting', denyReason: 'Blurred' });
    await fails;
  });

  it('are Dutch tax breaks, earliest first', async () => {
    logIn(12, 'NL');
    const from = new Date(Date.UTC(2026, 0, 5, 23, 30));
    const taxes = firstValueFrom(TestBed.inject(CandidateTaxNlService).getTaxes({ from }));
    const request = sent('12/taxes');
    expect(request.request.params.get('from')).toBe('2026-01-05T23:30:00.000Z');
    expect(request.request.params.has('to')).toBe(false);
    request.flush(['2026-03-01', '2026-01-01'].map((day) => ({ isTaxBreakEnabled: true, taxBreakStartDate: day })));
    expect((await taxes).map(({ breakStartDate }) => breakStartDate.getMonth())).toEqual([0, 2]);
  });

  it('send of a permit only the sides that there are, and to Germany the day on which it ends', () => {
    const expiresAt = new Date('2027-03-06T23:00:00.000Z');
    const create = <T>(service: Type<T>) => TestBed.runInInjectionContext(() => new service());
    const front = new File(['front'], 'front.png', { type: 'image/png' });
    create(ResidencePermitService).saveResidencePermit(12, { front, expiresAt }).subscribe();
    expect([...(sent('12/residencepermit').request.body as FormData).keys()]).toEqual(['front', 'request']);
    create(WorkPermitDEService).saveWorkPermit(12, { expiresAt }).subscribe();
    const { body } = sent('12/workpermit').request;
    expect(JSON.parse(body as string)).toEqual({ expiresAt: '2027-03-07T11:00:00.000Z' });
  });
});
