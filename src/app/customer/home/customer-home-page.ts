import { Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { AppEvent } from '#core/common/app/app-event';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { UserDomain } from '#core/common/identity/user-domain';
import { HireStatus } from '#core/common/work/hire-status';
import { quietly } from '#core/errors/quietly';
import { EventService } from '#core/events/event-service';
import { AutomateAdvance } from '#core/common/work/customer-kinds';
import { CustomerContractType } from '#core/common/work/customer-contract-type';
import { Doors } from '#core/navigation/doors';
import { RavolaSenderService } from '#core/partner-bank/ravola-sender-service';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import type { CustomerProfileStatus } from '#core/user/customer-profile-status';
import { SharedCustomerProfileService } from '#core/user/shared-customer-profile-service';
import { Button } from '#design-system/button/button';
import { ShowcaseTileCarousel } from '#design-system/showcase/showcase-tile-carousel';
import { StarRating } from '#design-system/star-rating/star-rating';
import { StarSize } from '#design-system/star-rating/star-size';
import { CustJobService } from '#domain/jobs/cust-job-service';
import type { CustomerTodoCollection } from '#domain/jobs/customer-todos';
import { createJob } from '#shared/doors/customer/job-create';
import { BlockedNotice } from '#shared/frame/home/blocked-notice';
import { HomeBasePage } from '#shared/frame/home/home-base-page';
import { HomeGreeting } from '#shared/frame/home/home-greeting';
import { HomeTodos } from '#shared/frame/home/home-todos';
import { LastShown } from '#shared/frame/home/last-shown';
import { CustomerMissingInformationService } from '#shared/account/missing-information/customer-missing-information-service';
import { MissingInfoButtonComponent } from '#shared/account/missing-information/missing-info-button';
import { PaymentSpeed } from '#shared/money/payment-speed/payment-speed';
import { QrCode } from '#shared/documents/qr-code';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CustomMessageComponent } from '#shared/frame/server-messages/custom-message';
import { areMany } from '#shared/frame/todo/count-rows';
import { CustomerTodoController } from '../shared/customer-todo-controller';
import { TodoListComponent } from '../shared/todo-list/todo-list';
import { CustomerHomeTiles } from './customer-home-tiles';
import { countTodosFor, todosFor } from '../shared/todo-list/todo-count';

@Component({
  selector: 'brx-home-customer',
  imports: [
    BlockedNotice,
    Button,
    CustomMessageComponent,
    HomeGreeting,
    HomeTodos,
    MissingInfoButtonComponent,
    PaymentSpeed,
    QrCode,
    ScreenFrame,
    ShowcaseTileCarousel,
    StarRating,
    TodoListComponent,
    TranslatePipe,
  ],
  templateUrl: './customer-home-page.html',
  styleUrl: './customer-home-page.scss',
})
export class CustomerHomePage extends HomeBasePage {
  readonly screenName = 'customer-home';
  override readonly route = CustomerRoutes.home;
  override readonly ctrl = inject(CustomerTodoController);

  private readonly custJobService = inject(CustJobService);
  private readonly doors = inject(Doors);
  private readonly events = inject(EventService);
  private readonly missingInformation = inject(CustomerMissingInformationService);
  private readonly profileService = inject(SharedCustomerProfileService);
  private readonly ravolaSender = inject(RavolaSenderService);
  private readonly tiles = inject(CustomerHomeTiles);
  private readonly isRavola = inject(BrxPlatformService).isRavola();

  readonly customer = computed(() => this.ctrl.brxApp.customer);
  readonly name = computed(() => this.customer()?.commercialname ?? '');
  readonly referral = computed(() => this.customer()?.referral ?? '');
  readonly rating = computed(() => this.customer()?.rating ?? 0);
  readonly paymentSpeed = computed(() => {
    const customer = this.customer();
    const isShown = this.features['showpaymentspeed'] && customer?.automateadvances === AutomateAdvance.Daily;
    return isShown ? customer.paymentspeed : undefined;
  });
  readonly canAccessSettings = !this.isRavola;
  readonly starSize = StarSize.Large;
  readonly carouselTileConfigs = computed(() => (this.customer() ? this.tiles.getTiles() : []));
  readonly canShowCarousel = computed(
    () => !!this.carouselTileConfigs().length && !!this.customer()?.allowed && !!this.customer()?.ready,
  );
  readonly reasons = computed(() => this.explainBlock(UserDomain.customer, this.customer()?.disallowedreasons));

