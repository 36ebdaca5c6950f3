import { Component, inject, signal } from '@angular/core';
import { BrxApp } from '#core/app-context/brx-app';
import { Customer } from '#core/models/customer';
import { Button } from '#design-system/button/button';
import { Specimen } from '#design-system/gallery/specimen';
import { CustomerAutoBackupInfoModal } from '../work/auto-backup/customer-auto-backup-info-modal';
import { BrxModalService } from '../dialogs/brx-modal-service';
import { CandidateAutoBackupPromoModal } from '../work/promotions/candidate-auto-backup-promo-modal';
import { CustomerAutoBackupPromoModal } from '../work/promotions/customer-auto-backup-promo-modal';
import { type InfoTileConfig, InfoTileComponent } from '../work/promotions/info-tile';
import type { InvitedCompany, InvitedFriend } from '../people/referral/referral-records';
import { ReferralComponent } from '../people/referral/referral';

const yesterday = new Date(Date.now() - 24 * 60 * 60_000);

@Component({
  selector: 'brx-promotions-section',
  imports: [Button, InfoTileComponent, ReferralComponent, Specimen],
  template: `
    <bxs-specimen name="Information tiles" stacked>
      <brx-info-tile [config]="instantContract" [toggleState]="isOn()" (toggleStateChange)="isOn.set($event)" />
      <brx-info-tile readonlyCard [config]="autoBackup" />
    </bxs-specimen>
    <bxs-specimen name="Promotions">
      <bxs-button class="small outline" (click)="openForCustomer()">Auto backup for customers</bxs-button>
      <bxs-button class="small outline" (click)="openForCandidate()">Auto backup for candidates</bxs-button>
      <bxs-button class="small outline" (click)="openNews()">Auto backup is new</bxs-button>
      <output>{{ result() }}</output>
    </bxs-specimen>
    <bxs-specimen name="Invited people" stacked>
      <brx-referral segment="friends" [invitedFriends]="friends" [invitedCompanies]="companies" />
    </bxs-specimen>
  `,
})
export class PromotionsSection {
  private readonly modals = inject(BrxModalService);
  readonly isOn = signal(true);
  readonly result = signal('');
  readonly instantContract: InfoTileConfig = {
    title: 'tk.directContract',
    description: 'tk.instantContract.promo.description',
    type: 'instantContract',
    readonlyPromoPage: true,
  };
  readonly autoBackup: InfoTileConfig = {
    title: 'tk.createVaca.autoBackup.title',
    description: 'tk.autoBackup.marketingPage.title',
    type: 'autoBackup',
  };
  readonly friends: readonly InvitedFriend[] = [
    { firstname: 'Noor', lastname: 'Janssens', created: yesterday, acceptedjob: 1, firstJobPassed: true, amount: 15 },
    { firstname: 'Sam', lastname: 'Maes', created: yesterday },
  ];
  readonly companies: readonly InvitedCompany[] = [
    {
      commercialname: 'Brasserie Zon',
      created: yesterday,
      acceptedjob: 1,
      jobdate: yesterday,
      jobendtime: 1,
      amount: 50,
    },
  ];

  constructor() {
    const brxApp = inject(BrxApp);
    brxApp.customer = new Customer({ id: 1, country: 'BE' });
    brxApp.features = { b2b: true };
  }

  async openForCustomer(): Promise<void> {
    this.show(await this.modals.openModal(CustomerAutoBackupPromoModal, { customerId: 1 }));
  }

  async openForCandidate(): Promise<void> {
    this.show(await this.modals.openModal(CandidateAutoBackupPromoModal, { readonly: true, candidateId: 1 }));
  }

  async openNews(): Promise<void> {
    this.show(await this.modals.openModal(CustomerAutoBackupInfoModal));
  }

  private show(result: unknown): void {
    this.result.set(JSON.stringify(result));
  }
}
