import { TestBed } from '@angular/core/testing';
import { InAppReview } from '@capacitor-community/in-app-review';
import { AnalyticsService } from '#core/analytics/analytics-service';
import { AppPlatform } from '#core/common/app/app-platform';
import { addDays } from '#core/common/dates/dates';
import { StorageKey } from '#core/common/app/storage-keys';
import { AlertController } from '#core/feedback/overlay-controllers';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { BadgeService } from './badge-service';
import { RateAppService } from './rate-app-service';

vi.mock('@capacitor-community/in-app-review', () => ({ InAppReview: { requestReview: vi.fn() } }));

function startOn(platform: AppPlatform): void {
  localStorage.setItem(StorageKey.platform, platform);
  TestBed.configureTestingModule({
    providers: [
      { provide: AlertController, useValue: {} },
      { provide: AnalyticsService, useValue: { logEvent: vi.fn() } },
      { provide: AppTranslateService, useValue: {} },
    ],
  });
}

beforeEach(() => vi.spyOn(console, 'log').mockReturnValue());
afterEach(() => {
  vi.restoreAllMocks();
  vi.clearAllMocks();
  localStorage.clear();
});

describe('RateAppService', () => {
  const scores = (score5: number) => ({ score1: 5, score2: 5, score3: 5, score4: 5, score5 });

  it('asks those who are happy, once in a while', async () => {
    startOn(AppPlatform.ios);
    const service = TestBed.inject(RateAppService);
    service.checkRatingAndRate(scores(-1));
    expect(InAppReview.requestReview).not.toHaveBeenCalled();
    service.checkRatingAndRate(scores(0));
    await vi.waitFor(() => expect(localStorage.getItem('lastReviewTimeStamp')).toBeTruthy());
    service.rate();
    expect(InAppReview.requestReview).toHaveBeenCalledTimes(1);
  });

  it.each([
    { days: 3, times: 0 },
    { days: 4, times: 1 },
  ])('leaves people alone for some days: asks $times times after $days', ({ days, times }) => {
    startOn(AppPlatform.ios);
    localStorage.setItem('lastReviewTimeStamp', addDays(new Date(), -days).toISOString());
    TestBed.inject(RateAppService).rate();
    expect(InAppReview.requestReview).toHaveBeenCalledTimes(times);
  });

  it('asks nothing when a score is missing', () => {
    startOn(AppPlatform.ios);
    const error = vi.spyOn(console, 'error').mockReturnValue();
    TestBed.inject(RateAppService).checkRatingAndRate({ ...scores(5), score3: undefined });
    expect(error).toHaveBeenCalled();
    expect(InAppReview.requestReview).not.toHaveBeenCalled();
  });
});

describe('BadgeService', () => {
  it.each([
    ['granted', 1],
    ['prompt', 0],
    ['denied', 0],
  ])('follows the permission and asks for none: %s', async (display, times) => {
    const badge = {
      isSupported: async () => ({ isSupported: true }),
      checkPermissions: async () => ({ display }),
      requestPermissions: vi.fn(async () => ({ display: 'granted' })),
      set: vi.fn(),
    };
    startOn(AppPlatform.ios);
    await Object.assign(TestBed.inject(BadgeService), { badge }).set(5);
    expect(badge.set).toHaveBeenCalledTimes(times);
    expect(badge.requestPermissions).not.toHaveBeenCalled();
  });
});
