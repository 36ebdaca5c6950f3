import { afterNextRender, Component, DestroyRef, ElementRef, inject, input, model } from '@angular/core';

/** They fill the first screen. */
export const firstRows = 8;
/** So many rows are built at a time, which a slow phone does between two frames. */
const step = 6;

/**
 * Below a long list, of which it has the screen build more before anybody comes to the end:
 * `shown = signal(firstRows)`, `@for (row of rows().slice(0, shown()); …)`, then `<brx-list-end [(shown)]="shown" [of]="rows().length" />`.
 */
@Component({
  selector: 'brx-list-end',
  template: '<i></i>',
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
  `,
})
export class ListEnd {
  readonly shown = model.required<number>();
  readonly of = input.required<number>();

  constructor() {
    const host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    const destroyed = inject(DestroyRef);
    afterNextRender(() => {
      const reach = host.firstElementChild!;
      const observer = new IntersectionObserver((changes) => {
        if (!changes.at(-1)!.isIntersecting || this.shown() >= this.of()) return;
        this.shown.update((shown) => shown + step);
        // It tells of changes only, and may still be in view.
        observer.unobserve(reach);
        observer.observe(reach);
      });
      observer.observe(reach);
      destroyed.onDestroy(() => observer.disconnect());
    });
  }
}
