import { booleanAttribute, Component, computed, DestroyRef, ElementRef, inject, input, signal } from '@angular/core';
import { leadToMissing } from './lead-to-missing';

/** Of several buttons that wait for the same thing, only this one turns. */
const lastPressed = signal<Button | undefined>(undefined);

/**
 * The push button. Classes or attributes of the same name choose its look: primary, secondary, success, danger;
 * outline, text-only, icon-only; small, thin, rounded, no-margin, no-padding. The last row of a list, with a plus and
 * what it adds, has the class "add". While it is off, a press leads to what is missing.
 */
@Component({
  selector: 'bxs-button',
  templateUrl: './button.html',
  styleUrl: './button.scss',
  host: { '[class.disabled]': 'isOff()', '[attr.aria-label]': 'null' },
})
export class Button {
  readonly disabled = input(false, { transform: booleanAttribute });
  readonly loading = input(false, { transform: booleanAttribute });
  readonly badge = input<number | null>(null);
  readonly type = input<'button' | 'submit'>('button');
  /** What a button without words does. */
  readonly ariaLabel = input<string>(undefined, { alias: 'aria-label' });

  /** Whom or what it is for, where a list has the same button for each. Only screen readers say it. */
  readonly about = input<string>();

  protected readonly takesNoPress = computed(() => this.disabled() || this.loading());
  protected readonly turns = computed(() => this.loading() && (lastPressed() === this || !lastPressed()?.loading()));
  protected readonly isOff = computed(() => this.disabled() || (this.loading() && !this.turns()));

  constructor() {
    inject(DestroyRef).onDestroy(() => lastPressed.update((pressed) => (pressed === this ? undefined : pressed)));
    const host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    const refuse = (press: Event) => {
      if (!this.takesNoPress()) return lastPressed.set(this);
      press.preventDefault();
      press.stopImmediatePropagation();
      if (!this.loading()) leadToMissing(host);
    };
    // Screens listen on the host, so a press has to end before it gets there.
    host.addEventListener('click', refuse, { capture: true });
  }
}
