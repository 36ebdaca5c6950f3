import { TestBed } from '@angular/core/testing';
import { RegistrationType } from '../src/app/core/common/app/navigation-kinds';
import { AuthenticationService } from '../src/app/core/session/authentication-service';
import { CandidateLinkService } from '../src/app/domain/links/candidate-link-service';
import { StartService } from '../src/app/domain/start/start-service';
import { InvitePoolLogger } from '../src/app/shared/frame/links/invite-pool-logger';
import { AnalyticsService } from '../src/app/core/analytics/analytics-service';
import type { Sandbox } from './sandbox';
import { startSandbox } from './server';
import { openApp, openAppFor } from './testing/open-app';

const [emma, sofie] = [1001, 2001];

describe('around the login', () => {
  let sandbox: Sandbox;

  beforeAll(async () => (sandbox = await startSandbox({ port: 0 })));
  afterAll(() => sandbox.close());
  beforeEach(() => sandbox.reset());

  it('a session learns whose it is, and a refusal changes nothing', async () => {
    openApp(sandbox, sofie);
    const session = TestBed.inject(AuthenticationService);
    const startService = TestBed.inject(StartService);
    session.setUserId(7);
    sandbox.disturb('startcand/login', { message: 'Nobody we know.' });
    await startService.loginViaHttpHeaders();
    expect(session.getUserId()).toBe(7);

    await startService.loginViaHttpHeaders();
    expect([session.getUserId(), session.getDomain()]).toEqual([sofie, 'customer']);
  });

  it('towns are no towns when the search fails', async () => {
    openApp(sandbox, emma);
    const search = () => TestBed.inject(StartService).getCities('BE', 'Gent');
    expect((await search()).map(({ name }) => name)).toContain('Gent');
    sandbox.disturb('startcand/cities', { message: 'Not now.' });
    expect(await search()).toEqual([]);
  });

  it('the bank has no codes to check', () => {
    openApp(sandbox, emma);
    const startService = TestBed.inject(StartService);
    expect(() => startService.checkLink('CODE', RegistrationType.Ravola)).toThrow('Incorrect registration type');
  });

  it('a candidate registers on the older road once the phone number is checked', async () => {
    openApp(sandbox, emma);
    const service = TestBed.inject(StartService);
    const { id } =
      sandbox.world.registrations[sandbox.world.registrations.push({ id: 9, country: 'BE', answers: {} }) - 1];
    const nina = {
      firstname: 'Nina',
      lastname: 'Maes',
      email: 'nina@example.com',
      password: 'Welcome-1',
      phone: { countryphone: 'BE', phonenumber: '470000999' },
      dateofbirth: '2004-05-06',
      officiallocation: { street: 'Kerkstraat', nr: '1', zip: '9000', city: 'Gent', country: 'BE' },
    };
    const register = () => service.registerNew(id, RegistrationType.Candidate, 'BE', nina);
    expect(await register()).toMatchObject({ status: 'NOK' });
    await service.checkSMSCode(id, '12345', '470000999');
    expect(await register()).toMatchObject({ status: 'OK', id: sandbox.world.candidates.at(-1)!.id });
    expect(sandbox.world.candidates.at(-1)).toMatchObject({ firstName: 'Nina', address: { city: 'Gent' } });
  });

  it('a candidate follows companies', async () => {
    await openAppFor(sandbox, emma);
    const links = TestBed.inject(CandidateLinkService);
    await links.followCustomer(sofie, 'jobdetail');
    expect(await links.getFollowedCustomersIds()).toEqual([sofie]);
    await links.unfollowCustomer(sofie);
    expect(await links.getFollowedCustomers()).toMatchObject({ results: [] });
  });

  it('invitations into a pool are counted with their medium', async () => {
    await openAppFor(sandbox, emma);
    const logEvent = vi.spyOn(TestBed.inject(AnalyticsService), 'logEvent').mockImplementation(() => undefined);
    const logger = TestBed.inject(InvitePoolLogger);
    logger.logInvitePoolEventViaDynamicLink('appurl/invitepool-CODE?utm_medium=qr');
    logger.logInvitePoolEventViaManualInput('CODE');
    expect(logEvent.mock.calls.map(([{ params }]) => params?.['items'])).toEqual([
      expect.objectContaining({ medium: 'qr', source: 'unknown', candidateId: `${emma}` }),
      { referralCode: 'CODE', medium: 'referral' },
    ]);
  });
});
