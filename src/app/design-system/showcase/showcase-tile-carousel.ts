import type { ElementRef } from '@angular/core';
import { afterRenderEffect, Component, input, signal, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { ShowcaseTile } from './showcase-tile';
import type { ShowcaseTileConfig } from './showcase-tile-config';

/** Promotions one at a time: swipe, or tap a dot. */
@Component({
  selector: 'bxs-showcase-tile-carousel',
  imports: [ShowcaseTile, TranslatePipe],
  templateUrl: './showcase-tile-carousel.html',
  styleUrl: './showcase-tile-carousel.scss',
  host: {
    '(touchstart)': 'beginSwipe($event.changedTouches[0])',
    '(touchend)': 'endSwipe($event.changedTouches[0])',
    '(mousedown)': 'beginSwipe($event)',
    '(mouseup)': 'endSwipe($event)',
  },
})
export class ShowcaseTileCarousel {
  readonly carouselTiles = input<readonly ShowcaseTileConfig[]>([]);

  readonly activeIndex = signal(0);

  private readonly strip = viewChild.required<ElementRef<HTMLElement>>('strip');
  private swipeStart?: { x: number; y: number };

  constructor() {
    afterRenderEffect(() => {
      const strip = this.strip().nativeElement;
      strip.scrollTo?.({ left: this.activeIndex() * strip.clientWidth });
    });
  }

  protected goTo(index: number): void {
    this.activeIndex.set(Math.max(0, Math.min(index, this.carouselTiles().length - 1)));
  }

  protected beginSwipe({ clientX, clientY }: Touch | MouseEvent): void {
    this.swipeStart = { x: clientX, y: clientY };
  }

  protected endSwipe({ clientX, clientY }: Touch | MouseEvent): void {
    if (!this.swipeStart) return;
    const right = clientX - this.swipeStart.x;
    const down = clientY - this.swipeStart.y;
    this.swipeStart = undefined;
    if (Math.abs(right) > Math.abs(down)) this.goTo(this.activeIndex() - Math.sign(right));
  }
}
