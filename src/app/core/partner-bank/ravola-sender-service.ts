import { inject, Injectable } from '@angular/core';
import { firstValueFrom, Subject, timeout } from 'rxjs';
import { withoutQuery } from '../common/app/without-query';
import { BrxPlatformService } from '../platform/brx-platform-service';
import { PostmessageExternalSender } from './postmessage-external-sender';

/** The bank's page gives no sign when the person leaves the camera. */
const pictureTimeLimit = 5 * 60_000;
const picturePrefix = 'data:image/jpeg;base64,';

export interface CameraResponse {
  readonly code: string;
  readonly status?: string;
  readonly imageData?: string;
}

/** The app's own way to the partner bank's page. */
@Injectable({ providedIn: 'root' })
export class RavolaSenderService {
  private readonly brxPlatformService = inject(BrxPlatformService);
  private readonly sender = inject(PostmessageExternalSender);
  private picture?: Subject<string>;

  pageReady(): void {
    console.log('Ravola Page ready called');
    this.sender.pageReady();
  }

  closeOurApp(): void {
    if (this.brxPlatformService.isRavola()) this.sender.close();
    else console.log(`Ravola close request on invalid platform: ${this.brxPlatformService.platform}`);
  }

  /** A picture as data URL. The bank's page takes one at a time. */
  async getPicture(source: 'camera' | 'library', allowEdit = false): Promise<string> {
    if (this.picture) throw new Error('Ravola request for getPicture already in progress');
    this.picture = new Subject();
    const picture = firstValueFrom(this.picture.pipe(timeout(pictureTimeLimit)));
    this.sender.getPicture({
      sourceType: source === 'camera' ? 1 : 0,
      allowEdit,
      encodingType: 0,
      destinationType: 0,
    });
    return picture.finally(() => (this.picture = undefined));
  }

  handleCameraResponse({ code, status, imageData = '' }: CameraResponse): void {
    if (!this.picture) console.log('Received response but no request was sent for camera');
    else if (code === 'OK') this.picture.next(this.addBase64Prefix(imageData));
    else this.picture.error(new Error(`Received invalid status for camera: ${status}`));
  }

  openUrlEmbedded(url: string): void {
    console.log('Called openUrlEmbedded for Ravola with url', withoutQuery(url));
    this.sender.openUrlEmbedded(url);
  }

  openUrlExternal(url: string): void {
    console.log('Called openUrlExternal for Ravola with url', withoutQuery(url));
    this.sender.openUrl(url);
  }

  makePhoneCall(phoneNumber: string): void {
    console.log('Doing Ravola call for phone number');
    this.sender.makePhoneCall(phoneNumber);
  }

  share(title: string, text: string, file?: string): boolean {
    return this.sender.socialSharing(title, text, file);
  }

  keepAlive(): void {
    this.sender.keepAlive();
  }

  addBase64Prefix(imageData: string): string {
    return imageData.startsWith(picturePrefix) ? imageData : picturePrefix + imageData;
  }
}
