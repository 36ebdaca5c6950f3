import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl, FormGroup, Validators } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { map, type Observable } from 'rxjs';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { ApiNotWorkedReason } from '#core/common/wire/rest-models/contract-models';
import { Trouble } from '#core/errors/trouble';
import { action } from '#core/pages/action';
import { AppController } from '#core/pages/app-controller';
import { BasePage } from '#core/pages/base-page';
import { Once } from '#core/transport/once';
import { Button } from '#design-system/button/button';
import { Label } from '#design-system/label/label';
import { SharedCustomerFreelanceContractsService } from '#domain/contracts/shared-customer-freelance-contracts-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { ModalParams } from '#shared/dialogs/modal-params';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import { Facts } from '#shared/formats/facts';
import { FormValidators } from '#shared/forms/form-validators';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CancellationReason } from './cancellation-reason';
import { cancellationWarnings } from './cancellation-warning';

const reasons = [
  { value: 1, text: 'planning.cellstatus.ill', why: ApiNotWorkedReason.Ill },
  { value: 2, text: 'planning.cellstatus.legallyAbsent', why: ApiNotWorkedReason.Legal },
  { value: 3, text: 'time.confirmshift.absent.consent', why: ApiNotWorkedReason.MutualConsent },
] as const;

/** Why somebody cancels days of a freelance contract. Gives "back" if people want to choose other days. */
@Component({
  selector: 'brx-cancel-freelance-contract',
  imports: [Button, CancellationReason, Facts, Label, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'jobdetail.cancelcontract' | translate">
      @if (subject) {
        <bxs-label icon="calendar"><brx-facts [text]="subject" /></bxs-label>
      }
      <brx-cancellation-reason
        needsRemarks
        [reason]="reason()?.name"
        [remarks]="cancelForm.controls.cancelReasonText"
        [warning]="warning()"
        (choose)="openCancelReasonsSelector()"
      />
      <bxs-button footer expand="block" [disabled]="!isValid()" [loading]="sending()" (click)="requestCancelContract()">
        {{ 'jobdetail.send' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class CancelFreelanceContractModal extends BasePage {
  override readonly screenName = 'cancel-freelance-contract';
  override readonly ctrl = inject(AppController);
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly contractsService = inject(SharedCustomerFreelanceContractsService);
  private readonly modalService = inject(BrxModalService);
  private readonly once = inject(Once);
  private readonly params = inject(ModalParams);
  private readonly selectorService = inject(BrxSelectorService);
  private readonly trouble = inject(Trouble);

  /** The same days in words. Customers read whose they are, too. */
  protected readonly subject = this.params.data['subject'] as string | undefined;
  private readonly selectedDays = this.params.get<readonly number[]>('days');
  /** Reads the days anew, in case the answer to the cancellation got lost. */
  private readonly areCancelled = this.params.get<() => Promise<boolean>>('areCancelled');
  private readonly customerCancel = this.params.get<string>('requestedBy') === 'Customer';
  private readonly freelanceReasons = reasons.map((reason) => ({ ...reason, name: this._(reason.text) }));

  protected readonly cancelForm = new FormGroup({
    cancelReason: new FormControl<(typeof this.freelanceReasons)[number] | null>(null, Validators.required),
    cancelReasonText: new FormControl('', {
      nonNullable: true,
      validators: [Validators.required, Validators.minLength(3), FormValidators.noWhiteSpaceValidator()],
    }),
  });
  protected readonly reason = toSignal(this.cancelForm.controls.cancelReason.valueChanges);
  protected readonly isValid = toSignal(this.cancelForm.statusChanges.pipe(map((status) => status === 'VALID')));
  protected readonly warning = computed(() => {
    const reason = this.reason();
    return reason && !this.customerCancel ? cancellationWarnings[reason.value] : undefined;
  });
  readonly sending = action();

  protected async openCancelReasonsSelector(): Promise<void> {
    const { cancelReason, cancelReasonText } = this.cancelForm.controls;
    const title = this._('jobdetail.reason');
    const { choice } = await this.selectorService.open(title, this.freelanceReasons, cancelReason.value?.value);
    if (!choice || choice.value === cancelReason.value?.value) return;
    // What was written belongs to the reason before.
    cancelReasonText.reset();
    cancelReason.setValue(choice);
  }

  protected requestCancelContract(): Promise<void> {
    const { cancelReason, cancelReasonText } = this.cancelForm.getRawValue();
    const request = {
      why: cancelReason?.why ?? ApiNotWorkedReason.Unknown,
      reason: cancelReasonText,
      contractDayIds: this.selectedDays,
    };
    return this.sending.run(
      () =>
        this.once.change(
          ['cancellation', request.contractDayIds],
          (): Observable<unknown> =>
            this.customerCancel
              ? this.contractsService.cancelCustomerContractDays(this.activeUser.id, request)
              : this.contractsService.cancelCandidateContractDays(this.activeUser.id, request),
          this.areCancelled,
        ),
      async () => {
        // The freelancer still has to agree with the customer, and may come until then.
        const who = this.customerCancel ? 'customer' : 'candidate';
        await this.ctrl.showToast(`jobdetail.${who}cancelledcontract.message`, true);
        await this.modalService.dismiss();
      },
      // Other days may be left to cancel.
      async (refusal) => {
        await this.trouble.tell(refusal);
        await this.goBack();
      },
    );
  }

  override goBack(): Promise<boolean> {
    return this.modalService.dismiss('back');
  }
}
