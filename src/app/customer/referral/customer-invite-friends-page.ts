import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { joinName } from '#core/common/identity/join-name';
import { BasePage } from '#core/pages/base-page';
import { succeed } from '#core/transport/refusal';
import type { RpcAnswer } from '#core/transport/rpc-answer';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { ReferralComponent } from '#shared/people/referral/referral';
import type { InvitedCompany } from '#shared/people/referral/referral-records';
import { ShareInvitation } from '#shared/people/referral/share-invitation';
import { ShareLinkService } from '#shared/phone/share-link-service';
import { CustomerTodoController } from '../shared/customer-todo-controller';

type Invited = RpcAnswer<{ invitedCompanies?: readonly InvitedCompany[] }>;

/** Which companies the customer has invited, what that earned, and a way to invite more. */
@Component({
  selector: 'brx-invitefriends',
  imports: [ReferralComponent, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'invitefriends.title' | translate">
      <brx-referral
        segment="customers"
        [invitedCompanies]="invitedCompanies()"
        (inviteButtonTapped)="shareInviteCode()"
      />
    </brx-screen>
  `,
})
export class CustomerInviteFriendsPage extends BasePage {
  readonly screenName = 'customer-referral';
  override readonly route = CustomerRoutes.referral;
  override readonly ctrl = inject(CustomerTodoController);
  private readonly shareInvitation = inject(ShareInvitation);
  private readonly shareLinkService = inject(ShareLinkService);

  readonly invitedCompanies = signal<readonly InvitedCompany[]>([]);

  protected override async brxGetData(): Promise<void> {
    const { invitedCompanies = [] } = succeed((await this.ctrl.getInvitedCustomers()) as Invited);
    const usualAmount = Number.parseInt(this._('customer-referral.invitecustomer.B2BDisscountCodeAmount'), 10);
    this.invitedCompanies.set(invitedCompanies.map((one) => ({ ...one, amount: one.amount || usualAmount })));
  }

  protected shareInviteCode(): Promise<void> {
    const { referral, firstname, lastname, commercialname } = this.ctrl.customer;
    const link = this.shareLinkService.linkFrom('customer-referral.invitecustomer.formurl', {
      invitecode: referral,
      firstname,
      lastname,
      commercialname,
    });
    return this.shareInvitation.share(link, joinName(firstname, lastname), referral);
  }
}
