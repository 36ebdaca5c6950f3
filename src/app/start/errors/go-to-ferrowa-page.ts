import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { brands } from '#core/settings/build-settings';
import { Button } from '#design-system/button/button';
import { Picture } from '#design-system/picture/picture';
import { OpenUrlService } from '#shared/phone/open-url-service';
import { MessageScreen } from '#shared/frame/message-screen/message-screen';

/** French people of the main brand have an app of their own. It shows its own colours here. */
@Component({
  selector: 'brx-go-to-ferrowa',
  imports: [Button, MessageScreen, Picture, TranslatePipe],
  template: `
    <brx-message-screen
      class="brand-ferrowa"
      [heading]="'gotoferrowaapp.title' | translate"
      [text]="'gotoferrowaapp.message' | translate"
    >
      <bxs-picture picture path="assets/images/onboarding/logo-ferrowa.svg" />
      <bxs-button actions expand="block" (click)="openUpdateLink()">
        {{ 'gotoferrowaapp.button' | translate }}
      </bxs-button>
    </brx-message-screen>
  `,
})
export class GoToFerrowaPage {
  private readonly openUrlService = inject(OpenUrlService);

  openUpdateLink(): Promise<void> {
    return this.openUrlService.openUrl(brands.ferrowa.storePage);
  }
}
