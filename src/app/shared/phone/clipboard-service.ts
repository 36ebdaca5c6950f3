import { inject, Injectable, Injector } from '@angular/core';
import { Clipboard } from '@capacitor/clipboard';
import { AppPlatform } from '#core/common/app/app-platform';
import { BrxToastService } from '#core/feedback/brx-toast-service';
import { NativePluginService, PluginErrorLevel } from '#core/native/native-plugin-service';

@Injectable({ providedIn: 'root' })
export class ClipboardService extends NativePluginService {
  private readonly toastService = inject(BrxToastService);

  constructor() {
    super(inject(Injector), 'Clipboard', [AppPlatform.ios, AppPlatform.android, AppPlatform.web]);
  }

  async writeString(text: string): Promise<void> {
    if (!this.isSupported(PluginErrorLevel.log)) return;
    let isCopied = false;
    await this.attempt(async () => {
      await Clipboard.write({ string: text });
      isCopied = true;
    });
    const told = isCopied ? 'link.copied' : 'link.notCopied';
    await this.toastService.showToast(this.translate.translate(told), isCopied ? 'success' : 'warning');
  }
}
