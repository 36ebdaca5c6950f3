import { Component, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { HttpStatus } from '../../core/common/http-status';
import { BrxAlertService } from '../../core/navigation/brx-alert-service';
import { BasePage } from '../../core/pages/base-page';
import { Button } from '../../design-system/button/button';
import { TimePipe } from '../../shared/formats/time-pipe';
import { PageHeader } from '../../shared/frame/page-header/page-header';
import type { Interview } from './appointment-service';
import { InterviewController } from './interview-controller';
import { MediumDatePipe } from './medium-date-pipe';

/** When the interview is, and the way out of it. */
@Component({
  selector: 'brx-interview-detail',
  imports: [Button, IonContent, MediumDatePipe, PageHeader, TimePipe, TranslatePipe],
  template: `
    <brx-page-header [heading]="'planning.interview' | translate" (goBack)="goBack()" />
    <ion-content>
      <main>
        @if (interview; as one) {
          <section class="card">
            <h2>{{ 'planning.interview' | translate }}</h2>
            <p>
              {{ 'planning.interview.at' | translate }} {{ one.at | mediumDate }}
              {{ 'planning.interview.start' | translate }} {{ one.start | time }}
            </p>
            <p class="soft">{{ 'planning.interview.info' | translate }}</p>
            <bxs-button class="outline" [loading]="isSending()" (click)="cancelInterview(one.id)">
              {{ 'planning.interview.cancel' | translate }}
            </bxs-button>
          </section>
        }
      </main>
    </ion-content>
  `,
  styleUrl: '../../shared/screen/_screen.scss',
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

  readonly interview = this.brxRouter.getCurrentState<{ interview?: Interview }>()?.interview;
  readonly isSending = signal(false);

  /** A reload has lost what the screen shows. */
  protected override async brxGetData(): Promise<void> {
    if (!this.interview) await this.goRoot();
  }

  async cancelInterview(id: number): Promise<void> {
    this.isSending.set(true);
    const answer = await this.ctrl.cancelInterview(id);
    this.isSending.set(false);
    if (answer.status !== HttpStatus.OK) return this.alertService.alertOk(this.ctrl.getErrorMessage(answer));
    await this.ctrl.showToast('planning.interview.cancelled', true);
    await this.ctrl.goBack();
  }
}
