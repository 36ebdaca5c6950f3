/*
 * Lets a candidate view and change their driving licences, the two sides of the card and the
 * signed declaration. Loading fills the signals inherited from LicencesBasePage; LicencePapers
 * shows them and opens the dialogs that change them. The save button appears once something has
 * changed and works once the card is complete. Signing the declaration is stored apart from the
 * rest and at once, while licences and pictures wait for save.
 */
import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { quietly } from '#core/errors/quietly';
import { action } from '#core/pages/action';
import { answerOf } from '#core/transport/answer-of';
import { Button } from '#design-system/button/button';
import { ReferenceService } from '#domain/master-data/reference-service';
import { DriverLicenseService } from '#domain/profile/driver-license-service';
import { toLicenceEntries } from '#domain/profile/licence-entries';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { LicencePapers } from './licence-papers';
import { LicencesBasePage } from './licences-base-page';

/** What a candidate may drive. Jobs can ask for it. */
@Component({
  selector: 'brx-drivers-licence',
  imports: [Button, LicencePapers, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'settings.driverslicensetitle' | translate">
      <brx-licence-papers [page]="this" />
      <bxs-button
        footer
        expand="block"
        [hidden]="!hasChanged()"
        [disabled]="!isComplete()"
        [loading]="saving() || signing()"
        (click)="save()"
      >
        {{ 'tk.save' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class DriversLicencePage extends LicencesBasePage {
  readonly screenName = 'Vehicles-And-Equipments-Drivers-Licence';
  override readonly route = CandidateRoutes.driversLicenceV2;
  private readonly driverLicenseService = inject(DriverLicenseService);
  private readonly references = inject(ReferenceService);
  readonly signing = action();

  protected override async brxGetData(): Promise<void> {
    // Without this, another call would replace choices not yet saved with what the server holds.
    if (this.loaded()) return;
    // The reference list and the candidate's own licences don't depend on each other, so they are
    // fetched together. Both must arrive before any signal is set, so a failure leaves no
    // half-filled page.
    const [kinds, stored] = await Promise.all([
      firstValueFrom(this.references.getDriverLicences()),
      firstValueFrom(this.driverLicenseService.getDriverLicenses(this.ctrl.candidate.id)),
    ]);
    this.entries.set(toLicenceEntries(kinds, stored.driverLicences));
    this.front.keep(stored.front);
    this.back.keep(stored.back);
    this.signedDate.set(stored.dateOfTermsSignedDate);
  }

  /** Counts at once, whatever becomes of the licences. */
  protected override async keepSignature(): Promise<boolean> {
    // Turns true only in the second callback of run. If that is not reached, false goes back to
    // toggleModal, which then stops before any licence can be chosen. The date that toggleModal
    // passes is not needed: the call sends only the candidate's id.
    let isKept = false;
    await this.signing.run(
      () => this.driverLicenseService.updateDriverLicensesTermsSignedDate(this.ctrl.candidate.id),
      () => (isKept = true),
    );
    return isKept;
  }

  protected save(): Promise<void> {
    return this.saving.run(
      async () => {
        const hasLicences = this.hasSelectedLicences();
        // With no licence selected, both sides go as null even if pictures are present. Otherwise
        // both files are read side by side.
        const [front, back] = hasLicences ? await Promise.all([this.front.file(), this.back.file()]) : [null, null];
        // Sends all entries, also those not selected, so a licence that was unticked reaches the
        // server too.
        const saved$ = this.driverLicenseService.updateDriverLicenses(this.ctrl.candidate, front, back, this.entries());
        await answerOf(saved$);
        // Comes after the answer to the update, so that the candidate is fetched with the new
        // licences.
        await quietly(this.ctrl.getCandidate());
      },
      () => this.ctrl.saved(this),
    );
  }
}
