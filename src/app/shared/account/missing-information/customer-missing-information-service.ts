import { inject, Injectable } from '@angular/core';
import { BehaviorSubject } from 'rxjs';
import { CustomerRoutes } from '../../../core/common/customer-routes';
import { NavigationManager } from '../../../core/navigation/navigation-manager';
import type { WorkingProfileStatus } from '../../../domain/profile/profile-completeness';
import { customerProfileSections } from '../../../domain/profile/profile-sections';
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

  setWorkingStatute(status: WorkingProfileStatus): void {
    this.status.next(status);
    this.setMissingItems(this.mapWorkingProfileStatusToMissingItems(status));
  }

  redirectToMissingInformationPage(): void {
    void this.navigationManager.customer.goTo(CustomerRoutes.missingInformation);
  }
}
