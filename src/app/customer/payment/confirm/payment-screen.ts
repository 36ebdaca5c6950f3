import { Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Avatar } from '#design-system/avatar/avatar';
import { Button } from '#design-system/button/button';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { FormRadioGroupComponent } from '#design-system/radio-group/form-radio-group-component';
import { Row } from '#design-system/row/row';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { AmountPipe } from '#shared/formats/amount-pipe';
import { CountPipe } from '#shared/formats/count-pipe';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { Formats } from '#shared/formats/formats';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { Pay } from '#shared/money/pay';
import { ShiftHoursComponent } from '#shared/work/shift-times/shift-hours-component';
import { Missing } from '#shared/forms/missing';
import { ShiftFeesComponent } from '#customer/shared/shift-fees/shift-fees-component';
import { CardForm } from '../card/card-form';
import type { FavoriteWithShifts } from '../offered-people';
import { TermsLink } from '../terms-link';
import type { CustomerPaymentPageBase } from './customer-payment-page-base';

/** How all offers look before they go out. */
@Component({
  selector: 'brx-payment-screen',
  imports: [
    AmountPipe,
    Avatar,
    Button,
    CardForm,
    Checkbox,
    CountPipe,
    DateFormatPipe,
    FormRadioGroupComponent,
    Missing,
    Pay,
    Row,
    ScreenFrame,
    ShiftHoursComponent,
    TermsLink,
    TranslatePipe,
  ],
  templateUrl: './payment-screen.html',
  styleUrl: './payment-screen.scss',
  host: { style: 'display: contents' },
})
export class PaymentScreen {
  readonly page = input.required<CustomerPaymentPageBase>();
  private readonly formats = inject(Formats);
  private readonly modals = inject(BrxModalService);

  protected readonly names = computed(() => {
    const people = this.page().people();
    return this.formats.names(people.map(({ name }) => name));
  });
  protected readonly cards = computed(() => ({
    name: 'card',
    value: this.page().alias(),
    options: [
      ...this.page()
        .aliases()
        .map((value) => ({ value, label: `•••• ${value.split('_')[0]}` })),
      { value: '', label: this.page()._('payment.card.new') },
    ],
  }));

  protected showFees(candidate: FavoriteWithShifts): void {
    void this.modals.modal(ShiftFeesComponent, { candidate });
  }
}
