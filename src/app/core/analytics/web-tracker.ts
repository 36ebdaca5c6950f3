import { DOCUMENT, inject, Injectable } from '@angular/core';
import { withoutQuery } from '../common/app/without-query';
import { outsideServices } from '../settings/build-settings';

type Command = readonly [name: string, ...values: unknown[]];

declare global {
  interface Window {
    /** Commands that the tracker's script carries out once it is there. */
    _paq?: Command[];
  }
}

/** Visits of the web app. Its script loads with the first known person; without an address nothing happens. */
@Injectable({ providedIn: 'root' })
export class WebTracker {
  private readonly document = inject(DOCUMENT);

  setUserId(userId: string): void {
    const { url, siteId } = outsideServices.tracker;
    if (!url || !siteId) return;
    if (!window._paq) this.load(url, siteId);
    window._paq?.push(['setUserId', userId]);
    window._paq?.push(['setCustomUrl', withoutQuery(this.document.location.href)]);
    window._paq?.push(['setReferrerUrl', withoutQuery(this.document.referrer)]);
    window._paq?.push(['trackPageView']);
  }

  private load(url: string, siteId: string): void {
    window._paq = [
      ['setTrackerUrl', `${url}/matomo.php`],
      ['setSiteId', siteId],
    ];
    const script = this.document.createElement('script');
    script.async = true;
    script.src = `${url}/matomo.js`;
    this.document.head.append(script);
  }
}
