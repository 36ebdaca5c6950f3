import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { FormsModule } from '@angular/forms';
import { Toggle } from './toggle';

@Component({
  imports: [FormsModule, Toggle],
  template: `
    <bxs-toggle [value]="weekly()" (change)="asked.set(asked() + 1); weekly.set(isAllowed())" />
    <bxs-toggle [(ngModel)]="sms" />
  `,
})
class Screen {
  readonly isAllowed = signal(false);
  readonly weekly = signal(false);
  readonly asked = signal(0);
  readonly sms = signal(true);
}

it('lets the screen decide on a switch without a form, and writes into a form by itself', async () => {
  const fixture = TestBed.createComponent(Screen);
  await fixture.whenStable();
  const screen = fixture.componentInstance;
  const [weekly, sms] = (fixture.nativeElement as HTMLElement).querySelectorAll('input');

  weekly.click();
  await fixture.whenStable();
  expect([screen.asked(), weekly.checked]).toEqual([1, false]);
  screen.isAllowed.set(true);
  weekly.click();
  await fixture.whenStable();
  expect([screen.asked(), weekly.checked]).toEqual([2, true]);

  expect(sms.checked).toBe(true);
  sms.click();
  expect(screen.sms()).toBe(false);
});
