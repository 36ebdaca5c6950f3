import { inject, Injectable } from '@angular/core';
import { defer, map, type Observable } from 'rxjs';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import type { ShowcaseTileConfig } from '#design-system/showcase/showcase-tile-config';
import { DeeplinkService } from '#shared/frame/links/deeplink-service';
import { toWebAddress } from '#shared/phone/link-address';
import { OpenUrlService } from '#shared/phone/open-url-service';
import { SharedPromoService, type UserPromo } from './shared-promo-service';

/** The promotions that have begun, as tiles: the latest first. */
@Injectable({ providedIn: 'root' })
export class CarouselTileService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly links = inject(DeeplinkService);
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
    return { ...this.mapUserPromoToTileConfig(promo), button, clickFunction: () => this.follow(action) };
  }

  private follow(action: string): void {
    const page = toWebAddress(action);
    if (this.links.isDeeplink(action)) void this.links.handleDeepLink(action);
    else if (page) void this.openUrlService.openUrl(page, true);
  }
}
