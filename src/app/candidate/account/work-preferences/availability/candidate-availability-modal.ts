import { Component, computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { AvailabilityState } from '#core/common/work/candidate-kinds';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { FormRadioGroupComponent, type RadioGroupConfig } from '#design-system/radio-group/form-radio-group-component';
import type { Occupancy } from '#domain/profile/occupancies';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { ModalParams } from '#shared/dialogs/modal-params';
import { type LabelledHours, MultiTimeRangeComponent } from '#shared/forms/time-ranges/multi-time-range-component';
import { Formats } from '#shared/formats/formats';
import { PeriodPipe } from '#shared/formats/period-pipe';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { buildPeriods, toAvailabilities, usualHours } from './occupancies';

/** Whether the candidate can work on the chosen days, and when. Closes with true once something has been saved. */
@Component({
  selector: 'brx-cand-availabilitymodal',
  imports: [
    Button,
    FormRadioGroupComponent,
    MultiTimeRangeComponent,
    PeriodPipe,
    ReactiveFormsModule,
    ScreenFrame,
    TranslatePipe,
  ],
  templateUrl: './candidate-availability-modal.html',
  styles: `
    .days {
      display: flex;
      flex-wrap: wrap;
      gap: var(--space-2);
      padding: 0;
      margin: 0;
      font-weight: var(--weight-strong);
      list-style: none;
    }

    .days li {
      padding: var(--space-1) var(--space-3);
      background: var(--accent-tint);
      border-radius: var(--radius-full);
    }
  `,
})
export class CandidateAvailabilityModal extends BasePage {
  readonly screenName = 'Settings-availability';
  override readonly ctrl = inject(AccountCandidateController);
  private readonly formats = inject(Formats);
  private readonly modalService = inject(BrxModalService);
  private readonly given = inject<
    ModalParams<{
      readonly days: readonly Date[];
      /** What the backend knows of the day, when it is one that was entered before. */
      readonly stored: readonly Occupancy[];
    }>
  >(ModalParams).data;

  readonly isNew = !this.given.stored.length;
  readonly availabilityType = signal<AvailabilityState>(this.given.stored[0]?.type ?? AvailabilityState.available);
  protected readonly isAvailable = computed(() => this.availabilityType() === AvailabilityState.available);
  protected readonly periods = buildPeriods(this.given.days);
  protected readonly question: RadioGroupConfig<AvailabilityState> = {
    name: 'availability',
    value: this.availabilityType(),
    options: [
      { value: AvailabilityState.available, label: this._('availability.model.available') },
      { value: AvailabilityState.unavailable, label: this._('availability.model.notavailable') },
    ],
  };

  protected readonly hours = new FormControl<readonly LabelledHours[]>(this.startingHours(), { nonNullable: true });
  protected readonly hoursConfig = {
    maxAmount: 3,
    addedMinutes: 120,
    translateLabel: false,
    wrongOrder: 'availabilityweekly.error.endbeforestart',
  };
  private readonly shownHours = toSignal(this.hours.valueChanges, { initialValue: this.hours.value });
  /** Why not stands beside the hours. */
  protected readonly canSave = computed(
    () => !this.isAvailable() || this.shownHours().every(({ parts }) => parts.every(({ start, stop }) => stop > start)),
  );
  protected readonly sending = action();

  protected onYesClick(): Promise<void> {
    const { days, stored } = this.given;
    const type = this.availabilityType();
    const hours = this.hours.value.map(({ parts }) => parts);
    return this.sending.run(
      () => this.ctrl.candidateService.updateAvailabilities(toAvailabilities(days, type, hours, stored)),
      () => this.finish(this.isAvailable() ? 'availabilityadded' : 'absenceadded'),
    );
  }

  protected deleteOccupancy(): Promise<void> {
    const ids = this.given.stored.map(({ id }) => id);
    return this.sending.run(
      () => this.ctrl.candidateService.deleteAvailabilities(ids),
      () => this.finish('availabilitydeleted'),
    );
  }

  override goBack(): Promise<boolean> {
    return this.modalService.dismiss();
  }

  private finish(what: 'availabilityadded' | 'absenceadded' | 'availabilitydeleted'): Promise<boolean> {
    void this.ctrl.showToast(`settings.availability.${what}`, true);
    return this.modalService.dismiss(true);
  }

  private startingHours(): LabelledHours[] {
    const { days, stored } = this.given;
    const known = this.isAvailable() ? stored.map(({ from, to }) => ({ start: from, stop: to })) : [];
    const parts = known.length ? known : usualHours;
    return days.map((day) => ({ label: this.formats.date(day, 'DD d Mx yy'), parts }));
  }
}
