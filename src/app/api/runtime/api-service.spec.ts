import { HttpContext, HttpContextToken, provideHttpClient, type HttpRequest } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { createEnvironmentInjector, EnvironmentInjector, importProvidersFrom } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import type { Observable } from 'rxjs';
import { BoomiIntegrationBEApi } from '../be/boomi-integration-be-api';
import { BeApiConfiguration, beBasePath } from '../be/generated-be-api-module';
import { UsersBEApi } from '../be/users-be-api';
import { BlanketContractsCoreApi } from '../core/blanket-contracts-core-api';
import { BoomiIntegrationCoreApi } from '../core/boomi-integration-core-api';
import { CandidateInterimVacanciesCoreApi } from '../core/candidate-interim-vacancies-core-api';
import { CandidatesCoreApi } from '../core/candidates-core-api';
import { GeneratedCoreApiModule } from '../core/generated-core-api-module';
import { GeoLocationCoreApi } from '../core/geo-location-core-api';
import { ReferencesCoreApi } from '../core/references-core-api';
import { UsersCoreApi } from '../core/users-core-api';
import { BlanketContractsFRApi } from '../fr/blanket-contracts-fr-api';
import { FinanceFRApi } from '../fr/finance-fr-api';
import { AuthenticationGeneralApi } from '../general/authentication-general-api';
import { provideRestClient } from '../provide-rest-client';
import { placeholderOrigin } from './placeholder-origin';

const core = `${placeholderOrigin}/v1/be`;
const picture = new File(['picture'], 'front.jpg', { type: 'image/jpeg' });

interface Expected {
  request: string;
  contentType?: string;
  body?: unknown;
  form?: Record<string, unknown>;
  reads?: string;
  accept?: string;
}

const cases: [string, () => Observable<unknown>, Expected][] = [
  [
    'path, escaped',
    () => TestBed.inject(ReferencesCoreApi).jointCommitteesGetByCode({ jointcommitteecode: '302/1 a' }),
    { request: `GET ${core}/references/jointcommittees/code/302%2F1%20a` },
  ],
  [
    'zero and an empty text as path parameters',
    () =>
      TestBed.inject(CandidatesCoreApi).candidatesCertificatesGetById({ candidateid: 0, candidatecertificateid: '' }),
    { request: `GET ${core}/candidates/0/certificates/` },
  ],
  [
    'dates as UTC days, texts as they stand',
    () =>
      TestBed.inject(BlanketContractsCoreApi).blanketContractGetCreationConfiguration({
        from: new Date('2024-05-10T00:00:00+02:00'),
        to: '2024-05-31T08:00',
        isdirectcontractoffer: false,
      }),
    {
      request: `GET ${core}/contracts/blanket/configuration/creation?from=2024-05-09&to=2024-05-31T08%3A00&isdirectcontractoffer=false`,
    },
  ],
  [
    'a list in the query',
    () => TestBed.inject(ReferencesCoreApi).subfunctionsInterimGet({ ids: [4, 4, 9] }),
    { request: `GET ${core}/references/subfunctions/interim?ids=4&ids=4&ids=9` },
  ],
  [
    'nothing for an empty list',
    () => TestBed.inject(ReferencesCoreApi).subfunctionsInterimGet({ ids: [] }),
    { request: `GET ${core}/references/subfunctions/interim` },
  ],
  [
    'an object in the query by the names of its properties',
    () => TestBed.inject(UsersCoreApi).usersUnitrailSearch({ email: { a: 1, b: { c: [2, null, 3] } } as never }),
    { request: `GET ${core}/unitrail/search?a=1&b.c=2&b.c=3` },
  ],
  [
    'a JSON body',
    () =>
      TestBed.inject(GeoLocationCoreApi).geoLocationGetSuggestions({
        geoLocationGetSuggestionsRequest: { searchText: 'Gent' },
      }),
    { request: `POST ${core}/geolocation/suggestions`, contentType: 'application/json', body: { searchText: 'Gent' } },
  ],
  [
    'the body of a removal',
    () =>
      TestBed.inject(BoomiIntegrationCoreApi).boomiCandidatesRemoveResidenceAddress({
        boomiCandidatesAddResidenceAddressRequest: { id: 1 },
      }),
    {
      request: `DELETE ${core}/integrations/boomi/candidates/address/residence`,
      contentType: 'application/json',
      body: { id: 1 },
    },
  ],
  [
    'the same removal as a country declares it',
    () =>
      TestBed.inject(BoomiIntegrationBEApi).boomiCandidatesRemoveResidenceAddress({
        boomiCandidatesAddResidenceAddressRequest: { id: 1 },
      }),
    { request: `DELETE /v1/be/integrations/boomi/candidates/address/residence`, contentType: 'application/json' },
  ],
  [
    'a body that is never sent',
    () =>
      TestBed.inject(CandidateInterimVacanciesCoreApi).candidateFixedInterimInviteRequirementsApply({
        candidateid: 12,
        inviteid: 34,
        fixedVacancyApplyOrAcceptRequest: { id: 1 },
      }),
    {
      request: `GET ${core}/candidates/12/vacancies/fixed/interim/invites/34/apply/requirements`,
      contentType: 'application/json',
    },
  ],
  [
    'a form without its optional file',
    () =>
      TestBed.inject(CandidatesCoreApi).candidateDriverLicencesUpdate({
        id: 12,
        front: picture,
        back: null,
        request: { deleteFront: false, deleteBack: true, driverLicences: [], issuingCountry: 'BE' },
      }),
    {
      request: `PUT ${core}/candidates/12/driverlicence`,
      form: {
        front: 'image/jpeg picture',
        request: 'application/json {"deleteFront":false,"deleteBack":true,"driverLicences":[],"issuingCountry":"BE"}',
      },
    },
  ],
  [
    'a form with a text part',
    () => TestBed.inject(UsersCoreApi).userTemporaryFilesUploadFile({ userid: 12, file: picture, body: '' }),
    { request: `POST ${core}/users/12/temporaryfiles`, form: { file: 'image/jpeg picture', body: '' } },
  ],
  [
    'an answer in bytes',
    () => TestBed.inject(FinanceFRApi).candidatesFreelanceInvoiceDownloadInvoiceById({ candidateid: 12, invoiceid: 3 }),
    { request: 'GET /v1/fr/candidates/12/invoices/3/download', reads: 'blob' },
  ],
  [
    'a path with a colon that is no parameter',
    () =>
      TestBed.inject(BlanketContractsFRApi).customerBlanketContractsFRFindFilledDirectContractsByCustomer({
        customerid: 5,
      }),
    { request: 'GET /v1/fr/customers/5/contracts/blanket/customers/:id/direct/filled' },
  ],
  [
    'no parameters at all',
    () =>
      TestBed.inject(AuthenticationGeneralApi).authenticationGetLoggedInUser('body', false, {
        httpHeaderAccept: 'text/plain',
      }),
    { request: 'GET /v1/auth', accept: 'text/plain', reads: 'text' },
  ],
  [
    'another type of answer',
    () =>
      TestBed.inject(CandidatesCoreApi).candidatesGetCandidateCard({ id: 12 }, 'body', false, {
        httpHeaderAccept: 'application/pdf',
      }),
    { request: `GET ${core}/candidates/12/card`, accept: 'application/pdf', reads: 'blob' },
  ],
];

