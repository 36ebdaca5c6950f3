import { booleanAttribute, Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '#design-system/button/button';

/** Leads on from a document, and says how long it still has to be read. */
@Component({
  selector: 'brx-continue-button',
  imports: [Button, TranslatePipe],
  template: `
    <bxs-button expand="block" [disabled]="disabled() || left() !== 0" [loading]="loading()">
      {{ 'tk.continue' | translate }}
      @if (left()) {
        {{ 'tk.secondsLeft' | translate: { count: left() } }}
      }
    </bxs-button>
  `,
})
export class ContinueButton {
  /** Seconds; nothing while the document is on its way. */
  readonly left = input.required<number | undefined>();
  readonly disabled = input(false, { transform: booleanAttribute });
  readonly loading = input(false, { transform: booleanAttribute });
}
