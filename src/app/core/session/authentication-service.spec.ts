import { TestBed } from '@angular/core/testing';
import { BrxApp } from '../app-context/brx-app';
import { StorageKey } from '../common/app/storage-keys';
import { BrxToastService } from '../feedback/brx-toast-service';
import { AlertController } from '../feedback/overlay-controllers';
import { InAppBrowser } from '../navigation/in-app-browser';
import { apiHosts, brands } from '../settings/build-settings';
import { AppTranslateService } from '../texts/app-translate-service';
import { AuthenticationService } from './authentication-service';
import { BxAuthService } from './bx-auth-service';
import { ElevatedLogin } from './elevated-login';
import { OAuthScope } from './oauth-scope';

const { userAccessToken, userDomain, userId } = StorageKey;
const scopes = [OAuthScope.CandidateElevated];

describe('AuthenticationService', () => {
  const openInApp = vi.fn();
  const showToast = vi.fn();
  let pressCancel: () => void;
  let logOff: ReturnType<typeof vi.spyOn>;

  const start = (stored: Record<string, string> = {}) => {
    TestBed.resetTestingModule();
    localStorage.clear();
    sessionStorage.clear();
    const usual = { [StorageKey.brand]: 'brellix', [StorageKey.serverUrl]: apiHosts.local, [userDomain]: 'candidate' };
    for (const [key, value] of Object.entries({ ...usual, ...stored })) localStorage.setItem(key, value);
    const create = async ({ buttons }: { buttons: { handler: () => void }[] }) => {
      pressCancel = buttons[0].handler;
      const onDidDismiss = async () => buttons[1].handler();
      return { present: async () => undefined, dismiss: async () => undefined, onDidDismiss };
    };
    const translator = { translate: (key: string) => key, getCurrentLanguage: () => 'nl_BE' };
    TestBed.configureTestingModule({
      providers: [
        { provide: AlertController, useValue: { create } },
        { provide: AppTranslateService, useValue: translator },
        { provide: BrxToastService, useValue: { showToast } },
        { provide: InAppBrowser, useValue: { open: openInApp } },
      ],
    });
    logOff = vi.spyOn(TestBed.inject(BrxApp), 'logOff').mockReturnValue();
    return TestBed.inject(AuthenticationService);
  };

  beforeEach(() => {
    vi.clearAllMocks();
    vi.spyOn(console, 'log').mockReturnValue();
    vi.spyOn(console, 'error').mockReturnValue();
  });
  afterEach(() => {
    vi.unstubAllGlobals();
    vi.restoreAllMocks();
  });

  it.each([
    ['17|secret', 'BX 17|secret'],
    ['Bearer old', 'Bearer old'],
    ['neither', 'Bearer oauth'],
    ['', 'Bearer oauth'],
  ])('with the token "%s" sends "%s"', (token, header) => {
    const service = start({ [userAccessToken]: token, 'BX-accessToken': 'oauth' });
    vi.spyOn(TestBed.inject(BxAuthService), 'getAccessToken').mockResolvedValue('oauth');
    expect(service.getAuthenticationHeaderSync()).toBe(header);
  });

  it.each([
    [{ [userId]: '42', [userAccessToken]: '17|x' }, '', 42],
    [{ [userAccessToken]: '17|x' }, '', 17],
    [{ [userAccessToken]: '17|x' }, '99', 99],
    [{ [userAccessToken]: 'Bearer x' }, '', -1],
    [{}, '99', -1],
  ])('with %j and acting as "%s" knows the person as %i', (stored, actAs, id) => {
    const service = start(stored);
    service.setHijackedId(actAs);
    expect(service.getUserId()).toBe(id);
  });

  it('fits the settings to stage, brand, role and platform', () => {
    const web = start().getOAuthConfig('customer');
    expect(web).toMatchObject({ domain: apiHosts.local, scope: ['customer:general'], allowLogs: true });
    expect(web?.redirectUri).toBe(`${location.origin}/login?brand=brellix`);
    const phone = {
      [StorageKey.platform]: 'ios',
      [StorageKey.appId]: brands.brellix.appId,
      [StorageKey.serverUrl]: '',
    };
    expect(start(phone).getOAuthConfig('customer')).toMatchObject({
      redirectUri: 'brellix://callback-oauth',
      allowLogs: false,
    });
    expect(start({ [StorageKey.serverUrl]: 'https://elsewhere.example' }).setConfig()).toEqual({ isSuccess: false });
  });

  it('logs off whose session was refused, not who is offline or finds the provider in trouble', async () => {
    const service = start({ 'BX-accessToken': 'expired', 'BX-refreshToken': 'refresh' });
    vi.stubGlobal('fetch', () => Promise.reject(new TypeError('Failed to fetch')));
    expect(await service.getAuthenticationHeader()).toBe('Bearer expired');
    expect(logOff).not.toHaveBeenCalled();
    vi.stubGlobal('fetch', async () => new Response(null, { status: 503 }));
    expect(await service.getAuthenticationHeader()).toBe('Bearer expired');
    expect(logOff).not.toHaveBeenCalled();
    vi.stubGlobal('fetch', async () => Response.json({ error: 'invalid_grant' }, { status: 403 }));
    expect(await service.getAuthenticationHeader()).toBeNull();
    expect(logOff).toHaveBeenCalledOnce();
  });

  it.each([
    ['the page of a network that wants a login of its own', () => new Response('<!doctype html>'), 'broken'],
    ['an empty answer', () => Response.json({}), 'broken'],
    ['trouble at the provider', () => new Response(null, { status: 503 }), 'broken'],
    ['a gateway that misses the provider', () => Response.json({ error: 'Not Found' }, { status: 404 }), 'broken'],
    ['a refused refresh token', () => Response.json({ error: 'invalid_grant' }, { status: 403 }), undefined],
  ])('after a refused request, %s ends the session only when the provider says so', async (_, answer, reason) => {
    const service = start({ 'BX-accessToken': 'refused', 'BX-refreshToken': 'refresh' });
    vi.stubGlobal('fetch', async () => answer());
    const header = service.replaceAuthenticationHeader('Bearer refused');
    if (reason) await expect(header).rejects.toMatchObject({ reason });
    else expect(await header).toBeNull();
  });

  it('keeps who is logging in out of the log', async () => {
    await start().login('ann+1@example.com');
    expect(openInApp).toHaveBeenCalledWith({
      url: expect.stringMatching(/&prompt=login&.*&ui_locales=nl&login_hint=ann%2B1%40example\.com$/),
      windowName: '_self',
    });
    expect(JSON.stringify(vi.mocked(console.log).mock.calls)).not.toContain('ann');
  });

  describe('before a sensitive action', () => {
    const popup = { close: vi.fn(), location: { href: '' } };
    const oauth = { 'BX-accessToken': 'e30.e30.' };

    it('sends only after the second login, and forgets it whatever the answer is', async () => {
      const service = start();
      const mayGoOn = vi.spyOn(service, 'getElevatedPermissions').mockResolvedValue(false);
      const forget = vi.spyOn(service, 'clearElevatedPermissions');
      const send = vi.fn().mockRejectedValueOnce(new Error('No connection')).mockResolvedValue('OK');
      const run = () => service.withElevatedPermissions(OAuthScope.CandidateElevated, 'signTaxbreak', send);
      expect([await run(), send.mock.calls.length]).toEqual([false, 0]);
      mayGoOn.mockResolvedValue(true);
      await expect(run()).rejects.toThrow('No connection');
      expect(forget).toHaveBeenCalledTimes(1);
      expect(await run()).toBe(true);
      expect(forget).toHaveBeenCalledTimes(2);
    });

    it('asks nothing of who has no OAuth session or acts for another', async () => {
      expect(await start().getElevatedPermissions(scopes)).toBe(true);
      const service = start(oauth);
      service.setHijackedId('99');
      expect(await service.getElevatedPermissions(scopes)).toBe(true);
    });

    it('takes the code that the popup hands over with the right state', async () => {
      const service = start(oauth);
      const open = vi.spyOn(window, 'open').mockReturnValue(popup as unknown as Window);
      vi.spyOn(window, 'close').mockReturnValue();
      const exchange = vi.spyOn(TestBed.inject(BxAuthService), 'setElevatedCode').mockResolvedValue(true);
      const ask = async () => {
        const permission = service.getElevatedPermissions(scopes, 'deleteAccount');
        await vi.waitFor(() => expect(popup.location.href).toContain('state='));
        const state = new URL(popup.location.href).searchParams.get('state')!;
        popup.location.href = '';
        return { permission, state };
      };
      const handOver = (state: string) => TestBed.inject(ElevatedLogin).handOverCode('code', state);
      const own = await ask();
      const answered = vi.fn();
      void own.permission.then(answered);
      handOver('deleteAccount.of-another-tab');
      await new Promise((done) => setTimeout(done, 50));
      expect(answered).not.toHaveBeenCalled();
      handOver(own.state);
      expect(await own.permission).toBe(true);
      expect(exchange).toHaveBeenCalledExactlyOnceWith('code');
      expect(popup.close).toHaveBeenCalledOnce();

      exchange.mockResolvedValue(false);
      const refused = await ask();
      handOver(refused.state);
      expect(await refused.permission, 'by somebody else').toBe(false);
      expect(showToast).toHaveBeenCalledWith('authentication.elevated.failed', 'error');

      open.mockReturnValueOnce(null);
      exchange.mockResolvedValue(true);
      const pressedAgain = await ask();
      handOver(pressedAgain.state);
      expect(await pressedAgain.permission, 'after a window that was blocked at first').toBe(true);

      open.mockReturnValue(null);
      showToast.mockClear();
      expect(await service.getElevatedPermissions(scopes), 'where no window may open').toBe(false);
      expect(showToast).toHaveBeenCalledOnce();
    });

    it('lets the person give up on a phone', async () => {
      const service = start({ ...oauth, [StorageKey.platform]: 'android' });
      const permission = service.getElevatedPermissions(scopes, 'signJobsheet');
      await vi.waitFor(() => expect(openInApp).toHaveBeenCalledWith(expect.objectContaining({ windowName: '_popup' })));
      await new Promise((done) => setTimeout(done));
      expect(await service.setElevatedCode('code', 'another')).toBe(false);
      pressCancel();
      expect(await permission).toBe(false);
      expect(showToast).toHaveBeenCalledWith('authentication.elevated.failed', 'error');
    });
  });
});
