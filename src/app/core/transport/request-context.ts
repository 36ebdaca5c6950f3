import { HttpContext, HttpContextToken } from '@angular/common/http';

const flag = () => new HttpContextToken<boolean>(() => false);

/** No loading overlay for this request. */
export const SilentRequest = flag();
/** The caller deals with the status itself and gets the plain HTTP error. */
export const Handle401ByCaller = flag();
export const Handle403ByCaller = flag();
export const Handle404ByCaller = flag();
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
