import { TestBed } from '@angular/core/testing';
import { firstValueFrom, of } from 'rxjs';
import { MarketingPromosBEApi } from '#api/be/marketing-promos-be-api';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { DeeplinkService } from '#shared/frame/links/deeplink-service';
import { OpenUrlService } from '#shared/phone/open-url-service';
import { CarouselTileService } from './carousel-tile-service';
import { isPromoConfiguration, SharedPromoService } from './shared-promo-service';

const day = 86_400_000;
const promo = (title: string, days: number, rest: object = {}) => ({
  title,
  background: '',
  startAt: new Date(Math.floor(Date.now() / day) * day - days * day),
  ...rest,
});

it('shows promotions that have begun, the latest first, and follows their links', async () => {
  const handleDeepLink = vi.fn();
  const openUrl = vi.fn();
  const promos = [
    promo('week', 7, { action: 'https://example.com', actionLabel: 'Read' }),
    promo('yesterday', 1, { action: 'brellix://home', actionLabel: 'Open' }),
    promo('tomorrow', -2),
    promo('month', 30, { action: 'javascript:alert(1)', actionLabel: 'Open' }),
    promo('later the same day', 1, { action: 'brellix://home' }),
  ];
  TestBed.configureTestingModule({
    providers: [
      { provide: BX_ACTIVE_USER, useValue: { id: 4 } },
      {
        provide: DeeplinkService,
        useValue: { isDeeplink: (url: string) => url.startsWith('brellix'), handleDeepLink },
      },
      { provide: OpenUrlService, useValue: { openUrl } },
      { provide: SharedPromoService, useValue: { getPromoCardsForUser: () => of(promos) } },
    ],
  });
  const tiles = await firstValueFrom(TestBed.inject(CarouselTileService).promoTiles$);
  expect(tiles.map(({ title, button }) => [title, button])).toEqual([
    ['later the same day', undefined],
    ['yesterday', 'Open'],
    ['week', 'Read'],
    ['month', 'Open'],
  ]);
  tiles.forEach(({ clickFunction }) => clickFunction?.());
  await vi.dynamicImportSettled();
  expect(handleDeepLink).toHaveBeenCalledExactlyOnceWith('brellix://home');
  expect(openUrl).toHaveBeenCalledExactlyOnceWith('https://example.com/', true);
});

it('asks once for what the home of the same person shows', async () => {
  const usersPromosGetUsersPromos = vi.fn(() => of([promo('week', 7)]));
  TestBed.configureTestingModule({
    providers: [{ provide: MarketingPromosBEApi, useValue: { usersPromosGetUsersPromos } }],
  });
  const service = TestBed.inject(SharedPromoService);
  const askedFor = async (id: number) => {
    await firstValueFrom(service.getPromoCardsForUser(id));
    return usersPromosGetUsersPromos.mock.calls.length;
  };
  service.askAhead(4);
  expect([await askedFor(4), await askedFor(4)]).toEqual([1, 2]);
  service.askAhead(4);
  expect(await askedFor(5)).toBe(4);
});

it.each([
  [true, { candidateTarget: { options: [], default: ['Flexi'] } }],
  [false, { candidateTarget: { options: ['Everybody'], default: [] } }],
  [false, { candidateTarget: { options: [] } }],
  [false, null],
])('says %s of the configuration %j', (isValid, value) => expect(isPromoConfiguration(value)).toBe(isValid));
