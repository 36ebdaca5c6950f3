import { degToRad, radToDeg } from '#core/common/values/values';

/** A place in degrees, as maps count. */
export interface MapPoint {
  readonly lat: number;
  readonly lng: number;
}

/** A place in radians, as everywhere else. */
export interface Coordinates {
  readonly latitude: number;
  readonly longitude: number;
}

interface Pixel {
  readonly x: number;
  readonly y: number;
}

const metresAroundTheEarth = 40_075_017;
const worldSize = (zoom: number) => 256 * 2 ** zoom;

export const toMapPoint = ({ latitude, longitude }: Coordinates): MapPoint => ({
  lat: radToDeg(latitude),
  lng: radToDeg(longitude),
});

export const toCoordinates = ({ lat, lng }: MapPoint): Coordinates => ({
  latitude: degToRad(lat),
  longitude: degToRad(lng),
});

/** Where a place lies on the flat map of the whole world. */
export function project({ lat, lng }: MapPoint, zoom: number): Pixel {
  const size = worldSize(zoom);
  const north = Math.log(Math.tan(Math.PI / 4 + degToRad(lat) / 2));
  return { x: size * (0.5 + lng / 360), y: size * (0.5 - north / (2 * Math.PI)) };
}

/** The place that lies some pixels to the right of another and below it. */
export function movePoint(point: MapPoint, right: number, down: number, zoom: number): MapPoint {
  const size = worldSize(zoom);
  const { x, y } = project(point, zoom);
  const north = (0.5 - (y + down) / size) * 2 * Math.PI;
  return { lat: radToDeg(2 * Math.atan(Math.exp(north)) - Math.PI / 2), lng: ((x + right) / size - 0.5) * 360 };
}

/** The place under a pointer, on a map that fills an element. */
export function pointUnder(
  { clientX, clientY }: { readonly clientX: number; readonly clientY: number },
  element: Element,
  { center, zoom }: { readonly center: MapPoint; readonly zoom: number },
): MapPoint {
  const { left, top, width, height } = element.getBoundingClientRect();
  return movePoint(center, clientX - left - width / 2, clientY - top - height / 2, zoom);
}

export function metresPerPixel({ lat }: MapPoint, zoom: number): number {
  return (metresAroundTheEarth * Math.cos(degToRad(lat))) / worldSize(zoom);
}

/** The zoom that shows the surroundings up to so many kilometres. */
export function zoomForRadius(kilometres: number): number {
  return Math.round(Math.log2((400 * 360) / (kilometres / 20) / 256));
}
