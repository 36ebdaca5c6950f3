import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { joinName } from '#core/common/identity/join-name';
import { CustomerLinkOrigin, CustomerLinkTypes } from '#core/common/work/customer-kinds';
import { RegistrationType } from '#core/common/app/navigation-kinds';
import { escapeMarkup } from '#core/errors/escape-markup';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { inputOf } from '#core/navigation/door';
import { AppController } from '#core/pages/app-controller';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Once } from '#core/transport/once';
import { CandidateService } from '#core/user/candidate-service';
import { animationOptions } from '#design-system/animation/animation-options';
import { VectorAnimation } from '#design-system/animation/vector-animation';
import { Button } from '#design-system/button/button';
import { StartService } from '#domain/start/start-service';
import { InvitePoolLogger } from '#shared/frame/links/invite-pool-logger';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { originOf } from './pool-invitations';

/** The candidate's answer to an invitation into a customer's pool. */
@Component({
  selector: 'brx-invite',
  imports: [Button, ScreenFrame, TranslatePipe, VectorAnimation],
  template: `
    <brx-screen [page]="this" [heading]="'invitepool.deeplink.finishtitle' | translate" [back]="false">
      @if (subtitle(); as text) {
        <section class="card message">
          <bxs-animation [options]="picture" />
          <h2>{{ 'invitepool.deeplink.finishsubtitle' | translate }}</h2>
          <p [innerHTML]="text"></p>
          @if (isOfCompany() && features['instantcontract']) {
            <p class="soft">{{ 'invitepool.deeplink.instant' | translate }}</p>
          }
        </section>
      }
      <bxs-button footer class="secondary outline" expand="block" (click)="goHomeCan()">
        {{ 'invitepool.deeplink.deny' | translate }}
      </bxs-button>
      <bxs-button footer expand="block" [loading]="joining()" (click)="redeemInviteCode()">
        {{ 'invitepool.deeplink.accept' | translate }}
      </bxs-button>
    </brx-screen>
  `,
  styles: `
    bxs-animation {
      width: 180px;
    }
  `,
})
export class InvitePoolPage extends BasePage {
  override readonly screenName = 'Invite Pool';
  override readonly route = CandidateRoutes.invitepool;
  override readonly ctrl = inject(AppController);
  protected readonly picture = animationOptions('invitation');
  private readonly alertService = inject(BrxAlertService);
  private readonly analyticsCtrl = inject(InvitePoolLogger);
  private readonly candidateService = inject(CandidateService);
  private readonly once = inject(Once);
  private readonly startService = inject(StartService);

  private readonly invitation = inputOf(CandidateRoutes.invitepool);
  private readonly inviteCode = this.invitation?.inviteCode ?? '';
  private readonly dynamicLinkUrl = this.analyticsCtrl.addToPoolDynamicLinkUrl;
  /** Who invites, in a sentence with markup; empty until the server has answered. */
  readonly subtitle = signal('');
  protected readonly isOfCompany = signal(false);
  readonly joining = action();

  constructor() {
    super();
    this.analyticsCtrl.addToPoolDynamicLinkUrl = undefined;
  }

  protected override async brxGetData(): Promise<void> {
    await this.ctrl.getCandidate();
    await this.checkInviteCode();
  }

  async checkInviteCode(): Promise<void> {
    const answer = await this.readLink();
    const { status, customer, candidate } = answer;
    if (hasJoined(answer)) return this.leave('register.candidate.invitealreadyused');
    if (status !== 'OK' || !(customer || candidate)) return this.leave('register.candidate.invitewentwrong');
    const inviter = candidate
      ? joinName(candidate.firstname, candidate.lastname)
      : // The link can name anybody.
        customer?.commercialname || capitalize(this._('referral.customer'));
    const company = escapeMarkup(inviter);
    this.isOfCompany.set(!candidate);
    this.subtitle.set(this.ctrl.translateService.translate('invitepool.deeplink.finishtext', { company }));
  }

  private readLink() {
    return this.startService.checkLink(this.inviteCode, RegistrationType.Candidate);
  }

  async redeemInviteCode(): Promise<void> {
    const origin = originOf(this.invitation?.origin, CustomerLinkOrigin.Referral);
    await this.joining.run(
      () =>
        this.once.change(
          ['pool', this.inviteCode],
          () => this.candidateService.makeLink(this.inviteCode, CustomerLinkTypes.Payroll, origin),
          async () => hasJoined(await this.readLink()),
        ),
      () => {
        this.logJoining();
        return this.goHomeCan();
      },
      () => this.leave('register.candidate.invitewentwrong'),
    );
  }

  goHomeCan(): Promise<void> {
    return this.ctrl.goRoot();
  }

  private logJoining(): void {
    if (this.dynamicLinkUrl) this.analyticsCtrl.logInvitePoolEventViaDynamicLink(this.dynamicLinkUrl);
    else this.analyticsCtrl.logInvitePoolEventViaDeeplink(this.inviteCode);
  }

  private async leave(reason: string): Promise<void> {
    await this.alertService.alertOk(this._(reason));
    await this.goHomeCan();
  }
}

const hasJoined = ({ message }: { readonly message?: string }) => message === 'link.existed';

function capitalize(word: string): string {
  return word.charAt(0).toUpperCase() + word.slice(1);
}
