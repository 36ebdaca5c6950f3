import { inject, Injectable } from '@angular/core';
import { CustomerRoutes } from '../../core/common/customer-routes';
import type { Customer } from '../../core/models/customer';
import { BaseController } from '../../core/pages/base-controller';
import { LabelService } from '../../domain/customers/label-service';
import { type NewTeam, type Team, TeamsService } from '../../domain/customers/teams-service';
import { checkCustomerSection, type CustomerSection, hasFunctions, type SectionState } from './check-customer-section';

interface Label {
  readonly id: number;
  readonly name: string;
}

/** What the screens of the customer's account share; other screens open its sections through it. */
@Injectable({ providedIn: 'root' })
export class CustomerAccountController extends BaseController {
  readonly teamsService = inject(TeamsService);
  readonly labelService = inject(LabelService);

  openAccount(): Promise<boolean> {
    return this.navManager.customer.goTo(CustomerRoutes.accountmain);
  }

  openSettings(section = 'personal-info', page = 'main'): Promise<boolean> {
    return this.navigate([`customer/account/${section}`, page]);
  }

  getMyReviews() {
    return this.customerService.getMyReviews();
  }

  getPendingReviews() {
    return this.customerService.getPendingReviews();
  }

  updatePendingReview(score: number, negotiation: number) {
    return this.customerService.doUpdatePendingReview(score, negotiation);
  }

  /** Without data the screen begins a new team. */
  openAddTeam(data: { readonly team: Team; readonly customer: Customer; readonly isEdit: true } | null) {
    return this.navigate(['customer/account/teams', 'add'], { state: data ?? {} });
  }

  openAddLabels(data: { readonly label: Label; readonly isEdit: true } | null) {
    return this.navigate(['customer/account/labels', 'add'], { state: data ?? {} });
  }

  doAddTeam(team: NewTeam) {
    return this.teamsService.addTeam(team);
  }

  doEditTeam(team: Team) {
    return this.teamsService.editTeam(team);
  }

  doRemoveTeam(teamId: number) {
    return this.teamsService.removeTeam(teamId, this.customer.id);
  }

  doEditLabel(label: Label) {
    return this.labelService.editLabel(label);
  }

  doRemoveLabel(labelId: number) {
    return this.labelService.removeLabel(labelId, this.customer.id);
  }

  checkValidation(section: CustomerSection, customer: Customer): SectionState {
    return checkCustomerSection(section, customer, !!this.features['customeriban']);
  }

  isFunctionCompleted(customer: Customer): boolean {
    return hasFunctions(customer);
  }
}
