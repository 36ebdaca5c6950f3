import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { BasePage } from '#core/pages/base-page';
import { ReferenceService } from '#domain/master-data/reference-service';
import { SharedCandidateLanguagesService } from '#domain/profile/shared-candidate-languages-service';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { InfoBoxComponent } from '#shared/frame/messages/info-box-component';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { InstantContractInfoFlag } from '#shared/work/badges/instant-contract-info-flag';
import { SkillList } from './skill-list';
import { SkillSection, type SkillSectionConfig } from './skill-section';

/** The languages that a candidate speaks, and how well. */
@Component({
  selector: 'brx-account-languages',
  imports: [InfoBoxComponent, ScreenFrame, SkillSection, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'tk.language' | translate">
      @if (showInfoBox) {
        <brx-info-box
          [config]="{
            type: 'instantContract',
            title: 'tk.getInstantContract.languageAlert.title' | translate,
            description: 'tk.getInstantContract.languageAlert.text' | translate,
          }"
        />
      }
      <brx-skill-section [list]="languages" [config]="config" />
    </brx-screen>
  `,
})
export class AccountLanguagesPage extends BasePage {
  readonly screenName = 'Education-And-Skill-Languages';
  override readonly route = CandidateRoutes.educationAndSkillLanguages;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly candidateLanguages = inject(SharedCandidateLanguagesService);
  private readonly references = inject(ReferenceService);

  protected readonly showInfoBox = inject(InstantContractInfoFlag).showInstantContractInfo;
  protected readonly config: SkillSectionConfig = {
    selectorTitle: 'settings.languages',
    add: 'account.educationandskills.addlanguage',
    ratingLabel: 'language',
    missingItem: CandidateRoutes.educationAndSkillLanguages,
  };
  protected readonly languages = new SkillList((scores) => {
    const entries = [...scores].map(([languageId, score]) => ({ languageId, score }));
    return this.ctrl.candidateService.updateCandidateLanguages(this.ctrl.candidate.id, entries);
  });

  protected override async brxGetData(): Promise<void> {
    if (this.loaded()) return;
    const [all, spoken] = await Promise.all([
      firstValueFrom(this.references.getLanguages()),
      firstValueFrom(this.candidateLanguages.getLanguages(this.ctrl.candidate.id)),
    ]);
    this.languages.fill(
      all,
      spoken.filter(({ score }) => score).map(({ languageId, score }) => [languageId, score]),
    );
  }
}
