import { computed, DestroyRef, inject, Injectable, signal } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { catchError, finalize, map, of, startWith } from 'rxjs';
import { Trouble } from '#core/errors/trouble';
import { Refusal } from '#core/transport/refusal';
import type { Coordinates } from '#shared/places/maps/map-point';
import { toAddressQuestion } from '../creation/geolocation-records';
import { GeolocationStepper } from '../creation/geolocation-stepper';
import { LocationCreationService } from '../creation/location-creation-service';
import { GeolocationAddressControls } from './geolocation-address-controls';

type MaybePlaced = Readonly<Record<keyof Coordinates, number | null>>;

/** Places that the map doesn't know come without coordinates or with zeros. */
const isPlaced = (place: MaybePlaced | null): place is Coordinates => !!place?.latitude && !!place.longitude;

/** Moves on from the address form: only with a place on the map, which a changed address first has to get. */
@Injectable()
export class GeolocationAddressFacade {
  private readonly service = inject(LocationCreationService);
  private readonly stepper = inject(GeolocationStepper);
  private readonly controls = inject(GeolocationAddressControls);
  private readonly form = this.controls.locationCreationForm;
  private readonly trouble = inject(Trouble);
  private readonly destroyed = inject(DestroyRef);

  readonly resolvingLocation = signal(false);
  readonly cannotResolveLocation = signal(false);
  private readonly isInvalid = toSignal(
    this.form.statusChanges.pipe(
      startWith(undefined),
      map(() => this.form.invalid),
    ),
    { requireSync: true },
  );
  readonly nextButtonProperties = computed(() => ({
    loading: this.resolvingLocation(),
    disabled: this.isInvalid() || this.resolvingLocation() || this.cannotResolveLocation(),
  }));

  constructor() {
    this.form.valueChanges.pipe(takeUntilDestroyed()).subscribe(() => this.cannotResolveLocation.set(false));
  }

  goNext(): void {
    if (this.form.invalid) return;
    const { value, isAddressChanged } = this.controls;
    if (!isAddressChanged && isPlaced(value)) return this.continueWithCoordinates(value);

    this.resolvingLocation.set(true);
    let failure: unknown;
    this.service
      .getCoordinates(toAddressQuestion(value))
      .pipe(
        catchError((error: unknown) => {
          failure = error;
          return of(null);
        }),
        finalize(() => this.resolvingLocation.set(false)),
        takeUntilDestroyed(this.destroyed),
      )
      .subscribe((found) => {
        const known = this.form.controls.zipCode.dirty ? null : value;
        const place = [found, known].find(isPlaced);
        if (place) this.continueWithCoordinates(place);
        else if (failure && !(failure instanceof Refusal)) void this.trouble.tell(failure);
        else this.cannotResolveLocation.set(true);
      });
  }

  private continueWithCoordinates({ latitude, longitude }: Coordinates): void {
    this.service.coordinates = { latitude, longitude };
    this.service.locationCreationFormResult = { ...this.controls.value, latitude, longitude };
    this.service.clearSearchResult();
    this.stepper.validateCurrentStep(true);
    this.stepper.goNext();
  }
}
