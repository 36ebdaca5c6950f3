import { inject, Injectable, type Type } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import type { ApiWeekPlanning } from '#api/core/models/blanket-work';
import type { ApiCandidate } from '#api/core/models/candidates';
import type { ApiOpeningHours } from '#api/core/models/customers';
import { addDays } from '#core/common/dates/dates';
import { weekDaysFromMonday } from '#core/common/dates/weekdays';
import { getWeekAndYearISO8601, mondayOfTheWeek } from '#core/common/dates/weeks';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { AppController } from '#core/pages/app-controller';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Once } from '#core/transport/once';
import { SharedCustomerCandidateService } from '#domain/candidates/shared-customer-related-candidates-service';
import { BlanketPlanningService } from '#domain/contracts/blanket-planning-service';
import {
  type BlanketContract,
  SharedBlanketContractCustomerService,
} from '#domain/contracts/shared-blanket-contract-customer-service';
import { CustJobService } from '#domain/jobs/cust-job-service';
import { SharedCustomerOpeningHoursService } from '#domain/settings/shared-customer-opening-hours-service';
import type { Flow } from '#shared/flows/flow';
import { FlowService } from '#shared/flows/flow-service';

export interface ContractToPlan {
  readonly contractId: number;
  readonly candidateId?: number;
}
export interface WeeklyPlanningFlowResult {
  readonly type: 'success' | 'partial' | 'cancel';
}

/** Given by the code that starts the flow: its pages know this service, so it can't know them. */
export interface PlanningPages {
  readonly candidates: Type<unknown>;
  readonly planning: Type<unknown>;
  readonly result: Type<unknown>;
}

export type PlannedCandidate = ApiCandidate & { readonly done: boolean };

/** Leads through the plans for the coming week, one contract after the other. */
@Injectable({ providedIn: 'root' })
export class WeeklyBlanketPlanningNavManager {
  private readonly alerts = inject(BrxAlertService);
  private readonly app = inject(AppController);
  private readonly candidates = inject(SharedCustomerCandidateService);
  private readonly contracts = inject(SharedBlanketContractCustomerService);
  private readonly flows = inject(FlowService);
  private readonly jobs = inject(CustJobService);
  private readonly once = inject(Once);
  private readonly openingHoursService = inject(SharedCustomerOpeningHoursService);
  private readonly plannings = inject(BlanketPlanningService);
  private readonly texts = inject(AppTranslateService);

  pages?: PlanningPages;
  params: readonly ContractToPlan[] = [];
  /** The week that is planned. Worked out anew after midnight it could be another. */
  monday = mondayOfTheWeek(new Date());
  yearWeek = 0;
  candidateInfo?: readonly PlannedCandidate[];
  openingHours?: ApiOpeningHours;
  private isSingle = true;

  /** One contract. Somebody else may have planned it meanwhile. */
  async startSubmitWeeklyBlanketPlanningFlow(params: readonly ContractToPlan[]): Promise<WeeklyPlanningFlowResult> {
    const [first] = params;
    if (!first?.contractId) throw new Error(' no contract id found');
    this.begin(params, true);
    const state = await this.getState(first.contractId);
    if (!state || state === 'Planned') {
      void this.alerts.alertOk(this.texts.translate('tk.shareWeeklyPlanning.alreadyPlanned'));
      return { type: 'cancel' };
    }
    return this.run(this.pages!.planning, { contractId: first.contractId });
  }

  async startSubmitWeeklyBlanketMultiplePlanningFlow(
    params: readonly ContractToPlan[],
  ): Promise<WeeklyPlanningFlowResult> {
    if (!params[0]?.candidateId) throw new Error(' no candidate found');
    if (!params[0].contractId) throw new Error(' no contract id found');
    this.begin(params, false);
    return this.run(this.pages!.candidates, {});
  }

  private begin(params: readonly ContractToPlan[], isSingle: boolean): void {
    this.forget();
    this.params = params.map((entry) => ({ ...entry }));
    this.isSingle = isSingle;
    this.monday = mondayOfTheWeek(addDays(new Date(), 7));
    this.yearWeek = getWeekAndYearISO8601(this.monday);
  }

  private async run(page: Type<unknown>, input: object): Promise<WeeklyPlanningFlowResult> {
    const result = await this.flows.start(page, input, { id: 'submit-weekly-blanket-planning-base-modal' });
    const hasPlanned = this.candidateInfo?.some(({ done }) => done);
    this.forget();
    if (result.type === 'completed') return { type: 'success' };
    return { type: hasPlanned ? 'partial' : 'cancel' };
  }

  private forget(): void {
    this.candidateInfo = undefined;
    this.openingHours = undefined;
    this.yearWeek = 0;
  }

  private get nav(): Flow | undefined {
    return this.flows.current;
  }

