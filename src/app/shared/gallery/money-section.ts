import { Component, signal } from '@angular/core';
import { delay, of, throwError } from 'rxjs';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { Refusal } from '#core/transport/refusal';
import { RequestFailure } from '#core/transport/request-failure';
import { Specimen } from '#design-system/gallery/specimen';
import { CustomerCreditService } from '#domain/finance/customer-credit-service';
import { SharedDiscountService } from '#domain/finance/shared-discount-service';
import { PoolTypePillFilterData, PoolTypePillFilterTranslations } from '#domain/pool/candidate-pool-type-filter';
import { VacancyApplyToAllShiftsSetting } from '../work/apply-to-all-shifts/vacancy-apply-to-all-shifts-setting';
import { CustomerDiscount } from '../money/discounts/customer-discount';
import { FeePerHourPicker } from '../money/freelance-fee/fee-per-hour-picker';
import { Pay } from '../money/pay';
import { PoolTypePillFilters } from '../people/pool-type-pill-filters';

const welcome = { id: 1, code: 'WELCOME25', value: 25 };
const findDiscountByCustomerAndCode = (_: number, code: string) =>
  code === welcome.code
    ? of(welcome).pipe(delay(800))
    : throwError(() => (code === 'OFFLINE' ? new RequestFailure('unreachable', 'offline') : new Refusal([])));

@Component({
  selector: 'brx-money-section',
  imports: [CustomerDiscount, FeePerHourPicker, Pay, PoolTypePillFilters, Specimen, VacancyApplyToAllShiftsSetting],
  providers: [
    { provide: BX_ACTIVE_USER, useValue: { id: 1, country: 'BE' } },
    { provide: CustomerCreditService, useValue: { getCustomerOpenCredit: () => of(20), shown: signal(0) } },
    { provide: SharedDiscountService, useValue: { findDiscountByCustomerAndCode } },
    {
      provide: PoolTypePillFilterData,
      useValue: { poolMembers$: of([{ type: 'Favorite' }, { type: 'Payroll' }, { type: 'Potential' }]) },
    },
    { provide: PoolTypePillFilterTranslations, useValue: { getLabelTranslation: (type: string) => type } },
  ],
  template: `
    <bxs-specimen name="Amounts: with what they are, per hour, while they are worked out, and unknown">
      <brx-pay large what="net · for 2 days" [amount]="158.64" />
      <brx-pay perHour what="Stundenlohn, ohne Zuschläge" [amount]="14.2" />
      <brx-pay what="price" [amount]="undefined" />
      <brx-pay what="price" [amount]="null" />
    </bxs-specimen>
    <bxs-specimen name="Discounts (WELCOME25 works, OFFLINE fails)" stacked>
      <brx-customer-discount [usedAmount]="30" />
    </bxs-specimen>
    <bxs-specimen name="Fee per hour" stacked>
      <brx-fee-per-hour-picker
        [feePerHourInformation]="barista"
        [wagePerHour]="fee()"
        (wagePerHourChange)="fee.set($event)"
      />
    </bxs-specimen>
    <bxs-specimen name="All days or single days" stacked>
      <brx-vacancy-apply-to-all-shifts-setting
        [hasRestrictions]="isRestricted()"
        (disableRestrictions)="isRestricted.set(false)"
      />
    </bxs-specimen>
    <bxs-specimen name="Pool filter"><brx-shared-pool-type-pill-filters /></bxs-specimen>
  `,
})
export class MoneySection {
  readonly barista = {
    name: 'Barista',
    minimumFeePerHour: 11,
    maximumFeePerHour: 40,
    calculatedRecommendedFeePerHourRange: { minimum: 12, maximum: 15.5 },
  };
  readonly fee = signal(14);
  readonly isRestricted = signal(true);
}
