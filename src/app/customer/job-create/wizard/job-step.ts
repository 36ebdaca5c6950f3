import { booleanAttribute, Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { action } from '#core/pages/action';
import { Button } from '#design-system/button/button';
import { ProgressBar } from '#design-system/progress-bar/progress-bar';
import { ScreenFrame } from '#shared/frame/screen-frame';
import type { JobStepPage } from './job-step-page';

/** What all pages of the wizard have around their content. */
@Component({
  selector: 'brx-job-step',
  imports: [Button, ProgressBar, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="page()" [heading]="heading()" [back]="back()">
      <bxs-button end class="text-only" (click)="page().ctrl.exitFlow()">{{ 'tk.cancel' | translate }}</bxs-button>
      <bxs-progress-bar [progress]="page().progress()" />
      <ng-content />
      <bxs-button
        footer
        id="continue"
        expand="block"
        [disabled]="!page().canGoNext()"
        [loading]="leaving()"
        (click)="goNext()"
      >
        {{ next() || ('tk.continue' | translate) }}
      </bxs-button>
    </brx-screen>
  `,
  styles: `
    :host {
      display: contents;
    }
  `,
})
export class JobStep {
  /** The page itself: `[page]="this"`. */
  readonly page = input.required<JobStepPage>();
  /** Already translated. */
  readonly heading = input.required<string>();
  /** What the button says in place of "continue", translated too. */
  readonly next = input('');
  readonly back = input(true, { transform: booleanAttribute });
  protected readonly leaving = action();

  protected goNext(): Promise<void> {
    const page = this.page();
    if (page.hasPassedDays()) return page.goToDates();
    const mayGoNext = () =>
      page.mayGoNext().catch((error: unknown) => {
        if (page.isHere()) throw error;
        return false;
      });
    return this.leaving.run(mayGoNext, (mayGo) => mayGo && page.goNext());
  }
}
