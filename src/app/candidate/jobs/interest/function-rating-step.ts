import { Component, computed, inject, input, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { answerOf } from '#core/transport/answer-of';
import { Button } from '#design-system/button/button';
import { Label } from '#design-system/label/label';
import { SharedCandidateService } from '#domain/candidates/shared-customer-related-candidates-service';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CandidateFunctionRating } from '#candidate/shared/function-rating/candidate-function-rating';
import {
  FunctionRatingController,
  type FunctionRatingChange,
  type FunctionRatingValue,
} from '#candidate/shared/function-rating/function-rating-controller';

/** How good people are at the work that they want to do. */
@Component({
  selector: 'brx-function-rating-flow-modal',
  imports: [Button, CandidateFunctionRating, Label, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'job.interested.rateyourself' | translate">
      <brx-candidate-function-rating
        emitRatingChangeOnInit
        [initialRating]="initialRating()"
        (ratingChange)="change.set($event)"
      />
      <bxs-label icon="circle-info">{{ 'job.interested.changerating.info' | translate }}</bxs-label>
      <bxs-button footer expand="block" [disabled]="!change()?.isValid" [loading]="saving()" (click)="save()">
        {{ yes() | translate }}
        @if (totalNegos() > 1) {
          ({{ totalNegos() }})
        }
      </bxs-button>
    </brx-screen>
  `,
})
export class FunctionRatingStep extends BasePage {
  override readonly screenName = 'Function-rating';
  override readonly ctrl = inject(FunctionRatingController);
  private readonly candidateService = inject(SharedCandidateService);

  readonly functionId = input.required<number>();
  /** For how many shifts the interest is. */
  readonly totalNegos = input.required<number>();
  /** The words on the button. */
  readonly yes = input.required<string>();
  readonly next = input.required<() => unknown>();

  /** A function that the candidate never told of begins without stars. */
  protected readonly initialRating = computed((): FunctionRatingValue => {
    const functionId = this.functionId();
    const known = this.ctrl.getCandidateFunction(functionId);
    return { functionId, rating: known?.own ?? 0, description: known?.description ?? '' };
  });
  protected readonly change = signal<FunctionRatingChange | undefined>(undefined);
  protected readonly saving = action();

  protected save(): Promise<void> {
    const { rating, description = '', experience } = this.change()!.data;
    return this.saving.run(
      async () => {
        await this.ctrl.saveYears(this.functionId(), experience);
        const score = { score: rating, description };
        const saved = this.candidateService.updateCandidateFunctionRating(
          this.ctrl.candidate.id,
          this.functionId(),
          score,
        );
        await answerOf(saved);
      },
      () => this.next()(),
    );
  }
}
