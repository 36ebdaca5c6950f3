import { computed, Directive, inject, signal } from '@angular/core';
import type { DriversLicenceSection } from '#core/common/identity/driver-licences';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import type { LicenceEntry } from '#domain/profile/licence-entries';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { PaperSide } from '#candidate/account/papers/paper-side';
import { LicenceDialogs } from './licence-dialogs';

/** The driving licences of a candidate, which two screens keep over two roads. */
@Directive()
export abstract class LicencesBasePage extends BasePage {
  override readonly ctrl = inject(AccountCandidateController);
  protected readonly dialogs = inject(LicenceDialogs);

  readonly entries = signal<readonly LicenceEntry[]>([]);
  readonly front = new PaperSide();
  readonly back = new PaperSide();
  readonly signedDate = signal<string | null | undefined>(undefined);
  /** Undefined where nobody asks for it. */
  protected readonly hasowncar = signal<boolean | undefined>(undefined);

  private readonly hasChosen = signal(false);
  readonly hasSelectedLicences = computed(() => this.entries().some(({ selected }) => selected));
  protected readonly hasChanged = computed(() => this.hasChosen() || this.front.isChanged() || this.back.isChanged());
  /** A licence counts only with both sides of the card. */
  protected readonly isComplete = computed(
    () => !this.hasSelectedLicences() || (this.front.isThere() && this.back.isThere()),
  );
  readonly saving = action();

  /** Notes a new signature; false if that failed. */
  protected abstract keepSignature(signedDate: string): Promise<boolean>;

  /** The declaration has to be signed before the first licence is chosen. */
  async toggleModal(section: DriversLicenceSection): Promise<void> {
    if (!this.signedDate()) {
      const signedDate = await this.dialogs.sign();
      if (!signedDate || !(await this.keepSignature(signedDate))) return;
      this.signedDate.set(signedDate);
    }
    const chosen = await this.dialogs.choose(section, { entries: this.entries(), hasowncar: this.hasowncar() });
    if (!chosen) return;
    this.entries.set(chosen.entries);
    this.hasowncar.set(chosen.hasowncar);
    this.hasChosen.set(true);
  }

  showSignature(): void {
    this.dialogs.showSignature(this.signedDate()!);
  }
}
