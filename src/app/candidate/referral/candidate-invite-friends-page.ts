import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { closeOutline } from 'ionicons/icons';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { joinName } from '#core/common/identity/join-name';
import { UserDomain } from '#core/common/identity/user-domain';
import { ActionSheetService } from '#core/feedback/action-sheet-service';
import { BasePage } from '#core/pages/base-page';
import { succeed } from '#core/transport/refusal';
import type { RpcAnswer } from '#core/transport/rpc-answer';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { ReferralComponent, type ReferralSegment } from '#shared/people/referral/referral';
import { type InvitedCompany, type InvitedFriend, isFirstJobPassed } from '#shared/people/referral/referral-records';
import { ShareInvitation } from '#shared/people/referral/share-invitation';
import { ShareLinkService } from '#shared/phone/share-link-service';
import { CandidateJobsController } from '#shared/work/candidate-jobs-controller';

/** A friend with their first job, once somebody has hired them. */
interface FriendLink extends InvitedFriend, Pick<InvitedCompany, 'jobdate' | 'jobendtime'> {
  readonly linkhire?: unknown;
}
type Links = RpcAnswer<{ links?: readonly FriendLink[]; linksCompanies?: readonly InvitedCompany[] }>;

/** Whom the candidate has invited, what that earned, and a way to invite more. */
@Component({
  selector: 'brx-invitefriends',
  imports: [ReferralComponent, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'invitefriends.title' | translate">
      <brx-referral
        [segment]="segment()"
        [invitedFriends]="invitedFriends()"
        [invitedCompanies]="invitedCompanies()"
        (inviteButtonTapped)="shareInviteCode()"
      />
    </brx-screen>
  `,
})
export class CandidateInviteFriendsPage extends BasePage {
  readonly screenName = 'candidate-referral';
  override readonly route = CandidateRoutes.referral;
  override readonly ctrl = inject(CandidateJobsController);
  private readonly actionSheetService = inject(ActionSheetService);
  private readonly shareInvitation = inject(ShareInvitation);
  private readonly shareLinkService = inject(ShareLinkService);

  readonly invitedFriends = signal<readonly InvitedFriend[]>([]);
  readonly invitedCompanies = signal<readonly InvitedCompany[]>([]);
  readonly segment = signal<ReferralSegment>('customers');

  protected override async brxGetData(): Promise<void> {
    const { links = [], linksCompanies = [] } = succeed((await this.ctrl.getInviteScreen()) as Links);
    this.invitedFriends.set(
      links.map((friend) => ({ ...friend, firstJobPassed: !!friend.linkhire && isFirstJobPassed(friend) })),
    );
    this.invitedCompanies.set(linksCompanies);
    this.segment.set(links.length ? 'friends' : 'customers');
  }

  protected async shareInviteCode(): Promise<void> {
    const { c2b, c2c } = this.features;
    const domain = c2b && c2c ? await this.chooseWhom() : c2c ? UserDomain.candidate : c2b && UserDomain.customer;
    if (!domain) return;
    const { callingname, firstname, lastname, referral } = this.ctrl.candidate;
    await this.shareInvitation.share(this.getShareLink(domain), joinName(callingname || firstname, lastname), referral);
  }

  private async chooseWhom(): Promise<UserDomain | undefined> {
    const { data } = await this.actionSheetService.openActionSheet({
      buttons: [
        { text: this._('invitefriends.invitecompany'), data: UserDomain.customer },
        { text: this._('invitefriends.inviteyourfriends'), data: UserDomain.candidate },
        { text: this._('tk.cancel'), icon: closeOutline, role: 'cancel' },
      ],
    });
    return data as UserDomain | undefined;
  }

  private getShareLink(domain: UserDomain): string {
    const { callingname, firstname, lastname, referral } = this.ctrl.candidate;
    if (domain === UserDomain.customer)
      return this.shareLinkService.linkFrom('candidate-referral.invitecustomer.formurl', {
        invitecode: referral,
        firstname: callingname || firstname,
        lastname,
      });
    const { brxApp } = this.ctrl;
    return `${brxApp.getHost()}/${brxApp.getTranslationLanguage()}/appurl/invitefriend-${referral ?? ''}`;
  }
}
