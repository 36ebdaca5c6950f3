import { HttpClient, HttpContext, HttpErrorResponse, HttpResponse } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { catchError, firstValueFrom, timeout, type Observable } from 'rxjs';
import { BrxApp } from '../app-context/brx-app';
import { HttpStatus } from '../common/wire/http-status';
import { EventService } from '../events/event-service';
import { AuthenticationService } from '../session/authentication-service';
import { succeed, type ServerError } from './refusal';
import { SentByRpcTransport } from './request-context';
import { readWords, RequestFailure, sortError, timeLimit } from './request-failure';
import type { RpcAnswer } from './rpc-answer';
import { SessionEnd } from './session-end';

export interface PostOptions {
  /** A field of the answer to take in place of the whole, or several. */
  readonly pick?: string | readonly string[];
  readonly context?: HttpContext;
}

type Fields = Readonly<Record<string, unknown>>;
type RawAnswer = Fields & { readonly status?: HttpStatus; readonly message?: string };

interface PreparedRequest {
  readonly url: string;
  readonly body: FormData | string;
  readonly headers: Record<string, string>;
}

/** The legacy road: a POST to a service word and a request name, answered with a status in words. */
@Injectable()
export abstract class RpcTransport {
  protected readonly authenticationService = inject(AuthenticationService);
  protected readonly brxApp = inject(BrxApp);
  protected readonly events = inject(EventService);
  private readonly httpClient = inject(HttpClient);
  private readonly sessionEnd = inject(SessionEnd);

  /** Resolves with what the server decided, a "no" included. Rejects with a `RequestFailure` when nothing came back. */
  async post<Answer = RpcAnswer>(
    urlWord: string,
    request: string,
    payload: object = {},
    { pick, context = new HttpContext() }: PostOptions = {},
  ): Promise<Answer> {
    const name = `${urlWord}/${request}`;
    const { url, body, headers } = await this.prepare(urlWord, request, payload);
    context.set(SentByRpcTransport, true);
    const sent = this.httpClient.post<RawAnswer>(url, body, { headers, context });
    // A file may take longer than any answer.
    const answer = await this.receive(name, context, hasFile(body) ? sent : sent.pipe(timeout(timeLimit)));
    return pickFrom(judge(answer, name), pick) as Answer;
  }

  /** For files, which may take as long as they need: the bytes come back in `data`, a refusal as in any other answer. */
  async postArrayBuffer(
    urlWord: string,
    request: string,
    payload: object = {},
  ): Promise<RpcAnswer<{ data: ArrayBuffer }>> {
    const name = `${urlWord}/${request}`;
    const { url, body, headers } = await this.prepare(urlWord, request, payload);
    const context = new HttpContext().set(SentByRpcTransport, true);
    const options = { headers, context, responseType: 'arraybuffer', observe: 'response' } as const;
    const sent = this.httpClient.post(url, body, options).pipe(catchError(readWords));
    const answer = await this.receive(name, context, sent);
    if (!(answer instanceof HttpResponse)) return answer as RpcAnswer<{ data: ArrayBuffer }>;
    const data = answer.body ?? new ArrayBuffer();
    const isJson = answer.headers.get('Content-Type')?.startsWith('application/json');
    if (!isJson) return { status: HttpStatus.OK, data };
    return judge(JSON.parse(new TextDecoder().decode(data)) as RawAnswer, name) as RpcAnswer<{ data: ArrayBuffer }>;
  }

  protected makeURL(urlWord: string, request: string): string {
    const language = this.brxApp.getTranslationLanguage();
    const service = urlWord.includes('/') ? urlWord : `${this.brxApp.getHost()}/${language}/${urlWord}`;
    return request ? `${service}/${request}` : service;
  }

  protected addMetaData(payload: Fields): Fields {
    return {
      ...payload,
      version: this.brxApp.getVersion(),
      build: this.brxApp.getBuild(),
      id: payload['id'] ?? this.authenticationService.getUserId(),
    };
  }

  private async receive<Answer>(
    name: string,
    context: HttpContext,
    answer: Observable<Answer>,
  ): Promise<Answer | RawAnswer> {
    try {
      return await firstValueFrom(answer);
    } catch (error) {
      const refusal = error instanceof HttpErrorResponse && error.status === 418 && (error.error as Errors | null);
      if (refusal) return { ...refusal, status: HttpStatus.NOK, message: refusal.errors?.[0]?.message };
      const failure = sortError(error, name, context);
      this.sessionEnd.react(failure);
      throw failure;
    }
  }

  private async prepare(urlWord: string, request: string, payload: object): Promise<PreparedRequest> {
    const url = this.makeURL(urlWord, request);
    const headers = await this.getSessionHeaders();
    if (payload instanceof FormData) return { url, headers, body: payload };

    headers['Content-Type'] = 'application/json';
    const { ravolaOneTimeToken, ...fields } = this.addMetaData({ ...payload });
    if (!ravolaOneTimeToken) return { url, headers, body: JSON.stringify(fields) };

    // The partner bank's token says who it is, and nothing else may.
    headers['Ravola-Token'] = String(ravolaOneTimeToken);
    return { url, headers, body: JSON.stringify({ ...fields, ticket: undefined, id: undefined }) };
  }

  private async getSessionHeaders(): Promise<Record<string, string>> {
    const authorization = await this.authenticationService.getAuthenticationHeader();
    if (!authorization) return {};
    const actAs = this.authenticationService.getHijackedId();
    return { authorization, ...(actAs && { 'bx-actas': actAs }) };
  }
}

interface Errors {
  readonly errors?: readonly ServerError[];
}

const hasFile = (body: unknown): boolean =>
  body instanceof FormData && [...body.values()].some((value) => value instanceof File);

/** "ERR" is no decision: the server itself has failed, and its words are for those who mend it. */
function judge(answer: RawAnswer | null, name: string): RawAnswer {
  const { status = HttpStatus.OK, message } = answer ?? {};
  if (status === HttpStatus.ERR) throw new RequestFailure('broken', `${name} failed: ${message}`);
  // Some answers are lists. They stay lists, with the status on top.
  return Object.assign(answer ?? {}, { status });
}

function pickFrom(answer: RawAnswer, pick: PostOptions['pick']): unknown {
  if (pick === undefined) return answer;
  if (typeof pick === 'string') return succeed(answer as RpcAnswer)[pick];
  if (answer.status !== HttpStatus.OK) return answer;
  return { status: answer.status, ...Object.fromEntries(pick.map((name) => [name, answer[name]])) };
}
