import { booleanAttribute, Component, input, output } from '@angular/core';
import { Icon } from '#design-system/icon/icon';

/** Something to like, or to like no more. What a press does is the content; the heart turns once the server has agreed. */
@Component({
  selector: 'brx-heart-button',
  imports: [Icon],
  template: `
    <button type="button" [disabled]="busy()" (click)="pressed.emit()">
      <bxs-icon name="heart" [weight]="on() ? 'solid' : 'regular'" />
      <span><ng-content /></span>
    </button>
  `,
  styles: `
    button {
      display: flex;
      gap: var(--space-3);
      align-items: center;
      min-height: var(--touch);
      padding: 0;
      font: inherit;
      color: var(--ink);
      text-align: start;
      overflow-wrap: anywhere;
      cursor: pointer;
      background: none;
      border: 0;
    }

    bxs-icon {
      font-size: var(--text-xl);
      color: var(--ink-soft);

      &.fa-solid {
        color: var(--brand);
      }
    }
  `,
})
export class HeartButton {
  readonly on = input(false, { transform: booleanAttribute });
  readonly busy = input(false, { transform: booleanAttribute });
  readonly pressed = output();
}
