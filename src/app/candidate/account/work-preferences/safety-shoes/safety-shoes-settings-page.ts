import { Component, inject } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { toServerValue } from '#core/common/wire/wire-flags';
import type { Candidate } from '#core/models/candidate';
import { Button } from '#design-system/button/button';
import { NumberInput } from '#design-system/number-input/number-input';
import { FormRadioGroupComponent, type RadioGroupConfig } from '#design-system/radio-group/form-radio-group-component';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { CandidateSettingsBasePage } from '#shared/frame/pages/candidate-settings-base-page';
import { ScreenFrame } from '#shared/frame/screen-frame';

/** Whether the candidate has safety shoes, and in which size. */
@Component({
  selector: 'brx-safety-shoes',
  imports: [Button, FormRadioGroupComponent, FormsModule, NumberInput, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'settings.preferences.safety-shoes.title' | translate">
      <h2>{{ 'account.haveshoes.title' | translate }}</h2>
      <section class="card">
        <tbx-form-radio-group [config]="question" (checkedChange)="change({ hasshoes: $event ?? undefined })" />
      </section>
      <h2>{{ 'account.shoesize.title' | translate }}</h2>
      <section class="card">
        <bxs-number-input
          id="shoesize"
          inDecimalFormat
          optional
          [label]="'account.shoesize.label' | translate"
          [ngModel]="candidate.shoesize ?? null"
          (ngModelChange)="change({ shoesize: $event })"
        />
      </section>
      <bxs-button
        footer
        expand="block"
        [hidden]="!hasChanged()"
        [disabled]="!shoesSizePositive()"
        [loading]="isLoading()"
        (click)="updateData()"
      >
        {{ 'tk.save' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class SafetyShoesSettingsPage extends CandidateSettingsBasePage {
  readonly screenName = 'Settings-safety-shoes';
  override readonly route = CandidateRoutes.prefsafetyshoes;
  override readonly ctrl = inject(AccountCandidateController);

  protected readonly question: RadioGroupConfig<boolean> = {
    name: 'safetyshoes',
    value: this.ctrl.candidate.hasshoes,
    options: [
      { value: true, label: this._('tk.yes') },
      { value: false, label: this._('tk.no') },
    ],
  };
  private readonly before = { ...this.ctrl.candidate };

  protected override getFields({ hasshoes, shoesize }: Candidate): object {
    return { hasshoes: hasshoes === undefined ? undefined : toServerValue(hasshoes), shoesize };
  }

  override hasChanged(): boolean {
    const { hasshoes, shoesize } = this.candidate;
    return hasshoes !== this.before.hasshoes || (shoesize ?? 0) !== (this.before.shoesize ?? 0);
  }

  protected shoesSizePositive(): boolean {
    return (this.candidate.shoesize ?? 0) >= 0;
  }

  protected change(fields: Partial<Pick<Candidate, 'hasshoes' | 'shoesize'>>): void {
    this.candidate = Object.assign(this.candidate, fields);
  }
}
