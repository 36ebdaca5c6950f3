import { booleanAttribute, Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { ProgressBar } from '#design-system/progress-bar/progress-bar';
import { ScreenFrame } from '#shared/frame/screen-frame';

/** What the steps of making and signing a job sheet have around their content. A second button has the mark "other". */
@Component({
  selector: 'brx-job-sheet-step',
  imports: [Button, ProgressBar, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="page()" [heading]="heading()" [back]="!isLast()">
      @if (!isLast()) {
        <bxs-button end class="text-only" (click)="exit.emit()">{{ 'tk.cancel' | translate }}</bxs-button>
      }
      <bxs-progress-bar [progress]="progress()" />
      <ng-content />
      <ng-content select="[other]" ngProjectAs="[footer]" />
      <bxs-button
        footer
        id="btnContinue"
        expand="block"
        [disabled]="!canContinue()"
        [loading]="leaving()"
        (click)="next.emit()"
      >
        {{ 'tk.continue' | translate }}
        @if (secondsLeft(); as seconds) {
          {{ 'tk.secondsLeft' | translate: { count: seconds } }}
        }
      </bxs-button>
    </brx-screen>
  `,
  styles: `
    :host {
      display: contents;
    }
  `,
})
export class JobSheetStep {
  /** The step itself: `[page]="this"`. */
  readonly page = input.required<BasePage>();
  /** Already translated. */
  readonly heading = input.required<string>();
  /** In percent. */
  readonly progress = input.required<number>();
  readonly canContinue = input.required({ transform: booleanAttribute });
  readonly leaving = input(false);
  /** Until the customer may go on. */
  readonly secondsLeft = input(0);
  /** All is done: there is no way back, nor anything to leave. */
  readonly isLast = input(false, { transform: booleanAttribute });
  readonly next = output();
  readonly exit = output();
}
