import type { ElementRef } from '@angular/core';
import { afterRenderEffect, Component, computed, inject, linkedSignal, output, signal, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { wantsNoMotion } from '#core/common/app/wants-no-motion';
import { timeToSee } from '#core/feedback/time-to-see';
import { Icon } from '#design-system/icon/icon';
import { ColonPipe } from '#shared/formats/colon-pipe';
import type { VacanciesCandidateGroupedVacancy, VacancyShareData } from '../cards/vacancies-candidate-vacancy';
import { VacanciesCandidateCarouselFacadeService } from '../facades/vacancies-candidate-carousel-facade-service';
import { VacanciesCandidateNoVacancies } from '../no-vacancies/vacancies-candidate-no-vacancies';
import { VacanciesCandidateCarouselGroupedItem } from './vacancies-candidate-carousel-grouped-item';
import { VacanciesCandidateCarouselItem } from './vacancies-candidate-carousel-item';

/** So many cards stand ready on either side of the one on show. */
const neighbours = 2;
const built = 2 * neighbours + 1;
/** More dots than these say nothing: a number does. */
const mostDots = 8;

interface Place {
  readonly index: number;
  /** Of the first invite of the card. */
  readonly id?: number;
}
interface Previous {
  readonly source: { readonly vacancies: readonly VacanciesCandidateGroupedVacancy[] };
  readonly value: Place;
}

/** The invites one by one. A finger moves them, as do the arrows below. */
@Component({
  selector: 'brx-vacancies-candidate-carousel',
  imports: [
    ColonPipe,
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
  /** When the list changes, the candidate stays with the card that they read, wherever it stands now. */
  private readonly place = linkedSignal({
    source: () => ({ vacancies: this.vacancies(), asked: this.facade.carouselState$()?.selectedSlideIndex ?? 0 }),
    computation: ({ vacancies, asked }, before?: Previous): Place => {
      const isSameList = before?.source.vacancies === vacancies;
      const known = isSameList ? -1 : vacancies.findIndex(({ invites }) => invites[0].id === before?.value.id);
      const index = known > -1 ? known : Math.min(asked, vacancies.length - 1);
      return { index, id: vacancies[index]?.invites[0].id };
    },
  });
  protected readonly shown = computed(() => this.place().index);
  /** Follows the card on show a frame later, which leaves each frame half of the work. */
  private readonly middle = signal(0);
  /**
   * Only these are built, each in its column. Turning on changes the words of the one that was left behind: a new card
   * would take longer than a slow phone has between two frames.
   */
  protected readonly near = computed(() => {
    const isClose = Math.abs(this.middle() - this.shown()) <= 1;
    const middle = isClose ? this.middle() : this.shown();
    const first = Math.max(0, Math.min(middle - neighbours, this.vacancies().length - built));
    return this.vacancies()
      .slice(first, first + built)
      .map((vacancy, position) => ({ vacancy, index: first + position, place: (first + position) % built }))
      .sort((one, other) => one.place - other.place);
  });
  protected readonly hasDots = computed(() => this.vacancies().length <= mostDots);

  /** From one card to the next, in pixels. Nothing while the screen is out of sight. */
  private step = 0;
  /** Where the finger, or what stands in for it, has left the cards. */
  private position = 0;

  /** The next card takes the place of a declined one, under the same button. */
  private isNextUnseen = false;

  constructor() {
    afterRenderEffect((onCleanup) => {
      const slides = this.slides()?.nativeElement;
      if (!slides) return;
      const measure = new ResizeObserver(() => {
        const width = slides.firstElementChild?.clientWidth;
        const step = width ? width + parseFloat(getComputedStyle(slides).columnGap) : 0;
        if (step === this.step) return;
        this.step = step;
        this.moveTo(slides, this.shown());
      });
      measure.observe(slides);
      // By itself: a moving finger must not have the whole screen checked at every step.
      const follow = () => this.emitSlideChanged(slides);
      slides.addEventListener('scroll', follow, { passive: true });
      onCleanup(() => {
        measure.disconnect();
        slides.removeEventListener('scroll', follow);
        this.step = 0;
      });
    });
    afterRenderEffect(() => {
      const slides = this.slides()?.nativeElement;
      const index = this.shown();
      if (slides && index !== this.position) this.moveTo(slides, index);
      requestAnimationFrame(() => this.middle.set(index));
    });
  }

  private moveTo(slides: HTMLElement, index: number): void {
    this.position = index;
    slides.scrollLeft = index * this.step;
  }

  protected emitSlideChanged(slides: HTMLElement): void {
    if (!this.step) return;
    this.position = Math.round(slides.scrollLeft / this.step);
    const stored = this.facade.carouselState$()?.selectedSlideIndex ?? 0;
    if (this.position !== stored) this.facade.storeSlideIndex(this.position);
  }

  protected turn(slides: HTMLElement, steps: number): void {
    slides.scrollTo({ left: (this.shown() + steps) * this.step, behavior: wantsNoMotion() ? 'auto' : 'smooth' });
  }

  protected async notInterested(vacancy: VacanciesCandidateGroupedVacancy): Promise<void> {
    if (this.isNextUnseen) return;
    this.isNextUnseen = true;
    this.onNotInterested.emit(vacancy);
    await timeToSee();
    this.isNextUnseen = false;
  }
}
