import { Injector } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Country } from '#core/common/places/country';
import { RegistrationType } from '#core/common/app/navigation-kinds';
import { UserDomain } from '#core/common/identity/user-domain';
import { setUpRequestRoads } from '#core/transport/request-roads.testing';
import { getRegistrationService } from './get-registration-service';
import type { RegisterItem } from './register-item';

const item: RegisterItem = {
  firstname: 'Nina',
  lastname: 'Wouters',
  email: 'nina@example.com',
  phone: { countryphone: 'BE', phonenumber: '+32 470 12 34 56' },
  officiallocation: { street: 'Meir', nr: '12', zip: '2000', city: 'Antwerpen', country: 'BE', hash: 'seal' },
  terms: true,
};

function send(country: Country, answers: RegisterItem): Readonly<Record<string, unknown>> {
  const { backend } = setUpRequestRoads();
  const service = getRegistrationService(country, TestBed.inject(Injector));
  service.registerCandidate({ ...item, ...answers }, RegistrationType.Candidate).subscribe();
  return JSON.parse(backend.expectOne(({ url }) => url.endsWith('/candidates/register')).request.body);
}

it.each([
  { answers: { isStudent: true, flex: true }, statute: 'StudentHoursNoMed' },
  { answers: { isStudent: false, flex: true }, statute: 'Flex' },
  { answers: { isStudent: false, flex: false }, statute: 'Normal' },
])('registers Belgians as $statute', ({ answers, statute }) => {
  expect(send(Country.Belgium, answers)).toMatchObject({
    statute,
    terms: true,
    directMarketing: false,
    phoneNumber: '+32 470 12 34 56',
    address: { street: 'Meir', number: '12', zipcode: '2000', hash: 'seal' },
  });
});

it('sends a Dutch referral only with a code', () => {
  expect(send(Country.Netherlands, { workhistory: [{ subfunctionid: 1, weeks: 2 }] })).not.toHaveProperty('referral');
});

it.each([
  { answers: { isFreelance: true, siretNumber: '99900012800010' }, wants: true, siretNumber: '99900012800010' },
  { answers: { isFreelance: true, siretNumber: '' }, wants: true },
  { answers: { isFreelance: false, hasFreelanceIntention: true }, wants: true },
  { answers: { isFreelance: false, hasFreelanceIntention: false }, wants: false },
])('knows who wants to work freelance in France: $answers', ({ answers, wants, siretNumber }) => {
  const sent = send(Country.France, answers);
  expect([sent['hasFreelanceIntention'], sent['siretNumber']]).toEqual([wants, siretNumber]);
});

it('sends what a customer answered with yes or no as letters', async () => {
  const { backend } = setUpRequestRoads();
  const service = getRegistrationService(Country.Belgium, TestBed.inject(Injector));
  const answers = { ciename: 'Maes', sameasciename: true, code: false, privacyBE: true };
  void service.registerOldCustomer(7, { ...item, ...answers }).catch(() => undefined);
  const sent = await vi.waitFor(() => backend.expectOne('http://host/fr_FR/startcust/register'));
  const expected = { terms: 'Y', sameasciename: 'Y', code: 'N', privacyBE: true, commercialname: 'Maes' };
  expect(JSON.parse(sent.request.body).customer).toMatchObject(expected);
});

it('registers nobody in Germany who has not said to be a student', () => {
  expect(() => send(Country.Germany, {})).toThrow('statute');
});

it('asks French candidates about freelance work only while it is offered', () => {
  const { app } = setUpRequestRoads();
  const steps = () =>
    getRegistrationService(Country.France, TestBed.inject(Injector)).getRegistrationSteps(UserDomain.candidate);
  expect(steps()).toHaveLength(12);
  app.features = { freelance: true };
  expect(steps()).toHaveLength(14);
});
