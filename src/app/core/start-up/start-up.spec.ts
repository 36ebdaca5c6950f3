import { StorageKey } from '../common/storage-keys';
import { apiHosts } from '../settings/build-settings';
import { placeOf, startUp } from './start-up';

describe('start-up', () => {
  beforeEach(() => {
    localStorage.clear();
    vi.spyOn(console, 'log').mockReturnValue();
    vi.spyOn(console, 'warn').mockReturnValue();
  });
  afterEach(() => vi.restoreAllMocks());

  it.each([
    ['http://localhost:4200/', apiHosts.local, 'brellix'],
    ['https://app.brellix.example/login?x=staging.', apiHosts.production, 'brellix'],
    ['https://staging.brellix-dev.example/', apiHosts.staging, 'brellix'],
    ['https://ferrowa.test.brellix-dev.example/', apiHosts.test, 'ferrowa'],
    ['https://elsewhere.example/#localhost', 'https://elsewhere.example', undefined],
  ])('chooses server and brand for %s', (address, server, brand) => {
    expect(placeOf(new URL(address))).toEqual({ server, ...(brand && { brand }) });
  });

  it('forgets an earlier session when a host page opens a corner of the app', async () => {
    localStorage.setItem(StorageKey.userAccessToken, '4|secret');
    await startUp(new URL('http://localhost/?platform=ONLY-SETTINGS'));
    expect(localStorage.getItem(StorageKey.userAccessToken)).toBeNull();
    expect(localStorage.getItem(StorageKey.platform)).toBe('only-settings');
  });

  it('speaks the partner bank’s language, and keeps its token and an asked brand', async () => {
    await startUp(new URL('http://localhost/?platform=ravola-touch&language=fr&ssoTokenRavola=once&brand=ferrowa'));
    const stored = [StorageKey.language, StorageKey.ravolaOneTimeToken, StorageKey.brand].map((key) =>
      localStorage.getItem(key),
    );
    expect(stored).toEqual(['fr_BE', 'once', 'ferrowa']);
  });
});
