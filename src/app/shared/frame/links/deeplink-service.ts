import { inject, Injectable, Injector, runInInjectionContext } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { BrxApp } from '#core/app-context/brx-app';
import { AppEvent } from '#core/common/app/app-event';
import { Trouble } from '#core/errors/trouble';
import { EventService } from '#core/events/event-service';
import { AuthenticationService } from '#core/session/authentication-service';
import { shortLinkDomain } from '#core/settings/build-settings';
import { FlowService } from '#shared/flows/flow-service';
import { LINK_HANDLERS, type Link } from './link-handler';
import { LinkSources, type DynamicLink } from './link-sources';

/** Turns links that point into the app into what they stand for. */
@Injectable({ providedIn: 'root' })
export class DeeplinkService {
  private readonly authenticationService = inject(AuthenticationService);
  private readonly brxApp = inject(BrxApp);
  private readonly events = inject(EventService);
  private readonly flows = inject(FlowService);
  private readonly injector = inject(Injector);
  private readonly sources = inject(LinkSources);
  private readonly tables = inject(LINK_HANDLERS);
  /** The links that are being opened. A double tap means one. */
  private readonly opening = new Set<string>();

  initDeeplinkPlugin(): void {
    this.sources.opened$.subscribe(async (url) => {
      if (!this.isOauthCallbackLink(url)) {
        if (this.sources.isDynamicLink(url) || this.isDeepLinkSdkLink(url)) return;
        await this.untilStartIsDecided();
      }
      await this.handleDeepLink(url);
    });
    this.sources.resolvedShortLinks$.subscribe(async (path) => {
      await this.untilStartIsDecided();
      await this.handleDeepLink(path);
    });
    this.sources.dynamicLinks$.subscribe(async (link) => {
      await this.untilStartIsDecided();
      await this.handleDynamicLink(link);
    });
    this.sources.listen();
  }

  isDeeplink(text: string): boolean {
    return text.includes(this.brxApp.getUrlScheme());
  }

  /** The way back from the identity provider. */
  isOauthCallbackLink(url: string): boolean {
    const [kind, provider] = this.parse(url).words;
    return kind === 'callback' && !!provider?.startsWith('oauth');
  }

  isDeepLinkSdkLink(url: string): boolean {
    return url.includes(shortLinkDomain);
  }

  /** Takes a link with or without the app's scheme. */
  handleDeepLink(url: string): Promise<void> {
    return this.open(this.parse(url));
  }

  /** The part of the address behind "appurl/" is a link into the app. */
  async handleDynamicLink({ slug, query }: DynamicLink): Promise<void> {
    const text = `${slug}?${query}`;
    const path = text.split('appurl/')[1]?.split('?')[0];
    if (path) await this.open({ text, words: path.split('-'), isDynamic: true });
  }

  private parse(url: string): Link {
    const text = url.replace(this.brxApp.getUrlScheme(), '');
    return { text, words: text.split('?')[0].split('-'), isDynamic: false };
  }

  /** Links ask the server before anything of theirs is on screen. */
  private async open(link: Link): Promise<void> {
    if (this.opening.has(link.text)) return;
    this.opening.add(link.text);
    this.events.publish(AppEvent.loadingShow);
    try {
      await this.follow(link);
    } catch (error) {
      void this.injector.get(Trouble).tell(error, () => this.open(link));
    } finally {
      this.opening.delete(link.text);
      this.events.publish(AppEvent.loadingHide);
    }
  }

  private async follow(link: Link): Promise<void> {
    const [word] = link.words[0].split('/');
    const reader = this.authenticationService.userState ?? 'visitor';
    const tables = await Promise.all(this.tables.map((load) => load()));
    const fitting = tables
      .flat()
      .filter(({ kind, fits, dynamic }) => kind === word && (dynamic || !link.isDynamic) && (!fits || fits(link)));
    const handler = fitting.find((one) => one[reader]);
    // The way back from a login belongs to the dialog that asked for it.
    const isAnswer = this.isOauthCallbackLink(link.text);
    if (handler && !isAnswer && !(await this.flows.clearTheWay())) return;
    if (handler) await runInInjectionContext(this.injector, async () => handler[reader]?.(link));
    else if (fitting.length) console.log(`User is a ${reader}, ignoring ${word} deeplink.`);
    else console.log('could not match deeplink url', word);
  }

  /** A link that started the app opens on top of the screen where the start ends. */
  private untilStartIsDecided(): Promise<void> {
    return firstValueFrom(this.brxApp.loginGuardChecked$$);
  }
}
