import { Component, signal } from '@angular/core';
import { type ComponentFixture, TestBed } from '@angular/core/testing';
import { FormControl } from '@angular/forms';
import { provideTranslateService } from '@ngx-translate/core';
import { StorageKey } from '#core/common/app/storage-keys';
import { BrxModalService } from '../dialogs/brx-modal-service';
import { ButtonDebounceDirective } from './button-debounce-directive';
import { ContractTypeFilter } from './contract-type-filter';
import { FormValidators } from './form-validators';
import { NumberPickerComponent } from './number-picker';
import { checkPhoneNumber } from './phone-number-change';
import { SmsCodeVerifierComponent } from './sms-code-verifier';

const inputsOf = ({ nativeElement }: ComponentFixture<unknown>) => [
  ...(nativeElement as HTMLElement).querySelectorAll('input'),
];
const type = (field: HTMLInputElement, text: string) => {
  field.value = text;
  field.dispatchEvent(new Event('input'));
};

beforeEach(() =>
  TestBed.configureTestingModule({
    providers: [provideTranslateService(), { provide: BrxModalService, useValue: {} }],
  }),
);
afterEach(() => localStorage.clear());

describe('the code from a message', () => {
  function open(amountOfFields: 4 | 5) {
    const fixture = TestBed.createComponent(SmsCodeVerifierComponent);
    fixture.componentRef.setInput('amountOfFields', amountOfFields);
    fixture.detectChanges();
    document.body.append(fixture.nativeElement);
    const codes: (string | null)[] = [];
    fixture.componentInstance.changeCode.subscribe((code) => codes.push(code));
    return { fields: inputsOf(fixture), codes };
  }

  it('is whole when each box has its digit', () => {
    const { fields, codes } = open(5);
    fields[0].focus();
    for (const digit of '01234') type(document.activeElement as HTMLInputElement, digit);
    type(fields[2], '');
    type(fields[2], '7');
    expect(codes).toEqual([null, null, null, null, '01234', null, '01734']);
  });

  it('may come whole into the first box, as iPhones put it there', () => {
    localStorage.setItem(StorageKey.platform, 'ios');
    const { fields, codes } = open(4);
    expect(fields[0].maxLength).toBe(4);
    type(fields[0], '0000');
    expect(fields.map(({ value }) => value)).toEqual(['0', '0', '0', '0']);
    expect(codes).toEqual(['0000']);
  });

  it('keeps the first of two digits, and no letter in the first box', () => {
    const { fields, codes } = open(5);
    type(fields[0], '12');
    expect([fields[0].value, document.activeElement]).toEqual(['1', fields[1]]);
    type(fields[0], 'x');
    type(fields[1], 'x');
    expect([fields[0].value, fields[1].value, codes]).toEqual(['', 'x', [null, null, null]]);
  });
});

describe('the number picker', () => {
  function open(start?: number, end?: number) {
    const model = { people: 5 };
    const fixture = TestBed.createComponent(NumberPickerComponent);
    const changed = vi.fn();
    fixture.componentInstance.onNrChanged.subscribe(changed);
    for (const [name, value] of Object.entries({ model, field: 'people', start, end }))
      fixture.componentRef.setInput(name, value);
    fixture.detectChanges();
    return { model, fixture, changed, field: inputsOf(fixture)[0] };
  }

  it.each([
    { start: 0, end: 168, typed: '200', stored: 168 },
    { start: 10, end: 50, typed: '1', stored: 10 },
    { start: 10, end: 50, typed: '', stored: 10 },
    { start: undefined, end: undefined, typed: '3.7', stored: 3 },
  ])('from $start to $end makes $stored of "$typed"', ({ start, end, typed, stored }) => {
    const { model, changed, field } = open(start, end);
    type(field, typed);
    expect(model.people).toBe(stored);
    expect(changed).toHaveBeenCalledExactlyOnceWith(stored);
    field.dispatchEvent(new Event('blur'));
    expect(field.value).toBe(String(stored));
  });

  it.each([
    { start: 30, end: 365, typed: '45', stored: 45 },
    { start: 1, end: 50, typed: '2,5', stored: 2 },
  ])('makes $stored of "$typed", digit by digit', ({ start, end, typed, stored }) => {
    const { model, fixture, field } = open(start, end);
    field.value = '';
    for (const key of typed) {
      type(field, `${field.value}${key}`);
      fixture.detectChanges();
    }
    field.dispatchEvent(new Event('blur'));
    expect([model.people, field.value]).toEqual([stored, String(stored)]);
  });

  it('stores what was chosen on the wheel, and nothing when it was closed', async () => {
    const openBottomModal = vi.fn().mockResolvedValueOnce(['12']).mockResolvedValueOnce(undefined);
    TestBed.overrideProvider(BrxModalService, { useValue: { openBottomModal } });
    const { model, fixture, changed } = open(10, 12);
    await fixture.componentInstance.selectANumber();
    await fixture.componentInstance.selectANumber();
    expect(openBottomModal.mock.lastCall![1].wheels[0]).toMatchObject({ choices: ['10', '11', '12'], value: '12' });
    expect(model.people).toBe(12);
    expect(changed).toHaveBeenCalledExactlyOnceWith(12);
  });
});

