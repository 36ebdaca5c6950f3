import type { ElementRef } from '@angular/core';
import { afterRenderEffect, Component, computed, inject, output, untracked, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Icon } from '../../../design-system/icon/icon';
import type { VacanciesCandidateGroupedVacancy, VacancyShareData } from '../cards/vacancies-candidate-vacancy';
import { VacanciesCandidateCarouselFacadeService } from '../facades/vacancies-candidate-carousel-facade-service';
import { VacanciesCandidateNoVacancies } from '../no-vacancies/vacancies-candidate-no-vacancies';
import { VacanciesCandidateCarouselGroupedItem } from './vacancies-candidate-carousel-grouped-item';
import { VacanciesCandidateCarouselItem } from './vacancies-candidate-carousel-item';

/** So many cards stand ready on either side of the one on show. */
const neighbours = 2;
/** More dots than these say nothing: a number does. */
const mostDots = 8;

/** The invites one by one. A finger moves them, as do the arrows below. */
@Component({
  selector: 'brx-vacancies-candidate-carousel',
  imports: [
    Icon,
    TranslatePipe,
    VacanciesCandidateCarouselGroupedItem,
    VacanciesCandidateCarouselItem,
    VacanciesCandidateNoVacancies,
  ],
  templateUrl: './vacancies-candidate-carousel.html',
  styleUrl: './vacancies-candidate-carousel.scss',
})
export class VacanciesCandidateCarousel {
  protected readonly facade = inject(VacanciesCandidateCarouselFacadeService);

  readonly onFollowCustomer = output<number>();
  readonly onUnFollowCustomer = output<number>();
  readonly onShareInvite = output<VacancyShareData>();
  readonly onNotInterested = output<VacanciesCandidateGroupedVacancy>();

  private readonly slides = viewChild<ElementRef<HTMLElement>>('slides');

  protected readonly vacancies = this.facade.carouselVacancies$;
  protected readonly shown = computed(() =>
    Math.min(this.facade.carouselState$()?.selectedSlideIndex ?? 0, this.vacancies().length - 1),
  );
  protected readonly hasDots = computed(() => this.vacancies().length <= mostDots);

  constructor() {
    const isForgotten = computed(() => !this.facade.carouselState$());
    // Where the candidate was before, without a journey there.
    afterRenderEffect(() => {
      const slides = this.slides()?.nativeElement;
      if (slides) slides.scrollLeft = untracked(this.shown) * widthOfSlide(slides);
    });
    afterRenderEffect(() => {
      if (isForgotten()) this.slides()?.nativeElement.scrollTo({ left: 0 });
    });
    // By itself: a moving finger must not have the whole screen checked at every step.
    afterRenderEffect((onCleanup) => {
      const slides = this.slides()?.nativeElement;
      const follow = () => slides && this.emitSlideChanged(slides);
      slides?.addEventListener('scroll', follow, { passive: true });
      onCleanup(() => slides?.removeEventListener('scroll', follow));
    });
  }

  protected isNear(index: number): boolean {
    return Math.abs(index - this.shown()) <= neighbours;
  }

  protected emitSlideChanged(slides: HTMLElement): void {
    const index = Math.round(slides.scrollLeft / widthOfSlide(slides));
    if (index !== this.shown()) this.facade.storeSlideIndex(index);
  }

  protected turn(slides: HTMLElement, steps: number): void {
    slides.scrollTo({ left: (this.shown() + steps) * widthOfSlide(slides), behavior: 'smooth' });
  }

  protected notInterested(vacancy: VacanciesCandidateGroupedVacancy): void {
    this.onNotInterested.emit(vacancy);
  }
}

/** With the gap to the next. */
function widthOfSlide({ children: [first, second] }: HTMLElement): number {
  return second ? (second as HTMLElement).offsetLeft - (first as HTMLElement).offsetLeft : 1;
}
