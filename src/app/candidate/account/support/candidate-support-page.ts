/*
 * Shows candidates how to get help: a phone row, a mail row and a button to the frequently asked
 * questions, above which stands the version of the app. The phone number, the mail address and the
 * address of the questions all come from translations, so they can differ by language. Calls go
 * through CallNumberService, while mail and questions go through OpenUrlService. None of the three
 * handlers waits for the result.
 */
import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BrxApp } from '#core/app-context/brx-app';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { Picture } from '#design-system/picture/picture';
import { Row } from '#design-system/row/row';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CallNumberService } from '#shared/phone/call-number-service';
import { OpenUrlService } from '#shared/phone/open-url-service';

/** Where candidates find answers and people to ask, and which version they have when somebody asks. */
@Component({
  selector: 'brx-candidate-support',
  imports: [Button, Icon, Picture, Row, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'account.support' | translate">
      <section class="card message">
        <bxs-picture path="assets/images/img-support.svg" />
        <h2 id="anyQuestion">{{ 'account.support.anyquestion' | translate }}</h2>
        <p>{{ 'account.support.commonquestions' | translate }}</p>
        <p class="soft">
          {{ 'tk.appVersion' | translate: { version: versionInfo.version } }}
          @if (versionInfo.build; as build) {
            Build {{ build }}
          }
        </p>
      </section>
      <div class="rows">
        <bxs-row [name]="'settings.supportTextPhone' | translate" (open)="callSupport()">
          <bxs-icon start name="phone" />
          {{ 'supportPhone' | translate }}
        </bxs-row>
        <bxs-row [name]="'account.support.mail' | translate" (open)="mailSupport()">
          <bxs-icon start name="envelope" />
          {{ 'supportMail' | translate }}
        </bxs-row>
      </div>
      <bxs-button footer id="faqButton" expand="block" (click)="goToFAQ()">
        {{ 'account.support.checkoutfaq' | translate }} <bxs-icon name="arrow-up-right-from-square" />
      </bxs-button>
    </brx-screen>
  `,
})
export class CandidateSupportPage extends BasePage {
  readonly screenName = 'Account-support';
  override readonly route = CandidateRoutes.support;
  private readonly brxApp = inject(BrxApp);
  private readonly callNumberService = inject(CallNumberService);
  private readonly openUrlService = inject(OpenUrlService);

  /**
   * Read once, when the page is created. It must stay below brxApp, because fields are set in the
   * order in which they are written. The template leaves out the build if getBuild gives nothing,
   * and then shows the version alone.
   */
  protected readonly versionInfo = { version: this.brxApp.getVersion(), build: this.brxApp.getBuild() };

  /** Each language has a page of its own. */
  goToFAQ(): void {
    void this.openUrlService.openUrl(this._('settings.supportUrl.candidate'));
  }

  /**
   * Hands over the key, not the number: the service looks up the text itself. The row shows the
   * same key, so a changed translation changes what is shown and what is called together.
   */
  protected callSupport(): void {
    void this.callNumberService.callNumberViaTranslationKey('supportPhone');
  }

  /**
   * Here the text is looked up first, because the address has to follow "mailto:" in one string.
   * The row shows the same key.
   */
  protected mailSupport(): void {
    void this.openUrlService.openUrl(`mailto:${this._('supportMail')}`);
  }
}
