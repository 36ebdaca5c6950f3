import { afterRenderEffect, Component, type ElementRef, input, signal, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { showLocationMap } from './location-map';

/** A map of one place, which is fetched only when somebody wants to see it. The position is in radians. */
@Component({
  selector: 'brx-show-map',
  imports: [Button, Icon, TranslatePipe],
  template: `
    @if (showMap()) {
      <div #map></div>
    } @else {
      <bxs-button class="text-only no-padding" (click)="showMap.set(true)">
        <bxs-icon name="map" /> {{ 'jobdetail.showmap' | translate }}
      </bxs-button>
    }
  `,
  styles: `
    div {
      height: 240px;
      overflow: hidden;
      border-radius: var(--radius-m);
    }
  `,
})
export class ShowMap {
  readonly latitude = input.required<number>();
  readonly longitude = input.required<number>();
  readonly name = input.required<string>();

  readonly showMap = signal(false);
  private readonly map = viewChild<ElementRef<HTMLElement>>('map');

  constructor() {
    afterRenderEffect(() => {
      const element = this.map()?.nativeElement;
      if (element) showLocationMap(element, this.latitude(), this.longitude(), this.name());
    });
  }
}
