import type { HttpParameterCodec } from '@angular/common/http';

type Credential = string | null | undefined | (() => string | null | undefined);

export interface ApiConfigurationOptions {
  readonly apiKeys?: Record<string, string>;
  readonly username?: string;
  readonly password?: string;
  readonly accessToken?: string;
  readonly basePath?: string;
  readonly withCredentials?: boolean;
  readonly encoder?: HttpParameterCodec;
  readonly credentials?: Record<string, Credential>;
}

/** How the services of one package reach the backend. Each package has a class of its own to be configured by. */
export class ApiConfiguration {
  readonly apiKeys?: Record<string, string>;
  readonly username?: string;
  readonly password?: string;
  readonly accessToken?: string;
  /** The first service of the package fills this in when the app has not. */
  basePath?: string;
  readonly withCredentials?: boolean;
  readonly encoder?: HttpParameterCodec;
  readonly credentials: Record<string, Credential>;

  constructor(options: ApiConfigurationOptions = {}) {
    this.apiKeys = options.apiKeys;
    this.username = options.username;
    this.password = options.password;
    this.accessToken = options.accessToken;
    this.basePath = options.basePath;
    this.withCredentials = options.withCredentials;
    this.encoder = options.encoder;
    this.credentials = options.credentials ?? {};
    this.credentials['actAs'] ??= () => this.apiKeys?.['actAs'] ?? this.apiKeys?.['bx-actas'];
    this.credentials['ticket'] ??= () => this.apiKeys?.['ticket'] ?? this.apiKeys?.['Authorization'];
  }

  selectHeaderContentType(consumes: readonly string[]): string | undefined {
    return this.preferJson(consumes);
  }

  selectHeaderAccept(produces: readonly string[]): string | undefined {
    return this.preferJson(produces);
  }

  isJsonMime(type: string | null): boolean {
    return (
      type != null &&
      /^(application\/json|[^;/ \t]+\/[^;/ \t]+\+json)[ \t]*(;.*)?$|^application\/json-patch\+json$/i.test(type)
    );
  }

  lookupCredential(name: string): string | null | undefined {
    const credential = this.credentials[name];
    return typeof credential === 'function' ? credential() : credential;
  }

  private preferJson(types: readonly string[]): string | undefined {
    return types.find((type) => this.isJsonMime(type)) ?? types[0];
  }
}
