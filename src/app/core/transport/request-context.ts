import { HttpContext, HttpContextToken } from '@angular/common/http';

const flag = () => new HttpContextToken<boolean>(() => false);

/** For this request a 401 is a refusal, and doesn't say that the session is over. */
export const Handle401ByCaller = flag();
/** The request travels on the legacy road, which has rules of its own. */
export const SentByRpcTransport = flag();

/** `RequestContextBuilder.default().withoutDefault401Behavior().build()` */
export class RequestContextBuilder {
  private readonly context = new HttpContext();

  static default(): RequestContextBuilder {
    return new RequestContextBuilder();
  }

  withoutDefault401Behavior(): this {
    this.context.set(Handle401ByCaller, true);
    return this;
  }

  build(): HttpContext {
    return this.context;
  }
}
