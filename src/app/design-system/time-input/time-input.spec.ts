import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { TimeInput } from './time-input';

@Component({
  imports: [ReactiveFormsModule, TimeInput],
  template: '<bxs-time-input [formControl]="time" [step]="15" />',
})
class Screen {
  readonly time = new FormControl('09:00');
}

it('steps a time with the arrows, takes only what a time is made of, and settles it on leaving', async () => {
  const fixture = TestBed.createComponent(Screen);
  await fixture.whenStable();
  const { time } = fixture.componentInstance;
  const field = (fixture.nativeElement as HTMLElement).querySelector('input')!;
  const press = (key: string) =>
    field.dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true, cancelable: true }));

  expect(field.value).toBe('09:00');
  press('ArrowUp');
  expect(time.value).toBe('09:15');
  expect([press('x'), press('h'), press('7')]).toEqual([false, true, true]);

  field.value = '1730';
  field.dispatchEvent(new Event('input'));
  expect(time.value).toBe('1730');
  press('Tab');
  expect(time.value).toBe('17:30');
  field.value = '8u';
  field.dispatchEvent(new Event('input'));
  field.dispatchEvent(new FocusEvent('blur'));
  await fixture.whenStable();
  expect([time.value, field.value]).toEqual(['08:00', '08:00']);
});
