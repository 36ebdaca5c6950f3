import { inject, Injectable, Injector } from '@angular/core';
import { FilePicker, type PickedFile, type PickFilesResult } from '@capawesome/capacitor-file-picker';
import { AppPlatform } from '#core/common/app/app-platform';
import type { ValueOf } from '#core/common/values/value-of';
import { NativePluginService, PluginErrorLevel } from '#core/native/native-plugin-service';

export const FileMimeType = {
  png: 'image/png',
  jpeg: 'image/jpeg',
  jpg: 'image/jpg',
  pdf: 'application/pdf',
} as const;
export type FileMimeType = ValueOf<typeof FileMimeType>;

/** The phone's own way to choose files. */
@Injectable({ providedIn: 'root' })
export class FileService extends NativePluginService {
  constructor() {
    super(inject(Injector), 'File', [AppPlatform.ios, AppPlatform.android]);
  }

  /** Gives nothing when the person changes their mind. */
  async pickFiles(
    multiple = false,
    types: readonly string[] = [FileMimeType.png, FileMimeType.jpeg, FileMimeType.jpg],
  ): Promise<PickFilesResult | undefined> {
    if (!this.isSupported(PluginErrorLevel.alert)) return undefined;
    try {
      return await FilePicker.pickFiles({ types: [...types], limit: multiple ? 0 : 1, readData: true });
    } catch {
      return undefined;
    }
  }

  /** An empty file is refused like one that is too large. */
  isFileTooLarge(bytes: number, megabytes: number): boolean {
    return bytes === 0 || bytes >= megabytes * 1024 * 1024;
  }

  getTypeFromDataUrl(dataUrl: string): string | null {
    return /\/(.*?);/s.exec(dataUrl)?.[1] ?? null;
  }

  buildDataUrlFromPickedFile({ mimeType, data }: Pick<PickedFile, 'mimeType' | 'data'>): string {
    return `data:${mimeType};base64,${data}`;
  }
}
