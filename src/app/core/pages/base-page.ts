import {
  ChangeDetectorRef,
  computed,
  Directive,
  inject,
  Injector,
  type OnDestroy,
  type OnInit,
  signal,
} from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { ActivatedRoute, type NavigationExtras, type Params } from '@angular/router';
import type { ViewDidEnter, ViewWillEnter } from '@ionic/angular';
import { BehaviorSubject } from 'rxjs';
import { Side } from '../common/app/navigation-kinds';
import { Trouble } from '../errors/trouble';
import { developerConfig } from '../settings/build-settings';
import { ActiveViews, type ActiveView } from '../navigation/active-views';
import { BrxRouter } from '../navigation/brx-router';
import { ScreenStack } from '../navigation/screen-stack';
import { AuthenticationService } from '../session/authentication-service';
import { Once } from '../transport/once';
import { AppController } from './app-controller';
import type { BaseController } from './base-controller';
import { Leaving } from './leaving';

/** What every screen shares: it loads its data each time it is shown, and leaves the thinking to its controller. */
@Directive()
export abstract class BasePage implements ActiveView, OnInit, OnDestroy, ViewWillEnter, ViewDidEnter {
  /** The name under which visits are counted. */
  abstract readonly screenName: string;
  readonly ctrl?: BaseController;
  readonly route: string = 'Please add route';

  readonly injector = inject(Injector);
  readonly brxRouter = inject(BrxRouter);
  readonly stack = inject(ScreenStack);
  readonly visit = this.brxRouter.top();
  protected readonly authenticationService = inject(AuthenticationService);
  private readonly changeDetector = inject(ChangeDetectorRef);
  private readonly queryParams$ = new BehaviorSubject<Params>({});
  readonly queryParamsObservable$ = this.queryParams$.asObservable();

  readonly loading = signal(true);
  /** There is something to show. A later load that fails leaves it on screen. */
  readonly loaded = signal(false);
  /** What the last load failed with: the screen says so and offers to try again. */
  readonly failure = signal<unknown>(undefined);
  readonly failed = computed(() => this.failure() !== undefined);
  /** A frame around the content shows how the load went. */
  readonly framed = signal(false);
  frame?: Pick<ChangeDetectorRef, 'detectChanges'>;
  /** What was loaded can't be drawn. */
  readonly broken = signal(false);
  readonly side = signal(this.sideOfNavigation());

  constructor() {
    inject(ActivatedRoute)
      .queryParams.pipe(takeUntilDestroyed())
      .subscribe((params) => {
        this.queryParams$.next(params);
        this.side.set(this.sideOfNavigation());
      });
  }

  ngOnInit(): void {
    if (developerConfig.logging.navigation)
      console.log(`${this.screenName} (${this.route}) -> params:`, Object.keys(this.stack.getCurrentState() ?? {}));
    ActiveViews.addView(this);
  }

  ngOnDestroy(): void {
    ActiveViews.removeView(this);
  }

  /** Loads what the screen shows. */
  protected brxGetData(): Promise<unknown> {
    return Promise.resolve(true);
  }

  ionViewWillEnter(): Promise<void> {
    return this.load();
  }

  /** Loads the screen, at first and again. */
  async load(): Promise<void> {
    this.loading.set(true);
    try {
      await this.brxGetData();
      this.loaded.set(true);
      this.failure.set(undefined);
      this.broken.set(false);
    } catch (error) {
      this.failure.set(error ?? 'unknown');
      console.error('Error brxGetData =>', error);
      if (!this.framed() && this.brxRouter.top() === this.visit)
        void this.injector.get(Trouble).tell(error, () => this.load());
    } finally {
      this.loading.set(false);
      // A form that was filled tells no template of it, such as the button that waits for valid fields.
      this.changeDetector.markForCheck();
    }
  }

  failToDraw(error: unknown): void {
    if (!this.framed()) throw error;
    console.error('Error draw =>', error);
    this.failure.set(error);
    this.broken.set(true);
    // The frame stands in the views that were left out.
    queueMicrotask(() => this.frame?.detectChanges());
  }

  ionViewDidEnter(): void {
    this.controller.trackScreen(this.screenName);
  }

  /** Screens that need none of their own have the app's. */
  private get controller(): BaseController {
    return this.ctrl ?? this.injector.get(AppController);
  }

  get features(): Readonly<Record<string, boolean>> {
    return this.controller.features;
  }

  _(key?: string): string {
    return this.controller._(key);
  }

  message(): string {
    return this.controller.message();
  }

  hasMessage(): boolean {
    return this.controller.hasMessage();
  }

  clearMessage(): void {
    this.controller.clearMessage();
  }

  setMessage(text: string): void {
    this.controller.setMessage(text);
  }

  navigate(commands: readonly unknown[], extras?: NavigationExtras): Promise<boolean> {
    return this.brxRouter.navigateTo(commands, extras);
  }

  canGoBack(): boolean {
    return this.stack.canPop();
  }

  /** After an answer got lost, people hear first whether what they sent has arrived. */
  goBack(): unknown {
    return this.injector.get(Once).isInDoubt() ? this.goBackFromDoubt() : this.stack.pop();
  }

  private async goBackFromDoubt(): Promise<void> {
    if (await this.injector.get(Leaving).mayLoseInput()) await this.stack.pop();
  }

  setRoot(commands: readonly unknown[], extras?: NavigationExtras): Promise<void> {
    return this.brxRouter.setRoot(commands, extras);
  }

  goRoot(): Promise<void> {
    return this.brxRouter.popToRoot();
  }

  /** For a screen that a reload has left without its input: the one below can hand it over again. */
  backToOpener(): Promise<void> {
    return this.brxRouter.pop();
  }

  private sideOfNavigation(): Side {
    return this.stack.getCurrentState<{ side?: Side }>()?.side ?? Side.none;
  }
}
