import { Component } from '@angular/core';
import type { ComponentFixture } from '@angular/core/testing';
import { TestBed } from '@angular/core/testing';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { provideTranslateService, TranslateService } from '@ngx-translate/core';
import { NumberInput } from './number-input';

@Component({
  imports: [NumberInput, ReactiveFormsModule],
  template: `
    <bxs-number-input [formControl]="amount" prefixText="€" inDecimalFormat [max]="100" />
    <bxs-number-input [formControl]="count" [min]="1" [max]="5000" />
    <bxs-number-input [formControl]="weight" [min]="30" [max]="200" />
    <bxs-number-input required [formControl]="shoeSize" />
  `,
})
class Screen {
  readonly amount = new FormControl<number | null>(null);
  readonly count = new FormControl<number | null>(3);
  readonly weight = new FormControl<number | null>(80);
  readonly shoeSize = new FormControl<number | null>(null);
}

describe('NumberInput', () => {
  let fixture: ComponentFixture<Screen>;
  let amount: HTMLInputElement;
  let count: HTMLInputElement;
  let weight: HTMLInputElement;
  let shoeSize: HTMLInputElement;

  beforeEach(async () => {
    TestBed.configureTestingModule({ providers: [provideTranslateService()] });
    fixture = TestBed.createComponent(Screen);
    await fixture.whenStable();
    [amount, count, weight, shoeSize] = (fixture.nativeElement as HTMLElement).querySelectorAll('input');
  });

  /** Types as a browser does: a refused key leaves no trace. */
  async function type(field: HTMLInputElement, keys: string) {
    for (const key of keys) {
      const press = new KeyboardEvent('keydown', { key, cancelable: true });
      if (field.dispatchEvent(press)) await write(field, field.value + key);
    }
  }

  async function write(field: HTMLInputElement, text: string) {
    field.value = text;
    field.dispatchEvent(new Event('input'));
    await fixture.whenStable();
  }

  it.each([
    { keys: '1,5', shown: '1.5', value: 1.5 },
    { keys: '1,555', shown: '1.55', value: 1.55 },
    { keys: '0,05', shown: '0.05', value: 0.05 },
    { keys: '1000', shown: '100', value: 100 },
    { keys: '1x2', shown: '12', value: 12 },
    { keys: '-5', shown: '0', value: 0 },
  ])('takes from the keys $keys what can become an amount', async ({ keys, shown, value }) => {
    await write(amount, '');
    await type(amount, keys);
    expect(amount.value).toBe(shown);
    expect(fixture.componentInstance.amount.value).toBe(value);
  });

  it.each([
    ['35', 35],
    ['120', 120],
    ['2', 30],
  ])('lets %s take the place of a chosen number', async (keys, value) => {
    const press = new KeyboardEvent('keydown', { key: keys[0], cancelable: true });
    expect(weight.dispatchEvent(press)).toBe(true);
    await write(weight, keys[0]);
    await type(weight, keys.slice(1));
    weight.dispatchEvent(new FocusEvent('blur'));
    expect(weight.value).toBe(String(value));
    expect(fixture.componentInstance.weight.value).toBe(value);
  });

  it('writes a comma where the language does, whatever was typed, and the currency behind', async () => {
    TestBed.inject(TranslateService).use('fr_BE');
    await write(amount, '1.5');
    expect([amount.value, fixture.componentInstance.amount.value]).toEqual(['1,5', 1.5]);
    fixture.componentInstance.amount.setValue(86.4);
    await fixture.whenStable();
    expect(amount.value).toBe('86,40');
    expect(amount.parentElement?.textContent?.trim()).toBe('€');
    expect(amount.previousElementSibling).toBeNull();
  });

  it('refuses Enter, so a form is not sent from the field, and leaves the other keys alone', () => {
    const press = (key: string) => amount.dispatchEvent(new KeyboardEvent('keydown', { key, cancelable: true }));
    expect(['Enter', 'Escape', 'Home', 'F5'].map(press)).toEqual([false, true, true, true]);
  });

  it.each([
    ['2.5', 2],
    ['2,5', 2],
    ['1.250', 1250],
  ])('counts whole people when somebody types %s', async (keys, people) => {
    await write(count, '');
    await type(count, keys);
    expect(fixture.componentInstance.count.value).toBe(people);
    count.dispatchEvent(new FocusEvent('blur'));
    expect(count.value).toBe(String(people));
  });

  it('shows nothing as 0 and settles a half number on leaving', async () => {
    expect(amount.value).toBe('0');
    await write(amount, '12.');
    amount.dispatchEvent(new FocusEvent('blur'));
    expect(amount.value).toBe('12');
    expect(fixture.componentInstance.amount.value).toBe(12);
  });

  it('offers no 0 where a number has to be given', async () => {
    expect(shoeSize.value).toBe('');
    fixture.componentInstance.shoeSize.setValue(42);
    await fixture.whenStable();
    expect(shoeSize.value).toBe('42');
  });

  it('shows the number that it keeps: after a paste beyond the range and after emptying', async () => {
    await write(count, '50000');
    expect(count.value).toBe('5000');
    await write(count, '');
    expect(fixture.componentInstance.count.value).toBe(1);
    count.dispatchEvent(new FocusEvent('blur'));
    expect(count.value).toBe('1');
    expect(fixture.componentInstance.count.value).toBe(1);
  });
});
