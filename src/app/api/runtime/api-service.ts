import { HttpClient, HttpContext, HttpHeaders, HttpParams, type HttpParameterCodec } from '@angular/common/http';
import { inject, type InjectionToken, type Type } from '@angular/core';
import type { Observable } from 'rxjs';
import type { ApiConfiguration } from './api-configuration';
import { ApiParameterCodec } from './api-parameter-codec';
import type { CallOptions, Endpoint, EndpointTable, Operation, Shape } from './endpoint';

export interface ApiPackage {
  readonly basePath: string;
  readonly basePathToken: InjectionToken<string>;
  readonly configuration: Type<ApiConfiguration>;
}

type Values = Readonly<Record<string, unknown>>;
type CallArguments = [observe?: 'body', reportProgress?: boolean, options?: CallOptions];

/** What the service classes of all packages have in common: it turns a line of the endpoint table into a request. */
export class ApiService {
  protected readonly httpClient = inject(HttpClient);
  protected readonly basePath: string;
  readonly defaultHeaders = new HttpHeaders();
  readonly configuration: ApiConfiguration;
  readonly encoder: HttpParameterCodec;

  constructor({ basePath, basePathToken, configuration }: ApiPackage) {
    this.basePath = basePath;
    this.configuration = inject(configuration, { optional: true }) ?? new configuration();
    this.configuration.basePath ??= inject(basePathToken, { optional: true }) ?? basePath;
    this.encoder = this.configuration.encoder ?? new ApiParameterCodec();
  }

  protected request(name: string, endpoint: Endpoint, values: Values, call: CallArguments): Observable<unknown> {
    const { verb, path, shape } = endpoint;
    const [observe = 'body', reportProgress = false, options = {}] = call;
    const address = path.replace(/\{(\w+)\}/g, (_, key: string) =>
      encodeURIComponent(String(demand(values, key, name))),
    );
    for (const [key, { required }] of Object.entries({ ...shape.query, ...shape.body, ...shape.form })) {
      if (required) demand(values, key, name);
    }

    const accept = options.httpHeaderAccept ?? this.configuration.selectHeaderAccept(produces(shape));
    return this.httpClient.request(verb, this.configuration.basePath + address, {
      params: shape.query && this.query(shape.query, values),
      headers: this.headers(accept, shape),
      body: shape.form ? form(shape.form, values) : body(shape.body, values),
      context: options.context ?? new HttpContext(),
      responseType: shape.answer?.file ? 'blob' : this.responseType(accept),
      withCredentials: this.configuration.withCredentials,
      observe,
      reportProgress,
    });
  }

  canConsumeForm(consumes: readonly string[]): boolean {
    return consumes.includes('multipart/form-data');
  }

  addToHttpParams(params: HttpParams, value: unknown, key?: string): HttpParams {
    // An object stands for its properties: they go out under their own names.
    const isObject = typeof value === 'object' && !(value instanceof Date);
    return this.addToHttpParamsRecursive(params, value, isObject ? undefined : key);
  }

  addToHttpParamsRecursive(params: HttpParams, value: unknown, key?: string): HttpParams {
    if (value == null) return params;
    if (Array.isArray(value))
      return value.reduce<HttpParams>((all, element) => this.addToHttpParamsRecursive(all, element, key), params);
    if (value instanceof Date) {
      if (key == null) throw new Error('key may not be null if value is Date');
      return params.append(key, value.toISOString().slice(0, 10));
    }
    if (typeof value === 'object')
      return Object.entries(value).reduce(
        (all, [name, property]) => this.addToHttpParamsRecursive(all, property, key == null ? name : `${key}.${name}`),
        params,
      );
    if (key == null) throw new Error('key may not be null if value is not object or array');
    return params.append(key, String(value));
  }

  private query(slots: NonNullable<Shape['query']>, values: Values): HttpParams {
    return Object.entries(slots).reduce(
      (params, [key, { as }]) => {
        const elements = as === 'list' ? ((values[key] ?? []) as unknown[]) : [values[key]];
        return elements.reduce<HttpParams>((all, value) => this.addToHttpParams(all, value, key), params);
      },
      new HttpParams({ encoder: this.encoder }),
    );
  }

  private headers(accept: string | undefined, shape: Shape): HttpHeaders {
    const consumed = consumes(shape);
    const contentType = this.canConsumeForm(consumed)
      ? undefined // The browser adds the boundary.
      : this.configuration.selectHeaderContentType(consumed);
    const set = {
      Authorization: this.configuration.lookupCredential('ticket'),
      Accept: accept,
      'Content-Type': contentType,
    };
    return Object.entries(set).reduce(
      (headers, [header, value]) => (value ? headers.set(header, value) : headers),
      this.defaultHeaders,
    );
  }

  private responseType(accept: string | undefined): 'json' | 'text' | 'blob' {
    if (!accept || this.configuration.isJsonMime(accept)) return 'json';
    return accept.startsWith('text') ? 'text' : 'blob';
  }
}

/**
 * Makes the service classes of a package. Each offers the operations of the lines that it is given, as methods
 * of its prototype, so that a test can put its own in their place.
 */
export const apiServices =
  (apiPackage: ApiPackage) =>
  <const Lines extends EndpointTable>(
    lines: Lines,
  ): new () => ApiService & { readonly [Name in keyof Lines]: Operation<Lines[Name]> } => {
    class Service extends ApiService {
      constructor() {
        super(apiPackage);
      }
    }
    for (const [name, endpoint] of Object.entries(lines)) {
      const { path, shape } = endpoint;
      const hasRecord = Boolean(path.includes('{') || shape.query || shape.body || shape.form);
      Object.defineProperty(Service.prototype, name, {
        configurable: true,
        writable: true,
        value(this: Service, ...call: unknown[]) {
          const values = (hasRecord && (call.shift() as Values | undefined)) || {};
          return this.request(name, endpoint, values, call as CallArguments);
        },
      });
    }
    return Service as never;
  };

function demand(values: Values, name: string, operation: string): unknown {
  if (values[name] == null)
    throw new Error(`Required parameter ${name} was null or undefined when calling ${operation}.`);
  return values[name];
}

function produces({ answer }: Shape): string[] {
  return [...(answer?.file ? [answer.file] : []), 'application/json'];
}

function consumes({ body, form }: Shape): string[] {
  if (form) return ['multipart/form-data'];
  return body ? ['application/json'] : [];
}

function body(slots: Shape['body'] = {}, values: Values): unknown {
  const [[name, slot] = []] = Object.entries(slots);
  return name && slot?.as !== 'unsent' ? values[name] : undefined;
}

function form(slots: NonNullable<Shape['form']>, values: Values): FormData {
  const data = new FormData();
  for (const [name, { as }] of Object.entries(slots)) {
    const value = values[name];
    // A part that is null would travel as the text "null".
    if (value == null) continue;
    const part = as === 'json' ? new Blob([JSON.stringify(value)], { type: 'application/json' }) : value;
    data.append(name, part as Blob);
  }
  return data;
}
