import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';
import { isDefined } from '#core/common/values/values';
import { action } from '#core/pages/action';
import { AppController } from '#core/pages/app-controller';
import { BasePage } from '#core/pages/base-page';
import { HttpStatus } from '#core/common/wire/http-status';
import { Button } from '#design-system/button/button';
import { CandidateTaxService, type CandidateTaxInformation } from '#domain/profile/candidate-tax-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { ModalParams } from '#shared/dialogs/modal-params';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CandidateTaxIdInput } from '#shared/people/profile/candidate-tax-id-input';

export type TaxIdOutcome = 'success' | 'fillLater';

/** The number without which Germans pay the most tax. It can wait until after the acceptance. */
@Component({
  selector: 'brx-candidate-tax-id-modal',
  imports: [Button, CandidateTaxIdInput, ReactiveFormsModule, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'candidatetaxid.header' | translate">
      <h2>{{ 'candidatetaxid.title' | translate }}</h2>
      <p>{{ 'candidatetaxid.description' | translate }}</p>
      <brx-candidate-tax-id-input [formControl]="taxIdFormControl" />
      <div footer class="answers">
        @if (canWait) {
          <bxs-button class="outline" [loading]="saving()" (click)="onFillInLater()">
            {{ 'candidatetaxid.fillinlater' | translate }}
          </bxs-button>
        }
        <bxs-button [disabled]="!isSaveEnabled()" [loading]="saving()" (click)="doSave()">
          {{ (canWait ? 'tk.next' : 'tk.save') | translate }}
        </bxs-button>
      </div>
    </brx-screen>
  `,
})
export class CandidateTaxIdModal extends BasePage {
  override readonly screenName = 'Tax-id';
  override readonly ctrl = inject(AppController);
  private readonly modals = inject(BrxModalService);
  private readonly params = inject(ModalParams).data;
  private readonly taxService = inject(CandidateTaxService);

  protected readonly canWait = this.params['buttonType'] === 'fillinlater';
  protected readonly taxIdFormControl = new FormControl((this.params['taxId'] as string | undefined) ?? '', {
    nonNullable: true,
  });
  /** A number that came from the server is saved already. */
  protected readonly isSaveEnabled = toSignal(
    this.taxIdFormControl.valueChanges.pipe(map((value) => !!value && this.taxIdFormControl.valid)),
    { initialValue: false },
  );
  protected readonly saving = action();

  protected doSave(): Promise<void> {
    return this.saving.run(
      () => this.taxService.saveTaxId(this.taxIdFormControl.value),
      () => this.close('success'),
    );
  }

  /** Until then the highest bracket holds. It can only be written where the other answers are known. */
  protected onFillInLater(): Promise<void> {
    return this.saving.run(
      async () => {
        const answer = await this.taxService.getTaxInformation();
        if (answer.status === HttpStatus.OK && isComplete(answer.result))
          await this.taxService.saveTaxInformation({ ...answer.result, taxBracket: 6 });
      },
      () => this.close('fillLater'),
    );
  }

  private close(outcome: TaxIdOutcome): Promise<boolean> {
    return this.modals.dismiss(outcome);
  }
}

const isComplete = (given?: CandidateTaxInformation): given is CandidateTaxInformation =>
  [given?.children, given?.officialChildren, given?.church, given?.maritalStatus].every(isDefined);