it.each([
  ['+32470123456', true, ''],
  ['0470 12 34 56', true, ''],
  ['+32', false, 'tooShort'],
  ['+3247012', false, 'tooShort'],
  ['+324701234567890', false, 'tooLong'],
  ['+999123456', false, 'invalidCountryCode'],
  ['+32 abc', false, 'notANumber'],
  ['+3270000000', false, 'unknownNumberType'],
])('the phone number %s', (text, valid, error) => {
  const validationError = error && `tk.phoneNumberValidation.${error}`;
  expect(checkPhoneNumber(text, 'BE')).toMatchObject({ valid, validationError });
});

it('the contract type cannot become one that is barred', () => {
  @Component({
    imports: [ContractTypeFilter],
    template: `<brx-contract-type-filter [disabledKeys]="barred()" />`,
  })
  class Screen {
    readonly barred = signal(['Freelance']);
  }
  const fixture = TestBed.createComponent(Screen);
  fixture.detectChanges();
  const tiles = [...(fixture.nativeElement as HTMLElement).querySelectorAll('button')];
  for (const tile of tiles) tile.click();
  fixture.detectChanges();
  expect(tiles.map((tile) => tile.ariaChecked ?? tile.getAttribute('aria-checked'))).toEqual(['true', 'false']);
});

it('a button takes one of several quick taps', () => {
  @Component({ imports: [ButtonDebounceDirective], template: `<button button-debounce (click)="tap()">Send</button>` })
  class Screen {
    readonly tap = vi.fn();
  }
  const fixture = TestBed.createComponent(Screen);
  fixture.detectChanges();
  const button = (fixture.nativeElement as HTMLElement).querySelector('button')!;
  for (const moment of [1000, 1100, 1290, 1310]) {
    const tap = new Event('click');
    Object.defineProperty(tap, 'timeStamp', { value: moment });
    button.dispatchEvent(tap);
  }
  expect(fixture.componentInstance.tap).toHaveBeenCalledTimes(2);
});

describe('a text or date', () => {
  const today = new Date(2026, 2, 11, 15);

  it.each([
    [FormValidators.noWhiteSpaceValidator(), '   ', 'whitespace'],
    [FormValidators.noWhiteSpaceValidator(), '', undefined],
    [FormValidators.minLengthWithoutSpaces(3), 'a b  ', 'minLengthWithoutSpaces'],
    [FormValidators.minLengthWithoutSpaces(3), 'a b c', undefined],
    [FormValidators.dateLargerOrEqualThen(today), '2026-03-10', 'dateLargerOrEqualThen'],
    [FormValidators.dateLargerOrEqualThen(today), '2026-03-11', undefined],
  ])('is checked (%#)', (validator, value, error) => {
    expect(Object.keys(validator(new FormControl(value)) ?? {})[0]).toBe(error);
  });
});
