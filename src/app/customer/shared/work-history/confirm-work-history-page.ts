import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { action } from '#core/pages/action';
import { AppController } from '#core/pages/app-controller';
import { BasePage } from '#core/pages/base-page';
import { answerOf } from '#core/transport/answer-of';
import { Avatar } from '#design-system/avatar/avatar';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { NumberInput } from '#design-system/number-input/number-input';
import { FormRadioGroupComponent } from '#design-system/radio-group/form-radio-group-component';
import { SharedCandidateWorkHistoryService } from '#domain/documents/shared-candidate-work-history-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { ModalParams } from '#shared/dialogs/modal-params';
import { CountPipe } from '#shared/formats/count-pipe';
import { ScreenFrame } from '#shared/frame/screen-frame';
import type { WorkHistoryToConfirm } from '#shared/work/job-controller-base';
import { findFailures, ReasonsByPerson } from '../applicant/reasons-by-person';
import { isAnswered, mostWeeks, showWeeks, toWeeks, type WorkHistoryAnswer } from './work-history-answers';

/** How long have these people worked here before? Gives true once the customer's answers are stored. */
@Component({
  selector: 'brx-confirm-work-history',
  imports: [Avatar, Button, CountPipe, FormRadioGroupComponent, Icon, NumberInput, ScreenFrame, TranslatePipe],
  templateUrl: './confirm-work-history-page.html',
  styleUrl: './confirm-work-history-page.scss',
})
export class ConfirmWorkHistoryPage extends BasePage {
  override readonly screenName = 'confirm-work-history';
  override readonly ctrl = inject(AppController);
  private readonly historyService = inject(SharedCandidateWorkHistoryService);
  private readonly modalService = inject(BrxModalService);
  private readonly reasons = inject(ReasonsByPerson);

  protected readonly rows = signal<readonly WorkHistoryAnswer[]>(
    inject(ModalParams)
      .get<readonly WorkHistoryToConfirm[]>('workhistory')
      .map((row) => ({
        ...row,
        firstName: (this.features['showcallingname'] && row.callingName) || row.firstName,
        confirmedByCustomer: row.hasWorkHistory,
        question: {
          name: `worked-${row.candidateId}-${row.subfunctionId}`,
          inline: true,
          value: row.hasWorkHistory,
          options: [
            { value: true, label: this._('tk.yes') },
            { value: false, label: this._('tk.no') },
          ],
        },
      })),
  );
  protected readonly isValidInput = computed(() => this.rows().every(isAnswered));
  protected readonly showWeeks = showWeeks;
  protected readonly mostWeeks = mostWeeks;
  protected readonly saving = action();
  private hasTried = false;

  protected answer(row: WorkHistoryAnswer, given: Partial<WorkHistoryAnswer>): void {
    this.rows.update((rows) => rows.map((one) => (one === row ? { ...one, ...given } : one)));
  }

  protected makeOffer(): Promise<void> {
    return this.saving.run(
      () => this.save(),
      () => this.modalService.dismiss(true),
    );
  }

  private async save(): Promise<void> {
    const rows = this.rows();
    const results = await Promise.allSettled(rows.map((row) => this.saveRow(row)));
    this.hasTried = true;
    const failures = findFailures(
      rows.map(({ firstName: name }) => ({ name })),
      results,
    );
    if (failures.length) throw this.reasons.toError(failures, rows.length === 1);
  }

  private async saveRow(row: WorkHistoryAnswer): Promise<void> {
    const { candidateId, subfunctionId } = row;
    const id = row.workHistoryId || (this.hasTried && (await this.findStored(row)));
    const request = id
      ? this.historyService.updateCandidateWorkHistory(id, candidateId, toWeeks(row), true)
      : this.historyService.addCandidateWorkHistory(
          candidateId,
          this.ctrl.customer.id,
          subfunctionId,
          toWeeks(row),
          true,
        );
    await answerOf(request);
  }

  /** An attempt that failed for one person has stored the others. */
  private async findStored({ candidateId, subfunctionId }: WorkHistoryAnswer): Promise<number | undefined> {
    const stored = this.historyService.getCandidateWorkHistoryBySubfunctionId(candidateId, subfunctionId);
    return (await firstValueFrom(stored, { defaultValue: null }))?.id;
  }
}
