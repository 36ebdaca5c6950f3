import { inject, Injectable } from '@angular/core';
import { BrxApp } from '#core/app-context/brx-app';
import { CustomerLinkOrigin } from '#core/common/work/customer-kinds';
import { RegistrationType } from '#core/common/app/navigation-kinds';
import { SessionCacheKey } from '#core/common/app/storage-keys';
import { UserDomain } from '#core/common/identity/user-domain';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { StartService } from '#domain/start/start-service';
import { InvitePoolLogger } from '#shared/frame/links/invite-pool-logger';
import type { Answers } from '../steps/registration-step';

/** A customer's kind of work, as an invited candidate sees it. */
export interface InvitingSubfunction {
  readonly subfunctionid: number;
  readonly subfunctionname: string;
  readonly functionname: string;
}

/** The code by which customers and candidates bring others along. */
@Injectable({ providedIn: 'root' })
export class InviteCodeCheck {
  private readonly alertService = inject(BrxAlertService);
  private readonly brxApp = inject(BrxApp);
  private readonly logger = inject(InvitePoolLogger);
  private readonly startService = inject(StartService);
  private readonly translateService = inject(AppTranslateService);

  /** Tells the person whether the code is right, and gives the answers that follow from it. */
  async check(inviteCode: string, type: RegistrationType | null): Promise<Answers> {
    const answer = await this.startService.checkLink(inviteCode, type!);
    if (answer.status !== 'OK') return this.refuse('invitewentwrong');
    const { domain: referralcodedomain, customer } = answer;
    const isCandidate = type === RegistrationType.Candidate;
    if (isCandidate && referralcodedomain === UserDomain.candidate && !this.brxApp.features['c2c'])
      return { ...(await this.refuse('nocandidatecode')), referralcodedomain };

    const ofCustomer = isCandidate && referralcodedomain === UserDomain.customer;
    if (ofCustomer) this.logger.logInvitePoolEventViaManualInput(inviteCode);
    const subFunctions = ofCustomer && (await this.startService.getSubfunctions(inviteCode)).subfunctions;
    // With the code of a company people join its pool.
    const texts = ofCustomer
      ? [
          'register.invitecodeok.pool',
          ...(this.brxApp.features['instantcontract'] ? ['invitepool.deeplink.instant'] : []),
        ]
      : ['register.invitecodeok'];
    await this.alertService.alertOk({
      header: ofCustomer ? customer?.commercialname : undefined,
      message: texts.map((text) => this.translateService.translate(text)).join('<br><br>'),
      cssClass: 'validInviteCode',
    });
    return {
      invitecodeok: true,
      referralcodedomain,
      ...(ofCustomer && { subFunctions, cusprofilecomplete: customer?.profilecomplete }),
    };
  }

  private async refuse(reason: 'invitewentwrong' | 'nocandidatecode'): Promise<Answers> {
    await this.alertService.alertOk(this.translateService.translate(`register.candidate.${reason}`));
    return { invitecodeok: false };
  }
}

/** How the person came by the code, in the words of the registration request. */
export function getIviteOrigin(): string {
  const origins: Record<string, string> = {
    [CustomerLinkOrigin.Print]: 'Print',
    [CustomerLinkOrigin.QR]: 'QR',
    [CustomerLinkOrigin.Link]: 'Link',
  };
  return origins[sessionStorage.getItem(SessionCacheKey.inviteOrigin) ?? ''] ?? 'Referral';
}
