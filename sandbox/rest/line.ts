import type { Endpoints } from '#api/endpoints';
import type { Endpoint } from '#api/runtime/endpoint';

/** A line of the endpoint table that knows its own name. */
export type Line = Endpoint & { readonly name: keyof Endpoints };
