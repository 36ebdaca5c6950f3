import { Component, computed, inject, output, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { addDays } from 'date-fns';
import { firstValueFrom, map } from 'rxjs';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Button } from '#design-system/button/button';
import { DatePicker } from '#design-system/date-picker/date-picker';
import { Icon } from '#design-system/icon/icon';
import { Row } from '#design-system/row/row';
import { TextInput } from '#design-system/text-input/text-input';
import { Textarea } from '#design-system/textarea/textarea';
import { InterimJobApiService } from '#domain/master-data/interim-job-api-service';
import type { Motive } from '#domain/master-data/master-data-lists';
import { InterimJobStateService } from '#domain/vacancies/job-states/interim-job-state-service';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import { LoadState } from '../wizard/load-state';
import { chooseMotive, createMotiveForm, initialsMaxLength, longestDetail, type MotiveForm } from './motive-form';

export interface MotiveValues {
  readonly form: ReturnType<MotiveForm['getRawValue']>;
  readonly isValid: boolean;
}

/** Why the company needs a temp: a motive, and what goes with it. It changes the vacancy that is being made. */
@Component({
  selector: 'brx-job-create-motive',
  imports: [Button, DatePicker, Icon, LoadState, ReactiveFormsModule, Row, TextInput, Textarea, TranslatePipe],
  templateUrl: './job-create-motive-component.html',
  styleUrl: './job-create-motive-component.scss',
})
export class JobCreateMotiveComponent {
  private readonly alerts = inject(BrxAlertService);
  private readonly interimJob = inject(InterimJobStateService);
  private readonly jobs = inject(InterimJobApiService);
  private readonly selector = inject(BrxSelectorService);
  private readonly texts = inject(AppTranslateService);

  readonly valuesChanged = output<MotiveValues>();

  protected readonly initialsMaxLength = initialsMaxLength;
  protected readonly longestDetail = longestDetail;
  protected readonly minDate = new Date();
  protected readonly maxDate = addDays(this.minDate, 365);
  protected readonly form = createMotiveForm(this.minDate);
  private readonly values = toSignal(this.form.valueChanges.pipe(map(() => this.form.getRawValue())), {
    initialValue: this.form.getRawValue(),
  });
  protected readonly motive = computed(() => this.values().motive);
  protected readonly reason = computed(() => this.values().reason);
  /** Which fields the motive asks for. */
  protected readonly asks = computed(() => {
    this.values();
    const { reason, reasonDetail, replacementInfoInitials } = this.form.controls;
    return { reason: reason.enabled, detail: reasonDetail.enabled, replacement: replacementInfoInitials.enabled };
  });
  protected readonly lacksDetail = computed(() => {
    this.values();
    const { reasonDetail } = this.form.controls;
    return reasonDetail.invalid && reasonDetail.dirty;
  });

  protected readonly motives = signal<readonly Motive[]>([]);
  protected readonly loading = signal(true);
  protected readonly failed = signal(false);

  constructor() {
    this.form.valueChanges.subscribe(() => this.updateJobState());
    void this.load();
  }

  protected async load(): Promise<void> {
    this.loading.set(true);
    try {
      this.motives.set(await firstValueFrom(this.jobs.getMotives()));
      this.failed.set(false);
      this.setDefaultFormValues();
    } catch (error) {
      console.warn('No motives', error);
      this.failed.set(true);
    }
    this.loading.set(false);
  }

  private setDefaultFormValues(): void {
    const { motive: stored } = this.interimJob.getJobSnapshot();
    const motive = this.motives().find(({ id }) => id === stored?.motiveId);
    if (motive) chooseMotive(this.form, motive, stored);
  }

  private updateJobState(): void {
    const form = this.form.getRawValue();
    if (!form.motive) return;
    const { motive, reason, reasonDetail } = form;
    this.valuesChanged.emit({ form, isValid: this.form.valid });
    this.interimJob.updateJobProperties({
      motive: {
        motiveId: motive.id,
        reason: reason ?? undefined,
        reasonDetail: reasonDetail ?? undefined,
        replacement: {
          initials: form.replacementInfoInitials,
          function: form.replacementInfoFunction,
          expectedReturnDate: form.replacementInfoReturnDate,
        },
      },
    });
  }

  protected onClickInformation(): void {
    void this.alerts.alertOk(this.texts.translate('CreateJob.selectmotive.informationtext'));
  }

  protected async openSelectorMotives(): Promise<void> {
    const title = this.texts.translate('CreateJob.motive.choosemotive');
    const { choice } = await this.selector.open(title, this.motives(), this.motive()?.id);
    const motive = this.motives().find(({ id }) => id === choice?.id);
    if (motive) chooseMotive(this.form, motive);
  }

  protected async openSelectorReason(): Promise<void> {
    const reasons = this.motive()?.reasons ?? [];
    const { choice } = await this.selector.open(this.texts.translate('CreateJob.motive.choosereason'), reasons);
    const reason = reasons.find(({ id }) => id === choice?.id);
    if (reason) this.form.controls.reason.setValue(reason);
  }

  protected onInitialsChange(): void {
    const { replacementInfoInitials: initials } = this.form.controls;
    if (initials.value) initials.setValue(initials.value.toUpperCase());
  }
}
