/*
 * Loads, edits and saves up to two bank accounts, one for interim and one for freelance work. The
 * profile status and the country decide which of them are active, and only those are fetched. Each
 * has a draft that knows whether it was changed and is complete; the card pictures are tracked
 * beside the drafts. The save button and the saving itself go by the same changed signals, and an
 * account that was sent is marked, so that it no longer counts as changed. A photo or scan of the
 * interim card comes from a separate flow.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom, of } from 'rxjs';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { Country } from '#core/common/places/country';
import { formatIban } from '#core/common/money/bank-numbers';
import { quietly } from '#core/errors/quietly';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { answerOf } from '#core/transport/answer-of';
import { Button } from '#design-system/button/button';
import { BankService } from '#domain/account/bank-service';
import { SharedCandidateProfileService } from '#domain/candidates/shared-candidate-profile-service';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { urlToFile } from '#shared/documents/upload/files';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { PaperPicture } from '#candidate/account/papers/paper-picture';
import { PaperSide } from '#candidate/account/papers/paper-side';
import { PaperSideUpload } from '#candidate/account/papers/paper-side-upload';
import { BankDraft, freelanceFeatures, getBankFeaturesInterim } from './bank-details';
import { BankFields } from './bank-fields';
import { BankInstructionsNavManager } from './bank-instructions-nav-manager';

/** Where a candidate's pay goes. Freelancers may have another account for what they earn as such. */
@Component({
  selector: 'brx-account-bank',
  imports: [BankFields, Button, PaperPicture, PaperSideUpload, ScreenFrame, TranslatePipe],
  templateUrl: './account-bank-page.html',
})
export class AccountBankPage extends BasePage {
  readonly screenName = 'Settings-bank';
  override readonly route = CandidateRoutes.bank;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly bankService = inject(BankService);
  private readonly navManager = inject(BankInstructionsNavManager);
  private readonly profileService = inject(SharedCandidateProfileService);

  protected readonly candidate = this.ctrl.candidate;
  protected readonly canScan = !!this.features['bankcardocr'];
  readonly isInterimActive = signal(false);
  readonly isFreelanceActive = signal(false);

  readonly interim = new BankDraft(getBankFeaturesInterim(this.candidate.country));
  readonly hasUsedOcr = signal(false);
  /** Of this visit. */
  protected readonly newCard = signal<{ url: string; file: File; ocrText?: string } | undefined>(undefined);
  /**
   * The card file that was last sent. It is compared with the new one by identity, so a second
   * photo of the same card counts as a change.
   */
  private readonly sentCard = signal<File | undefined>(undefined);
  /**
   * A card is there if none is asked for, if one was added on this visit, or if the candidate
   * already has one.
   */
  private readonly hasCard = computed(
    () => !this.interim.features.picture || !!this.newCard() || !!this.candidate.ibanfronturl,
  );
  private readonly isInterimChanged = computed(
    () => this.isInterimActive() && (this.interim.isChanged() || this.newCard()?.file !== this.sentCard()),
  );

  readonly freelance = new BankDraft(freelanceFeatures);
  readonly freelanceCard = new PaperSide();
  private readonly isFreelanceChanged = computed(
    () => this.isFreelanceActive() && (this.freelance.isChanged() || this.freelanceCard.isChanged()),
  );

  /** One account can be saved while the other is still to come. */
  readonly isSaveButtonEnabled = computed(() => {
    // An account without changes is ready as it is. One that was begun must be finished: a new
    // freelance IBAN without its card keeps the button off, even if the interim account could be
    // saved.
    const isInterimReady = !this.isInterimChanged() || (this.interim.isComplete() && this.hasCard());
    const isFreelanceReady =
      !this.isFreelanceChanged() || (this.freelance.isComplete() && this.freelanceCard.isThere());
    return (this.isInterimChanged() || this.isFreelanceChanged()) && isInterimReady && isFreelanceReady;
  });
  readonly saving = action();

