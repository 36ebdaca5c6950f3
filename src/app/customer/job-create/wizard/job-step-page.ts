import { computed, Directive, ElementRef, inject, input } from '@angular/core';
import { BasePage } from '#core/pages/base-page';
import { JobCreateController } from './job-create-controller';

/** Base of the wizard's pages. What they fill in stands in the draft. */
@Directive()
export abstract class JobStepPage extends BasePage {
  override readonly ctrl = inject(JobCreateController);
  readonly draft = this.ctrl.draft;
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  /** An earlier job goes on. */
  readonly prolong = input(false);
  /** A later page has sent the customer back here. */
  readonly isEditShift = input(false);
  /** In percent. */
  readonly progress = computed(() => (this.draft.currentStepVal() / this.draft.jobSteps()) * 100);

  /** Switches "Continue". While it is off, a `brx-missing` says why. */
  canGoNext(): boolean {
    return true;
  }

  /** To look at after each wait: on a page that is gone, the next question would stand over another screen. */
  isHere(): boolean {
    return this.element.isConnected;
  }

  /** Questions and checks that take a while. `goNext` only follows if the page is still open then. */
  mayGoNext(): Promise<boolean> {
    return Promise.resolve(true);
  }

  /** Of a page after the dates: then "Continue" leads to them, where others can be chosen. */
  hasPassedDays(): boolean {
    return false;
  }

  goToDates(): Promise<void> {
    return this.goBack();
  }

  goNext(): Promise<void> {
    return this.ctrl.navigateToNextStep(this.prolong(), this.isEditShift());
  }

  override goBack(): Promise<void> {
    return this.ctrl.navigateBack(this.prolong(), this.isEditShift(), this.canGoNext());
  }
}