describe('the REST client', () => {
  let ticket: string | null;

  beforeEach(() => {
    ticket = 'BX 7|secret';
    TestBed.configureTestingModule({
      providers: [provideHttpClient(), provideHttpClientTesting(), provideRestClient(() => () => ticket)],
    });
  });

  function send(call: () => Observable<unknown>): HttpRequest<unknown> {
    call().subscribe();
    return TestBed.inject(HttpTestingController).expectOne(() => true).request;
  }

  it.each(cases)('sends %s', async (_, call, expected) => {
    const request = send(call);
    expect({
      request: `${request.method} ${request.urlWithParams}`,
      authorization: request.headers.get('Authorization'),
      accept: request.headers.get('Accept'),
      contentType: request.headers.get('Content-Type'),
      ...(request.body instanceof FormData ? { form: await partsOf(request.body) } : { body: request.body }),
      reads: request.responseType,
    }).toEqual({
      authorization: 'BX 7|secret',
      accept: 'application/json',
      contentType: null,
      ...(expected.form ? {} : { body: null }),
      reads: 'json',
      ...expected,
    });
  });

  it('asks for the ticket at each request, and hands the context on', () => {
    ticket = '';
    const quiet = new HttpContextToken(() => false);
    const context = new HttpContext().set(quiet, true);
    const request = send(() => TestBed.inject(ReferencesCoreApi).countriesGet({}, 'response', false, { context }));
    expect(request.headers.has('Authorization')).toBe(false);
    expect(request.context.get(quiet)).toBe(true);
  });

  it('refuses a call without a required parameter before anything is sent', () => {
    const users = TestBed.inject(UsersCoreApi);
    // @ts-expect-error The compiler refuses it as well.
    expect(() => users.userTemporaryFilesUploadFile({ userid: 12, file: picture })).toThrow(
      'Required parameter body was null or undefined when calling userTemporaryFilesUploadFile.',
    );
    TestBed.inject(HttpTestingController).expectNone(() => true);
  });

  it.each([
    ['/configured', { basePath: '/configured' }],
    ['', { basePath: '' }],
    ['/token', {}],
  ])('takes the base path "%s" from the configuration, then from the token', (basePath, options) => {
    TestBed.overrideProvider(beBasePath, { useValue: '/token' });
    TestBed.overrideProvider(BeApiConfiguration, { useValue: new BeApiConfiguration(options) });
    const request = send(() => TestBed.inject(UsersBEApi).usersUnitrailSearch({}));
    expect(request.url).toBe(`${basePath}/unitrail/search`);
  });

  it('lets a package module in once', () => {
    const again = () =>
      createEnvironmentInjector([importProvidersFrom(GeneratedCoreApiModule)], TestBed.inject(EnvironmentInjector));
    expect(again).toThrow('GeneratedCoreApiModule is already loaded. Import in your base AppModule only.');
  });
});

async function partsOf(form: FormData): Promise<Record<string, string>> {
  const parts: Record<string, string> = {};
  for (const [name, part] of form) parts[name] = typeof part === 'string' ? part : `${part.type} ${await part.text()}`;
  return parts;
}
