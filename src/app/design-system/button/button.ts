import { booleanAttribute, Component, computed, ElementRef, inject, input } from '@angular/core';

/**
 * The push button. Classes or attributes of the same name choose its look: primary, secondary, success, danger;
 * outline, text-only, icon-only; small, thin, rounded, no-margin, no-padding.
 */
@Component({
  selector: 'bxs-button',
  templateUrl: './button.html',
  styleUrl: './button.scss',
  host: { '[class.disabled]': 'disabled()', '[attr.aria-label]': 'null' },
})
export class Button {
  readonly disabled = input(false, { transform: booleanAttribute });
  readonly loading = input(false, { transform: booleanAttribute });
  readonly badge = input<number | null>(null);
  readonly type = input<'button' | 'submit'>('button');
  /** What a button without words does. */
  readonly ariaLabel = input<string>(undefined, { alias: 'aria-label' });

  private readonly takesNoPress = computed(() => this.disabled() || this.loading());

  constructor() {
    const host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    const refuse = (press: Event) => {
      if (!this.takesNoPress()) return;
      press.preventDefault();
      press.stopImmediatePropagation();
    };
    // Screens listen on the host, so a press has to end before it gets there.
    host.addEventListener('click', refuse, { capture: true });
  }
}
