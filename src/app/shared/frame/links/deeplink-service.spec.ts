import { TestBed } from '@angular/core/testing';
import { Subject } from 'rxjs';
import { BrxApp } from '#core/app-context/brx-app';
import { AuthenticationService } from '#core/session/authentication-service';
import { FlowService } from '#shared/flows/flow-service';
import { DeeplinkService } from './deeplink-service';
import { forEverybody, LINK_HANDLERS, type Link, type LinkHandler } from './link-handler';
import { LinkSources, type DynamicLink } from './link-sources';

const scheme = 'brellix://';
const host = 'https://api.example';

describe('DeeplinkService', () => {
  let opened: string[];
  const sources = {
    opened$: new Subject<string>(),
    resolvedShortLinks$: new Subject<string>(),
    dynamicLinks$: new Subject<DynamicLink>(),
    listen: () => undefined,
    isDynamicLink: (url: string) => url.startsWith(host),
  };
  const loginGuardChecked$$ = new Subject<void>();
  const record = (name: string) => (link: Link) => opened.push(`${name} ${link.words.slice(1).join('|')}`.trim());
  const handlers: LinkHandler[] = [
    { kind: 'job', fits: ({ words }) => words[1] === 'candidates', customer: record('list') },
    { kind: 'job', fits: ({ words }) => words[1] !== 'candidates', candidate: record('job') },
    { kind: 'home', candidate: record("candidate's home") },
    { kind: 'home', customer: record("customer's home") },
    { kind: 'pool', dynamic: true, ...forEverybody(record('pool')) },
    { kind: 'callback', ...forEverybody(record('callback')) },
  ];
  const clearTheWay = vi.fn(async () => true);
  const settle = () => new Promise((done) => setTimeout(done));

  function start(userState?: 'candidate' | 'customer'): DeeplinkService {
    vi.spyOn(console, 'log').mockReturnValue();
    opened = [];
    clearTheWay.mockClear();
    TestBed.configureTestingModule({
      providers: [
        { provide: LINK_HANDLERS, useValue: [async () => handlers] },
        { provide: LinkSources, useValue: sources },
        { provide: BrxApp, useValue: { getUrlScheme: () => scheme, loginGuardChecked$$ } },
        { provide: AuthenticationService, useValue: { userState } },
        { provide: FlowService, useValue: { clearTheWay } },
      ],
    });
    return TestBed.inject(DeeplinkService);
  }

  it.each([
    { user: 'candidate', link: `${scheme}job-12`, does: ['job 12'] },
    { user: 'candidate', link: 'job-candidates-A-12', does: [] },
    { user: 'customer', link: 'job-candidates-A-12', does: ['list candidates|A|12'] },
    { user: 'customer', link: 'home', does: ["customer's home"] },
    { user: undefined, link: 'home', does: [] },
    { user: undefined, link: 'pool-CODE?utm_medium=qr-code', does: ['pool CODE'] },
    { user: 'customer', link: 'nonsense', does: [] },
  ] as const)('opens $link for $user', async ({ user, link, does }) => {
    await start(user).handleDeepLink(link);
    expect(opened).toEqual(does);
  });

  it('opens a link once that is tapped twice, and again later', async () => {
    const service = start('customer');
    await Promise.all([service.handleDeepLink('home'), service.handleDeepLink('home')]);
    expect(opened).toHaveLength(1);
    await service.handleDeepLink('home');
    expect(opened).toHaveLength(2);
  });

  it('lets a link wait until the start is decided, but not the end of a login', async () => {
    start('candidate').initDeeplinkPlugin();
    sources.opened$.next(`${scheme}home`);
    sources.opened$.next(`${scheme}callback-oauth?code=1`);
    sources.opened$.next(`${host}/appurl/home`);
    sources.resolvedShortLinks$.next('job-12');
    await settle();
    expect(opened).toEqual(['callback oauth']);
    // The dialog that asked for the login stays.
    expect(clearTheWay).not.toHaveBeenCalled();
    loginGuardChecked$$.next();
    await settle();
    expect(opened).toEqual(['callback oauth', "candidate's home", 'job 12']);
  });

  it.each([
    { slug: `${host}/appurl/pool-CODE-Bakery`, does: ['pool CODE|Bakery'] },
    { slug: `${host}/appurl/home`, does: [] },
    { slug: `${host}/pool-CODE`, does: [] },
  ])('opens of the web only invitations: $slug', async ({ slug, does }) => {
    await start('candidate').handleDynamicLink({ slug, query: 'utm_medium=qr' });
    expect(opened).toEqual(does);
  });
});
