import { metresPerPixel, movePoint, project, toCoordinates, toMapPoint, zoomForRadius } from './map-point';

const leuven = { lat: 50.85, lng: 4.35 };

it('changes between the degrees of maps and the radians of everything else', () => {
  const { latitude, longitude } = toCoordinates(leuven);
  expect(latitude).toBeCloseTo(0.8875, 6);
  expect(longitude).toBeCloseTo(0.075922, 6);
  const { lat, lng } = toMapPoint({ latitude, longitude });
  expect(lat).toBeCloseTo(50.85, 10);
  expect(lng).toBeCloseTo(4.35, 10);
});

it('moves a point over the ground as far as the pixels say', () => {
  const moved = movePoint(leuven, 100, 100, 16);
  const [from, to] = [project(leuven, 16), project(moved, 16)];
  expect([to.x - from.x, to.y - from.y]).toEqual([expect.closeTo(100, 4), expect.closeTo(100, 4)]);
  const metresNorth = ((leuven.lat - moved.lat) * 40_075_017) / 360;
  expect(metresNorth).toBeCloseTo(100 * metresPerPixel(leuven, 16), 0);
});

it.each([
  [5, 11],
  [15, 10],
  [20, 9],
  [35, 8],
])('shows %i km around at zoom %i', (kilometres, zoom) => expect(zoomForRadius(kilometres)).toBe(zoom));