  protected override async brxGetData(): Promise<void> {
    if (this.loaded()) return;
    const { id, country } = this.candidate;
    // Has to come first, since it decides which accounts are fetched.
    const status = await firstValueFrom(this.profileService.getProfileStatus(id));
    const worksAsFreelance = !!status?.freelance?.hasIntention;
    const worksAsTemp = !!status?.interim.hasIntention;
    // Someone with neither intention gets the interim account, and in France the freelance one as
    // well. Someone who is only a temp gets just the interim one.
    const isInterimActive = worksAsTemp || !worksAsFreelance;
    // Only France has freelancers.
    const isFreelanceActive = country === Country.France && (worksAsFreelance || !worksAsTemp);
    const [interim, freelance] = await Promise.all([
      firstValueFrom(isInterimActive ? this.bankService.getBankInfo(id) : of(null)),
      firstValueFrom(isFreelanceActive ? this.bankService.getBankInfoFreelance(id) : of(null)),
    ]);
    this.interim.load(interim);
    this.hasUsedOcr.set(!!interim?.isOcr);
    this.freelance.load(freelance);
    this.freelanceCard.keep(freelance?.fileUrl);
    // Set after the drafts are filled, so that neither account can count as changed while it
    // loads.
    this.isInterimActive.set(isInterimActive);
    this.isFreelanceActive.set(isFreelanceActive);
    // Not awaited, so that loading can finish while the card flow is open.
    if (isInterimActive && !interim?.iban && this.interim.features.picture) void this.startBankCardOnboarding(false);
  }

  async startBankCardOnboarding(isFromButton = true): Promise<void> {
    const result = await this.navManager.startBankFlow(this.canScan ? 'uploadandocr' : 'upload');
    if (result === 'cancel') {
      // The flow that opened by itself leaves the page when cancelled. Started from the button, it
      // leaves the person here with the fields as they were.
      if (!isFromButton) this.goBack();
      return;
    }
    const { bankCardImageURI: url } = result;
    const file = await urlToFile(url, 'bank-card.jpg');
    this.hasUsedOcr.set(result.type === 'ocr');
    this.newCard.set({ url, file, ocrText: result.type === 'ocr' ? result.ocrText : undefined });
    // A plain picture says nothing about the account, so the fields keep what they have.
    if (result.type !== 'ocr') return;
    const { iban, fullName } = result;
    // Both are put in the same format first, so that a difference in writing alone doesn't make it
    // another account. For another one the BIC and the bank name are emptied, as they belong to
    // the old IBAN.
    const isOtherAccount = formatIban(iban) !== formatIban(this.interim.details().iban);
    this.interim.change({ iban, fullName, ...(isOtherAccount && { bic: '', bankName: '' }) });
  }

  /** An account that has arrived is no change any more: if the other one fails, trying again sends only that. */
  saveBankInfo(): Promise<void> {
    return this.saving.run(
      async () => {
        // One after the other. If the interim account fails, the freelance one isn't sent and
        // stays changed for the next try.
        if (this.isInterimChanged()) await this.saveInterim();
        if (this.isFreelanceChanged()) await this.saveFreelance();
        await quietly(this.ctrl.getCandidate());
      },
      () => this.ctrl.saved(this),
    );
  }

  private async saveInterim(): Promise<void> {
    const { fullName, iban, bic, bankName } = this.interim.toSend();
    const { features } = this.interim;
    // The BIC and the bank name are left out altogether where the country's features don't include
    // them. There is scan text only if the new card came from a scan.
    const info = {
      fullName,
      iban,
      ...(features.bic && { bic }),
      ...(features.bankName && { bankName }),
      ocrText: this.newCard()?.ocrText,
    };
    const update = this.bankService.updateBankInfo({ id: this.candidate.id, front: this.newCard()?.file, info });
    await answerOf(update);
    // Comes after the answer: if the request fails, draft and card still count as changed and can
    // be sent again.
    this.interim.markAsSent();
    this.sentCard.set(this.newCard()?.file);
  }

  private async saveFreelance(): Promise<void> {
    const front = await this.freelanceCard.file();
    const request = { ...this.freelance.toSend(), deleteIbanFront: false };
    const update = this.bankService.updateFreelanceBankInfo({ id: this.candidate.id, front, request });
    await answerOf(update);
    // Draft and card are marked together, since either of them alone would make the account count
    // as changed.
    this.freelance.markAsSent();
    this.freelanceCard.markAsSent();
  }
}
