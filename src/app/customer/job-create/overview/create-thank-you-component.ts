import { Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { JobShift } from '#core/models/job-shift';
import { action } from '#core/pages/action';
import { animationOptions } from '#design-system/animation/animation-options';
import { VectorAnimation } from '#design-system/animation/vector-animation';
import { Button } from '#design-system/button/button';
import { Flow } from '#shared/flows/flow';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { ShareJobService } from '#customer/shared/share-job-service';
import { JobStepPage } from '../wizard/job-step-page';

/** The job is out. The customer can tell others of it, and leaves the wizard. */
@Component({
  selector: 'brx-create-thank-you',
  imports: [Button, ScreenFrame, TranslatePipe, VectorAnimation],
  template: `
    <brx-screen
      [page]="this"
      [heading]="(draft.isJobDay() ? 'CreateJob.vacancysent.jobday' : 'CreateJob.vacancysent.title') | translate"
    >
      <section class="card message">
        <bxs-animation [options]="picture" />
        <h2>{{ 'CreateJob.ThankYou' | translate }}</h2>
        @if (didSelectFavorite()) {
          <p id="thankYouMessageSelFav">{{ 'CreateJob.ThankYouMessageSelFav' | translate }}</p>
        } @else {
          <p id="thankYouMessage">{{ 'CreateJob.ThankYouMessage' | translate }}</p>
        }
      </section>
      <bxs-button footer id="btnJobOk" expand="block" [class.outline]="canShareJob()" (click)="doOK()">
        {{ 'tk.ok' | translate }}
      </bxs-button>
      @if (canShareJob()) {
        <bxs-button footer id="btnShareJob" expand="block" [loading]="sharing()" (click)="shareJob()">
          {{ 'CreateJob.shareJob' | translate }}
        </bxs-button>
      }
    </brx-screen>
  `,
  styles: `
    bxs-animation {
      width: min(100%, 16rem);
    }
  `,
})
export class CreateThankYouComponent extends JobStepPage {
  override readonly screenName = 'Job-create-thanks';
  private readonly shareJobService = inject(ShareJobService);
  private readonly isInWizard = !!inject(Flow, { optional: true });

  /** Not everybody has been invited. */
  readonly didSelectFavorite = input(false);
  readonly showShareJob = input(true);
  readonly vacancyOrJobId = input<number>();
  readonly shifts = input<readonly JobShift[]>([]);
  readonly isFreelance = input<boolean>();

  protected readonly picture = animationOptions('rocket');
  /** The message that is shared names the days. */
  protected readonly canShareJob = computed(
    () => this.showShareJob() && !!this.vacancyOrJobId() && this.shifts().length > 0,
  );
  protected readonly sharing = action();

  /** Opened by its address, there is nothing to thank for. */
  protected override async brxGetData(): Promise<void> {
    if (!this.isInWizard) await this.backToOpener();
  }

  protected shareJob(): Promise<void> {
    const job = {
      id: this.vacancyOrJobId()!,
      isFreelance: !!this.isFreelance(),
      isJobday: this.draft.isJobDay(),
      days: this.shifts().map(({ at }) => at),
    };
    return this.sharing.run(() => this.shareJobService.shareJob(job));
  }

  protected doOK(): void {
    this.ctrl.brxModalService.dismissAllModals();
  }

  override async goBack(): Promise<void> {
    this.doOK();
  }
}
