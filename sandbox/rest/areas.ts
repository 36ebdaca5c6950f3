import { account } from './account';
import type { RestHandlers } from './handlers';
import { identity } from './identity';

/** All that the sandbox answers on the REST road. An area is a file beside this one and a line here. */
export const areas: RestHandlers = { ...account, ...identity };
