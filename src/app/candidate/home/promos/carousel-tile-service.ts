import { inject, Injectable, Injector } from '@angular/core';
import { defer, map, type Observable } from 'rxjs';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import type { ShowcaseTileConfig } from '#design-system/showcase/showcase-tile-config';
import { toWebAddress } from '#shared/phone/link-address';
import { OpenUrlService } from '#shared/phone/open-url-service';
import { SharedPromoService, type UserPromo } from './shared-promo-service';

/** The promotions that have begun, as tiles: the latest first. */
@Injectable({ providedIn: 'root' })
export class CarouselTileService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly injector = inject(Injector);
  private readonly openUrlService = inject(OpenUrlService);
  private readonly sharedPromoService = inject(SharedPromoService);

  readonly promoTiles$: Observable<ShowcaseTileConfig[]> = defer(() =>
    this.sharedPromoService.getPromoCardsForUser(this.activeUser.id),
  ).pipe(
    map((promos) =>
      promos
        .filter(({ startAt }) => startAt < new Date())
        .reverse()
        .sort((a, b) => b.startAt.getTime() - a.startAt.getTime())
        .map((promo) =>
          promo.action && promo.actionLabel
            ? this.mapUserPromoToTileWithButtonConfig(promo, promo.action, promo.actionLabel)
            : this.mapUserPromoToTileConfig(promo),
        ),
    ),
  );

  mapUserPromoToTileConfig({ title, description, background }: UserPromo): ShowcaseTileConfig {
    return { title: title ?? '', description: description ?? '', backgroundImageUrl: background };
  }

  mapUserPromoToTileWithButtonConfig(promo: UserPromo, action: string, button: string): ShowcaseTileConfig {
    return { ...this.mapUserPromoToTileConfig(promo), button, clickFunction: () => void this.follow(action) };
  }

  private async follow(action: string): Promise<void> {
    const page = toWebAddress(action);
    if (page) return this.openUrlService.openUrl(page, true);
    // All that links open would come with the home, else.
    const { DeeplinkService } = await import('#shared/frame/links/deeplink-service');
    const links = this.injector.get(DeeplinkService);
    if (links.isDeeplink(action)) await links.handleDeepLink(action);
  }
}
