import { inputBinding, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { SkeletonText } from './skeleton-text';

it('keeps the one random width of its lines when their number changes', async () => {
  const lines = signal(3);
  const fixture = TestBed.createComponent(SkeletonText, {
    bindings: [inputBinding('lines', lines), inputBinding('hasRandomWidth', () => true)],
  });
  const widths = async () => {
    await fixture.whenStable();
    const drawn = (fixture.nativeElement as HTMLElement).querySelectorAll<HTMLElement>('.line');
    return Array.from(drawn, ({ style }) => style.width);
  };
  const [width, ...others] = await widths();
  expect(width).toMatch(/^\d+(\.\d+)?%$/);
  expect(others).toEqual([width, width]);
  lines.set(1);
  expect(await widths()).toEqual([width]);
});
