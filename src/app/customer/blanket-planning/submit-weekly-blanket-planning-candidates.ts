import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { AppController } from '#core/pages/app-controller';
import { BasePage } from '#core/pages/base-page';
import { Segments } from '#design-system/segments/segments';
import { SharedCustomerCandidateService } from '#domain/candidates/shared-customer-related-candidates-service';
import { BlanketPlanningService } from '#domain/contracts/blanket-planning-service';
import {
  type BlanketContract,
  SharedBlanketContractCustomerService,
} from '#domain/contracts/shared-blanket-contract-customer-service';
import { hoursPerWeekOf } from '#domain/vacancies/blanket-job';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { type ContractToShow, SubmitWeeklyPlanningCandidateComponent } from './submit-weekly-planning-candidate';
import { WeeklyBlanketPlanningNavManager } from './weekly-blanket-planning-nav-manager';

/** Whose coming week still has to be planned, and whose is done. */
@Component({
  selector: 'brx-submit-weekly-blanket-planning-candidates',
  imports: [ScreenFrame, Segments, SubmitWeeklyPlanningCandidateComponent, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'tk.shareWeeklyPlanning.pageTitle' | translate">
      <bxs-segments [segments]="sections()" [(chosen)]="section" />
      @if (shown().length) {
        <div class="rows">
          @for (one of shown(); track one.contractId) {
            <brx-submit-weekly-planning-candidate
              [contractdata]="one"
              [showArrow]="!one.done"
              (open)="navManager.openPlanning(one.contractId)"
            />
          }
        </div>
      } @else if (loaded()) {
        <p class="soft" role="status">
          {{
            (section() === 'Todo' ? 'tk.shareWeeklyPlanning.allDone' : 'tk.shareWeeklyPlanning.noneDone') | translate
          }}
        </p>
      }
    </brx-screen>
  `,
})
export class SubmitWeeklyBlanketPlanningCandidatesComponent extends BasePage {
  override readonly screenName = 'submit-weekly-blanket-planning-candidates';
  override readonly ctrl = inject(AppController);
  protected readonly navManager = inject(WeeklyBlanketPlanningNavManager);
  private readonly candidates = inject(SharedCustomerCandidateService);
  private readonly contracts = inject(SharedBlanketContractCustomerService);
  private readonly plannings = inject(BlanketPlanningService);

  protected readonly section = signal<string>('Todo');
  private readonly all = signal<readonly ContractToShow[]>([]);
  protected readonly sections = computed(() => {
    const done = this.all().filter((one) => one.done).length;
    return [
      { id: 'Todo', text: this._('tk.shareWeeklyPlanning.toDoTab.label'), count: this.all().length - done },
      { id: 'Done', text: this._('tk.shareWeeklyPlanning.doneTab.label'), count: done },
    ];
  });
  protected readonly shown = computed(() => this.all().filter(({ done }) => done === (this.section() === 'Done')));

  protected override async brxGetData(): Promise<void> {
    const [toPlan, plannings] = await Promise.all([
      this.navManager.getContracts(),
      firstValueFrom(this.plannings.getPlannings(this.navManager.yearWeek)),
      this.navManager.getData(),
    ]);
    const plannedIds = plannings.flatMap(({ status, blanketContractId }) =>
      status === 'Planned' ? blanketContractId : [],
    );
    const planned = await firstValueFrom(this.contracts.getBlanketContractsById(plannedIds));
    const known = this.navManager.candidateInfo ?? [];
    const missing = planned.map(({ candidateId }) => candidateId).filter((id) => !known.some((one) => one.id === id));
    const others = await firstValueFrom(this.candidates.getCandidatesBasicInformation([...new Set(missing)]));
    const people = [...known, ...others];

    const show = (contract: BlanketContract, done: boolean): ContractToShow[] => {
      const person = people.find(({ id }) => id === contract.candidateId);
      if (!person) return [];
      const { subfunctions } = this.ctrl.customer;
      const work = subfunctions.find((one) => one.customerSubfunctionId === contract.customerSubfunctionId);
      return [
        {
          contractId: contract.id,
          hoursPerWeek: hoursPerWeekOf(contract.roster),
          contractFunction: work?.name ?? '',
          contractEndDate: contract.to,
          candidateName: person.name,
          candidateAvatar: person.pictureUrl ?? undefined,
          candidateRating: person.kpi?.score ?? 0,
          done,
        },
      ];
    };
    // Only the first contract of each person. Others come back as a to-do.
    const open = toPlan.filter(
      ({ id, candidateId }, index) =>
        !plannedIds.includes(id) && toPlan.findIndex((one) => one.candidateId === candidateId) === index,
    );
    this.all.set([
      ...open.flatMap((contract) => show(contract, !!known.find(({ id }) => id === contract.candidateId)?.done)),
      ...planned.flatMap((contract) => show(contract, true)),
    ]);
  }
}
