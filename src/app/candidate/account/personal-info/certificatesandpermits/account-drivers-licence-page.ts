/*
 * Lets a candidate edit licences and, where the feature is on, a public transport subscription on
 * one page with one save button. brxGetData fills the signals inherited from the licences base
 * page and the transport draft from the same candidate. Each part then keeps track of its own
 * changes, and these decide whether the button shows, whether it can be pressed and which requests
 * updateData sends. The transport goes first and the licences second, after which the candidate is
 * read again.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { quietly } from '#core/errors/quietly';
import { succeed } from '#core/transport/refusal';
import { Button } from '#design-system/button/button';
import { LegacyPapersService } from '#domain/profile/legacy-papers-service';
import { mergeLicences } from '#domain/profile/licence-entries';
import { UserFilesService } from '#domain/profile/user-files-service';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { PaperSide } from '#candidate/account/papers/paper-side';
import { LicencePapers } from '#candidate/account/vehicles-and-equipments/licences/licence-papers';
import { LicencesBasePage } from '#candidate/account/vehicles-and-equipments/licences/licences-base-page';
import { TransportDraft } from '#candidate/account/vehicles-and-equipments/public-transportation/transport-draft';
import { TransportForm } from '#candidate/account/vehicles-and-equipments/public-transportation/transport-form';

/** What a candidate may drive, and the subscription to public transport, over the legacy road. */
@Component({
  selector: 'brx-account-driverslicence',
  imports: [Button, LicencePapers, ScreenFrame, TranslatePipe, TransportForm],
  template: `
    <brx-screen [page]="this" [heading]="'account.driverslicense' | translate">
      <brx-licence-papers [page]="this" />
      @if (hasTransport) {
        <h2>{{ 'settings.publictransporttitle' | translate }}</h2>
        <brx-transport-form [draft]="publictransport" />
      }
      <bxs-button
        footer
        expand="block"
        [hidden]="!isEdited()"
        [disabled]="!canSave()"
        [loading]="saving()"
        (click)="updateData()"
      >
        {{ 'tk.save' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class AccountDriversLicencePage extends LicencesBasePage {
  readonly screenName = 'Settings-driverslicence';
  override readonly route = CandidateRoutes.driverslicence;
  private readonly papersService = inject(LegacyPapersService);
  private readonly userFilesService = inject(UserFilesService);

  /**
   * Read once when the page is built. Without the feature the form isn't shown, and the draft
   * stays as it was loaded.
   */
  protected readonly hasTransport = !!this.features['publictransport'];
  override readonly front = new PaperSide(100);
  override readonly back = new PaperSide(100);
  protected readonly publictransport = new TransportDraft(100);
  /**
   * Kept apart from hasChanged(), so that a signature alone is enough to make the licences count
   * as changed.
   */
  private readonly hasSigned = signal(false);
  private readonly hasLicenceChange = computed(() => this.hasSigned() || this.hasChanged());

  protected override async brxGetData(): Promise<void> {
    // Loading again would overwrite what has been edited since.
    if (this.loaded()) return;
    // The candidate is taken from the controller only after both calls are done, because
    // getCandidate() is awaited for its effect there and not for its result.
    const [kinds] = await Promise.all([this.ctrl.masterDataController.getLicenses(), this.ctrl.getCandidate()]);
    const { candidate } = this.ctrl;
    this.entries.set(mergeLicences(kinds, candidate.fulllicences));
    // The address of the image is handed on only if the candidate has a front side at all.
    this.front.keep(candidate.licencefront && candidate.licencefronturl);
    this.back.keep(candidate.licenceback && candidate.licencebackurl);
    this.signedDate.set(candidate.driverslicencedateofterms);
    this.hasowncar.set(!!candidate.hasowncar);
    const { publictransportfront, publictransportfronturl } = candidate;
    // The stored duration may be text: '30' becomes 30, while an empty, missing or unreadable one,
    // and also 0, becomes null.
    this.publictransport.load(
      {
        subscription: candidate.publictransportsubscription,
        duration: Number(candidate.publictransportduration) || null,
        expirationdate: candidate.publictransportexpirationdate,
        price: candidate.publictransportprice,
      },
      publictransportfront && publictransportfronturl,
    );
  }

  /** It goes out with the licences, or alone if none is chosen after it. */
  protected override keepSignature(): Promise<boolean> {
    // Nothing is sent here. The flag makes hasLicenceChange true, and the date travels with
    // updateLicences.
    this.hasSigned.set(true);
    return Promise.resolve(true);
  }

  /** What is stored and stays as it is keeps nobody from saving the rest, even if it has run out. */
  protected isEdited(): boolean {
    return this.hasLicenceChange() || this.publictransport.isChanged();
  }

  protected canSave(): boolean {
    // Each part has to be complete only if it was changed. With changed licences and an untouched
    // subscription, isComplete() alone decides; if both were changed, one incomplete part blocks
    // the whole save.
    const [licences, transport] = [this.hasLicenceChange(), this.publictransport.isChanged()];
    return (
      (licences || transport) && (!licences || this.isComplete()) && (!transport || this.publictransport.isComplete())
    );
  }

  /** A subscription that has arrived is no change any more: if the licences fail, trying again sends only them. */
  protected updateData(): Promise<void> {
    return this.saving.run(
      async () => {
        // Both conditions are evaluated at the moment of sending, so a second try skips a
        // subscription that was marked as sent in the first.
        if (this.publictransport.isChanged()) await this.updatePublicTransport();
        if (this.hasLicenceChange()) await this.updateLicences();
        await quietly(this.ctrl.getCandidate());
      },
      () => this.ctrl.saved(this),
    );
  }

  private async updatePublicTransport(): Promise<void> {
    const { pass } = this.publictransport;
    // A pass that wasn't changed isn't uploaded again, yet the record below is sent either way.
    const file = pass.isChanged() ? await pass.file() : null;
    if (file) succeed(await this.userFilesService.uploadPublicTransportPass(file));
    succeed(await this.papersService.updatePublicTransport(this.ctrl.candidate.id, this.publictransport.record()));
    // Comes last, so that a failed upload or update leaves the draft changed and it is sent again
    // on the next try.
    this.publictransport.markAsSent();
  }

  private async updateLicences(): Promise<void> {
    const { candidate } = this.ctrl;
    // An untouched side goes out as null. Promise.all keeps the order of the list, so front and
    // back can't be swapped.
    const [front, back] = await Promise.all(
      [this.front, this.back].map((side) => (side.isChanged() ? side.file() : null)),
    );
    // The full list of entries is sent, not just the changed ones, and the date is the stored one
    // if nobody has signed anew.
    succeed(
      await this.papersService.updateLicences(candidate, {
        entries: this.entries(),
        hasowncar: !!this.hasowncar(),
        signedDate: this.signedDate(),
        front,
        back,
      }),
    );
  }
}
