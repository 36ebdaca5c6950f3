import { Component, inject } from '@angular/core';
import { Button } from '#design-system/button/button';
import { Specimen } from '#design-system/gallery/specimen';
import { DeeplinkService } from '#shared/frame/links/deeplink-service';

/** Opens links as a phone would. */
@Component({
  selector: 'brx-links-section',
  imports: [Button, Specimen],
  template: `
    <bxs-specimen name="Links into the app">
      @for (link of links; track link) {
        <bxs-button class="secondary small" (click)="open(link)">{{ link }}</bxs-button>
      }
    </bxs-specimen>
    <form (submit)="open(own.value); $event.preventDefault()">
      <label>Another link <input #own /></label>
      <bxs-button class="small" type="submit">Open</bxs-button>
    </form>
  `,
})
export class LinksSection {
  private readonly deeplinkService = inject(DeeplinkService);
  protected readonly links = [
    'home',
    'account',
    'settings-phone',
    'settings-language',
    'invitepool-POOL2001-Bakery?utm_medium=qr',
    'invitefriend-EMMA1001',
    'followcustomer-POOL2001',
    'job-1',
    'job-candidates-A-1',
    'vacancy-1',
    'createvacancy',
    'referral',
    'externalreview',
    'timesheet',
  ];

  protected open(link: string): void {
    void this.deeplinkService.handleDeepLink(link);
  }
}
