/// <reference types="google.maps" />
import { Observable, merge } from 'rxjs';
import type { MapPoint } from './map-point';
import type { MapSettings, MapView } from './map-view';

type Source = google.maps.Map | google.maps.Marker;

const circleStyle = {
  strokeColor: '#FF0000',
  strokeOpacity: 0.8,
  strokeWeight: 2,
  fillColor: '#FF0000',
  fillOpacity: 0.35,
};

export class GoogleMap implements MapView {
  private readonly map: google.maps.Map;
  private readonly marker: google.maps.Marker;
  private circle?: google.maps.Circle;

  constructor(element: HTMLElement, { center, zoom, title, icon, google: options }: MapSettings) {
    this.map = new google.maps.Map(element, { mapTypeId: google.maps.MapTypeId.ROADMAP, ...options, center, zoom });
    this.marker = new google.maps.Marker({ map: this.map, position: center, title, icon });
  }

  get center(): MapPoint {
    return this.map.getCenter()!.toJSON();
  }

  get zoom(): number {
    return this.map.getZoom() ?? 1;
  }

  /** Also draws anew, for a map whose place on the screen came later than the map. */
  show(center: MapPoint, zoom = this.zoom): void {
    google.maps.event.trigger(this.map, 'resize');
    this.map.setCenter(center);
    this.map.setZoom(zoom);
  }

  mark(point: MapPoint): void {
    this.marker.setPosition(point);
  }

  encircle(center: MapPoint, kilometres: number): void {
    this.circle ??= new google.maps.Circle({ map: this.map, ...circleStyle });
    this.circle.setCenter(center);
    this.circle.setRadius(kilometres * 1000);
  }

  letMove(isMovable: boolean): void {
    this.map.setOptions({ gestureHandling: isMovable ? 'greedy' : 'cooperative' });
    this.marker.setDraggable(isMovable);
  }

  readonly press$ = new Observable<MapPoint>((subscriber) =>
    merge(
      this.events(this.map, 'click'),
      this.events(this.marker, 'click'),
      this.events(this.marker, 'dragend'),
    ).subscribe((event) => subscriber.next((event?.latLng ?? this.marker.getPosition())!.toJSON())),
  );
  readonly drag$ = new Observable<void>((subscriber) =>
    this.events(this.map, 'drag').subscribe(() => subscriber.next()),
  );
  readonly dragEnd$ = new Observable<void>((subscriber) =>
    this.events(this.map, 'dragend').subscribe(() => subscriber.next()),
  );

  private events(source: Source, name: string): Observable<google.maps.MapMouseEvent | undefined> {
    return new Observable((subscriber) => {
      const listener = source.addListener(name, (event?: google.maps.MapMouseEvent) => subscriber.next(event));
      return () => listener.remove();
    });
  }
}
