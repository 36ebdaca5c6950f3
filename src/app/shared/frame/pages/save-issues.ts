import { HttpStatus } from '#core/common/wire/http-status';
import type { Refusal } from '#core/transport/refusal';

interface Issue {
  readonly code?: string;
  readonly key?: string;
  readonly message?: string;
}

/** What was wrong with the fields that somebody wanted to save; nothing when the answer names no fields. */
export function getIssuesText({ answer }: Refusal, translate: (key: string) => string): string | undefined {
  if (answer?.message?.toLowerCase() !== 'issues') return undefined;
  const { data } = answer as { readonly data?: { readonly issues?: readonly Issue[] } };
  const textOf = ({ code, key, message: reason = '' }: Issue) =>
    code === HttpStatus.DUP && key === 'email' ? translate('settings.emailalreadyused') : reason;
  return data?.issues?.map(textOf).join();
}
