import { booleanAttribute, Component, computed, inject, input, linkedSignal, output, signal } from '@angular/core';
import type { ControlValueAccessor } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { formatFileSize } from '#core/common/values/number-texts';
import { ActionSheetService } from '#core/feedback/action-sheet-service';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { FileUpload, FileUploadState } from '#design-system/file-upload/file-upload';
import { valueReceiver } from '#design-system/form-control/value-receiver';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { CameraService } from '#shared/phone/camera-service';
import { FileMimeType, FileService } from '#shared/phone/file-service';
import { RichModalComponent } from '#shared/dialogs/rich-modal';
import { urlToFile } from './files';
import { UploadAction, uploadButtons } from './upload-actions';
import type { UploadedFileInfo } from './uploaded-file-info';

export interface ChosenFile {
  readonly url: string;
  readonly blob: File;
}

/**
 * Chooses a photo or a file. The screen uploads the value and then passes `uploadedFile`; after a failed upload it
 * resets the form control, and the former file is there again.
 */
@Component({
  selector: 'brx-upload-photo-or-file',
  imports: [FileUpload, TranslatePipe],
  templateUrl: './upload-photo-or-file.html',
  styleUrl: './upload-photo-or-file.scss',
  providers: [valueReceiver(() => UploadPhotoOrFileComponent)],
})
export class UploadPhotoOrFileComponent implements ControlValueAccessor {
  private readonly actionSheetService = inject(ActionSheetService);
  private readonly alertService = inject(BrxAlertService);
  private readonly cameraService = inject(CameraService);
  private readonly fileService = inject(FileService);
  private readonly modalService = inject(BrxModalService);
  private readonly platformService = inject(BrxPlatformService);
  private readonly translateService = inject(AppTranslateService);

  readonly label = input<string>();
  readonly body = input<string>();
  readonly required = input(false, { transform: booleanAttribute });
  readonly uploadedFile = input<UploadedFileInfo | null>(null);
  /** Key of the name that pictures get. */
  readonly defaultUploadingName = input('file');
  readonly handleFilePicker = input(true);
  readonly acceptFileTypes = input<readonly string[]>([FileMimeType.jpeg, FileMimeType.jpg, FileMimeType.png]);
  /** Some papers may be larger than others. */
  readonly maxMegabytes = input(10);
  /** What is stored may need a request of its own to go. */
  readonly removable = input(true);
  readonly readonly = input(false, { transform: booleanAttribute });
  /** Something was picked, even if it was refused. */
  readonly onFileChanged = output();
  readonly onFileRemove = output();

  readonly storedFile = linkedSignal(() => this.uploadedFile());
  protected readonly shownFile = computed(() => {
    const file = this.storedFile();
    return (
      file && { ...file, fileSize: file.fileSize && formatFileSize(file.fileSize, this.translateService.language()) }
    );
  });
  readonly uploadingFileName = signal<string | null>(null);
  readonly state = linkedSignal(() => this.stateOfStoredFile());
  readonly accept = computed(() => this.acceptFileTypes().join(','));

  private onChange: (value: ChosenFile | null) => void = () => {};
  private onTouched: () => void = () => {};

  writeValue(value: ChosenFile | null): void {
    if (!value) this.state.set(this.stateOfStoredFile());
  }

  registerOnChange(onChange: (value: ChosenFile | null) => void): void {
    this.onChange = onChange;
  }

  registerOnTouched(onTouched: () => void): void {
    this.onTouched = onTouched;
  }

  async openFileActionSheet(dialog: HTMLInputElement): Promise<void> {
    if (this.hasFileDialog()) return this.openFileDialog(dialog);
    await this.choose(dialog, [...this.sources(), UploadAction.Cancel], 'tk.uploadFrom');
  }

  async openContextualMenu(dialog: HTMLInputElement): Promise<void> {
    await this.choose(dialog, [
      ...(this.storedFile()?.url ? [UploadAction.Preview] : []),
      ...(this.hasFileDialog() ? [UploadAction.DesktopUpload] : this.sources()),
      ...(this.removable() ? [UploadAction.Remove] : []),
      UploadAction.Cancel,
    ]);
  }

  async onViewFile(): Promise<void> {
    await this.modalService.modal(RichModalComponent, { img: this.storedFile()?.url });
  }

