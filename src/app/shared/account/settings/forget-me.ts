import { Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Alert } from '#design-system/alert/alert';
import { Button } from '#design-system/button/button';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { ScreenFrame } from '#shared/frame/screen-frame';
import type { ForgetMePage } from './forget-me-page';

/** What both roles see before they leave for good: what it means, or what stands in the way. */
@Component({
  selector: 'brx-forget-me',
  imports: [Alert, Button, Checkbox, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="page()" [heading]="'settings.forgetaboutme.title' | translate">
      <p>{{ 'settings.forgetaboutmemessage1' | translate }}</p>
      @if (page().hasFutureJobs()) {
        <bxs-alert type="danger" id="divhasfuturejobs">
          {{ 'settings.forgetaboutme.hasfuturejobs' | translate }}
        </bxs-alert>
      } @else {
        <p>{{ 'settings.forgetaboutmemessage2' | translate }}</p>
      }
      <ng-content />
      @if (!page().hasFutureJobs()) {
        <section class="card">
          <bxs-checkbox
            id="confirmdelete"
            [text]="'settings.confirmdelete' | translate"
            [value]="page().isConfirmed()"
            (valueChange)="page().isConfirmed.set(!!$event)"
          />
        </section>
      }
      <bxs-button
        footer
        class="outline danger"
        id="btnforgetaboutme"
        expand="block"
        [disabled]="page().hasFutureJobs() || !page().isConfirmed()"
        [loading]="page().deleting()"
        (click)="page().doForgetAboutMe()"
      >
        {{ 'settings.forgetaboutme.title' | translate }}
      </bxs-button>
    </brx-screen>
  `,
  styles: `
    :host {
      display: contents;
    }
  `,
})
export class ForgetMe {
  /** The page itself: `[page]="this"`. */
  readonly page = input.required<ForgetMePage>();
}
