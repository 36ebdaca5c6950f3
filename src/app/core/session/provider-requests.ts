import { RequestFailure, timeLimit } from '../transport/request-failure';

/** The provider's "no" to a code or a refresh token. Everything else that goes wrong there is trouble that passes. */
export class ProviderRefusal extends Error {}

/** While one page waits for a new token, the others of the browser wait too. */
export const providerTimeLimit = 10_000;

/** Requests to the identity provider. They pass by the app's HTTP client and so carry none of its headers. */
export function postForm<Answer>(url: string, parameters: Record<string, string>): Promise<Answer> {
  // Nobody else waits for a login, and its code serves once.
  const limit = parameters['grant_type'] === 'authorization_code' ? timeLimit : providerTimeLimit;
  return post(url, 'application/x-www-form-urlencoded', new URLSearchParams(parameters).toString(), limit);
}

/** Goes on when the page ends meanwhile, as it does on log-off. */
export function postJson<Answer>(url: string, body: Record<string, string>): Promise<Answer> {
  return post(url, 'application/json', JSON.stringify(body));
}

async function post<Answer>(
  url: string,
  contentType: string,
  body: string,
  limit = providerTimeLimit,
): Promise<Answer> {
  try {
    const answer = await fetch(url, {
      method: 'POST',
      headers: { 'content-type': contentType },
      body,
      redirect: 'follow',
      keepalive: true,
      signal: AbortSignal.timeout(limit),
    });
    if (answer.ok) return (await answer.json()) as Answer;
    throw (await isRefusal(answer))
      ? new ProviderRefusal('No data was returned')
      : new RequestFailure('broken', `No data was returned: ${answer.status} of ${url}`);
  } catch (error) {
    throw asFailure(error, url);
  }
}

/** Gateways and firewalls on the way answer with 4xx, too. Only the provider names errors like "invalid_grant". */
async function isRefusal(answer: Response): Promise<boolean> {
  if (answer.status >= 500 || answer.status === 429) return false;
  const body = (await answer.json().catch(() => null)) as { readonly error?: unknown } | null;
  return typeof body?.error === 'string' && /^[a-z_]+$/.test(body.error);
}

function asFailure(error: unknown, url: string): unknown {
  if (error instanceof TypeError) return new RequestFailure('unreachable', `No connection to ${url}`);
  // Networks that want a login of their own answer everything with their page.
  if (error instanceof SyntaxError) return new RequestFailure('broken', `No data was returned by ${url}`);
  const isLate = error instanceof DOMException && ['TimeoutError', 'AbortError'].includes(error.name);
  return isLate ? new RequestFailure('late', `No answer of ${url}`) : error;
}
