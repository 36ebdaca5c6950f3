import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { answerOf } from '#core/transport/answer-of';
import { Alert } from '#design-system/alert/alert';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { Row } from '#design-system/row/row';
import { Toggle } from '#design-system/toggle/toggle';
import { type CandidateEducation, CandidatesEducationService } from '#domain/profile/candidates-education-service';
import { titleOfEducation, yearsOfEducation } from '#domain/profile/education-texts';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { InfoBoxComponent } from '#shared/frame/messages/info-box-component';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { InstantContractInfoFlag } from '#shared/work/badges/instant-contract-info-flag';

/** What candidates have studied, or that they didn't or won't say. */
@Component({
  selector: 'brx-educations-list',
  imports: [Alert, Button, Icon, InfoBoxComponent, Row, ScreenFrame, Toggle, TranslatePipe],
  templateUrl: './educations-list-page.html',
  styleUrl: './educations-list-page.scss',
})
export class EducationsListPage extends BasePage {
  readonly screenName = 'Education-And-Skill-Education';
  override readonly route = CandidateRoutes.educationAndSkillEducation;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly alertService = inject(BrxAlertService);
  private readonly educationsService = inject(CandidatesEducationService);

  protected readonly showInfoBox = inject(InstantContractInfoFlag).showInstantContractInfo;
  protected readonly saving = action();
  protected readonly educations = signal<readonly CandidateEducation[]>([]);

  protected readonly isPrivate = signal(false);
  protected readonly didNotStudy = signal(false);
  private readonly isPrivateOrigin = signal(false);
  private readonly didNotStudyOrigin = signal(false);
  protected readonly canAdd = computed(() => !this.isPrivateOrigin() && !this.didNotStudyOrigin());
  protected readonly changed = computed(
    () => this.isPrivate() !== this.isPrivateOrigin() || this.didNotStudy() !== this.didNotStudyOrigin(),
  );
  protected readonly showInstantContractEducationWarning = computed(
    () => this.showInfoBox && (this.isPrivate() || (this.didNotStudy() && !this.educations().length)),
  );

  protected override async brxGetData(): Promise<void> {
    const { id: candidateId } = this.ctrl.candidate;
    const [{ hasEducations, educations }, { shareEducationInformation }] = await Promise.all([
      firstValueFrom(this.educationsService.getCandidateEducations({ candidateId })),
      firstValueFrom(this.educationsService.getCandidatePrivacySettings(candidateId)),
    ]);
    this.educations.set(educations);
    this.setDidNotStudy(!hasEducations && !educations.length);
    this.setPrivate(!shareEducationInformation);
  }

  protected readonly titleOf = titleOfEducation;
  protected readonly yearsOf = yearsOfEducation;

  protected goToEditEducation(education?: CandidateEducation): void {
    void this.ctrl.navigationManager.candidate.gotoEditEducations({ candidate: this.ctrl.candidate, education });
  }

  protected async saveCandidateSettings(): Promise<void> {
    const hides = this.isPrivate() && !this.isPrivateOrigin();
    if (hides && this.educations().length && !(await this.isSureToHide())) return;
    await this.saving.run(
      () => this.sendSettings(),
      () => {
        this.ctrl.showSaveToast();
        return this.load();
      },
    );
  }

  /** One after the other, each remembered once it is stored: so trying again sends only what is missing. */
  private async sendSettings(): Promise<void> {
    const { id } = this.ctrl.candidate;
    const [didNotStudy, isPrivate] = [this.didNotStudy(), this.isPrivate()];
    // The server may still have it that somebody with educations didn't study.
    if (didNotStudy !== this.didNotStudyOrigin() || this.educations().length) {
      await answerOf(this.educationsService.updateCandidateDidNotStudy(id, didNotStudy));
      this.setDidNotStudy(didNotStudy);
    }
    if (isPrivate !== this.isPrivateOrigin()) {
      await answerOf(this.educationsService.updateCandidateEducationSharingSettings(id, isPrivate));
      this.setPrivate(isPrivate);
    }
  }

  private setDidNotStudy(value: boolean): void {
    this.didNotStudy.set(value);
    this.didNotStudyOrigin.set(value);
  }

  private setPrivate(value: boolean): void {
    this.isPrivate.set(value);
    this.isPrivateOrigin.set(value);
  }

  /** What is hidden is deleted. */
  private isSureToHide(): Promise<boolean> {
    return this.alertService.isSureToDelete({
      header: 'tk.account.educationandskills.educations.confirmDialog.title',
      message: 'tk.account.educationandskills.educations.confirmDialog.message',
    });
  }
}
