import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { inputOf } from '#core/navigation/door';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Picture } from '#design-system/picture/picture';
import { CandidateEndorsementsService, type CandidateQuality } from '#domain/reviews/candidate-endorsements-service';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { QualityReview } from '#shared/people/profile/quality-review';

/** A friend has just said what a candidate is good at. */
@Component({
  selector: 'brx-account-endorsement-notification',
  imports: [Button, Picture, QualityReview, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'settings.endorsmentNotification' | translate">
      @if (endorsement(); as one) {
        <section class="card message">
          <bxs-picture path="assets/images/icon-party-popper.svg" />
          <h2>{{ 'tk.account.endorsement.notification' | translate: { candidate: firstName() } }}</h2>
        </section>
        <section class="card">
          <brx-quality-review lastReview [review]="one.quality" [traitsName]="one.traitsName" />
        </section>
        <bxs-button class="outline" (click)="goToSoftSkills()">{{ 'settings.softSkills' | translate }}</bxs-button>
      }
    </brx-screen>
  `,
})
export class AccountEndorsementNotificationPage extends BasePage {
  readonly screenName = 'Endorsement-Notification';
  override readonly route = CandidateRoutes.educationAndSkillEndorsementNotification;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly alertService = inject(BrxAlertService);
  private readonly endorsements = inject(CandidateEndorsementsService);
  private readonly endorserId = inputOf(CandidateRoutes.educationAndSkillEndorsementNotification)?.endorserId;

  protected readonly endorsement = signal<
    | { readonly quality: CandidateQuality; readonly reviewer: { readonly name: string }; readonly traitsName: string }
    | undefined
  >(undefined);
  protected readonly firstName = computed(() => this.endorsement()?.reviewer.name.split(' ')[0] ?? '');

  protected override async brxGetData(): Promise<void> {
    if (!this.endorserId) return this.backToOpener(); // A reload has lost it.
    const found = await firstValueFrom(
      this.endorsements.getNotificationEndorsement(this.activeUser.id, this.endorserId),
    );
    if (found) return this.endorsement.set(found);
    void this.alertService.alertOk(this._('tk.endorsement.notfound'));
    await this.goBack();
  }

  protected goToSoftSkills(): void {
    void this.ctrl.navigationManager.candidate.goTo(CandidateRoutes.educationAndSkillSoftSkills);
  }
}
