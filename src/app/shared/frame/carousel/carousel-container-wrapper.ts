import {
  type AfterViewInit,
  booleanAttribute,
  Component,
  CUSTOM_ELEMENTS_SCHEMA,
  type ElementRef,
  input,
  output,
  viewChild,
} from '@angular/core';
import type { SwiperContainer } from 'swiper/element';

/** A row of slides that a finger moves. The slides are `brx-carousel-slide-wrapper`s. */
@Component({
  selector: 'brx-carousel-container-wrapper',
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    <swiper-container
      #container
      [class]="cssClasses()"
      [attr.auto-height]="autoHeight()"
      [attr.observe-parents]="observeParents()"
      [attr.observer]="observer()"
      [attr.pagination]="pagination() || null"
      (swiperslidechange)="onSlideChange.emit($event)"
    >
      <ng-content />
    </swiper-container>
  `,
  styles: `
    :host {
      display: block;
    }

    swiper-container {
      --swiper-pagination-color: var(--ink);
      --swiper-pagination-bullet-inactive-color: var(--ink);

      height: var(--carousel-container-wrapper-height);
    }
  `,
})
export class CarouselContainerWrapper implements AfterViewInit {
  readonly autoHeight = input(false, { transform: booleanAttribute });
  readonly cssClasses = input('');
  readonly observeParents = input(false, { transform: booleanAttribute });
  readonly observer = input(false, { transform: booleanAttribute });
  readonly pagination = input(false, { transform: booleanAttribute });
  readonly carouselReference = output<SwiperContainer>();
  readonly onSlideChange = output<Event>();

  private readonly container = viewChild.required<ElementRef<SwiperContainer>>('container');

  async ngAfterViewInit(): Promise<void> {
    const { register } = await import('swiper/element/bundle');
    register();
    this.carouselReference.emit(this.container().nativeElement);
  }
}
