/** Requests to the identity provider. They pass by the app's HTTP client and so carry none of its headers. */
export function postForm<Answer>(url: string, parameters: Record<string, string>): Promise<Answer> {
  return post(url, 'application/x-www-form-urlencoded', new URLSearchParams(parameters).toString());
}

/** Goes on when the page ends meanwhile, as it does on log-off. */
export function postJson<Answer>(url: string, body: Record<string, string>): Promise<Answer> {
  return post(url, 'application/json', JSON.stringify(body));
}

async function post<Answer>(url: string, contentType: string, body: string): Promise<Answer> {
  const answer = await fetch(url, {
    method: 'POST',
    headers: { 'content-type': contentType },
    body,
    redirect: 'follow',
    keepalive: true,
  });
  if (!answer.ok) throw new Error('No data was returned');
  return (await answer.json()) as Answer;
}
