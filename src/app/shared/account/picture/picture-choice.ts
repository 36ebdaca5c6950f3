import { Component, DestroyRef, type ElementRef, inject, output, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { round } from '#core/common/values/values';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { urlToFile } from '#shared/documents/upload/files';
import { CameraService } from '#shared/phone/camera-service';
import { StatusBarService } from '#shared/phone/status-bar-service';

/** In mebibytes. */
const largestPicture = 100;

/** A new picture, and the address under which this screen can show it. */
export interface ChosenPicture {
  readonly file: File;
  readonly url: string;
}

/** What stands in it asks for another picture when pressed. Only one that can be shown and sent comes out. */
@Component({
  selector: 'brx-picture-choice',
  imports: [TranslatePipe],
  template: `
    <button type="button" [attr.aria-label]="'account.picture.change' | translate" (click)="selectDevice()">
      <ng-content />
    </button>
    <input #field hidden type="file" accept="image/*" (change)="doFile()" />
  `,
  styles: `
    button {
      display: block;
      padding: 0;
      font: inherit;
      color: inherit;
      cursor: pointer;
      background: none;
      border: 0;
      border-radius: var(--radius-full);
    }
  `,
})
export class PictureChoice {
  readonly chosen = output<ChosenPicture>();

  private readonly alertService = inject(BrxAlertService);
  private readonly camera = inject(CameraService);
  private readonly statusBar = inject(StatusBarService);
  private readonly texts = inject(AppTranslateService);
  private readonly isDevice = inject(BrxPlatformService).isEmbeddedWebView();
  private readonly field = viewChild.required<ElementRef<HTMLInputElement>>('field');
  private url = '';

  constructor() {
    inject(DestroyRef).onDestroy(() => URL.revokeObjectURL(this.url));
  }

  protected selectDevice(): void {
    if (this.isDevice) void this.openPopUp();
    else this.field().nativeElement.click();
  }

  protected async doFile(): Promise<void> {
    const field = this.field().nativeElement;
    const file = field.files?.[0];
    // Else the same file could not be chosen again.
    field.value = '';
    if (file) await this.assignImage(file);
  }

  private async openPopUp(): Promise<void> {
    const { value } = await this.alertService.alertP({
      header: this.texts.translate('me.uploadpicturefrom'),
      buttons: [
        { text: this.texts.translate('picturesource.camera'), value: 'Camera', cssClass: 'alert-button-outline' },
        { text: this.texts.translate('picturesource.gallery'), value: 'Gallery' },
      ],
    });
    if (!value) return;
    const url = await this.takePicture(value === 'Camera');
    if (url) await this.assignImage(await urlToFile(url, 'picture.jpg'));
  }

  /** The phone's own screens need the room of the status bar. */
  private async takePicture(isNew: boolean): Promise<string | undefined> {
    await this.statusBar.hide();
    try {
      return await (isNew ? this.camera.capturePhotoEdit() : this.camera.getPhotoFromGallery());
    } finally {
      await this.statusBar.show();
    }
  }

  private async assignImage(file: File): Promise<void> {
    const url = URL.createObjectURL(file);
    if (thresholdFileSize(file.size, largestPicture) && (await isPicture(url))) {
      URL.revokeObjectURL(this.url);
      this.url = url;
      this.chosen.emit({ file, url });
      return;
    }
    URL.revokeObjectURL(url);
    await this.alertService.alertOk(this.texts.translate('account.picture.refused'));
  }
}

/** Whether a file holds something, and no more than so many mebibytes. */
export function thresholdFileSize(bytes: number, most: number): boolean {
  return bytes > 0 && Math.floor(round(bytes / 1024 / 1024, 1)) <= most;
}

async function isPicture(url: string): Promise<boolean> {
  const image = new Image();
  image.src = url;
  return image.decode().then(
    () => true,
    () => false,
  );
}
