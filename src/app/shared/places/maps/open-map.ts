import { outsideServices } from '#core/settings/build-settings';
import { DrawnMap } from './drawn-map';
import { GoogleMap } from './google-map';
import type { MapSettings, MapView } from './map-view';

let library: Promise<boolean> | undefined;

/** Google's map, or a drawn one where it can't be had. */
export async function openMap(element: HTMLElement, settings: MapSettings): Promise<MapView> {
  return (await hasGoogleMaps()) ? new GoogleMap(element, settings) : new DrawnMap(element, settings);
}

/** The library is heavy: it comes with the first map that somebody sees. */
function hasGoogleMaps(): Promise<boolean> {
  if ('google' in globalThis) return Promise.resolve(true);
  const { mapsKey } = outsideServices;
  if (!mapsKey) return Promise.resolve(false);
  library ??= new Promise((done) => {
    const script = document.createElement('script');
    Object.assign(globalThis, { onGoogleMaps: () => done(true) });
    script.src = `https://maps.googleapis.com/maps/api/js?key=${encodeURIComponent(mapsKey)}&callback=onGoogleMaps`;
    script.async = true;
    script.onerror = () => {
      library = undefined;
      done(false);
    };
    document.head.append(script);
  });
  return library;
}
