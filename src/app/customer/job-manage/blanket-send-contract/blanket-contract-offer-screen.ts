import { Component, input } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { Avatar } from '#design-system/avatar/avatar';
import { Button } from '#design-system/button/button';
import { Row } from '#design-system/row/row';
import { DateRangeComponent } from '#shared/forms/date-range/date-range-component';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { Pay } from '#shared/money/pay';
import type { BlanketContractOffer } from './blanket-contract-offer';

/** How both offers of regular work look before they go out. */
@Component({
  selector: 'brx-blanket-contract-offer-screen',
  imports: [Avatar, Button, DateRangeComponent, FormsModule, Pay, Row, ScreenFrame, TranslatePipe],
  template: `
    @let offer = page();
    <brx-screen [page]="offer" [heading]="'tk.payment.makeblanketoffer' | translate">
      @if (offer.candidate(); as person) {
        <div class="rows">
          <bxs-row still [name]="person.name">
            <bxs-avatar start size="size48" [src]="person.pictureUrl" />
            {{ offer.subfunctionName }}
            @if (offer.feePerWeek(); as fee) {
              <brx-pay end [amount]="fee" [what]="'tk.grossperweek' | translate" />
            }
          </bxs-row>
        </div>
        @if (offer.feePerWeek()) {
          <p class="soft">{{ 'tk.blanket.exclbonus' | translate }}</p>
        }
      }
      @if (offer.blanketDateConfig(); as config) {
        <h2>{{ 'tk.createVacaLTCStartAndEndDateContract.cardTitle' | translate }}</h2>
        <brx-date-range [config]="config" [ngModel]="null" (ngModelChange)="offer.period.set($event)" />
        <p class="error" role="status">
          @if (!offer.hasValidPeriod()) {
            {{ 'tk.blanketContract.invaliddates' | translate }}
          }
        </p>
        <p class="soft">{{ 'payment.areYouSure' | translate }} {{ 'payment.youWillBeInvoicedLater' | translate }}</p>
      }
      <bxs-button
        footer
        id="btnCreateBlanketContract"
        expand="block"
        [disabled]="!offer.hasValidPeriod() || !offer.candidate()"
        [loading]="offer.sending()"
        (click)="offer.sendOffer()"
      >
        {{ 'tk.createjob.blanket.makeoffer' | translate }}
      </bxs-button>
    </brx-screen>
  `,
  host: { style: 'display: contents' },
})
export class BlanketContractOfferScreen {
  readonly page = input.required<BlanketContractOffer>();
}
