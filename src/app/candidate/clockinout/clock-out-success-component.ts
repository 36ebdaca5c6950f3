import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { AutomateAdvance } from '#core/common/work/customer-kinds';
import { inputOf } from '#core/navigation/door';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { animationOptions } from '#design-system/animation/animation-options';
import { VectorAnimation } from '#design-system/animation/vector-animation';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { AmountPipe } from '#shared/formats/amount-pipe';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { ClockInOutController } from './clock-in-out-controller';
import { clockOutSuccess } from './clock-out-doors';
import { PiggyBank } from './piggy-bank';

/** When the money comes. */
const advances: Readonly<Record<AutomateAdvance, string>> = {
  N: 'jobdetail.advancepaymentN',
  Y: 'jobdetail.advancepaymentY',
  W: 'jobdetail.advancepaymentW',
};

/** The end of clocking out: the company can confirm the hours at once, or the pay is on its way. */
@Component({
  selector: 'brx-clockinout-success',
  imports: [AmountPipe, Button, Icon, PiggyBank, ScreenFrame, TranslatePipe, VectorAnimation],
  template: `
    <brx-screen [page]="this" [heading]="heading() | translate" [back]="false">
      @if (result; as one) {
        <section class="card message">
          @if (showQrOption()) {
            <brx-piggy-bank [share]="1" />
            <h2>{{ 'clockout.success.confirmhours' | translate }}</h2>
            <p>{{ 'clockout.confirmhours.company' | translate: { company: one.commercialname } }}</p>
            <p class="soft">{{ 'jobdetail.scanqrmessage' | translate }}</p>
          } @else {
            @if (one.nett) {
              <bxs-animation [options]="piggybank" />
            }
            <h2>{{ 'clockout.success.paidheader' | translate }}</h2>
            @if (one.nett) {
              <strong class="amount">{{ one.nett | amount }}</strong>
              <p>{{ 'clockout.paidmessage.company' | translate: { company: one.commercialname } }}</p>
              <p class="soft">{{ advances[one.automateadvances] | translate }}</p>
            }
          }
        </section>
      }
      <div footer class="answers">
        @if (showQrOption()) {
          <bxs-button class="outline secondary" [loading]="opening()" (click)="onOkClick()">
            {{ 'jobdetail.alert.dismiss' | translate }}
          </bxs-button>
          <bxs-button [loading]="opening()" (click)="confirmedByScanQR()">
            <bxs-icon name="qrcode" /> {{ 'register.scancode' | translate }}
          </bxs-button>
        } @else {
          <bxs-button (click)="popToRoot()">{{ 'clockout.success.thanks' | translate }}</bxs-button>
        }
      </div>
    </brx-screen>
  `,
  styleUrl: './clock-out-detail-component.scss',
  styles: `
    bxs-animation {
      width: 180px;
    }

    .amount {
      font-size: var(--text-xxl);
      font-variant-numeric: tabular-nums;
    }
  `,
})
export class ClockOutSuccessComponent extends BasePage {
  readonly screenName = 'ClockOutSuccess';
  override readonly route = clockOutSuccess.path;
  override readonly ctrl = inject(ClockInOutController);

  protected readonly result = inputOf(clockOutSuccess);
  readonly showQrOption = signal(!!this.result?.showQrOption);
  /** Volunteers get no pay. */
  protected readonly heading = computed(() => {
    if (this.showQrOption()) return 'clockout.success.titleconfirmhours';
    return this.result?.nett ? 'clockout.success.titlepaid' : 'home.todo.checkin.O';
  });
  protected readonly opening = action();
  protected readonly advances = advances;
  protected readonly piggybank = animationOptions('piggybank');

  /** A reload has lost what the screen shows. */
  protected override async brxGetData(): Promise<void> {
    if (!this.result) await this.backToOpener();
  }

  confirmedByScanQR(): Promise<void> {
    return this.ctrl.openClockOutDtlToConfHours(this.opening, this.result!);
  }

  onOkClick(): void {
    this.showQrOption.set(false);
  }

  popToRoot(): Promise<void> {
    return this.goRoot();
  }

  /** Below lies what has been sent. */
  override goBack(): Promise<void> {
    return this.goRoot();
  }
}
