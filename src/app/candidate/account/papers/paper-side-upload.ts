import { Component, input } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { UploadPhotoOrFileComponent } from '#shared/documents/upload/upload-photo-or-file';
import { FileMimeType } from '#shared/phone/file-service';
import type { PaperSide } from './paper-side';

/** Shows the picture of one side of a paper, and takes a new one. */
@Component({
  selector: 'brx-paper-side-upload',
  imports: [ReactiveFormsModule, TranslatePipe, UploadPhotoOrFileComponent],
  template: `
    <brx-upload-photo-or-file
      [required]="required()"
      [label]="label() | translate"
      [body]="'account.uploadfile.types' | translate: { megabytes: side().maxMegabytes }"
      [maxMegabytes]="side().maxMegabytes"
      [acceptFileTypes]="fileTypes"
      [defaultUploadingName]="label()"
      [uploadedFile]="side().stored()"
      [formControl]="side().control"
    />
  `,
  styles: `
    :host {
      display: block;
      min-width: 0;
    }
  `,
})
export class PaperSideUpload {
  readonly side = input.required<PaperSide>();
  /** The key of what it shows. New pictures are named after it. */
  readonly label = input.required<string>();
  readonly required = input(true);
  protected readonly fileTypes = [FileMimeType.jpeg, FileMimeType.jpg, FileMimeType.png, FileMimeType.pdf];
}
