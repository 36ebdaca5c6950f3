/** A file that came with a form. */
export interface Upload {
  readonly fileName: string;
  readonly type: string;
  readonly content: Buffer;
}
