import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { inputOf } from '#core/navigation/door';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { succeed } from '#core/transport/refusal';
import { Button } from '#design-system/button/button';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { TimePipe } from '#shared/formats/time-pipe';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { InterviewController } from './interview-controller';
import { bookedInterview } from './interview-doors';

/** When the interview is, and the way out of it. */
@Component({
  selector: 'brx-interview-detail',
  imports: [Button, DateFormatPipe, ScreenFrame, TimePipe, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'planning.interview' | translate">
      @if (interview; as one) {
        <section class="card">
          <h2>
            {{ 'planning.interview.at' | translate }} {{ one.at | df: 'long' }}
            {{ 'planning.interview.start' | translate }} {{ one.start | time }}
          </h2>
          <p class="soft">{{ 'planning.interview.info' | translate }}</p>
          <bxs-button class="text-only danger" [loading]="cancelling()" (click)="cancelInterview(one.id)">
            {{ 'planning.interview.cancel' | translate }}
          </bxs-button>
        </section>
      }
    </brx-screen>
  `,
  styles: `
    .card {
      display: grid;
      gap: var(--space-3);
    }
  `,
})
export class InterviewDetailPage extends BasePage {
  readonly screenName = 'InterviewDetail';
  override readonly route = 'candidate/interviews/detail';
  override readonly ctrl = inject(InterviewController);

  private readonly alertService = inject(BrxAlertService);

  readonly interview = inputOf(bookedInterview)?.interview;
  readonly cancelling = action();

  /** A reload has lost what the screen shows. */
  protected override async brxGetData(): Promise<void> {
    if (!this.interview) await this.backToOpener();
  }

  cancelInterview(id: number): Promise<void> {
    return this.cancelling.run(
      async () => (await this.isSure()) && succeed(await this.ctrl.cancelInterview(id)),
      async (isCancelled) => {
        if (!isCancelled) return;
        await this.ctrl.showToast('planning.interview.cancelled', true);
        await this.ctrl.goBack();
      },
    );
  }

  private isSure(): Promise<boolean> {
    return this.alertService.isSure({
      header: 'planning.interview.cancel.question',
      message: 'planning.interview.cancel.final',
      no: 'jobdetail.alert.dismiss',
      yes: 'jobdetail.cancelcontconfmsg.confirm',
      isFinal: true,
    });
  }
}
