import { Location } from '@angular/common';
import { effect, inject, Injectable, Injector, signal } from '@angular/core';
import {
  NavigationEnd,
  type NavigationError,
  type NavigationExtras,
  RedirectCommand,
  Router,
  type UrlTree,
} from '@angular/router';
import { App } from '@capacitor/app';
import { Network } from '@capacitor/network';
import { NavController } from '@ionic/angular/nav-controller';
import { first } from 'rxjs';
import { AppEvent } from '../common/app/app-event';
import { GeneralRoutes } from '../common/app/general-routes';
import { SessionStorageKey } from '../common/app/storage-keys';
import { EventService } from '../events/event-service';
import { Trouble } from '../errors/trouble';
import { developerConfig } from '../settings/build-settings';
import { sayWhyNothingStarts } from '../start-up/last-resort';
import { isMissingFile } from '../transport/request-failure';
import { ActiveViews } from './active-views';
import { NewRelease } from './new-release';

type Direction = 'forward' | 'back' | 'root';

export interface StackEntry {
  readonly route: string;
  readonly navigationExtras: NavigationExtras;
  /** Gives each visit a page of its own. The page at which the app was opened has none. */
  readonly visit?: number;
}

/** Input of the error pages: where the person wanted to go, and the server's words if it had any. */
export interface FailedStart {
  readonly wanted: string;
  readonly error: unknown;
}

const errorRoutes: readonly string[] = [GeneralRoutes.somethingwentwrong, GeneralRoutes.nonetwork];

/**
 * The app's own stack of screens. The browser's history never grows, and a screen lives on with its
 * state until it leaves the stack.
 */
@Injectable({ providedIn: 'root' })
export class BrxRouter {
  private readonly router = inject(Router);
  private readonly location = inject(Location);
  private readonly navController = inject(NavController);
  private readonly events = inject(EventService);
  private readonly newRelease = inject(NewRelease);
  private readonly injector = inject(Injector);
  private readonly routerStack = signal<readonly StackEntry[]>([]);
  /** The stack of this tab before a reload. */
  private readonly earlier = readStack();
  private currentRouteIsErrorScreen = false;
  private visits = 0;
  private changes = 0;
  private enteredAt = 0;
  /** Where people are while the next screen is on its way. They stay there if none comes. */
  private origin?: { readonly stack: readonly StackEntry[]; readonly visit: number };

  readonly events$ = this.router.events;
  private readonly shownVisit = signal(0);
  /** The visit that people see. It changes as soon as somebody leaves, before the next screen is there. */
  readonly top = this.shownVisit.asReadonly();

  constructor() {
    effect(() => keepStack(this.routerStack()));
    // The shells do it for their screens. Those before the login have no shell.
    this.events$.pipe(first((event) => event instanceof NavigationEnd)).subscribe(() => {
      if (!this.routerStack().length) this.routerStack.set(this.findOpened());
    });
  }

  /** A route stands in the stack once: going there again gives its entry the new input and a new page. */
  async navigateTo(commands: readonly unknown[], extras: NavigationExtras = {}): Promise<boolean> {
    return this.open(commands.join('/'), extras, 'forward');
  }

  async setRoot(commands: readonly unknown[], extras: NavigationExtras = {}): Promise<void> {
    await this.open(commands.join('/'), extras, 'root');
  }

  /** Opens a screen over others, which are built when somebody goes back to them. */
  async setRootAbove(below: readonly string[], route: string): Promise<void> {
    const entries = [...below, route].map((one): StackEntry => ({
      route: one,
      navigationExtras: {},
      visit: ++this.visits,
    }));
    await this.change(entries, 'root');
  }

  /** Opens an address as a reload there does. A screen whose way back is unknown lies above home. */
  async reopen(address: string, screens: readonly StackEntry[], home: string): Promise<void> {
    const place = screens.findIndex((entry) => this.addressOf(entry) === address);
    if (place < 0) return this.setRootAbove([home], address.slice(1));
    const entries = screens.slice(0, place + 1).map((entry) => ({ ...entry, visit: ++this.visits }));
    await this.change(entries, 'root');
  }

  canPop(): boolean {
    return this.routerStack().length > 1;
  }

  async pop(): Promise<void> {
    if (!this.canPop()) return;
    const stack = this.routerStack();
    // A screen that was opened again has kept its place in the stack, below later ones.
    const shown = stack.findIndex(({ visit = 0 }) => visit === this.top());
    await this.change(stack.slice(0, shown > 0 ? shown : -1), 'back');
  }

  /** The phone's back button does what the arrow of the screen does, and leads out of the app from the first. */
  async hardwarePop(): Promise<void> {
    const [screen] = ActiveViews.getActiveViews().filter(({ visit }) => visit === this.top());
    await (!this.canPop() ? App.exitApp() : screen ? screen.goBack() : this.pop());
  }

