import { Directive, inject } from '@angular/core';
import { BasePage } from '#core/pages/base-page';
import { FlowService } from '#shared/flows/flow-service';
import { SharedTimesheetBucketService } from './shared-timesheet-bucket-service';

/** A form above the day that is being reviewed. Neither Back nor a reload drops what was typed without a question. */
@Directive({ host: { '(window:beforeunload)': 'keepInput($event)' } })
export abstract class TimesheetFormPage extends BasePage {
  protected readonly bucket = inject(SharedTimesheetBucketService);
  protected readonly owner = this.bucket.owner();
  private readonly flows = inject(FlowService);
  /** Whether people give up what they have entered, once they are asked. */
  protected leaving?: Promise<boolean>;

  protected abstract hasInput(): boolean;

  protected keepInput(unload: Event): void {
    if (this.hasInput() && this.authenticationService.getDomain()) unload.preventDefault();
  }

  override async goBack(): Promise<void> {
    this.leaving = this.hasInput() ? this.flows.mayLoseInput() : undefined;
    if ((await this.leaving) ?? true) await this.stack.pop();
  }
}
