import { Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { BrxPlatformService } from '../../core/platform/brx-platform-service';
import { BasePage } from '../../core/pages/base-page';
import { Button } from '../../design-system/button/button';
import { Picture } from '../../design-system/picture/picture';
import { toTimeOfDay } from '../../shared/formats/time-pipe';
import { PageHeader } from '../../shared/frame/page-header/page-header';
import type { Interview } from './appointment-service';
import { toCalendarFile } from './calendar-file';
import { InterviewController } from './interview-controller';
import { MediumDatePipe } from './medium-date-pipe';

/** The interview is booked. */
@Component({
  selector: 'brx-interview-confirmation',
  imports: [Button, IonContent, MediumDatePipe, PageHeader, Picture, TranslatePipe],
  template: `
    <brx-page-header [heading]="'planning.interview' | translate" [back]="false" />
    <ion-content>
      <main>
        @if (interview; as one) {
          <section class="card message">
            <bxs-picture path="assets/images/img-interview.svg" />
            <h2>{{ 'interview.confirmation.subtitle' | translate }}</h2>
            <p>{{ 'interview.confirmation.text' | translate: { date: one.at | mediumDate, time } }}</p>
            @if (calendarFile) {
              <a [href]="calendarFile" download="appointment.ics">{{ 'interview.exportToPhone' | translate }}</a>
            }
          </section>
        }
        <bxs-button (click)="goRoot()">{{ 'tk.close' | translate }}</bxs-button>
      </main>
    </ion-content>
  `,
  styleUrl: '../../shared/screen/_screen.scss',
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

  readonly interview = this.brxRouter.getCurrentState<{ interview?: Interview }>()?.interview;
  readonly time = toTimeOfDay(this.interview?.start);
  /** The web view of the phone apps saves no files. */
  readonly calendarFile =
    this.interview && !inject(BrxPlatformService).isEmbeddedWebView()
      ? toCalendarFile(this.interview, this._('planning.interview'))
      : undefined;

  /** A reload has lost what the screen shows. */
  protected override async brxGetData(): Promise<void> {
    if (!this.interview) await this.goRoot();
  }
}
