import type { Call } from '../call';

type Answer = object | void;

/**
 * What an area answers, by request word. A handler names the payload that it expects; its answer gets
 * the status "OK" unless it brings its own, and a thrown `Refusal` becomes "NOK" with its message. An `Upload`
 * is sent as the file that it is.
 */
export type Area = Readonly<
  Record<string, { answer(payload: object, call: Call): Answer | Promise<Answer> }['answer'] | undefined>
>;
