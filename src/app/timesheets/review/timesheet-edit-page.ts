import { Component, computed, inject, signal, viewChild } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';
import { BrxApp } from '#core/app-context/brx-app';
import { action } from '#core/pages/action';
import { Alert } from '#design-system/alert/alert';
import { Button } from '#design-system/button/button';
import { CandidateCard } from '#design-system/candidate-card/candidate-card';
import { Icon } from '#design-system/icon/icon';
import { Textarea } from '#design-system/textarea/textarea';
import { minutesPerDay, sumSlotDurations, type TimeSlot } from '#domain/time-slots/time-slot';
import { ColonPipe } from '#shared/formats/colon-pipe';
import { DurationPipe } from '#shared/formats/duration-pipe';
import { defaultSlotFormConfig } from '#shared/forms/slots-form/slot-form-config';
import { SlotsFormComponent } from '#shared/forms/slots-form/slots-form-component';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { TimesheetFormPage } from './timesheet-form-page';

/** Other hours for the day that is being reviewed, on either side. They go back into the review, nothing is sent. */
@Component({
  selector: 'brx-timesheet-edit',
  imports: [
    Alert,
    Button,
    CandidateCard,
    ColonPipe,
    DurationPipe,
    Icon,
    ReactiveFormsModule,
    ScreenFrame,
    SlotsFormComponent,
    Textarea,
    TranslatePipe,
  ],
  templateUrl: './timesheet-edit-page.html',
  styles: `
    section {
      display: grid;
      gap: var(--space-4);
      justify-items: start;
    }

    brx-slots-form,
    bxs-alert {
      justify-self: stretch;
    }
  `,
})
export class TimesheetEditPage extends TimesheetFormPage {
  readonly screenName = 'timesheet-edit';
  private readonly isCustomer = !!inject(BrxApp).customer;
  private readonly day = this.bucket.dayOverview();

  protected readonly card = this.bucket.candidateBasicInfo();
  protected readonly config = { ...defaultSlotFormConfig, nightUntil: this.day?.planned.slots.at(-1)?.to };
  protected readonly slots = new FormControl<readonly TimeSlot[]>(this.startingSlots(), { nonNullable: true });
  protected readonly remark = new FormControl(this.day?.worked?.remark ?? '', { nonNullable: true });
  private readonly given = toSignal(this.slots.valueChanges, { initialValue: this.slots.value });
  protected readonly total = computed(() => Math.max(0, sumSlotDurations(this.given(), this.day?.planned.at)));
  protected readonly isTouched = signal(false);
  protected readonly hasError = signal(false);
  protected readonly saving = action();
  private readonly form = viewChild(SlotsFormComponent);
  private readonly isComplete = toSignal(this.slots.statusChanges.pipe(map(() => this.slots.valid)));

  protected readonly isOutOfRange = computed(() => this.total() <= 0 || this.total() >= minutesPerDay);
  protected readonly canSubmit = computed(
    () => this.isComplete() !== false && !this.hasError() && !this.isOutOfRange(),
  );

  /** A reload has lost the day. */
  protected override async brxGetData(): Promise<void> {
    this.bucket.turnTo(this.owner);
    if (!this.day) await this.backToOpener();
  }

  protected hasInput(): boolean {
    return this.isTouched() || this.remark.dirty;
  }

  /** Back to the hours as they were before anybody changed them. */
  protected reset(): void {
    const handedIn = this.isCustomer ? this.bucket.otherAccount()?.slots : undefined;
    this.slots.setValue(handedIn ?? this.day?.planned.slots ?? []);
  }

  protected submit(): Promise<void> {
    // The form reports a moment after the last change: what was just typed counts, too.
    this.form()?.process();
    if (!this.canSubmit()) return Promise.resolve();
    return this.saving.run(
      async () =>
        this.bucket.setWorkedHours({ slots: this.slots.value, remark: this.remark.value.trim() || undefined }),
      () => this.stack.pop(),
    );
  }

  private startingSlots(): readonly TimeSlot[] {
    const { planned, worked } = this.day ?? {};
    return (worked?.slots.length ? worked.slots : planned?.slots) ?? [];
  }
}