  /** Back to the screen that led to the first of these steps. Who has left them meanwhile stays where they are. */
  async popSteps(routes: readonly string[]): Promise<void> {
    const stack = this.routerStack();
    const first = stack.findIndex(({ route }) => routes.includes(route));
    if (first > 0) await this.change(stack.slice(0, first), 'back');
  }

  async popToRoot(): Promise<void> {
    await this.change(this.routerStack().slice(0, 1), 'back');
  }

  /** A shell puts its home below the screen that was opened directly under it. After a reload the way back is there again. */
  newRootwasTriggered(commands: readonly unknown[]): void {
    const route = commands.join('/');
    const stack = this.routerStack().length ? this.routerStack() : this.findOpened();
    const last = stack[stack.length - 1];
    const isHome = (entry: StackEntry) => entry.route.split(/[?#]/)[0] === route;
    if (isHome(stack[0])) return this.routerStack.set([{ ...stack[0], route }, ...stack.slice(1)]);
    const home: StackEntry = { route, navigationExtras: {}, visit: isHome(last) ? last.visit : ++this.visits };
    this.routerStack.set(!isHome(last) && /customer|candidate/.test(last.route) ? [home, last] : [home]);
  }

  /** The screen at which the app is being opened, above those from which people came there before a reload. */
  private findOpened(): readonly StackEntry[] {
    const navigation = this.router.currentNavigation();
    // Without its first slash: that is how routes are written.
    const route = String(navigation?.finalUrl ?? navigation?.extractedUrl ?? '').slice(1);
    const place = this.earlier.findIndex((entry) => this.addressOf(entry) === `/${route}`);
    if (place < 0) return [{ route, navigationExtras: {} }];
    const below = this.earlier.slice(0, place).map((entry) => ({ ...entry, visit: ++this.visits }));
    return [...below, this.earlier[place]];
  }

  /** The input of the screen that is being built. */
  getCurrentState<State>(): State | undefined {
    return this.router.currentNavigation()?.extras.state as State | undefined;
  }

  getNavigationStack(): readonly StackEntry[] {
    return this.routerStack();
  }

  isRouteInStack(route: string): boolean {
    return this.routerStack().some((entry) => entry.route === route);
  }

  async navigateToFragment(fragment: string): Promise<void> {
    this.updateFragmentOfCurrentRouteWithoutRefresh(fragment);
    await this.change(this.routerStack(), 'forward');
  }

  updateQueryParamsOfCurrentRouteWithoutRefresh(params: Record<string, unknown>): void {
    this.changeCurrent(({ queryParams }) => ({ queryParams: { ...queryParams, ...params } }));
  }

  updateFragmentOfCurrentRouteWithoutRefresh(fragment: string): void {
    this.changeCurrent(() => ({ fragment }));
  }

  /** A reload finds the change, too. */
  private changeCurrent(change: (extras: NavigationExtras) => NavigationExtras): void {
    this.routerStack.update((stack) =>
      stack.map((entry, index, { length }) =>
        index < length - 1
          ? entry
          : { ...entry, navigationExtras: { ...entry.navigationExtras, ...change(entry.navigationExtras) } },
      ),
    );
    const shown = this.routerStack().at(-1);
    if (shown) this.location.replaceState(this.addressOf(shown));
  }

  private open(route: string, extras: NavigationExtras, direction: 'forward' | 'root'): Promise<boolean> {
    if (errorRoutes.includes(route)) return this.openErrorScreen(route, extras, direction);
    this.currentRouteIsErrorScreen = false;
    return this.enter(route, extras, direction);
  }

  /** An error screen never opens over another. Without a connection it is the one that says so. */
  private async openErrorScreen(route: string, extras: NavigationExtras, direction: Direction): Promise<boolean> {
    const isOffline = route === GeneralRoutes.somethingwentwrong && !(await Network.getStatus()).connected;
    if (this.currentRouteIsErrorScreen) return false;
    this.currentRouteIsErrorScreen = true;
    return this.enter(isOffline ? GeneralRoutes.nonetwork : route, extras, direction);
  }

  private enter(route: string, navigationExtras: NavigationExtras, direction: Direction): Promise<boolean> {
    const entry: StackEntry = { route, navigationExtras, visit: ++this.visits };
    if (direction === 'root') return this.change([entry], direction);
    const opened = { route: this.location.path(), navigationExtras: {} };
    const stack = this.routerStack().length ? this.routerStack() : [opened];
    const before = this.enteredAt;
    this.enteredAt = Date.now();
    // The second half of a double tap.
    if (isSameScreen(stack.at(-1)!, entry) && this.enteredAt - before < 500) return Promise.resolve(true);
    const isKnown = this.isRouteInStack(route);
    return this.change(
      isKnown ? stack.map((one) => (one.route === route ? entry : one)) : [...stack, entry],
      direction,
      entry,
    );
  }

  /** Goes where a new stack leads. When that fails, everything stays as it was and the person may try again. */
  private async change(
    stack: readonly StackEntry[],
    direction: Direction,
    shown = stack[stack.length - 1],
  ): Promise<boolean> {
    const change = ++this.changes;
    this.origin ??= { stack: this.routerStack(), visit: this.top() };
    this.routerStack.set(stack);
    this.shownVisit.set(shown.visit ?? 0);
    this.events.publish(AppEvent.loadingShow);
    try {
      const isShown = await this.show(shown, direction);
      this.arrive(change, isShown);
      return isShown;
    } catch (error) {
      this.arrive(change, false);
      if (isMissingFile(error) && (await this.newRelease.open(this.addressOf(shown)))) return false;
      const retry = () => this.change(stack, direction, shown);
      // The error page on screen already says what went wrong.
      if (!errorRoutes.includes(this.router.url.slice(1).split(';')[0]))
        void this.injector.get(Trouble).tell(error, retry);
      return false;
    } finally {
      this.events.publish(AppEvent.loadingHide);
    }
  }

  /** Only the last of several changes says where people are: it has taken the place of the others. */
  private arrive(change: number, isShown: boolean): void {
    if (change !== this.changes || !this.origin) return;
    if (!isShown) {
      this.routerStack.set(this.origin.stack);
      this.shownVisit.set(this.origin.visit);
    }
    this.origin = undefined;
  }

  private async show(entry: StackEntry, direction: Direction): Promise<boolean> {
    const { route, navigationExtras, visit } = entry;
    this.log(`navigate to ${route}`, Object.keys(navigationExtras.state ?? {}));
    const address = this.parse(route);
    const segments = segmentsOf(address);
    this.navController.setDirection(direction);
    const queryParams = { ...address.queryParams, ...navigationExtras.queryParams };
    const target = this.router.createUrlTree(['/', ...segments, ...(visit && segments.length ? [{ visit }] : [])], {
      ...navigationExtras,
      queryParams,
    });
    const isThere = this.router.url === this.router.serializeUrl(target);
    // Who comes back before the next screen is there no longer wants it.
    if (isThere) this.router.currentNavigation()?.abort();
    const shown =
      isThere || (await this.router.navigateByUrl(target, { ...navigationExtras, skipLocationChange: true }));
    if (shown) this.location.replaceState(this.addressOf(entry));
    return shown;
  }

  /** For the router: while there is no screen to stay on, a failure leads to the page that says so. */
  showSomethingWentWrongScreen({ url, error }: NavigationError): RedirectCommand | undefined {
    if (this.router.lastSuccessfulNavigation()) return undefined;
    if (url.startsWith('/errors/')) return void sayWhyNothingStarts();
    if (isMissingFile(error)) void this.newRelease.open(url);
    const page = navigator.onLine ? GeneralRoutes.somethingwentwrong : GeneralRoutes.nonetwork;
    // The root itself only leads on to the login.
    const wanted = url
      .slice(1)
      .replace(/;visit=\d+/, '')
      .replace(/^(?=\?|$)/, GeneralRoutes.login);
    const state: FailedStart = { wanted, error };
    return new RedirectCommand(this.router.parseUrl(`/${page}`), { skipLocationChange: true, state });
  }

  private parse(route: string): UrlTree {
    return this.router.parseUrl(`/${route.replace(/^\//, '')}`);
  }

  private addressOf({ route, navigationExtras }: StackEntry): string {
    const address = this.parse(route);
    const queryParams = { ...address.queryParams, ...navigationExtras.queryParams };
    const { fragment } = navigationExtras;
    return this.router.serializeUrl(
      this.router.createUrlTree(['/', ...segmentsOf(address)], { queryParams, fragment }),
    );
  }

  private log(...words: unknown[]): void {
    if (developerConfig.logging.navigation) console.log('Navigation', ...words);
  }
}

/** Only what stands in the address: records would be old by then. */
function keepStack(stack: readonly StackEntry[]): void {
  // A start that has opened nothing yet may end at the login, and who reads why one has failed will try again.
  if (!stack.length || errorRoutes.includes(stack[0].route)) return;
  const places = stack.map(({ route, navigationExtras: { queryParams, fragment } }) => ({
    route,
    navigationExtras: { queryParams, fragment },
  }));
  try {
    sessionStorage.setItem(SessionStorageKey.screens, JSON.stringify(places));
  } catch {
    // With a full storage a reload leads home, as a link does.
  }
}

function readStack(): readonly StackEntry[] {
  return JSON.parse(sessionStorage.getItem(SessionStorageKey.screens) ?? '[]') as readonly StackEntry[];
}

function segmentsOf({ root }: UrlTree): string[] {
  return root.children['primary']?.segments.map(({ path }) => path) ?? [];
}

function isSameScreen(one: StackEntry, other: StackEntry): boolean {
  return (
    one.route === other.route &&
    (['state', 'queryParams'] as const).every((name) => {
      const [before, after] = [one, other].map(
        ({ navigationExtras }) => new Map(Object.entries(navigationExtras[name] ?? {})),
      );
      return before.size === after.size && [...before].every(([key, value]) => value === after.get(key));
    })
  );
}
