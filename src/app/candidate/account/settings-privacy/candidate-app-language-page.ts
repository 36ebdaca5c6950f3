/*
 * Gives the common language page what is particular to candidates: how to read the language and
 * country, and how to save a language. Both go through the candidate service, and saving ends by
 * updating the candidate that the controller holds.
 */
import { Component, inject } from '@angular/core';
import { Candidate } from '#core/models/candidate';
import { answerOf } from '#core/transport/answer-of';
import { sendOrFind } from '#core/transport/once';
import { succeed } from '#core/transport/refusal';
import { CandidateService } from '#core/user/candidate-service';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { AppLanguage } from '#shared/account/settings/app-language';
import { AppLanguagePage } from '#shared/account/settings/app-language-page';

@Component({
  selector: 'brx-settings-candidate-applanguage',
  imports: [AppLanguage],
  template: ` <brx-app-language [page]="this" heading="settings.appLanguage" question="settings.appLanguageChoose" /> `,
})
export class CandidateAppLanguagePage extends AppLanguagePage {
  readonly screenName = 'Settings-language-app';
  override readonly ctrl = inject(AccountCandidateController);
  private readonly candidateService = inject(CandidateService);

  protected async readSpeaker() {
    const { language, profiles } = new Candidate(succeed(await this.candidateService.getCandidate()).candidate);
    // The country comes from the first profile and is undefined when there is none.
    return { language, country: profiles?.[0]?.country };
  }

  protected async saveLanguage(language: string): Promise<void> {
    // The copy made at the end starts from this candidate and replaces only the language.
    const { candidate } = this.ctrl;
    // The second function reads the record anew and compares, so it can tell whether the language
    // is already stored. If this step fails, the controller's candidate keeps the old language.
    await sendOrFind(
      () => answerOf(this.candidateService.updateAppLanguage(candidate.id, language)),
      async () => (await this.readSpeaker()).language === language,
    );
    // The home speaks as the record says.
    this.ctrl.candidate = new Candidate({ ...candidate, language });
  }
}
