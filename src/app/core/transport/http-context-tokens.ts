import { HttpContext, HttpContextToken } from '@angular/common/http';
import { inject, InjectionToken } from '@angular/core';

export interface ContextEntry<T = unknown> {
  readonly token: HttpContextToken<T>;
  readonly value: T;
}

/** The flags that a part of the app sets on all of its requests, and the request context that they make. */
export const HTTP_CONTEXT_TOKENS = new InjectionToken<readonly unknown[]>('HTTP_CONTEXT_TOKENS', { factory: () => [] });
export const HTTP_CONTEXT_TOKENS_CONFIGURATION = new InjectionToken<HttpContext>('HTTP_CONTEXT_TOKENS_CONFIGURATION', {
  factory: () => makeHttpContext(inject(HTTP_CONTEXT_TOKENS)),
});

export function isContextEntry(entry: unknown): entry is ContextEntry {
  return (
    typeof entry === 'object' &&
    entry !== null &&
    'value' in entry &&
    'token' in entry &&
    entry.token instanceof HttpContextToken
  );
}

export function makeHttpContext(entries: readonly unknown[]): HttpContext {
  return entries
    .filter(isContextEntry)
    .reduce((context, { token, value }) => context.set(token, value), new HttpContext());
}
