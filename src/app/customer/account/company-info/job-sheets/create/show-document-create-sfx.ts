import { Component, computed, DestroyRef, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { SkeletonText } from '#design-system/skeleton/skeleton-text';
import { ZoomablePdf } from '#shared/documents/zoomable-pdf';
import { CreateSfxStep } from './create-sfx-step';
import { CreateSfxStepBase } from './create-sfx-step-base';

/** Long enough to see that there is something to read. */
const secondsToWait = 5;

/** The job sheet as the platform has it for this kind of work. */
@Component({
  selector: 'brx-show-document-create-sfx',
  imports: [CreateSfxStep, SkeletonText, TranslatePipe, ZoomablePdf],
  template: `
    <brx-create-sfx-step
      [step]="this"
      [heading]="'infodocument.jobsheet.title' | translate"
      [secondsLeft]="timerSecondsLeft()"
    >
      @if (hasFailed()) {
        <p class="card message" role="alert">{{ 'viewinfodocument.jobsheet.loaderror' | translate }}</p>
      } @else if (isLoadingPdf()) {
        <bxs-skeleton-text aria-busy="true" [lines]="8" width="100%" lineGap="16px" />
      }
      @if (options()?.jobSheetDocUrl; as document) {
        <brx-zoomable-pdf
          canZoom
          [label]="'infodocument.jobsheet.title' | translate"
          [src]="document"
          (loaded)="show()"
          (failed)="hasFailed.set(true)"
        />
      }
    </brx-create-sfx-step>
  `,
})
export class ShowDocumentCreateSfx extends CreateSfxStepBase {
  readonly stepKeyType = 'show-document';
  readonly isLoadingPdf = signal(true);
  readonly hasFailed = signal(false);
  readonly timerSecondsLeft = signal(0);
  readonly isValid = computed(() => !this.isLoadingPdf() && !this.hasFailed());
  readonly result = signal({});
  private timer?: ReturnType<typeof setInterval>;

  constructor() {
    super();
    inject(DestroyRef).onDestroy(() => clearInterval(this.timer));
  }

  /** Another zoom draws the document again. */
  protected show(): void {
    if (!this.isLoadingPdf()) return;
    this.isLoadingPdf.set(false);
    this.timerSecondsLeft.set(secondsToWait);
    this.timer = setInterval(() => {
      this.timerSecondsLeft.update((seconds) => seconds - 1);
      if (!this.timerSecondsLeft()) clearInterval(this.timer);
    }, 1000);
  }
}
