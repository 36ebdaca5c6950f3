import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { inputOf } from '#core/navigation/door';
import { BasePage } from '#core/pages/base-page';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CheckInHistory } from '#shared/work/check-ins/check-in-history';
import { checkInHistory } from './checkin-doors';

/** All that the candidate has registered for a job. */
@Component({
  selector: 'brx-checkin-history-page',
  imports: [CheckInHistory, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'checkin.history' | translate">
      @if (input) {
        <brx-checkin-history [checkins]="input.checkins" [start]="input.hire.start" />
      }
    </brx-screen>
  `,
})
export class CheckinHistoryPage extends BasePage {
  readonly screenName = 'CheckinHistory';
  override readonly route = checkInHistory.path;
  protected readonly input = inputOf(checkInHistory);

  /** A reload has lost what the screen shows. */
  protected override async brxGetData(): Promise<void> {
    if (!this.input) await this.backToOpener();
  }
}
