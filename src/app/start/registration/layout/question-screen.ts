import { Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { BasePage } from '#core/pages/base-page';
import { ProgressBar } from '#design-system/progress-bar/progress-bar';
import { ScreenFrame } from '#shared/frame/screen-frame';

/** One question, with the way back above it and the way on below. */
@Component({
  selector: 'brx-question-screen',
  imports: [ProgressBar, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="page()" [heading]="'register.header' | translate">
      <bxs-progress-bar behind slot="fixed" [progress]="progress() * 100" />
      <div class="question"><ng-content /></div>
      <ng-content select="[footer]" ngProjectAs="[footer]" />
    </brx-screen>
  `,
  styleUrl: './question-screen.scss',
})
export class QuestionScreen {
  /** The screen itself: `[page]="this"`. */
  readonly page = input.required<BasePage>();
  /** From 0 to 1. */
  readonly progress = input.required<number>();
}
