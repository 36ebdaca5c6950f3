import { inject, Injectable, Injector } from '@angular/core';
import { FileOpener } from '@capacitor-community/file-opener';
import { AppPlatform } from '#core/common/app/app-platform';
import { ErrorService } from '#core/errors/error-service';
import { NativePluginService, PluginErrorLevel } from '#core/native/native-plugin-service';
import { writePhoneFile } from '#core/native/phone-files';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { blobToDataUrl } from './upload/files';

/** "Invoice 3/2026" is stored as "Invoice 3-2026.pdf". */
export function toPdfName(name: string): string {
  const plain = name.replace(/[/\\]/g, '-');
  return plain.endsWith('.pdf') ? plain : `${plain}.pdf`;
}

/** As a download. */
export function saveInBrowser(file: Blob, fileName: string): void {
  const link = document.createElement('a');
  link.href = lendAddress(file);
  link.download = fileName;
  link.click();
}

/** For a moment: a new window or a download still has to read the file. */
function lendAddress(file: Blob): string {
  const address = URL.createObjectURL(file);
  setTimeout(() => URL.revokeObjectURL(address), 60_000);
  return address;
}

/** Opens a PDF in the phone's own viewer, or in a window of the browser. */
@Injectable({ providedIn: 'root' })
export class OpenPdfService extends NativePluginService {
  private readonly alerts = inject(BrxAlertService);
  private readonly errors = inject(ErrorService);

  constructor() {
    super(inject(Injector), 'OpenUrl', Object.values(AppPlatform));
  }

  async openPDF(file: Blob, fileName: string): Promise<void> {
    if (!this.isSupported(PluginErrorLevel.log)) return;
    if (this.brxPlatformService.isNative()) await this.openOnPhone(file, fileName);
    else await this.attempt(() => this.openInWindow(file, fileName));
  }

  private async openOnPhone(file: Blob, fileName: string): Promise<void> {
    const tell = (error: unknown) => this.alerts.alertP(this.errors.getErrorMessage(error));
    try {
      const filePath = await writePhoneFile(toPdfName(fileName), await blobToDataUrl(file));
      void FileOpener.open({ filePath, contentType: 'application/pdf' }).catch(tell);
    } catch (error) {
      await tell(error);
    }
  }

  /** The file was asked for after the press, and then Safari lets no window open: it is saved instead. */
  private openInWindow(file: Blob, fileName: string): void {
    const pdf = new Blob([file], { type: 'application/pdf' });
    if (!window.open(lendAddress(pdf), '_blank')) saveInBrowser(pdf, toPdfName(fileName));
  }
}
