import {
  booleanAttribute,
  Component,
  DestroyRef,
  effect,
  type ElementRef,
  inject,
  input,
  output,
  viewChild,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '#design-system/button/button';
import { Loader } from '#design-system/loader/loader';

/** Stands below a list that the server gives in pages, and asks for the next one before anybody comes to the end. */
@Component({
  selector: 'brx-day-end',
  imports: [Button, Loader, TranslatePipe],
  template: `
    <i #reach></i>
    @if (failed()) {
      <bxs-button class="outline" (click)="reached.emit()">{{ 'tk.tryagain' | translate }}</bxs-button>
    } @else {
      <bxs-loader />
    }
  `,
  styles: `
    :host {
      position: relative;
      display: grid;
      place-items: center;
      min-height: var(--touch);
    }

    /* It reaches up over the last cards, so it comes into view before them. */
    i {
      position: absolute;
      bottom: 0;
      width: 1px;
      height: 60rem;
      pointer-events: none;
    }
  `,
})
export class DayEnd {
  /** The list so far. With a longer one it looks again whether the end is near. */
  readonly after = input.required<unknown>();
  readonly failed = input(false, { transform: booleanAttribute });
  readonly reached = output();

  private readonly reach = viewChild.required<ElementRef<HTMLElement>>('reach');

  constructor() {
    const observer = new IntersectionObserver((changes) => {
      if (changes.at(-1)!.isIntersecting) this.reached.emit();
    });
    effect(() => {
      this.after();
      const reach = this.reach().nativeElement;
      observer.unobserve(reach);
      observer.observe(reach);
    });
    inject(DestroyRef).onDestroy(() => observer.disconnect());
  }
}