  /** Once for the whole flow. */
  async getData(): Promise<void> {
    const [people, openingHours] = await Promise.all([
      this.candidateInfo ?? this.readCandidates(),
      this.openingHours ?? firstValueFrom(this.openingHoursService.getKnownOpeningHours()),
    ]);
    this.candidateInfo = people;
    this.openingHours = openingHours;
  }

  private async readCandidates(): Promise<readonly PlannedCandidate[]> {
    const ids = new Set((await this.getContracts()).map(({ candidateId }) => candidateId));
    const people = await firstValueFrom(this.candidates.getCandidatesBasicInformation([...ids]));
    return people.map((person) => ({ ...person, done: false }));
  }

  /** Those that were to be planned when the flow began. */
  getContracts(): Promise<BlanketContract[]> {
    return firstValueFrom(this.contracts.getBlanketContractsById(this.params.map(({ contractId }) => contractId)));
  }

  /** Whether somebody is left whose week has no plan yet. */
  hasMore(): boolean {
    return !this.isSingle && !!this.candidateInfo?.some(({ done }) => !done);
  }

  async submitWeeklyPlanning(contract: BlanketContract, planning: ApiWeekPlanning): Promise<void> {
    const { id, candidateId } = contract;
    await this.once.create({
      content: ['planning', id, this.yearWeek],
      details: planning,
      isUnique: true,
      send: () => this.plannings.createPlanning(id, this.yearWeek, planning),
      find: async () =>
        (await this.isPlanned(id)) ? [{ id, isOther: await this.isPlannedOtherwise(contract, planning) }] : [],
    });
    this.markAsDone(candidateId);
  }

  private markAsDone(candidateId: number): void {
    this.candidateInfo = this.candidateInfo?.map((person) =>
      person.id === candidateId ? { ...person, done: true } : person,
    );
  }

  /** A colleague may have sent another plan. Only the calendar tells the hours, among those of other work. */
  private async isPlannedOtherwise(contract: BlanketContract, planning: ApiWeekPlanning): Promise<boolean> {
    const { candidateId, customerSubfunctionId } = contract;
    const work = this.app.customer.subfunctions.find((one) => one.customerSubfunctionId === customerSubfunctionId);
    const calendar = await Promise.all(
      weekDaysFromMonday.map((_, distance) => this.jobs.getWholeDay(addDays(this.monday, distance))),
    );
    const planned = calendar.map(({ shifts }) =>
      shifts
        .filter(({ sfId }) => sfId === work?.id)
        .flatMap(({ candidates, parts }) =>
          candidates.filter(({ id }) => id === candidateId).map((one) => toText(one.parts ?? parts)),
        ),
    );
    const sent = weekDaysFromMonday.map((name) => planning[name] && toText(planning[name].parts));
    const isThere = sent.some(Boolean) && sent.every((hours, index) => !hours || planned[index].includes(hours));
    return planned.flat().length > 0 && !isThere;
  }

  async isPlanned(contractId: number): Promise<boolean> {
    return (await this.getState(contractId)) === 'Planned';
  }

  private async getState(contractId: number): Promise<string | undefined> {
    const plannings = await firstValueFrom(this.plannings.getPlannings(this.yearWeek));
    return plannings.find(({ blanketContractId }) => blanketContractId === contractId)?.status;
  }

  openPlanning(contractId: number): Promise<void> | undefined {
    return this.nav?.push(this.pages!.planning, { contractId });
  }

  showResult({ candidateId }: BlanketContract, data: ApiWeekPlanning): Promise<void> | undefined {
    // All is saved: nothing is left to ask about.
    this.nav?.holdInput(false);
    const candidateName = this.candidateInfo?.find(({ id }) => id === candidateId)?.name ?? '';
    return this.nav?.setRoot(this.pages!.result, { candidateName, data });
  }

  /** Another plan than the one on screen stands for this person: an earlier one, or a colleague's. */
  goOnAfter({ candidateId }: BlanketContract): Promise<void> | undefined {
    this.markAsDone(candidateId);
    this.nav?.holdInput(false);
    return this.hasMore() ? this.showCandidates() : this.completeFlow();
  }

  showCandidates(): Promise<void> | undefined {
    return this.nav?.setRoot(this.pages!.candidates, {}, 'back');
  }

  completeFlow(): Promise<void> | undefined {
    return this.nav?.complete(undefined);
  }

  /** Without a question: the plans that were sent stay. */
  partialFlow(): Promise<void> | undefined {
    return this.nav?.cancel();
  }
}

/** From when to when, whatever breaks there are. */
const toText = (parts: readonly { readonly start: number; readonly stop: number }[]): string =>
  `${parts.at(0)?.start}-${parts.at(-1)?.stop}`;
