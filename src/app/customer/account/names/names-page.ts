import { computed, Directive, inject, type Signal } from '@angular/core';
import type { Door } from '#core/navigation/door';
import { Doors } from '#core/navigation/doors';
import { removal } from '#core/pages/removal';
import type { Outcome } from '#domain/customers/outcome';
import { CustomerAccountController } from '#shared/account/customer-account-controller';
import { CustomerSettingsBasePage } from '#shared/frame/pages/customer-settings-base-page';

interface NamedEntry {
  readonly id: number;
  readonly name: string;
  readonly fact?: string;
}

/** What the screens share on which the company keeps names of its own. They draw themselves with `brx-names`. */
@Directive()
export abstract class NamesPage extends CustomerSettingsBasePage {
  readonly screenName = 'sub-setting-customer';
  override readonly ctrl = inject(CustomerAccountController);
  private readonly doors = inject(Doors);

  /** Keys of texts. */
  abstract readonly texts: Readonly<Record<'title' | 'add' | 'emptyTitle' | 'emptyText' | 'removed', string>>;
  abstract readonly entries: Signal<readonly NamedEntry[]>;
  /** Where a name is changed, or found for a new one. */
  protected abstract readonly form: Door<{ readonly id?: number }>;
  readonly removing = removal();
  readonly shown = computed(() => this.entries().filter(({ id }) => !this.removing.gone().includes(id)));

  protected abstract send(id: number): Promise<Outcome>;

  open(id?: number): void {
    void this.doors.open(this.form, { id });
  }

  remove(id: number): Promise<void> {
    return this.removing.run(
      id,
      this._(this.texts.removed),
      () => this.send(id),
      () => this.load(),
    );
  }
}
