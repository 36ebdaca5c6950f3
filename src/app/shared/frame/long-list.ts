import { NgTemplateOutlet } from '@angular/common';
import {
  afterRenderEffect,
  Component,
  computed,
  contentChild,
  DestroyRef,
  ElementRef,
  inject,
  input,
  linkedSignal,
  signal,
  TemplateRef,
  viewChild,
} from '@angular/core';

/** So far around the screen rows are built before anybody comes there. */
const reach = 700;
/** So many a slow phone builds between two frames. */
const step = 2;
/** As high as a row is taken to be until one has been seen. */
const supposedHeight = 72;

interface Place<Row> {
  readonly $implicit: Row;
  readonly id: number;
}

/**
 * Hundreds of rows, of which it builds those around the screen:
 * `<brx-long-list [rows]="people()"><ng-template let-person>…</ng-template></brx-long-list>`.
 * A row is one element. Once it is far away it serves again for another, so nothing in it may outlive what it shows.
 */
@Component({
  selector: 'brx-long-list',
  imports: [NgTemplateOutlet],
  template: `
    <i #before [style.height.px]="above() + reach"></i>
    <div [style.height.px]="above()"></div>
    @for (row of built(); track row.id) {
      <ng-container [ngTemplateOutlet]="template()" [ngTemplateOutletContext]="row" />
    }
    <div [style.height.px]="below()"></div>
    <i #after class="after" [style.height.px]="below() + reach"></i>
  `,
  styles: `
    :host {
      position: relative;
      display: block;
    }

    /* They reach over the rows at both ends, and come into view before the gap behind those does. */
    i {
      position: absolute;
      top: 0;
      width: 1px;
      pointer-events: none;
    }

    .after {
      top: auto;
      bottom: 0;
    }
  `,
})
export class LongList<Row extends object> {
  readonly rows = input.required<readonly Row[]>();
  /** What is looked for. With another search the list begins at its top. */
  readonly search = input('');
  /** So many rows are there from the start. The others follow at once. */
  readonly first = input(2);
  /** By what a row is known again after the list has been fetched anew. */
  readonly key = input<(row: Row) => unknown>((row) => row);

  protected readonly template = contentChild.required<TemplateRef<unknown>>(TemplateRef);
  protected readonly reach = reach;
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly before = viewChild.required<ElementRef<HTMLElement>>('before');
  private readonly after = viewChild.required<ElementRef<HTMLElement>>('after');

  private readonly range = linkedSignal({ source: this.search, computation: () => ({ from: 0, to: this.first() }) });
  private places = 0;
  /** What stays keeps its place on the page. Of the others the last serves first: so each is moved once, either way. */
  protected readonly built = linkedSignal<readonly Row[], readonly Place<Row>[]>({
    source: () => this.rows().slice(this.range().from, this.range().to),
    computation: (rows, previous) => {
      const key = this.key();
      const free = new Map(previous?.value.map((place) => [key(place.$implicit), place]));
      const known = rows.map((row) => {
        const place = free.get(key(row));
        free.delete(key(row));
        return place && (place.$implicit === row ? place : { $implicit: row, id: place.id });
      });
      const others = [...free.values()];
      return known.map((place, index) => place ?? { $implicit: rows[index], id: others.pop()?.id ?? ++this.places });
    },
  }).asReadonly();

  private readonly heights = new Map<unknown, number>();
  private lowestRow = supposedHeight;
  /** Of rows that nobody has seen yet. */
  private readonly usualHeight = signal<number | undefined>(undefined);
  protected readonly above = computed(() => this.heightOf(0, this.range().from));
  protected readonly below = computed(() => this.heightOf(this.range().to));

  constructor() {
    const observer = new IntersectionObserver((changes) => {
      const isNear = (end: ElementRef) =>
        changes.some(({ target, isIntersecting }) => isIntersecting && target === end.nativeElement);
      this.follow(isNear(this.before()), isNear(this.after()));
    });
    inject(DestroyRef).onDestroy(() => observer.disconnect());
    // It tells of changes only, and with other rows an end may be as near as before.
    afterRenderEffect(() => {
      this.built();
      for (const { nativeElement } of [this.before(), this.after()]) {
        observer.unobserve(nativeElement);
        observer.observe(nativeElement);
      }
    });
  }

  /** Builds some rows where the list comes into view, and drops those at its other end. */
  private follow(isBeforeNear: boolean, isAfterNear: boolean): void {
    const { length } = this.rows();
    const { from, to } = this.range();
    const isOnward = isAfterNear && to < length;
    if (!isOnward && !(isBeforeNear && from > 0)) return;
    const { top, bottom, height } = this.host.getBoundingClientRect();
    // Its screen has just been left.
    if (!height) return;
    this.measure();
    const hasShrunk = from >= length;
    const isFarAway = hasShrunk || bottom - this.below() < -reach || top + this.above() > innerHeight + reach;
    // Fewer than reach over a screen that has been turned would be dropped and built for ever.
    const mostRows = Math.ceil((innerHeight + 2 * reach) / this.lowestRow) + 2 * step;
    if (isFarAway) {
      const place = this.rowAt(-top);
      this.range.set({ from: place, to: place + step });
    } else if (isOnward) {
      const end = Math.min(to + step, length);
      this.range.set({ from: Math.max(from, end - mostRows), to: end });
    } else {
      const start = Math.max(from - step, 0);
      this.range.set({ from: start, to: Math.min(to, start + mostRows) });
    }
  }

  private measure(): void {
    // The first two and the last two are no rows.
    const elements = [...this.host.children].slice(2, -2);
    this.built().forEach(({ $implicit }, index) => {
      // New rows are not drawn yet.
      if (!elements[index]) return;
      const { height } = elements[index].getBoundingClientRect();
      this.heights.set(this.key()($implicit), height);
      this.lowestRow = Math.min(this.lowestRow, height);
    });
    if (elements.length && !this.usualHeight())
      this.usualHeight.set(this.heightOf(this.range().from, this.range().to) / elements.length);
  }

  private heightOf(from: number, to = Infinity): number {
    const rows = this.rows();
    const end = Math.min(to, rows.length);
    let height = 0;
    for (let index = from; index < end; index++) height += this.heightOfRow(rows[index]);
    return height;
  }

  private heightOfRow(row: Row): number {
    return this.heights.get(this.key()(row)) ?? this.usualHeight() ?? supposedHeight;
  }

  private rowAt(height: number): number {
    let bottom = 0;
    const place = this.rows().findIndex((row) => (bottom += this.heightOfRow(row)) > height);
    return place < 0 ? this.rows().length - 1 : place;
  }
}
