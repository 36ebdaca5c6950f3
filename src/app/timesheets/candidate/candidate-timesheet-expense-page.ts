import { Component, computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl, FormGroup, ReactiveFormsModule } from '@angular/forms';
import { ActivatedRoute } from '@angular/router';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { round } from '#core/common/values/values';
import { Trouble } from '#core/errors/trouble';
import { BrxToastService } from '#core/feedback/brx-toast-service';
import { action } from '#core/pages/action';
import { LabelRequired } from '#core/view/label-required';
import { Button } from '#design-system/button/button';
import { Label } from '#design-system/label/label';
import { NumberInput } from '#design-system/number-input/number-input';
import { Textarea } from '#design-system/textarea/textarea';
import { SharedUserTemporaryFileUploadService } from '#domain/users/shared-user-temporary-file-upload-service';
import { temporaryFileUploadProviders } from '#domain/users/temporary-file-upload-api-service';
import type { ConfirmModalConfig } from '#shared/dialogs/notice/confirm-modal';
import { Confirmation } from '#shared/dialogs/notice/confirmation';
import { type ChosenFile, UploadPhotoOrFileComponent } from '#shared/documents/upload/upload-photo-or-file';
import { AmountPipe } from '#shared/formats/amount-pipe';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { TimesheetFormPage } from '../review/timesheet-form-page';
import { buildExpense, MAX_EXPENSES_AMOUNT, totalFromOtherExpenses } from './expense-rules';
import { Receipt } from './receipt';

const removal: ConfirmModalConfig = {
  title: 'tk.timesheets.expense.remove.title',
  text: 'tk.timesheets.expense.remove.text',
  confirmButtonText: 'tk.remove',
  cancelButtonText: 'tk.cancel',
  type: 'danger',
};

/** Adds something that the candidate has paid for the work, or changes it. Only the receipts go out at once. */
@Component({
  selector: 'brx-candidate-timesheet-expense-detail',
  imports: [
    AmountPipe,
    Button,
    Label,
    LabelRequired,
    NumberInput,
    ReactiveFormsModule,
    ScreenFrame,
    Textarea,
    TranslatePipe,
    UploadPhotoOrFileComponent,
  ],
  providers: [temporaryFileUploadProviders],
  templateUrl: './candidate-timesheet-expense-page.html',
  styles: `
    .card {
      display: grid;
      gap: var(--space-3);
      justify-items: start;

      > bxs-number-input,
      > bxs-textarea,
      > brx-upload-photo-or-file {
        justify-self: stretch;
      }
    }
  `,
})
export class CandidateTimesheetExpensePage extends TimesheetFormPage {
  readonly screenName = 'candidate-timesheet-expense';
  override readonly route = CandidateRoutes.timesheetExpense;
  private readonly confirmation = inject(Confirmation);
  private readonly toasts = inject(BrxToastService);
  private readonly trouble = inject(Trouble);
  private readonly uploads = inject(SharedUserTemporaryFileUploadService);

  private readonly id = Number(inject(ActivatedRoute).snapshot.queryParamMap.get('id'));
  protected readonly given = this.bucket.expenses().find(({ id }) => id === this.id);
  protected readonly form = new FormGroup({
    amount: new FormControl(this.given?.amount ?? 0, { nonNullable: true }),
    description: new FormControl(this.given?.description ?? '', { nonNullable: true }),
  });
  private readonly values = toSignal(this.form.valueChanges, { initialValue: this.form.getRawValue() });
  /** The last one is the place for the next. */
  protected readonly receipts = signal<readonly Receipt[]>([
    ...(this.given?.files ?? []).map((file) => this.placeFor(file)),
    ...(this.given?.temporaryFiles ?? []).map((file) => this.placeFor(file)),
    this.placeFor(),
  ]);
  protected readonly saving = action();

  protected readonly others = computed(() => totalFromOtherExpenses(this.bucket.expenses(), this.id));
  protected readonly maxAmount = MAX_EXPENSES_AMOUNT;
  protected readonly isTooHigh = computed(
    () => round((this.values().amount ?? 0) + this.others(), 2) > MAX_EXPENSES_AMOUNT,
  );
  protected readonly isMissing = computed(() => !this.values().amount && this.form.controls.amount.dirty);
  protected readonly canSave = computed(() => {
    const { amount = 0, description = '' } = this.values();
    return amount > 0 && !this.isTooHigh() && !!description.trim() && this.receipts().length > 1;
  });

  /** A reload has lost the day to which it belongs. */
  protected override async brxGetData(): Promise<void> {
    this.bucket.turnTo(this.owner);
    if (!this.bucket.dayOverview()) await this.backToOpener();
  }

  protected hasInput(): boolean {
    return this.form.dirty || this.receipts().some(({ file }) => file.value);
  }

  /**
   * Waits for receipts that are still on their way. If one doesn't arrive, people know and decide anew. Whoever goes
   * back meanwhile is asked first.
   */
  protected save(): Promise<void> {
    return this.saving.run(
      async () => {
        const arrivals = await Promise.all(this.receipts().map(({ uploading }) => uploading));
        return !arrivals.includes(false) && !(await this.leaving);
      },
      (isMeant) => {
        if (!isMeant) return undefined;
        this.store();
        void this.toasts.showToast(this._('tk.timesheets.expenses.toast.success'), 'success');
        return this.stack.pop();
      },
    );
  }

  private store(): void {
    const receipts = this.receipts().flatMap(({ stored }) => stored() ?? []);
    const expense = buildExpense(this.form.getRawValue(), receipts, this.given, this.bucket.expenses());
    if (this.given) this.bucket.updateExpense(expense);
    else this.bucket.addExpense(expense);
  }

  protected delete(id: number): Promise<void> {
    return this.saving.run(
      () => this.confirmation.isSure(removal),
      (isSure) => {
        if (!isSure) return undefined;
        this.bucket.removeExpense(id);
        return this.stack.pop();
      },
    );
  }

  protected remove(receipt: Receipt): void {
    this.receipts.update((receipts) => receipts.filter((one) => one !== receipt));
  }

  private placeFor(...stored: ConstructorParameters<typeof Receipt>): Receipt {
    const receipt = new Receipt(...stored);
    receipt.file.valueChanges.subscribe((chosen) => {
      if (!chosen) return;
      if (receipt === this.receipts().at(-1)) this.receipts.update((receipts) => [...receipts, this.placeFor()]);
      receipt.uploading = this.upload(receipt, chosen);
    });
    return receipt;
  }

  private async upload(receipt: Receipt, chosen: ChosenFile): Promise<boolean> {
    try {
      const stored = await firstValueFrom(this.uploads.uploadTemporaryFile(chosen.blob));
      // Another one may have been chosen meanwhile.
      if (receipt.file.value === chosen) receipt.keep({ ...stored, fileName: chosen.blob.name });
      return true;
    } catch (error) {
      // What was there before is there again, and nothing is on its way any more.
      if (receipt.stored()) {
        receipt.file.reset();
        receipt.uploading = undefined;
      } else this.remove(receipt);
      void this.trouble.tell(error);
      return false;
    }
  }
}
