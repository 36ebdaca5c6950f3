import { Component, computed, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { NumberPickerComponent } from '#shared/forms/number-picker';
import { ChoiceList, type Choice } from '#start/layout/choice-list';
import type { InvitingSubfunction } from '../checks/invite-code-check';
import type { WorkHistoryEntry } from '../services/register-item';
import type { Answers } from '../steps/registration-step';

/** Whether a candidate has worked for the customer who sends the invitation, and how long in which kind of work. */
@Component({
  selector: 'brx-register-workhistory',
  imports: [ChoiceList, NumberPickerComponent, TranslatePipe],
  template: `
    <brx-choice-list
      name="rdoGroupWorkHistory"
      [legend]="'register.workhistory.title' | translate"
      [choices]="options"
      [chosen]="isworkhistory()"
      (chosenChange)="answered.emit({ isworkhistory: $event, workhistory: [] })"
    />
    @if (isworkhistory() && functions().length) {
      <h3>{{ 'register.workhistory.question' | translate }}</h3>
      <table>
        <thead>
          <tr>
            <th>{{ 'tk.function' | translate }}</th>
            <th>{{ 'register.workhistory.weeks' | translate }}</th>
          </tr>
        </thead>
        <tbody>
          @for (row of componentFunctionsList(); track row.subfunctionid) {
            <tr>
              <td>{{ row.subfunctionname }}</td>
              <td>
                <brx-nr
                  field="weeks"
                  [testId]="'weeks-' + row.subfunctionid"
                  [model]="row"
                  [start]="0"
                  [end]="50"
                  (onNrChanged)="onChangeFunctionWeeks($event, row.subfunctionid)"
                />
              </td>
            </tr>
          }
        </tbody>
      </table>
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-4);
    }

    h3 {
      margin: 0;
      font-size: var(--text-l);
      font-weight: var(--weight-bold);
    }

    th,
    td {
      padding: var(--space-1) 0;
      text-align: start;
    }

    th {
      font-size: var(--text-s);
      color: var(--ink-soft);
    }

    :is(th, td):last-child {
      width: 1%;
    }
  `,
})
export class RegisterWorkhistoryComponent {
  private readonly translateService = inject(AppTranslateService);

  readonly currentItem = input.required<Answers>();
  /** The inviting customer's kinds of work. */
  readonly functions = input.required<readonly InvitingSubfunction[]>();
  readonly answered = output<Answers>();

  protected readonly options: readonly Choice<boolean>[] = [
    { id: 'workhistory-Y', value: true, label: this.translateService.translate('tk.yes') },
    { id: 'workhistory-N', value: false, label: this.translateService.translate('tk.no') },
  ];
  protected readonly isworkhistory = computed(() => this.currentItem()['isworkhistory'] as boolean | undefined);
  private readonly workhistory = computed(
    () => (this.currentItem()['workhistory'] ?? []) as readonly WorkHistoryEntry[],
  );
  protected readonly componentFunctionsList = computed(() =>
    this.functions().map((one) => ({
      ...one,
      weeks: this.workhistory().find(({ subfunctionid }) => subfunctionid === one.subfunctionid)?.weeks ?? 0,
    })),
  );

  protected onChangeFunctionWeeks(weeks: number, subfunctionid: number): void {
    const others = this.workhistory().filter((entry) => entry.subfunctionid !== subfunctionid);
    this.answered.emit({ isworkhistory: true, workhistory: [...others, { subfunctionid, weeks }] });
  }
}
