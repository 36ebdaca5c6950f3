import type { HttpRequest } from '@angular/common/http';
import { placeholderOrigin } from '#api/runtime/placeholder-origin';
import { SentByRpcTransport } from './request-context';

/** What may be asked before anybody has logged in. */
const publicPaths = [
  '/candidates/register',
  '/customers/verify/email',
  '/customers/verify/password',
  '/candidates/phone/validate',
  '/candidates/verify/password',
  '/candidates/registration/email/start',
  '/candidates/verify/email',
  '/candidates/verify/phonenumber',
  '/candidates/registration/email/check',
  '/candidates/registration/phone/start',
  '/candidates/registration/phone/check',
  '/references/countries',
];

/** Whether a request goes to the REST side of the backend. */
export function isClientApiRequest({ url, headers, context }: HttpRequest<unknown>): boolean {
  const [path] = url.split('?');
  const isPublic =
    path.includes('/v1/customers/') ||
    path.includes('/geolocation') ||
    publicPaths.some((publicPath) => path.endsWith(publicPath));
  return isPublic || (/BX|Bearer/.test(headers.get('authorization') ?? '') && !context.get(SentByRpcTransport));
}

/** Puts host, version and the user's own country in place of what the generated address begins with. */
export function makeClientApiUrl(url: string, host: string, country: string): string {
  const path = url.replace(placeholderOrigin, '');
  const version = /\/v\d\//.exec(path)?.[0] ?? '/v1/';
  const rest = path.replace(/^\/?(v\d\/)?((be|fr|nl|de)\/)?/, '');
  return host + version + (path.includes('/v1/customers/') ? '' : `${country.toLowerCase()}/`) + rest;
}
