import { Directive, ElementRef, inject, output } from '@angular/core';

const tremble = 8;
const farEnough = 48;

/** Tells of a sideways swipe: 1 to the left, onward, and -1 to the right, back. The element follows the finger. */
@Directive({ selector: '[bxsSwipe]', host: { style: 'touch-action: pan-y' } })
export class Swipe {
  readonly bxsSwipe = output<1 | -1>();

  /** Listens by itself: a moving finger must not have the whole screen checked at every step. */
  constructor() {
    const element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    let start: PointerEvent | undefined;
    let way = 0;

    const follow = (distance: number) => {
      way = distance;
      element.style.transform = way ? `translateX(${way}px)` : '';
    };
    const letGo = () => {
      start = undefined;
      follow(0);
    };

    element.addEventListener('pointerdown', (touch) => {
      if (touch.isPrimary && touch.pointerType !== 'mouse') start = touch;
    });
    element.addEventListener('pointermove', ({ clientX, clientY }) => {
      if (!start) return;
      const aside = clientX - start.clientX;
      if (way || Math.abs(aside) > Math.max(tremble, Math.abs(clientY - start.clientY))) follow(aside);
    });
    // Else the browser takes a swipe for a scroll that goes on, and the next tap for its end.
    const keepFromScrolling = (move: TouchEvent) => way && move.cancelable && move.preventDefault();
    element.addEventListener('touchmove', keepFromScrolling, { passive: false });
    element.addEventListener('pointercancel', letGo);
    element.addEventListener('pointerup', () => {
      const swiped = way;
      letGo();
      if (Math.abs(swiped) >= farEnough) this.bxsSwipe.emit(swiped < 0 ? 1 : -1);
    });
  }
}
