import type { Observable } from 'rxjs';
import type { MapPoint } from './map-point';

export interface MapSettings {
  readonly center: MapPoint;
  readonly zoom: number;
  /** Of the marker, which starts in the middle. */
  readonly title: string;
  readonly icon?: string;
  /** How Google draws its map. */
  readonly google?: google.maps.MapOptions;
}

/** A map with one marker: Google's, or the drawing that stands in for it. */
export interface MapView {
  readonly center: MapPoint;
  readonly zoom: number;
  show(center: MapPoint, zoom?: number): void;
  mark(point: MapPoint): void;
  encircle(point: MapPoint, kilometres: number): void;
  /** While the person moves the marker, it can be dragged, and one finger moves the map. */
  letMove(isMovable: boolean): void;
  /** A click or tap, and where the dragged marker is let go. */
  readonly press$: Observable<MapPoint>;
  readonly drag$: Observable<void>;
  readonly dragEnd$: Observable<void>;
}
