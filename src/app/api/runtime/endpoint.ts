import type { HttpContext, HttpEvent, HttpResponse } from '@angular/common/http';
import type { Observable } from 'rxjs';

type Verb = 'GET' | 'POST' | 'PUT' | 'DELETE';

/** A place for a value of type T in a request or an answer. The type itself does not exist at run time. */
export interface Slot<T, Required extends boolean = boolean> {
  readonly required?: Required;
  readonly as?: 'list' | 'file' | 'json' | 'text' | 'unsent';
  readonly value?: T;
}
type Slots = Readonly<Record<string, Slot<unknown>>>;

interface Answer<T> {
  /** The type of file that comes back, read as bytes. Without it the answer is JSON. */
  readonly file?: string;
  readonly value?: T;
}

export interface Shape {
  readonly query?: Slots;
  readonly body?: Slots;
  readonly form?: Slots;
  readonly answer?: Answer<unknown>;
}

/** One operation of the backend: a line of the endpoint table. */
export interface Endpoint<Path extends string = string, S extends Shape = Shape> {
  readonly verb: Verb;
  readonly path: Path;
  readonly shape: S;
}
export type EndpointTable = Readonly<Record<string, Endpoint>>;

const endpoint =
  (verb: Verb) =>
  <const Path extends string, const S extends Shape = Record<never, never>>(
    path: Path,
    shape = {} as S,
  ): Endpoint<Path, S> => ({ verb, path, shape });
export const get = endpoint('GET');
export const post = endpoint('POST');
export const put = endpoint('PUT');
export const del = endpoint('DELETE');

export const optional = <T>(): Slot<T, false> => ({});
export const required = <T>(): Slot<T, true> => ({ required: true });
/** Repeats its key in the query for each element. */
export const optionalList = <T>(): Slot<readonly T[], false> => ({ as: 'list' });
export const requiredList = <T>(): Slot<readonly T[], true> => ({ as: 'list', required: true });
/** A body that callers may hand over and the backend never gets. */
export const unsent = <T>(): Slot<T, false> => ({ as: 'unsent' });

export const optionalFile = (): Slot<Blob, false> => ({ as: 'file' });
export const requiredFile = (): Slot<Blob, true> => ({ as: 'file', required: true });
export const jsonPart = <T>(): Slot<T, true> => ({ as: 'json', required: true });
export const textPart = (): Slot<string, true> => ({ as: 'text', required: true });

export const answers = <T>(): Answer<T> => ({});
export const answersFile = (file: string): Answer<Blob> => ({ file });

/** A moment travels as its day: the UTC day in a query, the local one in a body. A text goes as it stands. */
export type ApiDate = string | Date;

type PathNames<Path extends string> = Path extends `${string}{${infer Name}}${infer Rest}`
  ? Name | PathNames<Rest>
  : never;
type RequiredNames<S> = { [K in keyof S]: S[K] extends { readonly required?: true } ? K : never }[keyof S];
type ValueOf<S> = S extends { readonly value?: infer T } ? T : never;
type Given<S> = S extends Slots
  ? { [K in RequiredNames<S>]: ValueOf<S[K]> } & { [K in Exclude<keyof S, RequiredNames<S>>]?: ValueOf<S[K]> | null }
  : unknown;

/** The record that a caller hands over: path names from the path's own text, the rest from the line. */
export type ParametersOf<E> =
  E extends Endpoint<infer Path, infer S>
    ? Record<PathNames<Path>, string | number> & Given<S['query']> & Given<S['body']> & Given<S['form']>
    : never;
/** Unknown until somebody needs it: then the line gets a type. */
export type AnswerOf<E> = E extends Endpoint<string, { readonly answer: Answer<infer T> }> ? T : unknown;

export interface CallOptions {
  readonly httpHeaderAccept?: string;
  readonly context?: HttpContext;
}

interface Call<Parameters extends unknown[], T> {
  (...call: [...Parameters, observe?: 'body', reportProgress?: boolean, options?: CallOptions]): Observable<T>;
  (
    ...call: [...Parameters, observe: 'response', reportProgress?: boolean, options?: CallOptions]
  ): Observable<HttpResponse<T>>;
  (
    ...call: [...Parameters, observe: 'events', reportProgress?: boolean, options?: CallOptions]
  ): Observable<HttpEvent<T>>;
}

/** An operation without parameters takes no record: its first argument is what to observe. */
export type Operation<E> = Call<keyof ParametersOf<E> extends never ? [] : [parameters: ParametersOf<E>], AnswerOf<E>>;
