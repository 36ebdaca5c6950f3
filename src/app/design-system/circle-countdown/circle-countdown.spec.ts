/*
 * Runs the ring against a clock that the tests set and timers that they advance, and reads back
 * the text, the length of the remaining arc and the state class. The helper places the start and
 * the deadline in hours around one fixed moment. The clock stands still unless a test moves it,
 * which separates the component's own counting from its reading of the clock.
 */
import { inputBinding, outputBinding, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { CircleCountdown } from './circle-countdown';
import { TimeService } from './time-service';

const hour = 3_600_000;
const start = new Date('2026-03-13T09:00:00Z').getTime();
const labels = { day: 'd', hour: 'h', minute: 'm', second: 's', timeLeft: 'left' };

async function count({ begun = 0, left }: { begun?: number; left: number }) {
  const clock = { today: () => new Date(clock.now), now: start };
  // The component provides its own TimeService, so a provider in the testing module would not
  // reach it.
  TestBed.overrideComponent(CircleCountdown, { set: { providers: [{ provide: TimeService, useValue: clock }] } });
  const expireDate = signal<Date | null>(new Date(start + left * hour));
  const expired = vi.fn();
  const fixture = TestBed.createComponent(CircleCountdown, {
    bindings: [
      inputBinding('labels', () => labels),
      inputBinding('startDate', () => start - begun * hour),
      inputBinding('expireDate', expireDate),
      outputBinding('expired', expired),
    ],
  });
  const element = fixture.nativeElement as HTMLElement;
  const shown = async (seconds = 0) => {
    // Fires the interval for the given seconds; with 0 the call just brings the view up to date.
    await vi.advanceTimersByTimeAsync(seconds * 1000);
    fixture.detectChanges();
    return {
      text: element.querySelector('strong')?.textContent,
      dash: element.querySelector('.left')?.getAttribute('stroke-dasharray')?.split(' ')[0],
      state: element.querySelector('svg')?.getAttribute('class'),
    };
  };
  return { shown, expired, expireDate, clock };
}

describe('CircleCountdown', () => {
  beforeEach(() => vi.useFakeTimers());
  afterEach(() => vi.useRealTimers());

  // In the second row 30 hours are left of 72, but the window is capped at 48, so the arc is 30 /
  // 48 of 283, rounded down to 176. In the last row the start lies after the deadline, which gives
  // a full ring, and exactly one hour reads as 60m.
  it.each([
    { left: 72, begun: 1, text: '3d', dash: '283', state: 'excellent' },
    { left: 30, begun: 42, text: '30h', dash: '176', state: 'okay' },
    { left: 5, begun: 5, text: '5h', dash: '141', state: 'caution' },
    { left: 91 / 60, begun: 0, text: '1h', dash: '283', state: 'danger' },
    { left: 0.5, begun: 0.5, text: '30m', dash: '141', state: 'danger' },
    { left: -1, begun: 3, text: '0s', dash: '0', state: 'danger' },
    { left: 1, begun: -2, text: '60m', dash: '283', state: 'danger' },
  ])('shows $text when $left hours are left of $begun more', async ({ left, begun, ...expected }) => {
    const { shown } = await count({ left, begun });
    expect(await shown()).toEqual(expected);
  });

  it('expires once, with a clock that stands still too', async () => {
    const { shown, expired } = await count({ left: 50 / 3600 });
    expect(await shown(49)).toMatchObject({ text: '1s' });
    expect(expired).not.toHaveBeenCalled();
    await shown(1);
    await shown(5);
    expect(expired).toHaveBeenCalledTimes(1);
  });

  it('catches up after the phone slept', async () => {
    const { shown, clock } = await count({ left: 10 });
    await shown();
    clock.now += 4 * hour;
    // One second is counted but the clock is four hours on; the later of the two wins, so 10 hours
    // become 6.
    expect(await shown(1)).toMatchObject({ text: '6h' });
  });

  it('keeps the deadline when none is given any more', async () => {
    const { shown, expireDate } = await count({ left: 30 });
    await shown();
    expireDate.set(null);
    expect(await shown()).toMatchObject({ text: '30h' });
  });
});
