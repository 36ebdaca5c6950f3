import { type ComponentRef, Directive, inject, type Type } from '@angular/core';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import type { ActiveView } from './active-views';

/**
 * Tells a screen when it can't be drawn, from data that nobody has foreseen: it says so in its place. Otherwise it stays
 * white, and so does everything behind it.
 */
@Directive({ selector: 'ion-router-outlet' })
export class ScreenOutlet {
  constructor() {
    const outlet = inject(IonRouterOutlet);
    const activate = outlet.activateWith.bind(outlet);
    outlet.activateWith = (route, injector) => {
      outlet.activateWith = activate;
      const { outletContent: place } = outlet;
      const create = place.createComponent.bind(place);
      place.createComponent = <Screen>(component: Type<Screen>, options?: object) => {
        const screen: ComponentRef<Screen> = create(component, {
          ...options,
          onError: (error) => {
            const { failToDraw } = screen.instance as Partial<ActiveView>;
            if (!failToDraw) throw error;
            failToDraw.call(screen.instance, error);
          },
        });
        return screen;
      };
      activate(route, injector);
    };
  }
}
