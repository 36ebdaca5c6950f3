import { Component, computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { catchError, debounceTime, distinctUntilChanged, EMPTY, filter, finalize, map, Subject, switchMap } from 'rxjs';
import { ErrorService } from '#core/errors/error-service';
import { Dropdown } from '#design-system/dropdown/dropdown';
import { FeedbackCard } from '#design-system/feedback-card/feedback-card';
import { Icon } from '#design-system/icon/icon';
import { Loader } from '#design-system/loader/loader';
import { PlaceSearch, toRow } from '#shared/places/place-search/place-search';
import { GeolocationCreationAddressButtons } from '../creation/geolocation-creation-address-buttons';
import type { GeolocationAddressDetail } from '../creation/geolocation-records';
import { GeolocationStepper } from '../creation/geolocation-stepper';
import { LocationCreationService } from '../creation/location-creation-service';
import { fixDetailBusAsNumber } from './fix-detail-bus-as-number';
import { GeolocationSearchControls, type PlaceOption } from './geolocation-search-controls';

/** First step of the address widget: the user types, and picks one of the places that fit. */
@Component({
  selector: 'brx-geolocation-creation-address-search',
  imports: [
    Dropdown,
    FeedbackCard,
    GeolocationCreationAddressButtons,
    Icon,
    Loader,
    PlaceSearch,
    ReactiveFormsModule,
    TranslatePipe,
  ],
  templateUrl: './geolocation-creation-address-search.html',
  styleUrl: './geolocation-creation-address-search.scss',
  providers: [GeolocationSearchControls],
})
export class GeolocationCreationAddressSearch {
  private readonly service = inject(LocationCreationService);
  private readonly stepper = inject(GeolocationStepper);
  private readonly controls = inject(GeolocationSearchControls);
  private readonly errorService = inject(ErrorService);
  private readonly searchTexts$ = new Subject<string>();

  readonly isMobileView = !!this.service.widgetConfig.mobileView;
  readonly searchControl = this.controls.googleSearchInputControl;
  private readonly typedText = signal('');
  private readonly answeredText = signal('');
  /** The address of the picked place is on its way. */
  protected readonly isReadingPlace = signal(false);
  readonly loading = computed(() => this.isReadingPlace() || this.typedText() !== this.answeredText());
  readonly options = signal<readonly PlaceOption[]>([]);
  readonly hasFoundNothing = signal(false);
  readonly errors = signal<readonly string[]>([]);

  constructor() {
    this.searchTexts$
      .pipe(
        debounceTime(200),
        distinctUntilChanged(),
        switchMap((text) =>
          this.service.getSuggestions(text).pipe(
            map((found) => ({ text, found })),
            catchError((error: unknown) => {
              this.answeredText.set(text);
              return this.explain(error);
            }),
          ),
        ),
        takeUntilDestroyed(),
      )
      .subscribe(({ text, found }) => {
        this.options.set(
          found.map(({ placeId, description }) => ({ placeId, label: description, ...toRow(description) })),
        );
        this.hasFoundNothing.set(!!text.trim() && !found.length);
        this.answeredText.set(text);
      });

    this.searchControl.valueChanges
      .pipe(
        filter((option) => option !== null),
        switchMap(({ placeId }) => {
          this.errors.set([]);
          this.isReadingPlace.set(true);
          return this.service.getLocationSuggestionDetails(placeId).pipe(
            catchError((error: unknown) => this.explain(error)),
            finalize(() => this.isReadingPlace.set(false)),
          );
        }),
        takeUntilDestroyed(),
      )
      .subscribe((detail) => this.take(fixDetailBusAsNumber(detail)));
  }

  search(text: string): void {
    this.errors.set([]);
    this.hasFoundNothing.set(false);
    this.typedText.set(text);
    this.searchTexts$.next(text);
  }

  onIonSearch(text: string): void {
    this.search(text);
  }

  selectOption(option: PlaceOption): void {
    this.searchControl.setValue(option);
    this.searchControl.markAsDirty();
  }

  onCancel(): void {
    this.stepper.cancel();
  }

  /** The places that were found stay, to be tried again. */
  private explain(error: unknown) {
    this.errors.set([this.errorService.getErrorMessage(error)]);
    return EMPTY;
  }

  private take(detail: GeolocationAddressDetail): void {
    const { googleSearchDetailControl } = this.controls;
    this.options.set([]);
    googleSearchDetailControl.setValue(detail);
    this.errors.set(Object.keys(googleSearchDetailControl.errors ?? {}));
    if (googleSearchDetailControl.valid) this.goNext(detail);
  }

  private goNext(detail: GeolocationAddressDetail): void {
    // Another place has a number, a box and a name of its own.
    this.service.clearFormResult();
    this.service.searchResultDetail = detail;
    this.stepper.validateCurrentStep(true);
    this.stepper.goNext();
  }
}
