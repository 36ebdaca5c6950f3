import { Component, DestroyRef, effect, ElementRef, inject, input, signal, ViewEncapsulation } from '@angular/core';
import type { AnimationItem } from 'lottie-web';
import { wantsNoMotion } from '#core/common/app/wants-no-motion';
import type { AnimationOptions } from './animation-options';

/**
 * Plays a drawing in the colours of the brand. The player is loaded when somebody sees the first drawing: screens
 * build what they may never show. People who want no motion see its first picture.
 */
@Component({
  selector: 'bxs-animation',
  template: '',
  styleUrl: './vector-animation.scss',
  // The player makes the shapes, so they carry no mark of this component.
  encapsulation: ViewEncapsulation.None,
  host: { 'aria-hidden': 'true' },
})
export class VectorAnimation {
  readonly options = input.required<AnimationOptions>();

  private readonly container = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  private readonly isSeen = signal(false);

  constructor() {
    const observer = new IntersectionObserver((changes) => {
      if (changes.some(({ isIntersecting }) => isIntersecting)) this.isSeen.set(true);
    });
    observer.observe(this.container);
    inject(DestroyRef).onDestroy(() => observer.disconnect());
    effect((onCleanup) => {
      if (!this.isSeen()) return;
      const playing = this.play(this.options());
      onCleanup(async () => (await playing).destroy());
    });
  }

  private async play({ autoplay, ...options }: AnimationOptions): Promise<AnimationItem> {
    const { default: player } = await import('lottie-web/build/player/lottie_light');
    return player.loadAnimation({
      ...options,
      container: this.container,
      renderer: 'svg',
      autoplay: autoplay && !wantsNoMotion(),
    });
  }
}
