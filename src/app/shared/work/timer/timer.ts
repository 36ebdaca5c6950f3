import { booleanAttribute, Component, computed, DestroyRef, inject, input, signal } from '@angular/core';

export type TimerType = 'countup' | 'countdown' | 'donotcount';

/** Milliseconds as "03:42:10". Whole days are left out. */
export function convertTime(milliseconds: number): string {
  const seconds = Math.floor(milliseconds / 1000) % 86_400;
  return [Math.floor(seconds / 3600), Math.floor((seconds % 3600) / 60), seconds % 60]
    .map((part) => String(part).padStart(2, '0'))
    .join(':');
}

/** A clock that runs on from `initial` seconds, or back to nothing. */
@Component({
  selector: 'brx-timer',
  template: `
    @if (icon()) {
      <img alt="" src="assets/images/icon-clock.svg" />
    }
    <span role="timer">{{ time() }}</span>
  `,
  styleUrl: './timer.scss',
})
export class TimerComponent {
  readonly type = input<TimerType>('countup');
  readonly icon = input(false, { transform: booleanAttribute });
  readonly initial = input<number | string>(0);

  private readonly now = signal(Date.now());
  /** A new `initial` holds already what has passed until then. */
  private readonly start = computed(() => ({
    base: Math.trunc(Number(this.initial())) * 1000,
    type: this.type(),
    at: Date.now(),
  }));
  readonly time = computed(() => {
    const { base, type, at } = this.start();
    const elapsed = Math.max(this.now() - at, 0);
    const passed = { countup: elapsed, countdown: -elapsed, donotcount: 0 }[type];
    return convertTime(Math.max(base + passed, 0));
  });

  constructor() {
    const ticking = setInterval(() => this.now.set(Date.now()), 1000);
    inject(DestroyRef).onDestroy(() => clearInterval(ticking));
  }
}
