import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { quietly } from '#core/errors/quietly';
import { Customer } from '#core/models/customer';
import { inputOf } from '#core/navigation/door';
import { action } from '#core/pages/action';
import { AppController } from '#core/pages/app-controller';
import { BasePage } from '#core/pages/base-page';
import { Refusal, succeed } from '#core/transport/refusal';
import { CandidateService } from '#core/user/candidate-service';
import { Avatar } from '#design-system/avatar/avatar';
import { Button } from '#design-system/button/button';
import { Pill } from '#design-system/pill/pill';
import { CandidateLinkService } from '#domain/links/candidate-link-service';
import { Facts } from '#shared/formats/facts';
import { PlacePipe } from '#shared/formats/number-pipes';
import { ScreenFrame } from '#shared/frame/screen-frame';

interface CustomerCard {
  readonly id: number;
  readonly commercialName: string;
  readonly city: string;
  readonly distance: number;
  readonly storyPict1Url?: string | null;
  readonly storyPict2Url?: string | null;
  readonly storyText?: string | null;
  readonly subfunctions: readonly { readonly name: string }[];
}
type FollowableCustomer = CustomerCard & { readonly isfollowed: boolean };

/** So much of what a company looks for says enough. */
const mostSubfunctions = 3;

/** Companies that the platform suggests to follow. */
@Component({
  selector: 'brx-follow-customer',
  imports: [Avatar, Button, Facts, Pill, PlacePipe, ScreenFrame, TranslatePipe],
  templateUrl: './follow-customer-notification-page.html',
  styleUrl: './follow-customer-notification-page.scss',
})
export class FollowCustomerNotificationPage extends BasePage {
  override readonly screenName = 'Follow-customer-notification';
  override readonly route = CandidateRoutes.followcustomer;
  override readonly ctrl = inject(AppController);
  private readonly candidateService = inject(CandidateService);
  private readonly linkService = inject(CandidateLinkService);

  readonly customerIds = inputOf(CandidateRoutes.followcustomer)?.data.customerIds ?? [];
  readonly headerTitle = this.customerIds.length > 1 ? 'followcustomer.title.multiple' : 'followcustomer.title';
  readonly customers = signal<readonly FollowableCustomer[]>([]);
  readonly sending = action();

  protected override async brxGetData(): Promise<void> {
    if (!this.customerIds.length) return this.backToOpener();
    // Reading anew would bring back the companies that have been dealt with.
    if (this.loaded()) return;
    const [details, followed] = await Promise.all([
      this.candidateService.getCustomerDetails(this.customerIds),
      quietly(this.linkService.getFollowedCustomers()),
    ]);
    const cards = succeed(details)['results'] as readonly CustomerCard[] | undefined;
    if (!cards?.length) throw new Refusal([{ message: 'trouble.gone' }]);
    this.customers.set(
      cards.map((card) => ({
        ...card,
        storyPict1Url: Customer.getPicturePrimary(card.storyPict1Url),
        subfunctions: (card.subfunctions ?? []).slice(0, mostSubfunctions),
        isfollowed: this.isCustomerFollowed(card.id, followed?.results ?? []),
      })),
    );
  }

  followCustomer(customer: FollowableCustomer): Promise<void> {
    return this.doFollowUnfollow(customer, 'follow');
  }

  unfollowCustomer(customer: FollowableCustomer): Promise<void> {
    return this.doFollowUnfollow(customer, 'unfollow');
  }

  async removeCustomer({ id }: FollowableCustomer): Promise<void> {
    this.customers.update((customers) => customers.filter((one) => one.id !== id));
    if (!this.customers().length) await this.setRoot([CandidateRoutes.home]);
  }

  isCustomerFollowed(id: number, followed: readonly { readonly id: number }[]): boolean {
    return followed.some((one) => one.id === id);
  }

  private doFollowUnfollow(customer: FollowableCustomer, wish: 'follow' | 'unfollow'): Promise<void> {
    const { id, commercialName: name } = customer;
    return this.sending.run(
      () => (wish === 'follow' ? this.linkService.followCustomer(id, 'noti') : this.linkService.unfollowCustomer(id)),
      async () => {
        const key = wish === 'follow' ? 'followcustomer.following.name' : 'followcustomer.unfollowing.name';
        await this.ctrl.showToast(this.ctrl.translateService.translate(key, { name }));
        await this.removeCustomer(customer);
      },
    );
  }
}
