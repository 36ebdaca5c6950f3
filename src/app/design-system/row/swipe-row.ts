import { Component, computed, input, linkedSignal, output, signal } from '@angular/core';
import { isDefined } from '#core/common/values/values';
import { Swipe } from '../calendar/swipe';
import type { Glyph } from '../icon/glyphs';
import { Icon } from '../icon/icon';
import type { GlyphWeight } from '../icon/icon-types';

export interface SwipeAction {
  readonly id: string;
  readonly text: string;
  readonly icon: Glyph;
  readonly weight?: GlyphWeight;
  readonly isDanger?: boolean;
}

/**
 * What can be done with a row, behind it: a swipe to the right shows the action at the start, one to the left that at
 * the end. The screen that the row opens has to offer both, too: not everybody can swipe.
 */
@Component({
  selector: 'bxs-swipe-row',
  imports: [Icon, Swipe],
  template: `
    @if (isTouched()) {
      <div class="aside">
        @for (action of actions(); track action.id) {
          <button
            type="button"
            [class.last]="action === end()"
            [class.danger]="action.isDanger"
            [inert]="place() !== (action === end() ? 1 : -1)"
            (click)="chosen.emit(action.id)"
          >
            <bxs-icon [name]="action.icon" [weight]="action.weight ?? 'regular'" />
            {{ action.text }}
          </button>
        }
      </div>
    }
    <div class="front" [style.--place]="place()" (bxsSwipe)="swipe($event)">
      <div [inert]="place() !== 0"><ng-content /></div>
    </div>
  `,
  styleUrl: './swipe-row.scss',
  // A row that was swiped aside comes back at the next tap.
  host: { '[class.touched]': 'isTouched()', '(pointerdown)': 'isTouched.set(true)', '(click)': 'place.set(0)' },
})
export class SwipeRow {
  readonly start = input<SwipeAction>();
  readonly end = input<SwipeAction>();
  /** What it shows, in a list whose rows serve again: another one isn't swiped aside. */
  readonly row = input<unknown>();
  readonly chosen = output<string>();

  protected readonly actions = computed(() => [this.start(), this.end()].filter(isDefined));
  /** Long lists only build what somebody may see. */
  protected readonly isTouched = signal(false);
  /** -1 when the swipe has shown what lies at the start, 1 at the end. */
  protected readonly place = linkedSignal({ source: this.row, computation: () => 0 });

  protected swipe(way: 1 | -1): void {
    const place = Math.sign(this.place() + way);
    if (!place || (place < 0 ? this.start() : this.end())) this.place.set(place);
  }
}
