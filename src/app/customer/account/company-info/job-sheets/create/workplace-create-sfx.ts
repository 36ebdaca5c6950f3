import { Component, computed, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { succeed } from '#core/transport/refusal';
import { FormRadioGroupComponent, type RadioGroupConfig } from '#design-system/radio-group/form-radio-group-component';
import { CreateSfxStep } from './create-sfx-step';
import { CreateSfxStepBase } from './create-sfx-step-base';

/** At what kind of place the work is done. */
@Component({
  selector: 'brx-workplace-create-sfx',
  imports: [CreateSfxStep, FormRadioGroupComponent, TranslatePipe],
  template: `
    <brx-create-sfx-step [step]="this" [heading]="'createsfx.workplace.localization' | translate">
      @if (workplaces(); as config) {
        <section class="card">
          <tbx-form-radio-group [config]="config" (checkedChange)="workplaceId.set($event ?? undefined)" />
        </section>
      }
    </brx-create-sfx-step>
  `,
})
export class WorkplaceCreateSfx extends CreateSfxStepBase {
  readonly stepKeyType = 'workingplace';
  readonly workplaces = signal<RadioGroupConfig<number> | undefined>(undefined);
  readonly workplaceId = signal<number | undefined>(undefined);
  readonly isValid = computed(() => !!this.workplaces()?.options.some(({ value }) => value === this.workplaceId()));
  readonly result = computed(() => ({ workplaceId: this.workplaceId() }));

  protected override async fetchData(): Promise<void> {
    const [usual, all] = await Promise.all([
      this.subfunctionCtrl.getWorkplace(this.sfxFlow.createFlowSubfunctionId),
      this.subfunctionCtrl.getAllWorkplaces(),
    ]);
    const value = succeed(usual).result?.id;
    this.workplaceId.set(value);
    this.workplaces.set({ value, name: 'workplace', options: all.map(({ id, name }) => ({ value: id, label: name })) });
  }
}
