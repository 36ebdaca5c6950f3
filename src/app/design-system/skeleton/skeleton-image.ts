import { booleanAttribute, Component, input, signal } from '@angular/core';
import type { OnInit } from '@angular/core';

/** Stands in for a picture or block that is still loading. It keeps the size that it was first shown with. */
@Component({
  selector: 'bxs-skeleton-image',
  template: `<div aria-busy="true" aria-hidden="true" [style]="look()"></div>`,
  styles: `
    @use 'skeleton/shimmer';

    :host {
      display: contents;
    }

    div {
      @include shimmer.shimmer;
    }
  `,
})
export class SkeletonImage implements OnInit {
  readonly size = input('32px');
  readonly borderRadius = input('50%');
  readonly hasCustomSize = input(false, { transform: booleanAttribute });
  readonly width = input<string>();
  readonly height = input<string>();

  protected readonly look = signal<Record<string, string | undefined>>({});

  ngOnInit(): void {
    const isCustom = this.hasCustomSize();
    this.look.set({
      width: isCustom ? this.width() : this.size(),
      height: isCustom ? this.height() : this.size(),
      'border-radius': this.borderRadius(),
    });
  }
}
