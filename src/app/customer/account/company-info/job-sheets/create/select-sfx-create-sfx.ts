import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { RiskLevelId } from '#core/common/work/subfunction-kinds';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { FormRadioGroupComponent, type RadioGroupConfig } from '#design-system/radio-group/form-radio-group-component';
import { Row } from '#design-system/row/row';
import type { SubfunctionEntry } from '#domain/subfunctions/subfunction-service';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import type { SelectorItem } from '#shared/dialogs/selector/selector-types';
import { Facts } from '#shared/formats/facts';
import { joinFacts } from '#shared/formats/join-facts';
import type { FunctionEntry } from '../subfunction-controller';
import { CreateSfxStep } from './create-sfx-step';
import { CreateSfxStepBase } from './create-sfx-step-base';
import type { SelectedWork } from './create-sfx-types';

/** Whether a doctor has to see people before they do the work. */
const MoRequired = { no: 0, yes: 1, dontKnow: 2 } as const;

/** Which work the job sheet is about. */
@Component({
  selector: 'brx-select-sfx-create-sfx',
  imports: [Checkbox, CreateSfxStep, Facts, FormRadioGroupComponent, Row, TranslatePipe],
  template: `
    <brx-create-sfx-step [step]="this" [heading]="'createsfx.selectfunctions.title' | translate">
      <div class="rows">
        <bxs-row id="btnSelectFunction" [name]="'tk.function' | translate" (open)="chooseFunction()">
          {{ selectedFx()?.name ?? ('createsfx.selectfunctions.choose' | translate) }}
        </bxs-row>
        @if (selectedFx()) {
          <bxs-row id="btnSelectSubFunction" [name]="'tk.subfunction' | translate" (open)="chooseSubfunction()">
            <brx-facts [text]="selectedSfxName() || ('createsfx.selectfunctions.choose' | translate)" />
          </bxs-row>
        }
      </div>
      @if (selectedSfx(); as work) {
        @if (work.isDangerousOrUnhealthy) {
          <section class="card fields">
            <bxs-checkbox
              [text]="'tk.createsfx.dangerousunhealthywork.checkbox' | translate"
              [value]="isDangerousOrUnhealthy()"
              (valueChanged)="isDangerousOrUnhealthy.set(!!$event)"
            />
          </section>
        }
        @if (sfxFlow.enableSelectMo) {
          <section class="card fields">
            <h2>{{ 'createsfx.selectfunctions.morequired' | translate }}</h2>
            <p class="soft">{{ 'createsfx.selectfunctions.morequired.why' | translate }}</p>
            <!-- Each kind of work begins with its own answer. -->
            @for (question of [moQuestion()]; track question) {
              <tbx-form-radio-group [config]="question" (checkedChange)="moRequired.set($event ?? undefined)" />
            }
          </section>
        }
      }
    </brx-create-sfx-step>
  `,
})
export class SelectSfxCreateSfx extends CreateSfxStepBase {
  readonly stepKeyType = 'select-sfx';
  private readonly selectorService = inject(BrxSelectorService);

  private readonly functions = signal<readonly FunctionEntry[]>([]);
  private readonly subfunctions = signal<readonly SubfunctionEntry[]>([]);
  readonly selectedFx = signal<FunctionEntry | undefined>(undefined);
  readonly selectedSfx = signal<SubfunctionEntry | undefined>(undefined);
  readonly selectedSfxName = computed(() => this.nameOf(this.selectedSfx()));
  readonly moRequired = signal<number | undefined>(undefined);
  readonly isDangerousOrUnhealthy = signal(false);

  protected readonly moQuestion = computed((): RadioGroupConfig<number> => {
    const isRequired = needsDoctor(this.selectedSfx());
    return {
      value: isRequired ? MoRequired.yes : MoRequired.no,
      name: 'moRequired',
      options: [
        { value: MoRequired.yes, label: this._('tk.yes') },
        { value: MoRequired.no, label: this._('tk.no'), disabled: isRequired },
        {
          value: MoRequired.dontKnow,
          label: this._('createsfx.selectfunctions.dontknow'),
          disabled: isRequired,
        },
      ],
    };
  });

  readonly isValid = computed(() => !!this.selectedSfx());
  readonly result = computed((): SelectedWork => ({
    subfunctionId: this.selectedSfx()?.id ?? -1,
    isMedicalExaminationRequired: this.sfxFlow.enableSelectMo && !!this.moRequired(),
    isDangerousOrUnhealthy: this.isDangerousOrUnhealthy(),
  }));

  /** What a customer can describe follows from its joint committees, so without any they come first. */
  protected override async fetchData(): Promise<void> {
    const { functions, subfunctions } = await this.subfunctionCtrl.getFunctionsAndSubfunctions();
    this.functions.set(functions);
    this.subfunctions.set(subfunctions);
    if (functions.length) return;
    await this.alerts.alertOk(this._('tk.createsfx.nofunctionsmessage'));
    await this.sfxFlow.closeFlow();
    await this.ctrl.navManager.customer.goTo(CustomerRoutes.companyinfofunctions);
  }

  protected async chooseFunction(): Promise<void> {
    const sectors = new Map(this.functions().map(({ sectorId, sectorName }) => [sectorId, sectorName]));
    const list = [...sectors].flatMap(([id, name]): SelectorItem[] => [
      { name, header: true },
      ...this.functions().filter(({ sectorId }) => sectorId === id),
    ]);
    const { choice } = await this.selectorService.open(this._('tk.function'), list, this.selectedFx()?.id);
    if (!choice) return;
    this.selectedFx.set(this.functions().find(({ id }) => id === choice.id));
    this.take(undefined);
  }

  protected async chooseSubfunction(): Promise<void> {
    const list = this.subfunctions()
      .filter(({ functionId }) => functionId === this.selectedFx()?.id)
      .map((work) => ({ id: work.id, name: this.nameOf(work), note: this.noteOf(work) }));
    const { choice } = await this.selectorService.open(this._('tk.subfunction'), list, this.selectedSfx()?.id);
    if (choice && choice.id !== this.selectedSfx()?.id)
      this.take(this.subfunctions().find(({ id }) => id === choice.id));
  }

  private take(work?: SubfunctionEntry): void {
    this.selectedSfx.set(work);
    this.moRequired.set(needsDoctor(work) ? MoRequired.yes : MoRequired.no);
    this.isDangerousOrUnhealthy.set(!!work?.isDangerousOrUnhealthy);
    this.sfxFlow.goodConductCertificateDefaultValue = !!work?.goodConductCertificateRequired;
  }

  private nameOf(work?: SubfunctionEntry): string {
    if (!work) return '';
    return joinFacts(
      work.subfunctionName,
      work.wageTableCategoryDescription ?? `${this._('tk.category')} ${work.category}`,
    );
  }

  private noteOf({ wt, type }: SubfunctionEntry): string {
    const kind = { B: 'CreateJob.categoryTypeB', W: 'CreateJob.categoryTypeW' }[type.toUpperCase()];
    return [wt, kind && this._(kind)].filter(Boolean).join(' - ');
  }
}

const needsDoctor = (work?: SubfunctionEntry) => work?.riskLevelId === RiskLevelId.MedicalExaminationRequired;
