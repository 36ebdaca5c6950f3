import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { AppEvent } from '#core/common/app/app-event';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { SessionStorageKey } from '#core/common/app/storage-keys';
import { UserDomain } from '#core/common/identity/user-domain';
import { quietly } from '#core/errors/quietly';
import { EventService } from '#core/events/event-service';
import { AppController } from '#core/pages/app-controller';
import { animationOptions } from '#design-system/animation/animation-options';
import { VectorAnimation } from '#design-system/animation/vector-animation';
import { Button } from '#design-system/button/button';
import type { ShowcaseTileConfig } from '#design-system/showcase/showcase-tile-config';
import { ShowcaseTileCarousel } from '#design-system/showcase/showcase-tile-carousel';
import { SkeletonImage } from '#design-system/skeleton/skeleton-image';
import { SharedCandidateProfileService } from '#domain/candidates/shared-candidate-profile-service';
import { CandJobService } from '#domain/jobs/cand-job-service';
import type { CandidateTodoCollection } from '#domain/jobs/candidate-todos';
import { type WorkingProfileStatus } from '#domain/profile/profile-completeness';
import { BlockedNotice } from '#shared/frame/home/blocked-notice';
import { HomeBasePage } from '#shared/frame/home/home-base-page';
import { HomeGreeting } from '#shared/frame/home/home-greeting';
import { HomeTodos } from '#shared/frame/home/home-todos';
import { LastShown } from '#shared/frame/home/last-shown';
import { CandidateMissingInformationService } from '#shared/account/missing-information/candidate-missing-information-service';
import { InstantContractInfoFlag } from '#shared/work/badges/instant-contract-info-flag';
import { MissingInfoButtonComponent } from '#shared/account/missing-information/missing-info-button';
import { CanNameFormatPipe } from '#shared/formats/can-name-format';
import { CustomMessageComponent } from '#shared/frame/server-messages/custom-message';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { areMany } from '#shared/frame/todo/count-rows';
import { CandidateTodoListComponent } from '../shared/todo-list/candidate-todo-list';
import { countTodos } from '../shared/todo-list/count-todos';
import { CarouselTileService } from './promos/carousel-tile-service';
import { workedSeconds } from './worked-time';

@Component({
  selector: 'brx-home-candidate',
  imports: [
    BlockedNotice,
    Button,
    CandidateTodoListComponent,
    CanNameFormatPipe,
    CustomMessageComponent,
    HomeGreeting,
    HomeTodos,
    MissingInfoButtonComponent,
    ScreenFrame,
    ShowcaseTileCarousel,
    SkeletonImage,
    TranslatePipe,
    VectorAnimation,
  ],
  templateUrl: './candidate-home-page.html',
  styleUrl: './candidate-home-page.scss',
})
export class CandidateHomePage extends HomeBasePage {
  readonly screenName = 'candidate-home';
  override readonly route = CandidateRoutes.home;
  override readonly ctrl = inject(AppController);

  private readonly candJobService = inject(CandJobService);
  private readonly candidateProfileService = inject(SharedCandidateProfileService);
  private readonly events = inject(EventService);
  private readonly promotions = inject(CarouselTileService);
  private readonly instantContractService = inject(InstantContractInfoFlag);
  private readonly missingInformationService = inject(CandidateMissingInformationService);

  readonly candidate = computed(() => this.ctrl.brxApp.candidate);
  private readonly lastShown = inject(LastShown);
  private readonly id = this.candidate()?.id ?? 0;
  private readonly askTodos = this.ahead(() => this.candJobService.getToDoList(this.ctrl.candidate.id));
  readonly todoCollection = this.lastShown.of<CandidateTodoCollection>('to-dos of candidate', this.id);
  readonly combineTodos = computed(() => areMany(this.todoCollection() ?? {}));
  readonly todoCount = computed(() => {
    const todos = this.todoCollection();
    return todos && countTodos(todos, this.combineTodos(), !!this.features['clockinout']);
  });

  readonly isBirthday = signal(false);
  readonly balloons = animationOptions('balloons');

  readonly isBlocked = computed(() => !!this.candidate()?.allActivitiesDisallowed);
  readonly isBlockedForSearch = computed(() => !this.isBlocked() && !!this.candidate()?.searchActivitiesDisallowed);
  readonly reasons = computed(() => this.explainBlock(UserDomain.candidate, this.candidate()?.disallowedreasons));

  readonly canShowCarousel = !this.isBlocked() && !this.isBlockedForSearch();
  readonly carouselTiles = this.lastShown.of<readonly ShowcaseTileConfig[]>('promotions', this.id);

  private readonly workingStatus = this.lastShown.of<WorkingProfileStatus>('profile of candidate', this.id);
  readonly missingInfoButtonConfig = computed(() => this.missingInformationService.cardFor(this.workingStatus()));

  constructor() {
    super();
    this.loaded.set(!!this.todoCollection());
  }

  protected override async brxGetData(): Promise<boolean> {
    this.instantContractService.removeShowInfo();
    void this.getWorkingStatus();
    void this.getPromotions();
    this.checkBirthday();
    this.setPreferredLanguage();
    await Promise.all([this.getToDoList(), this.getNotificationsNumberUnseen(), this.getServerMessages()]);
    return true;
  }

  override ionViewDidEnter(): void {
    super.ionViewDidEnter();
    this.checkForEndorsementDeeplinkInfo();
  }

  /** Read anew each time: what was missing may have been filled in meanwhile. */
  private async getWorkingStatus(): Promise<void> {
    const status = await quietly(this.candidateProfileService.getProfileStatus(this.ctrl.candidate.id));
    if (status !== undefined) this.workingStatus.set(status ?? undefined);
  }

  /** They come in the language that was chosen last. */
  private async getPromotions(): Promise<void> {
    const tiles = await quietly(firstValueFrom(this.promotions.promoTiles$));
    this.carouselTiles.set(tiles ?? this.carouselTiles() ?? []);
  }

  getToDoList(): Promise<void> {
    return this.ifLatest(this.askTodos(), (collection) => {
      const clockinToDo = collection.clockinToDo.map((todo) => ({ ...todo, workedTime: String(workedSeconds(todo)) }));
      this.todoCollection.set({ ...collection, clockinToDo });
      this.publishCount(collection.chatBadge);
    });
  }

  /** The tab shows what the list shows: the backend counts otherwise. */
  private publishCount(chatBadge: number): void {
    const badge = this.isBlocked() ? 0 : this.todoCount();
    this.events.publish(AppEvent.canTodoNewCount, { badge, chatBadge });
  }

  setPreferredLanguage(): void {
    const language = this.candidate()?.language;
    if (language) this.ctrl.setTranslationLanguage(language);
  }

  checkBirthday(today = new Date()): void {
    const born = this.candidate()?.dateofbirth;
    if (born?.getDate() === today.getDate() && born.getMonth() === today.getMonth()) this.isBirthday.set(true);
  }

  goAccount(): void {
    void this.ctrl.navManager.candidate.goTo(CandidateRoutes.account);
  }

  goToVacancies(): void {
    void this.ctrl.navManager.candidate.goTo(CandidateRoutes.vacancies);
  }

  /** Kept by the guard, when a link to endorse a friend led to the login first. */
  checkForEndorsementDeeplinkInfo(): void {
    const id = Number(sessionStorage.getItem(SessionStorageKey.candidateIdToEndorse) || NaN);
    sessionStorage.removeItem(SessionStorageKey.candidateIdToEndorse);
    if (Number.isInteger(id)) void this.ctrl.navManager.candidate.goToReferralEndorsement(id);
  }
}
