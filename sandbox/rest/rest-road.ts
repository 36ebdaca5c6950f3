import type { FastifyInstance, FastifyRequest } from 'fastify';
import { endpoints, type Endpoints } from '#api/endpoints';
import type { Shape } from '#api/runtime/endpoint';
import { Call } from '../call';
import { Refusal } from '../refusal';
import type { Sandbox } from '../sandbox';
import type { Country } from '../world/places';
import { isUpload } from '../world/uploads';
import { areas } from './areas';
import type { Line } from './line';
import { checkRights } from './rights';

type Handler = (given: object, call: Call) => unknown;
type Values = Record<string, unknown>;

/** The newer road: /v1/be/candidates/12/card. It routes by the same table as the app's client. */
export function restRoad(server: FastifyInstance, sandbox: Sandbox): void {
  for (const lines of Object.values(Object.groupBy(table(), ({ verb, path }) => `${verb} ${routeOf(path)}`))) {
    const [{ verb, path }] = lines!;
    server.route<{ Params: Record<string, string> }>({
      method: verb,
      url: `/v1/:country(^(?:be|fr|nl|de)$)${routeOf(path)}`,
      async handler(request, reply) {
        const line = choose(lines!, request.isMultipart());
        const { name, path, shape } = line;
        await sandbox.receive(name);
        const call = new Call(sandbox, request, request.params['country'].toUpperCase() as Country);
        const places = placesOf(path, request.params);
        checkRights(line, places, call);
        const handler = areas[name] as Handler | undefined;
        if (!handler) throw sandbox.unknown(name);
        const given = { ...places, ...queryOf(shape, request), ...bodyOf(shape, request) };
        const answer = await answerOf(handler, given, call);
        if (!isUpload(answer)) return reply.send(answer ?? {});
        return reply.type(answer.type).send(answer.content);
      },
    });
  }
}

/** This road has no place for a language, so people read what is refused in that of their account. */
async function answerOf(handler: Handler, given: object, call: Call): Promise<unknown> {
  try {
    return await handler(given, call);
  } catch (error) {
    throw error instanceof Refusal ? error.for(call) : error;
  }
}

function table(): Line[] {
  return Object.entries(endpoints).map(([name, line]) => ({ ...line, name: name as keyof Endpoints }));
}

/** Parameters by their place in the path: the operations of one address may name them apart. */
function routeOf(path: string): string {
  return path
    .split('/')
    .map((part, place) => (part.startsWith('{') ? `:at${place}` : part.replace(':', '::')))
    .join('/');
}

/** Up to four operations share an address; a form and a JSON body are different things. */
function choose(lines: readonly Line[], isForm: boolean): Line {
  const fitting = lines.filter(({ shape }) => Boolean(shape.form) === isForm);
  return fitting.find(({ name }) => areas[name]) ?? fitting[0] ?? lines[0];
}

function placesOf(path: string, places: Record<string, string>): Values {
  const parts = path.split('/').map((part, place) => [part.slice(1, -1), places[`at${place}`]]);
  return Object.fromEntries(parts.filter(([, value]) => value !== undefined));
}

function queryOf({ query = {} }: Shape, request: FastifyRequest): Values {
  const given = request.query as Record<string, string | string[]>;
  const values = Object.entries(query).flatMap(([name, { as }]) => {
    if (given[name] === undefined) return [];
    return [[name, as === 'list' ? [given[name]].flat().map(valueOf) : valueOf(String(given[name]))]];
  });
  return Object.fromEntries(values);
}

function valueOf(text: string): unknown {
  return /^(true|false|0|[1-9]\d*)$/.test(text) ? JSON.parse(text) : text;
}

/** Only what the line declares, so that no part of a form can stand in for a parameter of the path. */
function bodyOf({ body = {}, form }: Shape, request: FastifyRequest): Values {
  if (!form) return Object.fromEntries(Object.keys(body).map((name) => [name, request.body]));
  const parts = request.body as Values;
  const values = Object.entries(form).map(([name, { as }]) => {
    const part = parts[name];
    return [name, as === 'json' && isUpload(part) ? JSON.parse(part.content.toString()) : part];
  });
  return Object.fromEntries(values);
}
