import { TestBed } from '@angular/core/testing';
import { AppEvent } from '../common/app/app-event';
import { StorageKey } from '../common/app/storage-keys';
import { EventService } from '../events/event-service';
import { AppTranslateService } from '../texts/app-translate-service';
import { AnalyticsService } from './analytics-service';
import { PHONE_ANALYTICS } from './phone-analytics';

describe('AnalyticsService', () => {
  const call = () => vi.fn().mockResolvedValue(undefined);
  const plugin = { logEvent: call(), setCurrentScreen: call(), setUserId: call(), setUserProperty: call() };
  let log: ReturnType<typeof vi.spyOn>;
  let warn: ReturnType<typeof vi.spyOn>;

  function start(platform: string): AnalyticsService {
    localStorage.setItem(StorageKey.platform, platform);
    TestBed.configureTestingModule({
      providers: [
        { provide: AppTranslateService, useValue: {} },
        { provide: PHONE_ANALYTICS, useValue: { plugin } },
      ],
    });
    return TestBed.inject(AnalyticsService);
  }
  const properties = () => plugin.setUserProperty.mock.calls.map(([{ key, value }]) => `${key}=${value}`);

  beforeEach(() => {
    vi.clearAllMocks();
    log = vi.spyOn(console, 'log').mockImplementation(() => undefined);
    warn = vi.spyOn(console, 'warn').mockImplementation(() => undefined);
  });
  afterEach(() => {
    vi.restoreAllMocks();
    localStorage.clear();
  });

  it('sends nothing from the web', async () => {
    const analytics = start('web');
    analytics.logEvent({ name: 'job_posted' });
    analytics.setScreen({ screenName: 'Home' });
    expect(log.mock.calls).toEqual([['Analytics (web) -> not supported'], ['Analytics (web) -> not supported']]);
    expect(plugin.logEvent).not.toHaveBeenCalled();
  });

  it('sends events from a phone, but none with a dash in its name', async () => {
    const analytics = start('android');
    analytics.logEvent({ name: 'job-posted' });
    analytics.logEvent({ name: 'job_posted', params: { id: 5 } });
    await vi.waitFor(() => expect(plugin.logEvent.mock.calls).toEqual([[{ name: 'job_posted', params: { id: 5 } }]]));
    expect(warn).toHaveBeenCalledTimes(1);
  });

  it('names the person who is logged in on a phone', async () => {
    const analytics = start('android');
    analytics.setAnalyticsUserProperties();
    localStorage.setItem(StorageKey.userId, '42');
    localStorage.setItem(StorageKey.userDomain, 'customer');
    analytics.setAnalyticsUserProperties();
    await vi.waitFor(() => expect(properties()).toEqual(['brellix_user_id=42', 'domain=customer']));
    expect(plugin.setUserId.mock.calls).toEqual([[{ userId: '42' }]]);
  });

  it('describes who uses the phone, and tells of payroll once', async () => {
    start('ios').initialize();
    const events = TestBed.inject(EventService);
    const candidate = { statute: 'S', officiallocation: { zip: '9000' }, everbeenpayroll: true };
    events.publish(AppEvent.candidateStored, candidate);
    events.publish(AppEvent.customerStored, {
      jcs: [{ name: 'JC 302' }, { name: 'JC 124' }],
      everusedpayroll: true,
    });
    await vi.waitFor(() =>
      expect(properties()).toEqual([
        'statute=S',
        'official_zip_code=9000',
        'everdidpayroll=true',
        'joint_comittees=JC 302, JC 124',
      ]),
    );
    expect(warn).toHaveBeenCalledWith('Analytics (ios) -> no value for official_zip_code');
  });
});
