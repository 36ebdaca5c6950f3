import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl, ReactiveFormsModule, Validators } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';
import { Trouble } from '#core/errors/trouble';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Outdated } from '#core/transport/refusal';
import { Button } from '#design-system/button/button';
import { Textarea } from '#design-system/textarea/textarea';
import { CandidateCertificatesService } from '#domain/documents/candidate-certificates-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { ModalParams } from '#shared/dialogs/modal-params';
import { FormValidators } from '#shared/forms/form-validators';
import { ScreenFrame } from '#shared/frame/screen-frame';

const longestReason = 500;

/** Why a certificate isn't right. Gives true once it is declined. */
@Component({
  selector: 'brx-customer-decline-certificates-modal',
  imports: [Button, ReactiveFormsModule, ScreenFrame, Textarea, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'tk.certificate.validate.title' | translate">
      <p>{{ 'tk.certificate.decline.description' | translate }}</p>
      <bxs-textarea
        [label]="'tk.certificate.decline.reason' | translate"
        [placeholder]="'tk.certificate.decline.reason.placeholder' | translate"
        [charLimit]="longestReason"
        [formControl]="reason"
      />
      <bxs-button footer class="outline secondary" expand="block" (click)="goBack()">
        {{ 'tk.certificate.decline.goBack' | translate }}
      </bxs-button>
      <bxs-button
        footer
        class="danger"
        expand="block"
        [disabled]="!isValid()"
        [loading]="declining()"
        (click)="decline()"
      >
        {{ 'tk.certificate.decline' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class CustomerDeclineCertificatesModalComponent extends BasePage {
  override readonly screenName = 'decline-certificate';
  private readonly certificatesService = inject(CandidateCertificatesService);
  private readonly modalService = inject(BrxModalService);
  private readonly trouble = inject(Trouble);
  private readonly given = inject<
    ModalParams<{
      readonly candidateId: number;
      readonly certificateCandidateId: number;
      /** Fails if the candidate has replaced it. */
      readonly demandSeen: () => Promise<void>;
    }>
  >(ModalParams).data;

  protected readonly longestReason = longestReason;
  protected readonly reason = new FormControl('', {
    nonNullable: true,
    validators: [Validators.required, FormValidators.noWhiteSpaceValidator(), Validators.maxLength(longestReason)],
  });
  protected readonly isValid = toSignal(this.reason.statusChanges.pipe(map((status) => status === 'VALID')));
  readonly declining = action();

  protected decline(): Promise<void> {
    const { candidateId, certificateCandidateId, demandSeen } = this.given;
    return this.declining.run(
      async () => {
        await demandSeen();
        await this.certificatesService.denyCertificate(candidateId, certificateCandidateId, this.reason.value);
      },
      () => this.modalService.dismiss(true),
      async (refusal) => {
        await this.trouble.tell(refusal);
        if (refusal instanceof Outdated) await this.goBack();
      },
    );
  }

  override goBack(): Promise<boolean> {
    return this.modalService.dismiss(false);
  }
}
