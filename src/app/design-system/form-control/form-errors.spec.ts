import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { FormErrors } from './form-errors';

@Component({
  imports: [FormErrors],
  template: `
    <div><input aria-label="Name" /></div>
    @if (isWrong()) {
      <tbx-form-errors [errors]="['Fill this in']" />
    }
  `,
})
class Screen {
  readonly isWrong = signal(true);
}

it('leaves no field red once its error has gone', async () => {
  const fixture = TestBed.createComponent(Screen);
  const [frame, field] = fixture.nativeElement.querySelectorAll('div, input') as Element[];
  const looksWrong = async (isWrong: boolean) => {
    fixture.componentInstance.isWrong.set(isWrong);
    await fixture.whenStable();
    return [frame.classList.contains('has-errors'), field.hasAttribute('aria-invalid')];
  };
  expect(await looksWrong(true)).toEqual([true, true]);
  expect(await looksWrong(false)).toEqual([false, false]);
});
