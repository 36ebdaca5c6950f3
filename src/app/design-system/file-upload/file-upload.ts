import { booleanAttribute, Component, input, linkedSignal, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '../button/button';
import { Icon } from '../icon/icon';

export const FileUploadState = { empty: 'empty', uploading: 'uploading', uploaded: 'uploaded' } as const;
export type FileUploadState = (typeof FileUploadState)[keyof typeof FileUploadState];

export interface UploadedFile {
  readonly url: string;
  readonly fileName: string;
  readonly fileSize?: string | number;
  readonly createdAt?: string;
}

/** The upload box of one file. It sends nothing itself: the screen sets what it shows and acts on its events. */
@Component({
  selector: 'bxs-file-upload',
  imports: [Button, Icon, TranslatePipe],
  templateUrl: './file-upload.html',
  styleUrl: './file-upload.scss',
})
export class FileUpload {
  readonly accept = input('image/jpeg,image/jpg,image/png,application/pdf');
  readonly state = input<FileUploadState>();
  readonly uploadProgress = input(0);
  readonly uploadedFile = input<UploadedFile | null>(null);
  readonly uploadingFileName = input<string | null>(null);
  /** In percent of the box. */
  readonly uploadButtonWidth = input(100);
  readonly readonly = input(false, { transform: booleanAttribute });

  readonly onClick = output<HTMLInputElement>();
  readonly onChangeFile = output<File>();
  readonly cancelUpload = output();
  readonly onContextMenuClick = output<HTMLInputElement>();
  readonly onViewFileClick = output();

  /** A document has no picture to show. */
  protected readonly hasThumbnail = linkedSignal(() => !!this.uploadedFile()?.url);

  protected pick(files: FileList | null): void {
    if (files?.length === 1) this.onChangeFile.emit(files[0]);
  }
}
