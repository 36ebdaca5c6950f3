/*
 * Runs the real `NotiEvents` and its real screens against fake plugins, backend and navigation.
 * Whatever would open a screen, a list or an alert is noted in `opened`, and the plugin's
 * listeners are kept in `heard`, so a test plays the phone by calling one of them and then
 * compares what was noted. `session`, `customer` and `registered` hold the state that the fake
 * services read at each call. Time is faked too, since registrations depend on the date and
 * received notifications on a timer.
 */
import { TestBed } from '@angular/core/testing';
import { BrxApp } from '#core/app-context/brx-app';
import { AppEvent } from '#core/common/app/app-event';
import { AppPlatform } from '#core/common/app/app-platform';
import { StorageKey } from '#core/common/app/storage-keys';
import { UserDomain } from '#core/common/identity/user-domain';
import { EventService } from '#core/events/event-service';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { Doors } from '#core/navigation/doors';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { AppController } from '#core/pages/app-controller';
import { AuthenticationService } from '#core/session/authentication-service';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { LaterTexts } from '#core/texts/later-texts';
import { NotificationService } from '#domain/notifications/notification-service';
import { FlowService } from '#shared/flows/flow-service';
import { BadgeService } from '../badge-service';
import { NotificationController } from '../notification-controller';
import { NotiEvents } from './noti-events';
import { PUSH_PLUGINS } from './push-plugins';

type Heard = (detail: object) => void;

