import {
  afterNextRender,
  Component,
  DestroyRef,
  type ElementRef,
  inject,
  input,
  output,
  signal,
  viewChild,
} from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { filter, throttleTime } from 'rxjs';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { TbxButton } from '#design-system/button/tbx-button';
import { Icon } from '#design-system/icon/icon';
import {
  type Coordinates,
  type MapPoint,
  movePoint,
  pointUnder,
  toCoordinates,
  toMapPoint,
} from '#shared/places/maps/map-point';
import type { MapView } from '#shared/places/maps/map-view';
import { openMap } from '#shared/places/maps/open-map';
import { LocationCreationService } from '../creation/location-creation-service';

const arrows: Readonly<Record<string, readonly [right: number, down: number]>> = {
  ArrowLeft: [-1, 0],
  ArrowRight: [1, 0],
  ArrowUp: [0, -1],
  ArrowDown: [0, 1],
};

/**
 * A map whose marker the user can move: it follows the pointer, or on a phone stays in the middle while the map
 * moves below it. What the map shows is what it has reported.
 */
@Component({
  selector: 'brx-geolocation-creation-google-map',
  imports: [Icon, TbxButton, TranslatePipe],
  template: `
    <div
      #map
      class="map"
      role="application"
      [attr.aria-label]="'tk.geolocationWidget.map.label' | translate"
      [attr.tabindex]="isInEditLocationMode() ? 0 : null"
      (keydown)="press($event)"
      (pointermove)="follow($event)"
      (pointerleave)="stopFollowing()"
    ></div>
    <tbx-button id="button-drag-marker" class="button-outline" (pointerdown)="toggleEditLocationMode()">
      <bxs-icon name="pencil" />
      {{
        (isInEditLocationMode() ? 'tk.geolocationWidget.map.cancelMove' : 'tk.geolocationWidget.map.startMove')
          | translate
      }}
    </tbx-button>
    @if (isInEditLocationMode()) {
      <p class="hint" role="status">
        {{ (isMobileView ? 'tk.geolocationWidget.map.hintTouch' : 'tk.geolocationWidget.map.hint') | translate }}
      </p>
    }
  `,
  styleUrl: './geolocation-creation-google-map.scss',
})
export class GeolocationCreationGoogleMap {
  readonly centerLocation = input.required<Coordinates>();
  readonly markerLocationChange = output<Coordinates>();
  readonly isInEditLocationMode = signal(false);
  readonly isMobileView = !!inject(LocationCreationService).widgetConfig.mobileView;

  private readonly title = inject(AppTranslateService).translate('tk.geolocationWidget.map.label');
  private readonly destroyed = inject(DestroyRef);
  private readonly element = viewChild.required<ElementRef<HTMLElement>>('map');
  private view?: MapView;
  /** Where the marker stands for those who listen, and where it stood before it was moved. */
  private marked: MapPoint = { lat: 0, lng: 0 };
  private before = this.marked;

  constructor() {
    afterNextRender(() => void this.create());
  }

  private async create(): Promise<void> {
    const center = (this.marked = toMapPoint(this.centerLocation()));
    const view = await openMap(this.element().nativeElement, {
      center,
      zoom: 16,
      title: this.title,
      google: {
        gestureHandling: 'cooperative',
        zoomControl: false,
        mapTypeControl: true,
        scaleControl: true,
        streetViewControl: false,
        rotateControl: false,
        fullscreenControl: false,
      },
    });
    if (this.destroyed.destroyed) return;
    this.view = view;
    const whileEditing = <T>() => filter<T>(() => this.isInEditLocationMode());
    const untilGone = <T>() => takeUntilDestroyed<T>(this.destroyed);
    view.press$.pipe(whileEditing(), untilGone()).subscribe((point) => this.drop(point));
    if (!this.isMobileView) return;
    view.drag$.pipe(whileEditing(), throttleTime(1), untilGone()).subscribe(() => view.mark(view.center));
    view.dragEnd$.pipe(whileEditing(), untilGone()).subscribe(() => this.settle(view.center));
  }

  toggleEditLocationMode(): void {
    if (!this.view) return;
    if (this.isInEditLocationMode()) return this.resetMarkerPosition();
    this.before = this.marked;
    if (this.isMobileView) this.settle(this.view.center);
    this.edit(true);
    setTimeout(() => this.element().nativeElement.focus());
  }

  resetMarkerPosition(): void {
    this.settle(this.before);
    this.edit(false);
  }

  protected follow(pointer: PointerEvent): void {
    if (!this.view || !this.isInEditLocationMode() || this.isMobileView) return;
    this.view.mark(pointUnder(pointer, this.element().nativeElement, this.view));
  }

  protected stopFollowing(): void {
    this.view?.mark(this.marked);
  }

  /** The arrow keys move the marker, Enter leaves it there, Escape puts it back. */
  protected press(press: KeyboardEvent): void {
    if (!this.view || !this.isInEditLocationMode()) return;
    const arrow = arrows[press.key];
    if (arrow) {
      const [right, down] = arrow.map((step) => step * (press.shiftKey ? 50 : 10));
      this.settle(movePoint(this.marked, right, down, this.view.zoom));
    } else if (press.key === 'Enter') this.drop(this.marked);
    else if (press.key === 'Escape') this.resetMarkerPosition();
    else return;
    press.preventDefault();
    press.stopPropagation();
  }

  private drop(point: MapPoint): void {
    this.settle(point);
    this.edit(false);
  }

  private settle(point: MapPoint): void {
    this.view?.mark(point);
    if (point === this.marked) return;
    this.marked = point;
    this.markerLocationChange.emit(toCoordinates(point));
  }

  private edit(isEditing: boolean): void {
    this.isInEditLocationMode.set(isEditing);
    this.view?.letMove(isEditing);
  }
}
