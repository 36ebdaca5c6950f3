import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { joinName } from '#core/common/identity/join-name';
import { UserDomain } from '#core/common/identity/user-domain';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { inputOf } from '#core/navigation/door';
import { AppController } from '#core/pages/app-controller';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Once } from '#core/transport/once';
import { animationOptions } from '#design-system/animation/animation-options';
import { VectorAnimation } from '#design-system/animation/vector-animation';
import { Button } from '#design-system/button/button';
import { CandidateLinkService } from '#domain/links/candidate-link-service';
import { StartService } from '#domain/start/start-service';
import { followCustomer } from '#shared/doors/candidate/links';
import { ScreenFrame } from '#shared/frame/screen-frame';

/** The candidate's answer to a customer who asks to be followed. */
@Component({
  selector: 'brx-follow',
  imports: [Button, ScreenFrame, TranslatePipe, VectorAnimation],
  template: `
    <brx-screen [page]="this" [heading]="'followcustomer.deeplink.finishtitle' | translate">
      @if (name(); as commercialname) {
        <section class="card message">
          <bxs-animation [options]="picture" />
          <h2>{{ 'followcustomer.deeplink.finishsubtitle' | translate }}</h2>
          <p>{{ 'followcustomer.deeplink.finishtext' | translate: { commercialname } }}</p>
        </section>
      }
      <bxs-button footer class="secondary outline" expand="block" (click)="goHomeCan()">
        {{ 'followcustomer.deeplink.deny' | translate }}
      </bxs-button>
      <bxs-button footer expand="block" [loading]="following()" (click)="redeemFollowCode()">
        {{ 'followcustomer.deeplink.accept' | translate: { commercialname: name() } }}
      </bxs-button>
    </brx-screen>
  `,
  styles: `
    bxs-animation {
      width: 180px;
    }
  `,
})
export class FollowCustomerPage extends BasePage {
  override readonly screenName = 'Follow';
  override readonly ctrl = inject(AppController);
  protected readonly picture = animationOptions('invitation');
  private readonly alertService = inject(BrxAlertService);
  private readonly candidateLinkService = inject(CandidateLinkService);
  private readonly once = inject(Once);
  private readonly startService = inject(StartService);

  private readonly inviteCode = inputOf(followCustomer)?.inviteCode ?? '';
  /** Who asks; empty until the server has told. */
  readonly name = signal('');
  readonly following = action();

  protected override brxGetData(): Promise<void> {
    return this.checkFollowCode();
  }

  override ionViewDidEnter(): void {
    // Visits are not counted here.
  }

  async checkFollowCode(): Promise<void> {
    const answer = await this.readLink();
    const { status, customer, candidate } = answer;
    if (isFollowed(answer)) await this.leave('followcustomer.alreadyfollowing');
    else if (status === 'OK' && customer?.commercialname) this.name.set(customer.commercialname);
    else if (status === 'OK' && candidate) this.name.set(joinName(candidate.firstname, candidate.lastname));
    else await this.leave('followcustomer.followwentwrong');
  }

  private readLink() {
    return this.startService.checkFollowLink(this.inviteCode, UserDomain.candidate);
  }

  redeemFollowCode(): Promise<void> {
    return this.following.run(
      () =>
        this.once.change(
          ['follow', this.inviteCode],
          () => this.candidateLinkService.makeFollowLink(this.inviteCode),
          async () => isFollowed(await this.readLink()),
        ),
      () => this.goHomeCan(),
      () => this.leave('followcustomer.followwentwrong'),
    );
  }

  goHomeCan(): Promise<void> {
    return this.goRoot();
  }

  private async leave(reason: string): Promise<void> {
    await this.alertService.alertOk(this._(reason));
    await this.goHomeCan();
  }
}

const isFollowed = ({ message }: { readonly message?: string }) => message === 'link.existed';
