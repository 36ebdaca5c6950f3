import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BrxApp } from '#core/app-context/brx-app';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Picture } from '#design-system/picture/picture';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CallNumberService } from '#shared/phone/call-number-service';
import { OpenUrlService } from '#shared/phone/open-url-service';

/** Where customers find help: on the web, or at the phone. */
@Component({
  selector: 'brx-settings-support',
  imports: [Button, Picture, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'settings.support' | translate">
      <section class="card message">
        <bxs-picture path="assets/images/img-support.svg" />
        <p>{{ 'settings.CUS.supportText' | translate }}</p>
        <p class="soft">
          {{ 'tk.appVersion' | translate: { version } }}
          @if (build) {
            Build {{ build }}
          }
        </p>
      </section>
      <bxs-button footer class="text-only" expand="block" (click)="callSupport()">
        {{ 'settings.supportTextPhone' | translate }}
      </bxs-button>
      <bxs-button footer expand="block" (click)="openUrlSupport()">
        {{ 'settings.supportTextUrl' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class SettingsSupportPage extends BasePage {
  readonly screenName = 'sub-setting-customer';
  override readonly route = CustomerRoutes.support;
  private readonly brxApp = inject(BrxApp);
  private readonly callNumberService = inject(CallNumberService);
  private readonly openUrlService = inject(OpenUrlService);

  protected readonly version = this.brxApp.getVersion();
  protected readonly build = this.brxApp.getBuild();

  openUrlSupport(): void {
    void this.openUrlService.openUrl(this._('settings.supportUrl.customer'));
  }

  callSupport(): void {
    void this.callNumberService.callNumberViaTranslationKey('supportPhone');
  }
}
