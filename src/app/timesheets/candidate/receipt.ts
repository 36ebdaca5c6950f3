import { signal } from '@angular/core';
import { FormControl } from '@angular/forms';
import type { ChosenFile } from '#shared/documents/upload/upload-photo-or-file';
import type { UploadedFileInfo } from '#shared/documents/upload/uploaded-file-info';
import type { TimesheetExpense } from '../review/timesheet-records';

type StoredReceipt = TimesheetExpense['temporaryFiles'][number];

/** A place for one receipt: empty, on its way to the server, or there. */
export class Receipt {
  readonly file = new FormControl<ChosenFile | null>(null);
  readonly stored = signal<StoredReceipt | undefined>(undefined);
  /** What the upload control shows of it. */
  readonly shown = signal<UploadedFileInfo | null>(null);
  /** Whether it got through. */
  uploading?: Promise<boolean>;

  constructor(stored?: StoredReceipt) {
    if (stored) this.keep(stored);
  }

  keep(stored: StoredReceipt): void {
    this.stored.set(stored);
    this.shown.set({ url: stored.fileUrl, fileName: stored.fileName ?? '', createdAt: '' });
  }
}
