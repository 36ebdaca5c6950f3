import { HttpClient, HttpContext, HttpErrorResponse } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { firstValueFrom, timeout } from 'rxjs';
import { BrxApp } from '../app-context/brx-app';
import { AppEvent } from '../common/app-event';
import { HttpStatus } from '../common/http-status';
import { EventService } from '../events/event-service';
import { AuthenticationService } from '../session/authentication-service';
import { SentByRpcTransport } from './request-context';
import type { RpcAnswer, RpcRefusal } from './rpc-answer';

const timeLimit = 30_000;

export interface PostOptions {
  /** Whether the request counts for the loading overlay. */
  readonly showLoading?: boolean;
  /** A field of the answer to take in place of the whole, or several. */
  readonly pick?: string | readonly string[];
  readonly context?: HttpContext;
}

type Fields = Readonly<Record<string, unknown>>;
type RawAnswer = Fields & Partial<Pick<RpcAnswer, 'ok' | 'status' | 'message'>>;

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

  /** Resolves however the request ends: a failure is an answer with `ok` false and the status "ERR". */
  async post<Answer = RpcAnswer>(
    urlWord: string,
    request: string,
    payload: object = {},
    { showLoading = true, pick, context = new HttpContext() }: PostOptions = {},
  ): Promise<Answer> {
    if (showLoading) this.events.publish(AppEvent.loadingShow);
    try {
      const { url, ...sent } = await this.prepare(urlWord, request, payload);
      const answer = this.httpClient.post<RawAnswer>(url, sent.body, {
        headers: sent.headers,
        context: context.set(SentByRpcTransport, true),
      });
      return pickFrom(await firstValueFrom(answer.pipe(timeout(timeLimit))), pick) as Answer;
    } catch (error) {
      return toRefusal(error) as Answer;
    } finally {
      if (showLoading) this.events.publish(AppEvent.loadingHide);
    }
  }

  /** For files: the bytes come back in `data`, a refusal as in any other answer. */
  async postArrayBuffer(
    urlWord: string,
    request: string,
    payload: object = {},
  ): Promise<RpcAnswer<{ data: ArrayBuffer }>> {
    try {
      const { url, body, headers } = await this.prepare(urlWord, request, payload);
      const context = new HttpContext().set(SentByRpcTransport, true);
      const options = { headers, context, responseType: 'arraybuffer', observe: 'response' } as const;
      const answer = await firstValueFrom(this.httpClient.post(url, body, options).pipe(timeout(timeLimit)));
      const data = answer.body ?? new ArrayBuffer();
      const isJson = answer.headers.get('Content-Type')?.startsWith('application/json');
      return isJson ? JSON.parse(new TextDecoder().decode(data)) : { status: HttpStatus.OK, data };
    } catch (error) {
      const { status, statusText: message } = toRefusal(error);
      return { status, message };
    }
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

function pickFrom(answer: RawAnswer | null, pick: PostOptions['pick']): unknown {
  const { ok = true, status = HttpStatus.OK, message } = answer ?? {};
  if (!ok) return answer;
  if (status === HttpStatus.ERR) return { ok, status, statusText: message };
  // Some answers are lists. They stay lists, with the status on top.
  if (pick === undefined) return Object.assign(answer ?? {}, { ok, status });
  if (typeof pick === 'string') return answer?.[pick];
  return { ok, status, ...Object.fromEntries(pick.map((name) => [name, answer?.[name]])) };
}

function toRefusal(error: unknown): RpcRefusal {
  return {
    ok: false,
    status: HttpStatus.ERR,
    statusText: (error as Error).message,
    statusCode: error instanceof HttpErrorResponse ? error.status : undefined,
  };
}
