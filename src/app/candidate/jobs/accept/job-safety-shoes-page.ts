import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { ShoesOwner } from '#core/common/work/candidate-kinds';
import { inputOf } from '#core/navigation/door';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { NumberInput } from '#design-system/number-input/number-input';
import { FormRadioGroupComponent, type RadioGroupConfig } from '#design-system/radio-group/form-radio-group-component';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { JobDetailController } from '../detail/job-detail-controller';
import { safetyShoes } from './accept-doors';
import { JobAcceptance } from './job-acceptance';

/** Whether somebody has safety shoes, or wants a pair. */
@Component({
  selector: 'brx-safetyshoes',
  imports: [Button, Checkbox, FormRadioGroupComponent, NumberInput, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'jobdetail.acceptoffer' | translate">
      <h2>{{ 'safetyshoes.info.title' | translate }}</h2>
      <p>{{ 'safetyshoes.info.message' | translate }}</p>
      @if (bxprovidessafetyshoes) {
        <tbx-form-radio-group [config]="question" (checkedChange)="requiresshoes.set($event)" />
        @if (requiresshoes()) {
          <bxs-number-input
            required
            inDecimalFormat
            [label]="'safetyshoes.size.label' | translate"
            (valueChange)="shoeSize.set($event ?? undefined)"
          />
        }
      } @else {
        <bxs-checkbox
          required
          [text]="'safety.info.haveshoes' | translate"
          [value]="requiresshoes() === false"
          (valueChanged)="requiresshoes.set($event ? false : null)"
        />
      }
      <bxs-button footer expand="block" [disabled]="checkDisabled()" [loading]="accepting()" (click)="continue()">
        {{ 'jobdetail.acceptoffer' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class JobSafetyShoesPage extends BasePage {
  override readonly screenName = 'safety-shoes';
  override readonly route = safetyShoes.address;
  override readonly ctrl = inject(JobDetailController);
  private readonly acceptance = inject(JobAcceptance);

  private readonly pending = inputOf(safetyShoes);
  protected readonly bxprovidessafetyshoes = Boolean(this.pending?.job.bxprovidessafetyshoes);
  /** Whether the candidate wants a pair; null until that is told. */
  protected readonly requiresshoes = signal<boolean | null>(null);
  protected readonly shoeSize = signal<number | undefined>(undefined);
  protected readonly question: RadioGroupConfig<boolean> = {
    name: 'shoes',
    options: [
      { value: true, label: this._('safety.info.wantshoes') },
      { value: false, label: this._('safety.info.haveshoes') },
    ],
  };
  protected readonly checkDisabled = computed(
    () => this.requiresshoes() === null || (this.requiresshoes() === true && !this.shoeSize()),
  );
  protected readonly accepting = action();

  protected override async brxGetData(): Promise<void> {
    if (!this.pending) await this.backToOpener();
  }

  protected continue(): Promise<void> {
    const hasShoes = !this.requiresshoes();
    return this.accepting.run(
      () =>
        this.acceptance.proceed({
          ...this.pending!,
          shoeOwner: hasShoes ? ShoesOwner.Candidate : ShoesOwner.BRELLIX,
          shoeSize: this.shoeSize(),
        }),
      (next) => {
        // With a pair of one's own, the next acceptance leaves out this question.
        this.ctrl.candidate.hasshoes = hasShoes;
        return next?.();
      },
      this.acceptance.leadBack,
    );
  }
}
