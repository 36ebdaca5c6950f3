import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';
import { mergeEdits } from '#core/common/values/merge-edits';
import { CandidateType } from '#core/common/work/candidate-type';
import { PaymentMethod } from '#core/common/work/customer-kinds';
import { toServerValue } from '#core/common/wire/wire-flags';
import { Candidate } from '#core/models/candidate';
import type { CustomerSubfunction, CustomerTeam } from '#core/models/customer-record';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import type { Refusal } from '#core/transport/refusal';
import { Button } from '#design-system/button/button';
import { Label } from '#design-system/label/label';
import { FormRadioGroupComponent } from '#design-system/radio-group/form-radio-group-component';
import { Row } from '#design-system/row/row';
import { TextInput } from '#design-system/text-input/text-input';
import { Toggle } from '#design-system/toggle/toggle';
import { PoolController } from '#domain/pool/pool-controller';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { ModalParams } from '#shared/dialogs/modal-params';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import { Formats } from '#shared/formats/formats';
import { joinFacts } from '#shared/formats/join-facts';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { namesOfLabels } from '#shared/people/profile/labels-of';
import {
  amountsOf,
  buildPreferencesForm,
  hasChanged,
  type Preferences,
  type TransportFeeOption,
  transportFeeProblem,
  type WageOption,
  wageProblem,
} from './preferences-form';

/** What holds for one person of the pool. Gives the candidate's new fields once they are saved. */
@Component({
  selector: 'brx-specific-wage-modal',
  imports: [
    Button,
    FormRadioGroupComponent,
    Label,
    ReactiveFormsModule,
    Row,
    ScreenFrame,
    TextInput,
    Toggle,
    TranslatePipe,
  ],
  templateUrl: './specific-wage-modal.html',
  styleUrl: './specific-wage-modal.scss',
})
export class SpecificWageModal extends BasePage {
  override readonly screenName = 'specific-wage-modal';
  override readonly ctrl = inject(PoolController);
  private readonly alertService = inject(BrxAlertService);
  private readonly modalService = inject(BrxModalService);
  private readonly selectorService = inject(BrxSelectorService);

  protected readonly candidate = inject(ModalParams).get<Candidate>('candidate');
  private readonly formats = inject(Formats);
  protected readonly form = buildPreferencesForm(this.candidate, this.formats);
  private readonly before = this.form.getRawValue();
  protected readonly values = toSignal(this.form.valueChanges.pipe(map(() => this.form.getRawValue())), {
    initialValue: this.before,
  });
  protected readonly saving = action();

  protected readonly wageOptions = {
    name: 'wageoption',
    options: [
      { value: 'B' as WageOption, label: this._('CreateJob.minimumwage') },
      { value: 'O' as WageOption, label: this._('CreateJob.OtherWage') },
    ],
  };
  protected readonly transportFeeOptions = {
    name: 'transportfeeoption',
    options: [
      { value: 'U' as TransportFeeOption, label: this._('CreateJob.defaulttransportfeelogic') },
      { value: 'F' as TransportFeeOption, label: this._('CreateJob.fixedtransportfeelogic') },
    ],
  };

  protected readonly wageProblem = computed(() => wageProblem(this.values()));
  protected readonly transportFeeProblem = computed(() =>
    this.features['extratransportfee'] ? transportFeeProblem(this.values()) : undefined,
  );
  protected readonly hasChanged = computed(() => hasChanged(this.before, this.values()));
  protected readonly canSave = computed(() => !this.wageProblem() && !this.transportFeeProblem());

  // What this customer may choose for this person

  protected readonly canBeTopper =
    !!this.features['topper'] && this.ctrl.customer.paymentmethod === PaymentMethod.PostPaid;
  protected readonly canSwitchEmployee = this.mayBecomeEmployee();
  protected readonly hasTeams = !!this.ctrl.customer.teams.length;
  protected readonly hasLabels = !!this.ctrl.customer.labels.length;
  protected readonly showPayHolidaysDouble = this.ctrl.customer.jcs.some((one) => one.hasFlag('poolpayholidaysdouble'));
  private readonly asRead = this.toSend(this.before);

  /** Whether somebody can become an employee, or cease to be one: not while a contract is running or agreed. */
  private mayBecomeEmployee(): boolean {
    const { type, hascontractwithcust, hasfuturejobswithcust } = this.candidate;
    if (!this.ctrl.customer.hasemployees) return false;
    return type === CandidateType.Employee
      ? !hasfuturejobswithcust
      : type === CandidateType.Payroll && !hascontractwithcust;
  }

