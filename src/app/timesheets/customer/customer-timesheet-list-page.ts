import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { BasePage } from '#core/pages/base-page';
import { sumSlotDurations } from '#domain/time-slots/time-slot';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CustomerTimesheetService } from '../review/customer-timesheet-service';
import { TimesheetList, type TimesheetListItem } from '../review/list/timesheet-list';

/** The hours that wait for the customer's approval. */
@Component({
  selector: 'brx-customer-timesheet-list',
  imports: [ScreenFrame, TimesheetList, TranslatePipe],
  template: `
    <brx-screen refreshable [page]="this" [heading]="'nav.timesheet' | translate">
      <brx-timesheet-list
        [timesheetList]="timesheets()"
        (selectedTimesheet)="navManager.customer.goToTimesheet($event.id)"
      />
    </brx-screen>
  `,
})
export class CustomerTimesheetListPage extends BasePage {
  readonly screenName = 'customer-timesheet-list';
  override readonly route = CustomerRoutes.confirmTimesheetList;
  private readonly service = inject(CustomerTimesheetService);
  protected readonly navManager = inject(NavigationManager);

  protected readonly timesheets = signal<readonly TimesheetListItem[]>([]);

  protected override async brxGetData(): Promise<void> {
    const open = await firstValueFrom(this.service.getTimesheetList());
    this.timesheets.set(
      open.map(({ id, contract, slots, worked, profileDetail: user, hasHadADispute }) => ({
        id,
        user,
        hasHadADispute,
        at: contract.day.at,
        shiftDuration: worked ? sumSlotDurations(slots, contract.day.at) : undefined,
      })),
    );
  }
}
