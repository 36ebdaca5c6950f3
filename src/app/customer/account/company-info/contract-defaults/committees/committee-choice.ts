import { inject, Injectable } from '@angular/core';
import { listOf } from '#core/common/values/values';
import { quietly } from '#core/errors/quietly';
import type { Customer } from '#core/models/customer';
import type { CustomerJointCommittee } from '#core/models/joint-committee';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { CustomerService } from '#core/user/customer-service';
import type { WageTable } from '#domain/master-data/joint-committee-service';
import type { JointCommitteeEntry } from '#domain/master-data/master-data-lists';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import { SelectWageTableNavManager } from '../wage-tables/select-wage-table-nav-manager';
import { change, chooseCommittees, germanScale, isBlue, makeGermanCommittee, PcType } from './joint-committees';

export interface GermanChoice {
  readonly jcs: CustomerJointCommittee[];
  readonly wageTable: WageTable;
}

/** Asks a customer under which joint committees they hire. Nothing comes back when all stays as it is. */
@Injectable({ providedIn: 'root' })
export class CommitteeChoice {
  private readonly alerts = inject(BrxAlertService);
  private readonly customerService = inject(CustomerService);
  private readonly selectorService = inject(BrxSelectorService);
  private readonly translateService = inject(AppTranslateService);
  private readonly wageTableFlow = inject(SelectWageTableNavManager);

  /** One committee for all staff, or several for a collar. */
  async choose(
    customer: Customer,
    committees: readonly JointCommitteeEntry[],
    type: PcType,
  ): Promise<CustomerJointCommittee[] | undefined> {
    const isForBlue = type === PcType.Blue;
    const offered = committees.filter((entry) => (isForBlue ? entry.ispcblue : entry.ispcwhite));
    const before = customer.jcs.filter((one) => isBlue(one) === isForBlue);
    const list = offered.map(({ id, code, name }) => ({
      id,
      value: code,
      name,
      selected: before.some((one) => one.code === code),
    }));
    const title = this.translateService.translate(titleOf(type));
    const multiSelect = type !== PcType['*'];
    const current = multiSelect ? undefined : before[0]?.code;
    const { choice } = await this.selectorService.open(title, list, current, { multiSelect });
    if (!choice || (await this.hasFutureJobs())) return undefined;
    const codes = listOf(choice).map(({ value }) => value);
    const chosen = offered.filter(({ code }) => codes.includes(code));
    const jcs = chooseCommittees(customer, offered, chosen, type);
    // Nobody hires without any.
    return jcs.length ? jcs : undefined;
  }

  /** Germans have one committee, and one of its wage tables. */
  async chooseGerman(
    customer: Customer,
    committees: readonly JointCommitteeEntry[],
    wageTableId?: number,
    skipToStep?: 'wageTable',
  ): Promise<GermanChoice | undefined> {
    const [first] = customer.jcs;
    const jointCommitteeId = committees.find(({ code }) => code === first?.code)?.id;
    const choice = await this.wageTableFlow.startFlow({ skipToStep, startingValue: { jointCommitteeId, wageTableId } });
    if (!choice) return undefined;
    const { jointCommittee, wageTable } = choice;
    if (jointCommittee) return { wageTable, jcs: [makeGermanCommittee(jointCommittee, wageTable, customer.id)] };
    const { code: wt } = wageTable;
    return { wageTable, jcs: [change(first, { wt, scale: germanScale(wt) || first.scale }), ...customer.jcs.slice(1)] };
  }

  /** Planned work keeps the terms under which it was agreed. */
  async hasFutureJobs(): Promise<boolean> {
    const answer = await quietly(this.customerService.checkFutureJobs());
    if (answer?.['hasjobs'] !== true) return false;
    await this.alerts.alertOk(this.translateService.translate('pcchange.hasfuturejobs'));
    return true;
  }

  /** Nothing when the question was left open. */
  async askCarwash({ name: header }: CustomerJointCommittee): Promise<boolean | undefined> {
    const question = { message: 'jointcommitteeselector.jc112.popupmessage', no: 'tk.no', yes: 'tk.yes' };
    const { value } = await this.alerts.ask(question, { header });
    return value === undefined ? undefined : value === 'OK';
  }
}

export const titleOf = (type: PcType): string =>
  ({ W: 'company.pcwhite', B: 'company.pcblue', '*': 'jointcommitteeselector.title' })[type];
