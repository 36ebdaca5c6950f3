import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BX_ACTIVE_USER } from '../../../core/app-context/active-user';
import { CandidateRoutes } from '../../../core/common/candidate-routes';
import { quietly } from '../../../core/errors/quietly';
import { BasePage } from '../../../core/pages/base-page';
import { Icon } from '../../../design-system/icon/icon';
import { Row } from '../../../design-system/row/row';
import { SharedCandidateProfileService } from '../../../domain/candidates/shared-candidate-profile-service';
import { ReferenceService } from '../../../domain/master-data/reference-service';
import { candidatePageFlags, CandidateProfileSection } from '../../../domain/profile/missing-flags';
import { AccountCandidateController } from '../../../shared/account/account-candidate-controller';
import { ScreenFrame } from '../../../shared/frame/screen-frame';

/** Leads to all that candidates tell of what they can do. */
@Component({
  selector: 'brx-education-and-skill',
  imports: [Icon, Row, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'account.educationandskills' | translate">
      <div class="rows">
        <bxs-row [name]="'settings.workexperience.title' | translate" (open)="goTo(routes.workexperience)" />
        <bxs-row [name]="'tk.language' | translate" (open)="goTo(routes.educationAndSkillLanguages)" />
        <bxs-row [name]="'settings.education' | translate" (open)="goToEducations()">
          @if (isEducationMissing()) {
            <span class="missing">
              <bxs-icon name="circle-exclamation" /> {{ 'settings.education.missing' | translate }}
            </span>
          }
        </bxs-row>
        @if (mustDisplayCertificates()) {
          <bxs-row
            [name]="'settings.professionalcertifications' | translate"
            (open)="goTo(routes.educationAndSkillProfessionalCertifications)"
          />
        }
        <bxs-row [name]="'settings.hardskills' | translate" (open)="goTo(routes.educationAndSkillHardSkills)" />
        <bxs-row [name]="'settings.softSkills' | translate" (open)="goTo(routes.educationAndSkillSoftSkills)" />
      </div>
    </brx-screen>
  `,
  styles: `
    .missing {
      color: var(--danger);
    }
  `,
})
export class EducationAndSkillPage extends BasePage {
  readonly screenName = 'Education-And-Skill';
  override readonly route = CandidateRoutes.educationAndSkill;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly profiles = inject(SharedCandidateProfileService);
  private readonly references = inject(ReferenceService);

  protected readonly routes = CandidateRoutes;
  protected readonly mustDisplayCertificates = signal(false);
  protected readonly isEducationMissing = signal(false);

  /** The list can do without both. */
  protected override async brxGetData(): Promise<void> {
    const { id, country } = this.activeUser;
    const [status, certificates] = await Promise.all([
      quietly(this.profiles.getProfileStatus(id)),
      this.features['certificates'] ? quietly(this.references.getCertificates()) : undefined,
    ]);
    const flags = status && candidatePageFlags(status, CandidateProfileSection.educationAndSkills, country);
    this.isEducationMissing.set(!!flags?.['education']);
    this.mustDisplayCertificates.set(!!certificates?.length);
  }

  protected goTo(route: CandidateRoutes): void {
    void this.ctrl.navigationManager.candidate.goTo(route);
  }

  protected goToEducations(): void {
    void this.ctrl.navigationManager.candidate.gotoEducations({ candidate: this.ctrl.candidate });
  }
}
