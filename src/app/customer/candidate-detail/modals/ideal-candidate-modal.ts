import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import type { ApiCriteriaAnswer, ApiCriteriaQuestion } from '#api/core/models/vacancies';
import { BasePage } from '#core/pages/base-page';
import { Alert } from '#design-system/alert/alert';
import { VacancyCriteriaService } from '#domain/vacancies/vacancy-criteria-service';
import { ModalParams } from '#shared/dialogs/modal-params';
import { ScreenFrame } from '#shared/frame/screen-frame';

interface AnsweredQuestion {
  readonly question: string;
  readonly answer: string;
}

/** Whom the customer looks for, and what one candidate has answered to the questions that came of it. */
@Component({
  selector: 'brx-ideal-candidate-modal',
  imports: [Alert, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'tk.candidatedetail.info.recommendations.title' | translate">
      <section class="card">
        <h2>{{ 'tk.recommendations.subtitle' | translate }}</h2>
        <blockquote>
          <q>{{ originalQuestion }}</q>
        </blockquote>
      </section>
      <bxs-alert type="info">{{ 'tk.recommendations.info.text' | translate }}</bxs-alert>
      @for (one of questionsAndAnswers(); track one) {
        <section class="card">
          <h2>{{ one.question }}</h2>
          <blockquote>{{ one.answer }}</blockquote>
        </section>
      }
    </brx-screen>
  `,
  styles: `
    section {
      display: grid;
      gap: var(--space-2);
      overflow-wrap: anywhere;
    }

    blockquote {
      margin: 0;
      white-space: pre-line;
    }
  `,
})
export class IdealCandidateModal extends BasePage {
  override readonly screenName = 'ideal-candidate';
  private readonly criteria = inject(VacancyCriteriaService);
  private readonly params = inject(ModalParams);

  protected readonly originalQuestion = this.params.get<string>('originalQuestion');
  protected readonly questionsAndAnswers = signal<readonly AnsweredQuestion[]>([]);

  protected override async brxGetData(): Promise<void> {
    const answers = this.params.get<readonly ApiCriteriaAnswer[]>('answers');
    if (!answers.length) return;
    const questions = await firstValueFrom(
      this.criteria.getCandidateCriteriaQuestions(this.params.get<number>('vacancyId')),
    );
    this.questionsAndAnswers.set(pairUp(questions, answers));
  }
}

/** Only what was both asked and answered. */
function pairUp(questions: readonly ApiCriteriaQuestion[], answers: readonly ApiCriteriaAnswer[]): AnsweredQuestion[] {
  return questions.flatMap(({ id, question }) => {
    const given = answers.find(({ questionId }) => questionId === id);
    return given ? { question, answer: given.answer } : [];
  });
}
