import { Component, computed, inject, input, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { action } from '#core/pages/action';
import { AppController } from '#core/pages/app-controller';
import { BasePage } from '#core/pages/base-page';
import { Avatar } from '#design-system/avatar/avatar';
import { Button } from '#design-system/button/button';
import { NumberInput } from '#design-system/number-input/number-input';
import { FormRadioGroupComponent, type RadioGroupConfig } from '#design-system/radio-group/form-radio-group-component';
import { SharedCandidateWorkHistoryService } from '#domain/documents/shared-candidate-work-history-service';
import { ScreenFrame } from '#shared/frame/screen-frame';

const mostWeeks = 26;

/** For how long somebody has done this work for this company, which decides on the phase of a Dutch contract. */
@Component({
  selector: 'brx-job-workedweeks-flow-modal',
  imports: [Avatar, Button, FormRadioGroupComponent, NumberInput, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'jobdetail.workhistory' | translate">
      <section class="card">
        <header>
          <bxs-avatar [src]="customerImageUrl()" />
          <div>
            <h2>{{ jobName() }}</h2>
            <p class="soft">{{ commercialName() }}</p>
          </div>
        </header>
        <p>{{ 'jobdetail.hasworkedinlast26weeks' | translate: { subfunction: jobName() } }}</p>
        <tbx-form-radio-group [config]="question" (checkedChange)="answer(!!$event)" />
        @if (hasWorked()) {
          <bxs-number-input
            required
            [label]="'jobdetail.workedweeks' | translate"
            (valueChange)="workedWeeks.set($event ?? 0)"
          />
          @if (workedWeeks() > mostWeeks) {
            <p class="error" role="alert">
              {{ 'jobdetail.workhistory.tooManyWeeks' | translate: { most: mostWeeks } }}
            </p>
          }
        }
      </section>
      <bxs-button footer expand="block" [disabled]="!isValid()" [loading]="saving()" (click)="save()">
        {{ yes() | translate }}
      </bxs-button>
    </brx-screen>
  `,
  styles: `
    .card {
      display: grid;
      gap: var(--space-4);
    }

    header {
      display: flex;
      gap: var(--space-3);
      align-items: center;
    }

    .error {
      font-size: var(--text-s);
      color: var(--danger);
    }
  `,
})
export class WorkedWeeksStep extends BasePage {
  override readonly screenName = 'Worked-weeks';
  override readonly ctrl = inject(AppController);
  private readonly workHistoryService = inject(SharedCandidateWorkHistoryService);

  readonly customerId = input.required<number>();
  readonly subfunctionId = input.required<number>();
  readonly customerImageUrl = input.required<string>();
  readonly jobName = input.required<string>();
  readonly commercialName = input.required<string>();
  /** The words on the button. */
  readonly yes = input.required<string>();
  readonly next = input.required<() => unknown>();

  protected readonly mostWeeks = mostWeeks;
  protected readonly hasWorked = signal(false);
  protected readonly workedWeeks = signal(0);
  protected readonly question: RadioGroupConfig<boolean> = {
    name: 'hasworked',
    value: false,
    options: [
      { value: true, label: this._('tk.yes') },
      { value: false, label: this._('tk.no') },
    ],
  };
  protected readonly isValid = computed(
    () => !this.hasWorked() || (this.workedWeeks() > 0 && this.workedWeeks() <= mostWeeks),
  );
  protected readonly saving = action();

  protected answer(hasWorked: boolean): void {
    this.hasWorked.set(hasWorked);
    this.workedWeeks.set(0);
  }

  /** Also "no" is kept, so that nobody is asked again. */
  protected save(): Promise<void> {
    return this.saving.run(
      () =>
        this.workHistoryService.addCandidateWorkHistory(
          this.ctrl.candidate.id,
          this.customerId(),
          this.subfunctionId(),
          this.workedWeeks(),
          false,
        ),
      () => this.next()(),
    );
  }
}
