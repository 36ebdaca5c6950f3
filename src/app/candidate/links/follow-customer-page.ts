import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { UserDomain } from '../../core/common/user-domain';
import { BrxAlertService } from '../../core/navigation/brx-alert-service';
import { AppController } from '../../core/pages/app-controller';
import { BasePage } from '../../core/pages/base-page';
import { animationOptions } from '../../design-system/animation/animation-options';
import { VectorAnimation } from '../../design-system/animation/vector-animation';
import { Button } from '../../design-system/button/button';
import { CandidateLinkService } from '../../domain/links/candidate-link-service';
import { StartService } from '../../domain/start/start-service';
import { MessageScreen } from '../../shared/frame/message-screen/message-screen';
import { PageHeader } from '../../shared/frame/page-header/page-header';

/** A customer asks the candidate to follow them. */
@Component({
  selector: 'brx-follow',
  imports: [Button, MessageScreen, PageHeader, TranslatePipe, VectorAnimation],
  template: `
    <brx-page-header [heading]="'followcustomer.deeplink.finishtitle' | translate" (goBack)="goBack()" />
    @if (name(); as commercialname) {
      <brx-message-screen
        [heading]="'followcustomer.deeplink.finishsubtitle' | translate"
        [text]="'followcustomer.deeplink.finishtext' | translate: { commercialname }"
      >
        <bxs-animation picture [options]="picture" />
        <ng-container ngProjectAs="[actions]">
          <bxs-button expand="block" [loading]="isSending()" (click)="redeemFollowCode()">
            {{ 'followcustomer.deeplink.accept' | translate: { commercialname } }}
          </bxs-button>
          <bxs-button class="secondary outline" expand="block" (click)="goHomeCan()">
            {{ 'followcustomer.deeplink.deny' | translate }}
          </bxs-button>
        </ng-container>
      </brx-message-screen>
    }
  `,
})
export class FollowCustomerPage extends BasePage {
  override readonly screenName = 'Follow';
  override readonly ctrl = inject(AppController);
  protected readonly picture = animationOptions('invitation');
  private readonly alertService = inject(BrxAlertService);
  private readonly candidateLinkService = inject(CandidateLinkService);
  private readonly startService = inject(StartService);

  private readonly inviteCode = this.brxRouter.getCurrentState<{ inviteCode?: string }>()?.inviteCode ?? '';
  /** Who asks; empty until the server has told. */
  readonly name = signal('');
  readonly isSending = signal(false);

  /** Visits are not counted here. */
  override ionViewDidEnter(): void {
    void this.checkFollowCode();
  }

  async checkFollowCode(): Promise<void> {
    const answer = await this.startService.checkFollowLink(this.inviteCode, UserDomain.candidate);
    const { status, message, customer, candidate } = answer;
    if (message === 'link.existed') await this.leave('followcustomer.alreadyfollowing');
    else if (status === 'OK' && customer?.commercialname) this.name.set(customer.commercialname);
    else if (status === 'OK' && candidate) this.name.set(`${candidate.firstname} ${candidate.lastname}`);
    else await this.leave('followcustomer.followwentwrong');
  }

  async redeemFollowCode(): Promise<void> {
    this.isSending.set(true);
    const { status } = await this.candidateLinkService.makeFollowLink(this.inviteCode);
    this.isSending.set(false);
    if (status === 'NOK') await this.leave('followcustomer.followwentwrong');
    else await this.goHomeCan();
  }

  goHomeCan(): Promise<void> {
    return this.goRoot();
  }

  private async leave(reason: string): Promise<void> {
    await this.alertService.alertOk(this._(reason));
    await this.goHomeCan();
  }
}
