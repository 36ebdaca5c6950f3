import { Component, signal } from '@angular/core';
import { Button } from '../button/button';
import type { UploadedFile } from '../file-upload/file-upload';
import { FileUpload, FileUploadState } from '../file-upload/file-upload';
import { Specimen } from './specimen';

@Component({
  selector: 'bxs-file-upload-section',
  imports: [Button, FileUpload, Specimen],
  template: `
    <bxs-specimen name="Try it" stacked>
      <bxs-file-upload
        [state]="state()"
        [uploadProgress]="40"
        [uploadingFileName]="file()?.fileName ?? null"
        [uploadedFile]="file()"
        (onClick)="$event.click()"
        (onChangeFile)="send($event)"
        (cancelUpload)="state.set('empty')"
        (onContextMenuClick)="state.set('empty')"
      >
        Upload file
      </bxs-file-upload>
      <bxs-button class="text-only" [disabled]="state() !== 'uploading'" (click)="state.set('uploaded')"
        >Finish</bxs-button
      >
    </bxs-specimen>
    <bxs-specimen name="Stored, to view only" stacked>
      <bxs-file-upload readonly state="uploaded" [uploadedFile]="picture" />
      <bxs-file-upload state="uploaded" [uploadedFile]="contract" />
      <bxs-file-upload state="empty" [uploadButtonWidth]="55">Upload file</bxs-file-upload>
    </bxs-specimen>
  `,
})
export class FileUploadSection {
  readonly state = signal<FileUploadState>(FileUploadState.empty);
  readonly file = signal<UploadedFile | null>(null);

  readonly picture = { url: 'favicon.svg', fileName: 'diploma.png', fileSize: '240 kB', createdAt: '3 March 2026' };
  readonly contract = {
    url: '',
    fileName: 'Arbeitsunfaehigkeitsbescheinigung-und-Sozialversicherungsausweis.pdf',
    fileSize: '1.2 MB',
  };

  send({ name, size }: File): void {
    this.file.set({ url: '', fileName: name, fileSize: `${size} B` });
    this.state.set(FileUploadState.uploading);
  }
}