describe('NotiEvents', () => {
  // The three are replaced before each test. The fakes read the variables when they are called, so
  // they write to the new ones.
  let opened: unknown[];
  let heard: Map<string, Heard>;
  let registered: { notiToken: string; userId: string } | undefined;
  // The providers hold on to this very object, and `session` is read through closures. Tests
  // therefore change fields and don't replace the objects.
  const customer = { ready: true, isapproved: true };
  const session = { userId: 12, domain: UserDomain.candidate as UserDomain };
  const backend = { addDevice: vi.fn(), unregisterDevice: vi.fn(), getNotifications: vi.fn() };
  const permissions = { checkPermissions: vi.fn(), requestPermissions: vi.fn(), register: vi.fn() };

  // `open('alert')('x')` notes `['alert', 'x']`, and without an argument just `'alert'`. Further
  // arguments are dropped.
  const open = (name: string) => async (input?: unknown) =>
    void opened.push(input === undefined ? name : [name, input]);
  // Doors are noted by their path, so a test compares text such as 'customer/meetings/feedback'
  // and needn't import the door.
  const openDoor = ({ path }: { path: string }, input: object) => open(path)(input);
  /** Whatever is called of it is noted. */
  const anyScreen = () => new Proxy({}, { get: (_, name) => open(String(name)) });

  beforeEach(() => {
    // Noon in local time, as the text names no zone. The table of registrations below counts its
    // calendar days from here.
    vi.useFakeTimers({ now: new Date('2026-03-09T12:00') });
    for (const level of ['log', 'error'] as const) vi.spyOn(console, level).mockReturnValue();
    // `initPushNotifications` and `unregister` return early on a platform that isn't native, and
    // the platform service isn't replaced below.
    localStorage.setItem(StorageKey.platform, AppPlatform.android);
    [opened, heard, registered] = [[], new Map(), undefined];
    // Reset in place, because the last test may have left another user, domain or approval behind.
    Object.assign(session, { userId: 12, domain: UserDomain.candidate });
    Object.assign(customer, { ready: true, isapproved: true });
    // The usual answers are set anew for each test, so a refused permission or a request left
    // pending doesn't reach the next one.
    backend.addDevice.mockResolvedValue(undefined);
    // Notification 8 is answered on the server. The case 'a no that was true when it was sent'
    // depends on it.
    backend.getNotifications.mockResolvedValue({ results: [{ id: 8, responded: true }] });
    permissions.checkPermissions.mockResolvedValue({ receive: 'granted' });
    const navManager = { candidate: anyScreen(), customer: anyScreen() };
    const notifications = {
      ...permissions,
      // Kept by event name, so `heard.get('registration')!({ value: 'old' })` acts like the plugin
      // handing over a token.
      addListener: async (event: string, hear: Heard) => heard.set(event, hear),
      removeAllListeners: async () => heard.clear(),
      unregister: async () => undefined,
    };
    TestBed.configureTestingModule({
      providers: [
        { provide: PUSH_PLUGINS, useValue: { notifications } },
        { provide: NotificationService, useValue: backend },
        { provide: NotificationController, useValue: { openNotifications: open('the list') } },
        { provide: NavigationManager, useValue: navManager },
        { provide: Doors, useValue: { open: openDoor, show: openDoor } },
        { provide: AppController, useValue: { navManager, _: (key: string) => key } },
        { provide: BadgeService, useValue: { clear: vi.fn() } },
        { provide: BrxAlertService, useValue: { alertOk: open('alert') } },
        { provide: AppTranslateService, useValue: { translate: (key: string) => key } },
        { provide: FlowService, useValue: { clearTheWay: async () => true } },
        { provide: LaterTexts, useValue: { ready: async () => undefined } },
        { provide: BrxApp, useValue: { customer } },
        {
          provide: AuthenticationService,
          useValue: {
            getDomain: () => session.domain,
            getTokenSync: () => 'token',
            getUserId: () => session.userId,
            getNotificationTokenInfo: () => registered,
            // The user is kept as text, `'12'` for 12, because `NotiEvents` compares it with the
            // signed-in user as text.
            setNotificationToken: (notiToken: string) => (registered = { notiToken, userId: `${session.userId}` }),
          },
        },
      ],
    });
  });
  afterEach(async () => {
    vi.useRealTimers();
    // The screens come late, and look for what a finished test no longer has.
    await vi.dynamicImportSettled();
    vi.restoreAllMocks();
    // `backend` and `permissions` live as long as the suite. Calls left over from one test would
    // spoil the counts of the next.
    vi.clearAllMocks();
    localStorage.clear();
  });

  it('asks for permission once, and takes a no', async () => {
    permissions.checkPermissions.mockResolvedValue({ receive: 'prompt' });
    permissions.requestPermissions.mockResolvedValue({ receive: 'denied' });
    const service = TestBed.inject(NotiEvents);
    await service.initPushNotifications();
    // The second call ends at `allowRegistration`, before it looks at the permission again.
    await service.initPushNotifications();
    expect(permissions.requestPermissions).toHaveBeenCalledTimes(1);
    expect(permissions.register).not.toHaveBeenCalled();
  });

  // Each row registers 'old' for user 12, changes one thing and lets the registration come again.
  // Days are calendar days: 11 March 23:59 is two days after the 9th and sends nothing, while 12
  // March 00:01 is three, though only some 60 hours have gone by.
  it.each([
    { when: 'nothing has changed two days later', now: '2026-03-11T23:59', sends: 1 },
    { when: 'three calendar days have passed', now: '2026-03-12T00:01', sends: 2 },
    { when: 'the phone has a new token', token: 'new', sends: 2 },
    { when: 'somebody else has signed in', userId: 13, sends: 2 },
    { when: 'the first time failed', fails: true, sends: 2 },
  ])('registers the phone $sends times when $when', async ({ now, token = 'old', userId = 12, fails, sends }) => {
    // Just the first request fails. Its failure takes away the stored date, so the same token
    // counts as long overdue the second time.
    if (fails) backend.addDevice.mockRejectedValueOnce(new Error('offline'));
    await TestBed.inject(NotiEvents).initPushNotifications();
    heard.get('registration')!({ value: 'old' });
    // Lets the pending promises run, so that a failed request has removed its date before the
    // second registration comes.
    await vi.advanceTimersByTimeAsync(0);
    if (now) vi.setSystemTime(new Date(now));
    session.userId = userId;
    heard.get('registration')!({ value: token });
    expect(backend.addDevice).toHaveBeenCalledTimes(sends);
  });

  it('takes the phone off the list only once a registration on its way has arrived', async () => {
    // A promise runs its executor at once, so `arrive` already ends the pending request by the
    // time the service sends it.
    let arrive = () => {};
    backend.addDevice.mockReturnValue(new Promise<void>((done) => (arrive = done)));
    const service = TestBed.inject(NotiEvents);
    service.sendNotificationTokenToServer('abc');
    const gone = service.unregister();
    // Time enough for `unregister` to get past its other steps. What holds it then is the
    // registration still on its way.
    await vi.advanceTimersByTimeAsync(10);
    expect(backend.unregisterDevice).not.toHaveBeenCalled();
    arrive();
    await gone;
    expect(backend.unregisterDevice).toHaveBeenCalledWith('abc');
  });

  const job = (target: object) => [['goToJobDetail', { ...target, originView: 'notification' }]];

  // `extra` travels as JSON text in `extradata`, and `more` is laid over the message's data.
  // `['the list', 'candidate']` is what comes when no screen could be opened. 'constructor' stands
  // for names that every object inherits: they must not pass for a known screen.
  it.each([
    {
      what: 'numbers in text',
      screen: 'blanketoffer',
      extra: { data: '7' },
      opens: job({ type: 'blanketContract', contractId: 7 }),
    },
    {
      what: 'an offer of an unknown kind',
      screen: 'offer',
      extra: { offer: { contractType: 'XX', offerId: 3 } },
      opens: [],
    },
    {
      what: 'a list in text',
      screen: 'followcustomer',
      more: { customerIds: '[2,"3"]' },
      opens: [['goToFollowCustomerPage', [2, 3]]],
    },
    {
      what: 'a no in text',
      screen: 'AvailabilityRequest',
      extra: { data: 5 },
      more: { responded: 'false' },
      opens: [['goToAvailabilityRequest', 5]],
    },
    {
      what: 'a yes in text',
      screen: 'AvailabilityRequest',
      extra: { data: 5 },
      more: { responded: 'true' },
      opens: [['alert', 'noti.answered']],
    },
    {
      what: 'a no that was true when it was sent',
      screen: 'AvailabilityRequest',
      extra: { data: 5 },
      more: { id: '8', responded: 'false' },
      opens: [['alert', 'noti.answered']],
    },
    { what: 'nothing of what the screen needs', screen: 'meetinginvite', opens: [['the list', 'candidate']] },
    {
      what: 'extra data that can’t be read',
      screen: 'meetinginvite',
      more: { extradata: '{"data":' },
      opens: [['the list', 'candidate']],
    },
    { what: 'a screen that nobody knows', screen: 'constructor', opens: [['the list', 'candidate']] },
    {
      what: 'its own payload as data',
      domain: UserDomain.customer,
      screen: 'timesheets',
      extra: { data: '9' },
      opens: [['goToTimesheet', 9]],
    },
  ])('leads on from a push with $what', async ({ screen, extra = {}, more, domain = UserDomain.candidate, opens }) => {
    session.domain = domain;
    // The timesheets screen reads the customer again before it opens, which the bare controller
    // above can't do.
    Object.assign(TestBed.inject(AppController), { getCustomer: async () => undefined });
    Object.assign(TestBed.inject(NotificationController), { goToFollowCustomerPage: open('goToFollowCustomerPage') });
    // `more` comes last, so a row can replace the whole `extradata`, for instance with JSON that
    // breaks off.
    const data = { screen, extradata: JSON.stringify(extra), ...more };
    TestBed.inject(NotiEvents).notiReceived({ id: 'message', data }, true);
    // `notiReceived` waits 100 ms before it leads anywhere.
    await vi.advanceTimersByTimeAsync(100);
    // The screens are loaded by a dynamic import, which the fake clock doesn't drive, so the
    // result is waited for.
    await vi.waitFor(() => expect(opened).toEqual(opens), 10_000);
  });

  // The check for an approved customer holds for entries of the list. The same customer, not
  // approved, gets through from a push.
  it.each([
    { from: 'the list', isPush: false, isapproved: false, opens: [['alert', 'People.custmsgprofilenotcomplete']] },
    {
      from: 'the list',
      isPush: false,
      isapproved: true,
      opens: [['customer/meetings/feedback', { meetingdetailid: 4 }]],
    },
    {
      from: 'a push',
      isPush: true,
      isapproved: false,
      opens: [['customer/meetings/feedback', { meetingdetailid: 4 }]],
    },
  ])('from $from, a customer who is approved: $isapproved', async ({ isPush, isapproved, opens }) => {
    session.domain = UserDomain.customer;
    customer.isapproved = isapproved;
    // `extradata` is an object here and not text; both forms have to work.
    await TestBed.inject(NotiEvents).navigateToScreen({ screen: 'meetingfeedback', extradata: { data: 4 } }, isPush);
    expect(opened).toEqual(opens);
  });

  it('stays where somebody would lose what they have filled in', async () => {
    // The answer no comes before any screen is looked up, so the list doesn't open as a substitute
    // either, though this is a push.
    Object.assign(TestBed.inject(FlowService), { clearTheWay: async () => false });
    await TestBed.inject(NotiEvents).navigateToScreen({ screen: 'permits' }, true);
    expect(opened).toEqual([]);
  });

  it.each([
    [UserDomain.candidate, AppEvent.canTodoNewData],
    [UserDomain.customer, AppEvent.cusTodoNewData],
  ])('has the to-dos and the chats of a %s read anew when one comes while the app is open', async (domain, todos) => {
    session.domain = domain;
    const publish = vi.spyOn(TestBed.inject(EventService), 'publish');
    TestBed.inject(NotiEvents).notiReceived({ data: { screen: 'chat' } }, false);
    await vi.advanceTimersByTimeAsync(100);
    // The whole record is compared: news shows no loading sign, as nothing is navigated, and the
    // to-dos come before the chat.
    expect(publish.mock.calls).toEqual([[todos], [AppEvent.chatNewMessage]]);
    expect(opened).toEqual([]);
  });
});
