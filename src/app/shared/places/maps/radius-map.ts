import { afterNextRender, Component, computed, effect, ElementRef, inject, input, signal } from '@angular/core';
import { toMapPoint, zoomForRadius } from './map-point';
import type { MapView } from './map-view';
import { openMap } from './open-map';

/** A place, and how far around it somebody wants to go. It follows each change of its inputs. */
@Component({ selector: 'brx-radius-map', template: '', styles: ':host { display: block; height: 300px; }' })
export class RadiusMap {
  /** In radians. */
  readonly latitude = input.required<number>();
  readonly longitude = input.required<number>();
  /** In kilometres. Without one there is no circle. */
  readonly radius = input<number>();
  readonly zoom = input<number>();
  readonly markerTitle = input('');
  readonly icon = input('assets/images/icon-marker-map.svg');

  private readonly view = signal<MapView | undefined>(undefined);
  private readonly center = computed(() => toMapPoint({ latitude: this.latitude(), longitude: this.longitude() }));
  private readonly shownZoom = computed(() => this.zoom() ?? zoomForRadius(this.radius() || 20));

  constructor() {
    const element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    afterNextRender(async () => {
      const settings = { center: this.center(), zoom: this.shownZoom(), title: this.markerTitle(), icon: this.icon() };
      const google = { gestureHandling: 'cooperative', mapTypeControl: false, streetViewControl: false };
      this.view.set(await openMap(element, { ...settings, google: { ...google, rotateControl: false } }));
    });
    effect(() => {
      const view = this.view();
      const radius = this.radius();
      view?.show(this.center(), this.shownZoom());
      view?.mark(this.center());
      if (radius) view?.encircle(this.center(), radius);
    });
  }
}
