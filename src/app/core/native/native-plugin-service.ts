import type { Injector } from '@angular/core';
import type { AppPlatform } from '../common/app/app-platform';
import type { ValueOf } from '../common/values/value-of';
import { assertNever } from '../common/values/values';
import { AlertController } from '../feedback/overlay-controllers';
import { BrxPlatformService } from '../platform/brx-platform-service';
import { AppTranslateService } from '../texts/app-translate-service';

/** How the wrong use of a plugin is reported. */
export const PluginErrorLevel = {
  alert: 'alert',
  log: 'log',
  logWarning: 'logwarning',
  unknown: 'error.unknown',
} as const;
export type PluginErrorLevel = ValueOf<typeof PluginErrorLevel>;

export const PluginErrorKind = {
  notImplemented: 'not implemented',
  notSupported: 'not supported',
} as const;
export type PluginErrorKind = ValueOf<typeof PluginErrorKind>;

/** Base of the services through which screens reach the phone. Each names the platforms that it serves. */
export abstract class NativePluginService {
  protected readonly alertCtrl: AlertController;
  protected readonly translate: AppTranslateService;
  protected readonly brxPlatformService: BrxPlatformService;
  protected readonly supportedPlatforms: ReadonlySet<AppPlatform>;

  constructor(
    protected readonly injector: Injector,
    protected readonly pluginName: string,
    platforms: readonly AppPlatform[] = [],
  ) {
    this.supportedPlatforms = new Set(platforms);
    this.alertCtrl = injector.get(AlertController);
    this.translate = injector.get(AppTranslateService);
    this.brxPlatformService = injector.get(BrxPlatformService);
  }

  /** Whether the plugin serves this platform; reports the use when it doesn't. */
  protected isSupported(level: PluginErrorLevel): boolean {
    const isSupported = this.supportedPlatforms.has(this.brxPlatformService.platform);
    if (!isSupported) this.handleError(PluginErrorKind.notSupported, level);
    return isSupported;
  }

  /** For what nobody waits for: a failure leaves a line in the log. */
  protected async attempt(action: () => unknown): Promise<void> {
    try {
      await action();
    } catch (error) {
      this.handleError(error instanceof Error ? error.message : String(error), PluginErrorLevel.log);
    }
  }

  handleError(message: string, level: PluginErrorLevel): void {
    const text = `${this.pluginName} (${this.brxPlatformService.platform}) -> ${message}`;
    switch (level) {
      case PluginErrorLevel.alert:
        void this.showAlert(text);
        break;
      case PluginErrorLevel.log:
        console.log(text);
        break;
      case PluginErrorLevel.logWarning:
        console.warn(text);
        break;
      case PluginErrorLevel.unknown:
        console.error(text);
        break;
      default:
        assertNever(level);
    }
  }

  protected async showAlert(message: string): Promise<void> {
    const buttons = [this.translate.translate('tk.ok')];
    const alert = await this.alertCtrl.create({ message, cssClass: 'brellix-alert', buttons });
    await alert.present();
  }
}
