import { NgTemplateOutlet } from '@angular/common';
import {
  booleanAttribute,
  Component,
  computed,
  inject,
  input,
  linkedSignal,
  numberAttribute,
  output,
  signal,
} from '@angular/core';
import type { OnInit } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { formatNumber } from '#core/common/values/number-texts';
import { Icon } from '../icon/icon';
import { StarSize } from './star-size';

const mostStars = 10;

/** A score in stars, to read or to give. */
@Component({
  selector: 'tbx-star-rating',
  imports: [Icon, NgTemplateOutlet, TranslatePipe],
  templateUrl: './star-rating.html',
  styleUrl: './star-rating.scss',
  host: { '[class]': 'fixedSize()', '[class.disabled]': 'disabled()', '[class.open]': '!readonly()' },
})
export class StarRating implements OnInit {
  private readonly language = inject(TranslateService).currentLang;

  readonly nrOfStars = input(5, { transform: numberAttribute });
  readonly readonly = input(true, { transform: booleanAttribute });
  readonly rating = input(0, { transform: (value: unknown) => numberAttribute(value, 0) });
  readonly size = input<StarSize>(StarSize.Medium);
  readonly disabled = input(false, { transform: booleanAttribute });

  readonly ratingChanged = output<number>();

  /** The number of stars and their size stay as first shown. */
  private readonly count = signal(0);
  protected readonly fixedSize = signal<StarSize>(StarSize.Medium);

  protected readonly score = linkedSignal(() => this.rating());
  /** "4,6" in most languages. */
  protected readonly written = computed(() => formatNumber(this.score(), 1, this.language()));
  /** Only the first score shows its half star: a later one counts full stars. */
  private readonly halfStar = signal<{ rating: number; position: number } | undefined>(undefined);

  protected readonly stars = computed(() => {
    const score = this.score();
    const half = this.halfStar();
    return Array.from({ length: this.count() }, (_, index) => ({
      position: index + 1,
      selected: index + 1 <= score,
      halfstar: half?.rating === score && half.position === index + 1,
    }));
  });

  ngOnInit(): void {
    this.count.set(Math.min(this.nrOfStars(), mostStars));
    this.fixedSize.set(this.size());
    const rating = this.rating();
    if (this.readonly() && !Number.isInteger(rating)) this.halfStar.set({ rating, position: Math.ceil(rating) });
  }

  protected give(score: number): void {
    this.score.set(score);
    this.ratingChanged.emit(score);
  }
}
