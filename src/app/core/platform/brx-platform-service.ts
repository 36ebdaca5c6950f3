import { inject, Injectable } from '@angular/core';
import { Platform } from '@ionic/angular/platform';
import { appStorage } from '../common/app/app-storage';
import type { AppPlatform } from '../common/app/app-platform';
import * as mode from '../common/app/app-platform';
import { StorageKey } from '../common/app/storage-keys';

/** For code that runs before anything can be injected. */
export function getStoredPlatform(): AppPlatform {
  return (appStorage().getItem(StorageKey.platform) ?? mode.AppPlatform.web) as AppPlatform;
}

/** Answers how the app runs. The mode is fixed for a run. */
@Injectable({ providedIn: 'root' })
export class BrxPlatformService {
  private readonly device = inject(Platform);
  readonly platform = getStoredPlatform();

  isNative = () => mode.isNative(this.platform);
  isEmbeddedWebView = () => mode.isEmbeddedWebView(this.platform);
  isBrowser = () => mode.isBrowser(this.platform);
  isIos = () => mode.isIos(this.platform);
  isAndroid = () => mode.isAndroid(this.platform);
  isWeb = () => mode.isWeb(this.platform);
  isOnlySettings = () => mode.isOnlySettings(this.platform);
  isOnlySubFunctionSettings = () => mode.isOnlySubFunctionSettings(this.platform);
  isOnlyMissingInformation = () => mode.isOnlyMissingInformation(this.platform);
  /** A host page opened just one corner of the app. */
  isRestricted = () => this.isOnlySettings() || this.isOnlySubFunctionSettings() || this.isOnlyMissingInformation();
  isRavolaMobile = () => mode.isRavolaMobile(this.platform);
  isRavolaTouch = () => mode.isRavolaTouch(this.platform);
  isRavola = () => mode.isRavola(this.platform);

  isDesktop(): boolean {
    return !this.isRavolaMobile() && !this.device.is('ios') && !this.device.is('android');
  }
}
