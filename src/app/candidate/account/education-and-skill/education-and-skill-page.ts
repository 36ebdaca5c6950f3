import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { quietly } from '#core/errors/quietly';
import { BasePage } from '#core/pages/base-page';
import { SharedCandidateProfileService } from '#domain/candidates/shared-candidate-profile-service';
import { ReferenceService } from '#domain/master-data/reference-service';
import { candidatePageFlags, CandidateProfileSection, type PageFlags } from '#domain/profile/missing-flags';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { type MenuEntry, MenuRows } from '#shared/account/menu-rows';
import { ScreenFrame } from '#shared/frame/screen-frame';

const certificates: MenuEntry<CandidateRoutes> = {
  icon: 'certificate',
  label: 'settings.professionalcertifications',
  route: CandidateRoutes.educationAndSkillProfessionalCertifications,
};

/** Leads to all that candidates tell of what they can do. */
@Component({
  selector: 'brx-education-and-skill',
  imports: [MenuRows, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'account.educationandskills' | translate">
      <brx-menu-rows [entries]="entries()" [missing]="missing()" (choose)="goTo($event)" />
    </brx-screen>
  `,
})
export class EducationAndSkillPage extends BasePage {
  readonly screenName = 'Education-And-Skill';
  override readonly route = CandidateRoutes.educationAndSkill;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly profiles = inject(SharedCandidateProfileService);
  private readonly references = inject(ReferenceService);

  protected readonly mustDisplayCertificates = signal(false);
  protected readonly missing = signal<PageFlags>({});
  protected readonly entries = computed((): readonly MenuEntry<CandidateRoutes>[] => [
    { icon: 'briefcase', label: 'settings.workexperience.title', route: CandidateRoutes.workexperience },
    { icon: 'language', label: 'tk.language', route: CandidateRoutes.educationAndSkillLanguages },
    {
      icon: 'graduation-cap',
      label: 'settings.education',
      route: CandidateRoutes.educationAndSkillEducation,
      group: 'education',
    },
    ...(this.mustDisplayCertificates() ? [certificates] : []),
    { icon: 'screwdriver-wrench', label: 'settings.hardskills', route: CandidateRoutes.educationAndSkillHardSkills },
    { icon: 'hand-heart', label: 'settings.softSkills', route: CandidateRoutes.educationAndSkillSoftSkills },
  ]);

  /** The list can do without both. */
  protected override async brxGetData(): Promise<void> {
    const { id, country } = this.activeUser;
    const [status, certificates] = await Promise.all([
      quietly(this.profiles.getProfileStatus(id)),
      this.features['certificates'] ? quietly(this.references.getCertificates()) : undefined,
    ]);
    if (status) this.missing.set(candidatePageFlags(status, CandidateProfileSection.educationAndSkills, country));
    this.mustDisplayCertificates.set(!!certificates?.length);
  }

  protected goTo(route: CandidateRoutes): void {
    void this.ctrl.navManager.candidate.goTo(route);
  }
}
