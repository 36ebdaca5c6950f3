import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import type { ApiTrait } from '#api/core/models/references';
import { Button } from '#design-system/button/button';
import { SharedCandidateService } from '#domain/candidates/shared-customer-related-candidates-service';
import { CandidateEndorsementsService } from '#domain/reviews/candidate-endorsements-service';
import { CustomerAccountController } from '#shared/account/customer-account-controller';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { ModalParams } from '#shared/dialogs/modal-params';
import { CustomerSettingsBasePage } from '#shared/frame/pages/customer-settings-base-page';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { TraitChoice } from '#shared/people/reviews/trait-choice';

export type ChosenQualities = { readonly selectedTraits: readonly number[] } | { readonly type: 'cancel' };

/** The customer names up to three qualities of a candidate. The opener keeps them. */
@Component({
  selector: 'brx-candidate-qualities',
  imports: [Button, ScreenFrame, TraitChoice, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'reviews.title' | translate">
      <h2>{{ 'tk.general.chooseQualities.select' | translate }}</h2>
      <p class="soft">{{ 'tk.rateYourCandidate.qualitiesCan.subTitle' | translate: { name: name() } }}</p>
      <brx-trait-choice
        [attr.aria-label]="'tk.general.chooseQualities.select' | translate"
        [traits]="traits()"
        [(chosen)]="chosen"
      />
      <bxs-button footer id="btnsave" expand="block" [disabled]="!chosen().length" (click)="onClickSave()">
        {{ 'tk.save' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class CandidateQualitiesModal extends CustomerSettingsBasePage {
  override readonly screenName = 'candidate-qualities';
  override readonly ctrl = inject(CustomerAccountController);
  private readonly candidateEndorsementsService = inject(CandidateEndorsementsService);
  private readonly candidateService = inject(SharedCandidateService);
  private readonly modalService = inject(BrxModalService);
  private readonly given = inject<
    ModalParams<{
      readonly candidateId: number;
      readonly selectedTraits?: readonly number[];
    }>
  >(ModalParams).data;

  protected readonly name = signal('');
  protected readonly traits = signal<readonly ApiTrait[]>([]);
  protected readonly chosen = signal<readonly number[]>([]);

  protected override async brxGetData(): Promise<void> {
    if (this.loaded()) return;
    const [traits, { name }] = await Promise.all([
      firstValueFrom(this.candidateEndorsementsService.getAllTraitsWithName()),
      firstValueFrom(this.candidateService.getCandidateBasicInformation(this.given.candidateId)),
    ]);
    this.name.set(name);
    this.traits.set(traits);
    // A quality that has left the list could not be unticked.
    const known = traits.map(({ id }) => id).filter((id) => this.given.selectedTraits?.includes(id));
    this.chosen.set(known);
  }

  protected onClickSave(): Promise<boolean> {
    return this.close({ selectedTraits: [...this.chosen()].sort((first, second) => first - second) });
  }

  override goBack(): Promise<boolean> {
    return this.close({ type: 'cancel' });
  }

  private close(result: ChosenQualities): Promise<boolean> {
    return this.modalService.dismiss(result);
  }
}
