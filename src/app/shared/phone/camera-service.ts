import { inject, Injectable, Injector } from '@angular/core';
import { Camera, CameraErrorCode, type MediaResult } from '@capacitor/camera';
import { AppPlatform } from '#core/common/app/app-platform';
import { NativePluginService, PluginErrorLevel } from '#core/native/native-plugin-service';
import { RavolaSenderService } from '#core/partner-bank/ravola-sender-service';
import { blobToDataUrl, downloadBlob, toJpeg } from '../documents/upload/files';

/** Of 100. */
const quality = 50;
const denials: readonly unknown[] = [CameraErrorCode.CameraPermissionDenied, CameraErrorCode.GalleryPermissionDenied];

/** Pictures as data URLs. Nothing comes back when the person changes their mind. */
@Injectable({ providedIn: 'root' })
export class CameraService extends NativePluginService {
  private readonly ravolaSender = inject(RavolaSenderService);

  constructor() {
    super(inject(Injector), 'Camera', [AppPlatform.ios, AppPlatform.android, AppPlatform.ravolaMobile]);
  }

  capturePhoto(): Promise<string | undefined> {
    return this.capture(false);
  }

  /** The person may cut the picture to size. */
  capturePhotoEdit(): Promise<string | undefined> {
    return this.capture(true);
  }

  async getPhotoFromGallery(): Promise<string | undefined> {
    if (!this.isSupported(PluginErrorLevel.alert)) return undefined;
    if (this.brxPlatformService.isRavolaMobile()) return this.ravolaSender.getPicture('library');
    // It can be the phone's own file, however large and of whatever kind.
    return this.read(
      async () => (await Camera.chooseFromGallery({ quality })).results[0],
      (picture) => toJpeg(picture, quality),
    );
  }

  private async capture(canEdit: boolean): Promise<string | undefined> {
    if (!this.isSupported(PluginErrorLevel.alert)) return undefined;
    if (this.brxPlatformService.isRavolaMobile()) return this.ravolaSender.getPicture('camera', canEdit);
    return this.read(
      () => Camera.takePhoto({ quality, editable: canEdit ? 'in-app' : 'no' }),
      // Android hands over the camera's own file, however large.
      this.brxPlatformService.isAndroid() ? (picture) => toJpeg(picture, quality) : undefined,
    );
  }

  private async read(
    take: () => Promise<MediaResult | undefined>,
    convert = async (picture: Blob): Promise<Blob> => picture,
  ): Promise<string | undefined> {
    try {
      const picture = await take();
      return picture?.webPath && (await blobToDataUrl(await convert(await downloadBlob(picture.webPath))));
    } catch (error) {
      // Phones ask once. After a "no" the button would seem to do nothing.
      if (denials.includes((error as { readonly code?: unknown }).code))
        void this.showAlert(this.translate.translate('picturesource.denied'));
      return undefined;
    }
  }
}
