import {
  afterRenderEffect,
  booleanAttribute,
  Component,
  DestroyRef,
  ElementRef,
  inject,
  input,
  model,
} from '@angular/core';

/** They fill the first screen. */
export const firstRows = 8;

/**
 * Below a long list, of which it has the screen build more before anybody comes to the end:
 * `shown = signal(firstRows)`, `@for (row of rows().slice(0, shown()); …)`, then `<brx-list-end [(shown)]="shown" [of]="rows().length" />`.
 * `upwards` it stands above a list that people read from its end.
 */
@Component({
  selector: 'brx-list-end',
  template: '<i></i><i class="far"></i>',
  styles: `
    :host {
      position: relative;
      display: block;
      height: 0;
    }

    /* It reaches up over the last rows, so it comes into view before them. */
    i {
      position: absolute;
      bottom: 0;
      width: 1px;
      height: 80rem;
      pointer-events: none;
    }

    /* Once the end is farther down than this, the last rows go: a long list costs time at every change. */
    .far {
      height: 320rem;
    }

    :host(.upwards) i {
      top: 0;
      bottom: auto;
    }
  `,
  host: { '[class.upwards]': 'upwards()' },
})
export class ListEnd {
  readonly shown = model.required<number>();
  readonly of = input.required<number>();
  /** So many rows are built at a time, which a slow phone does between two frames. */
  readonly step = input(6);
  readonly upwards = input(false, { transform: booleanAttribute });

  constructor() {
    const { children } = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    const observer = new IntersectionObserver((changes) => {
      const [near, far] = children;
      for (const { isIntersecting, boundingClientRect, target } of changes) {
        const shown = this.shown();
        const { top, bottom } = boundingClientRect;
        const isFar = !isIntersecting && (this.upwards() ? bottom < innerHeight / 2 : top > innerHeight / 2);
        if (target === near && isIntersecting && shown < this.of()) this.shown.set(shown + this.step());
        else if (target === far && isFar && shown > firstRows)
          this.shown.set(Math.max(shown - 4 * this.step(), firstRows));
      }
    });
    inject(DestroyRef).onDestroy(() => observer.disconnect());
    // It tells of changes only, and in a list that has grown or is another one the end may be as near as before.
    afterRenderEffect(() => {
      this.shown();
      this.of();
      for (const end of children) {
        observer.unobserve(end);
        observer.observe(end);
      }
    });
  }
}
