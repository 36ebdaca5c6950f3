import { degToRad } from '#core/common/values/values';
import { GoogleMap } from './google-map';
import { showLocationMap } from './location-map';

type Listener = (event?: { latLng: { toJSON(): object } }) => void;
type Options = Record<string, unknown>;

/** Stands for a map, a marker or a circle of Google's library and remembers what it was told. */
class Drawn {
  static all: Drawn[] = [];
  readonly listeners: Record<string, Listener> = {};

  constructor(...given: unknown[]) {
    this.options = given.at(-1) as Options;
    Drawn.all.push(this);
  }

  options: Options;
  private readonly keep = (name: string) => (value: unknown) =>
    void (this.options = { ...this.options, [name]: value });
  setCenter = this.keep('center');
  setZoom = this.keep('zoom');
  setRadius = this.keep('radius');
  setPosition = this.keep('position');
  getZoom = () => this.options['zoom'];

  addListener(name: string, listener: Listener) {
    this.listeners[name] = listener;
    return { remove: () => delete this.listeners[name] };
  }
}

beforeEach(() => {
  Drawn.all = [];
  const maps = { Map: Drawn, Marker: Drawn, Circle: Drawn, MapTypeId: {}, event: { trigger: vi.fn() } };
  vi.stubGlobal('google', { maps });
});
afterEach(() => vi.unstubAllGlobals());

const brussels = { lat: 50.85, lng: 4.35 };

it('shows a location in degrees, once its element has got its size', async () => {
  const element = document.createElement('div');
  showLocationMap(element, degToRad(brussels.lat), degToRad(brussels.lng), 'Brasserie Zon');
  await vi.waitFor(() => expect(google.maps.event.trigger).toHaveBeenCalled());
  const [map, marker] = Drawn.all;
  const place = { lat: expect.closeTo(50.85, 6), lng: expect.closeTo(4.35, 6) };
  expect(map.options).toMatchObject({ center: place, zoom: 15, styles: expect.any(Array) });
  expect(marker.options).toMatchObject({ position: place, title: 'Brasserie Zon' });
});

it('keeps one circle, and reports clicks as long as somebody listens', () => {
  const view = new GoogleMap(document.createElement('div'), { center: brussels, zoom: 9, title: 'Home' });
  view.encircle(brussels, 20);
  view.encircle(brussels, 35);
  const [map, , circle, ...others] = Drawn.all;
  expect([circle.options['radius'], others]).toEqual([35_000, []]);

  const pressed: unknown[] = [];
  const listening = view.press$.subscribe((point) => pressed.push(point));
  map.listeners['click']({ latLng: { toJSON: () => brussels } });
  expect(pressed).toEqual([brussels]);
  listening.unsubscribe();
  expect(map.listeners).toEqual({});
});
