import { Component, computed, inject, signal, viewChild } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import type { ApiDayEdit } from '#api/fr/models/freelance-contracts';
import type { ApiSlotLimits } from '#api/fr/models/freelance-vacancies';
import { action } from '#core/pages/action';
import { AppController } from '#core/pages/app-controller';
import { BasePage } from '#core/pages/base-page';
import { answerOf } from '#core/transport/answer-of';
import { Button } from '#design-system/button/button';
import { Label } from '#design-system/label/label';
import { SharedCustomerFreelanceContractsService } from '#domain/contracts/shared-customer-freelance-contracts-service';
import { partsHaveTooShortBreak, partsOverlap, shiftsHaveEmptyPart } from '#domain/jobs/shift-checks';
import { shiftsHavePartLongerThan, shiftsHavePartShorterThan } from '#domain/jobs/shift-checks';
import { hasSlotChanged } from '#domain/time-slots/slot-changes';
import { areSameSlots, sortSlotsByStart, type TimeSlot } from '#domain/time-slots/time-slot';
import { SharedVacancyFixedFreelanceService } from '#domain/vacancies/freelance/shared-vacancy-fixed-freelance-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { ModalParams } from '#shared/dialogs/modal-params';
import type { ContractDayHours } from '#shared/doors/customer/job-create';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { DurationPipe } from '#shared/formats/duration-pipe';
import { SlotsFormComponent } from '#shared/forms/slots-form/slots-form-component';
import { ScreenFrame } from '#shared/frame/screen-frame';

/** The hours of one day of a freelance contract. Gives the day back once its new hours are sent. */
@Component({
  selector: 'brx-edit-contract-day',
  imports: [Button, DateFormatPipe, DurationPipe, FormsModule, Label, ScreenFrame, SlotsFormComponent, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'CreateJob.EditShift' | translate">
      <h2>{{ contractDay.at | df: 'DD d Mx' }}</h2>
      <brx-slots-form [ngModel]="contractDay.slots" (ngModelChange)="slots.set($event)" />
      <div role="alert">
        @if (hasOverlappingShifts()) {
          <bxs-label status="danger" icon="circle-exclamation">
            {{ 'tk.createVacaOverlappingShift.error' | translate }}
          </bxs-label>
        } @else if (hasInvalidBreak()) {
          <bxs-label status="danger" icon="circle-exclamation">
            {{ 'tk.createVacaInvalidBreak.error' | translate: { minimumBreakMinutes: limits()?.minBreakDuration } }}
          </bxs-label>
        }
        @if (hasInvalidShiftDuration()) {
          <bxs-label status="danger" icon="circle-exclamation">
            {{
              'tk.createVacaInvalidShiftDuration.error'
                | translate
                  : {
                      minSlotDuration: (limits()?.minSlotDuration ?? 0 | duration: 'hourminutes'),
                      maxSlotDuration: (limits()?.maxSlotDuration ?? 0 | duration: 'hourminutes'),
                    }
            }}
          </bxs-label>
        }
      </div>
      <bxs-button
        footer
        expand="block"
        [hidden]="!hasChanged()"
        [disabled]="isInvalid()"
        [loading]="saving()"
        (click)="save()"
      >
        {{ 'tk.save' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class EditContractDayModalComponent extends BasePage {
  override readonly screenName = 'edit-contract-day';
  override readonly ctrl = inject(AppController);
  private readonly contracts = inject(SharedCustomerFreelanceContractsService);
  private readonly modals = inject(BrxModalService);
  private readonly vacancies = inject(SharedVacancyFixedFreelanceService);
  protected readonly contractDay: ContractDayHours = inject(ModalParams).get('contractDay');

  protected readonly saving = action();
  private readonly form = viewChild.required(SlotsFormComponent);
  protected readonly limits = signal<ApiSlotLimits | undefined>(undefined);
  protected readonly slots = signal(this.contractDay.slots);
  private readonly parts = computed(() =>
    this.slots().map(({ from: start, to: stop, break: pause, id }) => ({ start, stop, break: pause || undefined, id })),
  );
  protected readonly hasChanged = computed(
    () => !areSameSlots(sortSlotsByStart(this.slots()), sortSlotsByStart(this.contractDay.slots)),
  );
  protected readonly hasOverlappingShifts = computed(() => partsOverlap(this.parts()));
  protected readonly hasInvalidBreak = computed(() => {
    const minimum = this.limits()?.minBreakDuration;
    return !this.hasOverlappingShifts() && !!minimum && partsHaveTooShortBreak(this.parts(), minimum);
  });
  protected readonly hasInvalidShiftDuration = computed(() => {
    const days = [{ parts: this.parts() }];
    const { minSlotDuration = 0, maxSlotDuration = Infinity } = this.limits() ?? {};
    return (
      shiftsHaveEmptyPart(days) ||
      shiftsHavePartShorterThan(days, minSlotDuration) ||
      shiftsHavePartLongerThan(days, maxSlotDuration)
    );
  });
  protected readonly isInvalid = computed(
    () => this.hasOverlappingShifts() || this.hasInvalidBreak() || this.hasInvalidShiftDuration(),
  );

  /** The limits come first: without them nobody could say whether the hours are right. */
  protected override async brxGetData(): Promise<void> {
    if (this.loaded()) return;
    const found = await answerOf(this.vacancies.fetchFixedFreelanceVacancyConfig());
    this.limits.set(found);
  }

  protected async save(): Promise<void> {
    // The form reports a moment after the last change: what was just typed counts, too.
    this.form().process();
    if (this.isInvalid() || !this.hasChanged()) return;
    const { id, slots: before } = this.contractDay;
    const slots = this.slots().map((slot) => ({ ...slot, break: slot.break ?? 0, id: slot.id ?? -1 }));
    await this.saving.run(
      () => this.contracts.editCustomerContractDay(this.ctrl.customer.id, id, toDayEdit(before, slots)),
      () => this.modals.dismiss({ contractDay: { ...this.contractDay, slots } }),
    );
  }
}

/** What becomes of each slot. The id of a new one is nobody's. */
function toDayEdit(before: readonly TimeSlot[], after: readonly TimeSlot[]): ApiDayEdit {
  const isKnown = ({ id }: TimeSlot) => before.some((slot) => slot.id === id);
  return {
    deleteSlots: before.filter(({ id }) => !after.some((slot) => slot.id === id)),
    insertSlots: after.filter((slot) => !isKnown(slot)).map(({ id: _, ...slot }) => slot),
    updateSlots: after.filter((slot) => isKnown(slot) && hasSlotChanged(before, slot)),
  };
}
