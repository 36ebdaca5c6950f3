/** A file that the server has. */
export interface UploadedFileInfo {
  readonly url: string;
  readonly fileName: string;
  /** Bytes. */
  readonly fileSize?: number;
  readonly createdAt: string;
}

export function buildUploadedFileInfo(file?: Blob | null, url?: string | null, date?: Date | null): UploadedFileInfo {
  return {
    url: url ?? '',
    fileName: url?.split(/[?#]/)[0].split('/').pop() ?? '',
    fileSize: file?.size,
    createdAt: date?.toDateString() ?? '',
  };
}
