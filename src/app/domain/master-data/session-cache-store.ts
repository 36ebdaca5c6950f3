import type { SessionCacheKey } from '#core/common/app/storage-keys';

interface Options {
  /** Asks again although an answer is known. */
  readonly forceRequest?: boolean;
}

/**
 * One answer, kept in session storage until the web view closes. A text is stored as it is, since others read
 * it there. An empty list is never kept: it may stand for a request that failed.
 */
export class SessionCacheStore<T extends string | readonly unknown[]> {
  private request?: Promise<T>;

  constructor(private readonly key: SessionCacheKey) {}

  async get(fetch: () => Promise<T>, { forceRequest = false }: Options = {}): Promise<T> {
    if (!forceRequest) {
      const stored = sessionStorage.getItem(this.key);
      if (stored !== null) return (stored.startsWith('[') ? JSON.parse(stored) : stored) as T;
      if (this.request) return this.request;
    }
    const request = fetch();
    this.request = request;
    try {
      const answer = await request;
      // An answer from before the store was cleared or asked anew is out of date.
      if (this.request === request && answer.length)
        sessionStorage.setItem(this.key, typeof answer === 'string' ? answer : JSON.stringify(answer));
      return answer;
    } finally {
      if (this.request === request) this.request = undefined;
    }
  }

  clearSession(): void {
    this.request = undefined;
    sessionStorage.removeItem(this.key);
  }
}
