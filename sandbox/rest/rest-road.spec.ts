import { provideHttpClient, withXhr } from '@angular/common/http';
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { CandidatesBEApi } from '#api/be/candidates-be-api';
import { beBasePath } from '#api/be/generated-be-api-module';
import { CandidatesCoreApi } from '#api/core/candidates-core-api';
import { coreBasePath } from '#api/core/generated-core-api-module';
import { ReferencesCoreApi } from '#api/core/references-core-api';
import { TimesheetsCoreApi } from '#api/core/timesheets-core-api';
import { provideRestClient } from '#api/provide-rest-client';
import type { Sandbox } from '../sandbox';
import { startSandbox } from '../server';
import { demoCode } from './demo-code';

const [emma, karim, sofie] = [1001, 1002, 2001];

describe('the REST road, through the app’s own client', () => {
  let sandbox: Sandbox;
  let candidates: CandidatesCoreApi;
  let asker: number | undefined;
  beforeAll(async () => (sandbox = await startSandbox({ port: 0 })));
  beforeEach(() => {
    sandbox.reset('2026-03-09T08:00');
    asker = emma;
    const ticket = () => asker && `Bearer ${sandbox.tokens.issue(sandbox.world.person(asker))}`;
    TestBed.configureTestingModule({
      providers: [
        provideHttpClient(withXhr()),
        provideRestClient(() => () => ticket() || null),
        [coreBasePath, beBasePath].map((provide) => ({ provide, useValue: `${sandbox.address}/v1/be` })),
      ],
    });
    candidates = TestBed.inject(CandidatesCoreApi);
  });
  afterAll(() => sandbox.close());

  it('changes a profile, and shows it so to those who may see it', async () => {
    const languages = [{ languageId: 2, score: 4 }];
    await firstValueFrom(candidates.candidatesLanguagesSetLanguages({ id: emma, candidateLanguage: languages }));
    asker = sofie;
    expect(await firstValueFrom(candidates.candidatesLanguagesGetLanguages({ id: emma }))).toEqual(languages);
  });

  it('keeps an uploaded document and gives it back', async () => {
    const certificateFile = new File(['proof of first aid'], 'first-aid.png', { type: 'image/png' });
    const candidateCertificate = { certificateId: 2, acquiredAt: '2025-06-01', expiresAt: null };
    await firstValueFrom(
      candidates.candidatesCertificatesCreate({ candidateid: emma, certificateFile, candidateCertificate }),
    );
    const certificates = await firstValueFrom(
      candidates.candidatesCertificatesGetCandidateCertificates({ candidateid: emma }),
    );
    const stored = certificates.at(-1)!;
    expect(stored).toMatchObject({ certificateId: 2, acquiredAt: '2025-06-01', status: 'Waiting' });
    const file = await fetch(stored.fileUrl);
    expect(file.headers.get('content-type')).toBe('image/png');
    expect(await file.text()).toBe('proof of first aid');
  });

  it.each([
    [
      'a stranger’s document',
      403,
      () => candidates.candidatesCertificatesGetCandidateCertificates({ candidateid: karim }),
    ],
    [
      'a stranger’s language',
      403,
      () => candidates.candidatesLanguagesSetLanguages({ id: karim, candidateLanguage: [] }),
    ],
    [
      'a certificate that is not there',
      404,
      () => candidates.candidatesCertificatesGetById({ candidateid: emma, candidatecertificateid: 9 }),
    ],
  ])('refuses %s', async (_, status, call) => {
    await expect(firstValueFrom<unknown>(call())).rejects.toMatchObject({
      status,
      error: { errors: [{ message: expect.any(String) }] },
    });
  });

  it('serves people without a session only what newcomers need', async () => {
    asker = undefined;
    const refused = firstValueFrom(candidates.candidatesGetCandidateCard({ id: emma }));
    await expect(refused).rejects.toMatchObject({ status: 401 });
    expect(await firstValueFrom(TestBed.inject(ReferencesCoreApi).countriesGet({}))).toContainEqual({
      code: 'NO',
      name: 'Norway',
      eea: true,
    });
  });

  it('lets a newcomer register, once, and tells the company whose code they have', async () => {
    asker = undefined;
    const candidateRegistrationRequest = {
      terms: true,
      directMarketing: false,
      language: 'nl_BE',
      firstName: 'Noor',
      lastName: 'Maes',
      email: 'noor@example.com',
      password: 'Welcome-1',
      countryPhone: 'BE',
      phoneNumber: '0470 00 09 99',
      phoneVerificationCode: demoCode,
      dateOfBirth: '2001-02-03',
      address: { ...sandbox.world.candidate(emma).address, number: '63' },
      referralCode: `POOL${sofie}`,
    };
    const register = () =>
      firstValueFrom(
        TestBed.inject(CandidatesBEApi).candidateRegistrationBERegisterCandidate({ candidateRegistrationRequest }),
      );
    asker = (await register()).candidateId;
    expect(await firstValueFrom(candidates.candidatesRegistrationGetLoggedInCandidate())).toMatchObject({
      userInfo: { id: asker, language: 'nl_BE' },
      hasToRegister: false,
    });
    await expect(register()).rejects.toMatchObject({ status: 418 });
    expect(sandbox.world.notifications.at(-1)).toMatchObject({
      person: { id: sofie },
      title: 'Geregistreerd met je code',
      message: 'Noor Maes',
    });
  });

  it('takes a word of the path for what it is before it takes it for a number', async () => {
    asker = sofie;
    const timesheetsApproveRequest = { ids: [] };
    const answer = TestBed.inject(TimesheetsCoreApi).customerTimesheetsApproveTimesheets({
      customerid: sofie,
      timesheetsApproveRequest,
    });
    await firstValueFrom(answer).catch(() => {});
    expect(sandbox.requests).toEqual(['customerTimesheetsApproveTimesheets']);
  });
});
