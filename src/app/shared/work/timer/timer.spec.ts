import { TestBed } from '@angular/core/testing';
import { TimerComponent } from './timer';

it('goes on from each new beginning', () => {
  vi.useFakeTimers({ now: 0 });
  const fixture = TestBed.createComponent(TimerComponent);
  const { componentInstance: timer, componentRef } = fixture;
  componentRef.setInput('initial', 3 * 3600);
  expect(timer.time()).toBe('03:00:00');
  vi.advanceTimersByTime(30 * 60_000);
  expect(timer.time()).toBe('03:30:00');
  // The screen has asked again how long the work has lasted.
  componentRef.setInput('initial', 3.5 * 3600);
  expect(timer.time()).toBe('03:30:00');
  vi.advanceTimersByTime(8000);
  expect(timer.time()).toBe('03:30:08');
  // After a break it counts on from the time before.
  componentRef.setInput('type', 'donotcount');
  expect(timer.time()).toBe('03:30:00');
  vi.advanceTimersByTime(30 * 60_000);
  componentRef.setInput('type', 'countup');
  expect(timer.time()).toBe('03:30:00');
  vi.useRealTimers();
});
