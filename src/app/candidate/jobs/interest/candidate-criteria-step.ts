import { Component, computed, inject, input } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { FormArray, FormControl, ReactiveFormsModule, Validators } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { map, switchMap } from 'rxjs';
import type { ApiCriteriaQuestion } from '#api/core/models/vacancies';
import { action } from '#core/pages/action';
import { AppController } from '#core/pages/app-controller';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Textarea } from '#design-system/textarea/textarea';
import { SharedVacancyUnifiedCustomerService } from '#domain/vacancies/shared-vacancy-unified-customer-service';
import { ScreenFrame } from '#shared/frame/screen-frame';

/** What the company wants to know before it chooses. */
@Component({
  selector: 'brx-candidate-criteria-modal',
  imports: [Button, ReactiveFormsModule, ScreenFrame, Textarea, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'jobdetail.jobdetails' | translate">
      <h2>{{ 'tk.jobDetails.questionsBeforeApplying.title' | translate }}</h2>
      @for (question of questions(); track question.id; let index = $index) {
        <bxs-textarea [charLimit]="2048" [label]="question.question" [formControl]="form().controls[index]" />
      }
      <bxs-button footer expand="block" [disabled]="!isValid()" [loading]="saving()" (click)="save()">
        {{ yes() | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class CandidateCriteriaStep extends BasePage {
  override readonly screenName = 'Candidate-criteria';
  override readonly ctrl = inject(AppController);
  private readonly vacancyService = inject(SharedVacancyUnifiedCustomerService);

  readonly jobId = input.required<number>();
  readonly questions = input.required<readonly ApiCriteriaQuestion[]>();
  /** The words on the button. */
  readonly yes = input.required<string>();
  readonly next = input.required<() => unknown>();

  protected readonly form = computed(
    () =>
      new FormArray(
        this.questions().map(
          () => new FormControl('', { nonNullable: true, validators: [Validators.required, Validators.minLength(2)] }),
        ),
      ),
  );
  protected readonly isValid = toSignal(
    toObservable(this.form).pipe(switchMap((form) => form.valueChanges.pipe(map(() => form.valid)))),
    { initialValue: false },
  );
  protected readonly saving = action();

  protected save(): Promise<void> {
    const answers = this.questions().map(({ id }, index) => ({
      questionId: id,
      answer: this.form().controls[index].value,
    }));
    return this.saving.run(
      () => this.vacancyService.saveCandidateCriteriaAnswers(this.jobId(), this.ctrl.candidate.id, answers),
      () => this.next()(),
    );
  }
}
