import { booleanAttribute, Component, computed, inject, input, type OnInit, output, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { Country } from '#core/common/places/country';
import { StarRating } from '#design-system/star-rating/star-rating';
import { Textarea } from '#design-system/textarea/textarea';
import { NumberPickerComponent } from '#shared/forms/number-picker';
import {
  descriptionLength,
  FunctionRatingController,
  type FunctionRatingChange,
  type FunctionRatingValue,
} from './function-rating-controller';

/** From here on people have to say where they learned it. */
const goodRating = 4;

/** Candidates say how good they are at a function. */
@Component({
  selector: 'brx-candidate-function-rating',
  imports: [NumberPickerComponent, ReactiveFormsModule, StarRating, Textarea, TranslatePipe],
  templateUrl: './candidate-function-rating.html',
  styleUrl: './candidate-function-rating.scss',
})
export class CandidateFunctionRating implements OnInit {
  private readonly ctrl = inject(FunctionRatingController);

  /** Only what it starts with counts. */
  readonly initialRating = input.required<FunctionRatingValue>();
  readonly defaultRating = input(3);
  readonly emitRatingChangeOnInit = input(false, { transform: booleanAttribute });
  readonly ratingChange = output<FunctionRatingChange>();

  protected readonly length = descriptionLength;
  protected readonly stars = signal(0);
  protected readonly comment = new FormControl('', { nonNullable: true });
  protected readonly description = signal('');
  protected readonly name = signal('-');
  protected readonly experienceLabel = signal<string | undefined>(undefined);
  protected readonly canEditExperience = signal(true);
  protected readonly mostYears = signal(0);
  protected readonly years: { experience?: number } = {};

  protected readonly level = computed(() => `rating.what${this.stars()}`);
  protected readonly isDescriptionRequired = computed(() => this.stars() >= goodRating);
  protected readonly showsDescription = computed(() => this.isDescriptionRequired() || !!this.description());

  constructor() {
    this.comment.valueChanges.pipe(takeUntilDestroyed()).subscribe((description) => this.change({ description }));
  }

  ngOnInit(): void {
    const { functionId, rating, description = '', experience } = this.initialRating();
    const isKnown = rating >= 1 && rating <= 5;
    this.stars.set(isKnown ? rating : this.defaultRating());
    this.description.set(description);
    this.comment.setValue(description, { emitEvent: false });
    this.name.set(this.ctrl.getCandidateFunction(functionId)?.name || '-');

    const known = this.ctrl.getCandidateExperience(functionId);
    this.experienceLabel.set(known && `functionrating.experience.${known.type.toLowerCase()}`);
    this.canEditExperience.set(this.ctrl.candidate.country !== Country.Netherlands);
    this.mostYears.set(this.ctrl.getMaxYearsExperienceForCandidate());
    this.years.experience = known ? (experience ?? known.yearsOfExperience ?? 0) : experience;

    const isCompleted = !isKnown || this.years.experience !== experience;
    if (isCompleted || this.emitRatingChangeOnInit()) this.tell();
  }

  protected change({ rating, description, experience }: Partial<FunctionRatingValue>): void {
    if (rating !== undefined) this.stars.set(rating);
    if (description !== undefined) this.description.set(description);
    if (experience !== undefined) this.years.experience = experience;
    this.tell();
  }

  private tell(): void {
    const isRequired = this.isDescriptionRequired();
    const data: FunctionRatingValue = {
      functionId: this.initialRating().functionId,
      rating: this.stars(),
      description: isRequired ? this.description() : '',
      experience: this.years.experience,
    };
    this.ratingChange.emit({ isValid: this.ctrl.isCandidateRatingValid(data, isRequired), data });
  }
}
