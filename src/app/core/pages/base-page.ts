import { Directive, inject, Injector, type OnDestroy, type OnInit, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { ActivatedRoute, type NavigationExtras, type Params } from '@angular/router';
import type { ViewDidEnter, ViewWillEnter } from '@ionic/angular';
import { BehaviorSubject } from 'rxjs';
import { Side } from '../common/navigation-kinds';
import { LoadingController } from '../feedback/overlay-controllers';
import { developerConfig } from '../settings/build-settings';
import { ActiveViews, type ActiveView } from '../navigation/active-views';
import { BrxRouter } from '../navigation/brx-router';
import { AuthenticationService } from '../session/authentication-service';
import type { BaseController } from './base-controller';

/** What every screen shares: it loads its data each time it is shown, and leaves the thinking to its controller. */
@Directive()
export abstract class BasePage implements ActiveView, OnInit, OnDestroy, ViewWillEnter, ViewDidEnter {
  /** The name under which visits are counted. */
  abstract readonly screenName: string;
  readonly ctrl?: BaseController;
  readonly route: string = 'Please add route';

  readonly injector = inject(Injector);
  readonly brxRouter = inject(BrxRouter);
  protected readonly authenticationService = inject(AuthenticationService);
  private readonly loadingController = inject(LoadingController);
  private readonly queryParams$ = new BehaviorSubject<Params>({});
  readonly queryParamsObservable$ = this.queryParams$.asObservable();

  readonly loading = signal(true);
  /** The last load failed: the screen says so and offers to try again. */
  readonly failed = signal(false);
  readonly side = signal(this.sideOfNavigation());
  private spinner?: HTMLIonLoadingElement;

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
      console.log(`${this.screenName} (${this.route}) -> params:`, Object.keys(this.brxRouter.getCurrentState() ?? {}));
    ActiveViews.addView(this);
  }

  ngOnDestroy(): void {
    ActiveViews.removeView(this);
  }

  /** Loads what the screen shows. */
  protected brxGetData(): Promise<unknown> {
    return Promise.resolve(true);
  }

  async ionViewWillEnter(): Promise<void> {
    this.loading.set(true);
    this.failed.set(false);
    try {
      await this.brxGetData();
    } catch (error) {
      this.failed.set(true);
      console.error('Error brxGetData =>', error);
    } finally {
      this.loading.set(false);
    }
  }

  ionViewDidEnter(): void {
    this.ctrl?.trackScreen(this.screenName);
  }

  get features(): Readonly<Record<string, boolean>> {
    if (this.ctrl) return this.ctrl.features;
    console.error('Do not use this function when the view has no controller!');
    return {};
  }

  getMe(): this {
    return this;
  }

  _(key?: string): string {
    return this.ctrl?._(key) ?? '';
  }

  message(): string {
    return this.ctrl?.message() ?? '';
  }

  hasMessage(): boolean {
    return !!this.ctrl?.hasMessage();
  }

  clearMessage(): void {
    this.ctrl?.clearMessage();
  }

  setMessage(text: string): void {
    this.ctrl?.setMessage(text);
  }

  navigate(commands: readonly unknown[], extras?: NavigationExtras): Promise<boolean> {
    return this.brxRouter.navigateTo(commands, extras);
  }

  canGoBack(): boolean {
    return this.brxRouter.canPop();
  }

  goBack(): unknown {
    return this.brxRouter.pop();
  }

  setRoot(commands: readonly unknown[], extras?: NavigationExtras): Promise<void> {
    return this.brxRouter.setRoot(commands, extras);
  }

  goRoot(): Promise<void> {
    return this.brxRouter.popToRoot();
  }

  ok(): string {
    return this._('tk.ok');
  }

  cancel(): string {
    return this._('tk.cancel');
  }

  async showSpinner(): Promise<void> {
    if (!this.ctrl) return;
    this.spinner = await this.loadingController.create({});
    await this.spinner.present();
  }

  async hideSpinner(): Promise<void> {
    await this.spinner?.dismiss();
    this.spinner = undefined;
  }

  private sideOfNavigation(): Side {
    return this.brxRouter.getCurrentState<{ side?: Side }>()?.side ?? Side.none;
  }
}
