import { DOCUMENT, inject, Injectable } from '@angular/core';

const key = 'openedAnewAt';
const pause = 60_000;

/** After a release the server no longer has the files of an app that still runs. A new page brings the new ones. */
@Injectable({ providedIn: 'root' })
export class NewRelease {
  private readonly document = inject(DOCUMENT);

  /** Opens the address in a new page, once. False when that would not help: the page that is there is better than none. */
  async open(address: string): Promise<boolean> {
    if (Date.now() - Number(sessionStorage.getItem(key)) < pause || !(await this.isServerThere())) return false;
    sessionStorage.setItem(key, String(Date.now()));
    this.document.location.assign(address);
    return true;
  }

  private isServerThere(): Promise<boolean> {
    return fetch(this.document.baseURI, { cache: 'no-store', signal: AbortSignal.timeout(5000) }).then(
      ({ ok }) => ok,
      () => false,
    );
  }
}
