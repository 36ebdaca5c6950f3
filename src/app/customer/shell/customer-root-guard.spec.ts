import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { BrxRouter } from '#core/navigation/brx-router';
import { RavolaSenderService } from '#core/partner-bank/ravola-sender-service';
import { LinkedAccount } from '#core/pages/linked-account';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import { AuthenticationService } from '#core/session/authentication-service';
import { StartService } from '#domain/start/start-service';
import { CustomerRootGuard } from './customer-root-guard';

const session = {
  userState: 'customer',
  getRavolaOneTimeToken: () => 'once',
  clearRavolaOneTimeToken: vi.fn(),
  setUserAccessToken: vi.fn(),
  setUserId: vi.fn(),
};
const router = { newRootwasTriggered: vi.fn(), setRoot: vi.fn() };
const goTo = vi.fn();
const alertOk = vi.fn();
const isRavola = vi.fn();
const pageReady = vi.fn();
const login = vi.fn();
const confirm = vi.fn();

const user = (ravolaUserStatus: string, userType = 'RAVOLA') => ({
  id: 7,
  domain: 'customer',
  language: 'nl_BE',
  country: 'BE',
  userType,
  ravolaUserStatus,
  accessToken: 'a|b',
});

function enter(answer: object): Promise<boolean> {
  vi.clearAllMocks();
  login.mockResolvedValue(answer);
  confirm.mockResolvedValue(true);
  TestBed.configureTestingModule({
    providers: [
      provideTranslateService(),
      { provide: AuthenticationService, useValue: session },
      { provide: BrxAlertService, useValue: { alertOk } },
      { provide: BrxPlatformService, useValue: { isRavola, isNative: () => false, platform: 'web' } },
      { provide: BrxRouter, useValue: router },
      { provide: LinkedAccount, useValue: { confirm } },
      { provide: NavigationManager, useValue: { general: { goTo } } },
      { provide: RavolaSenderService, useValue: { pageReady, closeOurApp: vi.fn() } },
      { provide: StartService, useValue: { loginWithRavolaToken: login } },
    ],
  });
  return Promise.resolve(TestBed.inject(CustomerRootGuard).canActivate());
}

describe('somebody from the partner bank', () => {
  it('enters with the one-time token, even where another customer is logged in', async () => {
    expect(await enter({ status: 'OK', user: user('A') })).toBe(true);
    expect(session.setUserAccessToken).toHaveBeenCalledWith('a|b');
    expect(session.setUserId).toHaveBeenCalledWith(7);
    expect(session.clearRavolaOneTimeToken).toHaveBeenCalled();
    expect(router.newRootwasTriggered).toHaveBeenCalledWith(['customer/home']);
  });

  it('registers first when new, and keeps the token for afterwards', async () => {
    expect(await enter({ status: 'OK', user: user('N') })).toBe(false);
    expect(router.setRoot).toHaveBeenCalledWith(['registerravolastep'], { state: { user: user('N') } });
    expect(session.clearRavolaOneTimeToken).not.toHaveBeenCalled();
  });

  it('hears that the account is closed until the bank closes the page', async () => {
    isRavola.mockReturnValue(false).mockReturnValueOnce(true).mockReturnValueOnce(true);
    expect(await enter({ status: 'NOK', message: 'unauthorized' })).toBe(false);
    expect(alertOk).toHaveBeenCalledTimes(2);
  });

  it.each([
    { status: 'OK', user: user('A', 'somebody') },
    { status: 'OK', user: user('?') },
    { status: 'NOK', message: 'another' },
  ])('is led to the page for failed starts by an answer that nobody expects: %j', (answer) =>
    expect(enter(answer)).rejects.toThrow(),
  );

  it('sees our page at the bank, even when the login gets no answer', async () => {
    isRavola.mockReturnValue(true);
    await expect(enter(Promise.reject(new Error('no answer')))).rejects.toThrow('no answer');
    expect(pageReady).toHaveBeenCalled();
  });

  it('learns that there is an account already', async () => {
    expect(await enter({ status: 'NOK', message: 'forbidden' })).toBe(false);
    expect(goTo).toHaveBeenCalledWith('errors/user-exists');
  });
});
