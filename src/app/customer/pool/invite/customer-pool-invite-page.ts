import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import type { ApiPoolInviteLinks } from '#api/core/models/customers';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { escapeMarkup } from '#core/errors/escape-markup';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { PoolController } from '#domain/pool/pool-controller';
import { OpenPdfService } from '#shared/documents/open-pdf-service';
import { QrCode } from '#shared/documents/qr-code';
import { ColonPipe } from '#shared/formats/colon-pipe';
import { InvitePoolLogger } from '#shared/frame/links/invite-pool-logger';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { ShareLinkService } from '#shared/phone/share-link-service';
import { CustomerPoolInviteService } from './customer-pool-invite-service';

/** Brings people into the pool: by a code, a QR code, a link or a sheet of paper. */
@Component({
  selector: 'brx-customer-pool-invite',
  imports: [Button, Icon, QrCode, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'People.shareInvitePool' | translate">
      @if (referralInfo(); as info) {
        <section class="card">
          <h2>{{ 'tk.customerFavoriteInvite.register.title' | translate }}</h2>
          <p>{{ 'tk.customerFavoriteInvite.register.message' | translate }}</p>
          <output>{{ info.referralCode }}</output>
        </section>
        <section class="card">
          <h2>{{ 'tk.customerFavoriteInvite.qr.title' | translate }}</h2>
          <p>{{ 'tk.customerFavoriteInvite.qr.message' | translate }}</p>
          <brx-qr-code [text]="info.qr" [width]="200" />
        </section>
      }
      @if (showPrintButton) {
        <bxs-button footer class="outline" [loading]="printing()" (click)="printObject()">
          <bxs-icon name="print" /> {{ 'tk.print' | translate }}
        </bxs-button>
      }
      <bxs-button footer (click)="invite()">
        <bxs-icon name="arrow-up-from-bracket" /> {{ 'tk.share' | translate }}
      </bxs-button>
    </brx-screen>
  `,
  styles: `
    section {
      display: grid;
      gap: var(--space-3);
    }

    output {
      font-size: var(--text-xxl);
      font-weight: var(--weight-bold);
      font-variant-numeric: tabular-nums;
      text-align: center;
      letter-spacing: 0.08em;
      overflow-wrap: anywhere;
      user-select: all;
    }
  `,
})
export class CustomerPoolInvitePage extends BasePage {
  override readonly screenName = 'People-invite';
  override readonly route = CustomerRoutes.poolinvite;
  override readonly ctrl = inject(PoolController);
  private readonly colon = inject(ColonPipe);
  private readonly analytics = inject(InvitePoolLogger);
  private readonly customerPoolInviteService = inject(CustomerPoolInviteService);
  private readonly openPdfService = inject(OpenPdfService);
  private readonly platform = inject(BrxPlatformService);
  private readonly shareLinkService = inject(ShareLinkService);
  private readonly texts = inject(AppTranslateService);

  protected readonly referralInfo = signal<ApiPoolInviteLinks | undefined>(undefined);
  protected readonly showPrintButton =
    !!this.features['inviteCandidatesToPoolPrint'] && !this.platform.isRavolaMobile();
  protected readonly printing = action();

  protected override async brxGetData(): Promise<void> {
    await this.ctrl.getCustomer();
    const links = this.customerPoolInviteService.getInviteToPoolLinks(this.ctrl.customer.id);
    this.referralInfo.set(await firstValueFrom(links));
  }

  protected async invite(): Promise<void> {
    const info = this.referralInfo();
    if (!info) return;
    const { referralCode: code, link } = info;
    this.analytics.logInvitePoolLinkEvent();
    const names = { code, link, company: this.ctrl.customer.commercialname, rocket: '🚀', moneyicon: '💰' };
    await this.shareLinkService.share({
      url: link,
      message: {
        title: this._('People.share.subjectInvitePool'),
        text: this.texts.translate('People.share.messageInvitePool', names),
      },
      intro: `<b>${this.colon.transform(this._('People.referralcode'))}</b> ${escapeMarkup(code)}`,
      header: this._('tk.share'),
    });
  }

  protected printObject(): Promise<void> {
    this.analytics.logInvitePoolPrintPageEvent();
    return this.printing.run(
      () => this.customerPoolInviteService.getInvitePage(this.ctrl.customer.id),
      (pdf) => this.openPdfService.openPDF(pdf, 'inviteToPool'),
    );
  }
}
