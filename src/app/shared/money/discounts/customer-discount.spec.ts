import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { of, throwError } from 'rxjs';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { Refusal } from '#core/transport/refusal';
import { CustomerCreditService } from '#domain/finance/customer-credit-service';
import { SharedDiscountService } from '#domain/finance/shared-discount-service';
import { CustomerDiscount } from './customer-discount';
import type { SpreadDiscount } from './spread-payment';

@Component({
  imports: [CustomerDiscount],
  template: `<brx-customer-discount
    [usedAmount]="30"
    (openCredit)="credits.push($event)"
    (discountsChanged)="changes.push($event)"
  />`,
})
class Screen {
  readonly credits: number[] = [];
  readonly changes: (readonly SpreadDiscount[])[] = [];
}

describe('the discounts of a payment', () => {
  const codes: Partial<Record<string, number>> = { FIFTEEN: 15, TEN: 10 };

  async function open(getCustomerOpenCredit = () => of(20)) {
    const findDiscountByCustomerAndCode = (_: number, code: string) => {
      const value = codes[code];
      const refusal = new Refusal(code === 'USED' ? [{ message: 'You have used this code before.' }] : []);
      return value ? of({ id: value, code, value }) : throwError(() => refusal);
    };
    TestBed.configureTestingModule({
      providers: [
        provideTranslateService(),
        { provide: BX_ACTIVE_USER, useValue: { id: 7, country: 'BE' } },
        { provide: CustomerCreditService, useValue: { getCustomerOpenCredit, shown: signal(0) } },
        { provide: SharedDiscountService, useValue: { findDiscountByCustomerAndCode } },
      ],
    });
    const fixture = TestBed.createComponent(Screen);
    await fixture.whenStable();
    const element = fixture.nativeElement as HTMLElement;
    const cards = () => [...element.querySelectorAll('brx-customer-discount-card')];
    const enter = async (code: string) => {
      const toggle = element.querySelector<HTMLElement>('[aria-expanded=false]');
      toggle?.click();
      await fixture.whenStable();
      const field = element.querySelector('input')!;
      field.value = code;
      field.dispatchEvent(new Event('input'));
      await fixture.whenStable();
      element.querySelector('form')!.dispatchEvent(new Event('submit'));
      await fixture.whenStable();
    };
    const remove = (place: number) => cards()[place].querySelector<HTMLElement>('bxs-button')!.click();
    return { element, cards, enter, remove, screen: fixture.componentInstance };
  }

  it('are the credit and each code once, and what is left of them follows the payment', async () => {
    const { cards, enter, remove, screen } = await open();
    expect(screen.credits).toEqual([20]);
    await enter(' FIFTEEN ');
    await enter('TEN');
    await enter('TEN');
    expect(cards()).toHaveLength(3);
    remove(1);
    const leftovers = screen.changes.map((discounts) => discounts.map(({ leftover }) => leftover));
    expect(leftovers).toEqual([[5], [5, 10], [0]]);
  });

  it('keep a code that gives nothing in the field with the reason, until it is mended', async () => {
    const { element, enter, screen } = await open();
    await enter('USED');
    expect(element.querySelector('[role=alert]')?.textContent).toContain('You have used this code before.');
    await enter('TENN');
    expect(element.querySelector('[role=alert]')?.textContent).toContain('tk.discountCode.invalid');
    expect(element.querySelector('input')?.value).toBe('TENN');
    await enter('TEN');
    expect(element.querySelector('[role=alert]')).toBeNull();
    expect(screen.changes).toHaveLength(1);
  });

  it('show no credit when it can’t be read', async () => {
    const { cards, screen } = await open(() => throwError(() => new Error('offline')));
    expect(screen.credits).toEqual([0]);
    expect(cards()).toHaveLength(0);
  });
});