  private readonly lastShown = inject(LastShown);
  private readonly id = this.customer()?.id ?? 0;
  private readonly askTodos = this.ahead(() => this.custJobService.getToDoList());
  readonly todoCollection = this.lastShown.of<CustomerTodoCollection>('to-dos of customer', this.id);
  readonly isCombineTodos = computed(() => areMany(this.todoCollection() ?? {}));
  /** What the list shows, and nothing more. */
  readonly todosCount = computed(() => {
    const todos = this.todoCollection();
    return todos && countTodosFor(this.customer(), todos);
  });

  private readonly profileStatus = this.lastShown.of<CustomerProfileStatus>('profile of customer', this.id);
  readonly missingInfoButtonConfig = computed(() =>
    this.customer()?.allowed ? this.missingInformation.cardFor(this.profileStatus()) : undefined,
  );
  readonly showCreateButton = computed(() => {
    const { interim, freelance } = this.profileStatus() ?? {};
    const canHire = [interim, freelance].some((part) => part?.hasIntention && part.contractReady);
    const hasSigned = !this.features['signcommercialagreement'] || !!this.customer()?.signedcommercialagreement;
    return canHire && hasSigned && !!this.customer()?.allowed;
  });

  /** People who clock out without a device show this code to the customer’s phone. */
  readonly showQRCode = computed(() => {
    const customer = this.customer();
    return (
      !this.features['clockinout'] &&
      customer?.customerStatute !== CustomerContractType.Freelance &&
      !!customer?.showqronhometoconfirmhours &&
      !!this.todoCollection()?.feedback.some(({ hirestatus }) => hirestatus === HireStatus.ClockedOut)
    );
  });

  constructor() {
    super();
    this.loaded.set(!!this.todoCollection());
  }

  protected override async brxGetData(): Promise<boolean> {
    const language = this.customer()?.language;
    if (language && !this.isRavola) this.ctrl.setTranslationLanguage(language);
    await Promise.all([
      this.getToDoList(),
      this.getProfileStatus(),
      this.getNotificationsNumberUnseen(),
      this.getServerMessages(),
    ]);
    return true;
  }

  getToDoList(): Promise<void> {
    return this.ifLatest(this.askTodos(), (collection) => {
      this.todoCollection.set(todosFor(this.customer(), collection, this.features));
      this.events.publish(AppEvent.cusTodoNewCount, { badge: this.todosCount() });
    });
  }

  /** The customer came with it; later it is read anew, as what was missing may have been filled in. */
  private async getProfileStatus(): Promise<void> {
    const known = this.customer()?.customerProfile;
    if (known && !this.profileStatus()) return this.profileStatus.set(known);
    const status = await quietly(this.profileService.getCustomerProfileStatus(this.ctrl.customer.id));
    if (!status) return;
    this.profileStatus.set(status);
    const isReady = [status.interim, status.freelance].some((part) => part?.hasIntention && part.contractReady);
    if (!isReady || this.customer()?.ready) return;
    // The company has just been approved. Tabs and to-dos depend on its record, which is older.
    if (await quietly(this.ctrl.getCustomer().then(() => true))) await this.getToDoList();
  }

  goAccount(): void {
    if (this.canAccessSettings) void this.ctrl.navManager.customer.goTo(CustomerRoutes.accountmain);
  }

  goCreate(): void {
    void this.doors.open(createJob, {});
  }

  /** Inside the bank's app the home is the first page, so Back closes this app. */
  override goBack(): void {
    if (this.isRavola) this.ravolaSender.closeOurApp();
  }
}
