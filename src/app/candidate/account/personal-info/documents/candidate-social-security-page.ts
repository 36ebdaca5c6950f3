import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl, ReactiveFormsModule, Validators } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { Country } from '#core/common/places/country';
import { quietly } from '#core/errors/quietly';
import { action } from '#core/pages/action';
import { answerOf } from '#core/transport/answer-of';
import { Button } from '#design-system/button/button';
import { FormErrors } from '#design-system/form-control/form-errors';
import { TextInput } from '#design-system/text-input/text-input';
import { CandidateSocialSecurityService } from '#domain/documents/candidate-social-security-service';
import { ungrouped, socialSecurityValidator } from '#domain/forms/form-validators';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { CandidateBasePage } from '#shared/frame/pages/candidate-base-page';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { PaperSide } from '#candidate/account/papers/paper-side';
import { PaperSideUpload } from '#candidate/account/papers/paper-side-upload';

/** The French social security number, and the paper or card that proves it. */
@Component({
  selector: 'brx-candidate-social-security',
  imports: [Button, FormErrors, PaperSideUpload, ReactiveFormsModule, ScreenFrame, TextInput, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'settings.socialSecurity' | translate">
      <section class="card fields">
        <div>
          <bxs-text-input
            required
            id="social-security-number"
            autocomplete="off"
            [label]="'settings.socialSecurityNumber.label' | translate"
            [formControl]="socialSecurityNumber"
          />
          @if (isNumberWrong()) {
            <tbx-form-errors [errors]="['socialSecurity.invalid' | translate]" />
          }
          <p class="soft">{{ 'settings.socialsecuritynumber.format.info' | translate }}</p>
        </div>
      </section>
      <h2>{{ 'tk.account.social-security.title' | translate }}</h2>
      <section class="card fields">
        <brx-paper-side-upload label="tk.account.social-security.document.label" [side]="document" />
        <p class="soft">{{ 'settings.ssnrpicture.info' | translate }}</p>
      </section>
      <bxs-button
        footer
        expand="block"
        [hidden]="!hasChanged()"
        [disabled]="!canSave()"
        [loading]="saving()"
        (click)="onClickSave()"
      >
        {{ 'tk.save' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class CandidateSocialSecurityPage extends CandidateBasePage {
  readonly screenName = 'settings-social-security';
  override readonly route = CandidateRoutes.socialSecurity;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly candidateSocialSecurityService = inject(CandidateSocialSecurityService);

  private readonly storedNumber = this.candidate.nationalnr ?? '';
  readonly socialSecurityNumber = new FormControl(this.storedNumber, {
    nonNullable: true,
    validators: [Validators.required, socialSecurityValidator(Country.France)],
  });
  readonly document = new PaperSide();
  private readonly number = toSignal(this.socialSecurityNumber.valueChanges, { initialValue: this.storedNumber });
  private readonly numberState = toSignal(this.socialSecurityNumber.events, { initialValue: undefined });
  protected readonly isNumberWrong = computed(
    () =>
      !!this.numberState() &&
      ungrouped(this.number()).length >= 15 &&
      this.socialSecurityNumber.hasError('socialSecurity'),
  );
  protected readonly hasChanged = computed(() => this.number() !== this.storedNumber || this.document.isChanged());
  protected readonly canSave = computed(() => {
    this.numberState();
    return this.hasChanged() && this.socialSecurityNumber.valid && this.document.isThere();
  });
  readonly saving = action();

  protected override async brxGetData(): Promise<void> {
    if (this.loaded()) return;
    const stored = await firstValueFrom(this.candidateSocialSecurityService.getSocialSecurity(this.candidate.id));
    this.document.keep(stored?.socialSecurityFront?.urls.regular);
  }

  onClickSave(): Promise<void> {
    return this.saving.run(
      async () => {
        const file = await this.document.file();
        await answerOf(
          this.candidateSocialSecurityService.saveSocialSecurity(this.candidate.id, ungrouped(this.number()), file!),
        );
        await quietly(this.ctrl.getCandidate());
      },
      () => this.ctrl.saved(this),
    );
  }
}
