import { HttpStatus } from '../../../core/common/http-status';

interface Issue {
  readonly code?: string;
  readonly key?: string;
  readonly message?: string;
}

interface RefusedSave {
  readonly message?: string;
  readonly data?: { readonly issues?: readonly Issue[] };
}

/** What was wrong with the fields that somebody wanted to save; nothing when the answer names no fields. */
export function getIssuesText({ message, data }: RefusedSave, translate: (key: string) => string): string | undefined {
  if (message?.toLowerCase() !== 'issues') return undefined;
  const textOf = ({ code, key, message: reason = '' }: Issue) =>
    code === HttpStatus.DUP && key === 'email' ? translate('settings.emailalreadyused') : reason;
  return data?.issues?.map(textOf).join();
}
