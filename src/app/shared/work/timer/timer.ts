import { Component, computed, DestroyRef, inject, input, signal } from '@angular/core';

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
    @if (icon() === 'Y') {
      <img alt="" src="assets/images/icon-clock.svg" />
    }
    <span role="timer">{{ time() }}</span>
  `,
  styleUrl: './timer.scss',
})
export class TimerComponent {
  readonly type = input<TimerType>('countup');
  readonly icon = input<'Y' | 'N'>('N');
  readonly initial = input<number | string>(0);

  private readonly started = Date.now();
  private readonly elapsed = signal(0);
  readonly time = computed(() => {
    const base = Math.trunc(Number(this.initial())) * 1000;
    const passed = { countup: this.elapsed(), countdown: -this.elapsed(), donotcount: 0 }[this.type()];
    return convertTime(Math.max(base + passed, 0));
  });

  constructor() {
    const ticking = setInterval(() => this.elapsed.set(Date.now() - this.started), 1000);
    inject(DestroyRef).onDestroy(() => clearInterval(ticking));
  }
}
