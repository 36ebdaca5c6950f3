import { type Answer, openSandbox } from './testing/ask';
import { HireStatus } from '../src/app/core/common/work/hire-status';
import { NegoStatus } from '../src/app/core/common/work/nego-status';
import { morningWork } from './world/blanket-vacancies';
import { bring } from './world/history';
import type { Candidate, Customer } from './world/people';
import type { Country } from './world/places';
import { invite } from './world/work/offers';

const [camille, daan, lena, sofie, katrin] = [1003, 1006, 1007, 2001, 2005];

const { sandbox, ask } = await openSandbox('2026-03-09T08:00');

/** The journeys "from nothing to the first pay" live through the rest. */
describe('newcomers', () => {
  async function registerCompany(country: Country): Promise<Customer> {
    const { id } = await ask(sofie, 'startcust/startregistration', { country });
    const phone = '612345678';
    await ask(sofie, 'startcand/checkcode', { id, code: '12345', phonenumber: phone });
    const names = { firstname: 'Bart', lastname: 'Maes', ciename: 'Maes', commercialname: 'Maes' };
    const customer = { ...names, phone, email: 'bart@example.com', language: `en_${country}` };
    return sandbox.world.customer((await ask(sofie, 'startcust/register', { id, customer })).id);
  }

  async function registerCandidate(more: object = {}): Promise<Candidate> {
    const address = { ...sandbox.world.candidate(lena).address };
    const names = { firstName: 'Nina', lastName: 'Wouters', email: 'nina@example.com', language: 'en_DE' };
    const phone = { countryPhone: 'DE', phoneNumber: '1713920888', phoneVerificationCode: '12345' };
    const candidateRegistrationRequestDE = { ...names, ...phone, address, dateOfBirth: '2004-05-06', ...more };
    const answer = await ask(lena, 'candidatesRegistrationDERegisterCandidate', { candidateRegistrationRequestDE });
    return sandbox.world.candidate(answer.candidateId);
  }

  it('have no stars, no favourites and no days off before they work or tell', async () => {
    const { id } = await registerCompany('FR');
    const { customer } = await ask(id, 'customer/getv2');
    expect(customer).toMatchObject({ rating: 0, hasfavs: 'N', labels: [], paymentmethod: 'N' });
    const { interim } = await ask(id, 'customersProfileFRGetProfileStatus', { id });
    expect(interim.missingSettings.profileComplete).toContain('OpeningHours');
    // Who has worked before has stars from others.
    expect((await ask(camille, 'candidate/get')).candidate.totalscore).toBeGreaterThan(0);
    // Elsewhere nobody can tell when the place is open, so people can work there on any day.
    const week = await ask(sofie, 'customerOpeningHoursFindByCustomer', { id: sofie });
    expect(Object.values(week).some(Boolean)).toBe(false);
  });

  it('get no second account for their e-mail address', async () => {
    await registerCompany('FR');
    await expect(registerCompany('FR')).rejects.toThrow('al in gebruik');
    await expect(registerCandidate({ email: 'bart@example.com' })).rejects.toThrow('already in use');
  });

  it('from outside Europe have to show permits', async () => {
    const { id } = await registerCandidate({ nationality: 'TR' });
    const status = await ask(id, 'candidatesProfileGetProfileStatus', { id });
    expect(status.interim.missingSettings.profileComplete).toEqual(
      expect.arrayContaining(['ValidWorkPermitIfRequired', 'ValidResidencePermitIfRequired']),
    );
  });

  it('find the jobs that are there, but none that was sent to others alone', async () => {
    const { world } = sandbox;
    const [model] = world.jobs.madeBy(world.customer(katrin));
    const shifts = [{ at: '2026-03-12', parts: [{ start: 600, stop: 960 }], nr: 1 }];
    const [forAll, forLena] = [true, false].map((isForAll) => world.jobs.create({ ...model, shifts }, isForAll));
    invite(world, forLena, [world.candidate(lena)]);
    const nina = await registerCandidate();
    expect(world.jobs.of(forAll, nina)).toHaveLength(1);
    expect(world.jobs.of(forLena, nina)).toEqual([]);
    await ask(katrin, 'CustJob/inviteall', { id: forLena.id });
    expect(world.jobs.of(forLena, nina)).toHaveLength(1);
  });

  it('hear of regular work that was sent to everybody before they came', async () => {
    const customer = sandbox.world.customer(katrin);
    const work = { ...morningWork(customer, sandbox.clock), allowedStatutes: [{ statute: 'Normal' }] };
    for (const candidateIds of [[], [lena]])
      await ask(katrin, 'customersBlanketVacancyFRCreateVacancy', {
        id: katrin,
        customersBlanketVacancyFRGetPricingRequest: {
          ...work,
          title: `For ${candidateIds.length || 'all'}`,
          candidateIds,
        },
      });
    const { id } = await registerCandidate();
    const { results } = await ask(id, 'notification/getNotifications');
    const requestBody = results.map(({ extradata }: Answer) => JSON.parse(extradata).invite?.inviteId);
    const found = await ask(id, 'candidatesBlanketVacancyFRGetVacancyByInviteIds', { id, requestBody });
    expect(found.map(({ title }: Answer) => title)).toEqual(['For all']);
  });

  it('pay by transfer until they let the bank collect', async () => {
    const { world } = sandbox;
    const company = await registerCompany('NL');
    const [{ job: model }] = world.jobs.negotiations;
    const shifts = [{ at: '2026-03-02', parts: [{ start: 600, stop: 960 }], nr: 1 }];
    const job = world.jobs.create({ ...model, customer: company, shifts });
    bring(world, job, world.candidate(daan), NegoStatus.Accepted, HireStatus.ConfirmedByCustomer);
    const look = async () => {
      const { invoices } = await ask(company.id, 'customer/invoices');
      const [invoice] = invoices;
      return (
        invoice && (await fetch(`${sandbox.address}/en_NL/startcust/downloadinvoice/${invoice.invoicehash}`)).text()
      );
    };
    sandbox.clock.stopAt('2026-03-17T08:00');
    expect(await look()).toContain('reference');
    const fields = { iban: 'NL91ABNA0417164300', agreeautomaticincasso: 'Y' };
    await ask(company.id, 'customer/updatefields', { customer: fields });
    expect(await look()).toBeUndefined();
  });
});
