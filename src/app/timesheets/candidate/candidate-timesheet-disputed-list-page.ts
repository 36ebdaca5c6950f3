import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { BasePage } from '#core/pages/base-page';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CandidateTimesheetService } from '../review/candidate-timesheet-service';
import { TimesheetList, type TimesheetListItem } from '../review/list/timesheet-list';

/** The days that customers remember otherwise. */
@Component({
  selector: 'brx-candidate-timesheet-disputed-list',
  imports: [ScreenFrame, TimesheetList, TranslatePipe],
  template: `
    <brx-screen refreshable [page]="this" [heading]="'nav.timesheet.dispute' | translate">
      <brx-timesheet-list
        [timesheetList]="disputes()"
        (selectedTimesheet)="navManager.candidate.goToDisputedTimesheetDetail($event.id)"
      />
    </brx-screen>
  `,
})
export class CandidateTimesheetDisputedListPage extends BasePage {
  readonly screenName = 'candidate-timesheet-disputed-list';
  override readonly route = CandidateRoutes.disputeTimesheetList;
  private readonly timesheets = inject(CandidateTimesheetService);
  protected readonly navManager = inject(NavigationManager);

  protected readonly disputes = signal<readonly TimesheetListItem[]>([]);

  protected override async brxGetData(): Promise<void> {
    const disputes = await firstValueFrom(this.timesheets.getDisputeList());
    this.disputes.set(
      disputes.map(({ id, contract, profileDetail: user }) => ({ id, at: contract.day.at, user, disputed: true })),
    );
  }
}
