/** A file that came with a form, or that an answer consists of. */
export interface Upload {
  readonly fileName: string;
  readonly type: string;
  readonly content: Buffer;
}

export function isUpload(value: unknown): value is Upload {
  return typeof value === 'object' && value !== null && 'content' in value && Buffer.isBuffer(value.content);
}
