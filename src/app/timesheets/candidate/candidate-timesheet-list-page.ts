import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { BasePage } from '#core/pages/base-page';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CandidateTimesheetService } from '../review/candidate-timesheet-service';
import { TimesheetList, type TimesheetListItem } from '../review/list/timesheet-list';

interface OpenDay extends TimesheetListItem {
  readonly contractId: number;
}

/** The days whose hours the candidate has yet to confirm. */
@Component({
  selector: 'brx-candidate-timesheet-list',
  imports: [ScreenFrame, TimesheetList, TranslatePipe],
  template: `
    <brx-screen refreshable [page]="this" [heading]="'nav.timesheet' | translate">
      <brx-timesheet-list [timesheetList]="days()" (selectedTimesheet)="goToDetail($event)" />
    </brx-screen>
  `,
})
export class CandidateTimesheetListPage extends BasePage {
  readonly screenName = 'candidate-timesheet-list';
  override readonly route = CandidateRoutes.confirmTimesheetList;
  private readonly timesheets = inject(CandidateTimesheetService);
  private readonly navManager = inject(NavigationManager);

  protected readonly days = signal<readonly OpenDay[]>([]);

  protected override async brxGetData(): Promise<void> {
    const open = await firstValueFrom(this.timesheets.getTimesheetList());
    this.days.set(
      open.map(({ contractId, day, profileDetail: user }) => ({ contractId, id: day.id, at: day.at, user })),
    );
  }

  protected goToDetail({ contractId, id }: OpenDay): void {
    void this.navManager.candidate.goToTimesheet(contractId, id);
  }
}
