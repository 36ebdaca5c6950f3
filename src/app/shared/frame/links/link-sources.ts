import { inject, Injectable } from '@angular/core';
import { App } from '@capacitor/app';
import { filter, map, Observable, Subject } from 'rxjs';
import { BrxApp } from '#core/app-context/brx-app';
import { BrxPlatformService } from '#core/platform/brx-platform-service';

/** A link of the web that the phone opens in the app. */
export interface DynamicLink {
  readonly slug: string;
  readonly query: string;
}

/** From where links reach the app on a phone. */
@Injectable({ providedIn: 'root' })
export class LinkSources {
  private readonly brxApp = inject(BrxApp);
  private readonly platform = inject(BrxPlatformService);

  readonly opened$ = new Subject<string>();
  readonly dynamicLinks$ = this.opened$.pipe(
    filter((url) => this.isDynamicLink(url)),
    map((url): DynamicLink => {
      const [slug, query = ''] = url.split('?');
      return { slug, query };
    }),
  );
  /** The path that belongs to a short link, once its service has looked it up. */
  readonly resolvedShortLinks$ = new Observable<string>((found) => {
    if (!this.platform.isNative()) return;
    void import('capacitor-branch-deep-links').then(({ BranchDeepLinks }) =>
      BranchDeepLinks.addListener('init', ({ referringParams }) => {
        const path: unknown = referringParams?.['$deeplink_path'];
        if (typeof path === 'string' && path) found.next(path);
      }),
    );
  });

  /** The phone keeps the link that started the app until somebody listens. */
  listen(): void {
    void App.addListener('appUrlOpen', ({ url }) => this.opened$.next(url));
  }

  isDynamicLink(url: string): boolean {
    return !!url && url.startsWith(this.brxApp.getHost());
  }
}
