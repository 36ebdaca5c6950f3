import {
  type AfterViewInit,
  Component,
  CUSTOM_ELEMENTS_SCHEMA,
  ElementRef,
  inject,
  input,
  type OnDestroy,
  output,
  viewChild,
} from '@angular/core';

/** One slide. The carousel knows only its own children, so the slide leaves its wrapper and takes its place. */
@Component({
  selector: 'brx-carousel-slide-wrapper',
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `<swiper-slide #slide [class]="cssClasses()"><ng-content /></swiper-slide>`,
  styleUrl: './carousel-slide-wrapper.scss',
})
export class CarouselSlideWrapper implements AfterViewInit, OnDestroy {
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly slide = viewChild.required<ElementRef<HTMLElement>>('slide');
  readonly cssClasses = input('');
  readonly carouselSlideInitialised = output<HTMLElement>();

  ngAfterViewInit(): void {
    const slide = this.slide().nativeElement;
    if (this.host.parentElement) this.host.replaceWith(slide);
    this.carouselSlideInitialised.emit(slide);
  }

  ngOnDestroy(): void {
    this.slide().nativeElement.remove();
  }
}
