import { inject, Injectable } from '@angular/core';
import { BehaviorSubject } from 'rxjs';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { UserDomain } from '#core/common/identity/user-domain';
import {
  profileCompleteCard,
  type ProfileCompleteCard,
  type WorkingProfileStatus,
} from '#domain/profile/profile-completeness';
import { customerProfileSections } from '#domain/profile/profile-sections';
import type { MissingInformationItem } from './missing-information-base-page';
import { MissingInformationServiceBase } from './missing-information-service-base';

@Injectable({ providedIn: 'root' })
export class CustomerMissingInformationService extends MissingInformationServiceBase {
  private readonly navigationManager = inject(NavigationManager);
  private readonly status = new BehaviorSubject<WorkingProfileStatus | null>(null);
  readonly workingStatute$ = this.status.asObservable();

  mapWorkingProfileStatusToMissingItems(status: WorkingProfileStatus): MissingInformationItem[] {
    return this.toItems(status, customerProfileSections);
  }

  /** Says how much is missing, and leads there. None while the profile is complete. */
  cardFor(status: WorkingProfileStatus | undefined): ProfileCompleteCard | undefined {
    if (!status) return undefined;
    const card = profileCompleteCard(status, customerProfileSections, UserDomain.customer, () => {
      this.setWorkingStatute(status);
      this.redirectToMissingInformationPage();
    });
    return card.state ? card : undefined;
  }

  setWorkingStatute(status: WorkingProfileStatus): void {
    this.status.next(status);
    this.setMissingItems(this.mapWorkingProfileStatusToMissingItems(status));
  }

  redirectToMissingInformationPage(): void {
    void this.navigationManager.customer.goTo(CustomerRoutes.missingInformation);
  }
}
