import { computed, inject, Injectable, signal } from '@angular/core';
import type { CustomerJointCommittee } from '#core/models/joint-committee';
import { AppTranslateService } from '#core/texts/app-translate-service';
import type { RadioGroupConfig } from '#design-system/radio-group/form-radio-group-component';
import type { WageTable } from '#domain/master-data/joint-committee-service';
import type { JointCommitteeEntry } from '#domain/master-data/master-data-lists';
import { hasCommittee } from '../committees/joint-committees';
import { ContractSettingsStore } from '../contract-settings';
import { WageTableController } from './wage-table-controller';

type Committees = readonly CustomerJointCommittee[];

/** The wage tables of a customer's first joint committee, and the one that is chosen for all of them. */
@Injectable()
export class WageTableChoice {
  private readonly controller = inject(WageTableController);
  private readonly store = inject(ContractSettingsStore);
  private readonly texts = inject(AppTranslateService);
  private readonly committee = signal<CustomerJointCommittee | undefined>(undefined);

  readonly all = signal<readonly WageTable[]>([]);
  /** The one that the committee has. */
  readonly selected = computed(() => this.all().find(({ code }) => code === this.committee()?.wt));
  readonly question = computed((): RadioGroupConfig<string> => ({
    name: 'wageTable',
    required: true,
    label: this.texts.translate('company.scale', { committee: this.committee()?.name }),
    value: this.store.settings().wageTable,
    options: this.all().map(({ code, description }) => ({ value: code, label: description })),
  }));

  /** Also for customers who only work with freelancers: they may turn back to other staff on the same page. */
  async read(jcs: Committees, entries: readonly JointCommitteeEntry[]): Promise<readonly WageTable[]> {
    const id = entries.find(({ code }) => code === jcs[0]?.code)?.id;
    const isNeeded = this.controller.shouldHandleWageTable() || hasCommittee(jcs, 'wagetableconfiguration');
    return id && isNeeded ? this.controller.getWageTables(id) : [];
  }

  /** A choice that is among them stays. */
  offer(wageTables: readonly WageTable[], [committee]: Committees): void {
    this.committee.set(committee);
    this.all.set(wageTables);
    const chosen = wageTables.find(({ code }) => code === this.store.settings().wageTable);
    this.store.set({ wageTable: (chosen ?? this.selected())?.code });
  }

  /** Where there is none to choose, nobody waits for a choice. */
  isNeeded(jcs: Committees): boolean {
    const mayChoose = this.all().length > 0 && !this.store.isFreelanceOnly();
    return mayChoose && jcs.some((one) => one.hasFlag('wagetableconfiguration') === true);
  }
}
