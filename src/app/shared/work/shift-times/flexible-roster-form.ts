import { Component, computed, inject, input } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';
import { minutesToTime, timeToMinutes } from '#core/common/dates/time-texts';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { valueReceiver } from '#design-system/form-control/value-receiver';
import { Button } from '#design-system/button/button';
import { Label } from '#design-system/label/label';
import { NumberInput } from '#design-system/number-input/number-input';
import { Row } from '#design-system/row/row';
import { Textarea } from '#design-system/textarea/textarea';
import { Toggle } from '#design-system/toggle/toggle';
import { WorkWeekOption, workWeekOptions } from '#domain/vacancies/work-week-option';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import { TimePicker } from '#shared/forms/date-pickers/time-picker';
import { FormWidget } from '#shared/forms/form-widget';
import { OpenUrlService } from '#shared/phone/open-url-service';

/** So many hours a week, which change. */
export interface FlexibleHours {
  readonly hoursPerWeek: number;
  readonly unstableHoursDescription: string;
  readonly nightWork: boolean;
  /** Minutes from midnight, on the first day. */
  readonly startHour: number;
  readonly workWeekOption: WorkWeekOption;
}

const emptyHours: FlexibleHours = {
  hoursPerWeek: 0,
  unstableHoursDescription: '',
  nightWork: false,
  startHour: 480,
  workWeekOption: WorkWeekOption.week,
};

@Component({
  selector: 'brx-flexible-roster-form',
  imports: [Button, Label, NumberInput, ReactiveFormsModule, Row, Textarea, TimePicker, Toggle, TranslatePipe],
  templateUrl: './flexible-roster-form.html',
  styles: `
    :host {
      display: grid;
      grid-template-columns: minmax(0, 1fr);
      gap: var(--space-4);
    }

    /* It stands on a card already. */
    .rows {
      margin-inline: calc(-1 * var(--space-4));
      border-radius: 0;
      box-shadow: none;
    }

    bxs-button {
      --button-font-size: var(--text-s);
    }

    span {
      font-weight: var(--weight-normal);
      color: var(--ink-soft);
      text-align: start;
    }

    :host ::ng-deep span b {
      font-weight: var(--weight-strong);
      color: var(--accent);
    }
  `,
  providers: [valueReceiver(() => FlexibleRosterForm)],
})
export class FlexibleRosterForm extends FormWidget<FlexibleHours> {
  private readonly selector = inject(BrxSelectorService);
  private readonly texts = inject(AppTranslateService);
  private readonly urls = inject(OpenUrlService);

  readonly minHours = input(0);
  readonly maxHours = input(40);

  protected readonly quarters = [0, 15, 30, 45];
  protected readonly longestDescription = 250;
  protected readonly form = new FormGroup({
    hoursPerWeek: new FormControl(emptyHours.hoursPerWeek, { nonNullable: true }),
    unstableHoursDescription: new FormControl('', { nonNullable: true, validators: Validators.required }),
    nightWork: new FormControl(false, { nonNullable: true }),
    startHour: new FormControl(emptyHours.startHour, { nonNullable: true }),
    workWeekOption: new FormControl<WorkWeekOption>(emptyHours.workWeekOption, { nonNullable: true }),
  });
  private readonly value = toSignal(this.form.valueChanges.pipe(map(() => this.form.getRawValue())), {
    initialValue: emptyHours,
  });
  protected readonly startTime = computed(() => minutesToTime(this.value().startHour));
  protected readonly hasTooFewHours = computed(() => this.value().hoursPerWeek < this.minHours());
  protected readonly workWeekOptionName = computed(
    () => workWeekOptions.find(({ id }) => id === this.value().workWeekOption)?.name ?? '',
  );
  private isWriting = false;

  constructor() {
    super();
    this.form.valueChanges.pipe(takeUntilDestroyed()).subscribe(() => {
      if (!this.isWriting) this.reportValue(this.form.getRawValue());
    });
  }

  writeValue(hours: FlexibleHours | null): void {
    this.isWriting = true;
    this.form.setValue({ ...emptyHours, ...hours });
    this.isWriting = false;
  }

  override setDisabledState(isDisabled: boolean): void {
    super.setDisabledState(isDisabled);
    if (isDisabled) this.form.disable({ emitEvent: false });
    else this.form.enable({ emitEvent: false });
  }

  protected setStart(time: string): void {
    this.form.controls.startHour.setValue(timeToMinutes(time));
  }

  protected async chooseWorkWeek(): Promise<void> {
    const { workWeekOption } = this.form.controls;
    const title = this.texts.translate('tk.createVacaLTCDates.whenWorkSelect.label');
    const { choice } = await this.selector.open(title, workWeekOptions, workWeekOption.value, { translateName: true });
    if (choice) workWeekOption.setValue(choice.id);
  }

  protected openUniaLink(): void {
    void this.urls.openUrl(this.texts.translate('tk.createVacaLTCDates.noDiscriminationAllowed.link'));
  }
}
