import { Component, computed, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Country } from '#core/common/places/country';
import type { Customer } from '#core/models/customer';
import type { CustomerJointCommittee } from '#core/models/joint-committee';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Row } from '#design-system/row/row';
import type { WageTable } from '#domain/master-data/joint-committee-service';
import type { JointCommitteeEntry } from '#domain/master-data/master-data-lists';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import { CommitteeChoice, titleOf } from './committee-choice';
import { change, isBlue, namesOf, PcType } from './joint-committees';

/** Who of a joint committee gets them. */
const ecoCheques = [
  { value: 'E', name: 'settings.ecochequesE' },
  { value: 'B', name: 'settings.ecochequesB' },
  { value: 'A', name: 'settings.ecochequesA' },
] as const;

export interface ChosenCommittees {
  readonly jcs: CustomerJointCommittee[];
  /** Of Germans, who choose it with their committee. */
  readonly wageTable?: WageTable;
}

/** The joint committees under which a company hires. */
@Component({
  selector: 'brx-joint-committees',
  imports: [Row, TranslatePipe],
  template: `
    @if (hasCollars()) {
      <h2>{{ 'tk.company.jointCommittees' | translate }}</h2>
      <p class="soft">{{ 'company.jointCommittees.why' | translate }}</p>
    }
    <div class="rows">
      <bxs-row id="pcwhite" [name]="titleOf(whiteType()) | translate" (open)="openSelecterPCWhite()">
        {{ namesOf(jcswhite()) || ('company.jointCommittee.none' | translate) }}
      </bxs-row>
      @if (isGerman() && selectedWageTable(); as wageTable) {
        <bxs-row id="wageTable" [name]="'tk.category' | translate" (open)="openWageTableSelector()">
          {{ wageTable.description }}
        </bxs-row>
      }
      @if (hasCollars()) {
        <bxs-row id="pcblue" [name]="titleOf(PcType.Blue) | translate" (open)="openSelecterPCBlue()">
          {{ namesOf(jcsblue()) || ('company.jointCommittee.none' | translate) }}
        </bxs-row>
      }
      @for (committee of ecoCommittees(); track committee.code) {
        <bxs-row
          [name]="'settings.ecocheques.committee' | translate: { committee: committee.code }"
          (open)="openSelecterEcoCheques(committee)"
        >
          {{ nameOfEcoCheque(committee) | translate }}
        </bxs-row>
      }
    </div>
  `,
  styles: `
    :host {
      display: contents;
    }
  `,
})
export class JointCommitteesSection {
  private readonly committeeChoice = inject(CommitteeChoice);
  private readonly selectorService = inject(BrxSelectorService);
  private readonly translateService = inject(AppTranslateService);

  readonly customer = input.required<Customer>();
  readonly features = input.required<Readonly<Record<string, boolean>>>();
  readonly jointcommittees = input.required<readonly JointCommitteeEntry[]>();
  readonly selectedWageTable = input<WageTable>();
  readonly chosen = output<ChosenCommittees>();
  /** Whether the company washes cars, as soon as it is asked. Nothing for those of whom nobody wants to know. */
  readonly carwash = output<Promise<boolean | undefined> | undefined>();

  protected readonly isGerman = computed(() => this.customer().country === Country.Germany);
  /** White-collar and blue-collar staff have committees of their own. */
  protected readonly hasCollars = computed(() => !!this.features()['multiplejointcommittee'] && !this.isGerman());
  protected readonly whiteType = computed(() => (this.hasCollars() ? PcType.White : PcType['*']));
  protected readonly jcswhite = computed(() => this.customer().jcs.filter((one) => !isBlue(one) || !this.hasCollars()));
  protected readonly jcsblue = computed(() => this.customer().jcs.filter(isBlue));
  protected readonly ecoCommittees = computed(() => {
    const { country, jcs } = this.customer();
    if (!this.features()['ecocheques'] || country === Country.France || country === Country.Germany) return [];
    const granting = this.jointcommittees().filter(({ hasecocheque }) => hasecocheque);
    return jcs.filter(
      ({ code }, index) =>
        granting.some((entry) => entry.code === code) && jcs.findIndex((one) => one.code === code) === index,
    );
  });

  protected readonly namesOf = namesOf;
  protected readonly PcType = PcType;
  protected readonly titleOf = titleOf;

  async openSelecterPCWhite(): Promise<void> {
    if (this.isGerman()) return this.chooseGerman();
    const jcs = await this.ask(this.whiteType());
    if (jcs) this.chosen.emit({ jcs });
  }

  async openSelecterPCBlue(): Promise<void> {
    const jcs = await this.ask(PcType.Blue);
    if (!jcs) return;
    this.chosen.emit({ jcs });
    const isAsked = this.customer().country === Country.Belgium;
    const committee = isAsked ? jcs.find((one) => one.hasFlag('carwash')) : undefined;
    this.carwash.emit(committee && this.committeeChoice.askCarwash(committee));
  }

  openWageTableSelector(): Promise<void> {
    return this.chooseGerman('wageTable');
  }

  private async chooseGerman(skipToStep?: 'wageTable'): Promise<void> {
    const wageTableId = this.selectedWageTable()?.id;
    const choice = await this.committeeChoice.chooseGerman(
      this.customer(),
      this.jointcommittees(),
      wageTableId,
      skipToStep,
    );
    if (choice) this.chosen.emit(choice);
  }

  private ask = (type: PcType) => this.committeeChoice.choose(this.customer(), this.jointcommittees(), type);

  protected nameOfEcoCheque({ evtype }: CustomerJointCommittee): string {
    return ecoCheques.find(({ value }) => value === evtype)?.name ?? 'company.choose';
  }

  async openSelecterEcoCheques({ code, evtype: current }: CustomerJointCommittee): Promise<void> {
    const title = this.translateService.translate('settings.ecocheques');
    const { choice } = await this.selectorService.open(title, ecoCheques, current, { translateName: true });
    if (!choice) return;
    const { value: evtype } = choice;
    this.chosen.emit({ jcs: this.customer().jcs.map((one) => (one.code === code ? change(one, { evtype }) : one)) });
  }
}