  async handleActionSheet(action?: UploadAction): Promise<void> {
    if (action === UploadAction.Preview) return this.onViewFile();
    if (action === UploadAction.Remove) return this.resetState();
    try {
      const url = await this.pick(action);
      if (!url) return;
      const file = await this.getBlobFileFromImage(url);
      this.onFileChanged.emit();
      if (file) this.take({ url, blob: file });
    } catch (error) {
      console.error('UploadPhotoOrFileComponent', error);
      await this.refuse('upload.notRead');
    }
  }

  /** The browser's dialog lets people choose files of all types, whatever it is asked for. */
  async onWebChangeFile(file: File): Promise<void> {
    if (!this.acceptFileTypes().includes(file.type)) await this.refuse('upload.wrongType');
    else if (this.fileService.isFileTooLarge(file.size, this.maxMegabytes()))
      await this.refuse('upload.fileSizeTooBigPicture');
    else this.take({ url: URL.createObjectURL(file), blob: file });
    this.onFileChanged.emit();
  }

  async getBlobFileFromImage(url?: string): Promise<File | null | undefined> {
    if (!url) return undefined;
    const file = await urlToFile(url, this.buildFileNameFromDataUrl(url));
    if (!this.fileService.isFileTooLarge(file.size, this.maxMegabytes())) return file;
    await this.refuse('upload.fileSizeTooBigPicture');
    return null;
  }

  buildFileNameFromDataUrl(dataUrl: string): string {
    const name = this.translateService.translate(this.defaultUploadingName()).replace(' ', '-').toLowerCase();
    return `${name}.${this.fileService.getTypeFromDataUrl(dataUrl) ?? ''}`;
  }

  resetState(): void {
    if (this.removable()) this.storedFile.set(null);
    this.uploadingFileName.set(null);
    this.state.set(this.stateOfStoredFile());
    this.publish(null);
    this.onFileRemove.emit();
  }

  private take(chosen: ChosenFile): void {
    this.uploadingFileName.set(chosen.blob.name);
    this.state.set(FileUploadState.uploading);
    this.publish(chosen);
  }

  private publish(value: ChosenFile | null): void {
    this.onChange(value);
    this.onTouched();
  }

  private async choose(dialog: HTMLInputElement, actions: readonly UploadAction[], title?: string): Promise<void> {
    const translate = (key: string) => this.translateService.translate(key);
    const { data } = await this.actionSheetService.openActionSheet({
      header: title && translate(title),
      // The browser's dialog goes with the press: once the menu has gone, Safari opens none.
      buttons: uploadButtons(actions, translate).map((button) =>
        button.data === UploadAction.DesktopUpload ? { ...button, handler: () => this.openFileDialog(dialog) } : button,
      ),
    });
    await this.handleActionSheet(data as UploadAction | undefined);
  }

  private async pick(action?: UploadAction): Promise<string | undefined> {
    if (action === UploadAction.Camera) return this.cameraService.capturePhoto();
    if (action === UploadAction.Gallery) return this.cameraService.getPhotoFromGallery();
    if (action !== UploadAction.Files) return undefined;
    const file = (await this.fileService.pickFiles(false, this.acceptFileTypes()))?.files[0];
    return file && this.fileService.buildDataUrlFromPickedFile(file);
  }

  private sources(): UploadAction[] {
    return [...(this.handleFilePicker() ? [UploadAction.Files] : []), UploadAction.Camera, UploadAction.Gallery];
  }

  /** Also on a phone: in a browser the phone's own picker opens with it. */
  private hasFileDialog(): boolean {
    return this.platformService.isDesktop() || !this.platformService.isEmbeddedWebView();
  }

  /** Emptied, so that the same file can be chosen again. */
  private openFileDialog(dialog: HTMLInputElement): void {
    dialog.value = '';
    dialog.click();
  }

  private refuse(reason: string): Promise<void> {
    return this.alertService.alertOk(this.translateService.translate(reason, { megabytes: this.maxMegabytes() }));
  }

  private stateOfStoredFile(): FileUploadState {
    const file = this.storedFile();
    return file?.url && file.fileName ? FileUploadState.uploaded : FileUploadState.empty;
  }
}
