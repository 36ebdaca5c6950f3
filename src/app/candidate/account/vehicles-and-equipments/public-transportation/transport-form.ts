import { Component, inject, input } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { DatePicker } from '#design-system/date-picker/date-picker';
import { FormErrors } from '#design-system/form-control/form-errors';
import { NumberInput } from '#design-system/number-input/number-input';
import { Row } from '#design-system/row/row';
import { Toggle } from '#design-system/toggle/toggle';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import { PaperSideUpload } from '#candidate/account/papers/paper-side-upload';
import { publicTransportDurationOptions, type TransportDraft } from './transport-draft';

/** Asks whether somebody has a subscription to public transport, and for what it costs. */
@Component({
  selector: 'brx-transport-form',
  imports: [DatePicker, FormErrors, FormsModule, NumberInput, PaperSideUpload, Row, Toggle, TranslatePipe],
  template: `
    <section class="card fields">
      <bxs-toggle
        labelLeft
        spaceBetween
        [label]="'tk.settings.publicTransport.haveTransportationSubscription' | translate"
        [value]="draft().record().subscription"
        (change)="draft().change({ subscription: !draft().record().subscription })"
      />
    </section>
    @if (draft().record().subscription) {
      <div class="rows">
        <bxs-row required [name]="'settings.publictransport.duration' | translate" (open)="chooseDuration()">
          {{ durationKey() | translate }}
        </bxs-row>
      </div>
      <section class="card fields">
        <div>
          <bxs-date-picker
            required
            popupDisplay="bottom"
            [label]="'settings.driverslicense.expirydate' | translate"
            [min]="today"
            [setText]="'datetime.done' | translate"
            [ngModel]="draft().record().expirationdate"
            (ngModelChange)="draft().setDate($event)"
          />
          @if (draft().hasExpired()) {
            <tbx-form-errors [errors]="['settings.publictransport.expired' | translate]" />
          }
        </div>
        <bxs-number-input
          id="transportPrice"
          required
          inDecimalFormat
          prefixText="€"
          [label]="'settings.publictransport.price' | translate"
          [max]="10000"
          [ngModel]="draft().record().price"
          (ngModelChange)="draft().change({ price: $event })"
        />
        <brx-paper-side-upload label="tk.settings.publicTransport.subscriptionPass" [side]="draft().pass" />
      </section>
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-4);
    }
  `,
})
export class TransportForm {
  private readonly selectorService = inject(BrxSelectorService);
  private readonly translateService = inject(AppTranslateService);

  readonly draft = input.required<TransportDraft>();
  protected readonly today = new Date();

  protected durationKey(): string {
    const { duration } = this.draft().record();
    return `settings.publictransport.duration.${duration ?? 'choose'}`;
  }

  protected async chooseDuration(): Promise<void> {
    const { choice } = await this.selectorService.open(
      this.translateService.translate('settings.publictransport.duration'),
      publicTransportDurationOptions,
      this.draft().record().duration,
      { translateName: true },
    );
    if (choice) this.draft().change({ duration: choice.value });
  }
}
