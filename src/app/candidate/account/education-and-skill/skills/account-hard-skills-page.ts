import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { BasePage } from '#core/pages/base-page';
import { ReferenceService } from '#domain/master-data/reference-service';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { SkillList } from './skill-list';
import { SkillSection, type SkillSectionConfig } from './skill-section';

const sectionOf = (kind: 'software' | 'programmingLanguages', missingItem: string): SkillSectionConfig => ({
  heading: `tk.account.educationandskills.hardSkills.${kind}.title`,
  selectorTitle: `tk.account.educationandskills.hardSkills.${kind}.title`,
  add: `tk.account.educationandskills.hardSkills.${kind}.add`,
  ratingLabel: 'what',
  missingItem,
});

/** The software and the programming languages that a candidate knows, and how well. */
@Component({
  selector: 'brx-account-hard-skills',
  imports: [ScreenFrame, SkillSection, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'settings.hardskills' | translate">
      <brx-skill-section [list]="software" [config]="softwareSection" />
      <brx-skill-section [list]="programmingLanguages" [config]="programmingSection" />
    </brx-screen>
  `,
})
export class AccountHardSkillsPage extends BasePage {
  readonly screenName = 'Education-And-Skill-HardSkills';
  override readonly route = CandidateRoutes.educationAndSkillHardSkills;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly references = inject(ReferenceService);

  protected readonly softwareSection = sectionOf('software', CandidateRoutes.educationAndSkillHardSkills);
  protected readonly programmingSection = sectionOf('programmingLanguages', 'ProgrammingLanguage');

  protected readonly software = new SkillList((scores) => {
    const candidateId = this.ctrl.candidate.id;
    const entries = [...scores].map(([softwareId, score]) => ({ candidateId, softwareId, score }));
    return this.ctrl.candidateService.updateCandidateSoftware(candidateId, entries);
  });
  protected readonly programmingLanguages = new SkillList((scores) => {
    const entries = [...scores].map(([programmingLanguageId, score]) => ({ programmingLanguageId, score }));
    return this.ctrl.candidateService.updateCandidateProgrammingLanguages(this.ctrl.candidate.id, entries);
  });

  protected override async brxGetData(): Promise<void> {
    if (this.loaded()) return;
    const { candidate, candidateService } = this.ctrl;
    const [allSoftware, software, allLanguages, languages] = await Promise.all([
      firstValueFrom(this.references.getSoftware()),
      firstValueFrom(candidateService.getCandidateSoftware(candidate.id)),
      firstValueFrom(this.references.getProgrammingLanguages()),
      firstValueFrom(candidateService.getCandidateProgrammingLanguages(candidate.id)),
    ]);
    this.software.fill(
      allSoftware,
      software.map(({ softwareId, score }) => [softwareId, score]),
    );
    this.programmingLanguages.fill(
      allLanguages,
      languages.map(({ programmingLanguageId, score }) => [programmingLanguageId, score]),
    );
  }
}
