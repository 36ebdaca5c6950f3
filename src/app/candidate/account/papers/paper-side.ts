import { computed, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl } from '@angular/forms';
import { Refusal } from '#core/transport/refusal';
import type { ChosenFile } from '#shared/documents/upload/upload-photo-or-file';
import { urlToFile } from '#shared/documents/upload/files';
import { buildUploadedFileInfo } from '#shared/documents/upload/uploaded-file-info';

/** The picture of one side of a paper: the one that is stored, until another takes its place. A field of a screen. */
export class PaperSide {
  constructor(readonly maxMegabytes = 10) {}

  readonly control = new FormControl<ChosenFile | null>(null);
  /** Undefined until somebody chooses or removes a picture. */
  private readonly change = toSignal(this.control.valueChanges);
  private readonly sent = signal<ChosenFile | null | undefined>(undefined);
  private readonly url = signal('');

  readonly stored = computed(() => buildUploadedFileInfo(null, this.url()));
  readonly isChanged = computed(() => this.change() !== this.sent());
  readonly isThere = computed(() => !!(this.change() === undefined ? this.url() : this.change()));

  keep(url: string | null | undefined): void {
    this.url.set(url ?? '');
  }

  /** To be sent with the rest. What is stored is sent again, or the backend would lose it: so it has to be readable. */
  async file(): Promise<File | null> {
    const change = this.change();
    if (change !== undefined) return change?.blob ?? null;
    if (!this.url()) return null;
    // Its address may have held for a while only.
    return urlToFile(this.url()).catch(() => {
      throw new Refusal([{ message: 'account.uploadfile.notRead' }]);
    });
  }

  /** Once it has arrived, it is no change any more. */
  markAsSent(): void {
    this.sent.set(this.change());
  }
}
