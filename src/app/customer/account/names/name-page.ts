import { Directive, inject, signal } from '@angular/core';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { CustomerAccountController } from '#shared/account/customer-account-controller';

/** A screen on which the company finds or changes a name of its own. */
@Directive()
export abstract class NamePage extends BasePage {
  override readonly ctrl = inject(CustomerAccountController);
  readonly name = signal('');
  protected readonly originalName = signal('');
  protected readonly saving = action();

  protected start(name: string): void {
    this.originalName.set(name);
    this.name.set(name);
  }

  protected save(send: () => Promise<unknown>, toast: string): Promise<void> {
    return this.saving.run(send, () => this.ctrl.saved(this, toast));
  }
}
