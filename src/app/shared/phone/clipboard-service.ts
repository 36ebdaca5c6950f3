import { inject, Injectable, Injector } from '@angular/core';
import { Clipboard } from '@capacitor/clipboard';
import { BrxToastService } from '#core/feedback/brx-toast-service';
import { NativePluginService } from '#core/native/native-plugin-service';

@Injectable({ providedIn: 'root' })
export class ClipboardService extends NativePluginService {
  private readonly toastService = inject(BrxToastService);

  constructor() {
    super(inject(Injector), 'Clipboard');
  }

  async writeString(text: string): Promise<void> {
    let isCopied = false;
    await this.attempt(async () => {
      // A host page has to allow it for its frame. The older way needs only the press.
      await Clipboard.write({ string: text }).catch(() => copyAsKeysDo(text));
      isCopied = true;
    });
    const told = isCopied ? 'link.copied' : 'link.notCopied';
    await this.toastService.showToast(this.translate.translate(told), isCopied ? 'success' : 'warning');
  }
}

function copyAsKeysDo(text: string): void {
  const fill = (event: ClipboardEvent) => {
    event.clipboardData?.setData('text/plain', text);
    event.preventDefault();
  };
  document.addEventListener('copy', fill, { once: true });
  if (!document.execCommand('copy')) throw new Error('The browser does not copy');
}
