import { Component, inject, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { escapeMarkup } from '#core/errors/escape-markup';
import type { Customer } from '#core/models/customer';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import { Button } from '#design-system/button/button';
import { FormErrors } from '#design-system/form-control/form-errors';
import { Toggle } from '#design-system/toggle/toggle';
import { CustomerAccountController } from '#shared/account/customer-account-controller';
import { QrCode } from '#shared/documents/qr-code';
import { SubSettingCustomerPage } from '#shared/frame/pages/sub-setting-customer-page';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { SocialSharingService } from '#shared/phone/social-sharing-service';

type Preference = 'showqronhometoconfirmhours' | 'timeregistration' | 'allowcico';

/** How worked hours are registered: with a code to scan, or by clocking in and out. */
@Component({
  selector: 'brx-timeregistration-preference',
  imports: [Button, FormErrors, QrCode, ScreenFrame, Toggle, TranslatePipe],
  templateUrl: './time-registration-preference-page.html',
  styleUrl: './time-registration-preference-page.scss',
})
export class TimeRegistrationPreferencePage extends SubSettingCustomerPage {
  override readonly ctrl = inject(CustomerAccountController);
  private readonly brxPlatformService = inject(BrxPlatformService);
  private readonly socialSharingService = inject(SocialSharingService);
  private readonly qrCode = viewChild(QrCode);

  protected readonly preferences: readonly Preference[] = this.features['clockinout']
    ? ['allowcico']
    : ['showqronhometoconfirmhours', 'timeregistration'];
  protected readonly texts: Readonly<Record<Preference, string>> = {
    showqronhometoconfirmhours: 'settings.preference.showqronhometoconfirmhours',
    timeregistration: 'settings.preference.approvedpoolhours',
    allowcico: 'settings.preference.allowcico',
  };

  protected getFields({ allowcico, cicowithtag, timeregistration, showqronhometoconfirmhours }: Customer): object {
    return { allowcico, cicowithtag, timeregistration, showqronhometoconfirmhours };
  }

  toggle(preference: Preference): void {
    const { customer, original } = this;
    // Off and on again is no change: once a week stays so.
    Object.assign(customer, { [preference]: !customer[preference] && (original[preference] || true) });
    if (preference === 'allowcico') this.changeAllowCico();
    this.customer = customer;
  }

  /** Without clocking in there is no tag to do it with. */
  changeAllowCico(): void {
    const { customer, original } = this;
    customer.cicowithtag = !!customer.allowcico && !!original.cicowithtag;
  }

  async shareCode(): Promise<void> {
    const picture = this.qrCode()?.picture();
    if (!picture) return;
    const { referral = '' } = this.customer;
    const base64Data = picture.split('base64,')[1];
    if (this.brxPlatformService.isEmbeddedWebView()) {
      const chooserTitle = `${this._('settings.preference.confirmhourstext')}. Code : ${referral}`;
      return this.socialSharingService.shareWithImage({
        base64Data,
        contentType: 'image/png',
        filename: 'qrcode.png',
        android: { chooserTitle },
      });
    }
    await this.brxAlertService.alertOk(
      `<b>Code:</b> ${escapeMarkup(referral)}<br/><br/><img src="data:image/png;base64,${base64Data}" alt="" />`,
    );
  }
}
