import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Label } from './label';

@Component({
  imports: [Label],
  template: `
    <bxs-label icon="circle-info" />
    <bxs-label icon="circle-info">{{ text() }}</bxs-label>
  `,
})
class Screen {
  readonly text = signal('');
}

it('shows nothing at all for a label without content, and keeps the line of an empty text', async () => {
  const fixture = TestBed.createComponent(Screen);
  await fixture.whenStable();
  const labels = (fixture.nativeElement as HTMLElement).querySelectorAll('bxs-label');
  expect(Array.from(labels, (label) => !!label.querySelector('bxs-icon'))).toEqual([false, true]);
});
