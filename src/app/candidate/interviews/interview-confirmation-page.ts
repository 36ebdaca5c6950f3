import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { inputOf } from '#core/navigation/door';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Picture } from '#design-system/picture/picture';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { toTimeOfDay } from '#shared/formats/time-pipe';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { toCalendarFile } from './calendar-file';
import { InterviewController } from './interview-controller';
import { interviewConfirmation } from './interview-doors';

/** Says when the interview is that has just been booked, with a file for the calendar. */
@Component({
  selector: 'brx-interview-confirmation',
  imports: [Button, DateFormatPipe, Picture, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'planning.interview' | translate" [back]="false">
      @if (interview; as one) {
        <section class="card message">
          <bxs-picture path="assets/images/img-interview.svg" />
          <h2>{{ 'interview.confirmation.subtitle' | translate }}</h2>
          <p>{{ 'interview.confirmation.text' | translate: { date: one.at | df: 'long', time } }}</p>
          @if (calendarFile) {
            <a [href]="calendarFile" download="appointment.ics">{{ 'interview.exportToPhone' | translate }}</a>
          }
        </section>
      }
      <bxs-button footer expand="block" (click)="goRoot()">{{ 'tk.close' | translate }}</bxs-button>
    </brx-screen>
  `,
  styles: `
    a {
      display: grid;
      place-items: center;
      min-height: var(--touch);
      font-weight: var(--weight-strong);
    }
  `,
})
export class InterviewConfirmationPage extends BasePage {
  readonly screenName = 'InterviewConfirmation';
  override readonly route = 'candidate/interviews/confirmation';
  override readonly ctrl = inject(InterviewController);

  readonly interview = inputOf(interviewConfirmation)?.interview;
  readonly time = toTimeOfDay(this.interview?.start);
  /** The web view of the phone apps saves no files. */
  readonly calendarFile =
    this.interview && !inject(BrxPlatformService).isEmbeddedWebView()
      ? toCalendarFile(this.interview, this._('planning.interview'))
      : undefined;

  /** A reload has lost what the screen shows. Below it the times are still offered. */
  protected override async brxGetData(): Promise<void> {
    if (!this.interview) await this.goRoot();
  }
}
