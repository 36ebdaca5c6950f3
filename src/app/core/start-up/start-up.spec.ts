import { appStorage } from '../common/app/app-storage';
import { StorageKey } from '../common/app/storage-keys';
import { forgetLinkSecrets, getLinkSecrets } from '../session/link-secrets';
import { apiHosts } from '../settings/build-settings';
import { placeOf, startUp } from './start-up';

describe('start-up', () => {
  beforeEach(() => {
    localStorage.clear();
    sessionStorage.clear();
    vi.spyOn(console, 'log').mockReturnValue();
    vi.spyOn(console, 'warn').mockReturnValue();
  });
  afterEach(() => {
    vi.restoreAllMocks();
    // Other test files share this window.
    forgetLinkSecrets();
    history.replaceState(null, '', '/');
  });

  it.each([
    ['http://localhost:4200/', apiHosts.local, 'brellix'],
    ['https://app.brellix.example/login?x=staging.', apiHosts.production, 'brellix'],
    ['https://staging.brellix-dev.example/', apiHosts.staging, 'brellix'],
    ['https://ferrowa.test.brellix-dev.example/', apiHosts.test, 'ferrowa'],
    ['https://app.brellix.example/staging.x?next=http://localhost', apiHosts.production, 'brellix'],
    ['https://elsewhere.example/#localhost', 'https://elsewhere.example', undefined],
  ])('chooses server and brand for %s', (address, server, brand) => {
    expect(placeOf(new URL(address))).toEqual({ server, ...(brand && { brand }) });
  });

  it.each([
    ['has signed in', StorageKey.userDomain, 'customer'],
    ['registers', StorageKey.registration, '{}'],
  ])('keeps the brand of somebody who %s where a host serves both', async (_, key, value) => {
    const brandAt = async (address: string) => {
      localStorage.setItem(StorageKey.brand, 'ferrowa');
      await startUp(new URL(address));
      return localStorage.getItem(StorageKey.brand);
    };
    expect(await brandAt('http://localhost/')).toBe('brellix');
    localStorage.setItem(key, value);
    expect(await brandAt('http://localhost/')).toBe('ferrowa');
    expect(await brandAt('https://app.brellix.example/')).toBe('brellix');
  });

  it('stays with the server that a tester has chosen', async () => {
    localStorage.setItem(StorageKey.chosenServer, 'https://mine.example');
    await startUp(new URL('https://test.brellix-dev.example/'));
    expect(localStorage.getItem(StorageKey.serverUrl)).toBe('https://mine.example');
  });

  it('begins without a session when a host page opens a corner of the app, and leaves that of the browser', async () => {
    localStorage.setItem(StorageKey.userAccessToken, '4|secret');
    await startUp(new URL('http://localhost/?platform=ONLY-SETTINGS'));
    expect(appStorage().getItem(StorageKey.userAccessToken)).toBeNull();
    expect(appStorage().getItem(StorageKey.platform)).toBe('only-settings');
    expect(localStorage.getItem(StorageKey.userAccessToken)).toBe('4|secret');
    // A reload no longer has the query.
    await startUp(new URL('http://localhost/customer/account/main'));
    expect(appStorage().getItem(StorageKey.platform)).toBe('only-settings');
  });

  it('takes the bank’s token only from the bank', async () => {
    await startUp(new URL('http://localhost/?ssoTokenRavola=junk'));
    expect(appStorage().getItem(StorageKey.ravolaOneTimeToken)).toBeNull();
  });

  it('takes codes and tokens out of the address, for those who need them', async () => {
    history.replaceState(null, '', '/login?brand=brellix&code=secret&at=token');
    await startUp();
    expect(location.search).toBe('?brand=brellix');
    expect(getLinkSecrets()).toEqual({ code: 'secret', at: 'token' });
  });

  it('speaks the partner bank’s language, and keeps its token and an asked brand', async () => {
    await startUp(new URL('http://localhost/?platform=ravola-touch&language=fr&ssoTokenRavola=once&brand=ferrowa'));
    const stored = [StorageKey.language, StorageKey.ravolaOneTimeToken, StorageKey.brand].map((key) =>
      appStorage().getItem(key),
    );
    expect(stored).toEqual(['fr_BE', 'once', 'ferrowa']);
  });
});
