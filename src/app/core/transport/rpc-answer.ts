import type { HttpStatus } from '../common/http-status';

/** How a request ended that was not carried out. A failure has a `statusText`, a refusal the server's `message`. */
export interface RpcRefusal {
  readonly status: Exclude<HttpStatus, 'OK'>;
  readonly ok?: boolean;
  readonly message?: string;
  readonly statusText?: string;
  readonly statusCode?: number;
}

interface RpcSuccess {
  readonly status: 'OK';
  readonly ok?: boolean;
  readonly message?: string;
}

/** An answer of the legacy road. Only with the status "OK" all of its fields are sure to be there. */
export type RpcAnswer<Fields extends object = Record<string, unknown>> =
  (RpcSuccess & Fields) | (RpcRefusal & Partial<Fields>);

/** What each answer of the server tells beside its own fields. */
export interface Announcements {
  /** The newest version of the app. */
  readonly 'v-app'?: string;
  /** The version of the feature flags. */
  readonly 'v-feat'?: string | number;
}

/** A request that got no answer. Only callers who ask for it see it thrown. */
export class RpcFailure extends Error {
  constructor(
    message: string,
    readonly statusCode?: number,
  ) {
    super(message);
  }
}
