import type { Endpoints } from '../../src/app/api/endpoints';
import type { Endpoint } from '../../src/app/api/runtime/endpoint';

/** A line of the endpoint table that knows its own name. */
export type Line = Endpoint & { readonly name: keyof Endpoints };
