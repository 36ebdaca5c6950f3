import { Component, inject } from '@angular/core';
import { FormControl, ReactiveFormsModule, Validators } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { action } from '#core/pages/action';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { CandidateService } from '#core/user/candidate-service';
import { Button } from '#design-system/button/button';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { Picture } from '#design-system/picture/picture';
import { BaseModal } from '#shared/dialogs/base-modal';
import { OpenUrlService } from '#shared/phone/open-url-service';
import { MessageScreen } from '#shared/frame/message-screen/message-screen';

/** The terms have changed since the candidate was here. */
@Component({
  selector: 'brx-accept-terms-and-conditions',
  imports: [Button, Checkbox, MessageScreen, Picture, ReactiveFormsModule, TranslatePipe],
  template: `
    <brx-message-screen
      [heading]="'register.terms.title' | translate"
      [text]="'register.termsV9-6.description' | translate"
    >
      <bxs-picture picture path="assets/images/icon-notodos.svg" />
      <bxs-button class="text-only" (click)="readTerms()">{{ 'tk.readHere' | translate }}</bxs-button>
      <ng-container ngProjectAs="[actions]">
        <bxs-checkbox [formControl]="accepted" [text]="'register.terms.label' | translate" />
        <bxs-button
          data-testid="btnApprove"
          expand="block"
          [disabled]="accepted.invalid"
          [loading]="sending()"
          (click)="approve()"
        >
          {{ 'tk.next' | translate }}
        </bxs-button>
      </ng-container>
    </brx-message-screen>
  `,
})
export class AcceptTermsAndConditionsModal extends BaseModal {
  private readonly candidateService = inject(CandidateService);
  private readonly openUrlService = inject(OpenUrlService);
  private readonly translateService = inject(AppTranslateService);

  readonly accepted = new FormControl(false, { nonNullable: true, validators: Validators.requiredTrue });
  readonly sending = action();

  readTerms(): Promise<void> {
    return this.openUrlService.openUrl(this.translateService.translate('register.termsurl'));
  }

  approve(): Promise<void> {
    return this.sending.run(
      () => this.candidateService.acceptTermsAndConditionsUnitrail(),
      () => this.dismiss({ isSuccess: true }),
    );
  }
}
