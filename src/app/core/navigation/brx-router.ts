import { Location } from '@angular/common';
import { inject, Injectable } from '@angular/core';
import { type NavigationExtras, Router } from '@angular/router';
import { App } from '@capacitor/app';
import { Network } from '@capacitor/network';
import { NavController } from '@ionic/angular/nav-controller';
import { GeneralRoutes } from '../common/general-routes';
import { developerConfig } from '../settings/build-settings';

type Direction = 'forward' | 'back' | 'root';

export interface StackEntry {
  readonly route: string;
  readonly navigationExtras: NavigationExtras;
  /** Gives each visit a page of its own. The page at which the app was opened has none. */
  readonly visit?: number;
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
  private routerStack: readonly StackEntry[] = [];
  private currentRouteIsErrorScreen = false;
  private visits = 0;

  readonly events$ = this.router.events;

  /** A route stands in the stack once: going there again gives its entry the new input and a new page. */
  async navigateTo(commands: readonly unknown[], extras: NavigationExtras = {}): Promise<boolean> {
    return this.open(commands.join('/'), extras, 'forward');
  }

  async setRoot(commands: readonly unknown[], extras: NavigationExtras = {}): Promise<void> {
    await this.open(commands.join('/'), extras, 'root');
  }

  /** Opens a screen over others, which are built when somebody goes back to them. */
  async setRootAbove(below: readonly string[], route: string): Promise<void> {
    const opened = this.enter(route, {}, 'root');
    const entries = below.map((one): StackEntry => ({ route: one, navigationExtras: {}, visit: ++this.visits }));
    this.routerStack = [...entries, ...this.routerStack];
    await opened;
  }

  canPop(): boolean {
    return this.routerStack.length > 1;
  }

  async pop(): Promise<void> {
    if (!this.canPop()) return;
    this.routerStack = this.routerStack.slice(0, -1);
    this.log('pop', this.routerStack);
    await this.show(this.routerStack[this.routerStack.length - 1], 'back');
  }

  /** The phone's back button: one screen back, or out of the app. */
  async hardwarePop(): Promise<void> {
    await (this.canPop() ? this.pop() : App.exitApp());
  }

  async popToRoot(): Promise<void> {
    this.routerStack = this.routerStack.slice(0, 1);
    await this.show(this.routerStack[0], 'back');
  }

  /** A shell puts its home below the screen that was opened directly under it. */
  newRootwasTriggered(commands: readonly unknown[]): void {
    const home: StackEntry = { route: commands.join('/'), navigationExtras: {} };
    const last = this.routerStack.at(-1) ?? { route: this.openedAddress(), navigationExtras: {} };
    const staysOpen = last.route.split(/[?#]/)[0] !== home.route && /customer|candidate/.test(last.route);
    this.routerStack = staysOpen ? [home, last] : [home];
  }

  /** Where the app is being opened, without its first slash: that is how routes are written. */
  private openedAddress(): string {
    const navigation = this.router.currentNavigation();
    return String(navigation?.finalUrl ?? navigation?.extractedUrl ?? '').slice(1);
  }

  /** The input of the screen that is being built. */
  getCurrentState<State>(): State | undefined {
    return this.router.currentNavigation()?.extras.state as State | undefined;
  }

  getNavigationStack(): readonly StackEntry[] {
    return this.routerStack;
  }

  isRouteInStack(route: string): boolean {
    return this.routerStack.some((entry) => entry.route === route);
  }

  async navigateToFragment(fragment: string): Promise<void> {
    this.updateFragmentOfCurrentRouteWithoutRefresh(fragment);
    await this.show(this.routerStack[this.routerStack.length - 1], 'forward');
  }

  updateQueryParamsOfCurrentRouteWithoutRefresh(params: Record<string, unknown>): void {
    this.changeCurrent(({ queryParams }) => ({ queryParams: { ...queryParams, ...params } }));
  }

  updateFragmentOfCurrentRouteWithoutRefresh(fragment: string): void {
    this.changeCurrent(() => ({ fragment }));
  }

  private changeCurrent(change: (extras: NavigationExtras) => NavigationExtras): void {
    this.routerStack = this.routerStack.map((entry, index, { length }) =>
      index < length - 1
        ? entry
        : { ...entry, navigationExtras: { ...entry.navigationExtras, ...change(entry.navigationExtras) } },
    );
  }

  private open(route: string, extras: NavigationExtras, direction: 'forward' | 'root'): Promise<boolean> {
    if (errorRoutes.includes(route)) return this.openErrorScreen(route, extras, direction);
    this.currentRouteIsErrorScreen = false;
    return this.enter(route, extras, direction);
  }

  /** An error screen never opens over another, and whoever is offline is told so. */
  private async openErrorScreen(route: string, extras: NavigationExtras, direction: Direction): Promise<boolean> {
    const isOffline = route === GeneralRoutes.somethingwentwrong && !(await Network.getStatus()).connected;
    if (this.currentRouteIsErrorScreen) return false;
    this.currentRouteIsErrorScreen = true;
    return this.enter(isOffline ? GeneralRoutes.nonetwork : route, extras, direction);
  }

  private enter(route: string, navigationExtras: NavigationExtras, direction: Direction): Promise<boolean> {
    const entry: StackEntry = { route, navigationExtras, visit: ++this.visits };
    const stack = this.routerStack.length ? this.routerStack : [{ route: this.location.path(), navigationExtras: {} }];
    if (direction === 'root') this.routerStack = [entry];
    else if (this.isRouteInStack(route)) this.routerStack = stack.map((one) => (one.route === route ? entry : one));
    else this.routerStack = [...stack, entry];
    return this.show(entry, direction);
  }

  private async show({ route, navigationExtras, visit }: StackEntry, direction: Direction): Promise<boolean> {
    this.log(`navigate to ${route}`, Object.keys(navigationExtras.state ?? {}));
    const address = this.router.parseUrl(`/${route.replace(/^\//, '')}`);
    const segments = address.root.children['primary']?.segments.map(({ path }) => path) ?? [];
    this.navController.setDirection(direction);
    const shown = await this.router
      .navigate(['/', ...segments, ...(visit ? [{ visit }] : [])], {
        ...navigationExtras,
        queryParams: { ...address.queryParams, ...navigationExtras.queryParams },
        skipLocationChange: true,
      })
      .catch((error) => this.showFailure(error));
    if (shown) this.location.replaceState(this.cleanAddress(segments, navigationExtras));
    return shown;
  }

  /** A screen that can't be fetched must not leave people on a button that does nothing. */
  private showFailure(error: unknown): Promise<boolean> {
    console.error('BrxRouter', error);
    return this.openErrorScreen(GeneralRoutes.somethingwentwrong, {}, 'root');
  }

  private cleanAddress(segments: readonly string[], { queryParams, fragment }: NavigationExtras): string {
    return this.router.serializeUrl(this.router.createUrlTree(['/', ...segments], { queryParams, fragment }));
  }

  private log(...words: unknown[]): void {
    if (developerConfig.logging.navigation) console.log('Navigation', ...words);
  }
}
