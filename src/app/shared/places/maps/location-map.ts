import { locationMapStyles } from './location-map-styles';
import { toMapPoint } from './map-point';
import { openMap } from './open-map';

/** Draws a small, quiet map with one marker into an element of a screen. The position is in radians. */
export function showLocationMap(element: HTMLElement, latitude: number, longitude: number, title: string): void {
  const center = toMapPoint({ latitude, longitude });
  const icon = 'assets/images/icon-location-brx.svg';
  void openMap(element, { center, zoom: 15, title, icon, google: { styles: locationMapStyles } }).then((map) =>
    // The element may get its size only after this.
    setTimeout(() => map.show(center)),
  );
}
