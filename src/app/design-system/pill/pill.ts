import { booleanAttribute, Component, computed, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Icon } from '../icon/icon';
import { PillColor, PillVariant } from './pill-types';

/** A short tag. A screen that lets people choose with it adds role="button" and tabindex="0" and takes its click. */
@Component({
  selector: 'bxs-pill',
  imports: [Icon, TranslatePipe],
  templateUrl: './pill.html',
  styleUrl: './pill.scss',
  host: { '[class]': 'look()', '(keydown.enter)': 'press($event)', '(keydown.space)': 'press($event)' },
})
export class Pill {
  readonly color = input<PillColor>(PillColor.Basic);
  readonly platform = input<'web' | 'mobile'>('web');
  readonly variant = input<PillVariant>(PillVariant.Round);
  readonly badge = input<string | number | null>();
  readonly removable = input(false, { transform: booleanAttribute });
  /** Class names of one pictogram: a weight and a name. */
  readonly icon = input<string>();
  readonly disabled = input(false, { transform: booleanAttribute });
  readonly small = input(false, { transform: booleanAttribute });
  readonly selectable = input(true, { transform: booleanAttribute });

  readonly remove = output();

  protected readonly look = computed(() => ({
    [this.color()]: true,
    [this.platform()]: true,
    [this.variant()]: true,
    small: this.small(),
    selectable: this.selectable(),
    disabled: this.selectable() && this.disabled(),
  }));

  protected press(event: Event): void {
    const host = event.currentTarget as HTMLElement;
    if (event.target !== host) return;
    event.preventDefault();
    host.click();
  }

  /** The cross is no press on the pill itself. */
  protected onCross(event: Event): void {
    event.stopPropagation();
    this.remove.emit();
  }
}
