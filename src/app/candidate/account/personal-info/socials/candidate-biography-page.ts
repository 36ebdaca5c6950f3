import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl, ReactiveFormsModule, Validators } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { HttpStatus } from '#core/common/wire/http-status';
import { quietly } from '#core/errors/quietly';
import { action } from '#core/pages/action';
import { sendOrFind } from '#core/transport/once';
import { Button } from '#design-system/button/button';
import { Textarea } from '#design-system/textarea/textarea';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { FlowService } from '#shared/flows/flow-service';
import { FormValidators } from '#shared/forms/form-validators';
import { CandidateBasePage } from '#shared/frame/pages/candidate-base-page';
import { InfoBoxComponent, type InfoBoxConfig } from '#shared/frame/messages/info-box-component';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { InstantContractInfoFlag } from '#shared/work/badges/instant-contract-info-flag';

/** What candidates tell companies about themselves. */
@Component({
  selector: 'brx-candidate-biography',
  imports: [Button, InfoBoxComponent, ReactiveFormsModule, ScreenFrame, Textarea, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'me.myself' | translate">
      @if (infoBoxConfig; as config) {
        <brx-info-box [config]="config" />
      }
      <p>{{ 'tk.settinsAboutMe.tellUsMoreTextArea.subTitle' | translate }}</p>
      <section class="card fields">
        <bxs-textarea
          [label]="'me.mytext' | translate"
          [rows]="8"
          [charLimit]="maxTextLength"
          [bottomLabel]="'tk.settingsAboutMe.aboutMeTextArea.min100chars' | translate"
          [formControl]="biographyInputControl"
        />
      </section>
      <bxs-button
        footer
        expand="block"
        [hidden]="!hasChanged()"
        [disabled]="!canSave()"
        [loading]="saving()"
        (click)="doSave()"
      >
        {{ 'tk.save' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class CandidateBiographyPage extends CandidateBasePage {
  readonly screenName = 'settings-biography';
  override readonly route = CandidateRoutes.biography;
  override readonly ctrl = inject(AccountCandidateController);

  private readonly flows = inject(FlowService);

  protected readonly maxTextLength = 2000;
  protected readonly infoBoxConfig: InfoBoxConfig | undefined = inject(InstantContractInfoFlag).showInstantContractInfo
    ? {
        type: 'instantContract',
        title: this._('tk.getInstantContract.stepAboutMe'),
        description: this._('tk.getInstantContract.aboutMeAlert.text'),
      }
    : undefined;
  readonly biographyInputControl = new FormControl(this.candidate.abouttext, {
    nonNullable: true,
    validators: [
      Validators.required,
      Validators.maxLength(this.maxTextLength),
      FormValidators.noWhiteSpaceValidator(),
      FormValidators.minLengthWithoutSpaces(100),
    ],
  });
  private readonly text = toSignal(this.biographyInputControl.valueChanges, { initialValue: this.candidate.abouttext });
  protected readonly hasChanged = computed(() => this.text() !== this.candidate.abouttext);
  protected readonly canSave = computed(() => this.hasChanged() && this.biographyInputControl.valid);
  readonly saving = action();

  doSave(): Promise<void> {
    const text = this.text();
    const findStored = async () => {
      await this.ctrl.getCandidate();
      return this.candidate.abouttext === text && { status: HttpStatus.OK };
    };
    return this.saving.run(
      async () => {
        const answer = await sendOrFind(() => this.ctrl.candidateService.updateAboutText(text), findStored);
        if (answer.status === HttpStatus.OK) {
          this.candidate.abouttext = text;
          await quietly(this.ctrl.getCandidate());
        }
        return answer;
      },
      () => this.ctrl.saved(this),
    );
  }

  /** Nobody writes such a text twice. */
  override async goBack(): Promise<void> {
    const isStored = this.text() === this.candidate.abouttext;
    if (isStored || (await this.flows.mayLoseInput())) await super.goBack();
  }
}