  protected readonly subfunctionName = computed(() => {
    const chosen = this.ctrl.customer.subfunctions.find(({ id }) => id === this.values().subfunction);
    return chosen ? joinFacts(chosen.name, this.kindOf(chosen)) : '';
  });
  protected readonly teamName = computed(() => {
    const chosen = this.ctrl.customer.teams.find(({ id }) => id === this.values().team);
    return chosen ? this.nameOfTeam(chosen) : '';
  });
  protected readonly labelNames = computed(() => namesOfLabels(this.ctrl.customer, this.values().labels));

  private kindOf({ type }: CustomerSubfunction): string {
    const kind = type?.toUpperCase();
    return kind === 'W' || kind === 'B' ? this._(`CreateJob.categoryType${kind}`) : '';
  }

  private nameOfTeam({ name, companyunit }: CustomerTeam): string {
    const unit = this.ctrl.customer.companyunits.find((one) => one.companyunit === companyunit);
    return joinFacts(name, unit?.companyunitname);
  }

  protected async openSelecterSubFunctions(): Promise<void> {
    const items = this.ctrl.customer.subfunctions.map((one) => {
      const category = one.wtCategoryDescription ?? (one.category && `Cat ${one.category}`);
      return { id: one.id, name: joinFacts(one.name, category), note: joinFacts(one.wt, this.kindOf(one)) };
    });
    const { subfunction } = this.form.controls;
    const { choice } = await this.selectorService.open(this._('tk.subfunction'), items, subfunction.value);
    if (choice) subfunction.setValue(choice.id);
  }

  protected async openSelecterTeams(): Promise<void> {
    const items = this.ctrl.customer.teams.map((one) => ({ id: one.id, name: this.nameOfTeam(one) }));
    const { team } = this.form.controls;
    const { choice } = await this.selectorService.open(this._('CreateJob.team'), items, team.value);
    if (choice) team.setValue(choice.id);
  }

  protected async openSelecterLabels(): Promise<void> {
    const { labels } = this.form.controls;
    const items = this.ctrl.customer.labels.map(({ id, name }) => ({
      id,
      name,
      selected: labels.value.some(({ label }) => label === id),
    }));
    const { choice } = await this.selectorService.open(this._('CreateJob.labels'), items, '', { multiSelect: true });
    if (choice) labels.setValue(choice.map(({ id: label }) => ({ label })));
  }

  protected setWage(): Promise<void> {
    return this.saving.run(
      async () => {
        const stored = await this.ctrl.readFavorite(this.candidate.id);
        const now = this.toSend(buildPreferencesForm(stored, this.formats).getRawValue(), stored.type);
        return this.ctrl.saveFavoriteDetail(mergeEdits(this.asRead, now, this.toSend(this.values())));
      },
      ({ candidate }) => this.modalService.dismiss(preferencesIn(new Candidate(Object(candidate)))),
      (refusal) => this.sayWhy(refusal),
    );
  }

  private toSend(values: Preferences, type = this.candidate.type) {
    const { sendinstantcontract, istopper, meexception, payholidaysdouble, subfunction, team, labels } = values;
    return {
      link: this.candidate.id,
      ...amountsOf(values),
      sendinstantcontract: toServerValue(sendinstantcontract),
      istopper: toServerValue(istopper),
      subfunction,
      meexception: toServerValue(meexception),
      type: typeToSave(type, values.isEmployee),
      team,
      labels,
      payholidaysdouble: this.showPayHolidaysDouble ? toServerValue(payholidaysdouble) : undefined,
    };
  }

  /** The server may name the lowest wage that it takes. */
  private sayWhy({ message, answer }: Refusal): Promise<void> {
    const params = { gph: (answer as { gph?: unknown } | undefined)?.gph };
    return this.alertService.alertOk(this.ctrl.translateService.translate(message || 'error.unknown', params));
  }
}

function typeToSave(type: CandidateType, isEmployee: boolean): CandidateType {
  if (type === CandidateType.Employee) return isEmployee ? type : CandidateType.Payroll;
  return isEmployee ? CandidateType.Employee : type;
}

/** What the profile shows of them. */
function preferencesIn({ rgph, extratransportfee, sendinstantcontract, istopper, ...candidate }: Candidate) {
  const { type, subfunction, subfunctionname, team, teamname, labels, meexception, payholidaysdouble } = candidate;
  return {
    rgph,
    extratransportfee,
    sendinstantcontract,
    istopper,
    type,
    subfunction,
    subfunctionname,
    team,
    teamname,
    labels,
    meexception,
    payholidaysdouble,
  };
}
