import { Component, computed, input, numberAttribute } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

/** How far a flow of several steps has come. */
@Component({
  selector: 'bxs-progress-bar',
  imports: [TranslatePipe],
  template: `
    <div
      class="bar"
      role="progressbar"
      [attr.aria-label]="'progress.label' | translate"
      [attr.aria-valuenow]="percent()"
      [style.background]="background()"
    >
      <div class="done" [style.width.%]="percent()"></div>
    </div>
  `,
  styles: `
    :host {
      display: block;
    }

    .bar {
      height: var(--space-1);
      overflow: hidden;
      background: var(--line);
      border-radius: var(--radius-full);
    }

    .done {
      height: 100%;
      background: var(--brand);
      border-radius: inherit;
      transition: width var(--calm) var(--ease);
    }

    @media (forced-colors: active) {
      .bar {
        border: 1px solid CanvasText;
      }

      .done {
        forced-color-adjust: none;
        background: Highlight;
      }
    }
  `,
})
export class ProgressBar {
  /** Percent. A wizard that doesn't know its steps yet gives no number, and the bar is empty. */
  readonly progress = input.required({ transform: (value: unknown) => numberAttribute(value, 0) });
  readonly background = input<string>();

  protected readonly percent = computed(() => Math.round(Math.min(100, Math.max(0, this.progress()))));
}
