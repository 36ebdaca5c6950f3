import { Subject } from 'rxjs';
import { type MapPoint, metresPerPixel, movePoint, pointUnder, project } from './map-point';
import type { MapSettings, MapView } from './map-view';

/** A pointer that moves less than this is a tap. */
const tremor = 6;
const roundDistances = [1, 10, 100, 1000, 10_000, 100_000].flatMap((power) => [power, 2 * power, 5 * power]);

/**
 * The map of builds without a key for Google's. It knows no streets, but position, distances and radius are
 * true, and the marker moves like on the other.
 */
export class DrawnMap implements MapView {
  readonly press$ = new Subject<MapPoint>();
  readonly drag$ = new Subject<void>();
  readonly dragEnd$ = new Subject<void>();

  private readonly ground = part('drawn-map');
  private readonly reach = part('drawn-map-reach');
  private readonly marker = new Image();
  private readonly scale = part('drawn-map-scale');
  private marked: MapPoint;
  private circle?: { readonly center: MapPoint; readonly kilometres: number };

  center: MapPoint;
  zoom: number;

  constructor(element: HTMLElement, { center, zoom, title, icon }: MapSettings) {
    this.center = this.marked = center;
    this.zoom = zoom;
    this.marker.className = 'drawn-map-marker';
    this.marker.src = icon ?? 'assets/images/icon-marker-map.svg';
    this.marker.alt = this.marker.title = title;
    this.marker.draggable = false;
    this.ground.append(this.marker, this.scale);
    this.ground.addEventListener('pointerdown', (press) => this.follow(press));
    element.replaceChildren(this.ground);
    // A screen that is still hidden has no size by which to choose the zoom.
    new ResizeObserver(() => this.circle && this.encircle(this.circle.center, this.circle.kilometres)).observe(
      this.ground,
    );
    this.draw();
  }

  show(center: MapPoint, zoom = this.zoom): void {
    this.center = center;
    this.zoom = zoom;
    this.draw();
  }

  mark(point: MapPoint): void {
    this.marked = point;
    this.draw();
  }

  /** With nothing else to see, the whole circle has to be in view. */
  encircle(center: MapPoint, kilometres: number): void {
    this.circle = { center, kilometres };
    const radius = (kilometres * 1000) / metresPerPixel(center, this.zoom);
    const room = Math.min(this.ground.clientWidth, this.ground.clientHeight) / 2;
    if (room && radius > room) this.zoom -= Math.ceil(Math.log2(radius / room));
    this.draw();
  }

  letMove(isMovable: boolean): void {
    this.ground.classList.toggle('movable', isMovable);
  }

  private get isMovable(): boolean {
    return this.ground.classList.contains('movable');
  }

  /** From pointer down to up: a tap, the map that is dragged along, or the marker. */
  private follow(start: PointerEvent): void {
    const [center, marked] = [this.center, this.marked];
    const isMarkerHeld = start.target === this.marker && this.isMovable;
    const end = new AbortController();
    let hasMoved = false;

    const move = ({ clientX, clientY }: PointerEvent) => {
      const [right, down] = [clientX - start.clientX, clientY - start.clientY];
      hasMoved ||= Math.hypot(right, down) > tremor;
      if (!hasMoved) return;
      if (isMarkerHeld) return this.mark(movePoint(marked, right, down, this.zoom));
      this.show(movePoint(center, -right, -down, this.zoom));
      this.drag$.next();
    };
    const letGo = (press: PointerEvent) => {
      end.abort();
      if (isMarkerHeld) this.press$.next(this.marked);
      else if (hasMoved) this.dragEnd$.next();
      else if (press.type === 'pointerup') this.press$.next(pointUnder(press, this.ground, this));
    };
    addEventListener('pointermove', move, { signal: end.signal });
    addEventListener('pointerup', letGo, { signal: end.signal });
    addEventListener('pointercancel', letGo, { signal: end.signal });
  }

  private draw(): void {
    const middle = project(this.center, this.zoom);
    const place = (element: HTMLElement, point: MapPoint) => {
      const { x, y } = project(point, this.zoom);
      element.style.translate = `${x - middle.x}px ${y - middle.y}px`;
    };
    place(this.marker, this.marked);
    const metres = metresPerPixel(this.center, this.zoom);
    if (this.circle) {
      if (!this.reach.isConnected) this.ground.prepend(this.reach);
      place(this.reach, this.circle.center);
      this.reach.style.width = `${(2000 * this.circle.kilometres) / metres}px`;
    }
    this.drawGrid(middle, metres);
  }

  /** Lines at a round distance, which the scale names. */
  private drawGrid({ x, y }: { x: number; y: number }, metres: number): void {
    const distance = roundDistances.find((one) => one / metres >= 56) ?? 500_000;
    const side = distance / metres;
    this.ground.style.setProperty('--side', `${side}px`);
    this.ground.style.backgroundPosition = `calc(50% - ${x % side}px) calc(50% - ${y % side}px)`;
    this.scale.textContent = distance < 1000 ? `${distance} m` : `${distance / 1000} km`;
  }
}

function part(className: string): HTMLElement {
  return Object.assign(document.createElement('div'), { className });
}
