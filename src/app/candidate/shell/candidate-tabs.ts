import { Component, computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import { BrxApp } from '#core/app-context/brx-app';
import { AppEvent } from '#core/common/app/app-event';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { quietly } from '#core/errors/quietly';
import { EventService } from '#core/events/event-service';
import { BrxRouter } from '#core/navigation/brx-router';
import { AppController } from '#core/pages/app-controller';
import { ScreenOutlet } from '#core/navigation/screen-outlet';
import { CandJobService } from '#domain/jobs/cand-job-service';
import { followNews } from '#shared/frame/tab-bar/follow-news';
import { TabBar, type Tab } from '#shared/frame/tab-bar/tab-bar';
import { areMany } from '#shared/frame/todo/count-rows';
import { countTodos } from '../shared/todo-list/count-todos';

type TabName = 'home' | 'vacancies' | 'applications' | 'planning' | 'chat';

/** The frame around every screen of a logged-in candidate. */
@Component({
  selector: 'brx-candidate-tabs',
  imports: [IonRouterOutlet, ScreenOutlet, TabBar],
  template: `
    <div class="screens"><ion-router-outlet /></div>
    <brx-tab-bar [tabs]="tabs()" (chosen)="didClickTab($event)" />
  `,
  styleUrl: '../../shared/frame/tab-bar/_shell.scss',
})
export class CandidateTabsComponent {
  private readonly brxApp = inject(BrxApp);
  private readonly brxRouter = inject(BrxRouter);
  private readonly events = inject(EventService);

  readonly homeTabBadge = signal(0);
  readonly chatBadge = signal(0);
  readonly showActivities = computed(() => !!this.brxApp.candidate && !this.brxApp.candidate.allActivitiesDisallowed);

  readonly tabs = computed<Tab<TabName>[]>(() => {
    const home: Tab<TabName> = { name: 'home', label: 'nav.home', icon: 'house', badge: this.homeTabBadge() };
    if (!this.showActivities()) return [home];
    return [
      home,
      { name: 'vacancies', label: 'nav.vacancies', icon: 'briefcase' },
      { name: 'applications', label: 'nav.applications', icon: 'hand-heart' },
      { name: 'planning', label: 'nav.planning', icon: 'calendar-days' },
      { name: 'chat', label: 'nav.chat', icon: 'comment', badge: this.chatBadge() },
    ];
  });

  constructor() {
    this.subscribeToBadgeChanges();
    const jobs = inject(CandJobService);
    followNews(AppEvent.canTodoNewData, CandidateRoutes.home, async () => {
      const { candidate, features } = this.brxApp;
      const todos = await jobs.getToDoList(candidate?.id);
      const count = countTodos(todos, areMany(todos), !!features['clockinout']);
      this.homeTabBadge.set(candidate?.allActivitiesDisallowed ? 0 : count);
    });
    // Screens that open without the candidate, such as the clock of a notification, have the tabs too.
    if (!this.brxApp.candidate) void quietly(inject(AppController).getCandidate());
  }

  subscribeToBadgeChanges(): void {
    this.events
      .on<{ badge: number }>(AppEvent.canTodoNewCount)
      .pipe(takeUntilDestroyed())
      .subscribe(({ badge }) => this.homeTabBadge.set(badge));
    this.events
      .on<{ badge: number }>(AppEvent.chatBadge)
      .pipe(takeUntilDestroyed())
      .subscribe(({ badge }) => this.chatBadge.set(badge));
  }

  didClickTab(name: TabName): void {
    if (name === 'home') void this.brxRouter.setRoot([CandidateRoutes.home]);
    else void this.brxRouter.setRootAbove([CandidateRoutes.home], CandidateRoutes[name]);
  }
}
