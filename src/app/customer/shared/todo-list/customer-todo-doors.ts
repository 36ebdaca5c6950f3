import { inject, Injectable } from '@angular/core';
import { ActiveViews } from '#core/navigation/active-views';
import { Doors } from '#core/navigation/doors';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { BasePage } from '#core/pages/base-page';
import type { CustomerTodoCollection } from '#domain/jobs/customer-todos';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { signJobSheet } from '#shared/doors/customer/account';
import { planWeek } from '#shared/doors/customer/blanket-planning';
import { buildPool } from '#shared/doors/customer/pool';
import { CostCenterErrorModal } from '#shared/money/cost-center-error-modal';
import { CustomerTodoController } from '../customer-todo-controller';

type Kind = Exclude<keyof CustomerTodoCollection, 'badge' | 'chatBadge'>;
type Item<K extends Kind> = CustomerTodoCollection[K][number];

/** Where customers settle what they have to do. */
@Injectable({ providedIn: 'root' })
export class CustomerTodoDoors {
  readonly ctrl = inject(CustomerTodoController);
  private readonly customer = inject(NavigationManager).customer;
  private readonly doors = inject(Doors);
  private readonly modalService = inject(BrxModalService);

  openTodosOverview = (title: string, key: Kind, items: readonly object[]) =>
    this.customer.goToToDoOverview({ title, todos: { [key]: items } });
  openCostCenterIssueComponent = () => this.modalService.openModal(CostCenterErrorModal);

  goToCandidateShiftForFreelance = (jobId: number) =>
    this.ctrl.showJobCandidates({ jobId, fromNoti: true, freelance: true });
  goToBlanketJobCandidates = ({ vacancyId, applicationId }: Item<'blanketVacancyInterested'>) =>
    this.customer.goToBlanketJobCandidates({
      type: 'blanketVacancy',
      blanketVacancy: { blanketVacancyId: vacancyId, blanketApplicationIds: [applicationId] },
    });

  goToValidateSingleTimesheet = (id: number) => this.customer.goToTimesheet(id);
  goToValidateMultipleTimesheet = () => this.customer.goToTimesheetList();
  goToSubmitWeeklyBlanketPlanning = (contracts: readonly Item<'blanketContractSubmitPlanningTodos'>[]) =>
    this.doors.open(planWeek, {
      contracts: contracts.map(({ contractId, candidateId }) => ({ contractId, candidateId })),
    });

  /** Afterwards the list is read anew, or left: the signed sheet must no longer stand on it. */
  async goToSignJobSheet({ subfunctionId }: Item<'signJobSheet'>): Promise<void> {
    await this.doors.open(signJobSheet, { subfunctionId });
    const screen = ActiveViews.getActiveViews().at(-1);
    if (!(screen instanceof BasePage)) return;
    await (screen.canGoBack() ? screen.goRoot() : screen.load());
  }

  openPoolBuilder = () => this.doors.open(buildPool);
}
