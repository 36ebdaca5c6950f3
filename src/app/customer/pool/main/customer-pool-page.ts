import { NgTemplateOutlet } from '@angular/common';
import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { ApiPoolSettings } from '#api/core/models/customers';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { quietly } from '#core/errors/quietly';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { Doors } from '#core/navigation/doors';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { Picture } from '#design-system/picture/picture';
import { TextInput } from '#design-system/text-input/text-input';
import {
  PoolTypePillFilterData,
  PoolTypePillFilterStartOption,
  PoolTypePillFilterTranslations,
} from '#domain/pool/candidate-pool-type-filter';
import type { CustomerPoolMember } from '#domain/pool/customer-pool-member';
import { PoolController } from '#domain/pool/pool-controller';
import type { PoolTypePill } from '#domain/pool/pool-types';
import { SharedCustomerPoolService } from '#domain/pool/shared-customer-pool-service';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import { conversation } from '#shared/doors/messaging';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { PoolTypePillFilters } from '#shared/people/pool-type-pill-filters';
import { PoolRemoval } from '#customer/shared/pool-removal';
import { CustomerPoolCollapsibleSections } from './customer-pool-collapsible-sections';
import { CustomerPoolData } from './customer-pool-data';
import { CustomerPoolFacade } from './customer-pool-facade';
import { CustomerPoolFilter } from './customer-pool-filter';
import { CustomerPoolListComponent } from './customer-pool-list-component';
import { CustomerPoolSettings } from './customer-pool-settings';
import { CustomerPoolTile } from './customer-pool-tile';

/** The people whom a customer trusts. */
@Component({
  selector: 'brx-customer-pool',
  imports: [
    Button,
    CustomerPoolListComponent,
    CustomerPoolSettings,
    CustomerPoolTile,
    Icon,
    NgTemplateOutlet,
    Picture,
    PoolTypePillFilters,
    ScreenFrame,
    TextInput,
    TranslatePipe,
  ],
  providers: [
    CustomerPoolCollapsibleSections,
    CustomerPoolData,
    CustomerPoolFilter,
    {
      provide: PoolTypePillFilterData,
      useFactory: (data = inject(CustomerPoolData)) => ({ poolMembers$: data.poolMembers$ }),
    },
    {
      provide: PoolTypePillFilterStartOption,
      useFactory: (facade = inject(CustomerPoolFilter)) => facade.selectedPoolCandidateType(),
    },
    {
      provide: PoolTypePillFilterTranslations,
      useFactory: (texts = inject(AppTranslateService)) => ({
        getLabelTranslation: (type: PoolTypePill) => texts.translate(`tk.customer-pool.type-filter.label.${type}`),
      }),
    },
  ],
  templateUrl: './customer-pool-page.html',
  styleUrl: './customer-pool-page.scss',
})
export class CustomerPoolPage extends BasePage {
  readonly screenName = 'Pool';
  override readonly route = CustomerRoutes.pool;
  override readonly ctrl = inject(PoolController);
  private readonly alertService = inject(BrxAlertService);
  private readonly customerPoolData = inject(CustomerPoolData);
  private readonly customerPoolFacade = inject(CustomerPoolFacade);
  protected readonly customerPoolFilter = inject(CustomerPoolFilter);
  protected readonly collapsibleSections = inject(CustomerPoolCollapsibleSections);
  private readonly doors = inject(Doors);
  private readonly poolService = inject(SharedCustomerPoolService);
  private readonly removal = inject(PoolRemoval);
  private readonly selector = inject(BrxSelectorService);

  protected readonly settings = signal<ApiPoolSettings>({
    candidatesAutoAcceptOffer: false,
    mandatoryAvailability: false,
  });
  protected readonly members = this.customerPoolData.rows;
  /** How many people could join. Only customers who may hire are told. */
  protected readonly suggested = signal<number | undefined>(undefined);
  private readonly opening = action();
  private readonly removing = action();

  protected override async brxGetData(): Promise<void> {
    const before = this.settings();
    const customer = this.ctrl.getCustomer();
    void this.countSuggestions(customer);
    await Promise.all([customer, this.customerPoolData.refreshPoolMembers()]);
    const { instantcontract, mandatoryavailability, labels } = this.ctrl.customer;
    // Settings that were changed meanwhile are newer than this answer.
    if (this.settings() === before)
      this.settings.set({
        candidatesAutoAcceptOffer: !!instantcontract,
        mandatoryAvailability: !!mandatoryavailability,
      });
    const chosen = this.ctrl.selectedLabels.map(({ id }) => id);
    this.customerPoolFilter.labelFilter.set(labels.filter(({ id }) => chosen.includes(id)));
  }

  private async countSuggestions(customer: Promise<void>): Promise<void> {
    const suggestions = await quietly(this.poolService.getSuggestedCustomerPoolPotentials());
    await quietly(customer);
    const { allowed, ready } = this.ctrl.customer;
    this.suggested.set(allowed && ready ? suggestions?.length : undefined);
  }

  protected async showCandidate(member: CustomerPoolMember): Promise<void> {
    let hasChanged = false;
    await this.opening.run(
      () => this.customerPoolFacade.showCandidateDetail(member),
      async (open) => {
        // If opening fails halfway, somebody may have become a favourite already: then the list is out of date.
        hasChanged = true;
        hasChanged = await open();
      },
    );
    if (hasChanged) await this.load();
  }

  protected openChatWindow({ candidateId }: CustomerPoolMember): Promise<unknown> {
    return this.doors.open(conversation.customer, { customer: this.ctrl.customer.id, candidate: candidateId });
  }

  protected removePoolMember({ candidateId, name }: CustomerPoolMember): Promise<void> {
    return this.removing.run(
      () => this.removal.removeFromPool(candidateId, name),
      (isRemoved) => {
        if (!isRemoved) return;
        this.customerPoolData.forget(candidateId);
        void this.load();
      },
    );
  }

  protected async openLabelSelector(): Promise<void> {
    const { labels } = this.ctrl.customer;
    if (!labels.length) return this.offerToMakeLabels();
    const chosen = this.customerPoolFilter.labelFilter().map(({ id }) => id);
    const list = labels.map((label) => ({ ...label, selected: chosen.includes(label.id) }));
    const { choice } = await this.selector.open(this._('labelselect.title'), list, '', { multiSelect: true });
    if (choice) this.setLabelFilter(choice);
  }

  /** It lasts until the app is closed. */
  private setLabelFilter(labels: ReturnType<CustomerPoolFilter['labelFilter']>): void {
    this.ctrl.selectedLabels = labels;
    this.customerPoolFilter.labelFilter.set(labels);
  }

  private async offerToMakeLabels(): Promise<void> {
    const offer = { message: 'labelselect.nolabels', no: 'tk.cancel', yes: 'labelselect.nolabels.create' };
    if (await this.alertService.isSure(offer)) await this.navigate([CustomerRoutes.labels]);
  }
}
