import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { action } from '#core/pages/action';
import { AppController } from '#core/pages/app-controller';
import { BasePage } from '#core/pages/base-page';
import { OAuthScope } from '#core/session/oauth-scope';
import { answerOf } from '#core/transport/answer-of';
import { Button } from '#design-system/button/button';
import { Toggle } from '#design-system/toggle/toggle';
import { CandidateTaxNlService } from '#domain/documents/candidate-tax-nl-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { ScreenFrame } from '#shared/frame/screen-frame';

/** Asks Dutch candidates, before their first contract, whether they want their tax break. Gives false once it is saved. */
@Component({
  selector: 'brx-taxbreak-sign-modal',
  imports: [Button, ScreenFrame, Toggle, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'jobdetail.acceptoffer' | translate">
      <h2>{{ 'jobdetail.taxbreak.confirm' | translate }}</h2>
      <p>{{ 'settings.taxbreak.description' | translate }}</p>
      <section class="card">
        <bxs-toggle
          [label]="'settings.taxbreak' | translate"
          [value]="taxbreakStatus()"
          (valueChanged)="taxbreakStatus.set(!!$event)"
        />
      </section>
      <bxs-button id="btnaccept" footer expand="block" [loading]="saving()" (click)="saveTaxbreakSettings()">
        {{ 'jobdetail.accept' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class TaxbreakSignModal extends BasePage {
  override readonly screenName = 'Taxbreak-sign';
  override readonly ctrl = inject(AppController);
  private readonly candidateTaxNlService = inject(CandidateTaxNlService);
  private readonly modals = inject(BrxModalService);

  readonly taxbreakStatus = signal(true);
  protected readonly saving = action();

  protected saveTaxbreakSettings(): Promise<void> {
    const send = () => answerOf(this.candidateTaxNlService.saveTaxes(this.taxbreakStatus()));
    return this.saving.run(
      () => this.authenticationService.withElevatedPermissions(OAuthScope.CandidateElevated, 'signTaxbreak', send),
      (isSaved) => isSaved && this.dismissModal(false),
    );
  }

  private dismissModal(isCancelled: boolean): Promise<boolean> {
    return this.modals.dismiss(isCancelled);
  }

  override goBack(): Promise<boolean> {
    return this.dismissModal(true);
  }
}
