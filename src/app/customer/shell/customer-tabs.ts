import { Component, computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import { BrxApp } from '#core/app-context/brx-app';
import { AppEvent } from '#core/common/app/app-event';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { dateTimeToDateString, type DateValue } from '#core/common/dates/dates';
import { EventService } from '#core/events/event-service';
import { BrxRouter } from '#core/navigation/brx-router';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import { ScreenOutlet } from '#core/navigation/screen-outlet';
import { CustJobService } from '#domain/jobs/cust-job-service';
import { followNews } from '#shared/frame/tab-bar/follow-news';
import { TabBar, type Tab } from '#shared/frame/tab-bar/tab-bar';
import { DataService } from '../shared/data-service';
import { countTodosFor, todosFor } from '../shared/todo-list/todo-count';

const routes = {
  home: CustomerRoutes.home,
  'job-manage': CustomerRoutes.jobmanage,
  'shift-manage': CustomerRoutes.shiftmanage,
  pool: CustomerRoutes.pool,
  chat: CustomerRoutes.chat,
} as const;
type TabName = keyof typeof routes;

const shiftTab = 2;

/** The frame around every screen of a logged-in customer. */
@Component({
  selector: 'brx-customer-tabs',
  imports: [IonRouterOutlet, ScreenOutlet, TabBar],
  template: `
    @if (showTabs && isRavola) {
      <brx-tab-bar slim [tabs]="tabs()" (chosen)="didClickTab($event)" />
    }
    <div class="screens"><ion-router-outlet /></div>
    @if (showTabs && !isRavola) {
      <brx-tab-bar [tabs]="tabs()" (chosen)="didClickTab($event)" />
    }
  `,
  styleUrl: '../../shared/frame/tab-bar/_shell.scss',
  host: { '[class.slim]': 'isRavola' },
})
export class CustomerTabsComponent {
  private readonly brxApp = inject(BrxApp);
  private readonly brxRouter = inject(BrxRouter);
  private readonly dataService = inject(DataService);
  private readonly events = inject(EventService);
  private readonly platform = inject(BrxPlatformService);

  readonly homeTabBadge = signal(0);
  readonly chatTabBadge = signal(0);
  readonly isRavola = this.platform.isRavola();
  readonly showTabs = !(
    this.platform.isOnlySettings() ||
    this.platform.isOnlySubFunctionSettings() ||
    this.platform.isOnlyMissingInformation()
  );

  readonly showFullBar = computed(() => {
    const { customer, features } = this.brxApp;
    const hasSigned = !features['signcommercialagreement'] || !!customer?.signedcommercialagreement;
    return !!customer?.profilecomplete && customer.ready && hasSigned;
  });
  readonly showPlanning = this.showFullBar;
  readonly showFavorites = computed(() => !!this.brxApp.customer?.allowed);

  readonly tabs = computed<Tab<TabName>[]>(() => [
    { name: 'home', label: 'nav.home', icon: 'house', badge: this.homeTabBadge() },
    ...(this.showPlanning()
      ? ([
          { name: 'job-manage', label: 'nav.jobs', icon: 'briefcase' },
          { name: 'shift-manage', label: 'nav.shifts', icon: 'calendar-days' },
        ] as const)
      : []),
    // The bank's bar has always led to the pool.
    ...(this.isRavola || this.showFavorites()
      ? ([{ name: 'pool', label: 'tk.navigation.pool', icon: 'heart' }] as const)
      : []),
    ...(this.showFullBar()
      ? ([{ name: 'chat', label: 'nav.chat', icon: 'comment', badge: this.chatTabBadge() }] as const)
      : []),
  ]);

  constructor() {
    this.events
      .on<{ badge: number }>(AppEvent.cusTodoNewCount)
      .pipe(takeUntilDestroyed())
      .subscribe(({ badge }) => this.homeTabBadge.set(badge));
    this.events
      .on<{ badge: number }>(AppEvent.chatBadge)
      .pipe(takeUntilDestroyed())
      .subscribe(({ badge }) => this.chatTabBadge.set(badge));
    const jobs = inject(CustJobService);
    followNews(AppEvent.cusTodoNewData, CustomerRoutes.home, async () => {
      const { customer, features } = this.brxApp;
      this.homeTabBadge.set(countTodosFor(customer, todosFor(customer, await jobs.getToDoList(), features)));
    });
    this.dataService.myData.pipe(takeUntilDestroyed()).subscribe(({ tab, called, date }) => {
      if (tab !== shiftTab || !called) return;
      this.dataService.sendParams(date, true);
      const day = date ? `?date=${dateTimeToDateString(date as DateValue)}` : '';
      void this.brxRouter.setRootAbove([routes.home], routes['shift-manage'] + day);
    });
  }

  didClickTab(name: TabName): void {
    if (name === 'home') void this.brxRouter.setRoot([routes.home]);
    else void this.brxRouter.setRootAbove([routes.home], routes[name]);
  }
}
