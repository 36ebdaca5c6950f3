import type { FastifyInstance } from 'fastify';
import { Call } from '../call';
import { Refusal } from '../refusal';
import type { Sandbox } from '../sandbox';
import type { Country, Language } from '../world/places';
import { isUpload } from '../world/uploads';
import { areas } from './areas';

interface Address {
  readonly code: string;
  readonly area: string;
  readonly request: string;
}

/** The older road: a POST to /nl_BE/candidate/get, answered with a status in words. */
export function legacyRoad(server: FastifyInstance, sandbox: Sandbox): void {
  server.post<{ Params: Address; Body: object }>(
    '/:code(^[a-z]{2}_[A-Z]{2}$)/:area/:request',
    async (request, reply) => {
      const { code, area, request: word } = request.params;
      const [language, country] = code.split('_') as [Language, Country];
      const name = `${area}/${word}`;
      const announced = { 'v-app': sandbox.appVersion, 'v-feat': sandbox.featureVersion };
      try {
        await sandbox.receive(name);
        const handler = areas[area]?.[word];
        if (!handler) throw sandbox.unknown(name);
        const answer = await handler(request.body ?? {}, new Call(sandbox, request, country, language));
        if (isUpload(answer)) return reply.type(answer.type).send(answer.content);
        if (Array.isArray(answer)) return answer;
        return { status: 'OK', ...announced, ...answer };
      } catch (error) {
        // This road says no in its answer; only the other statuses travel as such.
        if (!(error instanceof Refusal) || error.status !== 418) throw error;
        return { status: 'NOK', message: error.for({ language, country }).message, ...announced, ...error.details };
      }
    },
  );
}
