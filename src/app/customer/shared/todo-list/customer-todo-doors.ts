import { inject, Injectable } from '@angular/core';
import { CustomerRoutes } from '../../../core/common/customer-routes';
import { NavigationManager } from '../../../core/navigation/navigation-manager';
import type { CustomerTodoCollection } from '../../../domain/jobs/customer-todos';
import { CostCenterErrorModal } from '../../../shared/money/cost-center-error-modal';
import { BrxModalService } from '../../../shared/dialogs/brx-modal-service';
import { CustomerTodoController } from '../../todos/customer-todo-controller';

type Application = CustomerTodoCollection['blanketVacancyInterested'][number];

/** The screens of other areas where customers settle what they have to do. */
@Injectable({ providedIn: 'root' })
export class CustomerTodoDoors {
  readonly ctrl = inject(CustomerTodoController);
  private readonly customer = inject(NavigationManager).customer;
  private readonly modalService = inject(BrxModalService);

  openTodosOverview = (title: string, key: keyof CustomerTodoCollection, items: readonly object[]) =>
    this.customer.goToToDoOverview({ title, todos: { [key]: items } });

  goToBlanketJobCandidates = ({ vacancyId, applicationId }: Application) =>
    this.customer.goToBlanketJobCandidates({
      type: 'blanketVacancy',
      blanketVacancy: { blanketVacancyId: vacancyId, blanketApplicationIds: [applicationId] },
    });
  goToCandidateShiftForFreelance = (jobId: number) =>
    this.ctrl.showJobCandidates({ jobId, fromNoti: true, freelance: true });

  goToValidateSingleTimesheet = (id: number) => this.customer.goToTimesheet(id);
  goToValidateMultipleTimesheet = () => this.customer.goToTimesheetList();
  goToSubmitWeeklyBlanketPlanning = () => this.ctrl.navigate(['customer/blanket-planning']);

  goToSignJobSheet = () => this.customer.goTo(CustomerRoutes.createsfx);
  openPoolBuilder = () => this.customer.goTo(CustomerRoutes.pool);
  openCostCenterIssueComponent = () => this.modalService.openModal(CostCenterErrorModal);
}
