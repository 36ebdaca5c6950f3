import { inject, Injectable } from '@angular/core';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { succeed } from '#core/transport/refusal';
import { CandidateLinkService, type FollowSource } from '#domain/links/candidate-link-service';

/** Asks candidates whether they want to follow a company, or no longer. */
@Injectable({ providedIn: 'root' })
export class FollowCustomerQuestion {
  private readonly alertService = inject(BrxAlertService);
  private readonly linkService = inject(CandidateLinkService);
  private readonly translateService = inject(AppTranslateService);

  /** Whether they follow it now. */
  async showFollowMessage(customerId: number, source?: FollowSource): Promise<boolean> {
    if (!(await this.ask('jobdetails.follow', 'jobdetails.followcustomertext'))) return false;
    await this.addCustomerToFollow(customerId, source);
    return true;
  }

  /** Whether they have stopped. */
  async showUnfollowMessage(customerId: number): Promise<boolean> {
    if (!(await this.ask('jobdetails.unfollow', 'jobdetails.unfollowcustomertext'))) return false;
    await this.removeFromFollows(customerId);
    return true;
  }

  async addCustomerToFollow(customerId: number, source: FollowSource = 'jobdetail'): Promise<void> {
    succeed(await this.linkService.followCustomer(customerId, source));
  }

  async removeFromFollows(customerId: number): Promise<void> {
    succeed(await this.linkService.unfollowCustomer(customerId));
  }

  private ask(header: string, message: string): Promise<boolean> {
    return this.alertService.alertYesNo({
      header: this.translateService.translate(header),
      message: this.translateService.translate(message),
    });
  }
}
