import type { HttpStatus } from '../common/wire/http-status';

/** The server's "no", with the reason in its words. */
export interface RpcRefusal {
  readonly status: Exclude<HttpStatus, 'OK' | 'ERR'>;
  readonly message?: string;
}

interface RpcSuccess {
  readonly status: 'OK';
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
