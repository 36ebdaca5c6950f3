import { inject, Injectable } from '@angular/core';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import type { Customer } from '#core/models/customer';
import { BaseController } from '#core/pages/base-controller';
import type { BasePage } from '#core/pages/base-page';
import { LabelService } from '#domain/customers/label-service';
import { type NewTeam, type Team, TeamsService } from '#domain/customers/teams-service';
import type { ShiftScore } from '#domain/jobs/hours-to-confirm';
import { checkCustomerSection, type CustomerSection, hasFunctions, type SectionState } from './check-customer-section';
import { CustomerMissingInformationService } from './missing-information/customer-missing-information-service';

interface Label {
  readonly id: number;
  readonly name: string;
}

/** What the screens of the customer's account share; other screens open its sections through it. */
@Injectable({ providedIn: 'root' })
export class CustomerAccountController extends BaseController {
  readonly teamsService = inject(TeamsService);
  readonly labelService = inject(LabelService);
  private readonly missingInformation = inject(CustomerMissingInformationService);

  /** What the profile lacked is no longer asked for. */
  override saved(page: BasePage, text?: string): unknown {
    this.missingInformation.setMissingItemDone(page.route);
    return super.saved(page, text);
  }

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

  updatePendingReview(score: ShiftScore, negotiation: number) {
    return this.customerService.doUpdatePendingReview(score, negotiation);
  }

  doGetTeams() {
    return this.teamsService.getTeams();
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

  doGetLabels() {
    return this.labelService.getLabels();
  }

  doAddLabel(label: Pick<Label, 'name'>) {
    return this.labelService.addLabel(label);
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
