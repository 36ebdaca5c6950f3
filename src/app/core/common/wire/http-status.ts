/*
 * Describes the answers of the legacy road and tells them apart at run time. The guards take
 * unknown values and build on each other: first a record, then a known status, then the field that
 * marks the kind of answer. A guard that finds the wrong shape returns false and does not throw.
 */
import type { ValueOf } from '../values/value-of';

/** How an answer on the legacy road ended: done, refused, failed or a duplicate. */
export const HttpStatus = {
  OK: 'OK',
  NOK: 'NOK',
  ERR: 'ERR',
  DUP: 'DUP',
} as const;
export type HttpStatus = ValueOf<typeof HttpStatus>;

export interface ServerResponse {
  status: HttpStatus;
}
export interface SingleResponse<T = unknown> extends ServerResponse {
  result: T;
}
export interface ListResponse<T = unknown> extends ServerResponse {
  results: T[];
}
export interface ErrorResponse extends ServerResponse {
  errors: { code: string; message?: string | null }[];
}

type Fields = Record<string, unknown>;

/**
 * The null test is needed because typeof null is "object". Arrays pass here and fall out later for
 * want of a status.
 */
const isRecord = (value: unknown): value is Fields => typeof value === 'object' && value !== null;
const statuses: readonly unknown[] = Object.values(HttpStatus);

/**
 * Returns a plain boolean, so the caller's value is not narrowed. ERR and DUP give false both here
 * and in isFailure, so a false from one does not imply true from the other.
 */
export function isSuccess(answer: unknown): boolean {
  return isRecord(answer) && answer['status'] === HttpStatus.OK;
}

export function isFailure(answer: unknown): boolean {
  return isRecord(answer) && answer['status'] === HttpStatus.NOK;
}

export function isServerResponse(value: unknown): value is ServerResponse {
  return isRecord(value) && statuses.includes(value['status']);
}

export function isSingleResponse(value: unknown): value is SingleResponse {
  // Only the presence of the key counts: a result of null or undefined still passes.
  return isServerResponse(value) && 'result' in value;
}

export function isListResponse(value: unknown): value is ListResponse {
  return isServerResponse(value) && Array.isArray((value as unknown as Fields)['results']);
}

export function isErrorResponse(value: unknown): value is ErrorResponse {
  if (!isServerResponse(value)) return false;
  const errors = (value as unknown as Fields)['errors'];
  // One malformed entry rejects the whole answer, while an empty list is accepted.
  return Array.isArray(errors) && errors.every(isErrorEntry);
}

function isErrorEntry(entry: unknown): boolean {
  if (!isRecord(entry) || typeof entry['code'] !== 'string') return false;
  const message = entry['message'];
  return message === undefined || message === null || typeof message === 'string';
}
