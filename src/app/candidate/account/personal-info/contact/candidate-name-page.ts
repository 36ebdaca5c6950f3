/*
 * Edits the first, last and calling name of a candidate on top of the shared settings page, which
 * supplies the edited candidate, the test for changes and the saving. Input arrives through
 * change(), canSave() decides whether the names may go out, and trimData() tidies them before it
 * hands over to updateData(). Whether an official name is open for editing depends on the identity
 * check and on who issued the card.
 */
import { Component, inject } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { iso2ToIso3 } from '#core/common/places/country-codes';
import type { Candidate } from '#core/models/candidate';
import { Alert } from '#design-system/alert/alert';
import { Button } from '#design-system/button/button';
import { TextInput } from '#design-system/text-input/text-input';
import { cardIssuerFor } from '#domain/documents/card-issuer';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { SharedLogic } from '#shared/dialogs/shared-logic';
import { BlockSpecialCharactersDirective } from '#shared/forms/block-special-characters-directive';
import { CandidateSettingsBasePage } from '#shared/frame/pages/candidate-settings-base-page';
import { ScreenFrame } from '#shared/frame/screen-frame';

/**
 * The names change() accepts; as they are used as keys, they must match the properties of the
 * candidate.
 */
type NameField = 'firstname' | 'callingname' | 'lastname';

/** The official name, which a checked identity document settles, and how somebody wants to be called. */
@Component({
  selector: 'brx-can-account-name',
  imports: [Alert, BlockSpecialCharactersDirective, Button, FormsModule, ScreenFrame, TextInput, TranslatePipe],
  templateUrl: './candidate-name-page.html',
  styles: `
    .text-only {
      justify-self: start;
    }
  `,
})
export class CandidateNamePage extends CandidateSettingsBasePage {
  readonly screenName = 'Settings-name';
  override readonly route = CandidateRoutes.name;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly sharedLogic = inject(SharedLogic);
  protected readonly hasCallingName = !!this.features['callingname'];

  /**
   * Picks out the part of a candidate that this page is about, and leaves the rest aside.
   */
  protected override getFields({ lastname, firstname, callingname }: Candidate): object {
    return { lastname, firstname, callingname };
  }

  /** A checked document settles what it tells. A name that is missing can still be filled in. */
  idInfoIsReadOnly(field: 'firstname' | 'lastname'): boolean {
    const { hasocr, idvalidated, idcardissuer, country } = this.candidate;
    // Looks at the controller's candidate and not at this.candidate, which change() writes to. A
    // name of nothing but spaces counts as missing. Either kind of check is enough: hasocr alone
    // settles a name that is there.
    const isSettled = !!(hasocr || idvalidated) && !!this.ctrl.candidate[field]?.trim();
    // Even a settled name is locked only if the rules for the issuer say so for this field.
    // Without a known issuer, the candidate's country stands in, turned from its two-letter code
    // into three letters.
    return isSettled && cardIssuerFor(idcardissuer || iso2ToIso3(country)).isLocked(field);
  }

  change(field: NameField, name: string | null): void {
    // Writes into the existing object and assigns that same object again, so the other fields are
    // kept. A cleared input may give null, which is stored as an empty string.
    this.candidate = Object.assign(this.candidate, { [field]: name ?? '' });
  }

  canSave(): boolean {
    const { firstname, lastname, callingname } = this.candidate;
    // The calling name is demanded only where the feature shows it; otherwise an empty one would
    // block saving for no visible reason.
    const names = this.hasCallingName ? [firstname, lastname, callingname] : [firstname, lastname];
    // A name made of spaces trims to an empty string and fails, so 'Anna' with a last name of two
    // spaces can't be saved.
    return this.hasChanged() && names.every((name) => name?.trim());
  }

  showCallingNameInfoPopup(): void {
    void this.sharedLogic.showCallingNameInfoPopup();
  }

  trimData(): Promise<void> {
    // Has to happen before updateData(), which sends what the candidate holds by then: ' Anna '
    // goes out as 'Anna'.
    this.change('firstname', this.candidate.firstname?.trim() ?? '');
    this.change('lastname', this.candidate.lastname?.trim() ?? '');
    return this.updateData();
  }
}
