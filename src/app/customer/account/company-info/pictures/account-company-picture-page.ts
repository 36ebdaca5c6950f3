import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { ActionSheetService } from '#core/feedback/action-sheet-service';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import { CustomerService } from '#core/user/customer-service';
import { Button } from '#design-system/button/button';
import { CustomerAccountController } from '#shared/account/customer-account-controller';
import { urlToFile } from '#shared/documents/upload/files';
import { UploadAction, uploadButtons } from '#shared/documents/upload/upload-actions';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CameraService } from '#shared/phone/camera-service';
import { FileService } from '#shared/phone/file-service';
import { StatusBarService } from '#shared/phone/status-bar-service';

const tooManyMegabytes = 101;

/** The picture that candidates see above the company's jobs. */
@Component({
  selector: 'brx-account-company-picture',
  imports: [Button, ScreenFrame, TranslatePipe],
  templateUrl: './account-company-picture-page.html',
  styleUrl: './account-company-picture-page.scss',
})
export class AccountCompanyPicturePage extends BasePage {
  readonly screenName = 'Settings-picture';
  override readonly route = CustomerRoutes.companyinfopictures;
  override readonly ctrl = inject(CustomerAccountController);
  private readonly actionSheets = inject(ActionSheetService);
  private readonly alerts = inject(BrxAlertService);
  private readonly camera = inject(CameraService);
  private readonly customerService = inject(CustomerService);
  private readonly files = inject(FileService);
  private readonly platform = inject(BrxPlatformService);
  private readonly statusBar = inject(StatusBarService);

  /** The partner bank's app gives no pictures. */
  readonly isRavolaMobile = this.platform.isRavolaMobile();
  readonly saving = action();
  private readonly oldstorypict2 = this.ctrl.customer.storypict2 ?? '';
  readonly picked = signal<{ readonly url: string; readonly file: File } | undefined>(undefined);
  readonly deletestorypict2 = signal(false);
  readonly shown = computed(() => {
    const stored = this.oldstorypict2 && !this.deletestorypict2() ? this.ctrl.customer.storypict2url : undefined;
    return this.picked()?.url ?? stored;
  });
  readonly canSave = computed(() => !!this.picked() || this.deletestorypict2());

  async changePicture(dialog: HTMLInputElement): Promise<void> {
    if (this.platform.isNative()) return this.changePictureActionSheet();
    // Emptied, so that the same file can be chosen again.
    dialog.value = '';
    dialog.click();
  }

  private async changePictureActionSheet(): Promise<void> {
    const sources = [UploadAction.Camera, UploadAction.Gallery, UploadAction.Cancel];
    const { data } = await this.actionSheets.openActionSheet({
      header: this._('me.uploadpicturefrom'),
      buttons: uploadButtons(sources, (key) => this._(key)),
    });
    await this.statusBar.hide();
    const url = await this.takePicture(data as UploadAction | undefined).finally(() => this.statusBar.show());
    if (url) await this.handlePicture(await urlToFile(url, 'picture.jpg'));
  }

  private async takePicture(source?: UploadAction): Promise<string | undefined> {
    if (source === UploadAction.Camera) return this.camera.capturePhotoEdit();
    return source === UploadAction.Gallery ? this.camera.getPhotoFromGallery() : undefined;
  }

  /** A new picture takes the place of the old one, removed or not. */
  async handlePicture(file?: File): Promise<void> {
    if (!file) return;
    if (!file.type.startsWith('image/')) return this.alerts.alertOk(this._('upload.wrongType'));
    if (this.files.isFileTooLarge(file.size, tooManyMegabytes))
      return this.alerts.alertOk(this._('story.toolarge'));
    this.picked.set({ url: URL.createObjectURL(file), file });
    this.deletestorypict2.set(false);
  }

  removePicture(): void {
    this.picked.set(undefined);
    this.deletestorypict2.set(!!this.oldstorypict2);
  }

  doSave(): Promise<void> {
    const form = new FormData();
    form.append('request', 'savemystory');
    form.append('id', String(this.ctrl.customer.id));
    form.append('deletestorypict2', this.deletestorypict2() ? 'Y' : 'false');
    form.append('oldstorypict2', this.oldstorypict2);
    const picked = this.picked();
    if (picked) form.append('storypict2', picked.file);
    return this.saving.run(
      () => this.customerService.saveMyStory(form),
      () => this.ctrl.saved(this),
    );
  }
}
