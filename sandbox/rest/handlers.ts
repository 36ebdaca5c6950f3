import type { Endpoints } from '#api/endpoints';
import type { AnswerOf, ParametersOf } from '#api/runtime/endpoint';
import type { Call } from '../call';
import type { Upload } from '../world/uploads';

/** Files arrive as uploads; all else has the types that the app's callers see. */
type Received<T> = { [K in keyof T]: NonNullable<T[K]> extends Blob ? Upload | Exclude<T[K], Blob> : T[K] };

/** What an area of the sandbox answers: a function an operation. Path parameters arrive as text. */
export type RestHandlers = {
  readonly [Name in keyof Endpoints]?: (
    given: Received<ParametersOf<Endpoints[Name]>>,
    call: Call,
  ) => Reply<AnswerOf<Endpoints[Name]>> | Promise<Reply<AnswerOf<Endpoints[Name]>>>;
};
type Reply<T> = unknown extends T
  ? unknown
  : T extends Blob
    ? Upload
    : T extends (infer Element)[]
      ? readonly Element[]
      : T;
