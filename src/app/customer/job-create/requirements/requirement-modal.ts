import { Directive, inject } from '@angular/core';
import { BasePage } from '#core/pages/base-page';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';

/** Base of dialogs that keep what was chosen, whichever way people leave them. */
@Directive()
export abstract class RequirementModal<Result> extends BasePage {
  protected readonly modals = inject(BrxModalService);

  /** What the opener gets. */
  protected abstract result(): Result | undefined;

  override goBack(): Promise<boolean> {
    return this.modals.dismiss(this.result());
  }
}
